import { ChampionMsg, GUESS, ItemType, type Match, type MatchSide, RankMsg, type SeasonResult } from '../../../src/protocol'
import { FuncId } from '../../../src/protocol/FuncId'
import { samples } from '../../templates'
import { pointsOf } from './arena'
import { pay } from '../bag/bag'
import { wonBy } from '../battle/fight'
import { rewardOf } from '../battle/fights'
import { replayOf } from '../battle/replays'
import { sideOf } from '../battle/sides'
import { calendar, DAY, decidedOf, overTimeOf, type Pairing, play, pointsFrom, type Season, startOf } from './championship'
import { now } from '../clock'
import { everybody, find, isOpenTo, summaryOf, teamOf } from '../people'
import { midnight } from '../offer/periods'
import type { Feature, Player } from '../Player'
import { rolesOn } from '../presence'
import { contest } from './season'
import { keep, keepWorld, type Role } from '../Store'
import { refuse } from '../system'
import { admire, sendBoard, thumbsOf } from './thumbs'

/** So many take part at most. */
const MOST = 128
/** Ms from midnight to the first season; each other one follows a day after the one before. */
const OPENS = 10 * 3600_000
/** What a guess costs; a right one pays it back twice. */
const STAKE = { type: ItemType.WEALTH, tid: 0, num: GUESS.price }
const copper = (num: number) => `${STAKE.type}:${STAKE.tid}:${num}`

/** On a new server the season before the present one counts as over. */
const worldOf = keepWorld('champion', (): Season & { isNoted: boolean } => ({
  start: midnight(now() - OPENS, -1) + OPENS,
  entrants: [],
  isNoted: true,
}))

/** So many seasons may end before a role is paid for them. */
const UNPAID = 3
/** What came of a season that a role was in. */
interface Result extends SeasonResult {
  over: number
  isTold: boolean
}
interface Guess {
  round: number
  side: MatchSide
  isSettled: boolean
}
const keptOf = keep('champion', () => ({
  best: -1,
  /** Of the last seasons, the newest first. */
  results: [] as Result[],
  /** The season of the guesses. */
  season: 0,
  guesses: [] as Guess[],
  /** What right guesses have brought, until the player is there to get it. */
  won: 0,
}))

/** The present season of the player's server, or the last one until the next begins. Of those that nobody has seen the last two are fought all the same. */
function seasonOf(player: Player): Season {
  const world = worldOf(player.srvCode),
    days = Math.floor((now() - world.start) / DAY)
  if (!world.isNoted && now() >= overTimeOf(world)) note(player, world)
  if (days < 1) return world
  begin(player, world.start + Math.max(1, days - 1) * DAY)
  return seasonOf(player)
}

/** The best of the arena take part, once they know of it. @param guest somebody who does in any case */
function begin(player: Player, start: number, guest?: Role) {
  const best = everybody(player)
      .filter(who => pointsOf(who) && !('createTime' in who && (who.createTime > start || !isOpenTo(who, FuncId.CHAMPION))))
      .sort((a, b) => pointsOf(b) - pointsOf(a)),
    chosen = best.slice(0, MOST)
  if (chosen.length % 2)
    chosen.splice(
      chosen.findLastIndex(who => 'fighters' in who),
      1,
    )
  if (guest && !chosen.includes(guest)) chosen.splice(-1, 1, guest)
  const entrants = chosen.map(who => {
    const side = sideOf(who, FuncId.CHAMPION),
      power = side.heros.reduce((sum, { hero }) => sum + hero.power!, 0)
    return { idHex: who._idHex, power, side: 'fighters' in who ? undefined : { ...side, owner: undefined } }
  })
  Object.assign(worldOf(player.srvCode), { start, entrants, isNoted: false })
}

/** Notes with each role what a season has brought: the next one takes its place. */
function note(player: Player, season: Season & { isNoted: boolean }) {
  const { matches, ranking } = courseOf(player, season)
  season.isNoted = true
  for (const role of rolesOn(player)) {
    const kept = keptOf(role),
      entrant = numberOf(season, role),
      own = matches.filter(({ sides }) => sides.includes(entrant)),
      rank = ranking.indexOf(entrant)
    settleGuesses(player, season, role)
    if (rank < 0) continue
    const win = own.filter(({ sides, winner }) => sides[winner!] === entrant).length,
      result = { rank, round: own.length, win, over: overTimeOf(season), isTold: false }
    kept.results = [result, ...kept.results].slice(0, UNPAID)
    kept.best = kept.best < 0 ? rank : Math.min(kept.best, rank)
  }
}

const numberOf = ({ entrants }: Season, { _idHex }: Role) => entrants.findIndex(({ idHex }) => idHex === _idHex)

const courses = new Map<string, { key: string; course: ReturnType<typeof play> }>()
/** How a season has gone so far: worked out once an hour. */
function courseOf({ srvCode }: Player, season: Season) {
  const decided = decidedOf(season, now()),
    key = `${season.start} ${season.entrants.length} ${decided}`
  if (courses.get(srvCode)?.key !== key) courses.set(srvCode, { key, course: play(season, decided) })
  return courses.get(srvCode)!.course
}

/** Both who meet in a match, with the line-ups with which they have begun the season. */
const pairOf = (player: Player, { entrants }: Season, { sides }: Pairing) =>
  sides.map(i => {
    const { idHex, side } = entrants[i],
      who = find(player, idHex)!
    return { who, side: side && !('fighters' in who) ? { ...side, owner: who } : sideOf(who, FuncId.CHAMPION) }
  })

/** The fight of a decided match. Nobody fights it before somebody watches. */
function fightOf(player: Player, { start, entrants }: Season, pairing: Pairing) {
  const { round, group, no, winner } = pairing
  if (winner === undefined) return undefined
  return replayOf(['champion', player.srvCode, start, round, group, no].join(), () => {
    const [a, b] = pairOf(player, { start, entrants }, pairing)
    return wonBy(a.side, b.side, { funcId: FuncId.CHAMPION, combat: 0 }, winner)
  })
}

const told = new WeakMap<Pairing, Match>()
/** A match as it is told: with both as they were when it was first asked for, since power takes long to work out. */
function matchOf(player: Player, season: Season, pairing: Pairing): Match {
  const { sides, ...match } = pairing,
    known = told.get(pairing)
  if (known) return known
  const [a, b] = sides.map(i => summaryOf(find(player, season.entrants[i].idHex)!)),
    whole = { ...match, a, b, time: startOf(season, pairing), replayIdHex: fightOf(player, season, pairing) }
  told.set(pairing, whole)
  return whole
}

const teamsOf = (player: Player, season: Season, pairing: Pairing) =>
  pairOf(player, season, pairing).map(({ who, side }) => teamOf(who, FuncId.CHAMPION, side))

/** The match of a round that a player may guess on: the first that isn't his own, if there is another one. */
function toGuess(player: Player, season: Season, round: number, role = player.role): Pairing | undefined {
  const matches = courseOf(player, season).matches.filter(match => match.round === round),
    entrant = numberOf(season, role)
  return matches.find(({ sides }) => !sides.includes(entrant)) ?? matches[0]
}

function guessesOf(role: Role, { start }: Season): Guess[] {
  const kept = keptOf(role)
  if (kept.season !== start) Object.assign(kept, { season: start, guesses: [] })
  return kept.guesses
}

/** Decided matches pay who was right. */
function settleGuesses(player: Player, season: Season, role: Role) {
  for (const guess of guessesOf(role, season)) {
    const { winner } = toGuess(player, season, guess.round, role)!
    if (guess.isSettled || winner === undefined) continue
    guess.isSettled = true
    if (winner === guess.side) keptOf(role).won += 2 * STAKE.num
  }
}

/** Tells the player what has come of the season and of his guesses. */
function follow(player: Player) {
  const kept = keptOf(player.role)
  settleGuesses(player, seasonOf(player), player.role)
  if (kept.won) player.send(ChampionMsg.GUESS_PRIZE_REC, rewardOf(player, copper(kept.won)))
  kept.won = 0
  const [last] = kept.results
  if (!last || last.isTold) return
  last.isTold = true
  const { rank, round, win } = last
  player.send(ChampionMsg.MY_RESULTDATA_REC, { rank, round, win })
}

function sendGuess(player: Player) {
  const season = seasonOf(player),
    { round } = calendar(season.start, now()),
    match = toGuess(player, season, round),
    guesses = guessesOf(player.role, season),
    left = GUESS.times - guesses.length
  if (!match || match.winner !== undefined) return player.send(ChampionMsg.GUESS_POSTION_REC, { left })
  const [a, b] = teamsOf(player, season, match)
  player.send(ChampionMsg.GUESS_POSTION_REC, {
    match: matchOf(player, season, match),
    sides: [a, b],
    guess: guesses.find(guess => guess.round === round)?.side,
    left,
  })
}

function guess(player: Player, asked: number, side: MatchSide) {
  const season = seasonOf(player),
    { round } = calendar(season.start, now()),
    match = toGuess(player, season, round),
    guesses = guessesOf(player.role, season)
  if (!match || match.winner !== undefined || round !== asked) refuse(player, '本场比赛已结束')
  else if (guesses.some(guess => guess.round === round)) refuse(player, '本场比赛已竞猜')
  else if (guesses.length >= GUESS.times) refuse(player, '本赛季竞猜次数已用完')
  else if ([0, 1].includes(side) && pay(player, copper(STAKE.num))) guesses.push({ round, side, isSettled: false })
  sendGuess(player)
}

contest({
  title: '三界争霸排名奖励',
  due(player, paid) {
    seasonOf(player)
    return keptOf(player.role).results.findLast(({ over }) => over > paid)?.over
  },
  placeOf: ({ role }, due) => keptOf(role).results.find(({ over }) => over === due)!.rank + 1,
  tiers: samples.CHAMPION_PRIZE!,
  ms: DAY,
})

/** The championship of the arena's best: an hour a round, and a season a day. */
export const champion: Feature = {
  after: { answered: follow },

  shows: {
    [ChampionMsg.DATA_REC]: player => ({ data: calendar(seasonOf(player).start, now()) }),

    [ChampionMsg.MY_DATA_REC](player) {
      const season = seasonOf(player),
        { matches, ranking, points } = courseOf(player, season),
        entrant = numberOf(season, player.role),
        own = matches.filter(({ sides, winner }) => winner !== undefined && sides.includes(entrant))
      return {
        data: {
          joined: entrant >= 0,
          rank: ranking.indexOf(entrant),
          best: keptOf(player.role).best,
          points: points[entrant] ?? 0,
          admiredTimes: thumbsOf(player.role),
          records: own.toReversed().map(match => ({ ...matchOf(player, season, match), points: pointsFrom(match, entrant) })),
        },
      }
    },

    [ChampionMsg.MYGUESS_DATA_REC](player) {
      const season = seasonOf(player),
        list = guessesOf(player.role, season).map(({ round, side }) => ({
          ...matchOf(player, season, toGuess(player, season, round)!),
          guess: side,
          stake: STAKE,
        }))
      return { list: list.reverse() }
    },
  },

  answers: {
    [ChampionMsg.DATA_REQ]: player => player.tell(ChampionMsg.DATA_REC),

    /** The player's last match: who is out sees how that was. */
    [ChampionMsg.MY_POSTION_REQ](player) {
      const season = seasonOf(player),
        entrant = numberOf(season, player.role),
        match = courseOf(player, season).matches.findLast(({ sides }) => sides.includes(entrant))
      if (!match) return player.send(ChampionMsg.MY_POSTION_REC, {})
      const teams = teamsOf(player, season, match),
        own = match.sides.indexOf(entrant)
      player.send(ChampionMsg.MY_POSTION_REC, { side: teams[own], match: matchOf(player, season, match) })
      player.send(ChampionMsg.MY_POSTION_ENEMY_REC, { side: teams[1 - own] })
    },

    [ChampionMsg.GUESS_POSTION_REQ]: sendGuess,
    [ChampionMsg.GUESS_REQ]: (player, { round, side }) => guess(player, round, side),

    [ChampionMsg.FIGHT_GROUP_REQ](player, { group }) {
      const season = seasonOf(player),
        matches = courseOf(player, season).matches.filter(match => match.round > 6 && match.group === group)
      player.send(ChampionMsg.FIGHT_GROUP_REC, { group, list: matches.map(match => matchOf(player, season, match)) })
    },
    [ChampionMsg.FIGHT_MYGROUP_REQ](player) {
      const season = seasonOf(player),
        entrant = numberOf(season, player.role),
        match = courseOf(player, season).matches.find(({ round, sides }) => round === 7 && sides.includes(entrant))
      player.send(ChampionMsg.FIGHT_MYGROUP_REC, { group: match?.group ?? -1 })
    },

    [RankMsg.CHAMPION_RANK_REQ](player, { limit }) {
      const season = seasonOf(player),
        { ranking, points } = courseOf(player, season)
      sendBoard(player, RankMsg.CHAMPION_RANK_REC, {
        list: ranking
          .slice(0, limit)
          .map(entrant => ({ owner: summaryOf(find(player, season.entrants[entrant].idHex)!), value: points[entrant] })),
        myRank: ranking.indexOf(numberOf(season, player.role)),
      })
    },
    [ChampionMsg.THUMB_REQ]: (player, { index }) => admire(player, RankMsg.CHAMPION_RANK_REC, index),
  },

  commands: {
    竞技: {
      champion: {
        name: '争霸',
        desc: '三界争霸现在开始，玩家也参加；每过一小时进行一个回合',
        run: player => begin(player, now(), player.role),
      },
    },
  },
}
