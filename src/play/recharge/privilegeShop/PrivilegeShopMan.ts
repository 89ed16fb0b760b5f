/*
 * Joins the table of privileges with the server's list of those the player has, and gives the
 * result to the cells. `taps` is empty because the cells handle their own buttons.
 */
import type { Taps } from '../../../frame/BaseMan'
import { type Body, RechargeMsg } from '../../../protocol'
import { FuncId } from '../../../protocol/FuncId'
import { OfferMan } from '../../offer/OfferMan'
import { rowsOf } from '../../offer/rows'

/** Sells advantages for a time or for ever, each with some goods. */
export class PrivilegeShopMan extends OfferMan<'PrivilegeShop', Body<'24.60'>> {
  protected readonly ready = false

  constructor() {
    super('PrivilegeShop', FuncId.PRIVILEGE_SHOP)
  }

  protected override get rules() {
    return { dots: [], data: RechargeMsg.PRIVILEGE_SHOP_DATA_REC } as const
  }

  protected override taps(): Taps<'PrivilegeShop'> {
    return {}
  }

  override draw() {
    const { list } = this.srvData!
    // Copied first, because `sort` would reorder the array that `rowsOf` returns. A privilege
    // absent from the server's list gets no `buyTime` and so shows its prices.
    this._ui.listCell.array = [...rowsOf('PRIVILEGE_SHOP')]
      .sort((a, b) => a.id - b.id)
      .map(tpl => ({ tpl, buyTime: list.find(({ tid }) => tid === tpl.id)?.buyTime }))
  }
}
