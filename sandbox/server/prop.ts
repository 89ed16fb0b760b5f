/*
 * Uses, opens, merges and sells what lies in the bag. Each request handler puts `pay` last in its
 * condition, so items are taken when all other checks have passed, and the reward follows a
 * successful payment. Costs and rewards are texts of `type:id:count` joined by `#`, with `3` for
 * props and `4` for fragments.
 */
import { BagMsg, ItemType, PropType, SystemMsg } from '../../src/protocol'
import { bag as tables } from '../templates/bag'
import { hero } from '../templates/hero'
import { personal } from '../templates/personal'
import { gain, ITEMS, isCount, itemsOf, pay, times } from './bag'
import { now } from './clock'
import { adorn } from './personal'
import type { Feature, Player } from './Player'
import { reward } from './system'

const rowOf = (id: number) => tables.PROP.find(row => row.id === id)
const packOf = (id: number) => tables.GIFT_PACK.find(row => row.id === id)
const find = ({ role }: Player, idHex?: string) => itemsOf(role, ItemType.PROP).find(({ _idHex }) => _idHex === idHex)

/** Gives what a prop brings to wear; what the player has for ever already returns ingots. */
function wear(player: Player, tid: number, count: number) {
  // The count stretches the time of a skin: a `limitTime` of 3600 used twice gives 7,200,000 ms.
  // Frames, titles and skins without a limit leave `ms` at 0.
  const skin = hero.SKIN_ACTIVE_ITEM.find(({ id }) => id === tid),
    frame = personal.FRAME_ACTIVE_ITEM.find(({ id }) => id === tid),
    title = personal.TITLE_ACTIVE_ITEM.find(({ id }) => id === tid),
    ms = (skin?.limitTime ?? 0) * 1000 * count
  const isNew =
    (skin && adorn(player, 'skins', skin.skinId, ms)) ||
    (frame && adorn(player, 'frames', frame.frameId)) ||
    (title && adorn(player, 'titles', title.titleId))
  // A new timed skin turns the whole count into time, so nothing is left over. Anything new
  // without a limit uses up one: three of a new frame leave 2, and a `returnM1` of 50 pays back
  // `0:1:100`.
  const over = isNew ? (ms ? 0 : count - 1) : count,
    { returnM1 = 0 } = skin ?? frame ?? title ?? {}
  if (over) reward(player, `0:1:${returnM1 * over}`)
}

/** Heroes out of fragments: the named one, or any of their star and camp. */
function heroesOf({ mergeHeroId, star, camp }: (typeof tables.FRAGMENT)[number], count: number): string {
  // Rows without a `protoId` stay out of the draw, and a fragment without a camp admits all camps.
  const rows = hero.HERO.filter(row => row.protoId && row.star === star && (!camp || row.camp === camp))
  // Each hero is drawn on its own, so the same one may come twice. `rows` is read just for
  // fragments without a `mergeHeroId`, and there it must not be empty.
  return Array.from({ length: count }, () => `1:${mergeHeroId || rows[Math.floor(Math.random() * rows.length)].id}:1`).join('#')
}

/** Props and fragments are used and sold. What the rules forbid changes nothing. */
export const prop: Feature = {
  answers: {
    [BagMsg.ITEM_USE_REQ](player, { type, _idHex, tid = find(player, _idHex)?.tid ?? 0, num }) {
      const pack = packOf(tid),
        { type: kind = 0, canUse = 0 } = rowOf(tid) ?? {}
      // Choice packs are turned away because they need the picks that `CHOSE_GIFT_USE_REQ`
      // carries. A `tid` without a row has `canUse` 0 and ends here too.
      if (type !== ItemType.PROP || !canUse || kind === PropType.CHOICE || !isCount(num) || !pay(player, `3:${tid}:${num}`)) return
      if (pack) reward(player, times(pack.rwd, num))
      else wear(player, tid, num)
    },

    [BagMsg.CHOSE_GIFT_USE_REQ](player, { tid, indexes, num }) {
      // The set drops repeated indexes and `?? []` drops those outside the list, so `chosen` holds
      // real, different picks.
      const pack = packOf(tid),
        rewards = pack?.type === PropType.CHOICE ? pack.rwd.split('#') : [],
        chosen = [...new Set(indexes)].flatMap(index => rewards[index] ?? [])
      // Both lengths must match the pack: for two picks, indexes 0, 0, 1 give two rewards but
      // three indexes, and are turned away.
      if (!pack || chosen.length !== pack.num || indexes.length !== pack.num || !isCount(num) || !pay(player, `3:${tid}:${num}`)) return
      reward(player, times(chosen.join('#'), num))
    },

    [BagMsg.FRAGMENT_MERGE_REQ](player, { id, num }) {
      const row = tables.FRAGMENT.find(row => row.id === id)
      // The cost is counted per hero: at a `cost` of 30, two heroes take 60 fragments.
      if (row && isCount(num) && pay(player, `4:${id}:${row.cost * num}`)) reward(player, heroesOf(row, num))
    },

    [BagMsg.PROP_SELL_REQ](player, { _idHex, num }) {
      const { tid = 0 } = find(player, _idHex) ?? {},
        { sellItem = '0' } = rowOf(tid) ?? {}
      // `'0'` marks what can't be sold, and also stands for a `tid` that has no row.
      if (sellItem === '0' || !isCount(num) || !pay(player, `3:${tid}:${num}`)) return
      const rwd = times(sellItem, num)
      gain(player, rwd)
      player.send(SystemMsg.MINI_REWARD_REC, { rwd })
    },
  },

  commands: {
    背包: {
      gain: { name: '获得', desc: ITEMS, params: ['物品'], run: (player, [items]) => reward(player, items) },
      lend: {
        name: '限时获得',
        desc: `到时间后消失的道具。${ITEMS}`,
        params: ['物品', '小时'],
        run: (player, [items, hours]) => gain(player, items, { expireTime: now() + (Number(hours) || 1) * 3600_000 }),
      },
      pay: { name: '扣除', desc: ITEMS, params: ['物品'], run: (player, [items]) => pay(player, items) },
    },
  },
}
