/*
 * Runs two draws: golden eggs, opened with chances, and a secret box of cards, turned with a key
 * item. Egg chances are not stored as a balance; they are reckoned from the counters of the run
 * plus extra minus used, and bought chances that are left over are paid back by mail. The box goes
 * in rounds: a role sets the grand prize, flips cards until it turns up, and only then moves on.
 * Both keep their state per run, and requests outside a run are refused.
 */
import { ActivityMsg, GoldenEggMsg } from '../../../src/protocol'
import { FuncId } from '../../../src/protocol/FuncId'
import { eggs as tables } from '../../templates/events/eggs'
import { Kind } from '../../templates/kinds'
import { rowOf } from '../../templates/rows'
import { draw } from '../chance'
import { gain, pay } from '../bag/bag'
import { dailyIn, runOf } from '../offer/calendar'
import { countOf } from '../task/counts'
import { GONE, SOLD } from '../offer/offers'
import { keepDuring, termsOf } from '../offer/periods'
import { mailUnclaimed } from '../offer/unclaimed'
import type { Feature, Player } from '../Player'
import type { Role } from '../Store'
import { refuse } from '../system'

const eggRun = runOf(FuncId.GOLDEN_EGG),
  boxRun = runOf(FuncId.SECRETBOX)

/** Chances that have been used, and those that came otherwise than by money paid and ingots spent. */
const eggsOf = keepDuring('goldenEgg', eggRun, () => ({ used: 0, extra: 0 })),
  boughtOf = keepDuring('goldenEggBought', dailyIn(eggRun), () => ({ times: 0 }))

/** What the run has brought so far; between two there are no chances. */
function chances(role: Role) {
  // Without a run the id is undefined, no row is found and all numbers are 0; past that test run
  // is known to exist.
  const run = eggRun(role),
    row = rowOf('GOLDENEGG_BASE', run?.id)
  if (!row) return { rmb: 0, m1: 0, times: 0, bought: 0 }
  const rmb = countOf(role, Kind.YUAN, run!.since),
    m1 = countOf(role, Kind.SPENT, run!.since),
    { used, extra } = eggsOf(role)
  // Each source is rounded down on its own, so remainders do not add up. With one chance for 10
  // paid and one for 300 spent, 25 paid and 650 spent give 2 + 2, before extra and used.
  return { rmb, m1, times: Math.floor(rmb / row.rmb) + Math.floor(m1 / row.m1) + extra - used, bought: boughtOf(role).times }
}

// money and ingots have paid for something else, but who buys a chance wants to use it
mailUnclaimed({
  funcId: FuncId.GOLDEN_EGG,
  title: '砸金蛋次数返还',
  during: eggRun,
  // Finds the largest number of extra chances that can be undone with the chances still there.
  // With price 100, one chance for 300 spent, 650 spent, 2 extra and 2 chances left: undoing 2
  // leaves 450 spent and takes 2 + 2 - 1 = 3, too many; undoing 1 leaves 550 and takes 1 + 2 - 1 =
  // 2, so the price of one goes back.
  ready({ role }) {
    const { price, m1: each } = rowOf('GOLDENEGG_BASE', eggRun(role)!.id)!,
      { m1, times } = chances(role)
    /** So many chances go when purchases are undone: also those that their ingots have earned. */
    const goneWith = (num: number) => num + Math.floor(m1 / each) - Math.floor((m1 - num * price) / each)
    let left = eggsOf(role).extra
    while (goneWith(left) > times) left--
    return left > 0 ? [`0:1:${left * price}`] : []
  },
})

/** The box has so many cards; one of them hides the grand prize, which is no row of the others. */
const CARDS = 35,
  GRAND = 0,
  KEY = '3:100216:1'
/**
 * A pick of 0 means that no grand prize is set. cards maps a place to the prize found there, and
 * got lists the grand prizes won over all rounds of the run.
 */
const boxOf = keepDuring('secretBox', boxRun, () => ({ turn: 1, pick: 0, cards: {} as Record<number, number>, got: [] as number[] }))

const open = (role: Role) => Object.values(boxOf(role).cards)
/** The round of the cycle that a role is in. */
function roundOf(role: Role) {
  // turn grows without limit while the round wraps: with prizeGroupMax 4, turn 5 is round 1 again.
  const { prizeGroup, prizeGroupMax } = rowOf('ACT_SECRET_BASE', boxRun(role)!.id)!
  return { group: prizeGroup, round: ((boxOf(role).turn - 1) % prizeGroupMax) + 1 }
}

/**
 * What a card hides is decided when it is flipped, not when the round starts. The caller must have
 * checked the run, as roundOf relies on it.
 */
function flip(player: Player, place: number) {
  const { role } = player,
    kept = boxOf(role),
    { group, round } = roundOf(role)
  if (place < 0 || place >= CARDS) return
  if (!kept.pick) return refuse(player, '请先设置终极大奖')
  if (kept.cards[place] !== undefined) return refuse(player, '这张牌已经翻开')
  const rows = tables.ACT_SECRET_PRIZE.filter(row => row.group === group && row.round === round),
    left = [GRAND, ...rows.map(({ id }) => id)].filter(id => !open(role).includes(id))
  // The key is taken after the other checks, so a refused flip costs nothing.
  if (!pay(player, KEY)) return
  const tid = draw(left, () => 1)
  kept.cards[place] = tid
  if (tid === GRAND) kept.got.push(kept.pick)
  gain(player, tid === GRAND ? rowOf('ACT_SECRET_ROUND', kept.pick)!.rwd : rowOf('ACT_SECRET_PRIZE', tid)!.rwd)
  player.send(ActivityMsg.SECRET_PRIZE_REC, { place, tid })
}

/** Golden eggs and the secret box. */
export const eggs: Feature[] = [
  {
    funcId: FuncId.GOLDEN_EGG,
    shows: { [GoldenEggMsg.DATA_REC]: ({ role }) => ({ activityId: 0, ...termsOf(eggRun(role)), ...chances(role) }) },
    answers: {
      [GoldenEggMsg.EGG_REQ](player, { type }) {
        const times = tables.GOLDENEGG_TYPE.find(({ id }) => id === type)?.times
        if (!times) return
        if (!eggRun(player.role)) return void refuse(player, GONE)
        if (chances(player.role).times < times) return void refuse(player, '砸蛋次数不足')
        // Eggs are drawn independently, weighted by power, so one request can bring the same prize
        // twice.
        const rwds = Array.from({ length: times }, () => draw(tables.GOLDENEGG_PRIZE, ({ power }) => power).rwd)
        eggsOf(player.role).used += times
        gain(player, rwds.join('#'))
        player.send(GoldenEggMsg.EGG_REC, { rwds })
      },
      [GoldenEggMsg.BUY_REQ](player) {
        const { role } = player,
          row = rowOf('GOLDENEGG_BASE', eggRun(role)?.id)
        if (!row) refuse(player, GONE)
        else if (boughtOf(role).times >= row.buyTimes) refuse(player, SOLD)
        else if (pay(player, `0:1:${row.price}`)) {
          // Two counts with different spans: this one limits the purchases of the day, while extra
          // lasts for the run.
          boughtOf(role).times++
          eggsOf(role).extra++
        }
      },
    },
    commands: {
      活动: {
        chances: {
          name: '机会',
          desc: '祈祷、点将和砸金蛋的次数',
          params: ['次数'],
          run(player, [num]) {
            // Text, 0 and a missing number become 1, 2.7 becomes 2 and -3 is raised to 1.
            const times = Math.max(1, Math.floor(Number(num)) || 1)
            gain(player, `3:100007:${times}#3:100217:${times}`)
            eggsOf(player.role).extra += times
          },
        },
      },
    },
  },
  {
    funcId: FuncId.SECRETBOX,
    shows: { [ActivityMsg.SECRET_DATA_REC]: ({ role }) => ({ activityId: 0, ...termsOf(boxRun(role)), ...boxOf(role) }) },
    answers: {
      [ActivityMsg.SECRET_SET_REQ](player, { tid }) {
        const { role } = player,
          kept = boxOf(role),
          row = rowOf('ACT_SECRET_ROUND', tid)
        if (!boxRun(role)) refuse(player, GONE)
        else if (open(role).length) refuse(player, '翻牌后不能更换终极大奖')
        else if (row?.round !== roundOf(role).round) refuse(player, '只能选择本轮的终极大奖')
        else if (kept.got.filter(id => id === tid).length >= row.num) refuse(player, '该奖励已全部获得')
        else kept.pick = tid
      },
      [ActivityMsg.SECRET_PRIZE_REQ](player, { place }) {
        if (boxRun(player.role)) flip(player, place)
        else refuse(player, GONE)
      },
      [ActivityMsg.SECRET_NEXT_REQ](player) {
        const { role } = player,
          kept = boxOf(role)
        if (!boxRun(role)) refuse(player, GONE)
        else if (open(role).includes(GRAND)) Object.assign(kept, { turn: kept.turn + 1, pick: 0, cards: {} })
        else refuse(player, '获得终极大奖后可前往下一轮')
      },
    },
  },
]
