import type { FightResult } from './battle'
import type { Health } from './endless'
import type { HeroRecord } from './items'

/** The heaven maze, and the star charts that belong to it. */
export const PalaceMsg = {
  PALACE_STAR_REQ: '32.1',
  PALACE_STAR_REC: '32.2',
  PALACE_STAR_LIGHT_REQ: '32.3',
  PALACE_STAR_SINGLE_REC: '32.4',
  PALACE_DATA_REC: '33.2',
  PALACE_ACT_REQ: '33.11',
  PALACE_USE_FHS_REQ: '33.12',
  PALACE_GET_RWD_REQ: '33.13',
  PALACE_GET_RWD_REC: '33.14',
  PALACE_TO_NEXT_LEVEL_REQ: '33.15',
  PALACE_TO_HERO_STATE_REC: '33.20',
  PALACE_TO_ADD_FZ_REC: '33.30',
  PALACE_TO_UPDATE_FZALL_REC: '33.31',
  PALACE_TO_ADD_NEW_HERO_REC: '33.40',
  PALACE_TO_HERO_LOC_UPDATE_REC: '33.50',
  PALACE_TO_MAP_UPDATE_REC: '33.60',
  PALACE_TO_GRID_UPDATE_REC: '33.62',
  PALACE_TO_FIGHT_RESULT_REC: '33.70',
  PALACE_TOTOTAL_REWARD_REC: '33.80',
} as const satisfies Record<string, keyof PalaceBodies>

/** What a cell holds: the rows of its types. */
export const PalaceCellType = { ENTRANCE: 1, GUARD: 2, BOSS: 3, CHEST: 4, AID: 5, SPRING: 6, TEMPLE: 7, SHOP: 8 } as const

export interface PalaceCell {
  /** 0 to 23, from the foot of the map, each row from the left. */
  x: number
  type: number
  /** Ahead, can be taken, taken, passed by. */
  state: 0 | 1 | 2 | 3
  /** The row of its guard, and how strong he is in this run. */
  guard?: number
  power?: number
  /** What is left of the guards' health, by template; who is missing is unhurt. */
  foes?: Health
  /** Talismans to choose from: the guard is beaten, but the cell is not taken yet. */
  offers?: number[]
  /** Who can be hired here. */
  heros?: HeroRecord[]
  /** Rows of the market's table. */
  goods?: { id: number; sold: boolean }[]
}

/** A run through the three floors. */
export interface PalaceRun {
  /** 0 before it is chosen, 2 is the harder one. */
  difficulty: 0 | 1 | 2
  /** The floor, and how its map looks. */
  level: number
  style: number
  /** The cell where the team stands. */
  at: number
  cells: PalaceCell[]
  hp: Health
  /** Hired for this run. */
  heros: HeroRecord[]
  /** Talismans, each as often as it was gained. */
  fuZhao: number[]
  /** A stone was used: the next fight is fought in rage. */
  rage: boolean
  over: boolean
  endTime: number
}

export interface PalaceBodies {
  '32.1': undefined
  /** Stars lit so far, by profession. */
  '32.2': { data: Record<number, number> }
  '32.3': { job: number }
  '32.4': { job: number; lights: number }
  /** The whole run, when it begins. What changes later comes in the messages below. */
  '33.2': { data: PalaceRun }
  /** `uiName`: the popup of the cell; `y`: the difficulty, or the place among heroes or goods, else -1. */
  '33.11': { uiName: string; x: number; y: number }
  '33.12': undefined
  /** `index`: the place among the talismans on offer, 0 for a chest. */
  '33.13': { x: number; index: number }
  '33.14': { x: number }
  '33.15': undefined
  '33.20': Pick<PalaceRun, 'hp' | 'rage'>
  '33.30': { tid: number }
  '33.31': { list: number[] }
  '33.40': { hero: HeroRecord }
  '33.50': { x: number }
  '33.60': Pick<PalaceRun, 'level' | 'style' | 'at' | 'cells'>
  '33.62': { cell: PalaceCell }
  '33.70': FightResult & { x: number }
  /** What the whole run has brought, an item string. */
  '33.80': { items: string }
}
