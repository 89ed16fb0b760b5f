/*
 * Shows one tier of the `PAY` table and orders its `payItemId` through `payMan` on a tap.
 * `isFirst` is not in the table: `PayMan.draw` adds it from the tiers bought before.
 */
import { WealthType } from '../../../frame/util/WealthType'
import type { Row } from '../../../protocol/tables'
import { BaseCell } from '../../common/BaseCell'
import { GridFactory } from '../../common/grid/GridFactory'
import { Managers } from '../../Managers'

/** Ingots for money. */
export class PayCell extends BaseCell<Row<'PAY'> & { isFirst: boolean }> {
  override built(): void {
    this.part('btnBuy')!.on('click', this, () => Managers.payMan.payOrderReq(this.dataSource.payItemId))
  }

  protected override fill({ icon, rmb, m1, giftM1, isFirst }: Row<'PAY'> & { isFirst: boolean }): void {
    this.set('icon', { skin: `img/recharge/pay${icon}.png` })
    this.set('labNum', { text: `${m1}` })
    GridFactory.addWealthGrid(WealthType.M1, this.part('moneyType')!)
    this.set('btnBuy', { label: `${rmb}元` })
    // A first purchase alone is not enough: a tier whose `giftM1` is 0 never shows the mark.
    this.set('imgFirst', { visible: isFirst && giftM1 > 0 })
  }
}
