/*
 * Shows the ranking on one tab and the prizes on the other. Each opening asks for the first 100
 * places; the answer fills the ranking and may correct the rank in SkyBattleStore, which the
 * prizes tab reads. Both tabs are drawn from what is at hand, so switching sends no request.
 */
import { GameCmd } from '../../../frame/GameCmd'
import { type Hears, PopupMan, type Taps } from '../../../frame/PopupMan'
import { Screens } from '../../../frame/Screens'
import { single } from '../../../frame/single'
import { TplMan } from '../../../frame/tpl/TplMan'
import { type Bodies, SkyBattleMsg } from '../../../protocol'
import { TplName } from '../../../protocol/tables'
import { PlayerHead } from '../../friend/PlayerHead'
import { MyGuildStore } from '../../guild/MyGuildStore'
import { Managers } from '../../Managers'
import { showOwnPrize } from '../../trial/showOwnPrize'
import { SkyBattleStore } from './SkyBattleStore'

const PLACES = 100

/** Who stands where on the ladder, and what the places bring. */
export class SkyBattle3Man extends PopupMan<'SkyBattle3'> {
  static readonly getIns = single(() => new SkyBattle3Man('SkyBattle3'))
  /** Missing until the server has answered, and forgotten with the popup. */
  private rankList?: Bodies['30000.9']['msList']

  protected override hears(): Hears {
    // The popup makes way as soon as the battle screen opens.
    return { [GameCmd.OPEN_UI]: ({ uiName }) => uiName === Managers.battleMan.uiClass && this.closeUI() }
  }

  protected override taps(): Taps<'SkyBattle3'> {
    return {}
  }

  protected override initUI() {
    this._ui.tabType.selectHandler = () => Screens.drawLater(this)
  }

  protected override afterOpen() {
    const { tabType, rankBtnLab } = this._ui
    tabType.selectedIndex = 0
    rankBtnLab.label = SkyBattleStore.isOpen ? '排行榜' : '上期排行'
    Managers.rankMan.ask(SkyBattleMsg.RANK_REQ, { count: PLACES }, ({ msList }) => {
      // The answer may come after the popup was closed. The list is then not kept, but the
      // player's place in it still counts below.
      if (this.isOpen) this.rankList = msList
      // the list knows better than what was told before
      const own = this.placeIn(msList)
      // While the ladder is closed, the list is that of the last term and must not replace the
      // rank. A player missing from the list gives 0, which leaves the stored rank alone too.
      if (own > 0 && SkyBattleStore.isOpen) SkyBattleStore.rank = own
      Screens.drawLater(this)
    })
  }

  protected override afterClose() {
    this.rankList = undefined
  }

  override draw() {
    const { tabType, rankBox, prizeBox } = this._ui
    rankBox.visible = !tabType.selectedIndex
    prizeBox.visible = !rankBox.visible
    if (rankBox.visible) this.showRanking()
    else this.showPrizes()
  }

  /** The player's place in a list, from 1 on, 0 for none. */
  private placeIn(places: Bodies['30000.9']['msList']): number {
    // findIndex gives -1 for a player who isn't listed, so adding 1 makes that 0, and the first
    // place 1.
    return places.findIndex(({ owner }) => owner._idHex === this.data.master.idHex) + 1
  }

  private showRanking() {
    const { rankList, noAnythingBox, rankMyIndex, rankMyName, rankMyZhanLi, rankMyHeadBox, rankMyGuildName } = this._ui,
      { master } = this.data,
      places = this.rankList ?? [],
      own = this.placeIn(places)
    rankList.array = places
    // An empty list counts as such only once the server has answered.
    noAnythingBox.visible = !!this.rankList && !places.length
    // The place in the list goes first; a 0 falls back to the stored rank, as for a player beyond
    // the 100 places.
    rankMyIndex.dataSource = own || SkyBattleStore.rank
    rankMyName.text = master.name
    // Without a place the index is -1, which finds nothing, so the player's present power is shown
    // instead of the one in the list.
    rankMyZhanLi.text = places[own - 1]?.owner.power ?? master.cp
    PlayerHead.addMyPlayerHead(rankMyHeadBox).mouseEnabled = false
    rankMyGuildName.text = MyGuildStore.getMyGuildData()?.guildName || '暂无仙盟'
  }

  private showPrizes() {
    const rows = TplMan.getTplInfo(TplName.SKYBATTLE_PRIZE)!
    this._ui.prizeList.array = rows
    showOwnPrize(this._ui, rows, SkyBattleStore.rank, '暂无')
  }
}
