/*
 * Gives heroes for payment in two ways: a draw that is settled at once, and an exchange in two
 * steps, where an offer is paid for, rolled and stored until a later decision applies or drops it.
 * Between the two requests the offer lies in the role's kept state and its hero stays locked. The
 * exchange comes from a factory that takes the lock, the storage, the price and the rule for
 * candidates as arguments, so the same steps can run under other rules. After either step the
 * client is sent the offer that is pending, if one is.
 */
import { HeroMsg, PersonalMsg, TempleMsg } from '../../../src/protocol'
import type { Sample } from '../../../src/protocol/tables'
import { hero as heroTables } from '../../templates/hero'
import { recruit as tables } from '../../templates/recruit'
import { rowOf } from '../../templates/rows'
import { one } from '../chance'
import { gain, hasRoom, NO_ROOM, pay } from '../bag/bag'
import { find, isHeld, setLock, withdraw } from '../hero/hero'
import type { Feature, Player } from '../Player'
import { drawFrom } from './recruit'
import { keep, type Role } from '../Store'
import { refuse } from '../system'

type Row = Sample<'HERO'>
interface Kept {
  /** Whom a hero can become: that waits until the player has decided. */
  change?: { heroIdHex: string; tid: number }
}

/**
 * Lets heroes become others. Meanwhile they are locked.
 * @param costOf what it costs, nothing for those who stay what they are
 * @param fits who may take a hero's place, besides his own line
 */
export function changing(
  lock: 'heroReplace' | 'limitChange',
  keptOf: (role: Role) => Kept,
  costOf: (hero: Row) => string | undefined,
  fits: (other: Row, hero: Row) => boolean,
) {
  return {
    offer(player: Player, heroIdHex: string): void {
      const kept = keptOf(player.role),
        hero = find(player, heroIdHex),
        row = rowOf('HERO', hero?.tid),
        cost = row && costOf(row)
      // Payment stands last in this chain, so nothing is taken when the hero is missing, has no
      // price or is held, or when an earlier offer still waits.
      if (!hero || !cost || kept.change || isHeld(player, hero) || !pay(player, cost)) return
      const others = heroTables.HERO.filter(other => other.protoId && other.protoId !== row.protoId && fits(other, row))
      kept.change = { heroIdHex, tid: one(others).id }
      setLock(player, heroIdHex, lock, true)
    },

    decide(player: Player, save: boolean): void {
      const kept = keptOf(player.role),
        { heroIdHex: _idHex = '', tid = 0 } = kept.change ?? {},
        hero = find(player, _idHex)
      if (!hero) return
      // The offer ends here whatever the answer is, so a refusal also unlocks the hero, and the
      // price is not given back.
      kept.change = undefined
      setLock(player, _idHex, lock, false)
      // The rolled row must have the star that the hero has now; otherwise the offer lapses like a
      // refusal.
      if (!save || rowOf('HERO', tid)!.star !== rowOf('HERO', hero.tid)!.star) return
      Object.assign(hero, { tid, skin: 0 })
      player.send(HeroMsg.UPDATE_BASE_REC, { _idHex, tid })
      player.send(PersonalMsg.CHANGE_SKIN_REC, { heroIdHex: _idHex, skin: 0 })
      // nobody stands beside another one of his line
      const lineOf = (idHex: string) => rowOf('HERO', find(player, idHex)?.tid)?.protoId
      // This has to run after the tid was changed, since lineOf reads the present one. The hero
      // counts himself once among the grids, so more than 1 means that another of his new line
      // stands there.
      withdraw(player, (idHex, grids) => idHex === _idHex && grids.filter(grid => lineOf(grid._idHex) === lineOf(idHex)).length > 1)
      player.changed('heroes')
    },
  }
}

/** Whose heroes can become others here: humans, immortals and spirits. */
const CAMPS = [1, 2, 3]

/**
 * A camp outside CAMPS, or a star without a row in TEMPLE_HERO_CHANGE, has no cost, and offer then
 * stops before paying.
 */
const keptOf = keep('temple', (): Kept => ({})),
  changes = changing(
    'heroReplace',
    keptOf,
    ({ camp, star }) => (CAMPS.includes(camp) ? tables.TEMPLE_HERO_CHANGE.find(row => row.star === star)?.cost : undefined),
    (other, { camp, star }) => other.camp === camp && other.star === star,
  )

const sendChange = (player: Player) => player.send(TempleMsg.TEMPLE_CHANGEDATA_REC, { change: keptOf(player.role).change })

export const temple: Feature = {
  answers: {
    [TempleMsg.TEMPLE_CALL_ASK](player, { type }) {
      if (!hasRoom(player.role)) return void refuse(player, NO_ROOM)
      const row = rowOf('TEMPLE_TYPE', type)
      if (!row || !pay(player, row.cost)) return
      // Prize and leaf are joined into one string, so that what is gained and what the client is
      // told are the same.
      const items = `${drawFrom(row.group, tables.TEMPLE_GROUP).prize}#0:8:${row.leaf}`
      gain(player, items)
      player.send(TempleMsg.TEMPLE_CALL_REC, { type, items })
    },

    [TempleMsg.TEMPLE_CHANGEDATA_ASK]: sendChange,

    [TempleMsg.TEMPLE_CHANGE_ASK](player, { heroIdHex }) {
      changes.offer(player, heroIdHex)
      sendChange(player)
    },

    [TempleMsg.TEMPLE_CHANGEDATA_SAVE](player, { save }) {
      changes.decide(player, save)
      sendChange(player)
    },
  },
}
