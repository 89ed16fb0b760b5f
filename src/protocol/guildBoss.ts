import type { FightResult } from './battle'
import type { RankEntry, RankReply } from './rank'
import type { PlayTimes } from './system'
import type { Sample } from './tables'
import type { Tier } from './tables/tier'

export const GuildBossMsg = {
  GUILDBOSS_REC: '85.2',
  GUILDBOSS_FIGHT_ASK: '85.7',
  GUILDBOSS_FIGHTOVER_REC: '85.8',
  GUILDBOSS_NOTICE_ASK: '85.11',
} as const satisfies Record<string, keyof GuildBossBodies>

/** The boss that all members of a guild fight together. */
export interface GuildBoss {
  /** Its row in the table of the stages. */
  id: number
  hp: number
  hpMax: number
  /** The three who have done the most damage today. */
  top: RankEntry[]
  /** What all members gain, in per cent, until when, and what more of it costs in ingots. */
  boost: number
  boostEnd: number
  boostCost: number
  /** When the last notice went out. */
  noticeTime: number
}

type Prizes = Pick<Sample<'GUILD_BOSS'>, 'rank1' | 'rank2' | 'rank3' | 'rank4' | 'rank11'>
/** What the places in the ranking of damage bring, by the boss who stands at the end of the day. */
export const guildBossTiers = ({ rank1, rank2, rank3, rank4, rank11 }: Prizes): Tier[] => [
  { start: 1, end: 1, prize: rank1 },
  { start: 2, end: 2, prize: rank2 },
  { start: 3, end: 3, prize: rank3 },
  { start: 4, end: 10, prize: rank4 },
  { start: 11, end: 0, prize: rank11 },
]
/** What the bonus for all members grows by, and how far. */
export const GUILD_BOOST = { step: 4, most: 20 }
/** Ms from one notice about the boss to the next. */
export const GUILD_BOSS_NOTICE = 600_000

export interface GuildBossBodies {
  /** The player's own: his tries, and his most damage to the present boss. */
  '85.2': { playTimes: PlayTimes; best: number }
  /** `mop`: a sweep, which does that most damage again. */
  '85.7': { mop: boolean }
  '85.8': FightResult & { damage: number; mop: boolean }
  '85.11': undefined
  '18.2001': undefined
  '18.2002': { boss: GuildBoss }
  '18.2003': undefined
  /** The damage of the day, and whom the player has liked. */
  '18.2004': RankReply & { liked: string[] }
  '18.2005': undefined
  '18.2006': { boss: GuildBoss }
  '18.2007': { idHex: string }
  '18.2008': { idHex: string; admiredTimes: number }
}
