import type { Player } from './Player'
import type { Role } from './Store'

/** The roles of the player's server, there or not. */
export const rolesOn = ({ store, srvCode }: Player): Role[] => store.roles.filter(role => role.srvCode === srvCode)

const entered = new WeakMap<Role, Player>()

/** Whoever enters plays his role from now on. */
export const arrive = (player: Player) => entered.set(player.role, player)

/** Who plays a role now. */
export function playerOf(role: Role): Player | undefined {
  const player = entered.get(role)
  return player?.isThere ? player : undefined
}
