import type { Label, List, Sprite } from '../../../engine'
import { PopupMan, type Taps } from '../../../frame/PopupMan'
import { single } from '../../../frame/single'
import { CdTimer } from '../../../frame/util/CdTimer'
import { StrUtil } from '../../../frame/util/StrUtil'
import { TimeUtil } from '../../../frame/util/TimeUtil'
import { GridFactory } from '../../common/grid/GridFactory'
import { Managers } from '../../Managers'
import type { TokenGoods } from './TokenCell'

/** Sells for the tokens of an event, as long as that has a page. */
class TokenShopMan extends PopupMan<'ActHangDropShop' | 'SummerDropShop'> {
  constructor(
    uiClass: 'ActHangDropShop' | 'SummerDropShop',
    private readonly page: () => typeof Managers.hangDropMan | typeof Managers.summerDropMan,
  ) {
    super(uiClass)
  }

  show(): void {
    this.openUI()
    this.fields.listCell?.scrollTo(0)
  }

  override checkOpen(): boolean {
    const { actOpen } = this.page()
    if (!actOpen) Managers.noticeMan.showNotice('活动已结束')
    return actOpen
  }

  override draw() {
    const page = this.page()
    // of an event that is over there is nothing to read
    if (!page.actOpen) return this.closeUI()
    const { listCell, boxMoney, labMoney } = this.fields,
      { goods, token, owned, srvData } = page
    listCell.array = goods
    GridFactory.addWealthGridByInfo(token, boxMoney)
    labMoney.text = StrUtil.num2Str(owned)
    CdTimer.start(srvData!.end - TimeUtil.getTimeStamp(), this, this.showTime)
  }

  protected override taps(): Taps<'ActHangDropShop' | 'SummerDropShop'> {
    return {}
  }

  protected override afterClose() {
    CdTimer.stop(this, this.showTime)
  }

  private showTime(ms: number) {
    this.fields.labTime.text = TimeUtil.getLeftStr(ms)
  }

  private get fields() {
    return (this._ui ?? {}) as unknown as { listCell: List<TokenGoods>; boxMoney: Sprite; labMoney: Label; labTime: Label }
  }
}

export const HangDropShopMan = { getIns: single(() => new TokenShopMan('ActHangDropShop', () => Managers.hangDropMan)) }
export const SummerDropShopMan = { getIns: single(() => new TokenShopMan('SummerDropShop', () => Managers.summerDropMan)) }
