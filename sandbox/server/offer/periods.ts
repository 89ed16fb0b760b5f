import type { Offer } from '../../../src/protocol'
import { dateOf, now, openTime, ZONE } from '../clock'
import { keep, type Role } from '../Store'

/** A time in which something is offered and counted: since when, until when, or when the next one follows at once. Runs of events have an `id`. */
export interface Period {
  since: number
  end?: number
  renews?: number
  id?: number
}
/** The period that a role is in; between two there is none. */
export type During = (role: Role) => Period | undefined

/** What a record says of the period; between two the offer has ended. */
export const termsOf = (period?: Period): Offer & { activityId?: number } => {
  if (!period) return { end: 0, activityId: 0 }
  const { since, id, ...terms } = period
  return id ? { ...terms, activityId: id } : terms
}

/** The midnight so many days after the one before a moment. */
export const midnight = (ms: number, days = 0) => dateOf(ms).setUTCHours(24 * days, 0, 0, 0) - ZONE
/** The first moment of the month in which a moment lies, or of one so many months later. */
export function monthBegin(ms: number, months = 0): number {
  const date = dateOf(ms)
  return Date.UTC(date.getUTCFullYear(), date.getUTCMonth() + months) - ZONE
}
/** Days since the last Monday. */
export const weekday = (ms = now()) => (dateOf(ms).getUTCDay() + 6) % 7
/** The moments of a day, told by its midnight, that a row names: "5:00#12:00". */
export const timesOn = (day: number, times: string) =>
  times.split('#').map(time => {
    const [hours, minutes] = time.split(':').map(Number)
    return day + (hours * 60 + minutes) * 60_000
  })

export const always: During = () => ({ since: 0 })
export const today: During = () => ({ since: midnight(now()), renews: midnight(now(), 1) })
export const thisWeek: During = () => ({ since: midnight(now(), -weekday()), renews: midnight(now(), 7 - weekday()) })
export const thisMonth: During = () => ({ since: monthBegin(now()), renews: monthBegin(now(), 1) })
/** One after another from the opening of the servers on, each so many days long. */
export const every =
  (days: number): During =>
  () => {
    const begin = Math.floor(daysSince(openTime()) / days) * days
    return { since: midnight(openTime(), begin), renews: midnight(openTime(), begin + days) }
  }
/** So many midnights have passed since a moment, or until another one. */
export const daysSince = (ms: number, until = now()) => Math.round((midnight(until) - midnight(ms)) / 24 / 3600_000)
/** From Saturday to Sunday. */
export const weekend: During = () =>
  weekday() < 5 ? undefined : { since: midnight(now(), 5 - weekday()), end: midnight(now(), 7 - weekday()) }

/** How a feature reaches what it keeps of a role for the present period. */
export function keepDuring<T extends object>(feature: string, during: During, start: () => T) {
  const keptOf = keep(feature, () => ({ since: 0, ...start() }))
  return (role: Role): T => {
    const kept = keptOf(role),
      { since = kept.since } = during(role) ?? {}
    return kept.since === since ? kept : Object.assign(kept, start(), { since })
  }
}
