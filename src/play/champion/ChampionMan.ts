/*
 * Shows two boards in one window, the arena and the championship, with a shared podium above them.
 * The selected index of the tabs is the single source for which board is meant: buttons, podium
 * and drawing all read it when they run. Turning a tab swaps the visible parts, asks for the
 * podium and orders a redraw, which then takes its figures from ArenaStore or ChampionStore.
 */
import type { Label } from '../../engine'
import { BaseMan, type Hears, type Taps } from '../../frame/BaseMan'
import { GameCmd } from '../../frame/GameCmd'
import { Screens } from '../../frame/Screens'
import { TplMan } from '../../frame/tpl/TplMan'
import { CdTimer } from '../../frame/util/CdTimer'
import { ItemUtil } from '../../frame/util/ItemUtil'
import { TimeUtil } from '../../frame/util/TimeUtil'
import { ItemType, MasterMsg } from '../../protocol'
import { FuncId } from '../../protocol/FuncId'
import { GlobalId } from '../../protocol/GlobalId'
import { ArenaStore } from '../arena/ArenaStore'
import { ArenaTipsMan } from '../arena/ArenaTipsMan'
import { ShopBuyMan } from '../arena/ShopBuyMan'
import { Managers } from '../Managers'
import { RankArenaMan } from '../rank/boards'
import { placeName } from '../rank/values'
import { DotId } from '../redDot/DotId'
import { RedDotMan } from '../redDot/RedDotMan'
import { ChampionRankMan } from './ChampionRankMan'
import { ChampionStore } from './ChampionStore'
import { ChampionTipMan } from './ChampionTipMan'

/** The tabs. */
const [ARENA, CHAMPION] = [0, 1]

/** The hall of the best: the seasons of the arena and of the championship. */
export class ChampionMan extends BaseMan<'Champion'> {
  /** The tab on which it opens next. */
  private wanted = CHAMPION

  constructor() {
    super('Champion')
  }

  /**
   * The tab has to be noted before opening, because afterOpen turns to it and then forgets it.
   */
  openTabUi(tab: number): void {
    this.wanted = tab
    this.openUI()
  }

  /**
   * The arena alone opens the hall; the championship is checked later, when its tab is turned to.
   */
  override checkOpen() {
    return Managers.funcMan.checkFuncOpen(FuncId.ARENA)
  }

  /**
   * The podium is asked again only while the hall is open, as a closed one asks when its tab is
   * turned to at the next opening.
   */
  protected override hears(): Hears {
    const ask = () => this.isOpen && this.askPodium()
    // a lost connection may be back after days
    return { [GameCmd.CHAMPION_PERIOD_CHANGE]: ask, [MasterMsg.INIT_COMPLETE_REC]: ask }
  }

  /**
   * The tab is read at the moment of the tap, so handlers made once serve both boards.
   */
  protected override taps(): Taps<'Champion'> {
    const openOf = (ofArena: () => void, ofChampion: () => void) => () => (this.tab === ARENA ? ofArena() : ofChampion())
    return {
      btnTips: openOf(
        () => ArenaTipsMan.getIns().openUI(),
        () => ChampionTipMan.getIns().openUI(),
      ),
      btnRank: openOf(
        () => RankArenaMan.getIns().openUI(),
        () => ChampionRankMan.getIns().openUI(),
      ),
      btnPostion: openOf(
        () => Managers.positionMan.openByFuncId(FuncId.ARENA_DEFENSE),
        () => Managers.positionMan.openByFuncId(FuncId.CHAMPION),
      ),
      btnSpace: () => Managers.spaceMan.openUI(),
      btnAdd: () => ShopBuyMan.getIns().showBuyDetail(1),
      btnArea: () => Managers.arena.openUI(),
      btnChampion: () => Managers.championshipsMan.openUI(),
    }
  }

  protected override initUI() {
    const { tabType, dotArea, dotChampion } = this._ui
    this.setLayer(0)
    tabType.selectHandler = tab => this.showTab(tab)
    RedDotMan.regDot(DotId.CHAM_ARENA_ENTER, dotArea)
    RedDotMan.regDot(DotId.CHAM_CHAMPION_ENTER, dotChampion)
  }

  /**
   * The wish holds for one opening: after openTabUi(0) shows the arena, a plain openUI leads to
   * the championship again.
   */
  protected override afterOpen() {
    this._ui.tabType.turnTo(this.wanted)
    this.wanted = CHAMPION
  }

  override draw() {
    const { admiredTimesLab, topShowBox } = this._ui
    topShowBox.refresh()
    admiredTimesLab.text = ArenaStore.data?.admiredTimes ?? 0
    if (this.tab === ARENA) this.drawArena()
    else this.drawChampionship()
  }

  private get tab(): number {
    return this._ui.tabType.selectedIndex
  }

  /**
   * A refused championship sets the index back to the arena and leaves, before any part of the
   * closed board shows or its podium is asked for.
   */
  private showTab(tab: number) {
    const { tabType, detailBox0, detailBox1, titleTag0, titleTag1 } = this._ui
    if (tab === CHAMPION && !Managers.funcMan.checkFuncOpen(FuncId.CHAMPION)) {
      tabType.selectedIndex = ARENA
      return
    }
    for (const part of [detailBox0, titleTag0]) part.visible = tab === ARENA
    for (const part of [detailBox1, titleTag1]) part.visible = tab === CHAMPION
    this.askPodium()
    Screens.drawLater(this)
  }

  /**
   * It goes by the selected index and not by a parameter, so the index must be right before this
   * is called.
   */
  private askPodium() {
    this._ui.topShowBox.showFuncId(this.tab === ARENA ? FuncId.ARENA : FuncId.CHAMPION, 1)
  }

  /**
   * Before the server has told of the arena, the defaults stand in, with -1 as the rank because 0
   * is the first place.
   */
  private drawArena() {
    const { pointLab0, rankLab0, propNumLab0, timeTip0, timeLeft0 } = this._ui,
      { points = 0, rank = -1, seasonStart = 0, seasonEnd = 0 } = ArenaStore.data ?? {}
    pointLab0.text = points
    rankLab0.text = placeName(rank)
    // The global value names the item that serves as ticket; the label shows how many of it the
    // player holds.
    propNumLab0.text = ItemUtil.getNumByType(ItemType.PROP, TplMan.getGlobalValue(GlobalId.ARENA_TICKET))
    // it ends with the midnight that begins the next day
    showSeason(timeTip0, timeLeft0, seasonStart, seasonEnd - 1)
  }

  /**
   * In the period P4 the closing text takes the place of the round's own. The player may have no
   * entry yet, so both ranks are read with care for that. One millisecond is taken off the end, so
   * that a season ending at midnight before the 8th reads as lasting to the 7th.
   */
  private drawChampionship() {
    const { roundTipLab, rankLab1, rankHistory1, timeTip1, timeLeft1 } = this._ui,
      { period, P4, round, ROUNDTIPS, OVERTIP, own, openTime, endTime } = ChampionStore
    roundTipLab.text = period === P4 ? OVERTIP : ROUNDTIPS[round]
    rankLab1.text = placeName(own?.rank)
    rankHistory1.text = placeName(own?.best)
    showSeason(timeTip1, timeLeft1, openTime, endTime - 1)
  }
}

/** The days of a season, and the time that is left of it. */
function showSeason(span: Label, left: Label, start: number, end: number) {
  // Both ends are shown as month and day only, while the countdown runs to the exact end handed
  // in.
  span.text = [start, end].map(ms => TimeUtil.getTimeStmapStr(ms, '[MM]月[DD]日')).join('-')
  CdTimer.showLeft(left, end, undefined, ms => `(剩余时间:${TimeUtil.getCdTimeStrByMs(ms)})`)
}
