/*
 * Puts one hero into another's slot as its deputy and takes it out again. The slot map on the
 * served hero and the fetter lock on the deputy describe the same bond, so both requests change
 * them together.
 */
import { HeroMsg } from '../../../src/protocol'
import { hero as tables } from '../../templates/hero'
import { find, isHeld, setLock, rowOf } from './hero'
import type { Feature } from '../Player'

/** Heroes that serve others. */
export const fetter: Feature = {
  answers: {
    [HeroMsg.FETTER_ON_REQ](player, { heroIdHex, pos, fetterHeroIdHex }) {
      const hero = find(player, heroIdHex),
        deputy = find(player, fetterHeroIdHex),
        row = hero && tables.HERO_FETTERS.find(slot => slot.heroProtoId === rowOf(hero).protoId && slot.pos === pos)
      if (!row || !deputy || deputy === hero || rowOf(hero).star < row.star || hero.lock.fetter) return
      const slots = (hero.fetter ??= { map: {} }).map,
        former = slots[pos]?.heroIdHex,
        { star, camp, protoId } = rowOf(deputy),
        fits = star >= row.minHeroStar && star <= row.maxHeroStar && (row.type === 1 ? camp : protoId) === row.value,
        serves = Object.keys(deputy.fetter?.map ?? {}).length > 0
      // A hero with deputies of its own can't serve. The slot's present deputy skips isHeld, since
      // its own fetter lock would refuse it; isHeld comes last because it also tells the player
      // why.
      if (!fits || serves || (fetterHeroIdHex !== former && isHeld(player, deputy))) return
      slots[pos] = { heroIdHex: fetterHeroIdHex, tid: deputy.tid }
      player.send(HeroMsg.FETTER_ON_REC, { heroIdHex, pos, fetter: slots[pos] })
      // Unlocking comes first: when the same deputy is set again, the other order would leave it
      // serving without a lock.
      if (former) setLock(player, former, 'fetter', false)
      setLock(player, fetterHeroIdHex, 'fetter', true)
      player.changed('heroes')
    },

    [HeroMsg.FETTER_OFF_REQ](player, { heroIdHex, pos }) {
      const slots = find(player, heroIdHex)?.fetter?.map
      if (!slots?.[pos]) return
      const { heroIdHex: former } = slots[pos]
      // The key has to go, because a hero with any key left in its map counts as served and can't
      // become a deputy.
      delete slots[pos]
      player.send(HeroMsg.FETTER_OFF_REC, { heroIdHex, pos })
      setLock(player, former, 'fetter', false)
      player.changed('heroes')
    },
  },
}
