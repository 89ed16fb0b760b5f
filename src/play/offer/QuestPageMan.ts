import type { Button, List } from '../../engine'
import type { Hears, ScreenName, Taps } from '../../frame/BaseMan'
import { GameCmd } from '../../frame/GameCmd'
import { TimeUtil } from '../../frame/util/TimeUtil'
import { type Asks, type Quests, TaskMsg } from '../../protocol'
import type { Row, TplKey } from '../../protocol/tables'
import type { fundFields, QuestRow } from '../../protocol/tables/offer'
import type { RowOf } from '../../protocol/tables/table'
import type { Quest } from '../common/QuestCell'
import { Managers } from '../Managers'
import { OfferMan, type OfferRules, priceOf } from './OfferMan'
import { isWaiting, questsOf } from './quests'
import { findRow, readRow, type RowsOf, rowsOf } from './rows'

/** Without `data` the tasks are those of the function in the task store, and without `claim` taken as those are. */
export type QuestRules<K extends TplKey> = OfferRules<Quests> &
  RowsOf<K, QuestRow> & {
    claim?: Asks<{ tid: number }>
    /** Until when tasks of the store last. */
    renews?(now: number): number
  }

/** The base of pages made with `questPage`: steps that pay, and perhaps a fund that must be bought before. */
export abstract class QuestPageMan<S extends ScreenName, K extends TplKey = TplKey> extends OfferMan<S, Quests> {
  protected abstract override get rules(): QuestRules<K>

  static of<S extends ScreenName, K extends TplKey>(uiClass: S, rules: QuestRules<K> & { funcId: number }) {
    return class extends QuestPageMan<S, K> {
      constructor() {
        super(uiClass, rules.funcId)
      }

      protected override get rules() {
        return rules
      }
    }
  }

  override draw() {
    const { listCell, btnBuy } = this.fields
    listCell.array = this.listed
    btnBuy?.apply({ label: this.isPaid ? '已购买' : `${priceOf(this.fund)}购买`, disabled: this.isPaid })
  }

  /** For subclasses: what the list shows of them. */
  protected get listed(): Quest[] {
    return this.quests()
  }

  protected override get ready(): boolean {
    return this.isPaid && !!this.srvData?.list.some(isWaiting)
  }

  protected override get until(): number | undefined {
    return this.rules.renews?.(TimeUtil.getTimeStamp()) ?? super.until
  }

  protected override hears(): Hears {
    if (this.rules.data) return super.hears()
    const take = () => {
      const list = this.data.task.taskData[this.funcId]
      this.receive(list && { list })
    }
    return { [GameCmd.TASK_INIT]: take, [GameCmd.TASK_CHANGE_ITEM]: ({ funcId }) => funcId === this.funcId && take() }
  }

  protected override taps(): Taps<S> {
    return { btnBuy: () => Managers.payMan.payOrderReq(this.fund.payItemId) } as unknown as Taps<S>
  }

  /** The rows of the list: all, or those `shown`. */
  protected quests(shown: (row: Row<K>) => boolean = () => true, table: K = this.rules.table): Quest[] {
    const { claim } = this.rules
    return questsOf(
      this.srvData!.list,
      tid => {
        const row = findRow(table, tid)
        return row && shown(row) ? readRow(this.rules, row) : undefined
      },
      tid => {
        if (claim) this.sendMsg(claim, { tid })
        else this.sendMsg(TaskMsg.TASK_ONE_GET, { funcId: this.funcId, taskId: tid })
      },
      this.isPaid,
    )
  }

  private get isPaid(): boolean {
    return this.srvData?.bought ?? true
  }

  /** What the whole fund costs. */
  private get fund() {
    return rowsOf(this.rules.table)[0] as unknown as RowOf<typeof fundFields>
  }

  private get fields() {
    return this._ui as unknown as { listCell: List<Quest>; btnBuy?: Button }
  }
}
