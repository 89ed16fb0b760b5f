/** The classes that layouts name by their paths. */
export { QuestCell as 'play/activity/actTask/ActTaskCell' } from '../common/QuestCell'
export { QuestCell as 'play/combinedSer/comSerTask/ComSerTaskCell' } from '../common/QuestCell'
export { QuestCell as 'play/combinedSer/comSerTarget/ComSerTargetPrizeCell' } from '../common/QuestCell'
export { PackCell as 'play/activity/actShop/ActShopCell' } from '../offer/PackCell'
export { PackCell as 'play/activity/ActDailyLimitCell' } from '../offer/PackCell'
export { PackCell as 'play/activity/ActivityLuckBagCell' } from '../offer/PackCell'
export { PackCell as 'play/actGiftLinYu/ActGiftLingYuCell' } from '../offer/PackCell'
export { PackCell as 'play/activity/actWeekShop/ActWeekShopCell' } from '../offer/PackCell'
export { PackCell as 'play/worldBoss/ActWBMallCell' } from '../offer/PackCell'
export { PackCell as 'play/activity/actHeroBack/ActHeroBack1Cell' } from '../offer/PackCell'
export { PackCell as 'play/limitSkin/LimitSkinBagCell' } from '../offer/PackCell'
export { PackCell as 'play/actSoulUp/ActSoulUpShopCell' } from '../offer/PackCell'
export { PackCell as 'play/activity/limitEliteCall/LimitEliteUpShopCell' } from '../offer/PackCell'
export { RankCell as 'play/activity/actCountTask/ActCountTaskRankCell' } from '../rank/RankCell'
export { QRLLCell as 'play/activity/qrll/QRLLCell' } from './qrll/QRLLCell'
export { QRllShopCell as 'play/activity/qrll/QRllShopCell' } from './qrll/QRllShopCell'
export { EliteCallChooseCell as 'play/activity/eliteCall/EliteCallChooseCell' } from './eliteCall/EliteCallChooseCell'
export { EliteCallPickHeroCell as 'play/activity/eliteCall/EliteCallPickHeroCell' } from './eliteCall/EliteCallPickHeroCell'
export {
  EliteCallRwdCell as 'play/activity/eliteCall/EliteCallRwdCell',
  EliteCallRwdCell as 'play/activity/limitEliteCall/LimitEliteCallRwdCell',
} from './eliteCall/EliteCallRwdCell'
export {
  TokenCell as 'play/activity/hangDrop/ActHangDropShopCell',
  TokenCell as 'play/summer/summerDrop/SummerDropShopCell',
} from './hangDrop/TokenCell'
export { ZonePackCell as 'play/actZoneLimit/ActZoneLimitBoxCell' } from '../zoneLimit/ZonePackCell'
export { ChestCell as 'play/actZoneLimit/ActZoneLimitCell' } from '../common/ChestCell'
export { ChestCell as 'play/zoneLimit/ZoneLimitCell' } from '../common/ChestCell'
export { GoldenEggTipCell as 'play/goldenEgg/GoldenEggTipCell' } from '../goldenEgg/GoldenEggTipCell'
export { ActSecretBoxCell as 'play/activity/actSecretBox/ActSecretBoxCell' } from './actSecretBox/ActSecretBoxCell'
export { ActSecretChooseRCell as 'play/activity/actSecretBox/ActSecretChooseRCell' } from './actSecretBox/ActSecretChooseRCell'
export { ActSecretBoxChooseCell as 'play/activity/actSecretBox/ActSecretBoxChooseCell' } from './actSecretBox/ActSecretBoxChooseCell'
export { ActSecretBoxTipsCell as 'play/activity/actSecretBox/ActSecretBoxTipsCell' } from './actSecretBox/ActSecretBoxTipsCell'
