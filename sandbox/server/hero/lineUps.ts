import type { LineUp } from '../../../src/protocol'
import { FuncId } from '../../../src/protocol/FuncId'
import { keep, type Role } from '../Store'

const keptOf = keep('position', () => ({ lineUps: [] as LineUp[] }))

/** All line-ups of a role. */
export const lineUpsOf = (role: Role) => keptOf(role).lineUps

/** Whom a role sends into the fights of a function: those of the story where it has said nothing else. */
export function lineUpOf(role: Role, funcId: number): LineUp {
  const find = (id: number) => lineUpsOf(role).find(lineUp => lineUp.funcId === id)
  return find(funcId) ?? find(FuncId.ADVENTURE_BOSS)!
}
