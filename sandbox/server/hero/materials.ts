import { type HeroRecord, ItemType, type Materials } from '../../../src/protocol'
import type { Row } from '../../../src/protocol/tables'
import { hero as tables } from '../../templates/hero'
import { isCount, itemsOf, spend } from '../bag/bag'
import { dismiss, find, heldBy, refund, rowOf } from './hero'
import type { Player } from '../Player'
import { refuse } from '../system'

interface Units {
  /** The place of the entry in which they stand for heroes. */
  index: number
  _idHex: string
  num: number
}
interface Offer {
  heroes: HeroRecord[]
  units: Units[]
}

const heroRows = new Map(tables.HERO.map(row => [row.id, row as Row<'HERO'>]))

/**
 * What a player puts in for the heroes that a cost asks for: nothing, unless each entry is filled exactly, by different heroes and units
 * that fit, and nothing holds any of them. He hears what is wrong.
 */
export function readOffer(player: Player, cost: string, options: Materials[], units: Units[] = [], target?: HeroRecord): Offer | undefined {
  const entries = cost.split('#').flatMap((entry, index) => {
      const [type, limit, num] = entry.split(':').map(Number)
      return type === ItemType.HERO ? { index, limit, num } : []
    }),
    offers = entries.map(({ limit }, i) => (options[i]?.limit === limit ? options[i]._idHexList.map(idHex => find(player, idHex)) : [])),
    heroes = offers.flat().filter(hero => !!hero),
    held = heroes.map(hero => heldBy(player, hero)).find(Boolean),
    isFull = entries.every(({ index, limit, num }, i) => {
      const wanted = heroRows.get(limit)!,
        standing = units.filter(unit => unit.index === index)
      return (
        offers[i].length + standing.reduce((sum, unit) => sum + unit.num, 0) === num &&
        offers[i].every(hero => hero && hero !== target && isWanted(wanted, hero)) &&
        standing.every(unit => isCount(unit.num) && standsFor(player, wanted, unit))
      )
    })
  const isClean = new Set(heroes).size === heroes.length && units.every(({ index }) => entries.some(entry => entry.index === index))
  if (!held && isFull && isClean && isThere(player, units)) return { heroes, units }
  refuse(player, held ?? '请选满所需的英雄')
}

/** Uses up what was put in. All that the heroes had cost comes back. */
export function takeOffer(player: Player, { heroes, units }: Offer) {
  for (const { _idHex, num } of units) spend(player, ItemType.PROP, _idHex, num)
  refund(player, heroes)
  if (heroes.length) dismiss(player, heroes)
}

function isWanted(wanted: Row<'HERO'>, hero: HeroRecord): boolean {
  const { star, camp } = rowOf(hero)
  return wanted.protoId ? hero.tid === wanted.id : star === wanted.star && (!wanted.camp || camp === wanted.camp)
}

function standsFor({ role }: Player, wanted: Row<'HERO'>, { _idHex }: Units): boolean {
  const tid = itemsOf(role, ItemType.PROP).find(prop => prop._idHex === _idHex)?.tid,
    row = tables.UPSTARPROP.find(({ id }) => id === tid)
  return !!row && !wanted.protoId && row.star === wanted.star && (!row.camp || !wanted.camp || row.camp === wanted.camp)
}

/** Nobody has more units to give than he owns. */
function isThere({ role }: Player, units: Units[]): boolean {
  return itemsOf(role, ItemType.PROP).every(
    ({ _idHex, num }) => units.reduce((sum, unit) => sum + (unit._idHex === _idHex ? unit.num : 0), 0) <= num,
  )
}
