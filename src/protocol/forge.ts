import type { EquipRecord } from './items'

export const ForgeMsg = {
  EQUIP_REFINE_HERO_REC: '12.12',
  EQUIP_RECAST_REC: '12.22',
  EQUIP_MARK_REC: '12.42',
} as const satisfies Record<string, keyof ForgeBodies>

/** The piece as it is now; `heroIdHex` names who wears it. A result other than 0: nothing has changed. */
interface Piece {
  result: number
  heroIdHex?: string
  equip?: EquipRecord
}

export interface ForgeBodies {
  '12.12': { heroIdHex: string; equip: EquipRecord }
  '12.22': Piece
  '12.42': Piece
}
