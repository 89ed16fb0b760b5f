/*
 * Runs four books of tasks behind one row of tabs, and steers the toast that announces finished
 * tasks. Incoming messages update the task data and the two activities, and `draw` reads both anew
 * to fill the lists of the selected tab. That tab's index is also the index into `books`, so the
 * two orders must agree. Claims are only sent off from here; rows and points change when news
 * comes back. The opening and closing of other screens is heard too, since it decides whether the
 * toast may speak and lead away.
 */
import type { Label, List } from '../../engine'
import { BaseMan, type Hears, type Taps } from '../../frame/BaseMan'
import { GameCmd } from '../../frame/GameCmd'
import { Screens } from '../../frame/Screens'
import { WealthType } from '../../frame/util/WealthType'
import { type Task, TaskMsg } from '../../protocol'
import { FuncId } from '../../protocol/FuncId'
import type { CustomProgBar } from '../../uiScript/CustomProgBar'
import { type ChestCell, fillChests } from '../common/ChestCell'
import { GridFactory } from '../common/grid/GridFactory'
import type { Quest } from '../common/QuestCell'
import { Managers } from '../Managers'
import { isWaiting, questsOf } from '../offer/quests'
import { findRow } from '../offer/rows'
import { DotId } from '../redDot/DotId'
import { RedDotMan } from '../redDot/RedDotMan'
import type { ChallengeType } from './AchieveHardTabCell'
import { AchievementAchievedMan } from './AchievementAchievedMan'
import { Activity } from './Activity'
import { books } from './books'

/** Screens that a tap on the toast must not take away: a fight, unless it is one of the idle ones, and the guide. */
const kept = ['Battle', 'Guide']
/** Here the toast would tell who is on the cards before they turn. */
const REVEALS = 'RecruitGet'

/** The book of daily and weekly tasks, achievements and challenges. */
export class AchievementMan extends BaseMan<'Achievement'> {
  /**
   * In the order of the first two books. The other two have no activity, so a lookup by their
   * index gives undefined.
   */
  private readonly activities = [new Activity('daily'), new Activity('weekly')]
  /** The type of challenges that the player has chosen. */
  private type = 0

  constructor() {
    super('Achievement')
  }

  /** Opens on the book that was read last, or else on the first that is open. */
  override openUI(): void {
    const last = this._ui?.tabType.selectedIndex ?? 0,
      first = books.findIndex((_, i) => this.isBookOpen(i))
    // With no book open `findIndex` gives -1; 0 is passed on instead, so that `openTabUI` can
    // refuse it and say why.
    this.openTabUI(this.isBookOpen(last) ? last : Math.max(0, first))
  }

  /** Opens on a book, 0 to 3; a closed one says why. */
  openTabUI(tab: number): void {
    if (!Managers.funcMan.checkFuncOpen(books[tab].funcId)) return
    // The tabs must exist before one can be selected, and the selection must stand before the
    // window opens, because `afterOpen` and `draw` go by it.
    this.createUI()
    this._ui.tabType.selectedIndex = tab
    super.openUI()
  }

  protected override hears(): Hears {
    return {
      [TaskMsg.TASK_ITEM_REC]: ({ funcId, item }) => this.data.task.updateItem(funcId, [item]),
      [TaskMsg.TASK_ACTIVE_REC]: activity => this.activities[0].receive(activity),
      [TaskMsg.TASK_BOXPRIZE_REC]: activity => this.activities[0].receive(activity),
      [TaskMsg.TASK_WEEKACTIVE_REC]: activity => this.activities[1].receive(activity),
      [TaskMsg.TASK_WEEKBOXPRIZE_REC]: activity => this.activities[1].receive(activity),
      [GameCmd.TASK_CHANGE_ITEM]: ({ funcId, done }) => {
        const book = books.findIndex(book => book.funcId === funcId)
        // Of several tasks finished at once only the last is told. A `funcId` of no book gives -1,
        // which counts as closed, so nothing is told.
        if (done.length && this.isBookOpen(book)) AchievementAchievedMan.getIns().openDetailUi(book, done.at(-1)!)
      },
      [GameCmd.OPEN_UI]: ({ uiName }) => this.guardToast(uiName, true),
      [GameCmd.CLOSE_UI]: ({ uiName }) => this.guardToast(uiName, false),
    }
  }

  protected override taps(): Taps<'Achievement'> {
    return {}
  }

  /**
   * The screen's name serves as the caller, so a fight and the guide hold the toast back
   * independently, and a tap leads on only when both have let go. Closing releases it whatever
   * kind of fight it was.
   */
  private guardToast(uiName: string, isOpen: boolean) {
    const isIdle = uiName === 'Battle' && Managers.battleMan.funcId === FuncId.ADVENTURE_HANG_BATTLE
    if (kept.includes(uiName)) AchievementAchievedMan.getIns().setGoToEnable(uiName, !isOpen || isIdle)
    else if (uiName === REVEALS) AchievementAchievedMan.getIns().hold(isOpen)
  }

  override draw() {
    const { _ui: ui } = this,
      tab = ui.tabType.selectedIndex
    for (const [i, box] of [ui.dailyBox, ui.weekAchieveBox, ui.achieveBox, ui.hardAchieveBox].entries()) box.visible = i === tab
    const chests = (book: 'daily' | 'week') => ([0, 1, 2, 3] as const).map(i => ui[`${book}PrizeBox${i}`])
    if (tab === 0) this.showActivity(ui.dailyActive, ui.dailyActivePro, chests('daily'), ui.dailyList)
    else if (tab === 1) this.showActivity(ui.weekActive, ui.weekActivePro, chests('week'), ui.weekTaskList)
    else if (tab === 2) ui.normalTaskList.array = this.questsOf(this.steps, named('ACHIEVEMENT_NORMAL'))
    else {
      // Read once, because the getter also settles which type is chosen when none is yet. The
      // filter below depends on that choice.
      const { types } = this
      ui.hardTabList.array = types
      ui.hardTaskList.array = this.questsOf(
        this.tasks.filter(({ tid }) => findRow('ACHIEVEMENT_HARD', tid)?.type === types.find(({ isChosen }) => isChosen)?.type),
        named('ACHIEVEMENT_HARD'),
      )
    }
  }

  /**
   * Looks up the tasks of each book directly and not through `tasks`, which needs a built window
   * and knows only the selected tab. A book is ready when a task waits or a chest has state 1,
   * reached but not taken. The two entry dots light up as soon as one book is ready.
   */
  protected override tell() {
    const ready = books.map(({ funcId }, i) => {
      const tasks = this.data.task.taskData[funcId] ?? []
      return this.isBookOpen(i) && (tasks.some(isWaiting) || !!this.activities[i]?.chests.some(({ state }) => state === 1))
    })
    for (const [i, { dot }] of books.entries()) RedDotMan.setDot(dot, this, ready[i])
    for (const dot of [DotId.ACHIEVEMENT_ENTER, DotId.CITY_ENTER]) RedDotMan.setDot(dot, this, ready.includes(true))
  }

  protected override initUI() {
    const { tabType, hardTabList, dotDaily, dotWeekAchieve, dotAchieve, dotHardAchieve, dailyActiveBox, weekActiveBox } = this._ui
    this.setLayer(0)
    tabType.checkHandler = tab => Managers.funcMan.checkFuncOpen(books[tab].funcId)
    tabType.selectHandler = () => this.turn()
    hardTabList.clickHandler = ({ type }) => {
      this.type = type
      // The list of another type would otherwise start where the last one was scrolled to.
      this._ui.hardTaskList.scrollTo(0)
      Screens.drawLater(this)
    }
    for (const [i, dot] of [dotDaily, dotWeekAchieve, dotAchieve, dotHardAchieve].entries()) {
      RedDotMan.regDot(books[i].dot, dot)
      Managers.funcMan.regFuncImg(books[i].funcId, dot.parent!)
    }
    GridFactory.addWealthGrid(WealthType.DAILY_ACTIVE, dailyActiveBox)
    GridFactory.addWealthGrid(WealthType.WEEKLY_ACTIVE, weekActiveBox)
  }

  protected override afterOpen() {
    this.turn()
  }

  /** Another book shows from its top, and the challenges the first type in which something waits. */
  private turn() {
    const { dailyList, weekTaskList, normalTaskList, hardTaskList } = this._ui
    for (const list of [dailyList, weekTaskList, normalTaskList, hardTaskList]) list.scrollTo(0)
    // 0 stands for no choice; the next reading of `types` makes one.
    this.type = 0
    Screens.drawLater(this)
  }

  /**
   * Passes false, unlike the checks that answer a player's tap. An index outside the books, such
   * as -1, counts as closed.
   */
  private isBookOpen(book: number): boolean {
    return !!books[book] && Managers.funcMan.checkFuncOpen(books[book].funcId, false)
  }

  /** Those of the book on show. */
  private get tasks(): Task[] {
    // Needs a built window, since the tab tells which book it is.
    return this.data.task.taskData[books[this._ui.tabType.selectedIndex].funcId] ?? []
  }

  /** Of each achievement the first step that was not taken, or else the last. */
  private get steps(): Task[] {
    const steps = new Map<number, Task>()
    for (const task of this.tasks) {
      const group = findRow('ACHIEVEMENT_NORMAL', task.tid)?.group ?? 0
      // A group not met yet counts as taken, so its first step enters. A taken step gives way to
      // the one after it, an untaken one stays: with level 10 taken and 20 and 30 not, 20 remains.
      // This relies on the tasks coming in the order of their steps.
      if (steps.get(group)?.got ?? true) steps.set(group, task)
    }
    return [...steps.values()]
  }

  private get types(): ChallengeType[] {
    const types = new Map<number, ChallengeType>()
    for (const task of this.tasks) {
      const type = findRow('ACHIEVEMENT_HARD', task.tid)?.type
      // A task without a type belongs under no tab and is left out of the counts.
      if (!type) continue
      const { taken, of, hasDot } = types.get(type) ?? { taken: 0, of: 0, hasDot: false }
      types.set(type, { type, taken: taken + Number(task.got), of: of + 1, hasDot: hasDot || isWaiting(task), isChosen: false })
    }
    const list = [...types.values()]
    // Fills in only when nothing is chosen, so a choice survives redraws even if its dot goes out.
    // The first type with a dot wins, then the first of all; with no types it stays 0.
    this.type ||= (list.find(({ hasDot }) => hasDot) ?? list[0])?.type ?? 0
    return list.map(type => ({ ...type, isChosen: type.type === this.type }))
  }

  private questsOf(tasks: Task[], rowOf: Parameters<typeof questsOf>[1]): Quest[] {
    // Taken now and not at the press, so a claim names the book for which its row was made.
    const { funcId } = books[this._ui.tabType.selectedIndex]
    return questsOf(tasks, rowOf, taskId => this.sendMsg(TaskMsg.TASK_ONE_GET, { funcId, taskId }))
  }

  private showActivity(label: Label, bar: CustomProgBar, cells: ChestCell[], list: List<Quest>) {
    // Only the daily and the weekly tab may come here; for the others there is no activity to
    // read.
    const activity = this.activities[this._ui.tabType.selectedIndex],
      { points, chests } = activity
    // The goal is what the last chest asks for, as in 30/100, which relies on the chests rising in
    // their order.
    label.text = `${points}/${chests.at(-1)?.num ?? 0}`
    fillChests(bar, cells, chests, points)
    // Wrapped in an arrow, because `rowOf` handed over bare would lose its `this`.
    list.array = this.questsOf(this.tasks, tid => activity.rowOf(tid))
  }
}

/** The rows of tasks, with the names that the book gives them. Challenges lead nowhere. */
const named = (table: 'ACHIEVEMENT_NORMAL' | 'ACHIEVEMENT_HARD') => (tid: number) => {
  const row = findRow('TASK_DATA', tid)
  // The name comes after the spread and so replaces the task's own, even with undefined if the
  // book has no row for it. Without a task row the result is undefined.
  return row && { ...row, name: findRow(table, tid)?.name, actionId: table === 'ACHIEVEMENT_HARD' ? 0 : row.actionId }
}
