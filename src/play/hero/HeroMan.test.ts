/*
 * Drives the hero screen from outside: taps on its cells and messages passed to
 * `LogicModule.exeMsg` go in, and what the lists, labels and spies then hold is compared. The bag
 * and the managers are shared by the tests, and `beforeEach` restores the mocks and reopens the
 * roster without refilling the bag. A hero deleted in one test is therefore missing in the next,
 * and the counts depend on the order in which the tests run.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { formCrowd } from '../../../sandbox/server/hero/company'
import { atLevel, enterWorld, pass, tap } from '../../../test/world'
import type { List, Sprite } from '../../engine'
import type { HeroData } from '../../frame/data/HeroData'
import { GameData } from '../../frame/GameData'
import { LogicModule } from '../../frame/LogicModule'
import { SoundMan } from '../../frame/SoundMan'
import { BagMsg, MasterMsg, PersonalMsg, HeroMsg } from '../../protocol'
import { MsgBoxMan } from '../common/MsgBoxMan'
import { Managers } from '../Managers'
import { AddCPMan } from '../master/AddCPMan'
import { PositionStore } from '../position/PositionStore'
import { HeroDetailMan } from './HeroDetailMan'
import type { HandbookEntry } from './HeroTJCell'
import { HeroTJDetailMan } from './HeroTJDetailMan'

enterWorld()
const { heroMan, noticeMan } = Managers,
  { bag, master } = GameData.getIns(),
  names = (list: List) => (list.array as (HeroData | HandbookEntry)[]).map(({ baseTpl }) => baseTpl.name),
  cellOf = (name: string): Sprite => {
    // Looks up the first hero of that name. It has to be listed under the chosen camp and be in
    // sight, for the list makes cells only for what is seen.
    const { list0Hero } = heroMan.uiView
    return list0Hero.getCell(names(list0Hero).indexOf(name))!
  }

beforeEach(() => {
  vi.restoreAllMocks()
  heroMan.openByType(0)
})

test('the roster: those of the story first, by camps, with the room that is left', () => {
  const { list0Hero, list0Camp, noAnythingBox, labCapacity } = heroMan.uiView,
    camps: string[][] = []
  // Camp 0 stands for all heroes. The roster's camp list begins with it, so here the cell's index
  // is the camp's number.
  for (const camp of [0, 4, 2]) {
    tap(list0Camp.getCell(camp)!)
    camps.push(names(list0Hero).slice(0, 6))
  }
  expect(camps).toEqual([
    ['赤羽', '青岚', '小满', '白团', '灵芽', '玄烛'],
    ['赤羽', '沧澜', '云将军', '月弦'],
    ['青岚', '灵芽', '松翁'],
  ])
  LogicModule.exeMsg(BagMsg.DELETE_REC, {
    type: 1,
    _idHexList: bag.hero.list.filter(({ baseTpl }) => baseTpl.camp === 2).map(({ idHex }) => idHex!),
  })
  // Drawing is put off, so a frame has to pass before the emptied list can be read.
  pass(16)
  // The label counts the whole bag and not the chosen camp: nobody of camp 2 is left to list, yet
  // it reads 20.
  expect([names(list0Hero), noAnythingBox.visible, labCapacity.text]).toEqual([[], true, '20/100'])
})

test('a dot shows while a hero of the story can be improved', () => {
  const { imgDot0 } = heroMan.uiView,
    [hero] = PositionStore.getAdvHeroDataArr(),
    mark = () => cellOf(hero.baseTpl.name).getChildByName('imgDot')!.visible
  expect([imgDot0.visible, mark()]).toEqual([true, true])
  // The dot goes out only when no way to improve is left: no better piece to wear, no hero to use
  // up, no m0 to pay with. This list is replaced directly, without a message, hence the reopening
  // below.
  bag.equip.list = []
  // nobody is left whom a star could use up
  const spare = bag.hero.list.filter(({ baseTpl, level }) => baseTpl.name === '小满' && level === 1)
  LogicModule.exeMsg(BagMsg.DELETE_REC, { type: 1, _idHexList: spare.map(({ idHex }) => idHex!) })
  LogicModule.exeMsg(MasterMsg.WALLET_REC, { data: { ...master.wallet, m0: 0 } })
  heroMan.openByType(0)
  pass(16)
  expect([imgDot0.visible, mark()]).toEqual([false, false])
})

test('a tap opens a hero, but not one that serves another', () => {
  const told = vi.spyOn(noticeMan, 'showNotice').mockReturnValue(),
    detail = HeroDetailMan.getIns()
  // This one is a deputy: the tap ends in a notice and the detail screen stays closed.
  tap(cellOf('月弦'))
  expect([detail.isOpen, told.mock.calls]).toEqual([false, [['该英雄是副将，不可操作']]])
  tap(cellOf('沧澜'))
  expect([detail.isOpen, detail.heroData?.baseTpl.name]).toEqual([true, '沧澜'])
  // the roster goes on underneath
  LogicModule.exeMsg(BagMsg.HERO_NEW_REC, { list: formCrowd(1) })
  tap(detail.uiView.btnClose)
  expect([heroMan.isOpen, heroMan.uiView.list0Hero.array!.length]).toEqual([true, 18])
})

test('300 heroes need no more cells than are seen; news that move nobody leave the roster where it is', () => {
  const { list0Hero } = heroMan.uiView,
    [{ idHex = '' }] = PositionStore.getAdvHeroDataArr(),
    isInSight = () => !!list0Hero.getCell(200)
  // Far more heroes than fit, so that index 200 has a cell only while the list is scrolled to it.
  LogicModule.exeMsg(BagMsg.HERO_NEW_REC, { list: formCrowd(300) })
  pass(16)
  expect(list0Hero.array!.length).toBeGreaterThan(300)
  expect(list0Hero.children.length).toBeLessThan(40)
  list0Hero.scrollTo(200)
  // A new skin is not among the commands that send the roster to its top.
  LogicModule.exeMsg(PersonalMsg.CHANGE_SKIN_REC, { heroIdHex: idHex, skin: 0 })
  pass(16)
  expect(isInSight()).toBe(true)
  // The message carries no new value, and still the roster jumps back: the kind of news counts,
  // not what it changed.
  LogicModule.exeMsg(HeroMsg.UPDATE_BASE_REC, { _idHex: idHex })
  pass(16)
  expect(isInSight()).toBe(false)
})

test('the handbook: a camp at a time, grey what the player never had, each as far as it can be raised', () => {
  const { tabType, list1Camp, list1Hero } = heroMan.uiView,
    detail = HeroTJDetailMan.getIns(),
    isGrey = (name: string) => list1Hero.getCell(names(list1Hero).indexOf(name))!.getChildByName('boxCtn')!.children[0].gray
  tap(tabType.getChildByName('item1')!)
  // The handbook's camps begin at 1, so the cell at index 1 is camp 2.
  tap(list1Camp.getCell(1)!)
  // 青岚 was deleted from the bag by the first test and is still not grey: what counts is having had
  // the hero once.
  expect([names(list1Hero).slice(0, 2), isGrey('青岚'), isGrey('丹童子')]).toEqual([['灵芽', '丹童子'], false, true])
  LogicModule.exeMsg(PersonalMsg.ACTIVE_TJ_REC, { tid: 103404 })
  list1Hero.refresh()
  expect(isGrey('丹童子')).toBe(false)

  tap(list1Hero.getCell(0)!)
  const { labName, labLevel, imgPrev, imgNext, listGrade, labCP } = detail.uiView
  expect([labName.text, labLevel.text, listGrade.width, imgPrev.disabled, imgNext.disabled]).toEqual(['灵芽', '100/100', 175, true, false])
  const power = labCP.text
  // The detail screen walks through the entries of the tapped camp, in their order. The first has
  // nobody before it, which is why `imgPrev` is disabled above.
  tap(imgNext)
  expect([labName.text, labCP.text === power]).toEqual(['丹童子', false])
  tap(detail.uiView.btnClose)

  // it opens again where it was left
  Managers.mainCityMan.openUI()
  heroMan.openUI()
  // The tab is remembered, the camp is not: it had index 1 and is back at 0.
  expect([heroMan.uiView.box1.visible, list1Camp.selectedIndex]).toEqual([true, 0])
  // the totems are closed at first
  const told = vi.spyOn(noticeMan, 'showNotice').mockReturnValue()
  // Below level 35 this gives the one notice that is expected. After the rise to 50 the tap on the
  // tab passes the same check and adds none.
  heroMan.openTotem()
  atLevel(50)
  tap(tabType.getChildByName('item2')!)
  expect([told.mock.calls, tabType.selectedIndex]).toEqual([[['主角等级35级开放']], 2])
})

test('more room costs more with every second purchase; the server takes the ingots', () => {
  // Each question is answered with yes at once, so a tap leads straight to the purchase.
  const { btnAddCap, labCapacity } = heroMan.uiView,
    ask = vi.spyOn(MsgBoxMan, 'show').mockImplementation((_, answer) => (answer as (sure: boolean) => void)(true))
  for (const _ of [1, 2, 3]) tap(btnAddCap)
  expect(ask.mock.calls.map(([text]) => text)).toEqual([100, 100, 150].map(price => `是否花费${price}元宝扩充5个英雄位置数量上限？`))
  // Three purchases of 5 places turn 100 into 115. They cost 100 + 100 + 150 = 350, which leaves
  // 650 ingots.
  expect([labCapacity.text.split('/')[1], master.wallet.m1]).toEqual(['115', 650])
})

test('a rise in power is told, a fall is not, and only a new level sounds', () => {
  const show = vi.spyOn(AddCPMan.getIns(), 'show').mockReturnValue(),
    play = vi.spyOn(SoundMan, 'playSound'),
    [{ idHex: _idHex = '', level }] = PositionStore.getAdvHeroDataArr(),
    heard = () => [show.mock.calls.length, play.mock.calls.length]
  LogicModule.exeMsg(HeroMsg.UPDATE_BASE_REC, { _idHex, level: level + 1 })
  expect(heard()).toEqual([1, 1])
  // None of these may be heard: the level it already has, a fall back to the old one, and a hero
  // that is not in the bag.
  for (const change of [
    { _idHex, level: level + 1 },
    { _idHex, level },
    { _idHex: 'gone', level: 99 },
  ])
    LogicModule.exeMsg(HeroMsg.UPDATE_BASE_REC, change)
  expect(heard()).toEqual([1, 1])
})
