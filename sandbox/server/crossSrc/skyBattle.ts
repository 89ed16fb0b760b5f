import { type SkyBattleRecord, SkyBattleMsg } from '../../../src/protocol'
import { FuncId } from '../../../src/protocol/FuncId'
import { samples } from '../../templates'
import { some } from '../chance'
import { placeOf as arenaPlace } from '../arena/arena'
import { wonBy } from '../battle/fight'
import { dropFight, rewardOf, startFight } from '../battle/fights'
import { keepFightFor, replay, watchable } from '../battle/replays'
import { sideOf } from '../battle/sides'
import { now } from '../clock'
import { buyTries, playTimesOf, refusals, takeTry, triesLeft } from '../trial/floors'
import { everybody, find, isOpenTo, type Somebody, summaryOf, teamOf } from '../people'
import { midnight, thisWeek } from '../offer/periods'
import type { Feature, Player } from '../Player'
import { contest } from '../arena/season'
import { noteSeen, seenAt } from '../arena/thumbs'
import { keep, keepDaily, keepWorld, type Role } from '../Store'
import { refuse, reward } from '../system'

/** All servers share one ladder. */
const ALL = 'all'
/** What a thumb brings to whoever gives it. */
const THANKS = '0:18:10'
/** For a fight that was won, for a lost one, and for a quick one, which moves nobody. */
const [WON, LOST, QUICK] = ['0:18:30', '0:18:10', '0:18:20']
/** So many of the arena may take part. */
const ADMITTED = 100
/** So many opponents are offered, from this share of the player's place on, and out of twice as many at least. */
const FOES = 5,
  REACH = 0.6
const RECORDS = 20
const HOUR = 3600_000,
  WEEK = 7 * 24 * HOUR,
  /** A season begins so many days after Monday, and lasts from its first hour to the last but one of the next day. */
  SATURDAY = 5,
  LASTS = 47 * HOUR,
  /** So long a fight that has begun in time still moves places when the season is over; then these are paid. */
  GRACE = 5 * 60_000
/** So many fights of the best are told of, one each so many ms. */
const BEST = 8,
  PITCH = 25 * 60_000

/** The fights of a role, the newest first. */
const keptOf = keep('skyBattle', () => ({ records: [] as SkyBattleRecord[] })),
  /** The places to which a role has given a thumb. */
  todayOf = keepDaily('skyBattleToday', () => ({ admired: [] as number[] }))
const ladderOf = keepWorld('skyBattle', () => ({
  /** The season whose places these are. */
  since: 0,
  order: [] as string[],
  thumbs: {} as Record<string, number>,
  /** A season that testers begin at another time. */
  begun: 0,
}))

/** The season that goes on, or else the one that is told: from Saturday to Sunday, until Monday. */
function seasonOf({ role }: Player): { start: number; over: number } {
  const { begun } = ladderOf(ALL),
    start = begun && now() < begun + LASTS ? begun : midnight(thisWeek(role)!.since, SATURDAY)
  return { start, over: start + LASTS }
}
const isOpen = (player: Player) => {
  const { start, over } = seasonOf(player)
  return start <= now() && now() < over
}

/** Whom each role may challenge, by ids, and the places at which it was shown them. */
let offered = new WeakMap<Role, Map<string, number>>()

/** Who stands on the ladder, by ids, the first place first: at the beginning of a season the invented by their power. */
function ladder(player: Player) {
  const kept = ladderOf(ALL),
    { start } = seasonOf(player),
    begins = isOpen(player) && start !== kept.since
  if (kept.order.length && !begins) return kept
  const invented = everybody(player, true).flatMap(who => ('fighters' in who ? who : [])),
    grown = invented.filter(who => isOpenTo(who, FuncId.SKYBATTLE))
  // a young server has none of that level yet
  kept.order = (grown.length ? grown : invented).sort((a, b) => b.power - a.power).map(({ _idHex }) => _idHex)
  offered = new WeakMap()
  // nobody fights for a place of the last season any more
  for (const role of player.store.roles) dropFight(role, FuncId.SKYBATTLE)
  return Object.assign(kept, { since: begins ? start : 0, thumbs: {} })
}

/** Somebody's place from 1 on, 0 for none. */
const placeOf = (player: Player, { _idHex }: Somebody) => ladder(player).order.indexOf(_idHex) + 1

const isAllowed = (player: Player) => {
  const place = arenaPlace(player, player.role)
  return place >= 0 && place < ADMITTED
}

/** Offers others than before, as far as there are any: the places before the player's own, or the last ones. */
function offer(player: Player) {
  const { order } = ladder(player),
    own = placeOf(player, player.role) - 1,
    before = own < 0 ? order.slice(-2 * FOES) : order.slice(Math.max(0, Math.min(Math.floor(own * REACH), own - 2 * FOES)), own)
  offered.set(player.role, new Map(some(before, FOES).map(idHex => [idHex, 0])))
}

function sendData(player: Player) {
  const { start, over } = seasonOf(player),
    runs = isOpen(player)
  // a new season forgets the offers of the last one
  ladder(player)
  if (runs && !offered.has(player.role)) offer(player)
  const foes = runs ? offered.get(player.role)! : new Map<string, number>(),
    list = [...foes.keys()].map(idHex => {
      const who = find(player, idHex)!,
        rank = placeOf(player, who)
      foes.set(idHex, rank)
      return { rank, ms: teamOf(who, FuncId.SKYBATTLE).ms }
    })
  player.send(SkyBattleMsg.DATA_REC, {
    data: {
      startTime: start,
      overTime: over,
      isAllow: isAllowed(player),
      rank: placeOf(player, player.role) || -1,
      playTimes: playTimesOf(player.role, FuncId.SKYBATTLE),
      admired: todayOf(player.role).admired,
      list: list.sort((a, b) => b.rank - a.rank),
    },
  })
}

refusals[FuncId.SKYBATTLE] = player => (!isOpen(player) ? '周六00:00开启' : isAllowed(player) ? '' : '您未达到参赛条件')

/** Whether the player may fight now. Where no try is left, one is bought. */
function mayFight(player: Player): boolean {
  const refusal = refusals[FuncId.SKYBATTLE](player)
  if (refusal) return refuse(player, refusal)
  if (triesLeft(player.role, FuncId.SKYBATTLE) > 0) return true
  if (!buyTries(player, FuncId.SKYBATTLE, 1, '今日挑战次数已用完')) return false
  sendTries(player)
  return true
}
const sendTries = (player: Player) => player.send(SkyBattleMsg.ONEKEY_REC, { data: playTimesOf(player.role, FuncId.SKYBATTLE) })

function challenge(player: Player, place: number) {
  const { role } = player,
    idHex = ladder(player).order[place - 1],
    foe = offered.get(role)?.get(idHex) === place && find(player, idHex)
  if (!foe) {
    // somebody else stands there by now
    sendData(player)
    return void refuse(player, '对手排名已变化，请重新选择')
  }
  if (!mayFight(player)) return
  const { over } = seasonOf(player)
  const plan = {
    funcId: FuncId.SKYBATTLE,
    combat: 0,
    isFinal: true,
    own: sideOf(role, FuncId.ADVENTURE_BOSS),
    foe: sideOf(foe, FuncId.SKYBATTLE),
    ranks: [placeOf(player, role) - 1, place - 1] as [number, number],
  }
  startFight(player, plan, (player, { won, play }) => {
    const ranks: SkyBattleRecord['ranks'] = [placeOf(player, role), placeOf(player, foe)],
      // the last try may have gone elsewhere meanwhile
      counts = takeTry(player, FuncId.SKYBATTLE, play.startTime),
      isLate = now() >= over + GRACE
    if (counts) {
      if (won && isLate) refuse(player, '赛季已结束，排名不再变化')
      else if (won) climb(player, foe, place)
      const record: SkyBattleRecord = {
        time: now(),
        a: summaryOf(role),
        b: summaryOf(foe),
        winner: won ? 0 : 1,
        ranks,
        replayIdHex: play._idHex,
      }
      addRecord(role, record)
      if (!('fighters' in foe)) {
        addRecord(foe, record)
        keepFightFor(foe, play, plan.ranks)
      }
      offer(player)
    }
    const reward = rewardOf(player, counts ? (won ? WON : LOST) : '')
    sendData(player)
    return [SkyBattleMsg.FIGHT_REC, { funcId: FuncId.SKYBATTLE, win: won, reward, rank: placeOf(player, role) || -1 }]
  })
}

/** The player takes the place that he has challenged, or that of his foe if he has fallen since; who stood there, and those below, move down one. */
function climb(player: Player, foe: Somebody, place: number) {
  const { order } = ladder(player),
    own = order.indexOf(player.role._idHex),
    aim = Math.max(place - 1, order.indexOf(foe._idHex))
  if (own >= 0 && own < aim) return
  if (own >= 0) order.splice(own, 1)
  order.splice(aim, 0, player.role._idHex)
}

function addRecord(role: Role, record: SkyBattleRecord) {
  const kept = keptOf(role)
  kept.records = [record, ...kept.records].slice(0, RECORDS)
}

contest({
  title: '天梯争霸排名奖励',
  due: () => ladderOf(ALL).since + LASTS + GRACE,
  placeOf: ({ role }) => ladderOf(ALL).order.indexOf(role._idHex) + 1,
  tiers: samples.SKYBATTLE_PRIZE!,
  ms: WEEK,
})

/** How the first have come to their places: of roles what their records tell, of each of the invented a fight against the next of them. */
function fightsOfBest(player: Player): SkyBattleRecord[] {
  const { order, since } = ladder(player)
  return order.slice(0, BEST).flatMap((idHex, i) => {
    const who = find(player, idHex)!
    if ('fighters' in who) {
      const below = order.slice(i + 1).map(id => find(player, id)!)
      return inventedFight(who, below.find(other => 'fighters' in other)!, i + 1)
    }
    const won = keptOf(who).records.filter(({ time, a, winner }) => time >= since && a._idHex === idHex && !winner)
    return watchable(who, won.slice(0, 1))
  })
}

const inventedFights = new Map<string, SkyBattleRecord>()
/** The same fight until others stand there. */
function inventedFight(a: Somebody, b: Somebody, place: number): SkyBattleRecord {
  const key = [place, a._idHex, b._idHex].join(),
    funcId = FuncId.SKYBATTLE,
    known = inventedFights.get(key) ?? {
      // not before the season
      time: now() - place * Math.min(PITCH, (now() - ladderOf(ALL).since) / BEST),
      a: summaryOf(a),
      b: summaryOf(b),
      winner: 0,
      ranks: [place + 1, place],
      replayIdHex: replay(() => wonBy(sideOf(a, funcId), sideOf(b, funcId), { funcId, combat: 0 })),
    }
  inventedFights.set(key, known)
  return known
}

/** The ladder that players of all servers climb. */
export const skyBattle: Feature = {
  answers: {
    [SkyBattleMsg.DATA_REQ]: sendData,
    [SkyBattleMsg.FIGHT_REQ]: (player, { ladderLevel }) => challenge(player, ladderLevel),
    [SkyBattleMsg.MEM_REQ](player) {
      offer(player)
      sendData(player)
    },
    [SkyBattleMsg.ONEKEY_REQ](player) {
      if (!mayFight(player) || !takeTry(player, FuncId.SKYBATTLE)) return
      reward(player, QUICK)
      sendTries(player)
    },
    [SkyBattleMsg.MYRANK_REQ]: player => player.send(SkyBattleMsg.MYRANK_REC, { myRank: placeOf(player, player.role) }),

    [SkyBattleMsg.RANK_REQ](player, { count }) {
      const { order, thumbs } = ladder(player),
        ids = order.slice(0, count),
        places = ids.map(idHex => summaryOf(find(player, idHex)!))
      noteSeen(player.role, SkyBattleMsg.RANK_REC, ids)
      player.send(SkyBattleMsg.RANK_REC, {
        msList: places.map((owner, i) => ({ owner, value: owner.power, admiredTimes: thumbs[owner._idHex] ?? 0, myRank: i + 1 })),
      })
    },

    /** The first three, each once a day: whoever stood there when the player looked. */
    [SkyBattleMsg.ADMIRE_REQ](player, { rank }) {
      const { thumbs } = ladder(player),
        { admired } = todayOf(player.role),
        idHex = [1, 2, 3].includes(rank) && seenAt(player.role, SkyBattleMsg.RANK_REC, rank - 1)
      if (idHex && idHex !== player.role._idHex && !admired.includes(rank)) {
        admired.push(rank)
        thumbs[idHex] = (thumbs[idHex] ?? 0) + 1
        reward(player, THANKS)
      }
      player.send(SkyBattleMsg.ADMIRE_REC, { data: admired })
    },

    [SkyBattleMsg.RECORD_REQ]: player =>
      player.send(SkyBattleMsg.RECORD_REC, {
        myData: watchable(player.role, keptOf(player.role).records),
        allData: fightsOfBest(player),
      }),
  },

  commands: {
    竞技: {
      ladder: {
        name: '天梯',
        desc: '几分钟后开始新的天梯赛季',
        params: ['分钟'],
        run(player, [minutes]) {
          ladderOf(ALL).begun = now() + (Number(minutes) || 0) * 60_000
          sendData(player)
        },
      },
    },
  },
}
