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

/** The token of each event, when its shop is open, and when idle fights drop it. */
export const SCALE = 100214,
  ICE = 100213
const scales = runOf(FuncId.ACT_HANG_DROP)
const drops: [tid: number, during: During][] = [
  [SCALE, role => (midnight(scales(role)?.end ?? 0, -SHOP_DAYS) > now() ? scales(role) : undefined)],
  [ICE, summer],
]
goesWith(SCALE, scales)
goesWith(ICE, summer)

/** What so many idle minutes bring besides while events go on, after those that were paid before. */
export function dropsOf(role: Role, paid: number, minutes: number): string[] {
  const num = Math.floor((paid + minutes) / DROP_EVERY) - Math.floor(paid / DROP_EVERY)
  return drops.flatMap(([tid, during]) => (during(role) ? `3:${tid}:${num}` : []))
}
