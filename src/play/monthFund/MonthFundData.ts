import type { Body } from '../../protocol'

/** What the server last said of the month funds. */
export const MonthFundData = {
  _monthFundData: { list: [], discountEnd: 0 } as Body<'24.70'>,

  /** Whether the prize of that day was taken. */
  isDayPrize: (fundType: number, loginDays: number): boolean =>
    MonthFundData._monthFundData.list.some(({ tid, gotTime }) => tid === fundType && loginDays <= gotTime),
}
