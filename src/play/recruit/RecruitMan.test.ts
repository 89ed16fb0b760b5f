/*
 * Plays the recruiting screens in one simulated world that is entered once, so tickets, ingots,
 * heroes and clock carry over and the tests depend on their order. Steps tap the buttons or send
 * messages, move time on with pass, and then read texts, bag and wallet back. Before each test the
 * random roll is pinned to 0.5 and the spy on notices is cleared.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { atLevel, enterWorld, gm, pass, tap, textOf } from '../../../test/world'
import { GameData } from '../../frame/GameData'
import { LogicModule } from '../../frame/LogicModule'
import { Screens } from '../../frame/Screens'
import { RecruitMsg, BagMsg, TempleMsg } from '../../protocol'
import { MsgBoxMan } from '../common/MsgBoxMan'
import { Managers } from '../Managers'
import { DotId } from '../redDot/DotId'
import { RedDotMan } from '../redDot/RedDotMan'
import { RecruitGetMan } from './RecruitGetMan'
import { RecruitPointMan } from './RecruitPointMan'

const HOUR = 3600_000
enterWorld()
const { recruitMan, noticeMan, mainCityMan, comRwdMan } = Managers,
  { bag, master } = GameData.getIns(),
  result = RecruitGetMan.getIns(),
  told = vi.spyOn(noticeMan, 'showNotice'),
  gain = (items: string) => {
    gm('gain', items)
    comRwdMan.closeUI()
  },
  box = () => Screens.open.find(screen => screen instanceof MsgBoxMan)
const tickets = (tid: number) => bag.prop.getNum(tid)
/** What the screen says of the two draws: price, or that it is free, and the discount. */
const prices = () => {
  const { oneMoneyBox, freeTip, tenMoneyBox, discount } = recruitMan.uiView
  return [freeTip.visible ? '免费' : textOf(oneMoneyBox), textOf(tenMoneyBox), discount.visible].join(' | ')
}

/**
 * A bare object takes the place of a dot on the screen, as only its visible flag is read.
 */
const dot = { visible: false },
  isLit = () => dot.visible
RedDotMan.regDot(DotId.RECRUIT_BASIC, dot as never)
/**
 * Taken before the level is raised, so that the first test can show the change from dark to lit.
 */
const wasLit = isLit()
atLevel(40)
beforeEach(() => {
  told.mockClear()
  // the middle of every list of chances: nobody with five stars
  vi.spyOn(Math, 'random').mockReturnValue(0.5)
})

test('the first free draw lights its dot as soon as there are draws', () => {
  pass(16)
  expect([wasLit, isLit()]).toEqual([false, true])
})

test('each tab says what its draws cost; a free one comes back after its time', () => {
  recruitMan.openTab(0)
  pass(16)
  const { tabType, btnOne, cdTimeBox } = recruitMan.uiView
  // The price reads as what the player holds, then what the draw takes: 10 tickets held against
  // 10.
  expect(prices()).toBe('免费 | 消耗: 10 /10 | false')
  tap(btnOne)
  expect([tickets(100021), result.isOpen]).toEqual([10, true])
  result.closeUI()
  // The free draw took no ticket, so one draw now shows 10 held against a price of 1, and the
  // countdown starts at its full eight hours.
  expect([prices(), textOf(cdTimeBox)]).toEqual(['消耗: 10 /1 | 消耗: 10 /10 | false', '免费倒计时: 08:00:00'])
  tap(tabType.getChildByName('item1')!)
  expect(prices()).toBe('消耗: 200 /10 | 消耗: 200 /100 | false')
  tap(tabType.getChildByName('item2')!)
  // With fewer than 10 tickets costOf turns to ingots, here 1000 held against 2250, and a price in
  // ingots is what makes the discount visible.
  expect(prices()).toBe('免费 | 消耗: 1000 /2250 | true')
  gain('3:100022:5')
  pass(16)
  // Five more tickets make up the 10 that are needed, so the price goes back from ingots to
  // tickets.
  expect(prices()).toBe('免费 | 消耗: 10 /10 | false')
  gm('pay', '3:100022:5')
  tap(tabType.getChildByName('item0')!)
  // a phone whose clock is a little ahead asks for it before its time
  pass(8 * HOUR - 900)
  LogicModule.sendMsg(RecruitMsg.RECRUIT_CALL_ASK, { value: 1 })
  // With less than a second left the draw still counts as free: the tickets stay at 10 instead of
  // falling to 9.
  expect(tickets(100021)).toBe(10)
  result.closeUI()
  pass(8 * HOUR)
  expect(prices()).toBe('免费 | 消耗: 10 /10 | false')
  recruitMan.closeUI()
})

test('too few tickets: ingots are offered, also over the last result', () => {
  recruitMan.openUI()
  pass(16)
  const { btnOne, btnTen } = recruitMan.uiView,
    heroes = bag.hero.list.length
  tap(btnOne)
  tap(btnTen)
  // The free draw brings one hero. Ten take 10 tickets or 2250 ingots, and 5 tickets and 1000
  // ingots cover neither, so no offer appears.
  expect([bag.hero.list.length - heroes, box()]).toEqual([1, undefined])
  gain('0:1:5000')
  result.closeUI()
  tap(btnTen)
  expect(textOf(box()!.uiView)).toContain('是否使用元宝2250购买25000英雄经验（同时附赠10次英雄招募）')
  const { m1, heroExp } = master.wallet
  tap((box() as MsgBoxMan).uiView.btnSure)
  // One free hero and ten bought ones make 11, at the price of a single offer.
  expect([bag.hero.list.length - heroes, master.wallet.m1 - m1, master.wallet.heroExp - heroExp]).toEqual([11, -2250, 25000])

  // through the cards to the end, then once more from there
  const { shakeBox, btnShowBox, btnAgain, btnSure, heroList } = result.uiView
  expect(btnShowBox.visible).toBe(false)
  tap(shakeBox)
  expect([btnShowBox.visible, heroList.array!.length]).toEqual([true, 11])
  tap(btnAgain)
  // Agreeing closes the open result before the next request goes out, so its answer starts again
  // with hidden cards.
  tap((box() as MsgBoxMan).uiView.btnSure)
  expect([bag.hero.list.length - heroes, btnShowBox.visible]).toEqual([21, false])
  // whoever skips the cards where the next draw appears looks first
  for (const _ of [1, 2]) tap(btnAgain)
  expect([btnShowBox.visible, box()]).toEqual([true, undefined])
  pass(3000)
  tap(btnSure)
  expect(result.isOpen).toBe(false)
})

test('a hero of five stars waits for the player before the others go on', () => {
  // Replaces the 0.5 from beforeEach with a roll that brings heroes of five stars.
  vi.spyOn(Math, 'random').mockReturnValue(0.999)
  // Tickets come first, so that the draw is paid at once and not offered for ingots.
  gain('3:100022:10')
  recruitMan.recruitHero(6)
  const { superHeroBox, nameIcon, shakeBox, btnShowBox } = result.uiView
  pass(3000)
  // Three seconds have gone by without a tap, and the hero is still shown.
  expect([superHeroBox.visible, btnShowBox.visible, nameIcon.text.length > 0]).toEqual([true, false, true])
  for (let i = 0; i < 10; i++) tap(shakeBox)
  expect([superHeroBox.visible, btnShowBox.visible]).toEqual([false, true])
  result.closeUI()
})

test('one request at a time; the points pay for a draw of their own', () => {
  // The request counts as sent but never gets an answer, so callTime stays set. Returning false
  // would clear it and let the second request through.
  const send = vi.spyOn(recruitMan, 'sendAlone').mockReturnValue(true),
    points = RecruitPointMan.getIns()
  gm('points', '1000')
  recruitMan.realRecruit(1)
  pass(1500)
  recruitMan.realRecruit(1)
  expect([send.mock.calls.length, told.mock.lastCall]).toEqual([1, ['你点击过于频繁，稍候再试！']])
  // 1500 ms were within the 2000 that a request may wait; 600 more make 2100, so the draws below
  // are not refused for haste.
  pass(600)
  send.mockRestore()

  points.openUI()
  // The points are enough for a draw, so the VIP level alone turns the button gray. It still
  // answers a tap with the reason.
  expect([textOf(points.uiView.tipLab), points.uiView.btnRecruit.gray]).toEqual(['(VIP3方可召唤)', true])
  tap(points.uiView.btnRecruit)
  expect(told.mock.lastCall).toEqual(['vip3方可召唤'])
  gm('vip', '3')
  pass(16)
  tap(points.uiView.btnRecruit)
  expect([points.isOpen, result.isOpen]).toEqual([false, true])
  pass(3000)
  tap(result.uiView.shakeBox)
  // A draw for points hands the result screen no way to repeat it, so btnAgain is hidden. Its hero
  // has five stars even with a roll of 0.5.
  expect([result.uiView.btnAgain.visible, bag.hero.list.at(-1)!.baseTpl.star]).toEqual([false, 5])
  result.closeUI()
  points.openUI()
  tap(points.uiView.btnRecruit)
  // The first draw has used up too many of the points for a second one.
  expect(told.mock.lastCall).toEqual(['积分不足'])
})

test('the city shows a dot for free draws, and before the first visit for any that could be paid', () => {
  const dot = () => {
    pass(16)
    return mainCityMan.uiView.dotRecruit.visible
  }
  recruitMan.openUI()
  // Opening the screen marked the payable draws as seen, and these two draws leave nothing free,
  // so no reason for a dot remains.
  for (const type of [1, 5]) recruitMan.recruitHero(type)
  result.closeUI()
  expect(dot()).toBe(false)
  gain('3:100022:10')
  recruitMan.refreshRecruitData()
  // Ten new tickets could pay for a draw, but after a visit only a free draw or newly earned
  // points may light the city.
  expect(dot()).toBe(false)
  pass(48 * HOUR)
  expect(dot()).toBe(true)
})

test('a drawn hero whom only a newer client knows keeps nobody from going on', () => {
  // The answer is handed in without a request, so that it can name a hero whom this client doesn't
  // know.
  LogicModule.exeMsg(RecruitMsg.RECRUIT_CALL_REC, { result: { type: 1, heroes: [9], items: '' } })
  pass(2000)
  tap(result.uiView.btnSure)
  expect(result.isOpen).toBe(false)
})

test('without room for another hero nothing is drawn or made of fragments, and the player hears why', () => {
  gm('crowd', 100)
  gain('4:301001:50')
  const { length } = bag.hero.list,
    { friendship } = master.wallet
  expect(recruitMan.recruitHero(1)).toBe(false)
  gm('points', '1000')
  const points = RecruitPointMan.getIns()
  points.openUI()
  tap(points.uiView.btnRecruit)
  // recruitHero checks for room itself, but these three requests go past that check, so the
  // refusal has to come from the server.
  for (const ask of [
    () => recruitMan.realRecruit(1),
    () => LogicModule.sendMsg(BagMsg.FRAGMENT_MERGE_REQ, { id: 301001, num: 1 }),
    () => LogicModule.sendMsg(TempleMsg.TEMPLE_CALL_ASK, { type: 1 }),
  ])
    ask()
  expect([bag.hero.list.length, master.wallet.friendship, bag.fragment.getNum(301001)]).toEqual([length, friendship, 50])
  // Five tries, namely recruitHero, the points button and the three requests, give the same notice
  // once each.
  expect(told.mock.calls).toEqual(Array(5).fill(['英雄位置已满，请扩充位置或献祭英雄']))
})
