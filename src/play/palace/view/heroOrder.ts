import { type GuestEntry, isFallen } from '../../trial/GuestPositionMan'

/** What counts first in a list of the team's heroes: the higher value stands before. */
type Key = (hero: GuestEntry) => number

const hired: Key = ({ hire }) => hire,
  fallen: Key = hero => +isFallen(hero),
  star: Key = ({ heroData }) => heroData.baseTpl.star,
  others: Key[] = [
    ({ heroData }) => heroData.level,
    ({ heroData }) => heroData.baseTpl.camp,
    ({ heroData }) => -heroData.baseTpl.job,
    ({ heroData }) => -heroData.baseTpl.id,
  ]

/** Where a stone is used, whoever has fallen stands first; at a spring and a temple only among heroes of as many stars. */
export const heroOrders = { stone: [hired, fallen, star, ...others], spring: [hired, star, fallen, ...others] }

export function compareBy(keys: Key[]) {
  return (a: GuestEntry, b: GuestEntry): number => {
    const key = keys.find(key => key(a) !== key(b))
    return key ? key(b) - key(a) : 0
  }
}
