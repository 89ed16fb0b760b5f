import { LimitTimeMan } from './activity/LimitTimeMan'
import { QrllMan } from './activity/qrll/QrllMan'
import { JnzmMan } from './activity/jnzm/JnzmMan'
import { YyxjMan } from './activity/jnzm/YyxjMan'
import { GlbMan } from './activity/jnzm/GlbMan'
import { ActZoneLimitMan } from './actZoneLimit/ActZoneLimitMan'
import { ZoneLimitMan } from './zoneLimit/ZoneLimitMan'
import { TimeGiftMan } from './timeGift/TimeGiftMan'
import { ActPersonMan } from './activity/actPerson/ActPersonMan'
import { ActWBExchangeMan } from './worldBoss/ActWBExchangeMan'
import { HangDropMan } from './activity/hangDrop/HangDropMan'
import { SummerDropMan } from './summer/summerDrop/SummerDropMan'
import { SummerLoginMan } from './summer/SummerLoginMan'
import { SummerGiftMan } from './summer/SummerGiftMan'
import { SummerNotepadMan } from './summer/note/SummerNotepadMan'
import { ComSerRepayMan } from './combinedSer/ComSerRepayMan'
import { ComSerTargetMan } from './combinedSer/ComSerTargetMan'
import { CombinedSerMan } from './combinedSer/CombinedSerMan'
import { HefuGiftMan } from './combinedSer/HefuGiftMan'
import { RuneGiftMan } from './weekCard/RuneGiftMan'
import { RuneReforgeGiftMan } from './weekCard/RuneReforgeGiftMan'
import { SoulGiftMan } from './weekCard/SoulGiftMan'
import { TotemGiftMan } from './weekCard/TotemGiftMan'
import { NotepadMan } from './notepad/NotepadMan'
import { PalaceNotepadMan } from './palace/note/PalaceNotepadMan'
import { EliteCallMan } from './activity/eliteCall/EliteCallMan'
import { LimitEliteCallMan } from './activity/limitEliteCall/LimitEliteCallMan'
import { ActHeroBackMan } from './activity/actHeroBack/ActHeroBackMan'
import { ActTimeChangeMan } from './activity/actTimeChange/ActTimeChangeMan'
import { ActSoulUpMan } from './actSoulUp/ActSoulUpMan'
import { LimitSkinMan } from './limitSkin/LimitSkinMan'
import { LimitSkin2Man } from './limitSkin/LimitSkin2Man'
import { ActLuckyBagMan } from './ActLuckyBag/ActLuckyBagMan'
import { KoiFishMan } from './koiFish/KoiFishMan'
import { GoldenEggMan } from './goldenEgg/GoldenEggMan'
import { ActSecretBoxMan } from './activity/actSecretBox/ActSecretBoxMan'
import { ComSerSignMan, ComSerTaskMan } from './combinedSer/offers'
import {
  ActCTArenaMan,
  ActCTEndlessMan,
  ActCTExpeditionMan,
  ActCTGoldMan,
  ActCTRwdTaskMan,
  ActCTSoulMan,
  ActCTTowerMan,
  ActTaskQuickBattleMan,
  ActTaskRechargeMan,
  ActTaskRuneReforgeMan,
  ActTaskSignMan,
  ActTaskUpStarMan,
  LimitEliteUpStar,
} from './activity/actTask/contests'
import {
  ActDailyLimitMan,
  ActGiftLingYuMan,
  ActLuckMan,
  ActSecretBoxMallMan,
  ActShopMan,
  ActSoulUpShopMan,
  ActTotemShopMan,
  ActWBMallMan,
  ActWeekShopMan,
  ComSerShopMan,
  HeroBackShopMan,
  LimitEliteUpShopMan,
  LimitSkin2BagMan,
  LimitSkinBagMan,
  SummerShopMan,
  TimeChangeShopMan,
} from './activity/packs'
import { AchievementMan } from './achievement/AchievementMan'
import { ArtifactMan } from './artifact/ArtifactMan'
import { AdventureMan } from './adventure/AdventureMan'
import { AdventureZxgiftMan } from './adventure/AdventureZxgiftMan'
import { AdvQuickMan } from './adventure/AdvQuickMan'
import { AdvTGRwdMan } from './adventure/AdvTGRwdMan'
import { ArenaMan } from './arena/ArenaMan'
import { BagMan } from './bag/BagMan'
import { BattleMan } from './battle/BattleMan'
import { BattleTestMan } from './battleTest/BattleTestMan'
import { ChampionMan } from './champion/ChampionMan'
import { ChampionshipsMan } from './champion/championships/ChampionshipsMan'
import { ChatMan } from './chat/ChatMan'
import { CommonMan } from './common/CommonMan'
import { ComRwdMan } from './common/ComRwdMan'
import { DongTianFuDiMainMan } from './crossSrc/dongTianFuDi/DongTianFuDiMainMan'
import { DongTianFuDiSelfMan } from './crossSrc/dongTianFuDi/DongTianFuDiSelfMan'
import { SkyBattleMan } from './crossSrc/skyBattle/SkyBattleMan'
import { KuaFu1Man } from './crossSrc/view/KuaFu1Man'
import { KuaFu2Man } from './crossSrc/view/KuaFu2Man'
import { DailyFBMan } from './dailyFB/DailyFBMan'
import { ForgeMan } from './forge/ForgeMan'
import { FirstChargeMan } from './firstCharge/FirstChargeMan'
import { FriendMan } from './friend/FriendMan'
import { PlayerMan } from './friend/PlayerMan'
import { FuncMan } from './func/FuncMan'
import { GmMan } from './gm/GmMan'
import { GuideMan } from './guide/GuideMan'
import { GuildJoinMan } from './guild/GuildJoinMan'
import { GuildActiveMan } from './guild/GuildActiveMan'
import { GuildBossMan } from './guild/boss/GuildBossMan'
import { GuildDonateMan } from './guild/GuildDonateMan'
import { GuildEnvelopeMan } from './guild/envelope/GuildEnvelopeMan'
import { GuildMan } from './guild/GuildMan'
import { GuildSkillMan } from './guild/skill/GuildSkillMan'
import { HeroMan } from './hero/HeroMan'
import { EndlessMan } from './endless/EndlessMan'
import { ExpeditionMan } from './expedition/ExpeditionMan'
import { LearnFromMan } from './learnFrom/LearnFromMan'
import { LiLianMan } from './liLian/LiLianMan'
import { LoadingMan } from './login/LoadingMan'
import { LoginMan } from './login/LoginMan'
import { MailMan } from './mail/MailMan'
import { BottomBarMan } from './mainCity/BottomBarMan'
import { MainCityMan } from './mainCity/MainCityMan'
import { TopBarMan } from './mainCity/TopBarMan'
import { CpMan } from './master/CpMan'
import { MasterMan } from './master/MasterMan'
import { DestinyShopMan } from './mingGe/DestinyShopMan'
import { MingGeMan } from './mingGe/MingGeMan'
import { MingGePrayMan } from './mingGe/MingGePrayMan'
import { MingGeFBMan } from './mingGeFB/MingGeFBMan'
import { MonthFundMan } from './monthFund/MonthFundMan'
import { NoticeMan } from './notice/NoticeMan'
import { WeChatMan } from './notice/WeChatMan'
import { SpaceMan } from './personal/SpaceMan'
import { ReportMan } from './platform/ReportMan'
import { PalaceMan } from './palace/PalaceMan'
import { PalaceStarMan } from './palace/star/PalaceStarMan'
import { PalaceLifeMan } from './palace/view/PalaceLifeMan'
import { PositionMan } from './position/PositionMan'
import { GuildRankMan } from './rank/boards'
import { RankMan } from './rank/RankMan'
import { DailyGiftMan } from './recharge/dailyGift/DailyGiftMan'
import { HugeGiftMan } from './recharge/hugeGift/HugeGiftMan'
import { PayMan } from './recharge/pay/PayMan'
import { PrivilegeShopMan } from './recharge/privilegeShop/PrivilegeShopMan'
import { RechargeMan } from './recharge/RechargeMan'
import { SvipMan } from './recharge/svip/SvipMan'
import { VipMan } from './recharge/vip/VipMan'
import { SacrificeMan } from './sacrifice/SacrificeMan'
import { BodhiTreeMan } from './bodhiTree/BodhiTreeMan'
import { TreasureMan } from './treasure/TreasureMan'
import { ZoneBossMan } from './zoneBoss/ZoneBossMan'
import { WorldBossMan } from './worldBoss/WorldBossMan'
import { SanctuaryMan } from './sanctuary/SanctuaryMan'
import { ReckLessTaskMan } from './reckLessTask/ReckLessTaskMan'
import { RecruitMan } from './recruit/RecruitMan'
import { TempleMan } from './recruit/TempleMan'
import { ShopElfMan } from './shop/ShopElfMan'
import { ShopMan } from './shop/ShopMan'
import { RewardTaskMan } from './rewardTask/RewardTaskMan'
import { TaskMan } from './task/TaskMan'
import { TotemFBMan } from './totemFB/TotemFBMan'
import { TowerMan } from './tower/TowerMan'
import { TowerRankMan } from './tower/TowerRankMan'
import { VideoMan } from './video/VideoMan'
import { RaceTowerInfoMan } from './towerNew/RaceTowerInfoMan'
import { RaceTowerMan } from './towerNew/RaceTowerMan'
import * as welfare from './welfare/offers'
import { DailyerChargeMan } from './welfare/DailyerChargeMan'
import { GoldMan } from './welfare/GoldMan'
import { MonthCardMan } from './welfare/monthCard/MonthCardMan'
import { ShareMan } from './welfare/share/ShareMan'
import { SignMan } from './welfare/sign/SignMan'
import { WelfareMan } from './welfare/WelfareMan'

/**
 * Every feature in the order in which it is built, and so hears of messages and commands.
 * A manager may use those above it while it is built, and all of them later.
 */
export const features = {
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
  limitTimeMan: LimitTimeMan,
  heroMan: HeroMan,
  positionMan: PositionMan,
  bagMan: BagMan,
  adventureMan: AdventureMan,
  advTGRwdMan: AdvTGRwdMan,
  liLianMan: LiLianMan,
  guildMan: GuildMan,
  guildJoinMan: GuildJoinMan,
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
  arena: ArenaMan,
  championshipsMan: ChampionshipsMan,
  championMan: ChampionMan,
  expeditionMan: ExpeditionMan,
  cpMan: CpMan,
  dailyFBMan: DailyFBMan,
  palaceStarMan: PalaceStarMan,
  palaceMan: PalaceMan,
  towerMan: TowerMan,
  playerMan: PlayerMan,
  achievementMan: AchievementMan,
  endlessMan: EndlessMan,
  treasureMan: TreasureMan,
  rankMan: RankMan,
  totemFBMan: TotemFBMan,
  rewardTaskMan: RewardTaskMan,
  chatMan: ChatMan,
  spaceMan: SpaceMan,
  guideMan: GuideMan,
  reportMan: ReportMan,
  sign: SignMan,
  growFundMan: welfare.GrowFundMan,
  loginFundMan: welfare.LoginFundMan,
  monthCardMan: MonthCardMan,
  towerFundMan: welfare.TowerFundMan,
  raceTowerFundMan: welfare.RaceTowerFundMan,
  quickFightMan: welfare.QuickFightMan,
  monthLimitShopMan: welfare.MonthLimitShopMan,
  weekLimitShopMan: welfare.WeekLimitShopMan,
  dailyChargeMan: welfare.DailyChargeMan,
  welPayGift: welfare.WelPayGiftMan,
  shareMan: ShareMan,
  welfareMan: WelfareMan,
  payMan: PayMan,
  vipMan: VipMan,
  dailyGiftMan: DailyGiftMan,
  privilegeShopMan: PrivilegeShopMan,
  svipMan: SvipMan,
  runeReforgeGift: RuneReforgeGiftMan,
  soulGift: SoulGiftMan,
  totemGift: TotemGiftMan,
  runeGift: RuneGiftMan,
  limitSkinMan: LimitSkinMan,
  limitSkin2Man: LimitSkin2Man,
  limitSkinBagMan: LimitSkinBagMan,
  limitSkin2BagMan: LimitSkin2BagMan,
  rechargeMan: RechargeMan,
  learnFromMan: LearnFromMan,
  mingGeMan: MingGeMan,
  mingGeFBMan: MingGeFBMan,
  sanctuaryMan: SanctuaryMan,
  reckLessTaskMan: ReckLessTaskMan,
  bodhiTreeMan: BodhiTreeMan,
  worldBossMan: WorldBossMan,
  kuaFu1Man: KuaFu1Man,
  kuaFu2Man: KuaFu2Man,
  skyBattleMan: SkyBattleMan,
  timeGiftMan: TimeGiftMan,
  actSecretBoxMan: ActSecretBoxMan,
  adventureZxgiftMan: AdventureZxgiftMan,
  zoneBossMan: ZoneBossMan,
  raceTowerMan: RaceTowerMan,
  raceTowerInfoMan: RaceTowerInfoMan,
  dongTianFuDiSelfMan: DongTianFuDiSelfMan,
  dongTianFuDiMainMan: DongTianFuDiMainMan,
  comSerRepay: ComSerRepayMan,
  comSerTask: ComSerTaskMan,
  comSerShop: ComSerShopMan,
  comSerTarget: ComSerTargetMan,
  comSerSign: ComSerSignMan,
  combinedSer: CombinedSerMan,
  hefuGiftMan: HefuGiftMan,
  sevenDayMan: welfare.SevenDayMan,
  sevenDay1Man: welfare.SevenDay1Man,
  sevenDay2Man: welfare.SevenDay2Man,
  hangDropMan: HangDropMan,
  actCTTowerMan: ActCTTowerMan,
  actCTExpeditionMan: ActCTExpeditionMan,
  actCTEndlessMan: ActCTEndlessMan,
  actCTRwdTaskMan: ActCTRwdTaskMan,
  actCTArenaMan: ActCTArenaMan,
  actCTSoulMan: ActCTSoulMan,
  actTaskUpStarMan: ActTaskUpStarMan,
  actTaskSignMan: ActTaskSignMan,
  actTaskQuickBattleMan: ActTaskQuickBattleMan,
  actTaskRechargeMan: ActTaskRechargeMan,
  actCTGoldMan: ActCTGoldMan,
  eliteCallMan: EliteCallMan,
  limitEliteCallMan: LimitEliteCallMan,
  limitEliteUpStar: LimitEliteUpStar,
  actHeroBackMan: ActHeroBackMan,
  heroBackShopMan: HeroBackShopMan,
  actWBExchangeMan: ActWBExchangeMan,
  actWBMallMan: ActWBMallMan,
  actGiftLingYuMan: ActGiftLingYuMan,
  actPersonMan: ActPersonMan,
  actWeekShopMan: ActWeekShopMan,
  actDailyLimitMan: ActDailyLimitMan,
  actShopMan: ActShopMan,
  actLuckMan: ActLuckMan,
  welWeekEndMallman: welfare.WelWeekEndMallMan,
  actTimeChangeMan: ActTimeChangeMan,
  timeChangeShopMan: TimeChangeShopMan,
  actSecretBoxMall: ActSecretBoxMallMan,
  actTotemShopMan: ActTotemShopMan,
  limitEliteUpShopMan: LimitEliteUpShopMan,
  actTaskRuneReforge: ActTaskRuneReforgeMan,
  qrllMan: QrllMan,
  jnzmMan: JnzmMan,
  glbMan: GlbMan,
  yyxjMan: YyxjMan,
  monthFundMan: MonthFundMan,
  firstCharge: FirstChargeMan,
  hugeGiftMan: HugeGiftMan,
  notepadMan: NotepadMan,
  dailyerCharge: DailyerChargeMan,
  zoneLimit: ZoneLimitMan,
  actZoneLimit: ActZoneLimitMan,
  goldenEggMan: GoldenEggMan,
  koiFishMan: KoiFishMan,
  palaceNotepadMan: PalaceNotepadMan,
  actSoulUpMan: ActSoulUpMan,
  actSoulUpShopMan: ActSoulUpShopMan,
  actLuckyBagMan: ActLuckyBagMan,
  summerNotepadMan: SummerNotepadMan,
  summerDropMan: SummerDropMan,
  summerLoginMan: SummerLoginMan,
  summerShopMan: SummerShopMan,
  summerGiftMan: SummerGiftMan,
}

/** Popups that are built when they are first needed, for those who lead there from anywhere. */
export const popups = {
  AdvQuickMan,
  DestinyShopMan,
  GuildActiveMan,
  GuildBossMan,
  GuildDonateMan,
  GuildEnvelopeMan,
  GoldMan,
  GuildRankMan,
  GuildSkillMan,
  MingGePrayMan,
  PalaceLifeMan,
  TowerRankMan,
  WeChatMan,
}
