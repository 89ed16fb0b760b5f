import { FuncId } from '../../src/protocol/FuncId'
import { achievement } from './achievement'
import { adventure } from './adventure'
import { back } from './back'
import { arena } from './arena'
import { artifact } from './artifact'
import { bag } from './bag'
import { battle } from './battle/battle'
import { bodhiTree } from './bodhiTree'
import { champion } from './champion'
import { chat } from './chat'
import { crossSrv } from './crossSrv'
import { equip } from './equip'
import { counts } from './counts'
import { dailyFB } from './dailyFB'
import { dailyGift } from './dailyGift'
import { firstCharge } from './firstCharge'
import { floors } from './floors'
import { endless } from './endless'
import { events } from './events'
import { expedition } from './expedition'
import { fetter } from './fetter'
import { forge } from './forge'
import { fairy } from './fairy'
import { friend } from './friend'
import { gm } from './gm'
import { goldTree } from './goldTree'
import { guild } from './guild'
import { guildActive } from './guildActive'
import { guildBoss } from './guildBoss'
import { guildDonate } from './guildDonate'
import { guildEnvelope } from './guildEnvelope'
import { guildMembers } from './guildMembers'
import { guildSkill } from './guildSkill'
import { hero } from './hero'
import { hugeGift } from './hugeGift'
import { learnFrom } from './learnFrom'
import { mail } from './mail'
import { mingGeFB } from './mingGeFB'
import { master } from './master'
import { mingGe } from './mingGe'
import { monthFund } from './monthFund'
import { onlineGift } from './onlineGift'
import { mingGePray } from './mingGePray'
import type { Feature } from './Player'
import { palace } from './palace'
import { palaceStar } from './palaceStar'
import { position } from './position'
import { decorate } from './decorate'
import { profile } from './profile'
import { preface } from './preface'
import { recruit } from './recruit'
import { privilegeShop } from './privilegeShop'
import { prop } from './prop'
import { rank } from './rank'
import { recharge } from './recharge'
import { rune } from './rune'
import { season } from './season'
import { sanctuary } from './sanctuary'
import { share } from './share'
import { shop } from './shop'
import { sign } from './sign'
import { sacrifice } from './sacrifice'
import { skin } from './skin'
import { star } from './star'
import { reckLessTask } from './reckLessTask'
import { rewardTask } from './rewardTask'
import { domain } from './domain'
import { skyBattle } from './skyBattle'
import { system } from './system'
import { talent } from './talent'
import { task } from './task'
import { temple } from './temple'
import { totemFB } from './totemFB'
import { tower } from './tower'
import { treasure } from './treasure'
import { unclaimed } from './unclaimed'
import { totem } from './totem'
import { veteran } from './veteran'
import { video } from './video'
import { welfare } from './welfare'
import { worldBoss } from './worldBoss'
import { zoneBoss } from './zoneBoss'

/** A feature behind a function: while that is closed to a player, his requests are refused. */
const of = (funcId: number, feature: Feature): Feature => ({ ...feature, funcId })

/** Everything the game server can do, in the order in which a player's data are sent. */
export const features: Feature[] = [
  master,
  profile,
  decorate,
  hero,
  position,
  bag,
  star,
  fetter,
  of(FuncId.SACRIFICE, sacrifice),
  back,
  talent,
  of(FuncId.TOTEM, totem),
  skin,
  prop,
  fairy,
  rune,
  mingGe,
  equip,
  of(FuncId.FORGE, forge),
  counts,
  task,
  achievement,
  of(FuncId.ARTIFACT, artifact),
  crossSrv,
  system,
  battle,
  of(FuncId.VIDEO, video),
  of(FuncId.GUILD, guild),
  of(FuncId.GUILD, guildMembers),
  of(FuncId.GUILD, guildSkill),
  of(FuncId.GUILD_BOSS, guildBoss),
  of(FuncId.GUILD, guildDonate),
  of(FuncId.GUILD, guildActive),
  of(FuncId.GUILD, guildEnvelope),
  of(FuncId.CHAT, chat),
  reckLessTask,
  of(FuncId.SAINT, sanctuary),
  of(FuncId.BODHI_TREE, bodhiTree),
  of(FuncId.TREASURE, treasure),
  of(FuncId.ZONE_BOSS, zoneBoss),
  of(FuncId.WORLD_BOSS, worldBoss),
  adventure,
  onlineGift,
  of(FuncId.REWARDTASK, rewardTask),
  floors,
  of(FuncId.TOWER, tower),
  of(FuncId.MING_GE_FB, mingGeFB),
  of(FuncId.DAILY_FB, dailyFB),
  of(FuncId.TOTEM_FB, totemFB),
  preface,
  of(FuncId.MAIL, mail),
  of(FuncId.FRIEND, friend),
  of(FuncId.LEARN_FROM, learnFrom),
  of(FuncId.MING_GE_FB, mingGePray),
  of(FuncId.RANK, rank),
  of(FuncId.ARENA, arena),
  of(FuncId.CHAMPION, champion),
  of(FuncId.SKYBATTLE, skyBattle),
  of(FuncId.CORSSSER_ENTER, domain),
  season,
  of(FuncId.SHOP, shop),
  recharge,
  of(FuncId.HERO_RECRUIT, recruit),
  of(FuncId.TEMPLE, temple),
  of(FuncId.EXPEDITION, expedition),
  of(FuncId.ENDLESS, endless),
  of(FuncId.MAZE, palaceStar),
  of(FuncId.MAZE, palace),
  of(FuncId.SUPER_FIRST_CHARGE, firstCharge),
  ...welfare,
  ...monthFund,
  ...events,
  unclaimed,
  of(FuncId.DAILY_GIFT, dailyGift),
  of(FuncId.HUGE_GIFT_PACK, hugeGift),
  of(FuncId.PRIVILEGE_SHOP, privilegeShop),
  of(FuncId.SIGN, sign),
  of(FuncId.SHARE, share),
  goldTree,
  gm,
  veteran,
]
