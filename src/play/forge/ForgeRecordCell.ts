/*
 * Draws one row of a record list from a ForgeRecord, splitting the items string into the cells of
 * propList and the time into a day and a clock part.
 */
import type { List } from '../../engine'
import { ItemUtil } from '../../frame/util/ItemUtil'
import { StrUtil } from '../../frame/util/StrUtil'
import { TimeUtil } from '../../frame/util/TimeUtil'
import { WealthType } from '../../frame/util/WealthType'
import type { ForgeRecord } from '../../protocol'
import { BaseCell } from '../common/BaseCell'
import { GridFactory } from '../common/grid/GridFactory'

/** What was made at a time, and what it cost where the layout tells that. */
export class ForgeRecordCell extends BaseCell<ForgeRecord> {
  /**
   * A record without m0 counts as 0, so the number formatter below gets a number.
   */
  protected override fill({ time, items, m0 = 0 }: ForgeRecord): void {
    const moneyGrid = this.part('moneyGrid')
    this.part<List>('propList')!.array = ItemUtil.splitStr2Arr(items)
    // The icon needs a box to sit in, so it is added only where the layout has that part.
    if (moneyGrid) GridFactory.addWealthGrid(WealthType.M0, moneyGrid)
    this.set('moneyNum', { text: StrUtil.num2Str(m0) })
    this.set('timeDayStr', { text: TimeUtil.getTimeStmapStr(time, '[YY]-[MM]-[DD]') })
    this.set('timeHourStr', { text: TimeUtil.getTimeStmapStr(time, '[hh]:[mm]:[ss]') })
  }
}
