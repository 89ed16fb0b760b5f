/** The classes that layouts name by their paths. */
export { PayCell as 'play/recharge/pay/PayCell' } from './pay/PayCell'
export { VipLevelCell as 'play/recharge/vip/VipLevelCell' } from './vip/VipLevelCell'
export { VipRightCell as 'play/recharge/vip/VipRightCell' } from './vip/VipRightCell'
export { DailyGiftCell as 'play/recharge/dailyGift/DailyGiftCell' } from './dailyGift/DailyGiftCell'
export { DailyGiftGridCell as 'play/recharge/dailyGift/DailyGiftGridCell' } from './dailyGift/DailyGiftGridCell'
export { PrivilegeShopCell as 'play/recharge/privilegeShop/PrivilegeShopCell' } from './privilegeShop/PrivilegeShopCell'
