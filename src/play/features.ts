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
import { ChampionshipsMan } from './champion/championships/ChampionshipsMan'
import { ChatMan } from './chat/ChatMan'
import { CommonMan } from './common/CommonMan'
import { ComRwdMan } from './common/ComRwdMan'
import { SkyBattleMan } from './crossSrc/skyBattle/SkyBattleMan'
import { DailyFBMan } from './dailyFB/DailyFBMan'
import { ForgeMan } from './forge/ForgeMan'
import { FirstChargeMan } from './firstCharge/FirstChargeMan'
import { FriendMan } from './friend/FriendMan'
import { PlayerMan } from './friend/PlayerMan'
import { FuncMan } from './func/FuncMan'
import { GmMan } from './gm/GmMan'
import { GuideMan } from './guide/GuideMan'
import { GuildJoinMan } from './guild/GuildJoinMan'
import { GuildMan } from './guild/GuildMan'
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
import { CpMan } from './master/CpMan'
import { MasterMan } from './master/MasterMan'
import { DestinyShopMan } from './mingGe/DestinyShopMan'
import { MingGeMan } from './mingGe/MingGeMan'
import { MingGePrayMan } from './mingGe/MingGePrayMan'
import { MingGeFBMan } from './mingGeFB/MingGeFBMan'
import { NoticeMan } from './notice/NoticeMan'
import { WeChatMan } from './notice/WeChatMan'
import { SpaceMan } from './personal/SpaceMan'
import { ReportMan } from './platform/ReportMan'
import { PalaceMan } from './palace/PalaceMan'
import { PalaceStarMan } from './palace/star/PalaceStarMan'
import { PalaceLifeMan } from './palace/view/PalaceLifeMan'
import { PositionMan } from './position/PositionMan'
import { GuildRankMan } from './rank/boards'
import { RuneReforgeGiftMan, RuneReforgeSaleMan } from './rune/ReforgeEvents'
import { RankMan } from './rank/RankMan'
import { DailyGiftMan } from './recharge/dailyGift/DailyGiftMan'
import { HugeGiftMan } from './recharge/hugeGift/HugeGiftMan'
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
import { TaskMan } from './task/TaskMan'
import { TotemFBMan } from './totemFB/TotemFBMan'
import { TowerMan } from './tower/TowerMan'
import { TowerRankMan } from './tower/TowerRankMan'
import { VideoMan } from './video/VideoMan'
import { RaceTowerInfoMan } from './towerNew/RaceTowerInfoMan'
import { RaceTowerMan } from './towerNew/RaceTowerMan'
import * as welfare from './welfare/offers'
import { DailyerChargeMan } from './welfare/DailyerChargeMan'
import { WelfareMan } from './welfare/WelfareMan'

/** Features still to come: whoever leads there is told so. Names that a merge brings back do no harm. */
export const later = {
  championMan: LaterMan,
  treasureMan: LaterMan,
  sign: LaterMan,
  monthCardMan: LaterMan,
  shareMan: LaterMan,
  privilegeShopMan: LaterMan,
  soulGift: LaterMan,
  totemGift: LaterMan,
  runeGift: LaterMan,
  limitSkinMan: LaterMan,
  limitSkin2Man: LaterMan,
  sanctuaryMan: LaterMan,
  bodhiTreeMan: LaterMan,
  worldBossMan: LaterMan,
  kuaFu1Man: LaterMan,
  kuaFu2Man: LaterMan,
  timeGiftMan: LaterMan,
  actSecretBoxMan: LaterMan,
  zoneBossMan: LaterMan,
  dongTianFuDiSelfMan: LaterMan,
  dongTianFuDiMainMan: LaterMan,
  comSerRepay: LaterMan,
  comSerTask: LaterMan,
  comSerShop: LaterMan,
  comSerTarget: LaterMan,
  comSerSign: LaterMan,
  combinedSer: LaterMan,
  hefuGiftMan: LaterMan,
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
  actTimeChangeMan: LaterMan,
  actSecretBoxMall: LaterMan,
  actTotemShopMan: LaterMan,
  qrllMan: LaterMan,
  jnzmMan: LaterMan,
  glbMan: LaterMan,
  yyxjMan: LaterMan,
  monthFundMan: LaterMan,
  notepadMan: LaterMan,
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
  expeditionMan: ExpeditionMan,
  cpMan: CpMan,
  dailyFBMan: DailyFBMan,
  towerMan: TowerMan,
  playerMan: PlayerMan,
  achievementMan: AchievementMan,
  endlessMan: EndlessMan,
  rankMan: RankMan,
  totemFBMan: TotemFBMan,
  rewardTaskMan: RewardTaskMan,
  chatMan: ChatMan,
  spaceMan: SpaceMan,
  guideMan: GuideMan,
  reportMan: ReportMan,
  growFundMan: welfare.GrowFundMan,
  loginFundMan: welfare.LoginFundMan,
  towerFundMan: welfare.TowerFundMan,
  raceTowerFundMan: welfare.RaceTowerFundMan,
  quickFightMan: welfare.QuickFightMan,
  weekLimitShopMan: welfare.WeekLimitShopMan,
  monthLimitShopMan: welfare.MonthLimitShopMan,
  welWeekEndMallman: welfare.WelWeekEndMallMan,
  dailyChargeMan: welfare.DailyChargeMan,
  welPayGift: welfare.WelPayGiftMan,
  welfareMan: WelfareMan,
  payMan: PayMan,
  vipMan: VipMan,
  dailyGiftMan: DailyGiftMan,
  hugeGiftMan: HugeGiftMan,
  runeReforgeGift: RuneReforgeGiftMan,
  svipMan: SvipMan,
  rechargeMan: RechargeMan,
  learnFromMan: LearnFromMan,
  mingGeMan: MingGeMan,
  mingGeFBMan: MingGeFBMan,
  reckLessTaskMan: ReckLessTaskMan,
  adventureZxgiftMan: AdventureZxgiftMan,
  skyBattleMan: SkyBattleMan,
  raceTowerMan: RaceTowerMan,
  raceTowerInfoMan: RaceTowerInfoMan,
  palaceStarMan: PalaceStarMan,
  palaceMan: PalaceMan,
  sevenDayMan: welfare.SevenDayMan,
  firstCharge: FirstChargeMan,
  dailyerCharge: DailyerChargeMan,
  actTaskRuneReforge: RuneReforgeSaleMan,
}

/** Popups still to come, by the names of their classes. */
export const laterPopups = {
  GoldMan: LaterMan,
  GuildActiveMan: LaterMan,
  GuildBossMan: LaterMan,
  GuildDonateMan: LaterMan,
  GuildEnvelopeMan: LaterMan,
  GuildSkillMan: LaterMan,
}

/** Popups that are built when they are first needed, for those who lead there from anywhere. */
export const popups = {
  AdvQuickMan,
  DestinyShopMan,
  GuildRankMan,
  MingGePrayMan,
  PalaceLifeMan,
  TowerRankMan,
  WeChatMan,
}
