/*
 * Adds up how long a player is online today and lets him claim a gift once that time reaches the
 * seconds its row asks for. The time is a stored sum plus the running visit: entering restarts the
 * visit, leaving folds it into the sum, and both the list and the claim check reckon from these
 * two.
 */
import { OnlineRewardMsg } from '../../src/protocol'
import { samples } from '../templates'
import { now } from './clock'
import type { Feature, Player } from './Player'
import { keepDaily, type Role } from './Store'
import { reward } from './system'

/** Ms online today before the present visit, when that began, and the gifts taken. */
const keptOf = keepDaily('onlineGift', () => ({ before: 0, since: now(), taken: [] as number[] }))

function timeOf(role: Role): number {
  const { before, since } = keptOf(role)
  return before + now() - since
}

function send(player: Player) {
  const time = timeOf(player.role),
    { taken } = keptOf(player.role),
    gifts = samples.ONLINE_REWARD_CONF!.map(row => ({ ...row, left: row.time * 1000 - time })),
    next = gifts.find(({ left }) => left > 0)
  // A gift is 0 when taken, 1 when ready and 2 while its time is still to come.
  player.send(OnlineRewardMsg.ON_LINE_RWD_REC, {
    states: Object.fromEntries(gifts.map(({ id, left }) => [id, taken.includes(id) ? 0 : left > 0 ? 2 : 1])),
    nextTime: next ? now() + next.left : 0,
  })
}

/** Lets a tester have been online for longer. */
export function beOnline(player: Player, minutes: number) {
  keptOf(player.role).before += minutes * 60_000
  send(player)
}

/** Gifts for time online, anew every day. */
export const onlineGift: Feature = {
  enter(player) {
    keptOf(player.role).since = now()
    send(player)
  },
  leave({ role }) {
    // The sum must be taken before `since` moves, or the visit that ends would count as nothing.
    keptOf(role).before = timeOf(role)
    keptOf(role).since = now()
  },
  after: { day: send },
  answers: {
    [OnlineRewardMsg.ON_LINE_RWD_REQ](player, { id }) {
      const { taken } = keptOf(player.role),
        row = samples.ONLINE_REWARD_CONF!.find(row => row.id === id)
      if (!row || taken.includes(id) || timeOf(player.role) < row.time * 1000) return
      taken.push(id)
      reward(player, row.rwd)
      send(player)
    },
  },
}
