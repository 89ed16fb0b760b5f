/*
 * Checks what souls add up to, when suits count and how souls are sorted, using small made-up
 * tables instead of the game's own. The rows are set once for the tests here, and wearer builds a
 * hero around a few souls, so the sums can be followed by hand.
 */
import { expect, test } from 'vitest'
import { useRows } from '../../../test/rows'
import type { MingGe } from '../../frame/data/Bag'
import { HeroData } from '../../frame/data/HeroData'
import type { HeroRecord, MingGeRecord } from '../../protocol'
import { MingGeUtil } from './MingGeUtil'

// In the soul ids the tens give the type and the ones the quality: 12 is type 1 of quality 2, 22
// is type 2 of it. Levels without a row here would give nothing.
useRows({
  HERO: [{ id: 1, protoId: 1 }],
  SKILL: [{ id: 5, attr: '7:100' }],
  MING_GE: [2, 3, 4].flatMap(quality => [
    { id: 10 + quality, quality, type: 1 },
    { id: 20 + quality, quality, type: 2 },
  ]),
  MING_GE_LEVEL_UP_ATTR: [1, 3, 5, 9, 10].flatMap(level =>
    [12, 13, 14].map(id => ({ id, level, attr: `3:${level}`, attr1: level === 10 ? '3:5#1:7' : '' })),
  ),
  MING_GE_LEVEL_UP_SKILL: [{ id: 22, level: 1, skillId: 5, attr: '7:10#1:3' }],
  MING_GE_RANDOM_ATTR: [{ id: 42, attr: '3:20' }],
  MING_GE_SUIT: [{ id: 1, quality: 2, level: 3, num: 3, attr: '2:1000' }],
})
/** A hero with these souls in its slots: their rows and what else is known of them. */
function wearer(...souls: [tid: number, more?: Partial<MingGeRecord>][]) {
  // Slots count from 1, so the first soul lands in slot 1.
  const map = Object.fromEntries(souls.map(([tid, more], i) => [i + 1, { _idHex: `${i}`, tid, num: 1, ...more }]))
  return new HeroData({ _idHex: 'h', tid: 1, birthChart: { map } } as unknown as HeroRecord)
}

test('a soul gives what its level, its skill and its random attributes say; without a level what the first one does', () => {
  // At level 10, attribute 3 gets 10 from attr and 5 from attr1, making 15. Soul 22 adds the
  // skill's 100 to its own 10. In the last case 1 from the level and twice 20 make 41.
  const cases: [tid: number, more: Partial<MingGeRecord>, attrs: object][] = [
    [12, {}, { 3: 1 }],
    [12, { level: 9 }, { 3: 9 }],
    [12, { level: 10 }, { 3: 15, 1: 7 }],
    [22, {}, { 7: 110, 1: 3 }],
    // ids may come as texts, and twice
    [12, { randomAttrs: { 1: 42, 2: '42' as unknown as number } }, { 3: 41 }],
  ]
  for (const [tid, more, attrs] of cases) expect([tid, more, MingGeUtil.getHeroMingGeAttr(wearer([tid, more]))]).toEqual([tid, more, attrs])
  expect([MingGeUtil.getHeroMingGeAttr(), MingGeUtil.getHeroMingGeAttr(wearer())]).toEqual([{}, {}])
})

test('a suit asks for souls of its quality and level, and counts once', () => {
  const two = [
      [12, { level: 3 }],
      [13, { level: 5 }],
    ] as [number, Partial<MingGeRecord>][],
    suitOf = (hero: HeroData) => [MingGeUtil.getSuits(hero)[0].fitNum, MingGeUtil.getHeroMingGeAttr(hero)[2]]
  // The third soul has no level and counts as 0 here, below the 3 asked for, although its
  // attributes are those of level 1.
  expect(suitOf(wearer(...two, [14]))).toEqual([2, undefined])
  expect(suitOf(wearer(...two, [14, { level: 3 }]))).toEqual([3, 1000])
  // Six souls fit a suit of three, yet it gives 1000 and not 2000.
  expect(suitOf(wearer(...two, ...two, ...two))).toEqual([6, 1000])
})

test('the best souls come first', () => {
  const soul = (quality: number, level: number | undefined, tid: number) => ({ baseTpl: { quality }, level, tid }) as MingGe,
    souls = [soul(1, 9, 1), soul(2, undefined, 2), soul(2, 1, 4), soul(2, 3, 5), soul(2, 1, 3)]
  // Quality outweighs level, so the level 9 soul of quality 1 comes last. Of the two at level 1,
  // the lower tid goes first.
  expect(souls.sort(MingGeUtil.sortMGFun).map(({ tid }) => tid)).toEqual([5, 3, 4, 2, 1])
})
