/*
 * On entry a player without line-ups gets one from his first heroes, and then the whole list is
 * sent. A set request is cut down to heroes that he owns or has as guests, tested by isAllowed and
 * stored under its function. The array from lineUpsOf is changed in place, so lineUpOf reads the
 * result.
 */
import { BattleMsg, type HeroRecord, ItemType, type LineUp } from '../../../src/protocol'
import { FuncId } from '../../../src/protocol/FuncId'
import { rowOf } from '../../templates/rows'
import { itemsOf } from '../bag/bag'
import { artifactsOf } from '../battle/artifacts'
import type { Feature } from '../Player'
import { guestsOf } from '../friend/friend'
import { lineUpsOf } from './lineUps'
import { mazeOf } from '../palace/palaceRun'
import type { Role } from '../Store'

/** As many heroes fight at once. */
const MOST_HEROES = 5

/** The first heroes, for the story. */
export function firstLineUp(role: Role): LineUp {
  const heroes = itemsOf(role, ItemType.HERO).slice(0, MOST_HEROES)
  return { funcId: FuncId.ADVENTURE_BOSS, tid: 1, grids: heroes.map(({ _idHex }, i) => ({ _idHex, pos: i + 1 })) }
}

/** The line-ups of a player. One that breaks a rule is not answered. */
export const position: Feature = {
  enter(player) {
    const lineUps = lineUpsOf(player.role)
    // lineUpOf falls back on the story's line-up without a check, so the list must not stay empty.
    if (!lineUps.length) lineUps.push(firstLineUp(player.role))
    player.send(BattleMsg.POSITION_LIST_REC, { data: lineUps })
  },

  answers: {
    [BattleMsg.POSITION_SET_REQ](player, { funcId, tid, grids, artifactTid = 0 }) {
      const lineUps = lineUpsOf(player.role),
        guests = funcId === FuncId.MAZE ? mazeOf(player.role).heros : guestsOf(player, funcId),
        heroes = [...(itemsOf(player.role, ItemType.HERO) as HeroRecord[]), ...guests],
        // a friend may just have given his hero away
        present = grids.filter(({ _idHex }) => heroes.some(hero => hero._idHex === _idHex)),
        data = { funcId, tid, grids: present.map(({ _idHex, pos }) => ({ _idHex, pos })) }
      if (!isAllowed(heroes, data)) return
      // An artifact that is not owned or not enabled is left out, while the line-up itself still
      // counts.
      if (artifactsOf(player.role).list.some(own => own.tid === artifactTid && own.enabled)) Object.assign(data, { artifactTid })
      const index = lineUps.findIndex(lineUp => lineUp.funcId === funcId)
      // Replaces the line-up of the same function. With none found, the index is the length:
      // nothing is removed and the new one goes to the end.
      lineUps.splice(index < 0 ? lineUps.length : index, 1, data)
      player.send(BattleMsg.POSITION_SET_REC, { data })
      if (funcId === FuncId.ADVENTURE_BOSS) player.changed('heroes')
    },
  },
}

/** One to five heroes of different lines, each in an open cell of his own. */
function isAllowed(heroes: HeroRecord[], { funcId, tid, grids }: LineUp): boolean {
  // An unknown formation opens no cell, so each position in it fails below.
  const openCells = rowOf('FORMATION', tid)?.pos ?? '',
    lines = grids.map(({ _idHex }) => rowOf('HERO', heroes.find(hero => hero._idHex === _idHex)?.tid ?? 0)?.protoId),
    areDifferent = (list: unknown[]) => new Set(list).size === list.length
  return (
    Object.values<number>(FuncId).includes(funcId) &&
    grids.length > 0 &&
    grids.length <= MOST_HEROES &&
    grids.every(({ pos }) => pos > 0 && pos < 10 && openCells.includes(`${pos}`)) &&
    lines.every(Boolean) &&
    areDifferent(lines) &&
    areDifferent(grids.map(({ pos }) => pos))
  )
}
