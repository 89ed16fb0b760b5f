import type { Food, ItemRecord } from '../../src/protocol'
import { discard, itemsOf, pay } from './bag'
import type { Player } from './Player'

/**
 * What something eats: whole pieces by their ids, and units of stacks by their template. `worth` tells what one is worth, 0 for what may not be eaten.
 * Without any experience nothing may be eaten at all.
 */
export function takeMeal(player: Player, type: number, ids: string[], { items }: { items: Food[] }, worth: (item: ItemRecord) => number) {
  const own = itemsOf(player.role, type),
    pieces = own.filter(({ _idHex }) => ids.includes(_idHex)),
    stacks = items.map(({ tid, num }) => ({ num, item: own.find(item => `${item.tid}` === tid) })),
    shares = [
      ...pieces.map(item => (item.num === 1 ? worth(item) : 0)),
      ...stacks.map(({ item, num }) => (item && num > 0 && num <= item.num ? worth(item) * num : 0)),
    ],
    isWhole = pieces.length === ids.length && new Set(items.map(({ tid }) => tid)).size === items.length && !shares.includes(0)
  return {
    exp: isWhole ? shares.reduce((sum, share) => sum + share, 0) : 0,
    eat() {
      if (pieces.length) discard(player, type, pieces)
      if (items.length) pay(player, items.map(({ tid, num }) => `${type}:${tid}:${num}`).join('#'))
    },
  }
}
