/** The classes that layouts name by their paths. */
export { QuestCell as 'play/welfare/dailyCharge/DailyChargeCell' } from '../common/QuestCell'
export { QuestCell as 'play/welfare/quickFightFund/QuickFightFundCell' } from '../common/QuestCell'
export { QuestCell as 'play/welfare/raceTowerFund/RaceTowerFundCell' } from '../common/QuestCell'
export { QuestCell as 'play/welfare/towerFund/TowerFundCell' } from '../common/QuestCell'
export { QuestCell as 'play/welfare/welPayGift/WelPayGiftCell' } from '../common/QuestCell'
export { PackCell as 'play/welfare/weekLimitShop/WeekLimitShopCell' } from '../offer/PackCell'
export { FundCell as 'play/welfare/growFund/GrowFundCell' } from './FundCell'
export { FundCell as 'play/welfare/loginFund/LoginFundCell' } from './FundCell'
