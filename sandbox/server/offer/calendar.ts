import { begins, calendar, mondayId, runId, SUMMER, turnOf } from '../../templates/events/calendar'
import { mergeTime, now, openTime, ZONE } from '../clock'
import { type During, midnight, type Period, thisWeek } from './periods'
import type { Feature, Player } from '../Player'
import type { Role } from '../Store'

/** The week of the server in which a moment lies, from 1 on. */
const weekOf = (moment: number) => Math.floor(Math.round((midnight(moment) - midnight(openTime())) / 24 / 3600_000) / 7) + 1
const beginOf = (week: number) => midnight(openTime(), (week - 1) * 7)

/** The run of an event that goes on in a week of the server; its row in the event's base table has the same id. */
function runIn(funcId: number, week: number): Required<Pick<Period, 'since' | 'end' | 'id'>> | undefined {
  const turns = calendar[funcId],
    { lasts } = turns
  for (let first = week; first > Math.max(0, week - lasts); first--)
    if (begins(turns, first)) return { since: beginOf(first), end: beginOf(first + lasts), id: runId(funcId, first) }
  return undefined
}

/** The run of an event that goes on now. */
export const runOf =
  (funcId: number): During =>
  () =>
    runIn(funcId, weekOf(now()))

/** What an offer is told of its event: its function, and its runs. */
export const event = (funcId: number) => ({ funcId, during: runOf(funcId) })

/** An event where all begins anew on each of its days. */
export const dailyIn =
  (during: During): During =>
  role => {
    const run = during(role)
    return run && { ...run, since: midnight(now()) }
  }

/** The last run of an event that is over, of those that a role has seen. */
export function lastRun(funcId: number, { lastActiveTime }: Role) {
  for (let week = weekOf(now()); week > 0; week--) {
    const run = runIn(funcId, week)
    if (run && run.end <= now() && run.since <= lastActiveTime) return run
  }
  return undefined
}

/** The summer carnival keeps to the dates. */
export const summer: During = role => {
  const { since, renews } = thisWeek(role)!
  return since >= midnight(openTime()) && turnOf(weekOf(since)) === SUMMER ? { since, end: renews, id: mondayId(since + ZONE) } : undefined
}

/** The week after servers were joined. */
export const afterMerge: During = () => {
  const since = mergeTime(),
    end = midnight(since, 7)
  return since && now() < end ? { since, end } : undefined
}

/**
 * Settles with each role what a run still owes when it is over: at his next login, or after a request.
 * @param keptOf what is kept of the run that the role has taken part in, 0 for none
 */
export function atEnd<K extends Pick<Period, 'since'>>(
  during: During,
  keptOf: (role: Role) => K,
  settle: (player: Player, kept: K) => void,
): Feature {
  const look = (player: Player) => {
    const kept = keptOf(player.role)
    if (!kept.since || kept.since === during(player.role)?.since) return
    settle(player, kept)
    kept.since = 0
  }
  return { enter: look, after: { answered: look } }
}

/** How much of something everybody else has bought or done at a moment, of what they will until an end: reckoned from the time, so that nothing has to be kept. */
export const othersDo = (most: number, since: number, end: number, at = now()) =>
  Math.floor(most * Math.min(1, Math.max(0, (at - since) / (end - since))))

/** Ms until that week of the cycle begins, or the next one. */
export function untilTurn(turn: number): number {
  const week = weekOf(now()),
    weeks = turn ? (turn - turnOf(week) + 4) % 4 || 4 : 1
  return beginOf(week + weeks) - now()
}
