/*
 * Checks the star charts from the store's arithmetic up to the screen. The tests share one player
 * and run in order: the first feeds the store directly and empties it again, the second lights 12
 * stars, and the third starts from those 12 with the screen still open.
 */
import { expect, test } from 'vitest'
import { answerLate, atLevel, enterWorld, gm, pass, tap, textOf } from '../../../../test/world'
import { GameData } from '../../../frame/GameData'
import { ItemUtil } from '../../../frame/util/ItemUtil'
import { HeroUtil } from '../../hero/HeroUtil'
import { Managers } from '../../Managers'
import { PropGetInfoMan } from '../../prop/PropGetInfoMan'
import { PalaceStarStore } from './PalaceStarStore'

const player = enterWorld(),
  { palaceStarMan: man } = Managers,
  { bag, master } = GameData.getIns(),
  stars = () => ItemUtil.getNumByItemStr('3:100065:0')
atLevel(50)

// For 11 lights the level is [2, 1]: ceil(11 / 10) = 2, and 11 - 10 * 1 = 1 star in it. The costs
// are those of star 12.
test.each([
  [0, undefined, '', '3:100065:1 0:0:2000'],
  [1, [1, 1], '1003:100', '3:100065:1 0:0:4000'],
  [10, [1, 10], '1:100 2:2 3:12 4:6 7:20 1003:100', '3:100065:3 0:0:22000'],
  [11, [2, 1], '1:100 2:2 3:12 4:6 7:20 1001:100 1003:100', '3:100065:3 0:0:24000'],
  [70, [7, 10], '1:2800 2:14 3:336 4:168 7:140 1001:200 1002:100 1003:200 1004:200', ''],
])('a chart with %i lights: its level, its bonus, the next costs', (lights, level, bonus, costs) => {
  // The methods can be taken off the store because they name PalaceStarStore and not `this`.
  const { getStarLevelObjForOther, getTotal, getNext, setAll } = PalaceStarStore
  setAll({ data: { 1: lights } })
  expect(Object.values(getStarLevelObjForOther(1, lights) ?? {})).toEqual(level ?? [])
  expect(
    getTotal(1)
      .map(({ type, value }) => `${type}:${value}`)
      .join(' '),
  ).toBe(bonus)
  // Past the last star both costs are undefined, which join and trim turn into an empty text.
  expect([getNext(1)?.cost1, getNext(1)?.cost2].join(' ').trim()).toBe(costs)
  setAll({ data: {} })
})

test('a star costs what it says, strengthens all heroes of its profession, and the next one waits', () => {
  // The hero of profession 2 is the control: chart 1 must leave his power as it is.
  const hero = bag.hero.list.find(({ baseTpl }) => baseTpl.job === 1)!,
    other = bag.hero.list.find(({ baseTpl }) => baseTpl.job === 2)!,
    powers = () => [hero, other].map(hero => HeroUtil.getCP(hero)),
    [before, same] = powers(),
    { cp } = master
  gm('gain', '3:100065:30#0:0:100000')
  Managers.comRwdMan.closeUI()
  man.openUI()
  const { btnAdd, plusNameTxt, starContent1, starContent2, tabDot0, list } = man.uiView,
    owned = stars(),
    copper = master.wallet.m0
  expect([plusNameTxt.text, tabDot0.visible, PalaceStarStore.getTotal(1)]).toEqual(['角木蛟加成：', true, []])
  for (let i = 0; i < 10; i++) tap(btnAdd)
  // The ten stars cost 2000, 4000 and so on up to 20000 copper, 110000 together. That is more than
  // the gain above, so the player must have had some before.
  expect([owned - stars(), copper - master.wallet.m0]).toEqual([15, 110000])
  // Nothing was chosen by hand, so 10 lights move the view on to constellation 2.
  expect([starContent1.visible, starContent2.visible, plusNameTxt.text]).toEqual([false, true, '亢金龙加成：'])
  expect(PalaceStarStore.getTotal(1)).toEqual([
    { type: 1, value: 100 },
    { type: 2, value: 2 },
    { type: 3, value: 12 },
    { type: 4, value: 6 },
    { type: 7, value: 20 },
    { type: 1003, value: 100 },
  ])
  expect(powers()).toEqual([expect.any(Number), same])
  expect([powers()[0] > before, master.cp > cp]).toEqual([true, true])

  // another constellation is looked at; the next star brings its own back
  tap(list.getCell(0)!)
  expect([starContent1.visible, textOf(list.getCell(0)!)]).toEqual([true, '10 角木蛟'])
  tap(btnAdd)
  expect(starContent2.visible).toBe(true)
  // not the one that was on its way
  answerLate()
  tap(btnAdd)
  tap(list.getCell(0)!)
  pass(300)
  answerLate(0)
  // A choice made while the request is under way outlives the answer, which changes the store but
  // not what is chosen.
  expect(starContent1.visible).toBe(true)
  player.enter()
  // Ten stars, then one from each of the two later taps, still there after entering again.
  expect(PalaceStarStore.getLights(1)).toBe(12)
})

test('who is poor is told so, and a full chart has no further star', () => {
  const ways = PropGetInfoMan.getIns()
  gm('pay', `3:100065:${stars()}`)
  tap(man.uiView.btnAdd)
  expect([PalaceStarStore.getLights(1), ways.isOpen, textOf(ways.uiView)]).toEqual([12, true, expect.stringContaining('天界迷宫')])
  ways.closeUI()
  gm('stars', 1, 70)
  pass(16)
  const { btnAdd, noLevelUp, cost1, plusNameTxt, skillAttrList } = man.uiView
  // At 70 lights no next row exists, which hides button and cost, and the view stays at
  // constellation 7 instead of moving to an eighth.
  expect([btnAdd.visible, noLevelUp.visible, cost1.visible, plusNameTxt.text, skillAttrList.array!.length]).toEqual([
    false,
    true,
    false,
    '箕水豹加成：',
    9,
  ])
})
