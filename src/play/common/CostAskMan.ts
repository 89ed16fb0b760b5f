import { PopupMan, type ScreenName, type Taps, type ViewOf } from '../../frame/PopupMan'
import { WealthType } from '../../frame/util/WealthType'
import type { costAsk } from '../../ui/pieces'
import { MoneyCellData } from './cell/MoneyCellData'

/** The base of popups made with `costAsk()`: something is bought for ingots when the player says yes and has them. */
export abstract class CostAskMan<S extends ScreenName> extends PopupMan<S> {
  private m1 = 0

  /** For subclasses: buys it. */
  protected abstract buy(): void

  /** @param what ends the question, such as "购买400试炼积分？" */
  protected ask(m1: number, what: string): void {
    this.m1 = m1
    this.openUI()
    const { pointTip, moneyTip0, moneyTip1 } = this._ui as unknown as ViewOf<ReturnType<typeof costAsk<[]>>>
    pointTip.text = what
    moneyTip0.dataSource = MoneyCellData.getWealthTypeData(WealthType.M1, m1)
    moneyTip1.dataSource = MoneyCellData.getWealthTypeData(WealthType.M1, m1, true)
  }

  protected override taps(): Taps<S> {
    return {
      btnCancel: () => this.closeUI(),
      btnSure: () => {
        if (WealthType.isEnough(WealthType.M1, this.m1)) this.buy()
        this.closeUI()
      },
    } as unknown as Taps<S>
  }
}
