import type { HeroRecord, ItemRecord, Slot } from '../../../src/protocol'
import { itemsOf, putBack, takeOut } from './bag'
import { find } from '../hero/hero'
import type { Player } from '../Player'

/** What heroes wear in numbered slots of a kind. */
interface Kind<T> {
  type: number
  /** Where a hero has it. */
  worn(hero: HeroRecord): Record<number, T>
  isOpen(hero: HeroRecord, pos: number, player: Player): boolean
  fits(tid: number, pos: number): boolean
  /** The replies. */
  on(player: Player, slot: Slot, item: T): void
  off(player: Player, slot: Slot): void
}

/** How heroes put on and take off what is of a kind, and where it is. What the rules forbid changes nothing. */
export function wearing<T extends ItemRecord>({ type, worn, isOpen, fits, on, off }: Kind<T>) {
  const wornAt = (hero: HeroRecord, pos?: number): T | undefined => worn(hero)[pos!]
  return {
    /** Puts on something of the bag. What was in the slot lies there afterwards. */
    putOn(player: Player, { heroIdHex, pos }: Slot, idHex: string) {
      const hero = find(player, heroIdHex),
        tid = itemsOf(player.role, type).find(({ _idHex }) => _idHex === idHex)?.tid
      if (!hero || !tid || !isOpen(hero, pos, player) || !fits(tid, pos)) return
      const slots = worn(hero),
        item = takeOut<T>(player, type, idHex)!
      if (slots[pos]) putBack(player, type, slots[pos])
      slots[pos] = item
      on(player, { heroIdHex, pos }, item)
      player.changed('heroes')
    },

    takeOff(player: Player, { heroIdHex, pos }: Slot) {
      const hero = find(player, heroIdHex),
        item = hero && wornAt(hero, pos)
      if (!item) return
      delete worn(hero)[pos]
      putBack(player, type, item)
      off(player, { heroIdHex, pos })
      player.changed('heroes')
    },

    /** Something by its id: in the bag or, with a hero, in that slot. */
    locate(player: Player, idHex: string, { heroIdHex, pos }: Partial<Slot>): T | undefined {
      const hero = heroIdHex && find(player, heroIdHex),
        items = hero ? [wornAt(hero, pos)] : heroIdHex ? [] : (itemsOf(player.role, type) as T[])
      return items.find(item => item?._idHex === idHex)
    },
  }
}

/** Only a worn item is told with its slot. */
export const slotOf = ({ heroIdHex, pos }: Partial<Slot>): Partial<Slot> => (heroIdHex ? { heroIdHex, pos } : {})
