import type { HeroBg, HeroRecord, ItemCount } from './items'

export const BattleMsg = {
  SET_WATCH_REQ: '4.1',
  SET_PLAY_RATE: '4.2',
  BATTLE_PLAY_REQ: '4.3',
  BATTLE_PLAY_REC: '4.4',
  BATTLE_RESULT_REQ: '4.7',
  BATTLE_STATE_REQ: '4.9',
  BATTLE_STATE_REC: '4.10',
  POSITION_LIST_REQ: '4.11',
  POSITION_LIST_REC: '4.12',
  POSITION_SET_REQ: '4.13',
  POSITION_SET_REC: '4.14',
  POS_HERO_REQ: '4.15',
  POS_HERO_REC: '4.16',
  VIDEO_DATA_REQ: '4.100',
  VIDEO_DATA_REC: '4.101',
  REPORT_DATA_REQ: '4.102',
  REPORT_DATA_REC: '4.103',
  TEST_BATTLE_REQ: '4.251',
  TEST_BATTLE_REC: '4.404',
} as const satisfies Record<string, keyof BattleBodies>

/** The steps of a round. */
export const BattleActionType = {
  /** The hero goes back to its slot. */
  BACK: 0,
  /** A skill that shows only by its results. */
  SKILL_POSITIVE: 1,
  SKILL_ACTIVE: 2,
  BUFF: 3,
  /** Results, then a short pause. */
  TIME: 4,
  /** The skill of a confused hero, which may strike its own side. */
  SKILL_CHAOS: 5,
  BUFF_ANNOUNCE: 88,
} as const

/** What can happen to a hero. */
export const BattleResultType = {
  AIM: 0,
  ATTR_CHANGE: 1,
  BUFF_ADD: 2,
  BUFF_ADD_FAIL: 3,
  BUFF_UPDATE: 4,
  BUFF_REMOVE: 5,
  RESURRECT: 6,
  DEAD: 7,
  BUFF_ANNOUNCE: 8,
} as const

/** Who acts where nobody does. */
export const BattleSourceId = { TIME: -1, BUFF: -2 } as const

/** Why an attribute changed. */
export const AttrChangeReason = {
  SKILL_HURT: 1,
  SKILL_HEAL: 2,
  BUFF: 3,
  SUCK: 4,
  REBOUND: 5,
  SKILL_SUCK: 6,
  /** Brings a dead hero back. */
  SKILL_RESURRECT: 8,
  BUFF_SHARE_HURT: 9,
  STRIKE_BACK: 10,
} as const

/** Ms that steps take whatever the skill. */
export const BattleTiming = {
  /** To the point of strike, and back. */
  MOVE_TIME: 100,
  /** After a step of the kind `TIME`. */
  ACTION_BUFF_TIME: 200,
} as const

/** A finished fight, as the server sends it to be shown. */
export interface BattleScript {
  _idHex: string
  a: BattleSide
  b: BattleSide
  /** The sides after the fight, with what each hero did. */
  teamEnd: Record<'a' | 'b', { heros: { idHex: string; pos: number; performance: { damage: number; heal: number } }[] }>
  /** What it was fought for; a replay keeps it. */
  story?: BattleStory
  /** In ms of server time. */
  startTime: number
  endTime: number
  /** How often the client has shown it; only the client writes it. */
  watchTimes?: number
  /** The round after which a fight ends undecided. */
  roundMax: number
  rounds: RoundEntry[]
  /** The teams when all is over. */
  end: StateEntry
  /** 1 when side "a" has won; a fight that ends undecided is lost. */
  winner: number
}

export interface BattleStory {
  funcId: number
  /** The stage, floor, boss or part of that function. */
  combat: number
  /** The camp of a totem trial, the difficulty of an expedition. */
  subType?: number
}

/** How a fight ended for the player, and what it brought; features add what else they tell. */
export interface FightResult {
  funcId: number
  win: boolean
  reward: { items: ItemCount[] }
}

export interface BattleSide {
  /** The player, or whoever leads this side. */
  ms: { profile: { name: string }; level: number; power: number }
  hs: HeroRecord[]
  /** Who stands where. */
  grids: { _idHex: string; pos: number }[]
  /** What the card of each hero shows beside the hero. */
  bg?: { heros: HeroBg[] }
  /** The number of its formation, 1 when left out. */
  form?: number
}

/** Both teams at a moment, which is told in ms of battle time from the start. */
export interface StateEntry {
  at: number
  teams: [TeamEntry, TeamEntry]
}

/** A round, with the teams as it finds them. */
export interface RoundEntry extends StateEntry {
  actions: ActionEntry[]
}

export interface TeamEntry {
  /** 1 stands on the left, 2 on the right. */
  team: number
  /** `tid` is its row of the table of artifacts. */
  artifact?: { pid: number; tid: number }
  heros: HeroEntry[]
}

export interface HeroEntry {
  /** Its id within the script, which no other hero or artifact has. */
  pid: number
  heroTid: number
  team: number
  /** 1 to 9; 1 to 3 are the front. */
  pos: number
  level: number
  /** 0 for none. */
  skin: number
  attr: Partial<Record<'self' | 'artifact' | 'scene' | 'camp', { raw: Record<number, number> }>>
  buff: { list: BuffEntry[] }
}

export interface BuffEntry {
  /** Its id within the script, which no other buff has. */
  pid: number
  tid: number
  /** What a shield can still take. */
  hp?: number
  /** The round, counted from 1, at which it ends; 0 when rounds do not end it. */
  roundRemove: number
}

export interface ActionEntry {
  type: number
  /** A hero, an artifact or a `BattleSourceId`. */
  pid: number
  /** The skill. */
  tid?: number
  /** What happens, except by a skill. */
  resultList?: ResultEntry[]
  /** What a skill does to each of its targets, and to others. */
  targetList?: { pid: number; resultList: ResultEntry[] }[]
  noneTargetResultList?: ResultEntry[]
}

/** One change to one hero; the client turns the entries of buffs into records of its own. */
export type Result<Buff> = { pid: number } & (
  | { type: typeof BattleResultType.AIM | typeof BattleResultType.DEAD }
  | { type: typeof BattleResultType.ATTR_CHANGE; attrType: number; attrValue: number; reason: number; crit?: boolean }
  | { type: typeof BattleResultType.BUFF_ADD | typeof BattleResultType.BUFF_UPDATE; buff: Buff }
  | { type: typeof BattleResultType.BUFF_ADD_FAIL | typeof BattleResultType.BUFF_ANNOUNCE; buffTid: number }
  | { type: typeof BattleResultType.BUFF_REMOVE; buffPid: number }
  | { type: typeof BattleResultType.RESURRECT; hpCur: number }
)
export type ResultEntry = Result<BuffEntry>

/** The heroes that the player sends into the fights of a function. */
export interface LineUp {
  funcId: number
  /** The formation. */
  tid: number
  /** Cells are numbered 1 to 9 by columns, from the front. */
  grids: { _idHex: string; pos: number }[]
  /** Missing or 0 for none. */
  artifactTid?: number
}

export interface BattleBodies {
  /** The player begins to watch the fight of a function, or stops. */
  '4.1': { func: number; value: boolean }
  '4.2': { quick: boolean }
  /** A fight, for the feature of this function to show. */
  '4.4': { funcId: number; play: BattleScript }
  /** The player has seen the fight or wants to see no more of it; the feature's own result answers. */
  '4.7': { funcId: number; skip: boolean }
  /** All line-ups. */
  '4.12': { data: LineUp[] }
  /** One as the player wants it, whole; then as it is kept. */
  '4.13': LineUp
  '4.14': { data: LineUp }
  /** A fight that was kept, to be shown for a function. */
  '4.100': { replayIdHex: string; funcId: number }
  '4.101': { funcId: number; play: BattleScript }
  /** The same for its statistics. */
  '4.102': { replayIdHex: string }
  '4.103': { play: BattleScript }
  /** Rows of the lab's table: the line-ups on the left and on the right, or a fight that the server has ready. */
  '4.251': { a: number; b?: number }
  '4.404': { play: BattleScript }

  /** So far neither side has a use for these. */
  '4.3': undefined
  '4.9': undefined
  '4.10': undefined
  '4.11': undefined
  '4.15': undefined
  '4.16': undefined
}
