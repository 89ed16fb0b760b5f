/*
 * Names the pages of the welfare hub, each paired with the red dot that marks its entry, and
 * leaves the rest to `HubMan`.
 */
import { HubMan } from '../common/HubMan'
import { Managers } from '../Managers'
import { DotId } from '../redDot/DotId'

/** Gathers what brings something day by day. */
export class WelfareMan extends HubMan<'Welfare'> {
  constructor() {
    super('Welfare')
  }

  /**
   * The order counts: when the page of last time has nothing waiting, the hub opens on the first
   * one here that has.
   */
  protected override signs() {
    return [
      [Managers.sign, DotId.SIGN_ENTER],
      [Managers.growFundMan, DotId.GROW_FUND_ENTER],
      [Managers.loginFundMan, DotId.LOGIN_FUND_ENTER],
      [Managers.monthCardMan, DotId.MONTH_CARD_ENTER],
      [Managers.towerFundMan, DotId.TOWER_FUND_ENTER],
      [Managers.raceTowerFundMan, DotId.RACETOWER_FUND_ENTER],
      [Managers.quickFightMan, DotId.QUICKFIGHT_FUND_ENTER],
      [Managers.weekLimitShopMan, DotId.WEEk_LIMIT_ENTER],
      [Managers.monthLimitShopMan, DotId.MONTH_LIMIT_ENTER],
      [Managers.dailyChargeMan, DotId.DAILY_CHARGE_ENTER],
      [Managers.welPayGift, DotId.WELPAY_GIFT_ENTER],
      [Managers.shareMan, DotId.SHARE],
    ] as const
  }
}
