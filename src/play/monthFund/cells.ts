/** The classes that layouts name by their paths. */
export { MonthFundCell as 'play/monthFund/MonthFundCell' } from './MonthFundCell'
export { MonthRewardCell as 'play/monthFund/MonthRewardCell' } from './MonthRewardCell'
