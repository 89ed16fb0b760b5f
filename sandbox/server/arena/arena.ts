import { type ArenaFoe, ArenaMsg, type ArenaResult, type Duel, ItemType, RankMsg } from '../../../src/protocol'
import { FuncId } from '../../../src/protocol/FuncId'
import { GlobalId } from '../../../src/protocol/GlobalId'
import { samples } from '../../templates'
import { Kind } from '../../templates/kinds'
import { rowOf } from '../../templates/rows'
import { one, some } from '../chance'
import { vipOf } from '../trial/adventure'
import { isCount, owned, pay, times } from '../bag/bag'
import { makeFight } from '../battle/fight'
import { rewardOf, startFight } from '../battle/fights'
import { keepFight, keepFightFor, watchable } from '../battle/replays'
import { sideOf } from '../battle/sides'
import { now } from '../clock'
import { everybody, find, isOpenTo, ranking, type Somebody, summaryOf, teamOf } from '../people'
import { midnight, thisWeek } from '../offer/periods'
import type { Feature, Player } from '../Player'
import { rolesOn } from '../presence'
import { contest } from './season'
import { keep, keepDaily, keepWorld, type Role } from '../Store'
import { refuse, reward } from '../system'
import { admire, admiredBy, sendBoard, thumbsOf } from './thumbs'

/** The points that everybody begins with. */
const START = 1000
/** Challenges a day that cost nothing. */
const FREE = 2
/** What a victory over an equal is worth, the difference that makes it one more or less, and its bounds. */
const STAKE = 16,
  STEP = 25,
  LEAST = 5,
  MOST = 30
/** Points for the shop after a fight that was won, and after a lost one. */
const [WON, LOST] = ['0:11:20', '0:11:10']
/** So many opponents are offered at once, out of so many of about the same points. */
const OFFERED = 3,
  NEAREST = 12
const RECORDS = 20
/** Others attack the player while he is away: one after so many hours, and not more than these. */
const HOURS = 4,
  ATTACKS = 2
const HOUR = 3600_000,
  WEEK = 7 * 24 * HOUR
/** The hour of the day's prizes. */
const PRIZES = 21

const TICKET = Number(rowOf('GLOBAL', GlobalId.ARENA_TICKET)!.value),
  ticket = (num: number) => `${ItemType.PROP}:${TICKET}:${num}`

const keptOf = keep('arena', () => ({
    points: START,
    records: [] as (Duel & { change: number })[],
    seen: now(),
    /** The week's challenges, and the chests that were taken for them. */
    week: { since: 0, fights: 0, chests: [] as number[] },
  })),
  todayOf = keepDaily('arenaToday', () => ({ used: 0, bought: 0 }))

/** What a server has of it: since when its season goes on, and the points of the invented where they have changed. */
const worldOf = keepWorld('arena', () => ({ season: 0, points: {} as Record<string, number> }))

/** What somebody has reached in the arena; nothing before it is open to him. */
export function pointsOf(who: Somebody): number {
  if ('fighters' in who) return worldOf(who.srv.code).points[who._idHex] ?? who.cups
  return isOpenTo(who, FuncId.ARENA) ? keptOf(who).points : 0
}

function setPoints(who: Somebody, points: number) {
  if ('fighters' in who) worldOf(who.srv.code).points[who._idHex] = points
  else keptOf(who).points = points
}

/** Somebody's place from 0 on, as the ranking shows it; -1 before he has any points. */
export function placeOf(player: Player, who: Somebody): number {
  const all = everybody(player),
    own = pointsOf(who),
    first = all.indexOf(who)
  return own ? all.filter((other, i) => pointsOf(other) > own || (i < first && pointsOf(other) === own)).length : -1
}

function weekOf(role: Role) {
  const kept = keptOf(role),
    { since } = thisWeek(role)!
  if (kept.week.since !== since) kept.week = { since, fights: 0, chests: [] }
  return kept.week
}

/** A season has ended: all come closer together, or soon everybody would have the same points. */
function turnSeason(player: Player) {
  const world = worldOf(player.srvCode),
    { since } = thisWeek(player.role)!
  if (world.season === since) return
  const isFirst = !world.season
  world.season = since
  if (isFirst) return
  world.points = {}
  for (const role of rolesOn(player)) if (pointsOf(role)) setPoints(role, Math.round((pointsOf(role) + START) / 2))
}

/** Moves the points of a fight from the loser to the winner. Nobody loses his last one, or he would have no place. */
function settlePoints(a: Somebody, b: Somebody, won: boolean) {
  const [winner, loser] = won ? [a, b] : [b, a],
    difference = pointsOf(loser) - pointsOf(winner),
    stake = Math.min(MOST, Math.max(LEAST, Math.round(STAKE + difference / STEP)))
  setPoints(winner, pointsOf(winner) + stake)
  setPoints(loser, Math.max(1, pointsOf(loser) - stake))
}

function addRecord(role: Role, record: Duel & { change: number }) {
  const kept = keptOf(role)
  kept.records = [record, ...kept.records].slice(0, RECORDS)
}

/** Who of them has about as many points, the nearest first. */
function nearest<W extends Somebody>(player: Player, all: W[]): W[] {
  const own = pointsOf(player.role),
    far = (who: Somebody) => Math.abs(pointsOf(who) - own)
  return all
    .filter(who => who !== player.role)
    .sort((a, b) => far(a) - far(b))
    .slice(0, NEAREST)
}

const offered = new WeakMap<Role, string[]>()

/** Offers others than before. */
function offer(player: Player) {
  const before = offered.get(player.role) ?? [],
    others = nearest(player, everybody(player)).filter(({ _idHex }) => !before.includes(_idHex)),
    foes = some(others, OFFERED).sort((a, b) => pointsOf(b) - pointsOf(a))
  offered.set(
    player.role,
    foes.map(({ _idHex }) => _idHex),
  )
  const list = foes.map((who): ArenaFoe => ({ ...teamOf(who, FuncId.ARENA_DEFENSE), points: pointsOf(who) }))
  player.send(ArenaMsg.ARENA_FIGHTLIST_REC, { list })
}

/** The places of both sides, which the replay shows. */
const ranksOf = (player: Player, a: Somebody, b: Somebody): [number, number] => [placeOf(player, a), placeOf(player, b)]

function challenge(player: Player, idHex: string) {
  const { role } = player,
    foe = offered.get(role)?.includes(idHex) && find(player, idHex),
    hasTry = (moment?: number) => todayOf(role, moment).used < FREE || owned(role, ItemType.PROP, TICKET) > 0
  if (!foe) {
    offer(player)
    return void refuse(player, '对手已经离开，请重新选择')
  }
  if (!hasTry()) return void refuse(player, '演武券不足')
  const plan = { funcId: FuncId.ARENA, combat: 0, isFinal: true, foe: sideOf(foe, FuncId.ARENA_DEFENSE), ranks: ranksOf(player, role, foe) }
  startFight(player, plan, (player, { won, play }) => {
    // the last ticket may have gone elsewhere meanwhile
    const today = todayOf(role, play.startTime),
      counts = hasTry(play.startTime),
      before = [role, foe].map(pointsOf)
    if (counts) {
      if (today.used < FREE) today.used++
      else pay(player, ticket(1))
      weekOf(role).fights++
      settlePoints(role, foe, won)
      player.changed('counted', { kind: Kind.ARENA, num: 1 })
    }
    const [pointsA, pointsB] = [role, foe].map(pointsOf),
      duel: Duel = { time: now(), a: summaryOf(role), b: summaryOf(foe), winner: won ? 0 : 1, replayIdHex: play._idHex }
    const result: ArenaResult = {
      winner: won ? 1 : 2,
      ma: duel.a,
      mb: duel.b,
      pointsA,
      pointsB,
      pointsChangeA: pointsA - before[0],
      pointsChangeB: pointsB - before[1],
      reward: rewardOf(player, counts ? (won ? WON : LOST) : ''),
    }
    addRecord(role, { ...duel, change: result.pointsChangeA })
    if (!('fighters' in foe)) {
      addRecord(foe, { ...duel, change: result.pointsChangeB })
      keepFightFor(foe, play, plan.ranks)
    }
    offer(player)
    return [ArenaMsg.ARENA_OVERDATA_REC, result]
  })
}

/** Others have found the player's defence while he was away. */
function sufferAttacks(player: Player) {
  const { role } = player,
    kept = keptOf(role),
    hours = (now() - kept.seen) / HOUR,
    foes = nearest(
      player,
      everybody(player).flatMap(who => ('fighters' in who ? who : [])),
    )
  kept.seen = now()
  if (!isOpenTo(role, FuncId.ARENA)) return
  for (let i = 0; i < Math.min(ATTACKS, Math.floor(hours / HOURS)); i++) {
    const foe = one(foes),
      play = makeFight(sideOf(foe, FuncId.ARENA), sideOf(role, FuncId.ARENA_DEFENSE), { funcId: FuncId.ARENA, combat: 0 }),
      lost = play.winner === 1
    keepFight(player, play, ranksOf(player, foe, role))
    const before = pointsOf(role)
    settlePoints(foe, role, lost)
    addRecord(role, {
      time: now() - i * HOUR,
      a: summaryOf(foe),
      b: summaryOf(role),
      winner: lost ? 0 : 1,
      replayIdHex: play._idHex,
      change: pointsOf(role) - before,
    })
  }
}

contest({
  title: '演武场每日奖励',
  due() {
    const today = midnight(now()) + PRIZES * HOUR
    return today <= now() ? today : midnight(now(), -1) + PRIZES * HOUR
  },
  placeOf: player => placeOf(player, player.role) + 1,
  tiers: samples.ARENA_DAY_PRIZE!,
})
contest({
  title: '演武场赛季奖励',
  due: ({ role }) => thisWeek(role)!.since,
  placeOf: player => placeOf(player, player.role) + 1,
  tiers: samples.ARENA_SEASON_PRIZE!,
  ms: WEEK,
})

/** Fights for points against others of the server. */
export const arena: Feature = {
  enter(player) {
    turnSeason(player)
    sufferAttacks(player)
  },
  leave: ({ role }) => void (keptOf(role).seen = now()),
  after: { beat: turnSeason },

  shows: {
    [ArenaMsg.ARENA_DATA_REC](player) {
      const { role } = player,
        { points, records } = keptOf(role),
        { used, bought } = todayOf(role),
        { fights, chests } = weekOf(role),
        { since, renews } = thisWeek(role)!
      return {
        data: {
          points,
          rank: placeOf(player, role),
          free: Math.max(0, FREE - used),
          bought,
          week: fights,
          chests,
          seasonStart: since,
          seasonEnd: renews!,
          admired: admiredBy(role),
          admiredTimes: thumbsOf(role),
          records: watchable(role, records),
        },
      }
    },
  },

  answers: {
    [ArenaMsg.ARENA_DATA_ASK]: player => player.tell(ArenaMsg.ARENA_DATA_REC),
    [ArenaMsg.ARENA_FIGHTLIST_ASK]: offer,
    [ArenaMsg.ARENA_FIGHT_ASK]: (player, { _idHex }) => challenge(player, _idHex),
    [ArenaMsg.ARENA_PRIZE_ASK](player, { id }) {
      const { fights, chests } = weekOf(player.role),
        row = rowOf('ARENA_WEEK_PRIZE', id)
      if (!row || row.num > fights || chests.includes(id)) return void refuse(player, '暂时不能领取')
      chests.push(id)
      reward(player, row.prize)
    },
    [ArenaMsg.ARENA_PROP_REQ](player, { num }) {
      const today = todayOf(player.role)
      if (!isCount(num) || today.bought + num > vipOf(player.role).arenaPropBuyTimes) return void refuse(player, '今日购买次数已达上限')
      if (!pay(player, times(`${rowOf('GLOBAL', GlobalId.ARENA_TICKET_PRICE)!.value}`, num))) return
      today.bought += num
      reward(player, ticket(num))
    },
    [ArenaMsg.ARENA_THUMB_ASK]: (player, { index }) => admire(player, RankMsg.ARENA_RANK_REC, index),
    [RankMsg.ARENA_RANK_ASK]: (player, { limit }) => sendBoard(player, RankMsg.ARENA_RANK_REC, ranking(pointsOf, player, limit)),
  },

  commands: {
    竞技: {
      cups: {
        name: '积分',
        desc: '设定演武场积分',
        params: ['积分'],
        run: ({ role }, [points]) => setPoints(role, Number(points) || START),
      },
    },
  },
}
