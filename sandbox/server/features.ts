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
import { totem } from './totem'
import { veteran } from './veteran'
import { video } from './video'
import { welfare } from './welfare'
import { worldBoss } from './worldBoss'
import { zoneBoss } from './zoneBoss'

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
  sacrifice,
  back,
  talent,
  totem,
  skin,
  prop,
  fairy,
  rune,
  mingGe,
  equip,
  forge,
  counts,
  task,
  achievement,
  artifact,
  crossSrv,
  system,
  battle,
  video,
  guild,
  guildMembers,
  guildSkill,
  guildBoss,
  guildDonate,
  guildActive,
  guildEnvelope,
  chat,
  reckLessTask,
  sanctuary,
  bodhiTree,
  treasure,
  zoneBoss,
  worldBoss,
  adventure,
  onlineGift,
  rewardTask,
  floors,
  tower,
  mingGeFB,
  dailyFB,
  totemFB,
  preface,
  mail,
  friend,
  learnFrom,
  mingGePray,
  rank,
  arena,
  champion,
  skyBattle,
  domain,
  season,
  shop,
  recharge,
  recruit,
  temple,
  expedition,
  endless,
  palaceStar,
  palace,
  firstCharge,
  ...welfare,
  ...monthFund,
  ...events,
  dailyGift,
  hugeGift,
  privilegeShop,
  sign,
  share,
  goldTree,
  gm,
  veteran,
]
