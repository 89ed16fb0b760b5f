import type { PlayerSummary } from './master'

/** Rankings: each request is answered by the id one above it. */
export const RankMsg = {
  ENDLESS_REQ: '97.101',
  ENDLESS_REC: '97.102',
  ARENA_RANK_ASK: '97.201',
  ARENA_RANK_REC: '97.202',
  TOWER_RANK_ASK: '97.301',
  TOWER_RANK_REC: '97.302',
  TOTEM_FB_REQ: '97.401',
  TOTEM_FB_REC: '97.402',
  ADVENTURE_REQ: '97.501',
  ADVENTURE_REC: '97.502',
  CP_REQ: '97.601',
  CP_REC: '97.602',
  GUILD_REQ: '97.701',
  GUILD_REC: '97.702',
  ACT_COUNT_TASK_REQ: '97.801',
  ACT_COUNT_TASK_REC: '97.802',
  MING_GE_FB_REQ: '97.901',
  MING_GE_FB_REC: '97.902',
  CHAMPION_RANK_REQ: '97.1101',
  CHAMPION_RANK_REC: '97.1102',
  CP_KF_REQ: '97.2001',
  CP_KF_REC: '97.2002',
  GUILD_KF_REQ: '97.2003',
  GUILD_KF_REC: '97.2004',
  NEW_TOWER_RANK_ASK: '97.3001',
  NEW_TOWER_RANK_REC: '97.3002',
} as const satisfies Record<string, keyof RankBodies>

/** A player in a ranking. */
export interface RankEntry {
  owner: PlayerSummary
  /** What the board counts. */
  value: number
  admiredTimes?: number
  /** When he cleared his highest floor, in towers. */
  time?: number
  /** His place, from 1 on, where a screen has numbered its rows. */
  index?: number
}

/** A guild in a ranking. */
export interface GuildRankEntry {
  /** Its place, from 1 on. */
  index: number
  guildName: string
  /** Its head. */
  president?: PlayerSummary
  level: number
  memberNum: number
  /** Of all members together. */
  power: number
}

export interface RankReply<E = RankEntry> {
  /** The best first. */
  list: E[]
  /** The player's own place from 0 on, -1 for none. */
  myRank: number
  my?: E
}

interface Limit {
  /** How many places are asked for. */
  limit: number
}

export interface RankBodies {
  '97.101': Limit
  '97.102': RankReply
  '97.201': Limit
  '97.202': RankReply
  '97.301': Limit
  '97.302': RankReply
  '97.401': Limit
  '97.402': RankReply
  '97.501': Limit
  '97.502': RankReply
  '97.601': Limit
  '97.602': RankReply
  '97.701': Limit
  '97.702': RankReply<GuildRankEntry>
  '97.801': Limit & { funcId: number }
  '97.802': RankReply
  '97.901': Limit
  '97.902': RankReply
  '97.1101': Limit
  '97.1102': RankReply
  '97.2001': Limit
  '97.2002': RankReply
  '97.2003': Limit
  '97.2004': RankReply<GuildRankEntry>
  '97.3001': Limit & { type: number }
  '97.3002': RankReply
}
