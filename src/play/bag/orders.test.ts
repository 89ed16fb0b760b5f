/*
 * Checks the six orders of the bag against lists written down in the order they should end up in.
 * Small builders make items with little more than the marks that the sorts read, cast to the full
 * types. Each list is disarranged, sorted again and compared with what was written.
 */
import { expect, test } from 'vitest'
import type { Fairy, FairyFrag, Fragment, MingGe, Prop } from '../../frame/data/Bag'
import type { OwnRune } from '../../frame/data/RuneBag'
import type { Equip } from '../../frame/util/EquipParser'
import { Managers } from '../Managers'
import { equipSort, fairySort, fragSort, mingGeSort, propSort, runeSort } from './orders'

const prop = (tid: number, canUse: number, type: number, quality: number) => ({ type: 3, tid, baseTpl: { canUse, type, quality } }) as Prop
const equip = (tid: number, isRefine: number, campMark: number, quality = 1, type = 1, star = 1) =>
  ({ tid, campMark, baseTpl: { isRefine, quality, type, star } }) as Equip
/**
 * Each costs 30, so the one with 30 pieces and 1 star comes ahead of the one with 29 pieces and 5
 * stars.
 */
const frag = (tid: number, num: number, star: number, camp: number) =>
  ({ type: 4, tid, num, fragTpl: { cost: 30, star, camp } }) as Fragment
const rune = (tid: number, _idHex: string) => ({ tid, _idHex }) as OwnRune
const soul = (tid: number, power: number, quality: number, level?: number, _idHex = 'a') =>
  ({ tid, level, _idHex, baseTpl: { power, quality } }) as MingGe
const fairy = (protoId: number, level: number) => ({ type: 7, baseTpl: { protoId, level } }) as Fairy
const fairyFrag = (tid: number) => ({ type: 8, tid, baseTpl: { fairyId: tid * 100 } }) as FairyFrag
// Answers true for 300 alone, which is fragment 3 by the `tid * 100` above; so 3 comes ahead of 1
// and 2.
Object.assign(Managers, { bagMan: { isFairyFragOK: (id: number) => id === 300 } })

test('the orders of the bag; where nothing tells two items apart they stay as they are', () => {
  // The sorts take `never`, so that orders for different kinds of items fit into one table.
  const cases: [sort: (a: never, b: never) => number, sorted: unknown[]][] = [
    [propSort, [prop(1, 1, 9, 0), prop(2, 0, 2, 4), prop(5, 0, 2, 3), prop(3, 0, 2, 3), prop(9, 0, 6, 5)]],
    [
      equipSort,
      [
        equip(1, 1, 2),
        equip(2, 1, 0),
        equip(3, 0, 1, 1),
        equip(5, 0, 1, 4),
        equip(4, 0, 3),
        equip(6, 0, 0, 3, 4),
        equip(7, 0, 0, 2, 1, 2),
        equip(8, 0, 0, 2, 2, 3),
        equip(9, 0, 0, 2, 2, 2),
      ],
    ],
    [fragSort, [frag(1, 30, 1, 3), frag(2, 29, 5, 1), frag(3, 0, 5, 5), frag(4, 0, 5, 0), frag(6, 0, 3, 1), frag(5, 0, 3, 1)]],
    [runeSort, [rune(7, 'b'), rune(3, 'a'), rune(3, 'b')]],
    [mingGeSort, [soul(9, 5, 1), soul(8, 4, 2), soul(1, 4, 1), soul(2, 4, 1, 3), soul(2, 4, 1), soul(2, 4, 1, undefined, 'b')]],
    [fairySort, [fairy(1, 5), fairy(1, 2), fairy(2, 9), fairyFrag(3), fairyFrag(1), fairyFrag(2)]],
  ]
  for (const [sort, sorted] of cases) {
    // equal marks tie, so their order is that of the store
    const shuffled = sort === equipSort ? [8, 7, 2, 3, 6, 5, 4, 1, 0].map(i => sorted[i]) : sorted.toReversed()
    // Sorting works in place, but both ways of shuffling make a new array, so `sorted` stays as
    // written.
    expect(shuffled.sort(sort as never)).toEqual(sorted)
  }
})
