import { lackFor } from '../../src/protocol/tables/mainCity'
import { rowOf } from '../templates/rows'
import { worldLevel } from './crossSrc/crossSrv'
import type { Player } from './Player'
import { refuse } from './system'

/** What the player lacks for a function, as he is told; nothing when it is open to him. */
export function lackOf(player: Player, funcId?: number): string {
  const row = rowOf('FUNC_OPEN', funcId)
  if (!row) return ''
  const { level, vip } = player.role
  return lackFor(row, { level, vip: vip.level, worldLevel: worldLevel(player) })
}

/** Whether a function is open to the player; if not, he hears what he lacks. */
export function checkOpen(player: Player, funcId?: number): boolean {
  const lack = lackOf(player, funcId)
  return !lack || refuse(player, lack)
}
