/*
 * Plays through the sacrifice screen in a simulated world: giving up heroes, dissolving fragments
 * and merging a hero. The tests share one player, whose bag keeps what earlier tests granted or
 * used up, so amounts are mostly compared with a value read just before. Notices are captured
 * instead of shown, and celebrating popups are closed before each test so that they don't lie over
 * what is tapped.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { gain } from '../../../sandbox/server/bag/bag'
import { countOf } from '../../../sandbox/server/task/counts'
import { Kind } from '../../../sandbox/templates/kinds'
import { heroNamed } from '../../../sandbox/templates/battle'
import { enterWorld, pass, tap, textOf } from '../../../test/world'
import type { Sprite } from '../../engine'
import { GameData } from '../../frame/GameData'
import { LogicModule } from '../../frame/LogicModule'
import { Screens } from '../../frame/Screens'
import { FuncId } from '../../protocol/FuncId'
import { BattleMsg, GMMsg, SacrificeMsg } from '../../protocol'
import { HeroDetailMan } from '../hero/HeroDetailMan'
import { HeroMaterialMan } from '../hero/HeroMaterialMan'
import { HeroUpStarSuccMan } from '../hero/HeroUpStarSuccMan'
import { Managers } from '../Managers'
import { sacrificeReturns, starProp } from './returns'
import { SacrificeFrag } from './SacrificeFrag'
import { SacrificeHero } from './SacrificeHero'

const player = enterWorld(),
  { bag, master } = GameData.getIns(),
  { sacrificeMan } = Managers,
  told = vi.spyOn(Managers.noticeMan, 'showNotice').mockReturnValue(),
  command = (id: string, ...params: string[]) => LogicModule.sendMsg(GMMsg.EXECUTE_REQ, { id, params }),
  settle = () => {
    // Lets three seconds go by in steps of 600 ms, so that things started in one step can go on in
    // the next.
    for (let i = 0; i < 5; i++) pass(600)
  }
command('level', '60')
settle()

/** Closes what celebrates, one after the other. */
function clear() {
  const celebrating = () => Screens.open.find(({ placement, cover }) => placement === 'standing' && cover)
  // Looks again after each closing and another wait, because the next popup may only appear once
  // the one before it is gone.
  for (settle(); celebrating(); settle()) celebrating()!.closeUI()
}

beforeEach(() => {
  clear()
  // Forgets the recorded calls but keeps the replacement, so notices stay silent and `lastCall`
  // belongs to the current test.
  told.mockClear()
})

test('heroes go in by themselves or by taps, and what they bring is shown before', () => {
  sacrificeMan.openByType(1)
  const { btn0Quick, btn0Sacrifice, list0Hero, lab0SelectNum, lab0Num, list0Camp } = sacrificeMan.uiView,
    popup = SacrificeHero.getIns(),
    weak = () => bag.hero.list.filter(({ baseTpl, lock }) => baseTpl.star < 5 && !lock?.manual).length,
    before = weak(),
    { length } = bag.hero.list
  tap(btn0Sacrifice)
  expect(told.mock.lastCall).toEqual(['请选择英雄'])
  tap(btn0Quick)
  // the three of the story's line-up stay
  expect([lab0SelectNum.text, lab0Num.text]).toEqual([`已放入英雄:${before - 3}/15`, '16'])
  // those of other camps stay chosen
  tap(list0Camp.getCell(5)!)
  expect(list0Hero.array!.map(choice => choice!.heroData!.baseTpl.name).join(' ')).toBe('夜罗 玄烛 玄烛 玄烛 玄烛 玄烛')
  tap(btn0Sacrifice)
  // Nobody chosen has five stars, so there is no warning and the button can be pressed at once.
  expect([popup.uiView.tipBox.visible, popup.uiView.btnSure.disabled, popup.uiView.btnSure.label]).toEqual([false, false, '献祭'])
  const ash = popup.uiView.listItem.array!.find(({ tid }) => tid === 200014)!.num!,
    { heroAsh } = master.wallet
  tap(popup.uiView.btnSure)
  // Exactly the three held back are left among the weak, and the wallet grows by the ash that the
  // popup announced.
  expect([weak(), master.wallet.heroAsh - heroAsh]).toEqual([3, ash])
  // tasks that ask for heroes still count them
  expect(countOf(player.role, Kind.HEROES)).toBe(length)
  // who has risen far needs his own kind, and somebody else climbs the tower
  gain(player, `1:${heroNamed('石岳', 4).id}:1#1:${heroNamed('石岳', 6).id}:1#1:${heroNamed('小满', 4).id}:1`)
  // The last hero in the bag is the last one granted, the four-star 小满.
  const climber = bag.hero.list.at(-1)!.idHex!
  LogicModule.sendMsg(BattleMsg.POSITION_SET_REQ, { funcId: FuncId.TOWER, tid: 1, grids: [{ _idHex: climber, pos: 1 }] })
  clear()
  tap(list0Camp.getCell(0)!)
  tap(btn0Quick)
  // With those two and the three from the story spared, quick fill finds no candidate, so it
  // chooses nobody and says so.
  expect([lab0SelectNum.text, told.mock.lastCall]).toEqual(['已放入英雄:0/15', ['没有可快速放入的5星以下英雄']])
})

test('who was chosen on an earlier visit is spared', () => {
  gain(player, `1:${heroNamed('石岳', 4).id}:3`)
  // Two heroes are tapped on the first visit and one on the second. Closing the screen in between
  // must not add the earlier ones to the new number.
  for (const chosen of [2, 1]) {
    sacrificeMan.openByType(1)
    for (let i = 0; i < chosen; i++) tap(sacrificeMan.uiView.list0Hero.getCell(i)!)
    expect(sacrificeMan.uiView.lab0SelectNum.text).toBe(`已放入英雄:${chosen}/15`)
    sacrificeMan.closeUI()
  }
})

test('five stars ask for three seconds of thought, and three such heroes bring one prop for another', () => {
  // Three are granted for the exchange at the end, but only one is chosen on the screen, which is
  // enough to start the countdown.
  gain(player, `1:${heroNamed('青岚', 5).id}:3`)
  sacrificeMan.openByType(1)
  const { btn0Sacrifice, btn0Cancel, list0Hero, list0Camp } = sacrificeMan.uiView,
    popup = SacrificeHero.getIns()
  tap(list0Camp.getCell(5)!)
  tap(list0Hero.getCell(0)!)
  tap(btn0Sacrifice)
  const { btnSure, btnCancel } = popup.uiView,
    labels = [btnSure.label]
  // The label is taken once before any time passes and then after each second: 3, 2, 1, and
  // finally without a number, when the button works.
  for (let i = 0; i < 3; i++) {
    pass(1000)
    labels.push(btnSure.label)
  }
  expect([labels, btnSure.disabled]).toEqual([['献祭(3)', '献祭(2)', '献祭(1)', '献祭'], false])
  tap(btnCancel)
  tap(btn0Cancel)
  // Takes the last three that match, in case the bag already held heroes of that name and star.
  const five = bag.hero.list.filter(({ baseTpl }) => baseTpl.name === '青岚' && baseTpl.star === 5).slice(-3),
    prop = starProp[five[0].baseTpl.camp],
    before = bag.prop.getNum(prop)
  // Sent directly, without the popup. The three heroes yield one prop of their camp, both in the
  // forecast of `sacrificeReturns` and in the bag.
  LogicModule.sendMsg(SacrificeMsg.HERO_SACRIFICE_REQ, { ids: five.map(({ idHex }) => idHex!) })
  expect([five.length, sacrificeReturns(five).find(({ tid }) => tid === prop)!.num, bag.prop.getNum(prop) - before]).toEqual([3, 1, 1])
})

test('a number of fragments is dissolved, never more than there are', () => {
  gain(player, '4:301001:12')
  sacrificeMan.openByType(2)
  const { list1Frag, input1Num, btn1Minus, btn1Plus, btn1Sacrifice } = sacrificeMan.uiView,
    popup = SacrificeFrag.getIns()
  // Choosing a kind sets the number to all 12, so the plus tap after it changes nothing. Typing 11
  // and tapping minus then gives the 10 that the popup names.
  tap(list1Frag.getCell(0)!)
  tap(btn1Plus)
  expect(input1Num.text).toBe('12')
  input1Num.enter('11')
  tap(btn1Minus)
  tap(btn1Sacrifice)
  expect(textOf(popup.uiView.htmlDesc)).toBe('本次分解10个【青岚】可获得以下资源：')
  const { heroAsh } = master.wallet,
    [{ num }] = popup.uiView.listItem.array!
  tap(popup.uiView.btnSure)
  // Two of the 12 are left, and the first entry of the preview equals the ash that was gained.
  expect([bag.fragment.getNum(301001), master.wallet.heroAsh - heroAsh]).toEqual([2, num])
})

test("a hero is merged from the star page's link", () => {
  const hero = bag.hero.list.find(({ baseTpl }) => baseTpl.name === '青岚')!,
    detail = HeroDetailMan.getIns()
  // Supplies materials for the merge, and the celebrations this may set off are cleared away
  // before the hero's screen is opened.
  command('material', '青岚')
  clear()
  detail.openByHero(hero.idHex)
  tap(detail.uiView.tabType.getChildByName('item1')!)
  tap(detail.uiView.btnMerge)
  const { labName, listMergeCost, btn2Merge, list2MergeHero } = sacrificeMan.uiView,
    cell: Sprite = list2MergeHero.getCell(0)!
  // The link closes the hero's screen and opens the merge page with this hero filled in. Only the
  // third cost, four other heroes, is still at 0 because the player has to pick them.
  expect([detail.isOpen, labName.text, textOf(listMergeCost)]).toEqual([
    false,
    '青岚',
    '青岚 1/1 青岚 1/1 5星仙族英雄 0/4 进阶石 2680/1000',
  ])
  // The selected row is the hero's next star stage, not its present one.
  expect([list2MergeHero.array![0].row.id, textOf(cell)]).toEqual([hero.baseTpl.nextStarId, '6/6'])
  const { dotCamp0, dotCamp1, dotCamp2 } = sacrificeMan.uiView
  expect([dotCamp0.visible, dotCamp1.visible, dotCamp2.visible]).toEqual([true, false, true])
  tap(btn2Merge)
  // Merging is refused until the four heroes are picked, and the notice names the cost that is
  // short.
  expect(told.mock.lastCall).toEqual(['请选满5星仙族英雄'])
  // Cell 2 is that third cost. Tapping it opens the material popup, where one button fills the
  // places and the other confirms them.
  tap(listMergeCost.getCell(2)!)
  tap(HeroMaterialMan.getIns().uiView.btnOneKey)
  tap(HeroMaterialMan.getIns().uiView.btnSelect)
  tap(btn2Merge)
  settle()
  // The hero object found at the start is itself raised to six stars, so the reference taken
  // before the merge still holds.
  expect([hero.baseTpl.star, HeroUpStarSuccMan.getIns().isOpen]).toEqual([6, true])
})
