/*
 * Lets heroes wear fairies, raises a fairy's level, and turns fairies or their fragments into
 * rewards. `wearing` gets the rules for slots and the messages to send, and gives back the
 * handlers for putting on and taking off, as well as `locate`, which the other requests use to
 * find a fairy. A fairy's level is part of its tid, so levelling up means moving to another table
 * row.
 */
import { HeroMsg, ItemType } from '../../../src/protocol'
import { fairy as tables } from '../../templates/fairy'
import { rowOf } from '../../templates/rows'
import { discard, isCount, itemsOf, pay, spend, times } from './bag'
import { rowOf as heroRowOf } from '../hero/hero'
import type { Feature } from '../Player'
import { reward } from '../system'
import { slotOf, wearing } from './wearing'

const { putOn, takeOff, locate } = wearing({
  type: ItemType.FAIRY,
  // A new hero has no `fairy` field, so it is made at the first use.
  worn: hero => (hero.fairy ??= { fairyMap: {} }).fairyMap,
  isOpen(hero, pos) {
    const slot = rowOf('FAIRY_POSTION', pos)
    return !!slot && hero.level >= slot.heroLevel && heroRowOf(hero).star >= slot.heroStar
  },
  fits: (tid, pos) => rowOf('FAIRY', tid)!.type === rowOf('FAIRY_POSTION', pos)!.type,
  on: (player, slot, fairy) => player.send(HeroMsg.FAIRY_ON_REC, { ...slot, fairy }),
  off: (player, slot) => player.send(HeroMsg.FAIRY_OFF_REC, slot),
})

/** Fairies are worn, gain stars and are taken apart. What the rules forbid changes nothing. */
export const fairy: Feature = {
  answers: {
    [HeroMsg.FAIRY_ON_REQ]: (player, { fairyIdHex, ...slot }) => putOn(player, slot, fairyIdHex),
    [HeroMsg.FAIRY_OFF_REQ]: takeOff,

    [HeroMsg.FAIRY_LEVELUP_REQ](player, { fairyIdHex, ...slot }) {
      // The next level is the row with the same protoId and a level one higher. The highest has
      // none, and the request ends before paying.
      const item = locate(player, fairyIdHex, slot),
        row = rowOf('FAIRY', item?.tid),
        next = tables.FAIRY.find(({ protoId, level }) => protoId === row?.protoId && level === row.level + 1)
      // Both costs go into one string, so the player pays both or neither.
      if (!item || !row || !next || !pay(player, `${row.cost}#${row.cost1}`)) return
      item.tid = next.id
      player.send(HeroMsg.FAIRY_LEVELUP_REC, { ...slotOf(slot), fairy: item })
      if (slot.heroIdHex) player.changed('heroes')
    },

    [HeroMsg.FAIRY_DECOMPOSE_REQ](player, { fairyIdHex }) {
      // `discard` removes entries from the bag's list, so the fairy is looked up with an empty
      // slot, naming no hero.
      const item = locate(player, fairyIdHex, {}),
        row = rowOf('FAIRY', item?.tid)
      if (!item || !row?.canResolve) return
      discard(player, ItemType.FAIRY, [item])
      reward(player, row.back)
    },

    [HeroMsg.FAIRYFARG_DECOMPOSE_REQ](player, { fairyFragIdHex, num }) {
      const stack = itemsOf(player.role, ItemType.FAIRYFRAG).find(({ _idHex }) => _idHex === fairyFragIdHex)
      if (!stack || !isCount(num) || num > stack.num) return
      spend(player, ItemType.FAIRYFRAG, fairyFragIdHex, num)
      // `spend` may have deleted the entry, but `stack` still holds the record, so its tid can be
      // read here.
      reward(player, times(rowOf('FAIRY_FRAGMENT', stack.tid)!.back, num))
    },
  },
}
