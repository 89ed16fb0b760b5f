import { ActivityMsg, KoiFishMsg } from '../../../src/protocol'
import { FuncId } from '../../../src/protocol/FuncId'
import { random } from '../../random'
import { bases } from '../../templates/events/bases'
import { draws as tables } from '../../templates/events/draws'
import { Kind } from '../../templates/kinds'
import { dailyIn, othersDo, runOf } from '../offer/calendar'
import { now } from '../clock'
import { sendMail } from '../friend/mail'
import { packs } from '../offer/offers'
import { everybody, summaryOf } from '../people'
import { keepDuring, midnight, termsOf } from '../offer/periods'
import type { Feature, Player } from '../Player'
import { rolesOn } from '../presence'
import { keep, type Role } from '../Store'
import { letPass, refuse } from '../system'

const HOUR = 3600_000,
  PAUSE = 5 * 60_000
/** The draws of a day, told by its midnight, are at 21:00. */
const drawTime = (day: number) => day + 21 * HOUR
const isDrawn = (day: number) => now() >= drawTime(day)
const today = () => midnight(now())
/** The same chance for everybody, whenever he looks. */
const chanceOf = (day: number) => random(day / 1000)

/** A number takes part in the draw of one day. */
interface Ticket {
  num: number
  draw: number
  changed: boolean
}

/** What roles have in the draws of an event, for good: past draws are reckoned from it. What they win comes by mail, also to those who were away. */
function tickets(title: string, prizeOf: (player: Player, ticket: Ticket) => string | undefined) {
  const keptOf = keep(title, () => ({ list: [] as Ticket[], paid: 0 }))
  function settle(player: Player) {
    const kept = keptOf(player.role),
      drawn = kept.list.filter(({ draw }) => draw > kept.paid && isDrawn(draw))
    if (!drawn.length) return
    kept.paid = drawn.at(-1)!.draw
    for (const ticket of drawn) {
      const rwd = prizeOf(player, ticket)
      if (rwd) sendMail(player, { title, text: '恭喜上仙，您的号码中奖了，奖励如下，请查收。', rwd })
    }
  }
  return {
    since: (role: Role, since: number) => keptOf(role).list.filter(({ draw }) => draw >= since),
    /** The numbers of a day. */
    on: (role: Role, day: number) => keptOf(role).list.flatMap(({ num, draw }) => (draw === day ? num : [])),
    add: (role: Role, draw: number, num: number) => void keptOf(role).list.push({ num, draw, changed: false }),
    pays: { enter: settle, after: { answered: settle } } satisfies Feature,
  }
}

const luckyDay = dailyIn(runOf(FuncId.ACT_LUCKY_BAG)),
  [{ tickets: ALL, rwd: PRIZE }] = bases.ACT_LUCKYBAG_BASE,
  lucky = tickets('天降福袋', (player, { num, draw }) => (winsOf(player, draw).includes(num) ? PRIZE : undefined)),
  shop = packs({ funcId: FuncId.ACT_LUCKY_BAG, data: ActivityMsg.LUCKYBAG_MYDATA_REC, rows: tables.ACT_LUCKYBAG_PRIZE, during: luckyDay })

/** The share of the tickets that the invented buy. */
const OTHERS = 0.8
/** Nothing is sold from then on, until midnight. */
const closing = (day: number) => drawTime(day) - PAUSE
const ownersOn = (player: Player, day: number) => rolesOn(player).flatMap(role => lucky.on(role, day).map(num => ({ role, num })))
/** Tickets that the whole server has bought on a day. Each bears the next number. */
function soldOn(player: Player, day: number): number {
  return Math.min(ALL, othersDo(OTHERS * ALL, day, closing(day)) + ownersOn(player, day).length)
}
const slotsFor = (sold: number) => tables.ACT_LUCKYBAG_NUM.filter(({ num }) => num <= sold).length

/** The winning numbers of a day, one for each slot. */
function winsOf(player: Player, day: number): number[] {
  const sold = soldOn(player, day),
    next = chanceOf(day),
    wins = new Set<number>()
  while (isDrawn(day) && wins.size < Math.min(sold, slotsFor(sold))) wins.add(1 + Math.floor(next() * sold))
  return [...wins]
}

function winnerOf(player: Player, num: number) {
  const owner = ownersOn(player, today()).find(ticket => ticket.num === num)?.role,
    others = everybody(player).filter(who => 'fighters' in who)
  return summaryOf(owner ?? others[num % others.length])
}

const koiRun = runOf(FuncId.KOI_FISH),
  koi = tickets(
    '好运锦鲤',
    (player, { num, draw }) => tables.KOI_FISH_PRIZE.find(({ id }) => id === koiPrize(num, koiOn(player, draw)))?.rwd,
  ),
  /** What has been paid and spent towards the next number. */
  towards = keepDuring('koi', koiRun, () => ({ [Kind.YUAN]: 0, [Kind.SPENT]: 0 }))
/** What a number takes. */
const PRICES = { [Kind.YUAN]: 100, [Kind.SPENT]: 5000 }

const digits = (num: number) => [...`${num}`.padStart(3, '0')]
/** What a number wins, 0 for nothing: the koi is the fourth prize, for all digits at their places. */
export function koiPrize(num: number, drawn: number): number {
  const own = digits(num),
    right = digits(drawn),
    inPlace = own.filter((digit, i) => digit === right[i]).length
  return [own.some(digit => right.includes(digit)) ? 3 : 0, 2, 1, 4][inPlace]
}

/** All numbers that take part on a day: everybody else has one. */
function entriesOn(player: Player, day: number) {
  const next = chanceOf(day)
  return everybody(player).flatMap(who => {
    const { name } = who.profile
    if ('fighters' in who) return { name, num: Math.floor(next() * 1000) }
    return koi.on(who, day).map(num => ({ name, num }))
  })
}
/** The number that is drawn: somebody's. The hour gives it a chance apart from those of the entries. */
function koiOn(player: Player, day: number): number {
  const entries = entriesOn(player, day)
  return entries[Math.floor(chanceOf(day + HOUR)() * entries.length)].num
}
/** Rows of the winners' names, a column for each prize. */
function namesOn(player: Player, day: number): string[][] {
  const drawn = koiOn(player, day),
    entries = entriesOn(player, day),
    columns = tables.KOI_FISH_PRIZE.map(({ id }) => [
      ...new Set(entries.flatMap(({ name, num }) => (koiPrize(num, drawn) === id ? name : []))),
    ])
  return Array.from({ length: Math.max(...columns.map(names => names.length)) }, (_, i) => columns.map(names => names[i] ?? ''))
}

/** The lucky draw, and that of the koi. */
export const draws: Feature[] = [
  {
    ...shop,
    sells(payItemId, player) {
      const row = tables.ACT_LUCKYBAG_PRIZE.find(row => row.payItemId === payItemId),
        sale = row && shop.sells!(payItemId, player)
      if (!row || typeof sale !== 'object') return sale
      const day = today()
      if (now() >= closing(day)) return '停止出售'
      if (soldOn(player, day) + row.tickets > ALL) return '全服奖券已售完'
      return {
        ...sale,
        paid() {
          sale.paid?.(player)
          for (let i = 0; i < row.tickets; i++) lucky.add(player.role, day, soldOn(player, day) + 1)
        },
      }
    },
  },
  lucky.pays,
  koi.pays,
  {
    funcId: FuncId.KOI_FISH,
    shows: {
      [ActivityMsg.LUCKYBAG_MYDATA_REC](player) {
        const day = today(),
          wins = winsOf(player, day),
          statusOf = (num: number) => (!isDrawn(day) ? 0 : wins.includes(num) ? 2 : 1)
        return { nums: lucky.on(player.role, day).map(num => ({ number: num, status: statusOf(num) })) }
      },
      [ActivityMsg.LUCKYBAG_SRVDATA_REC](player) {
        if (!luckyDay(player.role)) return { sold: 0, drawTime: 0, slots: [], wins: [] }
        const day = today(),
          sold = soldOn(player, day),
          wins = winsOf(player, day),
          slots = wins.length ? wins.map(num => ({ ms: winnerOf(player, num) })) : Array.from({ length: slotsFor(sold) }, () => ({}))
        return { sold, drawTime: drawTime(day), slots, wins }
      },
      [KoiFishMsg.DATA_REC]: ({ role }) => ({
        ...termsOf(koiRun(role)),
        nums: koi.since(role, koiRun(role)?.since ?? Infinity),
      }),
      [KoiFishMsg.SRV_DATA_REC](player) {
        const run = koiRun(player.role),
          day = today(),
          last = isDrawn(day) ? day : midnight(day, -1)
        if (!run) return { drawTime: 0, names: [] }
        return {
          drawTime: drawTime(day),
          ...(last === day && { drawn: koiOn(player, day) }),
          names: last < run.since ? [] : namesOn(player, last),
        }
      },
    },
    answers: {
      [KoiFishMsg.SRV_DATA_REQ]: player => player.tell(KoiFishMsg.SRV_DATA_REC),
      [KoiFishMsg.NUM_REQ](player, { index, num }) {
        const run = koiRun(player.role),
          ticket = run && koi.since(player.role, run.since).find((_, i) => i === index)
        if (!ticket || num < 0 || num > 999) return
        if (isDrawn(ticket.draw)) return void refuse(player, '已开奖，号码不能再修改')
        if (ticket.changed) return void refuse(player, '每组号码只能修改一次')
        Object.assign(ticket, { num, changed: true })
        player.send(KoiFishMsg.NUM_REC, { index, num })
      },
    },
    after: {
      /** What comes after a draw takes part tomorrow; after the last one it brings nothing. */
      counted({ role }, { kind, num }) {
        const run = koiRun(role),
          day = midnight(now(), isDrawn(today()) ? 1 : 0)
        if (!run || day >= run.end! || (kind !== Kind.YUAN && kind !== Kind.SPENT)) return
        const sums = towards(role)
        for (sums[kind] += num; sums[kind] >= PRICES[kind]; sums[kind] -= PRICES[kind]) koi.add(role, day, Math.floor(Math.random() * 1000))
      },
    },
    commands: {
      活动: {
        draw: {
          name: '开奖',
          desc: '过到下一次21:00开奖',
          run: player => letPass(player, (drawTime(midnight(now(), isDrawn(today()) ? 1 : 0)) - now()) / HOUR),
        },
      },
    },
  },
]
