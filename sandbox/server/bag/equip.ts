/*
 * Answers requests to sell equipment, to refine it, and to give it a camp mark or exchange that
 * mark. A piece may lie in the bag, where equal pieces share one entry with a count, or be worn by
 * a hero, where it stands alone. Bag pieces therefore go through the bag's own functions, which
 * split and join entries, while worn ones are changed in place and followed by a 'heroes' change.
 * Payment comes after the other checks, so a refused request costs nothing.
 */
import { BagMsg, type EquipRecord, ForgeMsg, type HeroRecord, ItemType, SystemMsg } from '../../../src/protocol'
import { rowOf } from '../../templates/rows'
import { isLucky, one } from '../chance'
import { gain, isCount, itemsOf, pay, putBack, spend, takeOut, times } from './bag'
import type { Feature, Player } from '../Player'
import { newId } from '../Store'

/** How many of a hundred appraised pieces come out with a mark. */
const MARKED = 15
const CAMPS = [1, 2, 3, 4, 5]

/** A new piece may come with the mark of any camp. */
export const markFor = (percent: number) => (isLucky(percent) ? one(CAMPS) : 0)

const find = ({ role }: Player, idHex: string) => (itemsOf(role, ItemType.EQUIP) as EquipRecord[]).find(({ _idHex }) => _idHex === idHex)

/** A piece that a hero wears. */
function wornBy({ role }: Player, heroIdHex: string, idHex: string): EquipRecord | undefined {
  const hero = (itemsOf(role, ItemType.HERO) as HeroRecord[]).find(({ _idHex }) => _idHex === heroIdHex)
  return Object.values(hero?.equip.equipMap ?? {}).find(({ _idHex }) => _idHex === idHex)
}

/** Puts a new mark on one piece, where it is. Answers the piece as it lies there now, or nothing when the player can't pay or the rules forbid it. */
function stamp(player: Player, { equipIdHex, heroIdHex }: { equipIdHex: string; heroIdHex?: string }, isMarked: boolean) {
  // The hero's id decides where to look: with one, only that hero's equipment is searched, without
  // one, only the bag.
  const piece = heroIdHex ? wornBy(player, heroIdHex, equipIdHex) : find(player, equipIdHex),
    { isRefine, markCost, recastCost } = rowOf('EQUIP', piece?.tid) ?? {}
  // `isMarked` tells a first mark from a recast: a first mark needs a piece whose mark is 0, a
  // recast one that has a mark already. `pay` stands last because it takes the cost as soon as it
  // succeeds.
  if (!piece || !isRefine || !!piece.campMark !== isMarked || !pay(player, (isMarked ? recastCost : markCost)!)) return
  // The present mark is left out, so a recast changes it for certain: a piece with mark 3 gets 1,
  // 2, 4 or 5, and an unmarked one any of the five.
  const campMark = one(CAMPS.filter(camp => camp !== piece.campMark))
  if (!heroIdHex) {
    // Only one unit may change, so it leaves its entry first; marking the entry itself would mark
    // the whole stack. `putBack` then joins it to an equal entry or adds a new one.
    const unit = { ...takeOut<EquipRecord>(player, ItemType.EQUIP, equipIdHex)!, campMark }
    return putBack(player, ItemType.EQUIP, unit) as EquipRecord
  }
  piece.campMark = campMark
  player.changed('heroes')
  return piece
}

/** Equipment is sold, appraised and marked. The bag always learns of it before the feature's own reply. */
export const equip: Feature = {
  answers: {
    [BagMsg.EQUIP_SELL_REQ](player, { list }) {
      // An entry named twice is refused, since each line is checked against the full count: 3 and
      // 3 out of a stack of 5 would both pass.
      const ids = new Set(list.map(({ _idHex }) => _idHex)),
        isOwned = list.every(({ _idHex, num }) => isCount(num) && num <= (find(player, _idHex)?.num ?? 0))
      if (!list.length || ids.size < list.length || !isOwned) return
      // The price is summed before anything is spent, because an entry sold out is deleted and
      // `find` would no longer see it.
      const price = list.reduce((sum, { _idHex, num }) => sum + num * rowOf('EQUIP', find(player, _idHex)!.tid)!.price, 0)
      for (const { _idHex, num } of list) spend(player, ItemType.EQUIP, _idHex, num)
      gain(player, `0:0:${price}`)
      player.send(SystemMsg.MINI_REWARD_REC, { rwd: `0:0:${price}` })
      player.send(BagMsg.EQUIP_SELL_REC, { result: 0 })
    },

    [ForgeMsg.EQUIP_REFINE_HERO_REQ](player, { heroIdHex, equipIdHex }) {
      const equip = wornBy(player, heroIdHex, equipIdHex),
        { refineId = 0, refineCost = '' } = rowOf('EQUIP', equip?.tid) ?? {}
      if (!equip || !refineId || !pay(player, refineCost)) return
      // The mark is drawn afresh along with the new tid, so an earlier one doesn't carry over. The
      // piece keeps its id and its place on the hero.
      Object.assign(equip, { tid: refineId, campMark: markFor(MARKED) })
      player.send(ForgeMsg.EQUIP_REFINE_HERO_REC, { heroIdHex, equip })
      player.changed('heroes')
    },

    [ForgeMsg.EQUIP_REFINE_BAG_REQ](player, { equipIdHex, num }) {
      const piece = find(player, equipIdHex),
        { refineId = 0, refineCost = '' } = rowOf('EQUIP', piece?.tid) ?? {}
      if (!piece || !refineId || !isCount(num) || num > piece.num || !pay(player, times(refineCost, num))) return
      spend(player, ItemType.EQUIP, equipIdHex, num)
      const list = Array.from({ length: num }, (): EquipRecord => ({ _idHex: newId(), tid: refineId, num: 1, campMark: markFor(MARKED) }))
      // The bag gets one gain per mark, so equal pieces stack, while the reply lists them singly.
      // Of 10 pieces, 8 unmarked and 2 with mark 3 make gains of 8 and 2; the other marks give a
      // count of 0, which `parse` drops.
      for (const campMark of [0, ...CAMPS])
        gain(player, `2:${refineId}:${list.filter(piece => piece.campMark === campMark).length}`, { campMark })
      player.send(ForgeMsg.EQUIP_REFINE_BAG_REC, { list })
    },

    [ForgeMsg.EQUIP_MARK_REQ](player, body) {
      const equip = stamp(player, body, false)
      player.send(ForgeMsg.EQUIP_MARK_REC, { result: equip ? 0 : 1, heroIdHex: body.heroIdHex, equip })
    },

    [ForgeMsg.EQUIP_RECAST_REQ](player, body) {
      const equip = stamp(player, body, true)
      player.send(ForgeMsg.EQUIP_RECAST_REC, { result: equip ? 0 : 1, heroIdHex: body.heroIdHex, equip })
    },
  },
}
