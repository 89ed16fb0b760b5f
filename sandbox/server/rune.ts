/*
 * Answers requests to wear, take off and take apart runes. Wearing is left to a shared helper,
 * which gets the rules and messages for runes as callbacks and returns the functions used here.
 * Taking apart finds the rune, checks it, discards it and then pays for it.
 */
import { HeroMsg, ItemType } from '../../src/protocol'
import { GlobalId } from '../../src/protocol/GlobalId'
import { rowOf } from '../templates/rows'
import { discard } from './bag'
import { rowOf as heroRowOf } from './hero'
import type { Feature } from './Player'
import { reward } from './system'
import { wearing } from './wearing'

/** The plain rune that breaks through; those above it have levels. */
const LAST_PLAIN = 5
const globalOf = (id: number) => rowOf('GLOBAL', id)!.value

const { putOn, takeOff, locate } = wearing({
  type: ItemType.RUNE,
  worn: hero => hero.rune.map,
  // Place 1 opens by the hero's level and place 2 by his stars, with both limits read from the
  // GLOBAL table. Any other place stays shut.
  isOpen: (hero, pos) =>
    pos === 1
      ? hero.level >= Number(globalOf(GlobalId.RUNE_LEVEL))
      : pos === 2 && heroRowOf(hero).star >= Number(globalOf(GlobalId.RUNE_STAR)),
  fits: tid => !rowOf('RUNE', tid)!.isFood,
  on: (player, slot, rune) => player.send(HeroMsg.RUNE_ON_REC, { ...slot, rune }),
  off: (player, slot) => player.send(HeroMsg.RUNE_OFF_REC, slot),
})

/** Runes are worn, raised and taken apart. What the rules forbid changes nothing. */
export const rune: Feature = {
  answers: {
    [HeroMsg.RUNE_ON_REQ]: (player, { runeIdHex, ...slot }) => putOn(player, slot, runeIdHex),
    [HeroMsg.RUNE_OFF_REQ]: takeOff,

    [HeroMsg.RUNE_DECOMPOSE_REQ](player, { runeIdHex }) {
      const item = locate(player, runeIdHex, {}),
        row = rowOf('RUNE', item?.tid)
      // Returns before the discard, so food and runes with an id above 5 are neither lost nor paid
      // for.
      if (!item || !row || row.isFood || row.id > LAST_PLAIN) return
      discard(player, ItemType.RUNE, [item])
      reward(player, row.decomposeItem)
    },
  },
}
