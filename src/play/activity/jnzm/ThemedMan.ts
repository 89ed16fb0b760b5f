/*
 * Turns one record with a mixed list into three things: daily tasks, payment tasks and rewards for
 * what was gathered. `isTask` parts the rewards from the tasks, and the table row of a task tells
 * which of the two kinds it is. The page shows the daily tasks and the first payment; two popups
 * get the page itself and read the full lists from it. Every quest carries the same `claim`, so
 * all of them are taken with one kind of message.
 */
import type { Button, Label, List, Sprite } from '../../../engine'
import type { Hears, ScreenName, Taps } from '../../../frame/BaseMan'
import { ItemUtil } from '../../../frame/util/ItemUtil'
import { type Asks, ItemType, type MsgId, type Quests, type Task, TaskEventMsg } from '../../../protocol'
import { ExplainTipsMan } from '../../common/ExplainTipsMan'
import { GridFactory } from '../../common/grid/GridFactory'
import type { Quest, QuestCell } from '../../common/QuestCell'
import type { TopBtnId } from '../../mainCity/TopBtnId'
import { OfferMan, type OfferRules } from '../../offer/OfferMan'
import { isWaiting, questsOf } from '../../offer/quests'
import { findRow } from '../../offer/rows'
import { RedDotMan } from '../../redDot/RedDotMan'
import { isTask, run } from '../run'
import { ActivityAwardMan } from './ActivityAwardMan'
import { ActivityRechargeTaskMan } from './ActivityRechargeTaskMan'

interface ThemedRules {
  funcId: number
  dots: readonly number[]
  /** On while a reward waits for what was gathered. */
  rwdDot: number
  button: TopBtnId
  data: MsgId
  claim: Asks<{ tid: number }>
  tasks: 'ACT_JNZM_TASK' | 'ACT_GLB_TASK' | 'ACT_YYXJ_TASK'
  rewards: 'ACT_JNZM_RWD' | 'ACT_GLB_RWD' | 'ACT_YYXJ_RWD'
  /** The prop that is gathered. */
  prop: number
  /** The text behind "?". */
  tip: number
}

/**
 * These are the values of `type` in the task tables.
 */
const DAILY = 0,
  RECHARGE = 1

/** The base of events in which something is gathered, by tasks of each day and by payments, until its rewards open. */
export abstract class ThemedMan<S extends ScreenName> extends OfferMan<S, Quests> {
  protected abstract override get rules(): ThemedRules & OfferRules<Quests>

  /**
   * Gives back a class, not an instance, so an event can use it as it is or extend it, as `GlbMan`
   * does to draw its level.
   */
  static of<S extends ScreenName>(uiClass: S, rules: ThemedRules) {
    return class extends ThemedMan<S> {
      constructor() {
        super(uiClass, rules.funcId)
      }

      protected override get rules() {
        return { ...rules, read: run('ACT_OPEN_SERVER'), popup: true } as never
      }
    }
  }

  override draw() {
    const { listTask, boxRecharge, btnMore, itemNum } = this.fields,
      [recharge] = this.recharges
    // Not every screen has this label or the box for the prop, so both may be missing.
    itemNum?.apply({ text: `${this.gathered}` })
    listTask.array = this.tasks(DAILY)
    // Without any payment task the box and the button to the rest of them are hidden together.
    boxRecharge.visible = btnMore.visible = !!recharge
    boxRecharge.dataSource = recharge
  }

  /** All tasks for payments. */
  get recharges(): Quest[] {
    return this.tasks(RECHARGE)
  }

  /** What is paid for what was gathered. */
  get rewards(): Quest[] {
    return questsOf(
      this.list.filter(task => !isTask(task)),
      tid => findRow(this.rules.rewards, tid),
      this.claim,
    )
  }

  protected get gathered(): number {
    return ItemUtil.getNumByType(ItemType.PROP, this.rules.prop)
  }

  protected override get ready(): boolean {
    // Tasks and rewards both count here, while `rwdDot` below is for the rewards alone.
    return this.list.some(isWaiting)
  }

  protected override hears(): Hears {
    // The notice names the function that ends, and those of other events are passed over.
    // `receive` without a record clears the page's own.
    return { ...super.hears(), [TaskEventMsg.END_NOTICE_REC]: ({ funcId }) => funcId === this.funcId && this.receive() }
  }

  protected override tell() {
    super.tell()
    // Checks `actOpen` too, so a reward that still waits does not keep the dot lit after the event
    // is over.
    RedDotMan.setDot(this.rules.rwdDot, this, this.actOpen && this.list.some(task => !isTask(task) && isWaiting(task)))
  }

  protected override initUI() {
    const { prop, rwdDot } = this.rules,
      { boxItem, dotRwd } = this.fields
    super.initUI()
    if (boxItem) GridFactory.addWealthGridByInfo({ type: ItemType.PROP, tid: prop }, boxItem)
    RedDotMan.regDot(rwdDot, dotRwd)
  }

  protected override taps(): Taps<S> {
    return {
      btnMore: () => ActivityRechargeTaskMan.getIns().show(this),
      btnRwd: () => ActivityAwardMan.getIns().show(this),
      btnTip: () => ExplainTipsMan.showById(this.rules.tip),
    } as unknown as Taps<S>
  }

  private tasks(type: number): Quest[] {
    const rowOf = (tid: number) => {
      const row = findRow(this.rules.tasks, tid)
      // A task of the other kind gets the same answer as one without a row: undefined.
      return row?.type === type ? row : undefined
    }
    return questsOf(this.list.filter(isTask), rowOf, this.claim)
  }

  /**
   * An arrow function, because it is handed over as a bare callback and would lose `this` as a
   * method.
   */
  private readonly claim = (tid: number) => this.sendMsg(this.rules.claim, { tid })

  private get list(): Task[] {
    // Without a record the list is empty, so nothing is shown and nothing waits.
    return this.srvData?.list ?? []
  }

  private get fields() {
    return this._ui as unknown as {
      listTask: List<Quest>
      boxRecharge: QuestCell
      btnMore: Button
      dotRwd: Sprite
      /** What is gathered, and how much of it there is. */
      boxItem?: Sprite
      itemNum?: Label
    }
  }
}
