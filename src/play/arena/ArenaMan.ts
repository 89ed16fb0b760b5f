/*
 * Runs the arena's main window with its tabs for fights, ranking, daily prizes and season prizes.
 * Server messages first land in ArenaStore or in the ranking field, and draw then builds the
 * selected tab from there, doing nothing until the arena data has come. Opening returns to the
 * fights tab and asks for opponents if none are held. Closing stores the current place and points,
 * with which the next opening compares. The same arena data decides the red dots at the entrances.
 */
import { stage } from '../../engine'
import { BaseMan, type Hears, type Taps } from '../../frame/BaseMan'
import { GameCmd } from '../../frame/GameCmd'
import { Screens } from '../../frame/Screens'
import { TplMan } from '../../frame/tpl/TplMan'
import { CdTimer } from '../../frame/util/CdTimer'
import { ItemUtil } from '../../frame/util/ItemUtil'
import { TimeUtil } from '../../frame/util/TimeUtil'
import {
  type ArenaData,
  type ArenaFoe,
  ArenaMsg,
  type ArenaResult,
  BattleMsg,
  type FightResult,
  ItemType,
  RankMsg,
  type RankReply,
} from '../../protocol'
import { FuncId } from '../../protocol/FuncId'
import { GlobalId } from '../../protocol/GlobalId'
import { TplName } from '../../protocol/tables'
import { FightOwner } from '../battle/FightOwner'
import { fillChests, type Milestone } from '../common/ChestCell'
import { MoneyCellData } from '../common/cell/MoneyCellData'
import { Pause } from '../common/Pause'
import { UIRole } from '../common/UIRole'
import { Managers } from '../Managers'
import { askPlaces, showOwnPlace } from '../rank/places'
import { placeName } from '../rank/values'
import { DotId } from '../redDot/DotId'
import { RedDotMan } from '../redDot/RedDotMan'
import { showOwnPrize } from '../trial/showOwnPrize'
import { ArenaRecordMan } from './ArenaRecordMan'
import { ArenaStore } from './ArenaStore'
import { ArenaTipsMan } from './ArenaTipsMan'
import { ArenaVitOrFaMan } from './ArenaVitOrFaMan'
import { ShopBuyMan } from './ShopBuyMan'

/** The notebook's key for the choice to see no fights, only how they end. */
const SKIPS = 'arenaSkips'
/** The tabs. */
const [FIGHT, RANK, DAY, SEASON] = [0, 1, 2, 3]
/** The height of the highest figure, which just fits into the hall. */
const HIGHEST = 573

/** The arena, where players of a server fight for points. */
export class ArenaMan extends BaseMan<'Arena'> {
  /**
   * Limits the refresh button to one request in 3000 ms; the requests made on opening and after a
   * reconnect don't pass through it.
   */
  private readonly refresh = new Pause(ArenaStore.BTNREFRESHCDTIME)
  private ranking?: RankReply
  /**
   * ARENA_OVERDATA_REC hands a result to this owner through end. When the result window closes and
   * the player wants to go on, the arena opens again unless it is still open.
   */
  private readonly fights = new FightOwner<ArenaResult & FightResult>(this, {
    owns: funcId => funcId === FuncId.ARENA,
    skips: () => !!this.data.master.readNoteBook(SKIPS),
    showResult: (result, play, closed) => ArenaVitOrFaMan.getIns().openOverUi(result, play, closed),
    closed: (_result, { further }) => further && !this.isOpen && this.openUI(),
  })

  constructor() {
    super('Arena')
  }

  /** Challenges somebody: for nothing, for a ticket, or after buying one. */
  fightTo({ ms: { _idHex } }: ArenaFoe): void {
    // until the last one is counted nobody knows whether the next costs a ticket; and others may be on their way
    if (this.isUnderWay(BattleMsg.BATTLE_RESULT_REQ, ArenaMsg.ARENA_FIGHTLIST_ASK)) return
    // With free at 1 and no ticket the request goes out; with free at 0 and no ticket the purchase
    // opens and no fight is asked for. Before the arena data has come, free counts as 0 and the
    // tickets alone decide.
    if (!ArenaStore.data?.free && !this.tickets) ShopBuyMan.getIns().showBuyDetail()
    else this.sendAlone(ArenaMsg.ARENA_FIGHT_ASK, { _idHex })
  }

  /** Gives somebody of the ranking that came last a thumb, by his place from 0 on. */
  sendThumb(index: number): void {
    this.sendMsg(ArenaMsg.ARENA_THUMB_ASK, { index })
  }

  override checkOpen() {
    return Managers.funcMan.checkFuncOpen(FuncId.ARENA)
  }

  protected override hears(): Hears {
    return {
      [ArenaMsg.ARENA_DATA_REC]: ({ data }) => {
        ArenaStore.data = data
        // Keeps just the thumbs that the server doesn't list yet: with x and y noted and x in
        // admired, y remains. ArenaStore.isCanAdmired looks into both lists, so x stays refused.
        ArenaStore.thumbs = ArenaStore.thumbs.filter(idHex => !data.admired.includes(idHex))
      },
      [ArenaMsg.ARENA_FIGHTLIST_REC]: ({ list }) => (ArenaStore.foes = list),
      // The two added fields come after the spread and so win over fields of the same name. A
      // winner of 1 makes win true, any other value false.
      [ArenaMsg.ARENA_OVERDATA_REC]: result => this.fights.end({ ...result, funcId: FuncId.ARENA, win: result.winner === 1 }),
      [GameCmd.LOGIN_DAYS_CHANGE]: () => (ArenaStore.thumbs = []),
      [GameCmd.SOCKET_RECONNECTED]: () => {
        // the server tells which have reached it
        ArenaStore.thumbs = []
        // those that a fight has brought may be lost
        if (ArenaStore.foes.length) this.sendMsg(ArenaMsg.ARENA_FIGHTLIST_ASK)
      },
    }
  }

  protected override taps(): Taps<'Arena'> {
    return {
      btnFightAdd: () => ShopBuyMan.getIns().showBuyDetail(),
      btnFightRefresh: () => this.refresh.isOver() && this.sendMsg(ArenaMsg.ARENA_FIGHTLIST_ASK),
      // Stored as 1 or 0. Both readers turn it into a boolean, so a choice that was never made
      // counts as not skipping.
      btnFightSkip: () => this.data.master.writeNoteBook(SKIPS, Number(this._ui.btnFightSkip.selected)),
      btnTips: () => ArenaTipsMan.getIns().openUI(),
      btnFightLineup: () => Managers.positionMan.openByFuncId(FuncId.ARENA_DEFENSE),
      btnRecord: () => ArenaRecordMan.getIns().openUI(),
      btnShop: () => Managers.shopMan.openTabUi(2, 1),
      btnActArena: () => Managers.actCTArenaMan.openUI(),
    }
  }

  protected override initUI() {
    const { tabType, boxHall, dotAct } = this._ui
    this.setLayer(0)
    tabType.selectHandler = tab => this.showTab(tab)
    // drawFights scales the figure by the height of its box, so a hall of another size needs
    // another draw.
    boxHall.on('resize', this, () => Screens.drawLater(this))
    RedDotMan.regDot(DotId.ACT_TASK_ARENA_FUNC, dotAct)
  }

  protected override afterOpen() {
    this._ui.tabType.turnTo(FIGHT)
    // Opponents stay in ArenaStore when the window closes, and a later opening shows the same ones
    // without asking.
    if (!ArenaStore.foes.length) this.sendMsg(ArenaMsg.ARENA_FIGHTLIST_ASK)
  }

  protected override afterClose() {
    // Without data the place is stored as -1, which drawFights takes for unknown: it then shows no
    // change and takes the first place it gets as the base.
    const { rank, points } = ArenaStore.data ?? { rank: -1, points: 0 }
    Object.assign(ArenaStore, { lastMyRankIndex: rank, lastPoints: points, rankChange: false })
  }

  override draw() {
    const { data } = ArenaStore
    if (!data) return
    const tab = this._ui.tabType.selectedIndex
    if (tab === FIGHT) this.drawFights(data)
    else if (tab === RANK) this.drawRanking(data)
    else this.drawPrizes(data, tab)
    for (const label of [this._ui.fightSeasonCdTime, this._ui.seasonCdTime])
      CdTimer.showLeft(label, data.seasonEnd, undefined, TimeUtil.getCdTimeStrByMs)
  }

  /**
   * Both entrances light up together: for a free fight, an attack that wasn't read yet, or a chest
   * in state 1. Without data, or while the arena is locked, both go out.
   */
  protected override tell() {
    const { data } = ArenaStore,
      isReady = !!data && Managers.funcMan.checkFuncOpen(FuncId.ARENA, false),
      on = isReady && (data.free > 0 || this.hasNewRecord(data) || this.milestones(data).some(({ state }) => state === 1))
    RedDotMan.setDot(DotId.ARENA_ENTER, this, on)
    RedDotMan.setDot(DotId.CHAM_ARENA_ENTER, this, on)
  }

  private showTab(tab: number) {
    const { fightBox, rankBox, prizeBox, dayTipLab, seasonTipBox } = this._ui
    fightBox.visible = tab === FIGHT
    rankBox.visible = tab === RANK
    // The daily and the season prizes share one box and one list; only their hints differ. That is
    // why the list goes back to its top when either tab is chosen.
    prizeBox.visible = tab >= DAY
    dayTipLab.visible = tab === DAY
    seasonTipBox.visible = tab === SEASON
    if (tab === RANK) this.askRanking()
    if (tab >= DAY) this._ui.prizeList.scrollTo(0)
    Screens.drawLater(this)
  }

  /**
   * The ranking is asked for at each visit to its tab, and the previous reply shows until the new
   * one comes. A reply that comes after the player has changed tabs is just kept, as draw goes by
   * the selected tab.
   */
  private askRanking() {
    askPlaces(RankMsg.ARENA_RANK_ASK, reply => {
      this.ranking = reply
      Screens.drawLater(this)
    })
  }

  private drawFights(data: ArenaData) {
    const { _ui: ui } = this,
      { rank, points, week } = data,
      { lastMyRankIndex } = ArenaStore,
      avatar = TplMan.getTplInfo(TplName.AVATAR, this.data.master.profile.avatarId)
    // Uses the place as it was read before the next line may set it, so a first draw from -1 shows
    // no arrow. Places count from 0 and smaller is better: from 7 to 4 gives the plain arrow
    // image, from 7 to 9 the one with _1.
    ArenaStore.rankChange = lastMyRankIndex >= 0 && rank !== lastMyRankIndex
    if (lastMyRankIndex < 0) ArenaStore.lastMyRankIndex = rank
    // A box 573 high gives scale 1, and one of half that height gives 0.5.
    if (avatar) UIRole.addAvatar(avatar, ui.boxModel, ui.boxModel.height / HIGHEST)
    ui.fightRankIndexLab.text = placeName(rank)
    ui.imgRankChange.apply({ visible: ArenaStore.rankChange, skin: `img/Arena/aow${rank < lastMyRankIndex ? '' : '_1'}.png` })
    ui.fightPointLab.text = points
    ui.fightMoney.dataSource = MoneyCellData.getTypeData({ ...ticket(), num: this.tickets })
    // Compares the array itself, not its contents, and must run before the next line assigns it. A
    // redraw with the same array skips this step.
    if (ui.fightList.array !== ArenaStore.foes) stage.input.shift(ui.fightList)
    ui.fightList.array = ArenaStore.foes
    ui.btnFightSkip.selected = !!this.data.master.readNoteBook(SKIPS)
    ui.dotFightRecord.visible = this.hasNewRecord(data)
    ui.btnActArena.visible = Managers.actCTArenaMan.actOpen
    ui.fightWeekTimes.text = `(挑战${week}次)`
    const { fightBox0, fightBox1, fightBox2, fightBox3, fightBox4, fightBox5, fightBox6 } = ui
    fillChests(ui.fightWeekPro, [fightBox0, fightBox1, fightBox2, fightBox3, fightBox4, fightBox5, fightBox6], this.milestones(data), week)
  }

  private drawRanking(data: ArenaData) {
    const { rankList, noAnythingBox, rankMyIndex, rankMyHeadBox, rankMyName, rankMyPoints, rankMyZhanLi, rankMyAdmired } = this._ui,
      { list = [], myRank } = this.ranking ?? {}
    rankList.array = list
    // Waits for a reply: while ranking is undefined the list is empty too, but that doesn't mean
    // that nobody is ranked.
    noAnythingBox.visible = !!this.ranking && !list.length
    showOwnPlace(rankMyIndex, rankMyHeadBox, [rankMyName, rankMyZhanLi, rankMyPoints, rankMyAdmired], myRank, data)
  }

  private drawPrizes({ rank }: ArenaData, tab: number) {
    const rows = TplMan.getTplInfo(tab === DAY ? TplName.ARENA_DAY_PRIZE : TplName.ARENA_SEASON_PRIZE)!
    this._ui.prizeList.array = rows
    // The stored place counts from 0, so place 0 is passed on as 1.
    showOwnPrize(this._ui, rows, rank + 1)
  }

  /** The chests of the week. */
  private milestones({ week, chests }: ArenaData): Milestone[] {
    // For a chest with num 10, 9 fights give state 0, 10 give state 1, and once its id is in
    // chests the state is 2, whatever the count. State 1 is also what tell looks for.
    return TplMan.getTplInfo(TplName.ARENA_WEEK_PRIZE)!.map(({ id, num, prize }) => ({
      num,
      rwd: prize,
      state: chests.includes(id) ? 2 : week >= num ? 1 : 0,
      claim: () => this.sendMsg(ArenaMsg.ARENA_PRIZE_ASK, { id }),
    }))
  }

  /** Whether others have attacked since the player looked. */
  private hasNewRecord({ records }: ArenaData): boolean {
    const { master } = this.data,
      seen = master.readNoteBook(ArenaStore.OPENARENARECORDTIME) ?? 0
    // Counts just fights in which the player is b, the side that was challenged. The comparison is
    // strict: with 1000 noted, a record of 1000 is read and one of 1001 is new.
    return records.some(({ time, b }) => time > seen && b._idHex === master.idHex)
  }

  private get tickets(): number {
    const { type, tid } = ticket()
    return ItemUtil.getNumByType(type, tid)
  }
}

/**
 * A function, so the ticket's id is looked up at each use and not when the module loads.
 */
const ticket = () => ({ type: ItemType.PROP, tid: TplMan.getGlobalValue(GlobalId.ARENA_TICKET) })
