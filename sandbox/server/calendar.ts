import { calendar, mondayId, runId, SUMMER, turnOf, WEEKS } from '../templates/events/calendar'
import { mergeTime, now, openTime } from './clock'
import { type During, midnight, type Period, thisWeek } from './periods'
import type { Feature, Player } from './Player'
import type { Role } from './Store'

/** The week of the server in which a moment lies, from 1 on. */
const weekOf = (moment: number) => Math.floor(Math.round((midnight(moment) - midnight(openTime())) / 24 / 3600_000) / 7) + 1
const beginOf = (week: number) => midnight(openTime(), (week - 1) * 7)

/** The run of an event that goes on now; its row in the event's base table has the same id. */
export const runOf =
  (funcId: number): During =>
  () => {
    const { weeks, lasts } = calendar[funcId]
    for (let week = weekOf(now()), first = week - lasts; week > Math.max(0, first); week--)
      if (week <= WEEKS && weeks.includes(turnOf(week)))
        return { since: beginOf(week), end: beginOf(week + lasts), id: runId(funcId, week) }
    return undefined
  }

/** The summer carnival keeps to the dates. */
export const summer: During = role => {
  const { since, renews } = thisWeek(role)!
  return since >= midnight(openTime()) && turnOf(weekOf(since)) === SUMMER ? { since, end: renews, id: mondayId(since) } : undefined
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

/** How often everybody else has bought something since a moment: reckoned from the time, so that nothing has to be kept. */
export const othersBuy = (since: number, id: number) => Math.max(0, Math.floor((now() - since) / (60_000 + (id % 4) * 10_000)))

/** Lets days pass until that week of the cycle begins. */
export function untilTurn(turn: number): number {
  const week = weekOf(now())
  return beginOf(week + ((turn - turnOf(week) + 4) % 4 || 4)) - now()
}
