import type { GuildBossBodies } from './guildBoss'
import type { PlayerSummary } from './master'

export const GuildMsg = {
  GUILD_MYDATA_REC: '18.2',
  GUILD_MYPERFORMANCE_REC: '18.4',
  GUILD_MYAPPLYS_REC: '18.6',
  GUILD_MYACTIVE_REC: '18.8',
  GUILD_MYDONATE_DATA_REC: '18.10',
  GUILD_MYENVELOPE_ASK: '18.11',
  GUILD_MYENVELOPE_REC: '18.12',
  GUILD_BASIC_REC: '18.101',
  GUILD_DATA_ASK: '18.102',
  GUILD_DATA_REC: '18.103',
  GUILD_MEMBERS_ASK: '18.104',
  GUILD_MEMBERS_REC: '18.105',
  GUILD_RECURIT_REC: '18.107',
  GUILD_LOGS_ASK: '18.200',
  GUILD_LOGS_REC: '18.201',
  GUILD_LOGS_ADD: '18.202',
  GUILD_APPLYS_REC: '18.301',
  GUILD_APPLY_ASK: '18.302',
  GUILD_DO_APPLY_ASK: '18.304',
  GUILD_DONATE_DATA_ASK: '18.400',
  GUILD_DONATE_DATA_REC: '18.401',
  GUILD_DONATE_ASK: '18.402',
  GUILD_DONATEPRIZE_ASK: '18.403',
  GUILD_ENVELOPE_ASK: '18.500',
  GUILD_ENVELOPE_REC: '18.501',
  GUILD_ENVELOPE_SEND_ASK: '18.502',
  GUILD_ENVELOPE_GET_ASK: '18.504',
  GUILD_ENVELOPE_GET_REC: '18.505',
  GUILD_SKILL_ONE_REC: '18.600',
  GUILD_SKILL_LIGHT_ASK: '18.602',
  GUILD_SKILL_RESET_ASK: '18.604',
  GUILD_ACTIVE_PRIZE_ASK: '18.700',
  GUILD_CREATE_ASK: '18.900',
  GUILD_EDIT_NAME_ASK: '18.901',
  GUILD_EDIT_INFO_ASK: '18.902',
  GUILD_EDIT_SET_ASK: '18.903',
  GUILD_RECRUIT_ASK: '18.904',
  GUILD_DISSOLUTION_ASK: '18.905',
  GUILD_APPOINT_MASTER_ASK: '18.906',
  GUILD_APPOINT_MASTER1_ASK: '18.907',
  GUILD_FIRE_MASTER1_ASK: '18.908',
  GUILD_FIRE_ONE_ASK: '18.909',
  GUILD_QUIT_ASK: '18.910',
  GUILD_LIST_ASK: '18.1000',
  GUILD_LIST_REC: '18.1001',
  GUILD_SEARCHLIST_REC: '18.1002',
  GUILD_BOSS_ASK: '18.2001',
  GUILD_BOSS_REC: '18.2002',
  GUILD_BOSSRANK_ASK: '18.2003',
  GUILD_BOSSRANK_REC: '18.2004',
  GUILD_BOSSBUFF_ASK: '18.2005',
  GUILD_BOSSBUFF_REC: '18.2006',
  GUILD_BOSSLIKE_ASK: '18.2007',
  GUILD_BOSSLIKE_REC: '18.2008',
} as const satisfies Record<string, keyof GuildBodies | keyof GuildBossBodies>

/** What a member is in his guild. */
export const GuildPosition = { MEMBER: 0, VICE: 1, MASTER: 2 } as const

/** The lowest position for each deed. */
const positions = {
  name: 2,
  settings: 2,
  appoint: 2,
  transfer: 2,
  dissolve: 2,
  info: 1,
  recruit: 1,
  applications: 1,
  bossNotice: 1,
  remove: 1,
}
/** Who may do what in a guild. `to`: the position of the member to whom it is done. */
export const mayInGuild = (position: number, deed: keyof typeof positions, to = -1): boolean => position >= positions[deed] && position > to

/** What a guild may ask of players: levels to choose from. */
export const GUILD_LEVELS = [22, 30, 40, 50, 60, 70, 80, 90, 100]
/** How long a manifesto may be. */
export const GUILD_INFO = 100

/** What the next light of a guild skill costs, in copper and in guild points, by the row of its level. */
export const lightCost = ({ m0, p2 }: { m0: number; p2: number }, lightTime: number) => ({
  m0: Math.floor(m0 * (1 + 0.2 * lightTime)),
  p2: Math.floor(p2 * (1 + 0.2 * lightTime)),
})

/** A guild as lists show it. */
export interface GuildInfo {
  guildIdHex: string
  guildName: string
  level: number
  /** The level that it asks of players. */
  levelRequired: number
  /** Whether somebody has to agree to an application. */
  verify: boolean
  presidentName: string
  memberNum: number
}

export interface GuildMember {
  it: PlayerSummary
  performance: {
    position: number
    /** Experience that he has given to the guild: ever, and today. */
    donate: number
    dayDonate: number
    activeLevel: number
    /** When he was last seen, 0 while he is there. */
    time: number
    /** Today. */
    donated: boolean
    fought: boolean
  }
}

/** The player's own guild. */
export interface MyGuild extends GuildInfo {
  /** Towards the next level. */
  exp: number
  /** The manifesto. */
  info: string
  /** Recruiting notices that are left today. */
  notices: number
  members: GuildMember[]
}

/** What a player's guild skill for the heroes of one job has come to. */
export interface JobSkill {
  level: number
  /** Lights of this level, up to six. */
  lightTime: number
  /** All that it adds, by attribute. */
  attr: { raw: Record<number, number> }
  /** Copper and guild points that it has cost. */
  M0: number
  P2: number
  /** When it was last reset, 0 for never. */
  resetTime: number
}

/** Something that has happened in the guild: the row of its text, and what fills that in. */
export interface GuildLog {
  id: number
  time: number
  args: (string | number)[]
}

export interface GuildEnvelope {
  _idHex: string
  /** Its kind. */
  id: number
  issuerId: string
  issuerName: string
  issuerPos: number
  issueTime: number
  /** Who has grabbed how much, the first one first. */
  members: { id: string; amount: number; time: number; position: number; it: PlayerSummary }[]
  remainAmount: number
  /** The currency. */
  mtype: number
}

export interface GuildBodies {
  /** Without a guild when the player has none. */
  '18.2': { guild?: MyGuild }
  '18.4': { position: number; skills: Record<number, JobSkill> }
  /** Guilds that the player has applied to. */
  '18.6': { ids: string[] }
  /** Points towards the next level, of the day and of the week; how often each task was done; levels whose prize was taken. */
  '18.8': { level: number; point: number; day: number; week: number; times: Record<number, number>; got: number[] }
  /** The kind donated today, 0 for none. */
  '18.10': { type: number }
  '18.11': undefined
  /** How many envelopes the guild can still send today. */
  '18.12': { left: number }
  /** What has changed. */
  '18.101': { guild: Partial<MyGuild> }
  '18.102': undefined
  '18.103': { guild?: MyGuild }
  '18.104': undefined
  '18.105': { members: GuildMember[] }
  '18.107': { notices: number }
  '18.200': undefined
  '18.201': { list: GuildLog[] }
  '18.202': { list: GuildLog[] }
  '18.301': { list: PlayerSummary[] }
  '18.302': { guildIdHex: string }
  '18.304': { idHex: string; agree: boolean }
  '18.400': undefined
  /** Experience that all have given today, and the chests that the player has taken. */
  '18.401': { num: number; got: number[] }
  '18.402': { id: number }
  '18.403': { id: number }
  '18.500': undefined
  '18.501': { list: GuildEnvelope[]; senders: { owner: PlayerSummary; value: number; num: number }[] }
  '18.502': { id: number }
  '18.504': { _idHex: string }
  /** An amount of 0: nothing was left. */
  '18.505': { envelope: GuildEnvelope; amount: number }
  '18.600': { job: number; skill: JobSkill; isLight?: boolean }
  '18.602': { job: number }
  '18.604': { job: number }
  '18.700': { id: number }
  '18.900': { name: string; info: string; verify: boolean; level: number }
  '18.901': { name: string }
  '18.902': { info: string }
  '18.903': { verify: boolean; level: number }
  '18.904': undefined
  '18.905': undefined
  '18.906': { idHex: string }
  '18.907': { idHex: string }
  '18.908': { idHex: string }
  '18.909': { idHex: string }
  '18.910': undefined
  /** With a key a search, which "18.1002" answers. */
  '18.1000': { key?: string }
  '18.1001': { list: GuildInfo[] }
  '18.1002': { list: GuildInfo[] }
}
