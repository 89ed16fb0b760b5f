import { FuncId } from '../../../src/protocol/FuncId'
import { Kind } from '../../templates/kinds'
import { missionOf } from '../trial/adventure'
import { now } from '../clock'
import { passedOf } from '../trial/floors'
import { heroesOf, rowOf } from '../hero/hero'
import { cpOf } from '../people'
import { midnight } from '../offer/periods'
import type { Feature, Player } from '../Player'
import { keep, type Role } from '../Store'
import { refuse } from '../system'

/** What has happened on each day, by its midnight, of each kind. */
const sumsOf = keep('counts', () => ({}) as Record<number, Record<number, number>>)

const stars = (role: Role, least: number) => heroesOf(role).filter(hero => rowOf(hero)?.star >= least).length

/** The most that a role has ever had of what can become less again. */
const bestOf = keep('bests', () => ({}) as Record<number, number>)
const best = (kind: Kind, count: (role: Role) => number) => (role: Role) => {
  const bests = bestOf(role)
  bests[kind] = Math.max(bests[kind] ?? 0, count(role))
  return bests[kind]
}

/** What is no sum: it is true now, whenever it has come about. */
const states: { [K in number]?: (role: Role) => number } = {
  [Kind.LEVEL]: role => role.level,
  [Kind.HEROES]: best(Kind.HEROES, role => heroesOf(role).length),
  [Kind.STAGE]: missionOf,
  [Kind.TOWER]: role => passedOf(role, FuncId.TOWER),
  [Kind.RACE1]: role => passedOf(role, FuncId.TOWER_REN),
  [Kind.RACE2]: role => passedOf(role, FuncId.TOWER_XIAN),
  [Kind.RACE3]: role => passedOf(role, FuncId.TOWER_YAO),
  [Kind.RACE4]: role => passedOf(role, FuncId.TOWER_SHEN),
  [Kind.RACE5]: role => passedOf(role, FuncId.TOWER_MO),
  [Kind.HERO5]: best(Kind.HERO5, role => stars(role, 5)),
  [Kind.HERO10]: best(Kind.HERO10, role => stars(role, 10)),
  [Kind.POWER]: best(Kind.POWER, cpOf),
}

/** What victories count for, and sweeps, by their function. */
const floors: { [F in number]?: Kind } = {
  [FuncId.TOWER_REN]: Kind.FLOOR,
  [FuncId.TOWER_XIAN]: Kind.FLOOR,
  [FuncId.TOWER_YAO]: Kind.FLOOR,
  [FuncId.TOWER_SHEN]: Kind.FLOOR,
  [FuncId.TOWER_MO]: Kind.FLOOR,
  [FuncId.TOWER]: Kind.FLOOR,
  [FuncId.DAILY_FB_T1]: Kind.DAILY_FB,
  [FuncId.DAILY_FB_T2]: Kind.DAILY_FB,
  [FuncId.DAILY_FB_T3]: Kind.DAILY_FB,
  [FuncId.DAILY_FB_T4]: Kind.DAILY_FB,
  [FuncId.DAILY_FB_T5]: Kind.DAILY_FB,
  [FuncId.EXPEDITION]: Kind.EXPEDITION,
  [FuncId.ENDLESS]: Kind.ENDLESS,
}

/** How far a role is in what a kind counts, since the day of a moment. Testers add to any kind, also to states. */
export function countOf(role: Role, kind: number, since = 0): number {
  const from = midnight(since),
    days = sumsOf(role)[kind]
  let sum = states[kind]?.(role) ?? 0
  for (const day in days) if (Number(day) >= from) sum += days[day]
  return sum
}

function add(role: Role, kind: number, num: number) {
  const days = (sumsOf(role)[kind] ??= {}),
    day = midnight(now())
  days[day] = (days[day] ?? 0) + num
}

/** Today counts once. */
const countDay = (role: Role, kind: number) => sumsOf(role)[kind]?.[midnight(now())] || add(role, kind, 1)
const countLogin = ({ role }: Player) => countDay(role, Kind.LOGIN)

const countFloor = ({ role }: Player, { funcId }: { funcId: number }) => {
  const kind = floors[funcId]
  if (kind) add(role, kind, 1)
}

/**
 * Counts what tasks ask for. It reads other features, which never import it: they say `changed('counted', …)`,
 * or it hears what they tell others anyway.
 */
export const counts: Feature = {
  enter: countLogin,
  after: {
    answered: countLogin,
    counted({ role }, { kind, num }) {
      add(role, kind, num)
      if (kind === Kind.YUAN) countDay(role, Kind.PAY_DAY)
    },
    forged: ({ role }, num) => add(role, Kind.FORGE, num),
    reforged: ({ role }) => add(role, Kind.REFORGE, 1),
    recruited: ({ role }, { heroes }) => add(role, Kind.RECRUIT, heroes.length),
    cleared: countFloor,
    swept: countFloor,
  },

  commands: {
    福利: {
      count: {
        name: '计数',
        desc: `任务的计数，如 ${Kind.QUICK} 快速作战，${Kind.TOWER} 玲珑塔层数，${Kind.YUAN} 充值`,
        params: ['类型', '次数'],
        run(player, [id, num]) {
          const kind = Object.values(Kind).find(kind => kind === Number(id))
          if (!kind) return refuse(player, '没有这种计数')
          player.changed('counted', { kind, num: Number(num) || 1 })
        },
      },
    },
  },
}
