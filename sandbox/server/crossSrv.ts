import { CrossSrvMsg } from '../../src/protocol'
import type { Feature, Player } from './Player'

/** The world level is that of the server's best player. */
function sendWorldLevel(player: Player) {
  const levels = player.store.roles.filter(role => role.srvCode === player.srvCode).map(role => role.level)
  player.send(CrossSrvMsg.CROSSSRV_DATA_REC, { enabled: false, worldLevel: Math.max(...levels) })
}

export const crossSrv: Feature = {
  enter: sendWorldLevel,
  after: { level: sendWorldLevel },
}
