/*
 * Runs the screen of the prize hunt. A tap sends a request; the answer starts a light that runs
 * round the plate, and its end hands the prizes to TreasureGetPLMan. The field hunt holds the
 * prizes in between, and every way out of the run goes through end, so they are shown once. Goods,
 * luck and logs live in TreasureStore, from which draw fills the widgets for the plate of the
 * selected tab.
 */
import { clock, easeOut, stage } from '../../engine'
import { BaseMan, type Hears, type Taps } from '../../frame/BaseMan'
import { Screens } from '../../frame/Screens'
import { TplMan } from '../../frame/tpl/TplMan'
import { CdTimer } from '../../frame/util/CdTimer'
import { type Bodies, TreasureMsg } from '../../protocol'
import { FuncId } from '../../protocol/FuncId'
import { TplName } from '../../protocol/tables'
import { GameAction } from '../action/GameAction'
import { MoneyCellData } from '../common/cell/MoneyCellData'
import { ExplainTipsMan } from '../common/ExplainTipsMan'
import { holdChanged } from '../common/holdBack'
import { ProgBarBox } from '../common/ProgBarBox'
import { Managers } from '../Managers'
import { DotId } from '../redDot/DotId'
import { RedDotMan } from '../redDot/RedDotMan'
import { TreasureDataMan } from './TreasureDataMan'
import { TreasureGetPLMan } from './TreasureGetPLMan'
import type { TreasurePropCell } from './TreasurePropCell'
import { TreasureStore } from './TreasureStore'

const RULES = 907
/** The behaviour that opens the shop for the points of the hunt. */
const SHOP = 26
/** The light runs so often round the plate, for so many ms, and rests on what was won. */
const ROUNDS = 3,
  RUN = 2400,
  REST = 500
/** Ms in which a tap was still meant for the button that began the run. */
const TWITCH = 400
/**
 * Also the key by which drawCosts finds the price of the bigger hunt.
 */
const TEN = 10

/** Hunts for prizes on two plates of eight. */
export class TreasureMan extends BaseMan<'Treasure'> {
  /**
   * Read by afterOpen, and 0 except while openTabUi is at work.
   */
  private tab = 0
  /** What was won, while the light still runs. */
  private hunt?: Bodies['21.4']
  /**
   * When the current run began, on the engine's clock; hurry measures from here.
   */
  private begun = 0
  /**
   * Behind the accessors, because setting the light also has to light a cell.
   */
  private _light = 0

  constructor() {
    super('Treasure')
  }

  /** 0 for the normal hunt, 1 for the advanced one. */
  openTabUi(tab: number): void {
    // openUI has to reach afterOpen before it returns, as the tab falls back to 0 right after it.
    // A plain openUI then lands on the normal plate.
    this.tab = tab
    this.openUI()
    this.tab = 0
  }

  override checkOpen() {
    return Managers.funcMan.checkFuncOpen(FuncId.TREASURE)
  }

  /** How far the light has come, in places. */
  get light(): number {
    return this._light
  }
  /**
   * The tween writes here on its way. The value grows past the plate and is folded back: with
   * eight places, 27.6 becomes 27 and lights place 3.
   */
  set light(light: number) {
    this._light = light
    this.lightUp([Math.floor(light) % TreasureStore.rewardPropNum])
  }

  protected override hears(): Hears {
    // Called without its owner, so setPool can't rely on `this`.
    const { setPool } = TreasureStore
    return {
      [TreasureMsg.TREASURE_TOTALDATA_REC]: ({ data }) => {
        for (const [mallId, pool] of Object.entries(data)) setPool(Number(mallId), pool)
      },
      // The goods are stored for either plate, but the lights concern just the one in view.
      [TreasureMsg.TREASURE_REFRESH_REC]: ({ mallId, data }) => {
        setPool(mallId, data)
        if (!this.isOpen || mallId !== this.mallId) return
        // nobody has won one of the new prizes, or seen them
        this.lightUp([])
        for (const button of [this._ui.btnOneTime, this._ui.btnMoreTime]) stage.input.shift(button)
      },
      [TreasureMsg.TREASURE_LOG_REC]: ({ mallId, list }) => (TreasureStore.treasureLogData[mallId] = list),
      [TreasureMsg.TREASURE_DRAW_REC]: hunt => this.begin(hunt),
    }
  }

  /** While the light runs, a tap only ends that. */
  protected override taps(): Taps<'Treasure'> {
    // Wraps a button's action. The check happens at the tap and not when the map is built, so it
    // sees the hunt of that moment.
    const after = (act: () => unknown) => () => (this.hunt ? this.hurry() : act())
    return {
      btnTips: after(() => ExplainTipsMan.showById(RULES)),
      btnShop: after(() => GameAction.do(SHOP)),
      btnDetail: after(() => TreasureDataMan.getIns().show(this.mallId)),
      // the light would stop on a new prize that nobody has won
      btnRefresh: after(
        () => this.isUnderWay(TreasureMsg.TREASURE_DRAW_ASK) || this.sendAlone(TreasureMsg.TREASURE_REFRESH_ASK, { mallId: this.mallId }),
      ),
      btnOneTime: after(() => this.ask(1)),
      btnMoreTime: after(() => this.ask(TEN)),
    }
  }

  protected override onClick() {
    this.hurry()
  }

  override draw() {
    const { _ui: ui, mallId } = this,
      pool = TreasureStore.allTreasureData[mallId]
    // Before the server has sent this plate there is nothing to draw.
    if (!pool) return
    for (const [i, cell] of this.cells.entries()) cell.dataSource = pool.goods[i]
    ui.logList.array = TreasureStore.treasureLogData[mallId] ?? []
    ui.logBox.visible = ui.logList.array.length > 0
    this.drawCosts()
    this.drawRefresh()
    const chests = TreasureStore.chestsOf(mallId)
    // The bar is measured against the last chest, so there must be at least one: luck 110 with a
    // last chest at 1000 reads 110/1000.
    ui.luckyProBox.dataSource = ProgBarBox.getProgBarData(pool.luck, chests.at(-1)!.num)
    for (const [i, box] of [ui.prizeBox0, ui.prizeBox1, ui.prizeBox2, ui.prizeBox3, ui.prizeBox4].entries())
      box.dataSource = { ...chests[i], claim: () => this.sendMsg(TreasureMsg.TREASURE_BOXPTRIZE_ASK, { mallId, index: i }) }
    ui.dotNormal.visible = TreasureStore.isWaiting(TreasureStore.normalMallId)
    ui.dotHigh.visible = TreasureStore.isWaiting(TreasureStore.highMallId)
  }

  protected override tell() {
    const { normalMallId, highMallId, isWaiting, allTreasureData } = TreasureStore,
      isOpen = Managers.funcMan.checkFuncOpen(FuncId.TREASURE, false),
      next = Object.values(allTreasureData).map(({ freeTime }) => freeTime)
    RedDotMan.setDot(DotId.TREASURE_ENTER, this, isOpen && (isWaiting(normalMallId) || isWaiting(highMallId)))
    // Looks for the nearest free refresh that is still ahead, on either plate, because the dot may
    // have to change then without any message. If none is ahead, Math.min gives Infinity.
    this.lookAgainAt(Math.min(...next.filter(moment => moment > this.data.serverTime)))
  }

  protected override initUI() {
    this.setLayer(0, 1, 0, 2)
    this._ui.tabType.selectHandler = () => this.showPool()
  }

  protected override afterOpen() {
    this._ui.tabType.turnTo(this.tab)
  }

  protected override afterClose() {
    // Leaving in the middle of a run must not swallow the prize.
    this.end()
  }

  private get mallId(): number {
    // Index 0 is the normal plate; any other value counts as the advanced one.
    return this._ui.tabType.selectedIndex ? TreasureStore.highMallId : TreasureStore.normalMallId
  }

  private get cells(): TreasurePropCell[] {
    const { proBox1, proBox2, proBox3, proBox4, proBox5, proBox6, proBox7, proBox8 } = this._ui
    // The order matters: the index here is the place that the server names and that goods are
    // listed by.
    return [proBox1, proBox2, proBox3, proBox4, proBox5, proBox6, proBox7, proBox8]
  }

  private showPool() {
    // The run has to end first, since end may light the places that were won; after that the plate
    // goes dark. By now mallId is already that of the new tab.
    this.end()
    this.lightUp([])
    this.askFor(() => this.sendMsg(TreasureMsg.TREASURE_LOG_ASK, { mallId: this.mallId }))
    Screens.drawLater(this)
  }

  private drawCosts() {
    // The table needs a row for one hunt and one for ten on each plate. From the row's vip level
    // on, vipCost replaces cost.
    const { _ui: ui, mallId } = this,
      rows = TplMan.getTplInfo(TplName.TREASURE_TYPE, null, { mallId }) ?? [],
      [one, ten] = [1, TEN].map(times => rows.find(row => row.times === times)!),
      costOf = ({ vip, vipCost, cost }: typeof one) => MoneyCellData.getStrTypeData(this.data.master.vip >= vip ? vipCost : cost, true)
    ui.oneTimeMoneyBox.dataSource = costOf(one)
    ui.moreTimeMoneyBox.dataSource = costOf(ten)
    ui.vipCostTip.visible = this.data.master.vip >= ten.vip
  }

  private drawRefresh() {
    const { _ui: ui, mallId } = this,
      isFree = TreasureStore.isFree(mallId),
      { goods, freeTime } = TreasureStore.allTreasureData[mallId]
    ui.freeRefreshLab.visible = isFree
    ui.moneyRefresh.visible = ui.refreshTimeBox.visible = !isFree
    ui.moneyRefresh.dataSource = MoneyCellData.getStrTypeData(TplMan.getTplInfo(TplName.TREASURE_DATA, mallId)!.refreshCost)
    // The time left is of interest just while the refresh costs something.
    if (!isFree) CdTimer.showLeft(ui.refreshTimeLab, freeTime)
    // isFree is part of what is watched, so a second quick tap after the free refresh is held back
    // before it can cost anything.
    holdChanged(`${isFree} ${goods}`, ui.btnRefresh)
  }

  /**
   * The plate can be given, because "again" on the prize window means the plate of that hunt,
   * whichever tab is selected by then.
   */
  private ask(times: number, mallId = this.mallId) {
    // nobody has seen yet what a refresh brings
    if (!this.isUnderWay(TreasureMsg.TREASURE_REFRESH_ASK)) this.sendAlone(TreasureMsg.TREASURE_DRAW_ASK, { mallId, times })
  }

  /** The light runs round the plate, if the player still looks at it. */
  private begin(hunt: Bodies['21.4']) {
    // An earlier hunt that is still running shows its prizes before the new one takes its place.
    this.end()
    this.hunt = hunt
    this.begun = clock.now
    // The hunt is stored already, so end finds it and shows the prizes without a run.
    if (!this.isOpen || hunt.mallId !== this.mallId) return this.end()
    this.light = 0
    // Three full rounds and then on to the first prize: with eight places and a prize on place 5
    // the way is 29, and 29 % 8 is 5. A hunt for ten also steers by its first place; the others
    // light up at the end.
    const way = ROUNDS * TreasureStore.rewardPropNum + hunt.places[0]
    clock.tween(
      this,
      { light: way },
      RUN,
      () => {
        this.lightUp(hunt.places)
        clock.once(REST, this, this.end)
      },
      easeOut,
    )
  }

  private hurry() {
    // The tap that began the hunt may be followed by a second one in haste, which would cut the
    // run off before it is seen.
    if (clock.now - this.begun > TWITCH) this.end()
  }

  /** Shows at once what was won. */
  private end() {
    // Without a hunt this does nothing, so it can be called from any path, even twice.
    const { hunt } = this
    if (!hunt) return
    // Forgotten before anything is shown, so a call of end on the way can't show the prizes again.
    this.hunt = undefined
    // Both the tween and the pending rest have to go, or the light would move on after the prizes
    // are shown, and a late call could end the next hunt early.
    clock.stopTween(this)
    clock.clear(this, this.end)
    const { mallId, places, items } = hunt,
      times = items.length
    // The places belong to the plate of the hunt; if the other one is in view, it stays dark.
    if (this.isOpen) this.lightUp(mallId === this.mallId ? places : [])
    if (this.isOpen) this.sendMsg(TreasureMsg.TREASURE_LOG_ASK, { mallId })
    // The number of items stands for the number of hunts, so "again" repeats one or ten. The
    // window gets copies and leaves the message's items as they are.
    TreasureGetPLMan.getIns().show({ items: items.map(item => ({ ...item })), times, again: () => this.ask(times, mallId) })
  }

  private lightUp(places: number[]) {
    // Sets every cell, so places lit before go out, and an empty list darkens the whole plate.
    for (const [place, cell] of this.cells.entries()) cell.isLit = places.includes(place)
  }
}
