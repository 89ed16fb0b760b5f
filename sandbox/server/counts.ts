import { FuncId } from '../../src/protocol/FuncId'
import { Kind } from '../templates/kinds'
import { missionOf } from './adventure'
import { now } from './clock'
import { passedOf } from './floors'
import { heroesOf, rowOf } from './hero'
import { cpOf } from './people'
import { midnight } from './periods'
import type { Feature, Player } from './Player'
import { keep, type Role } from './Store'

/** What has happened on each day, by its midnight, of each kind. */
const sumsOf = keep('counts', () => ({}) as Record<number, Record<number, number>>)

const stars = (role: Role, least: number) => heroesOf(role).filter(hero => rowOf(hero)?.star >= least).length

/** What is no sum: it is true now, whenever it has come about. */
const states: { [K in number]?: (role: Role) => number } = {
  [Kind.LEVEL]: role => role.level,
  [Kind.HEROES]: role => heroesOf(role).length,
  [Kind.STAGE]: missionOf,
  [Kind.TOWER]: role => passedOf(role, FuncId.TOWER),
  [Kind.RACE1]: role => passedOf(role, FuncId.TOWER_REN),
  [Kind.RACE2]: role => passedOf(role, FuncId.TOWER_XIAN),
  [Kind.RACE3]: role => passedOf(role, FuncId.TOWER_YAO),
  [Kind.RACE4]: role => passedOf(role, FuncId.TOWER_SHEN),
  [Kind.RACE5]: role => passedOf(role, FuncId.TOWER_MO),
  [Kind.HERO5]: role => stars(role, 5),
  [Kind.HERO10]: role => stars(role, 10),
  [Kind.POWER]: cpOf,
}

/** How far a role is in what a kind counts, since the day of a moment. */
export function countOf(role: Role, kind: number, since = 0): number {
  if (states[kind]) return states[kind](role)
  return Object.entries(sumsOf(role)[kind] ?? {}).reduce((sum, [day, num]) => (Number(day) >= midnight(since) ? sum + num : sum), 0)
}

function add(role: Role, kind: number, num: number) {
  const days = (sumsOf(role)[kind] ??= {}),
    day = midnight(now())
  days[day] = (days[day] ?? 0) + num
}

/** Today counts once. */
const countDay = (role: Role, kind: number) => sumsOf(role)[kind]?.[midnight(now())] || add(role, kind, 1)
const countLogin = ({ role }: Player) => countDay(role, Kind.LOGIN)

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
  },
}
