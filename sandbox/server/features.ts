import { FuncId } from '../../src/protocol/FuncId'
import { achievement } from './task/achievement'
import { adventure } from './trial/adventure'
import { back } from './hero/back'
import { arena } from './arena/arena'
import { artifact } from './bag/artifact'
import { bag } from './bag/bag'
import { battle } from './battle/battle'
import { bodhiTree } from './welfare/bodhiTree'
import { champion } from './arena/champion'
import { chat } from './friend/chat'
import { crossSrv } from './crossSrc/crossSrv'
import { equip } from './bag/equip'
import { counts } from './task/counts'
import { dailyFB } from './trial/dailyFB'
import { dailyGift } from './recharge/dailyGift'
import { firstCharge } from './recharge/firstCharge'
import { floors } from './trial/floors'
import { endless } from './trial/endless'
import { events } from './events'
import { expedition } from './trial/expedition'
import { fetter } from './hero/fetter'
import { forge } from './bag/forge'
import { fairy } from './bag/fairy'
import { friend } from './friend/friend'
import { gm } from './gm'
import { goldTree } from './welfare/goldTree'
import { guild } from './guild/guild'
import { guildActive } from './guild/guildActive'
import { guildBoss } from './guild/guildBoss'
import { guildDonate } from './guild/guildDonate'
import { guildEnvelope } from './guild/guildEnvelope'
import { guildMembers } from './guild/guildMembers'
import { guildSkill } from './guild/guildSkill'
import { hero } from './hero/hero'
import { hugeGift } from './recharge/hugeGift'
import { learnFrom } from './friend/learnFrom'
import { mail } from './friend/mail'
import { mingGeFB } from './trial/mingGeFB'
import { master } from './personal/master'
import { mingGe } from './bag/mingGe'
import { monthFund } from './recharge/monthFund'
import { onlineGift } from './welfare/onlineGift'
import { mingGePray } from './bag/mingGePray'
import type { Feature } from './Player'
import { palace } from './palace/palace'
import { palaceStar } from './palace/palaceStar'
import { position } from './hero/position'
import { decorate } from './personal/decorate'
import { profile } from './personal/profile'
import { preface } from './trial/preface'
import { recruit } from './recruit/recruit'
import { privilegeShop } from './recharge/privilegeShop'
import { prop } from './bag/prop'
import { rank } from './arena/rank'
import { recharge } from './recharge/recharge'
import { rune } from './bag/rune'
import { sanctuary } from './trial/sanctuary'
import { share } from './welfare/share'
import { shop } from './recharge/shop'
import { sign } from './welfare/sign'
import { sacrifice } from './hero/sacrifice'
import { skin } from './hero/skin'
import { star } from './hero/star'
import { reckLessTask } from './task/reckLessTask'
import { rewardTask } from './task/rewardTask'
import { domain } from './crossSrc/domain'
import { skyBattle } from './crossSrc/skyBattle'
import { system } from './system'
import { talent } from './hero/talent'
import { task } from './task/task'
import { temple } from './recruit/temple'
import { totemFB } from './trial/totemFB'
import { tower } from './trial/tower'
import { treasure } from './recruit/treasure'
import { unclaimed } from './offer/unclaimed'
import { totem } from './hero/totem'
import { veteran } from './veteran'
import { video } from './arena/video'
import { welfare } from './welfare/welfare'
import { worldBoss } from './trial/worldBoss'
import { zoneBoss } from './trial/zoneBoss'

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
