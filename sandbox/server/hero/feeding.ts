import type { Food, ItemRecord } from '../../../src/protocol'
import { discard, isCount, itemsOf, pay } from '../bag/bag'
import type { Player } from '../Player'

/**
 * What something eats: whole pieces by their ids, and units of stacks by their template. `worth` tells what one is worth, 0 for what may not be eaten.
 * Without any experience nothing may be eaten at all.
 */
export function takeMeal(player: Player, type: number, ids: string[], { items }: { items: Food[] }, worth: (item: ItemRecord) => number) {
  const own = itemsOf(player.role, type),
    pieces = own.filter(({ _idHex }) => ids.includes(_idHex)),
    // the same may lie in several piles
    stacks = items.map(({ tid, num }) => ({ num, piles: own.filter(item => `${item.tid}` === tid && !pieces.includes(item)) })),
    sizeOf = (piles: ItemRecord[]) => piles.reduce((sum, { num }) => sum + num, 0),
    shares = [
      ...pieces.map(item => (item.num === 1 ? worth(item) : 0)),
      ...stacks.map(({ piles, num }) => (isCount(num) && num <= sizeOf(piles) ? Math.min(...piles.map(worth)) * num : 0)),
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
