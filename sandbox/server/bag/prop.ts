/*
 * Handles requests to use, choose from, merge and sell props and fragments: the items are paid
 * first, then what they bring is handed out. A used prop is looked up as a gift pack, whose
 * rewards are multiplied by the number used, or else as something to wear, which wearable
 * describes and wear applies. In these handlers pay stands last among the tests, so a request that
 * fails an earlier one costs nothing. The commands give or take items directly.
 */
import { BagMsg, type Decorations, ItemType, PersonalMsg, PropType, SystemMsg } from '../../../src/protocol'
import { bag as tables } from '../../templates/bag'
import { hero } from '../../templates/hero'
import { rowOf } from '../../templates/rows'
import { one } from '../chance'
import { gain, hasRoom, ITEMS, isCount, itemsOf, NO_ROOM, pay, times } from './bag'
import { now } from '../clock'
import { adorn } from '../personal/personal'
import type { Feature, Player } from '../Player'
import { refuse, reward } from '../system'

const packOf = (id: number) => tables.GIFT_PACK.find(row => row.id === id)
const find = ({ role }: Player, idHex?: string) => itemsOf(role, ItemType.PROP).find(({ _idHex }) => _idHex === idHex)

/** What a prop brings to wear, for how many seconds unless for ever, and the ingots that it returns to who has it for ever already. */
function wearable(prop: number): { kind: keyof Decorations; tid: number; time?: number; returnM1: number } | undefined {
  const skin = rowOf('SKIN_ACTIVE_ITEM', prop),
    frame = rowOf('FRAME_ACTIVE_ITEM', prop),
    title = rowOf('TITLE_ACTIVE_ITEM', prop)
  // Kind, tid and time come after the spread so that they win over fields of the same name in the
  // row. A missing time later counts as 0 in wear, which means for ever.
  if (skin) return { ...skin, kind: 'skins', tid: skin.skinId, time: skin.limitTime }
  if (frame) return { ...frame, kind: 'frames', tid: frame.frameId, time: rowOf('HEAD_FRAME', frame.frameId)?.time }
  if (title) return { ...title, kind: 'titles', tid: title.titleId, time: rowOf('TITLE', title.titleId)?.time }
}

function wear(player: Player, prop: number, count: number) {
  // Several timed props add up: two of 3600 seconds give 7,200,000 ms and leave none over. Of
  // three that last for ever, one is worn and two are paid back in ingots; if adorn returns
  // nothing, all three are.
  const { kind, tid, time = 0, returnM1 } = wearable(prop)!,
    item = adorn(player, kind, tid, time * 1000 * count),
    over = item ? (time ? 0 : count - 1) : count
  if (item && kind === 'frames') player.send(PersonalMsg.ACTIVE_FRAME_REC, { frame: item })
  if (item && kind === 'titles') player.send(PersonalMsg.ACTIVE_TITLE_REC, { title: item })
  if (over) reward(player, `0:1:${returnM1 * over}`)
}

/** Heroes out of fragments: the named one, or any of their star and camp. */
function heroesOf({ mergeHeroId, star, camp }: (typeof tables.FRAGMENT)[number], count: number): string {
  const rows = hero.HERO.filter(row => row.protoId && row.star === star && (!camp || row.camp === camp))
  // The draw happens inside the callback, so three heroes may be three different ones; a named
  // hero skips the draw.
  return Array.from({ length: count }, () => `1:${mergeHeroId || one(rows).id}:1`).join('#')
}

/** Props and fragments are used and sold. What the rules forbid changes nothing. */
export const prop: Feature = {
  answers: {
    [BagMsg.ITEM_USE_REQ](player, { type, _idHex, tid = find(player, _idHex)?.tid ?? 0, num }) {
      const pack = packOf(tid),
        { type: kind = 0, canUse = 0 } = rowOf('PROP', tid) ?? {}
      if (type !== ItemType.PROP || !canUse || kind === PropType.CHOICE || !isCount(num) || !pay(player, `3:${tid}:${num}`)) return
      if (pack) reward(player, times(pack.rwd, num))
      else if (wearable(tid)) wear(player, tid, num)
    },

    [BagMsg.CHOSE_GIFT_USE_REQ](player, { tid, indexes, num }) {
      const pack = packOf(tid),
        rewards = pack?.type === PropType.CHOICE ? pack.rwd.split('#') : [],
        chosen = rewards.filter((_, index) => indexes.includes(index))
      // Both lengths must match, which catches bad indexes. With two to choose, [1, 1] finds only
      // one reward, and [0, 1, 99] finds two but names three.
      if (!pack || chosen.length !== pack.num || indexes.length !== pack.num || !isCount(num) || !pay(player, `3:${tid}:${num}`)) return
      reward(player, times(chosen.join('#'), num))
    },

    [BagMsg.FRAGMENT_MERGE_REQ](player, { id, num }) {
      const row = tables.FRAGMENT.find(row => row.id === id)
      if (!hasRoom(player.role)) return void refuse(player, NO_ROOM)
      if (row && isCount(num) && pay(player, `4:${id}:${row.cost * num}`)) reward(player, heroesOf(row, num))
    },

    [BagMsg.PROP_SELL_REQ](player, { _idHex, num }) {
      const { tid = 0 } = find(player, _idHex) ?? {},
        { sellItem = '0' } = rowOf('PROP', tid) ?? {}
      // An unknown id falls back to tid 0, and a prop without a row to '0', the mark for what
      // cannot be sold.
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
        // Hours that are empty, zero or no number count as 1.
        run: (player, [items, hours]) => gain(player, items, { expireTime: now() + (Number(hours) || 1) * 3600_000 }),
      },
      pay: { name: '扣除', desc: ITEMS, params: ['物品'], run: (player, [items]) => pay(player, items) },
    },
  },
}
