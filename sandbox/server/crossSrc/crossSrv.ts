/*
 * Answers what a client asks about servers that play together: whether the player's own one is
 * grouped, and the world level of each in the list. The player's server takes that level from its
 * roles, the others from the invented people placed on them. The grouping flag, which a command
 * can switch, goes into the first answer only and doesn't shorten the list.
 */
import { CrossSrvMsg } from '../../../src/protocol'
import { servers } from '../LoginServer'
import { people } from '../invented'
import type { Feature, Player } from '../Player'
import { rolesOn } from '../presence'
import { keepWorld } from '../Store'

/**
 * Kept by server code, so switching one server leaves the others alone; each starts out grouped.
 */
const groupOf = keepWorld('crossSrv', () => ({ enabled: true }))

/** The world level is that of the server's best player. */
export const worldLevel = (player: Player) => Math.max(1, ...rolesOn(player).map(({ level }) => level))

/** Servers that play together: here all that there are. */
export const crossSrv: Feature = {
  shows: {
    [CrossSrvMsg.CROSSSRV_DATA_REC]: player => ({ enabled: groupOf(player.srvCode).enabled, worldLevel: worldLevel(player) }),
  },

  answers: {
    [CrossSrvMsg.CROSSSRV_DATA_REQ]: player => player.tell(CrossSrvMsg.CROSSSRV_DATA_REC),
    /** The player's own server comes first. */
    [CrossSrvMsg.CROSSSRV_MEM_REQ]: player =>
      player.send(CrossSrvMsg.CROSSSRV_MEM_REC, {
        memberList: [...servers]
          .sort((a, b) => Number(b.code === player.srvCode) - Number(a.code === player.srvCode))
          .map(({ code, index, name }) => ({
            code,
            index,
            name,
            worldLevel:
              code === player.srvCode
                ? worldLevel(player)
                : Math.max(...people.flatMap(({ srv, level }) => (srv.code === code ? level : []))),
          })),
      }),
  },

  commands: {
    竞技: {
      group: {
        name: '分组',
        desc: '本服是否已跨服分组：0 否，1 是',
        params: ['0或1'],
        // Only the exact text 0 turns grouping off: 1, any other word or a missing parameter turns
        // it on.
        run: ({ srvCode }, [enabled]) => void (groupOf(srvCode).enabled = enabled !== '0'),
      },
    },
  },
}
