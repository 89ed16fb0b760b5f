import { EliteCallMsg, LimitEliteCallMsg, type RecruitResult } from '../../../src/protocol'
import { FuncId } from '../../../src/protocol/FuncId'
import { calls as tables } from '../../templates/events/calls'
import { recruit } from '../../templates/recruit'
import { rowOf } from '../../templates/rows'
import { gain, hasRoom, NO_ROOM, pay } from '../bag/bag'
import { runOf } from '../offer/calendar'
import { isFreeFrom, now } from '../clock'
import { heroesOf } from '../hero/hero'
import { GONE, quests } from '../offer/offers'
import { type During, keepDuring } from '../offer/periods'
import type { Feature, Player } from '../Player'
import { drawFrom } from '../recruit/recruit'
import type { Role } from '../Store'
import { refuse } from '../system'

const elite = runOf(FuncId.ELITE_CALL),
  limited = runOf(FuncId.LIMIT_HERO_CALL)

/** The kind of draws from which calls take their heroes, and the group in which theirs is likelier. */
const ADVANCED = 5,
  RARE = 5
const HOUR = 3600_000

/** The hero whom calls bring more often, by so much, and for certain once in `sure` calls. */
interface Featured {
  heroId: number
  power: number
  sure: number
  freeHours: number
}

/** Counts and answers the calls of an event. */
function calling(feature: string, during: During, types: typeof tables.ELITECALL_TYPE, featured: (role: Role) => Featured | undefined) {
  /** `waited`: calls since the hero came for certain. */
  const keptOf = keepDuring(feature, during, () => ({ times: 0, waited: 0, freeTime: 0 }))
  function draw(role: Role, { heroId, power, sure }: Featured): number {
    const kept = keptOf(role),
      pool = recruit.RECRUIT_GROUP.map(row => (row.heroId === heroId && row.group === RARE ? { ...row, power: row.power + power } : row))
    kept.times++
    kept.waited = (kept.waited + 1) % sure
    return kept.waited ? drawFrom(rowOf('RECRUIT', ADVANCED)!.groups, pool).heroId : heroId
  }
  return {
    timesOf: (role: Role) => keptOf(role).times,
    stateOf(role: Role) {
      const { times, waited, freeTime } = keptOf(role)
      return { times, left: (featured(role)?.sure ?? 0) - waited, freeTime: freeTime > now() ? freeTime : 0 }
    },
    /** Answers nothing when the player can't pay, or nobody is called now. */
    call(player: Player, type: number): RecruitResult | undefined {
      const { role } = player,
        hero = featured(role),
        row = types.find(({ id }) => id === type)
      if (!hero || !row) return void refuse(player, GONE)
      if (!hasRoom(role)) return void refuse(player, NO_ROOM)
      const kept = keptOf(role)
      if (row.times === 1 && isFreeFrom(kept.freeTime)) kept.freeTime = now() + hero.freeHours * HOUR
      else if (!pay(player, row.cost)) return
      const heroes = Array.from({ length: row.times }, () => draw(role, hero))
      gain(player, heroes.map(tid => `1:${tid}:1`).join('#'))
      player.changed('recruited', { heroes })
      return { type, heroes, items: '' }
    },
  }
}

/** Whom the player has chosen in this run. */
const chosenOf = keepDuring('eliteHero', elite, () => ({ heroId: 0 }))
/** From whom he chooses; the first one stands in until he has. */
const candidates = (role: Role) =>
  (rowOf('ELITECALL_BASE', elite(role)?.id)?.heroes ?? '')
    .split('#')
    .filter(Boolean)
    .map(entry => entry.split(':').map(Number))

const eliteCalls = calling('eliteCall', elite, tables.ELITECALL_TYPE, role => {
    const list = candidates(role),
      [heroId, power] = list.find(([id]) => id === chosenOf(role).heroId) ?? list[0] ?? []
    return heroId ? { ...rowOf('ELITECALL_BASE', elite(role)!.id)!, heroId, power } : undefined
  }),
  limitedCalls = calling('limitEliteCall', limited, tables.LIMITELITECALLTYPE, role => rowOf('LIMITELITECALLBASE', limited(role)?.id))

const bestOf = keepDuring('limitStars', limited, () => ({ stars: 0 }))
/** The most stars that a hero of the limited line has had in this run. */
function starsOf(role: Role): number {
  const featured = rowOf('LIMITELITECALLBASE', limited(role)?.id)?.heroId,
    line = rowOf('HERO', featured)?.protoId,
    best = bestOf(role)
  for (const { tid } of heroesOf(role)) {
    const { protoId, star } = rowOf('HERO', tid)!
    if (protoId === line) best.stars = Math.max(best.stars, star)
  }
  return best.stars
}

/** The milestones of an event, each while a run names its group. */
const stepsOf = (rows: typeof tables.ELITECALL_PRIZE, base: 'ELITECALL_BASE' | 'LIMITELITECALLBASE', during: During) =>
  rows.map(({ id, times, rwd, group }) => ({
    id,
    kind: 0,
    num: times,
    rwd,
    during: (role: Role) => (rowOf(base, during(role)?.id)?.prizeGroup === group ? during(role) : undefined),
  }))

/** Calls for a chosen hero, and for that of the event. */
export const calls: Feature[] = [
  quests({
    funcId: FuncId.ELITE_CALL,
    data: EliteCallMsg.DATA_REC,
    claim: EliteCallMsg.TIMES_PRIZE_REQ,
    rows: stepsOf(tables.ELITECALL_PRIZE, 'ELITECALL_BASE', elite),
    during: elite,
    num: ({ role }) => eliteCalls.timesOf(role),
  }),
  quests({
    funcId: FuncId.LIMIT_HERO_CALL,
    data: LimitEliteCallMsg.DATA_REC,
    claim: LimitEliteCallMsg.TIMES_PRIZE_REQ,
    rows: [...tables.LIMITELITECALLTASK, ...stepsOf(tables.LIMITELITECALLPRIZE, 'LIMITELITECALLBASE', limited)],
    during: limited,
    num: ({ role }, { id }) => (tables.LIMITELITECALLTASK.some(task => task.id === id) ? starsOf(role) : limitedCalls.timesOf(role)),
  }),
  {
    funcId: FuncId.ELITE_CALL,
    shows: { [EliteCallMsg.DATA_REC]: ({ role }) => ({ ...eliteCalls.stateOf(role), heroId: chosenOf(role).heroId }) },
    answers: {
      [EliteCallMsg.HERO_REQ](player, { heroId }) {
        if (!elite(player.role)) refuse(player, GONE)
        else if (candidates(player.role).some(([id]) => id === heroId)) chosenOf(player.role).heroId = heroId
      },
      [EliteCallMsg.CALL_REQ](player, { type }) {
        const result = eliteCalls.call(player, type)
        if (result) player.send(EliteCallMsg.CALL_REC, { result })
      },
    },
  },
  {
    funcId: FuncId.LIMIT_HERO_CALL,
    shows: { [LimitEliteCallMsg.DATA_REC]: ({ role }) => limitedCalls.stateOf(role) },
    answers: {
      [LimitEliteCallMsg.CALL_REQ](player, { type }) {
        const result = limitedCalls.call(player, type)
        if (result) player.send(LimitEliteCallMsg.CALL_REC, { result })
      },
    },
  },
]
