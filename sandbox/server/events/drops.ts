import { FuncId } from '../../../src/protocol/FuncId'
import { goesWith } from '../bag/bag'
import { runOf, summer } from '../offer/calendar'
import { now } from '../clock'
import { type During, midnight } from '../offer/periods'
import type { Role } from '../Store'

/** Idle minutes from one token to the next. */
const DROP_EVERY = 10
/** So many days before its end the shop of the idle drop takes tokens that nobody finds any more. */
const SHOP_DAYS = 2

/** The token of each event. */
export const SCALE = 100214,
  ICE = 100213
const scales = runOf(FuncId.ACT_HANG_DROP)
/** When idle fights drop them. */
const drops: [tid: number, during: During][] = [
  [
    SCALE,
    role => {
      const run = scales(role)
      return run && { ...run, end: midnight(run.end!, -SHOP_DAYS) }
    },
  ],
  [ICE, summer],
]
goesWith(SCALE, scales)
goesWith(ICE, summer)

/** What so many idle minutes bring besides while events go on, after those that were paid before. They began `since` then, or took no time. */
export function dropsOf(role: Role, paid: number, minutes: number, since?: number): string[] {
  const first = Math.floor(paid / DROP_EVERY) + 1,
    found = Array.from({ length: Math.floor((paid + minutes) / DROP_EVERY) + 1 - first }, (_, i) =>
      since === undefined ? now() : since + ((first + i) * DROP_EVERY - paid) * 60_000,
    )
  return drops.flatMap(([tid, during]) => {
    const { since = 0, end = 0 } = during(role) ?? {}
    return `3:${tid}:${found.filter(moment => since <= moment && moment < end).length}`
  })
}
