import { expect, test } from 'vitest'
import { enterWorld, gm, pass, tap, textOf } from '../../../../test/world'
import { GameData } from '../../../frame/GameData'
import { LogicModule } from '../../../frame/LogicModule'
import { ItemUtil } from '../../../frame/util/ItemUtil'
import { HeroUtil } from '../../hero/HeroUtil'
import { Managers } from '../../Managers'
import { PropGetInfoMan } from '../../prop/PropGetInfoMan'
import { PalaceStarStore } from './PalaceStarStore'

const player = enterWorld(),
  { palaceStarMan: man } = Managers,
  { bag, master } = GameData.getIns(),
  stars = () => ItemUtil.getNumByItemStr('3:100065:0')
LogicModule.exeMsg('2.100', { level: 50, exp: 0 })

test('the level of a chart follows its lights', () => {
  const levels = [0, 1, 10, 11, 70].map(lights => PalaceStarStore.getStarLevelObjForOther(1, lights))
  expect(levels).toEqual([
    undefined,
    { starType: 1, starLevel: 1 },
    { starType: 1, starLevel: 10 },
    { starType: 2, starLevel: 1 },
    { starType: 7, starLevel: 10 },
  ])
})

test('a star costs what it says, strengthens all heroes of its profession, and the next one waits', () => {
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
  expect([owned - stars(), copper - master.wallet.m0]).toEqual([15, 110000])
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
  player.enter()
  expect(PalaceStarStore.getLights(1)).toBe(11)
})

test('who is poor is told so, and a full chart has no further star', () => {
  const ways = PropGetInfoMan.getIns()
  gm('pay', `3:100065:${stars()}`)
  tap(man.uiView.btnAdd)
  expect([PalaceStarStore.getLights(1), ways.isOpen, textOf(ways.uiView)]).toEqual([11, true, expect.stringContaining('天界迷宫')])
  ways.closeUI()
  gm('stars', 1, 70)
  pass(16)
  const { btnAdd, noLevelUp, cost1, plusNameTxt, skillAttrList } = man.uiView
  expect([btnAdd.visible, noLevelUp.visible, cost1.visible, plusNameTxt.text, skillAttrList.array!.length]).toEqual([
    false,
    true,
    false,
    '箕水豹加成：',
    9,
  ])
})
