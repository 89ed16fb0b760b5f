/*
 * One popup class serves two events: it lists their goods, the tokens in hand and the time left.
 * It keeps no data of its own but asks the page of the event for them at each `fill`, and orders
 * go out through that page as well.
 */
import type { Label, List, Sprite } from '../../../engine'
import { single } from '../../../frame/single'
import { CdTimer } from '../../../frame/util/CdTimer'
import { StrUtil } from '../../../frame/util/StrUtil'
import { GridFactory } from '../../common/grid/GridFactory'
import { Managers } from '../../Managers'
import { ExchangeBuyMan } from '../../shop/ExchangeBuyMan'
import { EventPopMan } from '../EventPopMan'
import type { TokenGoods } from './TokenCell'

/** Sells for the tokens of an event, as long as that has a page. */
class TokenShopMan extends EventPopMan<'ActHangDropShop' | 'SummerDropShop'> {
  /**
   * The page comes as a function, so that it is looked up when it is needed and not when the shop
   * is built.
   */
  constructor(
    uiClass: 'ActHangDropShop' | 'SummerDropShop',
    private readonly page: () => typeof Managers.hangDropMan | typeof Managers.summerDropMan,
  ) {
    super(uiClass)
  }

  protected override get event() {
    return this.page()
  }

  protected override fill() {
    const { listCell, boxMoney, labMoney, labTime } = this.fields,
      { goods, token, owned, srvData } = this.event
    listCell.array = goods
    GridFactory.addWealthGridByInfo(token, boxMoney)
    labMoney.text = StrUtil.num2Str(owned)
    // Counts to the end in the record, when the shop closes, not to the earlier one of the drops.
    // There must be a record by now.
    CdTimer.showLeft(labTime, srvData!.end)
  }

  /** Nobody buys any more. */
  protected override afterClose() {
    ExchangeBuyMan.getIns().closeUI()
  }

  private get fields() {
    return this._ui as unknown as { listCell: List<TokenGoods>; boxMoney: Sprite; labMoney: Label; labTime: Label }
  }
}

export const HangDropShopMan = { getIns: single(() => new TokenShopMan('ActHangDropShop', () => Managers.hangDropMan)) }
export const SummerDropShopMan = { getIns: single(() => new TokenShopMan('SummerDropShop', () => Managers.summerDropMan)) }
