import type { Button, Label, List, Sprite } from '../../engine'
import type { Hears, ScreenName, Taps } from '../../frame/BaseMan'
import { GameCmd } from '../../frame/GameCmd'
import { Screens } from '../../frame/Screens'
import { TimeUtil } from '../../frame/util/TimeUtil'
import { ItemUtil } from '../../frame/util/ItemUtil'
import { type Asks, ItemType, type MsgOf, owedBy, type PassData, TaskMsg } from '../../protocol'
import type { Row, TableOf } from '../../protocol/tables'
import { type Run, run } from '../activity/run'
import { ExplainTipsMan } from '../common/ExplainTipsMan'
import type { Quest } from '../common/QuestCell'
import { OfferMan, type OfferRules } from '../offer/OfferMan'
import { questsOf } from '../offer/quests'
import { findRow } from '../offer/rows'
import { RedDotMan } from '../redDot/RedDotMan'
import type { CheckTab } from '../../uiScript/CheckTab'
import { PassBuyMan } from './PassBuyMan'
import type { Step } from './PassCells'
import type { PassStore } from './PassStore'

type PassBase = TableOf<Row<'NOTEPAD_BASE'>>
type PassRun = Run<PassData, PassBase>

interface PassRules extends Pick<OfferRules<PassRun>, 'dots' | 'button'> {
  funcId: number
  /** The explanation text. */
  rules: number
  store: PassStore
  /** Sells the advanced track. */
  active: { getIns(): { show(): void } }
  base: PassBase
  data: MsgOf<PassData>
  exp: MsgOf<{ point: number }>
  buy: Asks<undefined>
  claim: Asks<{ tid: number }>
  /** Tasks that bring points, in the task store, and the red dots of the tabs: steps, tasks of the day, tasks of the week. */
  tasks?: { table: TableOf<Row<'NOTEPAD_TASK'>>; dots: readonly [number, number, number] }
}

/** When the tasks of a tab begin anew. */
const renewals = [undefined, TimeUtil.getDayEndTimeStamp, TimeUtil.getWeekEndTimeStamp]

/**
 * Where the points are on a ladder, in steps: 0 at the first threshold, 1.5 half-way from the second to the third.
 * Before the first one half a step is to be climbed, and the last one ends it.
 */
export function placeOn(thresholds: readonly number[], point: number): number {
  const reached = thresholds.findLastIndex(threshold => threshold <= point),
    from = thresholds[reached],
    to = thresholds[reached + 1]
  if (from === undefined) return (point / to - 1) / 2
  return to === undefined ? reached + 0.5 : reached + (point - from) / (to - from)
}

/** The base of battle passes: points climb a ladder, and its steps pay more to those who have bought the advanced track. */
export abstract class PassMan<S extends ScreenName> extends OfferMan<S, PassRun> {
  /** Which tabs have something to give. */
  private waits: boolean[] = []
  protected abstract readonly pass: PassRules

  static of<S extends ScreenName>(uiClass: S, rules: PassRules) {
    return class extends PassMan<S> {
      constructor() {
        super(uiClass, rules.funcId)
      }

      protected override get pass() {
        return rules
      }
    }
  }

  override draw() {
    const { expLab, btnActive, boxLadder, prizeList, taskList, cdTimeTipLab } = this.fields,
      { point, active } = this.srvData!
    expLab.text = point
    btnActive.visible = !active
    boxLadder.visible = !this.tab
    prizeList.array = this.ladder
    taskList?.apply({ visible: !!this.tab, array: this.questsOf(this.tab) })
    cdTimeTipLab?.apply({ text: this.tab ? '重置时间：' : '剩余时间：' })
    if (this.until) this.showTime(TimeUtil.getLeftStr(this.until - TimeUtil.getTimeStamp()))
  }

  protected override get rules(): OfferRules<PassRun> {
    const { dots, button, data, base } = this.pass
    return { dots, button, data, read: run(base) }
  }

  protected override get ready(): boolean {
    return this.waits.includes(true)
  }

  protected override hears(): Hears {
    const look = () => this.look()
    return {
      ...super.hears(),
      [this.pass.exp]: ({ point }: { point: number }) => this.srvData?.end && this.receive({ ...this.srvData, point }),
      [GameCmd.TASK_INIT]: look,
      [GameCmd.TASK_CHANGE_ITEM]: ({ funcId }) => funcId === this.funcId && look(),
    }
  }

  protected override receive(srvData?: PassRun) {
    // the next one's points are others
    if (srvData?.end !== this.srvData?.end) PassBuyMan.getIns().closeUI()
    super.receive(srvData)
    const { store } = this.pass
    store.actTpl = srvData?.tpl
    store.activeAdvanced = !!srvData?.active
    this.look()
  }

  protected override tell() {
    super.tell()
    for (const [i, dot] of this.pass.tasks?.dots.entries() ?? []) RedDotMan.setDot(dot, this, this.actOpen && this.waits[i])
  }

  protected override initUI() {
    this.setLayer(0, 1, 0, 2)
    const { tabType, taskList, dotPrize, dotDaily, dotWeek } = this.fields
    if (!tabType) return
    for (const [i, dot] of [dotPrize!, dotDaily!, dotWeek!].entries()) RedDotMan.regDot(this.pass.tasks!.dots[i], dot)
    tabType.selectHandler = () => {
      taskList!.scrollTo(0)
      Screens.drawLater(this)
    }
  }

  /** Opens where something can be taken. */
  protected override afterOpen() {
    const { tabType, prizeList } = this.fields
    if (tabType) tabType.selectedIndex = Math.max(0, this.waits.indexOf(true))
    this.draw()
    const { ladder } = this,
      next = ladder.findIndex(({ step, pass }) => owedBy(pass, step) || step.point > pass.point)
    prizeList.scrollTo(Math.max(0, next))
  }

  /** Nobody buys points any more. */
  protected override afterClose() {
    PassBuyMan.getIns().closeUI()
  }

  protected override taps(): Taps<S> {
    const { rules, store, active, buy } = this.pass
    return {
      btnTips: () => ExplainTipsMan.showById(rules),
      btnActive: () => active.getIns().show(),
      btnBuy: () => {
        const { name } = ItemUtil.parseItemStr(`${ItemType.PROP}:${store.propId}:0`).baseTpl
        PassBuyMan.getIns().show(name, () => this.sendAlone(buy))
      },
    } as unknown as Taps<S>
  }

  /** Until the pass ends, or until tasks begin anew. */
  protected override showTime(text: string) {
    const renews = renewals[this.tab],
      now = TimeUtil.getTimeStamp()
    super.showTime(renews ? TimeUtil.getLeftStr(renews(now) - now) : text)
  }

  private get tab(): number {
    return this.fields.tabType?.selectedIndex ?? 0
  }

  private get ladder(): Step[] {
    const pass = this.srvData!,
      { steps } = this.pass.store,
      place = placeOn(
        steps.map(({ point }) => point),
        pass.point,
      )
    return steps.map((step, i) => ({
      step,
      pass,
      filled: place - i + 0.5,
      claim: () => this.sendMsg(this.pass.claim, { tid: step.id }),
    }))
  }

  /** The tasks of a tab. */
  private questsOf(tab: number): Quest[] {
    const { tasks, funcId } = this.pass
    if (!tasks) return []
    return questsOf(
      this.data.task.taskData[funcId] ?? [],
      tid => {
        const row = findRow(tasks.table, tid)
        return row?.type === tab - 1 ? row : undefined
      },
      tid => this.sendMsg(TaskMsg.TASK_ONE_GET, { funcId, taskId: tid }),
    )
  }

  private look() {
    const pass = this.srvData
    this.waits = pass
      ? [this.pass.store.steps.some(step => owedBy(pass, step)), ...[1, 2].map(tab => this.questsOf(tab).some(({ state }) => state === 1))]
      : []
  }

  private get fields() {
    return this._ui as unknown as {
      expLab: Label
      btnActive: Button
      boxLadder: Sprite
      prizeList: List<Step>
      tabType?: CheckTab
      taskList?: List<Quest>
      /** Says what is counted down to. */
      cdTimeTipLab?: Label
    } & Partial<Record<'dotPrize' | 'dotDaily' | 'dotWeek', Sprite>>
  }
}
