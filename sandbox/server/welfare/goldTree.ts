/*
 * Pays out copper for opening boxes, each with a cost and a limit that starts afresh at every
 * refresh. No timer clears the counts: both the display and the claim go through stateOf, which
 * compares the kept refresh time with the latest one and empties the counts when they differ.
 */
import { GoldMsg } from '../../../src/protocol'
import { FuncId } from '../../../src/protocol/FuncId'
import { GlobalId } from '../../../src/protocol/GlobalId'
import { Kind } from '../../templates/kinds'
import { rowOf } from '../../templates/rows'
import { welfare as tables } from '../../templates/welfare'
import { vipOf } from '../trial/adventure'
import { pay } from '../bag/bag'
import { runOf } from '../offer/calendar'
import { now } from '../clock'
import { midnight, timesOn } from '../offer/periods'
import type { Feature } from '../Player'
import { keep, type Role } from '../Store'
import { refuse, reward } from '../system'

/** Uses of each box since a refresh, by its id. */
const keptOf = keep('goldTree', () => ({ lastRefreshTime: 0, used: {} as Record<number, number> }))

/** The last refresh, of today or of yesterday. */
function lastRefresh(): number {
  // Yesterday's moments are needed early in the day: with refreshes at 8 and 20 o'clock, the last
  // one at 6 o'clock is that of 20 yesterday.
  const moments = [-1, 0].flatMap(day => timesOn(midnight(now(), day), rowOf('GLOBAL', GlobalId.GOLD_REFRESH)!.value))
  return Math.max(...moments.filter(moment => moment <= now()))
}

function stateOf(role: Role) {
  const kept = keptOf(role),
    lastRefreshTime = lastRefresh()
  // Clears the kept object itself and returns it, so that what a caller counts in used is kept.
  return kept.lastRefreshTime === lastRefreshTime ? kept : Object.assign(kept, { lastRefreshTime, used: {} })
}

/** Uses between two refreshes. While its contest runs, some boxes have more. */
function limitOf(role: Role, { id, limit }: { id: number; limit: number }): number {
  // Ids are compared as whole entries of the list, so box 1 isn't taken for favoured because 10
  // is.
  const isFavoured = runOf(FuncId.ACT_TASK_GOLD)(role) && rowOf('GLOBAL', GlobalId.GOLD_MORE_BOXES)!.value.split(',').includes(`${id}`)
  return isFavoured ? limit + Number(rowOf('GLOBAL', GlobalId.GOLD_MORE_USES)!.value) : limit
}

/** Shaken, the money tree gives copper: some for nothing, more for ingots, so many times between two refreshes. */
export const goldTree: Feature = {
  shows: {
    [GoldMsg.GOLG_BASE_REC]({ role }) {
      const { lastRefreshTime, used } = stateOf(role)
      return { data: { lastRefreshTime, boxList: tables.GOLD_BASE.map(({ id }) => ({ id, num: used[id] ?? 0 })) } }
    },
  },

  answers: {
    [GoldMsg.GOLG_BASE_ASK]: player => player.tell(GoldMsg.GOLG_BASE_REC),

    [GoldMsg.GOLG_PRIZE_GET](player, { boxId }) {
      const { role } = player,
        { used } = stateOf(role),
        box = tables.GOLD_BASE.find(({ id }) => id === boxId)
      if (!box) return
      // The limit is asked before paying, and the use is counted only once the payment has gone
      // through.
      if ((used[boxId] ?? 0) >= limitOf(role, box)) return void refuse(player, '次数已用完')
      if (!pay(player, box.cost)) return
      used[boxId] = (used[boxId] ?? 0) + 1
      // A role level without a row of its own gets the first row. The box id picks the column,
      // such as boxPrize2 for box 2, so a new box needs a column too.
      const prizes = rowOf('GOLD_PRIZE', role.level) ?? tables.GOLD_PRIZE[0],
        copper = prizes[`boxPrize${boxId as 1 | 2 | 3}`]
      reward(player, `0:0:${Math.round(copper * vipOf(role).goldShopExt)}`)
      player.changed('counted', { kind: Kind.GOLD, num: 1 })
    },
  },
}
