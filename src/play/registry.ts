import type { MingGe, Prop } from '../frame/data/Bag'
import type { OwnRune } from '../frame/data/RuneBag'
import { Logger } from '../frame/Logger'
import type { Equip } from '../frame/util/EquipParser'
import { ItemType, PropType } from '../protocol'
import { AchievementMan } from './achievement/AchievementMan'
import { ArtifactMan } from './artifact/ArtifactMan'
import { AdventureMan } from './adventure/AdventureMan'
import { AdventureZxgiftMan } from './adventure/AdventureZxgiftMan'
import { AdvQuickMan } from './adventure/AdvQuickMan'
import { AdvTGRwdMan } from './adventure/AdvTGRwdMan'
import { BagMan } from './bag/BagMan'
import { BattleMan } from './battle/BattleMan'
import { BattleTestMan } from './battleTest/BattleTestMan'
import { ChatMan } from './chat/ChatMan'
import { CommonMan } from './common/CommonMan'
import { ComRwdMan } from './common/ComRwdMan'
import { DailyFBMan } from './dailyFB/DailyFBMan'
import { EquipDetailMan } from './equip/EquipDetailMan'
import { ForgeMan } from './forge/ForgeMan'
import { FairyDetailMan } from './fairy/FairyDetailMan'
import { FairyFragTipMan } from './fairy/FairyFragTipMan'
import { FriendMan } from './friend/FriendMan'
import { PlayerMan } from './friend/PlayerMan'
import { FuncMan } from './func/FuncMan'
import { GmMan } from './gm/GmMan'
import { GuideMan } from './guide/GuideMan'
import { HeroMan } from './hero/HeroMan'
import { EndlessMan } from './endless/EndlessMan'
import { ExpeditionMan } from './expedition/ExpeditionMan'
import { LaterMan } from './LaterMan'
import { LearnFromMan } from './learnFrom/LearnFromMan'
import { LiLianMan } from './liLian/LiLianMan'
import { LoadingMan } from './login/LoadingMan'
import { LoginMan } from './login/LoginMan'
import { MailMan } from './mail/MailMan'
import { BottomBarMan } from './mainCity/BottomBarMan'
import { MainCityMan } from './mainCity/MainCityMan'
import { TopBarMan } from './mainCity/TopBarMan'
import { ItemTips, Managers, Popups } from './Managers'
import { CpMan } from './master/CpMan'
import { MasterMan } from './master/MasterMan'
import { DestinyShopMan } from './mingGe/DestinyShopMan'
import { DestinyTipsMan } from './mingGe/DestinyTipsMan'
import { MingGeMan } from './mingGe/MingGeMan'
import { MingGePrayMan } from './mingGe/MingGePrayMan'
import { MingGeFBMan } from './mingGeFB/MingGeFBMan'
import { NoticeMan } from './notice/NoticeMan'
import { WeChatMan } from './notice/WeChatMan'
import { SpaceMan } from './personal/SpaceMan'
import { ReportMan } from './platform/ReportMan'
import { PositionMan } from './position/PositionMan'
import { BagPropTipsMan } from './prop/BagPropTipsMan'
import { FragTipMan } from './prop/FragTipMan'
import { GuildRankMan } from './rank/boards'
import { RuneReforgeGiftMan, RuneReforgeSaleMan } from './rune/ReforgeEvents'
import { RuneDetailMan } from './rune/RuneDetailMan'
import { RunePreviewTipMan } from './rune/RunePreviewTipMan'
import { RuneTipMan } from './rune/RuneTipMan'
import { RankMan } from './rank/RankMan'
import { PayMan } from './recharge/pay/PayMan'
import { RechargeMan } from './recharge/RechargeMan'
import { SvipMan } from './recharge/svip/SvipMan'
import { VipMan } from './recharge/vip/VipMan'
import { SacrificeMan } from './sacrifice/SacrificeMan'
import { ReckLessTaskMan } from './reckLessTask/ReckLessTaskMan'
import { RecruitMan } from './recruit/RecruitMan'
import { TempleMan } from './recruit/TempleMan'
import { ShopElfMan } from './shop/ShopElfMan'
import { ShopMan } from './shop/ShopMan'
import { RewardTaskMan } from './rewardTask/RewardTaskMan'
import { LihuitipsMan } from './skinWear/LihuitipsMan'
import { TaskMan } from './task/TaskMan'
import { TotemFBMan } from './totemFB/TotemFBMan'
import { TowerMan } from './tower/TowerMan'
import { TowerRankMan } from './tower/TowerRankMan'
import { VideoMan } from './video/VideoMan'
import { RaceTowerInfoMan } from './towerNew/RaceTowerInfoMan'
import { RaceTowerMan } from './towerNew/RaceTowerMan'

/**
 * Every feature in the order in which it is built, and so hears of messages and commands.
 * A manager may use those above it while it is built, and all of them later. A feature still to come is a `LaterMan`.
 */
export const registry = {
  loginMan: LoginMan,
  loadingMan: LoadingMan,
  topBarMan: TopBarMan,
  bottomBarMan: BottomBarMan,
  funcMan: FuncMan,
  commonMan: CommonMan,
  masterMan: MasterMan,
  gmMan: GmMan,
  noticeMan: NoticeMan,
  mainCityMan: MainCityMan,
  heroMan: HeroMan,
  positionMan: PositionMan,
  bagMan: BagMan,
  adventureMan: AdventureMan,
  advTGRwdMan: AdvTGRwdMan,
  liLianMan: LiLianMan,
  guildMan: LaterMan,
  guildJoinMan: LaterMan,
  artifactMan: ArtifactMan,
  battleMan: BattleMan,
  mailMan: MailMan,
  shopMan: ShopMan,
  comRwdMan: ComRwdMan,
  recruitMan: RecruitMan,
  friendMan: FriendMan,
  shopElfMan: ShopElfMan,
  sacrificeMan: SacrificeMan,
  forgeMan: ForgeMan,
  battleTestMan: BattleTestMan,
  taskMan: TaskMan,
  templeMan: TempleMan,
  videoMan: VideoMan,
  arena: LaterMan,
  championshipsMan: LaterMan,
  championMan: LaterMan,
  expeditionMan: ExpeditionMan,
  cpMan: CpMan,
  dailyFBMan: DailyFBMan,
  palaceStarMan: LaterMan,
  palaceMan: LaterMan,
  towerMan: TowerMan,
  playerMan: PlayerMan,
  achievementMan: AchievementMan,
  endlessMan: EndlessMan,
  treasureMan: LaterMan,
  rankMan: RankMan,
  totemFBMan: TotemFBMan,
  rewardTaskMan: RewardTaskMan,
  chatMan: ChatMan,
  spaceMan: SpaceMan,
  guideMan: GuideMan,
  reportMan: ReportMan,
  sign: LaterMan,
  growFundMan: LaterMan,
  loginFundMan: LaterMan,
  monthCardMan: LaterMan,
  towerFundMan: LaterMan,
  raceTowerFundMan: LaterMan,
  quickFightMan: LaterMan,
  monthLimitShopMan: LaterMan,
  weekLimitShopMan: LaterMan,
  dailyChargeMan: LaterMan,
  welPayGift: LaterMan,
  shareMan: LaterMan,
  welfareMan: LaterMan,
  payMan: PayMan,
  vipMan: VipMan,
  dailyGiftMan: LaterMan,
  privilegeShopMan: LaterMan,
  runeReforgeGift: RuneReforgeGiftMan,
  svipMan: SvipMan,
  soulGift: LaterMan,
  totemGift: LaterMan,
  runeGift: LaterMan,
  limitSkinMan: LaterMan,
  limitSkin2Man: LaterMan,
  rechargeMan: RechargeMan,
  learnFromMan: LearnFromMan,
  mingGeMan: MingGeMan,
  mingGeFBMan: MingGeFBMan,
  sanctuaryMan: LaterMan,
  reckLessTaskMan: ReckLessTaskMan,
  bodhiTreeMan: LaterMan,
  worldBossMan: LaterMan,
  kuaFu1Man: LaterMan,
  kuaFu2Man: LaterMan,
  skyBattleMan: LaterMan,
  timeGiftMan: LaterMan,
  actSecretBoxMan: LaterMan,
  adventureZxgiftMan: AdventureZxgiftMan,
  zoneBossMan: LaterMan,
  raceTowerMan: RaceTowerMan,
  raceTowerInfoMan: RaceTowerInfoMan,
  dongTianFuDiSelfMan: LaterMan,
  dongTianFuDiMainMan: LaterMan,
  comSerRepay: LaterMan,
  comSerTask: LaterMan,
  comSerShop: LaterMan,
  comSerTarget: LaterMan,
  comSerSign: LaterMan,
  combinedSer: LaterMan,
  hefuGiftMan: LaterMan,
  sevenDayMan: LaterMan,
  sevenDay1Man: LaterMan,
  sevenDay2Man: LaterMan,
  limitTimeMan: LaterMan,
  hangDropMan: LaterMan,
  actCTTowerMan: LaterMan,
  actCTExpeditionMan: LaterMan,
  actCTEndlessMan: LaterMan,
  actCTRwdTaskMan: LaterMan,
  actCTArenaMan: LaterMan,
  actCTSoulMan: LaterMan,
  actTaskUpStarMan: LaterMan,
  actTaskSignMan: LaterMan,
  actTaskQuickBattleMan: LaterMan,
  actTaskRechargeMan: LaterMan,
  actCTGoldMan: LaterMan,
  eliteCallMan: LaterMan,
  limitEliteCallMan: LaterMan,
  limitEliteUpStar: LaterMan,
  actHeroBackMan: LaterMan,
  actWBExchangeMan: LaterMan,
  actWBMallMan: LaterMan,
  actGiftLingYuMan: LaterMan,
  actPersonMan: LaterMan,
  actWeekShopMan: LaterMan,
  actDailyLimitMan: LaterMan,
  actLuckMan: LaterMan,
  welWeekEndMallman: LaterMan,
  actTimeChangeMan: LaterMan,
  actSecretBoxMall: LaterMan,
  actTotemShopMan: LaterMan,
  actTaskRuneReforge: RuneReforgeSaleMan,
  qrllMan: LaterMan,
  jnzmMan: LaterMan,
  glbMan: LaterMan,
  yyxjMan: LaterMan,
  monthFundMan: LaterMan,
  firstCharge: LaterMan,
  hugeGiftMan: LaterMan,
  notepadMan: LaterMan,
  dailyerCharge: LaterMan,
  zoneLimit: LaterMan,
  actZoneLimit: LaterMan,
  goldenEggMan: LaterMan,
  koiFishMan: LaterMan,
  palaceNotepadMan: LaterMan,
  actSoulUpMan: LaterMan,
  actLuckyBagMan: LaterMan,
  summerNotepadMan: LaterMan,
  summerDropMan: LaterMan,
  summerLoginMan: LaterMan,
  summerShopMan: LaterMan,
  summerGiftMan: LaterMan,
}

/** Popups that are built when they are first needed, by the names of their classes. One still to come is a `LaterMan`. */
export const popups = {
  AdvQuickMan,
  DestinyShopMan,
  GoldMan: LaterMan,
  GuildActiveMan: LaterMan,
  GuildBossMan: LaterMan,
  GuildDonateMan: LaterMan,
  GuildEnvelopeMan: LaterMan,
  GuildRankMan,
  GuildSkillMan: LaterMan,
  MingGePrayMan,
  PalaceLifeMan: LaterMan,
  TowerRankMan,
  WeChatMan,
}

/** What a tap on an item's icon opens, by its kind. Heroes have no entry: what a tap on them does is their cell's affair. */
export const itemTips: typeof ItemTips = {
  [ItemType.WEALTH]: item => BagPropTipsMan.getIns().show(item),
  [ItemType.EQUIP]: (item, from) => EquipDetailMan.getIns().show(item as Equip, from),
  [ItemType.PROP]: item => {
    if ((item as Prop).baseTpl.type === PropType.SKIN) LihuitipsMan.getIns().show(item as Prop)
    else BagPropTipsMan.getIns().show(item)
  },
  [ItemType.FRAGMENT]: item => FragTipMan.getIns().show(item),
  [ItemType.RUNE]: (item, from) => {
    if (from === 3) RunePreviewTipMan.getIns().show(item)
    // what nobody has rolled yet, or is only eaten, is known by its kind alone
    else if ('attrIds' in item && !(item as OwnRune).baseTpl.isFood) RuneDetailMan.getIns().show(item as OwnRune, from)
    else RuneTipMan.getIns().show(item)
  },
  [ItemType.MING_GE]: (item, from) => {
    // the props of the same ids tell about what souls only eat
    if ((item as MingGe).baseTpl.type === 0) BagPropTipsMan.getIns().show({ type: ItemType.PROP, tid: item.tid })
    else DestinyTipsMan.getIns().show(item, from)
  },
  [ItemType.FAIRY]: (item, from) => FairyDetailMan.getIns().show(item, from),
  [ItemType.FAIRYFRAG]: (item, from) => FairyFragTipMan.getIns().show(item, from),
}

Object.assign(Popups, popups)
Object.assign(ItemTips, itemTips)
Managers.init = (first = {}) => {
  const start = performance.now()
  for (const [name, Manager] of Object.entries(registry)) Object.assign(Managers, { [name]: first[name] ?? new Manager() })
  Logger.log('初始化业务Manager耗时：', performance.now() - start)
}
