/*
 * Lists the prizes of one fund in a popup and tells its cells which of them were taken, going by
 * the server data kept in MonthFundData.
 */
import { PopupMan } from '../../frame/PopupMan'
import { single } from '../../frame/single'
import { rowsOf } from '../offer/rows'
import { MonthFundData } from './MonthFundData'

/** All prizes of a month fund, by their days. */
export class MonthRewardMan extends PopupMan<'MonthReward'> {
  static readonly getIns = single(() => new MonthRewardMan())
  private fundType = 1
  protected override taps = () => ({})

  constructor() {
    super('MonthReward')
  }

  show(fundType: number): void {
    // Set before opening, because both the list and its cells read it.
    this.fundType = fundType
    this.openUI()
  }

  isGotPrizeDay(loginDays: number): boolean {
    // With three prizes taken, days 1 to 3 give true and day 4 gives false.
    return MonthFundData.isDayPrize(this.fundType, loginDays)
  }

  override draw() {
    this._ui.prizeList.array = rowsOf('MONTH_FUND_PRIZE').filter(({ type }) => type === this.fundType)
  }
}
