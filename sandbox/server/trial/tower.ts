/*
 * Runs one main tower and five camp towers as modes of the shared floor code. New floors cost no
 * try, while fighting on a cleared floor takes one from the main tower's pool or from the pool
 * that the camp towers share. Each victory that counts is offered to the floor records, but only a
 * new height moves the player up and stamps the time that the ranking shows. The camp towers also
 * have opening days, a daily limit on new floors and demands on the line-up.
 */
import { type HeroRecord, ItemType, RaceTowerMsg, type RankEntry, type RankReply, TowerMsg } from '../../../src/protocol'
import { FuncId } from '../../../src/protocol/FuncId'
import { GlobalId } from '../../../src/protocol/GlobalId'
import { samples } from '../../templates'
import { globalNumber, rowOf } from '../../templates/rows'
import { missionOf } from './adventure'
import { itemsOf } from '../bag/bag'
import { now } from '../clock'
import { type Floor, fightFloor, type Mode, mode, playTimesOf, sweepFloor } from './floors'
import { find, ranking, type Somebody } from '../people'
import { midnight, weekday } from '../offer/periods'
import type { Feature, Player } from '../Player'
import { lineUpOf } from '../hero/lineUps'
import { keep, keepDaily, type Role } from '../Store'
import { reward } from '../system'
import { heightOf, noteRecord, recordsOf, type TowerType, towerTables } from './towerRecords'

const MINUTE = 60_000

/**
 * races is indexed by type − 1, but clearTimes by type itself, with 0 for the main tower.
 */
const keptOf = keep('tower', () => ({ passed: 0, races: [0, 0, 0, 0, 0], tgRwds: [] as number[], clearTimes: [] as number[] }))
const todayOf = keepDaily('raceTowers', () => ({ passed: 0 }))

/** The first victory brings both rewards. */
function floorOf(type: TowerType, floor: number): Floor | undefined {
  const row = rowOf(towerTables[type], floor)
  return row && { battleId: row.battleId, name: `第${floor}层守军`, firstRwd: `${row.firstRwd}#${row.rwd}`, rwd: row.rwd }
}

const SOLD_OUT = '今日已无购买次数'

const summit = mode({
  id: FuncId.TOWER,
  pool: FuncId.TOWER,
  soldOut: SOLD_OUT,
  rowOf: floor => floorOf(0, floor),
  passed: role => keptOf(role).passed,
  setPassed: (role, floor) => (keptOf(role).passed = floor),
  win(role, floor, play) {
    noteRecord(role, 0, floor, play)
    // Repeated floors may set a record, yet must not lower passed or renew the time of the climb.
    if (floor > keptOf(role).passed) rise(role, 0, floor)
  },
  takesTry: (role, floor) => floor <= keptOf(role).passed,
  answer: result => [TowerMsg.BATTLE_RESULT_REC, result],
})

/** Those of the camps, by type − 1. */
const races = ([1, 2, 3, 4, 5] as const).map(
  (type, i): Mode =>
    mode({
      id: FuncId.TOWER_TOTAL + type,
      pool: FuncId.TOWER_TOTAL,
      soldOut: SOLD_OUT,
      rowOf: floor => floorOf(type, floor),
      passed: role => keptOf(role).races[i],
      setPassed: (role, floor) => (keptOf(role).races[i] = floor),
      win(role, floor, play) {
        noteRecord(role, type, floor, play)
        // Leaving here keeps repeats out of the daily count as well.
        if (floor <= keptOf(role).races[i]) return
        rise(role, type, floor)
        // Counted for the day on which the fight began, so one that runs past midnight doesn't use
        // up the new day's limit.
        todayOf(role, play.startTime).passed++
      },
      closed: () => closedBy(type),
      takesTry: (role, floor) => floor <= keptOf(role).races[i],
      refusal: (role, floor) => refusalOf(role, type, floor),
      answer: result => [RaceTowerMsg.BATTLE_RESULT_REC, result],
    }),
)

/**
 * Callers must have checked that the floor is higher than before, since the value is overwritten
 * without a comparison.
 */
function rise(role: Role, type: number, floor: number) {
  const kept = keptOf(role)
  if (type) kept.races[type - 1] = floor
  else kept.passed = floor
  kept.clearTimes[type] = now()
}

/** Who has climbed highest in a tower. The invented are as far in those of the camps as their level lets them, and came there yesterday. */
export function climbers(player: Player, limit: number, type: number): RankReply {
  const floors = (who: Somebody) => ('fighters' in who ? heightOf(who, type) : type ? keptOf(who).races[type - 1] : keptOf(who).passed),
    { list, my, myRank } = ranking(floors, player, limit),
    timed = (entry: RankEntry) => {
      const who = find(player, entry.owner._idHex)!
      // A height of 60 gives 420 minutes before midnight, which is 17:00 of the day before. Higher
      // climbers thus came earlier.
      return { ...entry, time: 'fighters' in who ? midnight(now()) - entry.value * 7 * MINUTE : keptOf(who).clearTimes[type] }
    }
  return { list: list.map(timed), my: my && timed(my), myRank }
}

/** Each tower of a camp has days of its own, and the weekend. */
function closedBy(type: number): string {
  // An openWeek of "1#4" gives the days 1, 4, 6 and 7. They are compared as strings, and weekday()
  // is raised by one to match.
  const days = [...samples.RACE_TOWER_BASE![type - 1].openWeek.split('#'), '6', '7']
  return days.includes(`${weekday() + 1}`) ? '' : `只有周${days.join('/')}开启`
}

/**
 * Answers the first reason that applies: progress in the main story, then the daily limit, then
 * the heroes. fightFloor asks for every floor, so a used-up limit also stops fights on cleared
 * ones. The floor's row must exist, which fightFloor has checked before.
 */
function refusalOf(role: Role, type: 1 | 2 | 3 | 4 | 5, floor: number): string {
  const { limitLevel } = samples.RACE_TOWER_BASE![type - 1],
    most = globalNumber(GlobalId.RACE_FLOORS),
    { heroNum } = rowOf(`RACE_TOWER_TYPE_${type}`, floor)!,
    { grids } = lineUpOf(role, FuncId.TOWER_TOTAL + type),
    heroes = itemsOf(role, ItemType.HERO) as HeroRecord[],
    fitting = heroes.filter(({ _idHex, tid }) => grids.some(grid => grid._idHex === _idHex) && rowOf('HERO', tid)!.camp === type)
  if (missionOf(role) < limitLevel) return `主线剧情${limitLevel}层开启`
  if (todayOf(role).passed >= most) return `每天最多只能通关${most}关`
  return fitting.length < heroNum ? `至少需要上阵${heroNum}个种族英雄` : ''
}

/** The tower and the towers of the five camps. */
export const tower: Feature = {
  shows: {
    [TowerMsg.DATA_REC]({ role }) {
      const { passed, tgRwds } = keptOf(role)
      return { data: { passed, tgRwds, playTimes: playTimesOf(role, FuncId.TOWER) } }
    },
    [RaceTowerMsg.DATA_REC]: ({ role }) => ({
      data: { passed: keptOf(role).races, passedToday: todayOf(role).passed, playTimes: playTimesOf(role, FuncId.TOWER_TOTAL) },
    }),
  },
  answers: {
    [TowerMsg.DATA_REQ]: player => player.tell(TowerMsg.DATA_REC),
    [TowerMsg.BATTLE_REQ]: (player, { combatNum, mop }) => (mop ? sweepFloor : fightFloor)(player, summit, combatNum),
    [RaceTowerMsg.BATTLE_REQ](player, { combatNum, mop, type }) {
      // The type in these requests counts from 0 and is used as an index into races; an unknown
      // one is ignored.
      if (races[type]) (mop ? sweepFloor : fightFloor)(player, races[type], combatNum)
    },
    [TowerMsg.RECORD_REQ]: (player, { combatNumBeg, combatNumEnd }) =>
      player.send(TowerMsg.RECORD_REC, { recordList: recordsOf(player, 0, combatNumBeg, combatNumEnd) }),
    // The record tables have the main tower at 0, so the request's type is moved up by one: 0 asks
    // for RACE_TOWER_TYPE_1.
    [RaceTowerMsg.RECORD_REQ]: (player, { combatNumBeg, combatNumEnd, type }) =>
      races[type] && player.send(RaceTowerMsg.RECORD_REC, { type, recordList: recordsOf(player, type + 1, combatNumBeg, combatNumEnd) }),
    [TowerMsg.GET_TG_RWD_REQ](player, { id }) {
      const { passed, tgRwds } = keptOf(player.role),
        row = rowOf('TOWER_TG_RWD', id)
      // The row's id doubles as the number of floors needed, so reward 30 wants 30 floors cleared.
      if (!row || passed < id || tgRwds.includes(id)) return
      // This is the kept array itself, so pushing stores the claim, and a second request for the
      // same id stops above.
      tgRwds.push(id)
      reward(player, row.rwd)
      player.send(TowerMsg.GET_TG_RWD_REC, { id })
    },
  },
}
