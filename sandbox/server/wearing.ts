import type { HeroRecord, ItemRecord, Slot } from '../../src/protocol'
import { itemsOf, putBack, takeOut } from './bag'
import { find } from './hero'
import type { Player } from './Player'

/** What heroes wear in numbered slots: where a hero has it, what opens a slot, and what fits into it. */
interface Kind {
  type: number
  worn(hero: HeroRecord): Record<number, ItemRecord>
  isOpen(hero: HeroRecord, pos: number, player: Player): boolean
  fits(tid: number, pos: number): boolean
}

/** How heroes put on and take off what is of a kind; each answers what its reply tells, or nothing where the rules forbid it. */
export const wearing = ({ type, worn, isOpen, fits }: Kind) => ({
  /** Puts on something of the bag. What was in the slot lies there afterwards. */
  putOn<T extends ItemRecord>(player: Player, { heroIdHex, pos }: Slot, idHex: string): (Slot & { item: T }) | undefined {
    const hero = find(player, heroIdHex),
      tid = itemsOf(player.role, type).find(({ _idHex }) => _idHex === idHex)?.tid
    if (!hero || !tid || !isOpen(hero, pos, player) || !fits(tid, pos)) return
    const slots = worn(hero),
      item = takeOut<T>(player, type, idHex)!
    if (slots[pos]) putBack(player, type, slots[pos])
    slots[pos] = item
    return { heroIdHex, pos, item }
  },

  takeOff(player: Player, { heroIdHex, pos }: Slot): Slot | undefined {
    const hero = find(player, heroIdHex),
      item = hero && worn(hero)[pos]
    if (!item) return
    delete worn(hero)[pos]
    putBack(player, type, item)
    return { heroIdHex, pos }
  },

  /** Something of this kind by its id: in the bag or, with a hero, in that slot. */
  locate<T extends ItemRecord>(player: Player, idHex: string, { heroIdHex, pos }: Partial<Slot>): T | undefined {
    const hero = heroIdHex && find(player, heroIdHex),
      items = hero ? [worn(hero)[pos!]] : heroIdHex ? [] : itemsOf(player.role, type)
    return items.find(item => item?._idHex === idHex) as T | undefined
  },
})

/** Only a worn item is told with its slot. */
export const slotOf = ({ heroIdHex, pos }: Partial<Slot>): Partial<Slot> => (heroIdHex ? { heroIdHex, pos } : {})
