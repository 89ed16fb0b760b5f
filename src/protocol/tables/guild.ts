import { int, table, text } from './table'

export const guild = {
  /** How many members a guild of the level may have, and how many vice masters; `exp` leads to the next level. */
  GUILD: table('公会等级', { level: int('等级'), memberNum: int('人数上限'), exp: int('exp'), viceNum: int('viceNum') }),
  /** Ways to donate: the price as an item string, guild points for the player, experience for the guild. */
  GUILDDONATE: table('公会捐献', {
    id: int('id'),
    cost: text('cost'),
    tip: text('tip'),
    donateNum: int('donateNum'),
    expNum: int('expNum'),
  }),
  /** Chests for what all members together have donated on a day. */
  GUILDDONATEPRIZE: table('公会捐献活跃度奖励', { id: int('id'), num: int('num'), prize: text('prize') }),
  /** What "{}" stands for is in the log. `type`: 0 donations, 1 the boss. */
  GUILD_LOGS: table('公会日志', { id: int('id'), type: int('type'), text: text('text') }),
  /** `id` is the level; `attr` is all that it adds to each hero, `exp` leads to the next one. */
  GUILD_ACTIVE: table('公会活跃等级', { id: int('id'), exp: int('exp'), attr: text('attr'), prize: text('prize') }),
  /** `type`: 1 daily, 2 weekly. Each of the `times` brings `active` points; `kind` is what is counted. */
  GUILD_ACTIVE_TASK: table('公会活跃任务', {
    id: int('id'),
    type: int('type'),
    desc: text('desc'),
    times: int('times'),
    active: int('active'),
    actionId: int('actionId'),
    kind: int('kind'),
  }),
  /** `id` is the level. A light costs `m0` copper and `p2` guild points, and more the further it is; `job0` and the others say what the six add. */
  GUILD_SKILL: table('公会技能等级', {
    id: int('id'),
    m0: int('m0'),
    p2: int('p2'),
    job0: text('job0'),
    job1: text('job1'),
    job2: text('job2'),
    job3: text('job3'),
    resetm1: int('resetm1'),
  }),
  GUILD_SKILL_ATTR: table('公会技能图标', {
    id: int('ID'),
    job: int('职业'),
    lightTime: int('点亮次数'),
    icon: text('图标'),
  }),
  /** `bg` is the ground, "common/" + `bg` + ".jpg". Prizes are those of the places from their number on. */
  GUILD_BOSS: table('公会BOSS关卡', {
    id: int('id'),
    name: text('name'),
    bossName: text('bossName'),
    heroId: int('heroId'),
    skin: int('skin'),
    bg: text('bg'),
    health: int('health'),
    battleId: int('battleId'),
    damagePrize: text('damagePrize'),
    killPrize: text('killPrize'),
    rank1: text('rank1'),
    rank2: text('rank2'),
    rank3: text('rank3'),
    rank4: text('rank4'),
    rank11: text('rank11'),
  }),
  /** `money` is what the members share, `cost` and `prize` are the sender's. */
  GUILD_ENVELOPE: table('公会红包', {
    id: int('id'),
    nameImg: text('nameImg'),
    icon: text('icon'),
    tip: text('tip'),
    dec: text('dec'),
    envelopeNum: int('envelopeNum'),
    money: text('money'),
    cost: text('cost'),
    prize: text('prize'),
  }),
  /** Manifestos to choose from. */
  GUILD_INFO: table('公会公告', { id: int('id'), text: text('text') }),
}
