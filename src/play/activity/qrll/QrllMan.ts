/*
 * Runs the seven days of the trial carnival. A record from the server holds tasks and chests in
 * one list and the purchases in another; the tables tell to which day and tab each belongs.
 * Choosing a day or tab only changes what is selected and asks for a drawing, and draw then builds
 * days, dots, chests and the one visible list anew from the record. Claims and purchases go to the
 * server, and the screen changes when the next record arrives.
 */
import type { Hears, Taps } from '../../../frame/BaseMan'
import { Screens } from '../../../frame/Screens'
import { ItemUtil } from '../../../frame/util/ItemUtil'
import { type Carnival, type Task, TaskEventMsg } from '../../../protocol'
import { FuncId } from '../../../protocol/FuncId'
import { fillChests } from '../../common/ChestCell'
import { Managers } from '../../Managers'
import { TopBtnId } from '../../mainCity/TopBtnId'
import { isWaiting, questsOf } from '../../offer/quests'
import { findRow, rowsOf } from '../../offer/rows'
import { DotId } from '../../redDot/DotId'
import { event } from '../event'
import { isTask, type Run, run } from '../run'
import { type CarnivalPack, costOf } from './QRllShopCell'

const DAYS = 7,
  /** The day that is chosen first stands as the third, when there are so many before it. */
  BEFORE = 3,
  /** The tab that sells. */
  PACKS = 3

/** The trial carnival: seven days of tasks, with chests for those that are finished, and packs. */
export class QrllMan extends event('ActivityQRMB', {
  funcId: FuncId.ACT_QRLL,
  dots: [DotId.ACT_QRLL],
  button: TopBtnId.QRLL,
  data: TaskEventMsg.QRLL_DATA_REC,
  read: run('ACT_OPEN_SERVER'),
}) {
  /** The day whose tasks are shown; 0 lets the next drawing choose the first one on which something waits, or today. */
  private day = 0
  /** Days on which there is still something for nothing. */
  private gifts: number[] = []

  override draw() {
    const { _ui: ui } = this,
      days = Array.from({ length: DAYS }, (_, i) => i + 1),
      { day: today } = this.srvData!
    if (!this.day) {
      // When nothing waits after the seventh day, the last day is shown: on day 9 the smaller of 9
      // and 7 is taken.
      this.day = days.find(day => this.waits(day)) ?? Math.min(today, DAYS)
      ui.panelDays.refresh()
      // The place of the second box is the width of one step. Day 5 scrolls by 5 - 3 = 2 steps,
      // which leaves days 3 and 4 before it.
      ui.panelDays.scroller.value = ui.box1.x * (this.day - BEFORE)
    }
    for (const [i, cell] of [ui.box0, ui.box1, ui.box2, ui.box3, ui.box4, ui.box5, ui.box6].entries()) {
      const day = i + 1
      cell.dataSource = {
        item: this.bestOf(day),
        state: day > today ? `第${day}天开启` : day < today ? '已开启' : '进行中',
        isOpen: day <= today,
        isChosen: day === this.day,
        isReady: this.waits(day),
        press: () => this.choose(day),
      }
    }
    // These dots belong to the chosen day only; those on the days themselves look at all tabs
    // together.
    for (const [tab, dot] of [ui.dot0, ui.dot1, ui.dot2, ui.dot3].entries()) dot.visible = this.waits(this.day, tab)
    this.showChests()
    const tab = ui.tabType.selectedIndex
    ui.listTask.visible = tab !== PACKS
    ui.listShop.visible = tab === PACKS
    if (tab === PACKS) ui.listShop.array = this.packs.filter(({ day }) => day === this.day)
    else
      ui.listTask.array = questsOf(
        this.tasksOf(this.day, tab),
        tid => findRow('ACT_QRLL_TASK', tid),
        tid => this.claim(tid),
      )
  }

  /**
   * Chests stand in the same list as the tasks, so the first half covers both; free packs come
   * from the purchases and are asked for separately.
   */
  protected override get ready(): boolean {
    return this.srvData!.list.some(isWaiting) || this.gifts.length > 0
  }

  protected override hears(): Hears {
    // The notice names the function that ends. For this one it counts as a record that is gone,
    // which closes the event; others are ignored.
    return { ...super.hears(), [TaskEventMsg.END_NOTICE_REC]: ({ funcId }) => funcId === this.funcId && this.receive() }
  }

  protected override receive(srvData?: Run<Carnival, 'ACT_OPEN_SERVER'>) {
    super.receive(srvData)
    // Has to follow the base class, as packs reads the record that has just been stored. A day
    // with two free packs is in the list twice, which does no harm: only its length and whether a
    // day is in it are asked.
    this.gifts = this.packs.flatMap(({ day, tpl, leftNum }) => (leftNum && !costOf(tpl).num ? day : []))
  }

  protected override taps(): Taps<'ActivityQRMB'> {
    return {}
  }

  protected override initUI() {
    this.setLayer(0, 1, 0, 2)
    this._ui.tabType.selectHandler = () => this.turn()
  }

  /**
   * Each opening begins anew: with the day at 0 the next drawing chooses one, and the first tab is
   * shown.
   */
  protected override afterOpen() {
    this.day = 0
    this._ui.tabType.turnTo(0)
  }

  private choose(day: number) {
    // A day that has not come yet only gives a notice, and the chosen day stays.
    if (day > this.srvData!.day) return Managers.noticeMan.showNotice(`第${day}天开启`)
    this.day = day
    this.turn()
  }

  /** Another list shows from its top. */
  private turn() {
    this._ui.listTask.scrollTo(0)
    this._ui.listShop.scrollTo(0)
    Screens.drawLater(this)
  }

  private showChests() {
    const { _ui: ui } = this,
      { list } = this.srvData!,
      count = list.filter(task => isTask(task) && task.done).length
    ui.doneNum.text = `${count}`
    fillChests(
      ui.progBar,
      [ui.chest0, ui.chest1, ui.chest2, ui.chest3],
      rowsOf('ACT_QRLL_RWD').map(({ id, num, rwd }) => {
        const chest = list.find(({ tid }) => tid === id)
        // 2 is taken, 1 can be claimed, 0 is still shut. A chest that the record doesn't name yet
        // is shut as well.
        return { num, rwd, state: chest?.got ? 2 : Number(!!chest?.done), claim: () => this.claim(id) }
      }),
      count,
    )
  }

  private claim(tid: number) {
    this.sendMsg(TaskEventMsg.QRLL_GET_RWD_REQ, { tid })
  }

  /** Something that costs nothing waits on a day, or in one of its tabs. */
  private waits(day: number, tab?: number): boolean {
    // Without a tab both halves are asked: tasks of all tabs, then gifts. With tab 1 only its
    // tasks count, with tab 3 only the gifts. The ?? matters, as tab 0 is a real tab.
    return (tab !== PACKS && this.tasksOf(day, tab).some(isWaiting)) || ((tab ?? PACKS) === PACKS && this.gifts.includes(day))
  }

  private tasksOf(day: number, tab?: number): Task[] {
    return this.srvData!.list.filter(task => {
      const row = isTask(task) && findRow('ACT_QRLL_TASK', task.tid)
      // Without a tab the row is compared with its own, so each tab passes.
      return row && row.day === day && row.tab === (tab ?? row.tab)
    })
  }

  private get packs(): (CarnivalPack & { day: number })[] {
    // Also called when the record is gone, and then gives no packs.
    return (this.srvData?.items ?? []).flatMap(({ tid, purchaseNum }) => {
      const shop = findRow('ACT_QRLL_SHOP', tid),
        tpl = findRow('ACT_QRLL_SHOW', tid)
      // A pack needs its row in both tables, one for day and limit, one for price and goods;
      // otherwise it is left out. With a limit of 2 and 3 bought, 0 are left and not -1.
      return shop && tpl ? { day: shop.day, tpl, leftNum: Math.max(0, shop.limitNum - purchaseNum) } : []
    })
  }

  /** The first thing in the dearest pack of a day. */
  private bestOf(day: number) {
    // Sorted by price from high to low, so the first is the dearest. A day without packs gives
    // undefined, and its cell then gets no item.
    const [dearest] = rowsOf('ACT_QRLL_SHOP')
      .flatMap(shop => (shop.day === day ? (findRow('ACT_QRLL_SHOW', shop.id) ?? []) : []))
      .sort((a, b) => costOf(b).num - costOf(a).num)
    return dearest && ItemUtil.parseItemStr(dearest.goods)
  }
}
