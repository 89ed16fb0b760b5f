/*
 * Makes the shop pages and pack popups, which differ in the path of the cell that draws a row and,
 * for pages, in the poster. Layout and field names come from `packPage` and `packPopup`, so a
 * change there reaches all of them.
 */
import { packPage, packPopup } from '../pieces'

/**
 * Three pages run on `ActShopCell`; a change to that cell shows in the holiday, summer and merge
 * shops together.
 */
export const ActShopUI = packPage('img/Activity/hoildaygift.jpg', 'play/activity/actShop/ActShopCell')
export const SummerShopUI = packPage('img/Activity/summershop.jpg', 'play/activity/actShop/ActShopCell')
export const ComSerShopUI = packPage('img/hefuhuodong/bg1.jpg', 'play/activity/actShop/ActShopCell')
export const ActivityDailyBagUI = packPage('common/pic13.jpg', 'play/activity/ActDailyLimitCell')
export const ActivityLuckBagUI = packPage('common/pic14.jpg', 'play/activity/ActivityLuckBagCell')
export const ActLingyuUI = packPage('icon/hengfu10013.jpg', 'play/actGiftLinYu/ActGiftLingYuCell')
export const ActWeekBuyUI = packPage('common/pic8.jpg', 'play/activity/actWeekShop/ActWeekShopCell')
export const ActTotemShopUI = packPage('common/pic18.jpg', 'play/offer/PackCell')
export const HoildayGiftUI = packPage('img/Activity/hoildaygift.jpg', 'play/worldBoss/ActWBMallCell')

export const ActHeroback1UI = packPopup('play/activity/actHeroBack/ActHeroBack1Cell')
export const skinshop1UI = packPopup('play/activity/actHeroBack/ActHeroBack1Cell')
export const LimitSkinBagUI = packPopup('play/limitSkin/LimitSkinBagCell')
export const ActSoulUpShopUI = packPopup('play/actSoulUp/ActSoulUpShopCell')
export const LimitEliteUpShopUI = packPopup('play/activity/limitEliteCall/LimitEliteUpShopCell')
