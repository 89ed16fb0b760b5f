/**
 * The words that client and server share: every message by its id, with its body.
 * A feature adds a file with its ids and its bodies, and three lines here, the third above the last one.
 */
import type { ActHeroBackBodies } from './actHeroBack'
import type { ArtifactBodies } from './artifact'
import type { AdventureBodies } from './adventure'
import type { ArenaBodies } from './arena'
import type { ChampionBodies } from './champion'
import type { DongTianFuDiBodies } from './dongTianFuDi'
import type { SkyBattleBodies } from './skyBattle'
import type { BagBodies, DecodedBodies } from './bag'
import type { BattleBodies } from './battle'
import type { ChatBodies } from './chat'
import type { ConnectBodies } from './connect'
import type { CrossSrvBodies } from './crossSrv'
import type { DailyFBBodies } from './dailyFB'
import type { EndlessBodies } from './endless'
import type { ExpeditionBodies } from './expedition'
import type { ForgeBodies } from './forge'
import type { FriendBodies } from './friend'
import type { GMBodies } from './gm'
import type { GuildBodies } from './guild'
import type { GuildBossBodies } from './guildBoss'
import type { HeroBodies } from './hero'
import type { LearnFromBodies } from './learnFrom'
import type { MailBodies } from './mail'
import type { MingGeFBBodies } from './mingGeFB'
import type { MasterBodies } from './master'
import type { MingGePrayBodies } from './mingGePray'
import type { PalaceBodies } from './palace'
import type { GiftCodeBodies } from './giftCode'
import type { PersonalBodies } from './personal'
import type { PrefaceBodies } from './preface'
import type { RankBodies } from './rank'
import type { RechargeBodies } from './recharge'
import type { ReckLessTaskBodies } from './reckLessTask'
import type { SacrificeBodies } from './sacrifice'
import type { RecruitBodies } from './recruit'
import type { BodhiTreeBodies } from './bodhiTree'
import type { SanctuaryBodies } from './sanctuary'
import type { TreasureBodies } from './treasure'
import type { ShopBodies } from './shop'
import type { RewardTaskBodies } from './rewardTask'
import type { SystemBodies } from './system'
import type { TalentBodies } from './talent'
import type { TaskBodies } from './task'
import type { TempleBodies } from './temple'
import type { TotemBodies } from './totem'
import type { TowerBodies } from './tower'
import type { TotemFBBodies } from './totemFB'
import type { ActivityBodies } from './activity'
import type { ActPacksBodies } from './actPacks'
import type { CombinedSerBodies } from './combinedSer'
import type { EliteCallBodies } from './eliteCall'
import type { LuckBodies } from './luck'
import type { NotepadBodies } from './notepad'
import type { SummerBodies } from './summer'
import type { TaskEventBodies } from './taskEvents'
import type { ZoneBossBodies } from './zoneBoss'
import type { WorldBossBodies } from './worldBoss'
import type { VideoBodies } from './video'
import type { WelfareBodies } from './welfare'

export * from './actHeroBack'
export * from './artifact'
export * from './adventure'
export * from './arena'
export * from './champion'
export * from './dongTianFuDi'
export * from './skyBattle'
export * from './bag'
export * from './battle'
export * from './chat'
export * from './connect'
export * from './crossSrv'
export * from './dailyFB'
export * from './endless'
export * from './expedition'
export * from './forge'
export * from './friend'
export * from './gm'
export * from './guild'
export * from './guildBoss'
export * from './hero'
export * from './items'
export * from './learnFrom'
export * from './login'
export * from './mail'
export * from './mingGeFB'
export * from './master'
export * from './mingGePray'
export * from './offer'
export * from './palace'
export * from './giftCode'
export * from './personal'
export * from './preface'
export * from './rank'
export * from './recharge'
export * from './reckLessTask'
export * from './sacrifice'
export * from './recruit'
export * from './bodhiTree'
export * from './sanctuary'
export * from './treasure'
export * from './shop'
export * from './rewardTask'
export * from './system'
export * from './talent'
export * from './task'
export * from './temple'
export * from './totem'
export * from './tower'
export * from './totemFB'
export * from './activity'
export * from './actPacks'
export * from './combinedSer'
export * from './eliteCall'
export * from './luck'
export * from './notepad'
export * from './summer'
export * from './taskEvents'
export * from './worldBoss'
export * from './zoneBoss'
export * from './video'
export * from './welfare'

/**
 * Merges the bodies of all features into one map from message id to body, on which the types below
 * are built. A feature's ids are checked against its own bodies, so one left out here still
 * compiles in its own file, but its ids are then no part of `MsgId`. Two features that give the
 * same id different bodies are a compile error here; equal bodies merge silently, which only a
 * check of the id values can find. Which interface holds an id makes no difference: "18.2001" is
 * named in `GuildMsg` but has its body in `GuildBossBodies`. A body of `undefined` marks a message
 * without one.
 */
export interface Bodies
  extends ActHeroBackBodies,
    ArtifactBodies,
    AdventureBodies,
    ArenaBodies,
    ChampionBodies,
    DongTianFuDiBodies,
    SkyBattleBodies,
    BagBodies,
    BattleBodies,
    ChatBodies,
    ConnectBodies,
    CrossSrvBodies,
    DailyFBBodies,
    ForgeBodies,
    FriendBodies,
    GMBodies,
    GuildBodies,
    GuildBossBodies,
    HeroBodies,
    LearnFromBodies,
    MailBodies,
    MasterBodies,
    MingGePrayBodies,
    PalaceBodies,
    GiftCodeBodies,
    PersonalBodies,
    PrefaceBodies,
    RankBodies,
    RechargeBodies,
    ReckLessTaskBodies,
    SacrificeBodies,
    RecruitBodies,
    BodhiTreeBodies,
    SanctuaryBodies,
    TreasureBodies,
    ShopBodies,
    RewardTaskBodies,
    SystemBodies,
    TalentBodies,
    TaskBodies,
    TempleBodies,
    TotemBodies,
    MingGeFBBodies,
    TotemFBBodies,
    EndlessBodies,
    ExpeditionBodies,
    TowerBodies,
    ActivityBodies,
    ActPacksBodies,
    CombinedSerBodies,
    EliteCallBodies,
    LuckBodies,
    NotepadBodies,
    SummerBodies,
    TaskEventBodies,
    WorldBossBodies,
    ZoneBossBodies,
    WelfareBodies,
    VideoBodies {}

/**
 * The union of all ids as literal types, so a mistyped id does not compile. `MsgOf` and `Asks`
 * walk through it in opposite directions: `MsgOf<{ equip: EquipRecord }>` has "12.32" but not
 * "12.42", where `equip` may be absent, while `Asks<{ heroIdHex: string; equipIdHex: string }>`
 * has "12.11" and also "12.41", where the hero is optional. `Sent` is a tuple to spread as rest
 * parameters: for "12.3", whose body is `undefined`, the argument may be left out, for "12.1" it
 * is required. For a union of ids it may be left out as soon as one of them has no body.
 */
export type MsgId = keyof Bodies
/** A body as the client's handlers get it. */
export type Body<I extends MsgId> = I extends keyof DecodedBodies ? DecodedBodies[I] : Bodies[I]
/** The messages that bring at least this much. */
export type MsgOf<B> = { [I in MsgId]: Bodies[I] extends B ? I : never }[MsgId]
/** The requests that take such a body. */
export type Asks<B> = { [I in MsgId]: B extends Bodies[I] ? I : never }[MsgId]
/** The body of a request is left out where it has none. */
export type Sent<I extends MsgId> = undefined extends Bodies[I] ? [data?: Bodies[I]] : [data: Bodies[I]]
