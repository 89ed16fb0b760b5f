import { rowOf } from '../../templates/rows'
import { keep, type Role } from '../Store'

/** Stars of a constellation. */
const STARS = 10

/** How many stars a role has lit, by professions. */
const keptOf = keep('palaceStars', () => ({ lights: {} as Record<number, number> }))
export const lightsOf = (role: Role) => keptOf(role).lights

/** What the lit stars of a profession give, as texts of the tables. */
export const starAttrs = (role: Role, job: number): string[] =>
  Array.from({ length: lightsOf(role)[job] ?? 0 }, (_, i) => {
    const { attr } = rowOf('PALACE_STAR_BASE_CONF', job * 1000 + 1 + Math.floor(i / STARS))!
    return attr.split('#')[i % STARS]
  })
