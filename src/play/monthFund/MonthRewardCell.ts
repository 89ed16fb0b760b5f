/*
 * Fills one cell of the preview with a day's item and marks it grey with a badge once taken. The
 * row doesn't say which fund is shown, so the cell asks MonthRewardMan, whose fund must be set
 * before the cells are filled.
 */
import { ItemUtil } from '../../frame/util/ItemUtil'
import type { Row } from '../../protocol/tables'
import { BaseCell } from '../common/BaseCell'
import { GridFactory } from '../common/grid/GridFactory'
import { MonthRewardMan } from './MonthRewardMan'

/** A day's prize in the preview. */
export class MonthRewardCell extends BaseCell<Row<'MONTH_FUND_PRIZE'>> {
  protected override fill({ loginDays, prize }: Row<'MONTH_FUND_PRIZE'>): void {
    const isGot = MonthRewardMan.getIns().isGotPrizeDay(loginDays)
    GridFactory.addItemGrid(ItemUtil.parseItemStr(prize), this.part('propGrid')!)
    this.set('dayLabel', { text: `第${loginDays}天` })
    this.set('propGrid', { gray: isGot })
    this.set('gotImg', { visible: isGot })
  }
}
