/*
 * Plays the fall to fewer stars and the rebirth of a hero in a sandbox world, and holds what the
 * popups promise against what the bag gains. All tests share one player, and their order counts:
 * the first reads a hero at 12 stars that the second brings down to 9. Promises and belongings are
 * summed under the same keys of kind and template, so that the two can be compared directly.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { gain } from '../../../sandbox/server/bag/bag'
import { enterWorld, pass, tap } from '../../../test/world'
import type { HeroData } from '../../frame/data/HeroData'
import { GameData } from '../../frame/GameData'
import { LogicModule } from '../../frame/LogicModule'
import { Screens } from '../../frame/Screens'
import type { Item } from '../../frame/util/TplQuery'
import { ItemType, GMMsg } from '../../protocol'
import { HeroChongShengMan } from '../hero/HeroChongShengMan'
import { HeroDetailMan } from '../hero/HeroDetailMan'
import { HeroUtil } from '../hero/HeroUtil'
import { Managers } from '../Managers'
import { backReturns } from './backReturns'
import { Heroback1 } from './Heroback1'
import { Heroback2 } from './Heroback2'

/**
 * Notices are caught instead of shown, and their texts can be read from the calls.
 */
const player = enterWorld(),
  { bag, master } = GameData.getIns(),
  told = vi.spyOn(Managers.noticeMan, 'showNotice').mockReturnValue(),
  find = (name: string, stars: number) => bag.hero.list.find(({ baseTpl: row }) => row.name === name && row.star === stars)!,
  /** Everything the player has, by kind and template. */
  owned = () => {
    // Money and hero experience are read from the wallet and counted as wealth 0 and 4. The gains
    // are differences to an earlier count: 15 before and 5 now gives -10, what is unchanged is
    // left out, and so is a key that the later count lacks.
    const sums: Record<string, number> = {}
    const count = (type: number, tid: number, num: number) => (sums[`${type}:${tid}`] = (sums[`${type}:${tid}`] ?? 0) + num)
    for (const type of Object.values(ItemType)) for (const { tid, num } of bag.getList(type) as Item[]) count(type, tid, num!)
    count(ItemType.WEALTH, 0, master.wallet.m0)
    count(ItemType.WEALTH, 4, master.wallet.heroExp)
    return sums
  },
  gains = (before: Record<string, number>) =>
    Object.fromEntries(
      Object.entries(owned()).flatMap(([item, num]) => (num === (before[item] ?? 0) ? [] : [[item, num - (before[item] ?? 0)]])),
    ),
  sumOf = (items: Item[]) => {
    // An item without a number counts as one, so two such copies of one template add up to 2.
    const sums: Record<string, number> = {}
    for (const { type, tid, num = 1 } of items) sums[`${type}:${tid}`] = (sums[`${type}:${tid}`] ?? 0) + num
    return sums
  }

/**
 * Needs the message box to be open already.
 */
function agree() {
  const question = Screens.open.find(({ uiView }) => uiView.name === 'MsgBox')!
  tap((question.uiView as unknown as { btnSure: never }).btnSure)
}
const settle = () => {
  for (let i = 0; i < 5; i++) pass(600)
}

// Clearing comes after settling, so that a notice raised by leftovers of the test before is not
// counted in the next.
beforeEach(() => {
  settle()
  told.mockClear()
})

test('what lies between the stars comes back: copies as they were, anybody else as props', () => {
  // The first entry is the hero itself as it will be, so the sums leave it out.
  const hero = find('玄烛', 12),
    listed = (star: number, of: HeroData = hero) => sumOf(backReturns(of, star).slice(1)),
    [first] = backReturns(hero, 9),
    copy = find('玄烛', 5).tid
  expect([first.tid, (first as Item & { level: number }).level]).toEqual([find('玄烛', 8).baseTpl.nextStarId, 200])
  expect(listed(9)).toMatchObject({ [`1:${copy}`]: 4, '3:100051': 63, '3:100001': 24000 })
  // two fairies, four souls, two runes and four pieces, each listed as a copy
  expect(backReturns(hero, 9).filter(({ type }) => [2, 5, 6, 7].includes(type!)).length).toBe(12)
  // Compares by identity: what the hero wears must be listed as a copy, not as the very object in
  // the bag.
  expect(backReturns(hero, 9)).not.toContain(hero.equipDic[1])
  // The same hero as if it stood at 9 stars already, now falling to 5, so just the rows from 5 up
  // to but without 9 count.
  expect(sumOf(backReturns(hero.as({ tid: first.tid, level: 100, grade: 5 }), 5).slice(1))).toMatchObject({
    [`1:${copy}`]: 3,
    '3:100051': 17,
    '3:100001': 10000,
  })
  // who has no more stars than that has spent nothing above them
  expect(listed(9, find('青岚', 5))).toEqual({})
})

test('a hero falls from 12 stars to 9, and the bag gains exactly what was listed', () => {
  const hero = find('玄烛', 12),
    { sacrificeMan } = Managers
  LogicModule.sendMsg(GMMsg.EXECUTE_REQ, { id: 'level', params: ['60'] })
  settle()
  for (const screen of Screens.open) if (screen.placement === 'standing' && screen.cover) screen.closeUI()
  // The prop that pays for the fall.
  gain(player, '3:100210:15')
  sacrificeMan.openByType(3)
  const { btn3AddHero, btn3BackTo, lab3HeroName } = sacrificeMan.uiView,
    picker = Heroback2.getIns(),
    popup = Heroback1.getIns()
  // Going back without a hero and confirming the picker with nothing chosen must each bring the
  // same notice.
  tap(btn3BackTo)
  tap(btn3AddHero)
  tap(picker.uiView.btnSure)
  expect(told.mock.calls).toEqual([['请选择一个英雄'], ['请选择一个英雄']])
  tap(picker.uiView.list0Hero.getCell(0)!)
  tap(picker.uiView.btnSure)
  expect(lab3HeroName.text).toBe('玄烛')
  tap(btn3BackTo)
  // The promise and the belongings have to be read before confirming, as the fall changes the bag.
  // The hero itself, listed first, is left out.
  const [, ...listed] = popup.uiView.listItem.array!,
    promised = sumOf(listed),
    before = owned()
  tap(popup.uiView.btnSure)
  agree()
  // The fallen hero now counts under its new template and would pass for a gain, so its key is
  // taken out.
  const { [`1:${hero.tid}`]: _, ...gained } = gains(before)
  expect([hero.baseTpl.star, hero.level, Object.keys(hero.equipDic), btn3AddHero.visible]).toEqual([9, 200, [], true])
  // The price is paid in this prop, so its balance differs from the list; both sides are set to 0.
  expect({ ...gained, '3:100210': 0 }).toEqual({ ...promised, '3:100210': 0 })
})

test('after a look at another camp the list stands at the chosen hero again', () => {
  const picker = Heroback2.getIns()
  picker.show(HeroUtil.sort(bag.hero.list).at(-1)!.idHex!, 1)
  const { list0Camp, list0Hero } = picker.uiView,
    place = list0Hero.scroller.value
  tap(list0Camp.getCell(2)!)
  tap(list0Camp.getCell(0)!)
  // A place above 0 shows that the list really had to scroll; at 0 the comparison would prove
  // nothing.
  expect([place > 0, list0Hero.scroller.value]).toEqual([true, place])
  picker.closeUI()
})

test('a hero is reborn with all that its levels and grades cost; talents stay', () => {
  const hero = find('云将军', 9),
    detail = HeroDetailMan.getIns(),
    popup = HeroChongShengMan.getIns()
  detail.openByHero(hero.idHex)
  tap(detail.uiView.btnReborn)
  const { prizeList, labFreeTip, boxTimes, btnSure } = popup.uiView,
    promised = sumOf([...prizeList.array!]),
    before = owned()
  expect([labFreeTip.visible, boxTimes.visible]).toEqual([true, false])
  tap(btnSure)
  expect([hero.level, hero.grade, popup.isOpen]).toEqual([1, 0, false])
  // Must match exactly, not just contain the promise: a price taken from the money would show as a
  // negative number.
  expect(gains(before)).toEqual(promised)
})
