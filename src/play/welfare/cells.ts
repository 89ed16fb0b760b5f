/** The classes that layouts name by their paths. */
export { QuestCell as 'play/welfare/towerFund/TowerFundCell' } from '../common/QuestCell'
export { PackCell as 'play/welfare/weekLimitShop/WeekLimitShopCell' } from '../offer/PackCell'
