/*
 * Fills one day with its prize, its number and a mark if it has been claimed. The type chooses the
 * set of pictures, and the index gives the place in the grid, which decides the lines and the
 * background.
 */
import { ItemUtil } from '../../frame/util/ItemUtil'
import type { Row } from '../../protocol/tables'
import { BaseCell } from '../common/BaseCell'
import { GridFactory } from '../common/grid/GridFactory'
import { MonthFundData } from './MonthFundData'

const COLUMNS = 5

/** A day of the grid, which has lines between its columns, and fields of two colours in turn. */
export class MonthFundCell extends BaseCell<{ tpl: Row<'MONTH_FUND_PRIZE'>; index: number }> {
  protected override fill({ tpl: { type, loginDays, prize }, index }: { tpl: Row<'MONTH_FUND_PRIZE'>; index: number }): void {
    const look = `img/fund/fund${type === 1 ? '' : 1}`,
      isGot = MonthFundData.isDayPrize(type, loginDays)
    for (const line of [0, 1, 2, 3]) this.set(`line${line}`, { skin: `${look}_line.png` })
    // In five columns, indexes 0 and 5 begin a row and hide line3, while 4 and 9 end one and hide
    // line1.
    this.set('line3', { visible: index % COLUMNS > 0 })
    this.set('line1', { visible: index % COLUMNS < COLUMNS - 1 })
    // Since the number of columns is odd, the two backgrounds alternate down a column as well as
    // along a row.
    this.set('backImg', { skin: `${look}_bg${index % 2 ? 1 : 2}.png` })
    GridFactory.addItemGrid(ItemUtil.parseItemStr(prize), this.part('propGrid')!)
    this.set('dayLabel', { text: `第${loginDays}天` })
    this.set('propGrid', { gray: isGot })
    this.set('imgGot', { visible: isGot })
  }
}
