/*
 * Sells draws from a prize group and lets a hero be turned into a random other one of the same
 * camp and star. The change takes two requests. The first takes the cost, rolls the new template,
 * keeps it in `keptOf` and locks the hero; the second clears the kept change, unlocks the hero
 * and, if the player accepts, rewrites him in place. While a change is kept no other can be
 * rolled.
 */
import { HeroMsg, PersonalMsg, TempleMsg } from '../../src/protocol'
import { hero as heroTables } from '../templates/hero'
import { recruit as tables } from '../templates/recruit'
import { rowOf } from '../templates/rows'
import { gain, pay } from './bag'
import { find, isHeld, setLock, withdraw } from './hero'
import type { Feature, Player } from './Player'
import { drawFrom } from './recruit'
import { keep } from './Store'

/** Whose heroes can become others: humans, immortals and spirits. */
const CAMPS = [1, 2, 3]

/** Whom a hero can become waits until the player has decided. */
const keptOf = keep('temple', () => ({ change: undefined as { heroIdHex: string; tid: number } | undefined }))

const starOf = (tid: number) => rowOf('HERO', tid)!.star

const sendChange = (player: Player) => player.send(TempleMsg.TEMPLE_CHANGEDATA_REC, { change: keptOf(player.role).change })

export const temple: Feature = {
  answers: {
    [TempleMsg.TEMPLE_CALL_ASK](player, { type }) {
      const row = rowOf('TEMPLE_TYPE', type)
      if (!row || !pay(player, row.cost)) return
      const items = `${drawFrom(row.group, tables.TEMPLE_GROUP).prize}#0:8:${row.leaf}`
      gain(player, items)
      player.send(TempleMsg.TEMPLE_CALL_REC, { type, items })
    },

    [TempleMsg.TEMPLE_CHANGEDATA_ASK]: sendChange,

    [TempleMsg.TEMPLE_CHANGE_ASK](player, { heroIdHex }) {
      const kept = keptOf(player.role),
        hero = find(player, heroIdHex),
        { camp, star, protoId } = rowOf('HERO', hero?.tid) ?? {},
        cost = tables.TEMPLE_HERO_CHANGE.find(row => row.star === star)?.cost
      // `pay` stands last because it takes the cost: a refusal for any other reason must come
      // before it.
      if (!hero || !cost || !CAMPS.includes(camp!) || kept.change || isHeld(player, hero) || !pay(player, cost)) return
      const others = heroTables.HERO.filter(row => row.protoId && row.protoId !== protoId && row.camp === camp && row.star === star)
      kept.change = { heroIdHex, tid: others[Math.floor(Math.random() * others.length)].id }
      setLock(player, heroIdHex, 'heroReplace', true)
      sendChange(player)
    },

    [TempleMsg.TEMPLE_CHANGEDATA_SAVE](player, { save }) {
      const kept = keptOf(player.role),
        { heroIdHex: _idHex = '', tid = 0 } = kept.change ?? {},
        hero = find(player, _idHex)
      if (!hero) return
      kept.change = undefined
      setLock(player, _idHex, 'heroReplace', false)
      // The stars are compared again at the decision. On a mismatch, as on a refusal, the hero
      // keeps his form, and the cost is not given back.
      if (save && starOf(tid) === starOf(hero.tid)) {
        Object.assign(hero, { tid, skin: 0 })
        player.send(HeroMsg.UPDATE_BASE_REC, { _idHex, tid })
        player.send(PersonalMsg.CHANGE_SKIN_REC, { heroIdHex: _idHex, skin: 0 })
        // nobody stands beside another one of his line
        const lineOf = (idHex: string) => rowOf('HERO', find(player, idHex)?.tid)?.protoId
        // This must follow the assignment, since `lineOf` reads the new `tid`. The hero counts
        // himself once, so only a count above 1 means that another of his new line stands in the
        // same line-up.
        withdraw(player, (idHex, grids) => idHex === _idHex && grids.filter(grid => lineOf(grid._idHex) === lineOf(idHex)).length > 1)
        player.changed('heroes')
      }
      sendChange(player)
    },
  },
}
