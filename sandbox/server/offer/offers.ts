import type { Card, Days, MsgId, MsgOf, Packs, Quests, Task } from '../../../src/protocol'
import { Kind } from '../../templates/kinds'
import { rowOf } from '../../templates/rows'
import { pay } from '../bag/bag'
import { now } from '../clock'
import { countOf } from '../task/counts'
import { always, type During, keepDuring, midnight, termsOf } from './periods'
import type { Feature, Player, Sale } from '../Player'
import { type Step, type Taken, takeStep, tasksFor, waitingIn } from '../task/steps'
import { keep, type Role } from '../Store'
import { refuse, reward } from '../system'
import { mailUnclaimed } from './unclaimed'
import type { Asked } from '../requests'

/** The time in which a record counts: with each new one all begins anew, and between two nothing is sold or paid. */
type Family<R> = { during?: During } & Told<R>
/** The function that it belongs to, and the message that brings it: as it is, or as `write` makes it. */
type Told<R> = { funcId: number } & ({ data: MsgOf<R>; write?: undefined } | { data: MsgId; write(record: R): object })
interface Priced {
  price?: number
  payItemId?: number
  m1Price?: number
}

type Take<B> = (player: Player, body: B) => unknown
/** A feature of one record and its requests. The compiler has seen to it that the messages bring and take such bodies. */
const feature = <R, B>(
  { funcId, data, write }: Told<R>,
  show: (player: Player) => R,
  ...takes: [id: Asked<B> | undefined, take: Take<B>][]
): Feature =>
  ({
    funcId,
    shows: { [data]: write ? (player: Player) => write(show(player)) : show },
    answers: Object.fromEntries(takes.filter(([id]) => id)),
  }) as Feature

/** Payment ids begin with the number of the function that sells. */
const nameOf = (payItemId: number) => rowOf('FUNC_OPEN', Math.floor(payItemId / 100))?.name ?? '礼包'
export const sale = (payItemId: number, rmb: number, rwd: string, paid: (player: Player) => void): Sale => ({
  name: nameOf(payItemId),
  rmb,
  rwd,
  paid,
})

export const GONE = '活动已结束'
export const SOLD = '购买次数已用完'

/** Steps that pay; those of a `fund` only when it was bought. `num` serves for what no kind counts, now or at the end. */
export function quests<S extends Step & Priced>({
  claim,
  rows,
  during = always,
  fund = false,
  num,
  ...told
}: Family<Quests> & {
  claim: Asked<{ tid: number }>
  rows: readonly S[]
  fund?: boolean
  num?(player: Player, row: S, before: readonly Task[], at: number): number | undefined
}): Feature {
  const keptOf = keep(`${told.data} quests`, () => ({ taken: {} as Taken, bought: undefined as number | undefined })),
    tasksOf = (player: Player, at = now()) =>
      tasksFor(player.role, rows, during, keptOf(player.role).taken, num && ((row, before) => num(player, row as S, before, at))),
    isBought = (role: Role) => !!during(role) && keptOf(role).bought === during(role)!.since
  function take(player: Player, { tid }: { tid: number }) {
    const { role } = player
    if (!during(role)) return refuse(player, GONE)
    if (fund && !isBought(role)) return refuse(player, '请先购买基金')
    return takeStep(player, tasksOf(player), rows, during, keptOf(role).taken, tid)
  }
  // what the whole server reaches after his last visit is his as well
  if (!fund) mailUnclaimed({ funcId: told.funcId, during, ...waitingIn(player => tasksOf(player, during(player.role)?.end), rows) })
  return {
    ...feature<Quests, { tid: number }>(
      told,
      player => ({
        ...termsOf(during(player.role)),
        list: during(player.role) ? tasksOf(player) : [],
        ...(fund && { bought: isBought(player.role) }),
      }),
      [claim, take],
    ),
    sells(payItemId, { role }) {
      const [{ price = 0, payItemId: id }] = rows,
        period = during(role)
      if (!fund || payItemId !== id) return
      if (!period) return GONE
      if (isBought(role)) return '已购买'
      return sale(payItemId, price, '', () => (keptOf(role).bought = period.since))
    },
  }
}

/** How often a role has bought each pack of a record, and in which period. */
export const keepSold = (data: MsgId) => keep(`${data} packs`, () => ({}) as Record<number, { since: number; num: number }>)

/** Packs for money, for ingots or for nothing, each so many times in a period. One may have a time of its own in that, such as its last days. */
export function packs({
  claim,
  rows,
  during = always,
  ...told
}: Family<Packs> & {
  claim?: Asked<{ tid: number; num: number }>
  rows: readonly (Priced & { id: number; rwd: string; limitNum: number; during?: During })[]
}): Feature {
  const keptOf = keepSold(told.data),
    boughtOf = (role: Role, id: number) => {
      const kept = keptOf(role)[id]
      return kept && kept.since === during(role)?.since ? kept.num : 0
    },
    count = (role: Role, id: number) => (keptOf(role)[id] = { since: during(role)!.since, num: boughtOf(role, id) + 1 }),
    isThere = (role: Role, row: (typeof rows)[number]) => !!(row.during ?? during)(role),
    refusal = (role: Role, row: (typeof rows)[number]) => (!isThere(role, row) ? GONE : boughtOf(role, row.id) >= row.limitNum ? SOLD : '')
  function take(player: Player, { tid }: { tid: number }) {
    const row = rows.find(({ id, payItemId }) => id === tid && !payItemId)
    if (!row) return
    const no = refusal(player.role, row)
    if (no) return refuse(player, no)
    if (row.m1Price && !pay(player, `0:1:${row.m1Price}`)) return
    count(player.role, tid)
    reward(player, row.rwd)
  }
  return {
    ...feature<Packs, { tid: number; num: number }>(
      told,
      ({ role }) => ({
        ...termsOf(during(role)),
        items: rows.filter(row => isThere(role, row)).map(({ id }) => ({ tid: id, purchaseNum: boughtOf(role, id) })),
      }),
      [claim, take],
    ),
    sells(payItemId, { role }) {
      const row = rows.find(row => row.payItemId && row.payItemId === payItemId)
      return row && (refusal(role, row) || sale(payItemId, row.price ?? 0, row.rwd, () => count(role, row.id)))
    },
  }
}

/**
 * A gift for each day of a period (`rwd`), and something for sale on it (`addRwd`, or `rwd` where there is no gift).
 * `claim` takes the gift, `buy` sells for ingots; money goes through orders. Days are those on which the player came, unless `day` counts otherwise.
 */
export function days({
  claim,
  buy,
  rows,
  during = always,
  day: dayOf = role => countOf(role, Kind.LOGIN, during(role)?.since),
  ...told
}: Family<Days> & {
  claim?: Asked<{ day: number }>
  buy?: Asked<{ day: number }>
  rows: readonly (Priced & { day: number; rwd: string; addRwd?: string })[]
  day?(role: Role): number
}): Feature {
  const stateOf = keepDuring(`${told.data} days`, during, () => ({ got: [] as number[], bought: [] as number[] })),
    refusal = (role: Role, day: number, taken: number[]) =>
      !during(role) ? GONE : day > dayOf(role) ? `第${day}天可领取` : taken.includes(day) ? '已领取' : '',
    take =
      (list: 'got' | 'bought') =>
      (player: Player, { day }: { day: number }) => {
        const row = rows.find(row => row.day === day)
        if (!row) return
        const taken = stateOf(player.role)[list],
          no = refusal(player.role, day, taken)
        if (no) return refuse(player, no)
        if (list === 'bought' && !(row.m1Price && pay(player, `0:1:${row.m1Price}`))) return
        taken.push(day)
        reward(player, list === 'got' ? row.rwd : (row.addRwd ?? row.rwd))
      }
  if (claim)
    mailUnclaimed({
      funcId: told.funcId,
      during,
      ready: ({ role }) => rows.flatMap(({ day, rwd }) => (refusal(role, day, stateOf(role).got) ? [] : rwd)),
    })
  return {
    ...feature<Days, { day: number }>(
      told,
      ({ role }) => {
        const { got, bought } = stateOf(role)
        return { ...termsOf(during(role)), day: dayOf(role), got, bought }
      },
      [claim, take('got')],
      [buy, take('bought')],
    ),
    sells(payItemId, { role }) {
      const row = rows.find(row => row.payItemId && row.payItemId === payItemId)
      if (!row) return
      const { bought } = stateOf(role)
      return refusal(role, row.day, bought) || sale(payItemId, row.price ?? 0, row.addRwd ?? row.rwd, () => bought.push(row.day))
    },
  }
}

/**
 * Cards that pay a prize a day for so many days: bought, or filled by payments that count for each of them. Without a `tid` the first pays.
 * What they still owe when their period is over comes by mail.
 * `prize` says what a card pays the n-th time, `fill` how many yuan it takes, `priceOf` what it costs under a payment id.
 */
export function cards<C extends Priced & { id: number; days: number; rwd?: string }>({
  claim,
  rows,
  during = always,
  prize,
  fill,
  priceOf = (_role, id, payItemId) => rows.find(row => row.id === id && row.payItemId === payItemId)?.price,
  ...told
}: Family<{ list: Card[] }> & {
  claim: Asked<{ tid: number }> | Asked<undefined>
  rows: readonly C[]
  prize(id: number, day: number): string
  fill?(id: number): number
  priceOf?(role: Role, id: number, payItemId: number): number | undefined
}): Feature {
  interface Kept {
    since: number
    /** The midnight before it began, and those of the days on which it paid. */
    begun: number
    paidOn: number[]
    /** Yuan towards it. */
    paid: number
  }
  const keptOf = keep(`${told.data} cards`, () => ({}) as Record<number, Kept>),
    stateOf = (role: Role, id: number): Kept => {
      const kept = keptOf(role)[id],
        since = during(role)?.since ?? kept?.since ?? 0
      return kept?.since === since ? kept : (keptOf(role)[id] = { since, begun: 0, paidOn: [], paid: 0 })
    },
    endOf = (role: Role, { id, days }: C) => {
      const { begun } = stateOf(role, id)
      return begun && midnight(begun, days)
    },
    isActive = (role: Role, row: C) => endOf(role, row) > now(),
    begin = (role: Role, { id }: C) => Object.assign(stateOf(role, id), { begun: midnight(now()), paidOn: [], paid: 0 })
  const recordOf = (role: Role, row: C) => {
    const { paidOn, paid } = stateOf(role, row.id),
      active = isActive(role, row)
    return {
      tid: row.id,
      active,
      gotToday: active && paidOn.includes(midnight(now())),
      gotTime: active ? paidOn.length : 0,
      ...(fill ? { paid } : active && { end: endOf(role, row) }),
    }
  }
  const owed = (role: Role, { id, days }: C) => {
    const { begun, paidOn } = stateOf(role, id)
    return begun ? Array.from({ length: days - paidOn.length }, (_, i) => prize(id, paidOn.length + i + 1)) : []
  }
  if (during !== always) mailUnclaimed({ funcId: told.funcId, during, ready: ({ role }) => rows.flatMap(row => owed(role, row)) })
  // where nothing else ends, each card has a time of its own
  else
    for (const row of rows)
      mailUnclaimed({
        funcId: told.funcId,
        title: `${fill?.(row.id) ?? row.price}元${rowOf('FUNC_OPEN', told.funcId)!.name}奖励`,
        during: role => (isActive(role, row) ? { since: stateOf(role, row.id).begun, end: endOf(role, row) } : undefined),
        ready: ({ role }) => owed(role, row),
      })
  function take(player: Player, { tid } = { tid: rows[0].id }) {
    const row = rows.find(({ id }) => id === tid)
    if (!row) return
    const { paidOn } = stateOf(player.role, tid)
    if (!during(player.role) || !isActive(player.role, row)) return refuse(player, '尚未激活')
    if (paidOn.includes(midnight(now()))) return refuse(player, '今日已领取')
    paidOn.push(midnight(now()))
    reward(player, prize(tid, paidOn.length))
  }
  return {
    ...feature<{ list: Card[] }, { tid: number }>(
      told,
      ({ role }) => ({ ...termsOf(during(role)), list: during(role) ? rows.map(row => recordOf(role, row)) : [] }),
      [claim as Asked<{ tid: number }>, take],
    ),
    sells(payItemId, { role }) {
      const row = rows.find(({ id }) => priceOf(role, id, payItemId) !== undefined)
      if (!row) return
      if (!during(role)) return GONE
      return isActive(role, row) ? '已激活' : sale(payItemId, priceOf(role, row.id, payItemId)!, row.rwd ?? '', () => begin(role, row))
    },
    after: {
      counted({ role }, { kind, num }) {
        if (!fill || kind !== Kind.YUAN || !during(role)) return
        for (const row of rows) {
          if (isActive(role, row)) continue
          const state = stateOf(role, row.id)
          state.paid += num
          if (state.paid >= fill(row.id)) begin(role, row)
        }
      },
    },
  }
}
