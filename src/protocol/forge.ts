import type { EquipRecord } from './items'

export const ForgeMsg = {
  FORGE_EQU: '12.1',
  FORGE_ONEKEY: '12.2',
  FORGER_RECORD_ASK: '12.3',
  FORGER_RECORD_REC: '12.4',
  FORGER_RUNE_ASK: '12.5',
  FORGER_RUNE_REC: '12.6',
  FORGER_DATA_REC: '12.7',
  FORGER_PRIZE_ASK: '12.8',
  EQUIP_REFINE_HERO_REQ: '12.11',
  EQUIP_REFINE_HERO_REC: '12.12',
  EQUIP_REFINE_BAG_REQ: '12.13',
  EQUIP_REFINE_BAG_REC: '12.14',
  EQUIP_RECAST_REQ: '12.21',
  EQUIP_RECAST_REC: '12.22',
  REFINE_EQUIP_FORGE_REQ: '12.31',
  REFINE_EQUIP_FORGE_REC: '12.32',
  EQUIP_MARK_REQ: '12.41',
  EQUIP_MARK_REC: '12.42',
  FAIRY_RECORD_REQ: '12.51',
  FAIRY_RECORD_REC: '12.52',
} as const satisfies Record<string, keyof ForgeBodies>

/** A piece of the bag, or of the hero who wears it. */
interface PieceId {
  equipIdHex: string
  heroIdHex?: string
}

/**
 * The piece as it is now; `heroIdHex` names who wears it. In the bag it is the stack as it lies there, with its whole count.
 * A result other than 0: nothing has changed.
 */
interface Piece {
  result: number
  heroIdHex?: string
  equip?: EquipRecord
}

/** What was made at a time, in ms of server time; `items` is an item string, `m0` the copper that it took. */
export interface ForgeRecord {
  time: number
  items: string
  m0?: number
}

export interface ForgeState {
  /** How often each rune was reforged since its last lucky time, by template id. */
  map: Record<number, number>
  /** Smelting points, how many bring the reward, and the reward as an item string. */
  point: number
  goal: number
  rwd: string
}

export interface ForgeBodies {
  /** The row to make, and how often. */
  '12.1': { tid: number; num: number }
  /** All that can be made of a part, an `EquipPart`. */
  '12.2': { type: number }
  '12.3': undefined
  /** The newest first. */
  '12.4': { list: ForgeRecord[] }
  '12.5': { runeIdHexList: string[] }
  /** 0 made, 1 failed. */
  '12.6': { result: number }
  '12.7': { data: ForgeState }
  '12.8': undefined
  '12.11': { heroIdHex: string; equipIdHex: string }
  '12.12': { heroIdHex: string; equip: EquipRecord }
  '12.13': { equipIdHex: string; num: number }
  /** One record for each piece, to be shown; the bag has learnt of them before. */
  '12.14': { list: EquipRecord[] }
  '12.21': PieceId
  '12.22': Piece
  /** Three materials; a stack may stand there several times. */
  '12.31': { tid: number; equipIdHexList: string[] }
  '12.32': { equip: EquipRecord }
  '12.41': PieceId
  '12.42': Piece
  '12.51': undefined
  '12.52': { list: ForgeRecord[] }
}

/** Pieces that make one of the next tier. */
export const FORGE_PIECES = 3

interface Tier {
  id: number
  makeId: number
  makeM0: number
}
type Counts = { tid: number; num: number }[]

/**
 * Makes as much as pieces and copper allow, from the lowest tier on; what is made serves the next tier too. Client and server ask the same plan.
 * Answers the pieces that there are more of in the end, those that there are fewer of, the copper that it takes, and how many are made on the way.
 */
export function planForge(
  counts: Record<number, number>,
  tiers: readonly Tier[],
  m0: number,
): { list: Counts; used: Counts; m0: number; made: number } {
  const left = { ...counts }
  let spent = 0,
    total = 0
  for (const { id, makeId } of tiers.toSorted((a, b) => a.id - b.id)) {
    const made = tiers.find(tier => tier.id === makeId),
      pieces = Math.floor((left[id] ?? 0) / FORGE_PIECES)
    if (!made || !pieces) continue
    const num = made.makeM0 ? Math.min(pieces, Math.floor((m0 - spent) / made.makeM0)) : pieces
    left[id] -= num * FORGE_PIECES
    left[makeId] = (left[makeId] ?? 0) + num
    spent += num * made.makeM0
    total += num
  }
  const changes = tiers.map(({ id }) => ({ tid: id, num: (left[id] ?? 0) - (counts[id] ?? 0) }))
  return {
    list: changes.filter(({ num }) => num > 0),
    used: changes.flatMap(({ tid, num }) => (num < 0 ? { tid, num: -num } : [])),
    m0: spent,
    made: total,
  }
}
