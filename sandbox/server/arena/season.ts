import { type Tier, tierAt } from '../../../src/protocol/tables/tier'
import { now } from '../clock'
import { sendMail } from '../friend/mail'
import { adorn } from '../personal/personal'
import type { Player } from '../Player'
import { keep, keepWorld, type Role } from '../Store'

/** A ranking that pays its places by mail, again and again. */
interface Contest {
  /** What its letters are called: no two contests have the same. */
  title: string
  /** When it ends, or has ended last, for the player, who may be away. One that knows his places at several ends tells the first that isn't paid. */
  due(player: Player, paid: number): number | undefined
  /** His place at that end, from 1 on; 0 for none. */
  placeOf(player: Player, due: number): number
  tiers: readonly (Tier & { titleId?: number; frameId?: number })[]
  /** Ms from one end to the next, if titles and frames are worn that long; for ever when left out. */
  ms?: number
}

const contests: Contest[] = []
/** Makes a ranking known that pays its places. */
export const contest = (contest: Contest): Contest => {
  contests.push(contest)
  return contest
}

/** What of it has been paid to a role: the last ends, by the contests' titles. */
const keptOf = keep('season', () => ({ paid: {} as Record<string, number> })),
  /** When somebody looked last, on any server. */
  lookOf = keepWorld('season', () => ({ last: 0 }))
/** Ms between two looks: each end is a multiple of it, so that nothing moves a place before it is paid. */
const PITCH = 5 * 60_000
/** Whoever was away for longer gets letters again when he is back. */
const MONTH = 30 * 24 * 3600_000

/** Pays what has ended to everybody, there or not: whoever comes first after an end has it done, before he is answered. */
export function settle(player: Player) {
  const look = lookOf('all'),
    last = Math.floor(now() / PITCH)
  if (look.last === last) return
  look.last = last
  for (const role of player.store.roles) if (role === player.role || role.lastActiveTime > now() - MONTH) settleFor(inPlaceOf(player, role))
}

/** Contests ask a player for his place: here somebody else lends himself to a role that may be away. */
const inPlaceOf = (player: Player, role: Role): Player => Object.assign(Object.create(player), { role, srvCode: role.srvCode })

/** Each contest is paid once, however many ends nobody has seen, unless it tells of another one. */
function settleFor(player: Player, ended = contests) {
  const { paid } = keptOf(player.role)
  for (const one of ended) {
    const last = paid[one.title] ?? player.role.createTime,
      due = one.due(player, last) ?? 0
    if (due > now() || due <= last) continue
    paid[one.title] = due
    award(player, one, due)
    settleFor(player, [one])
  }
}

function award(player: Player, { title, tiers, due: next, placeOf, ms }: Contest, due: number) {
  const place = placeOf(player, due),
    tier = tierAt(tiers, place)
  if (!tier) return
  const { prize, titleId, frameId } = tier,
    left = ms && ms - ((now() - due) % ms)
  sendMail(player, { title, text: `恭喜上仙获得第${place}名，奖励如下，请查收。`, rwd: prize })
  // at a later end they are won anew
  if (next(player, due)! > due) return
  if (titleId) adorn(player, 'titles', titleId, left)
  if (frameId) adorn(player, 'frames', frameId, left)
}
