/*
 * Tests the counting of tries and the clearing of floors on the first tower, through its `Floors`
 * and `TowerData` on the client and through requests to the test server. `beforeEach` puts tries,
 * VIP level, cleared floors and notices back, so each test starts with one free try, two to buy
 * and floor 10 cleared. `answerLate` holds the server's answers back, which lets the tests tap
 * while a request is still on its way.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { answerLate, atLevel, enterWorld, gm, pass, tap, textOf } from '../../../test/world'
import { GameData } from '../../frame/GameData'
import { LogicModule } from '../../frame/LogicModule'
import { Screens } from '../../frame/Screens'
import { SystemMsg, TowerMsg } from '../../protocol'
import { MsgBoxMan } from '../common/MsgBoxMan'
import { Managers } from '../Managers'
import { TowerData } from '../tower/TowerData'
import { towers } from '../tower/towers'

const player = enterWorld(),
  { master } = GameData.getIns(),
  notice = vi.spyOn(Managers.noticeMan, 'showNotice')
const box = () =>
  Screens.open.find(screen => screen.uiView.name === 'MsgBox')!.uiView as never as Record<'btnSure' | 'btnCancel' | 'htmlDesc', never>
/**
 * Tries left, tries that can still be bought, and the price of the next one, in this order.
 */
const tries = () => [TowerData.getLeftTimes(false), TowerData.getLeftBuyTimes(false), TowerData.getBuyTimesCost(false)]
/** Taps on without waiting for rewards that lie over the screen. */
const sweep = (floor = 3) => {
  towers[0].sweep(floor)
  Managers.comRwdMan.closeUI()
}
atLevel(50)

beforeEach(() => {
  gm('tries')
  gm('vip', 2)
  gm('floors', 1080, 10)
  gm('gain', '0:1:1000')
  Managers.comRwdMan.closeUI()
  notice.mockClear()
})

test('tries: free ones, then as many as the VIP level sells, at rising prices; all anew with the day', () => {
  expect(tries()).toEqual([1, 2, 50])
  sweep()
  expect(tries()).toEqual([0, 2, 50])
  LogicModule.sendMsg(SystemMsg.BUY_PLAY_TIMES_REQ, { funcId: 1080 })
  expect(tries()).toEqual([1, 1, 100])
  // The limit rises from 2 to 4 in all; one is bought already, so 3 remain. The price follows the
  // number bought and stays at 100.
  gm('vip', 6)
  expect(tries()).toEqual([1, 3, 100])
  // a day's purchases are many in one, or none
  const { m1 } = master.wallet
  // Four are one more than the 3 left, so the whole purchase is refused instead of being cut down,
  // and a negative number must not pay ingots back.
  LogicModule.sendMsg(SystemMsg.BUY_PLAY_TIMES_REQ, { funcId: 1080, num: 4 })
  LogicModule.sendMsg(SystemMsg.BUY_PLAY_TIMES_REQ, { funcId: 1080, num: -1 })
  expect([master.wallet.m1 - m1, notice.mock.lastCall]).toEqual([0, ['本日购买次数已达上限']])
  LogicModule.sendMsg(SystemMsg.BUY_PLAY_TIMES_REQ, { funcId: 1080, num: 3 })
  // beyond the last row the price stays
  expect([m1 - master.wallet.m1, ...tries()]).toEqual([100 + 150 + 150, 4, 0, 150])
  gm('day')
  expect(tries()).toEqual([1, 4, 50])
})

test('a sweep is free, then paid after a question, then refused; impatient taps sweep once', () => {
  const swept = vi.spyOn(player, 'changed'),
    { m1 } = master.wallet,
    sweeps = () => swept.mock.calls.filter(([what]) => what === 'swept'),
    times = () => sweeps().length
  answerLate()
  sweep()
  sweep()
  // the only free one is on its way already: this one would cost ingots unasked
  sweep(4)
  answerLate(0)
  pass(300)
  expect(sweeps()).toEqual([['swept', { funcId: 1080, floor: 3 }]])
  sweep()
  expect(textOf(box().htmlDesc)).toBe('是否花费50元宝进行一次扫荡？（今日还可购买2次）')
  tap(box().btnCancel)
  expect(times()).toBe(1)
  // nobody pays more than he has agreed to
  sweep()
  // A purchase arrives while the question stands at 50. It makes one bought, so the price is now
  // 100, and agreeing must bring a new question instead of a sweep.
  LogicModule.exeMsg(SystemMsg.BUY_PLAY_TIMES_REC, { funcId: 1080, playTimes: { freeTimes: { 1: 1 }, buyTimes: { 1: 1 } } })
  tap(box().btnSure)
  expect([times(), textOf(box().htmlDesc)]).toEqual([1, expect.stringContaining('100元宝')])
  tap(box().btnCancel)
  // The record above was made up for the client; asking for the data brings back the server's
  // counts, and with them the price of 50.
  LogicModule.sendMsg(TowerMsg.DATA_REQ)
  // These are running totals: 50 for the first, then 50 + 100 = 150.
  for (const price of [50, 150]) {
    sweep()
    tap(box().btnSure)
    Managers.comRwdMan.closeUI()
    expect(m1 - master.wallet.m1).toBe(price)
  }
  sweep()
  // One free sweep and the two that VIP level 2 sells make three.
  expect([times(), notice.mock.lastCall]).toEqual([3, ['今日已无购买次数']])
})

test('the price of a try is asked for when the last paid sweep has been counted', () => {
  sweep()
  answerLate(2000)
  sweep()
  tap(box().btnSure)
  const buy = () => {
    TowerData.triesOf(false).buy()
    return MsgBoxMan.isAsking && textOf(box().htmlDesc)
  }
  // The paid sweep is still unanswered, so no box opens; a question now would name the old price
  // of 50.
  expect(buy()).toBe(false)
  answerLate(0)
  pass(2000)
  Managers.comRwdMan.closeUI()
  expect(buy()).toContain('100元宝')
  tap(box().btnCancel)
})

test('floors are cleared, next or locked, and no request clears or sweeps what is out of reach', () => {
  expect([10, 11, 12].map(floor => towers[0].stateOf(floor))).toEqual([0, 1, 2])
  const sent = vi.spyOn(player, 'send'),
    { passed } = towers[0]
  // With 10 cleared, 12 is locked, 11 can be fought but not swept, and 0 and -1 are no floors at
  // all.
  for (const [combatNum, mop] of [
    [12, false],
    [11, true],
    [0, true],
    [-1, false],
  ] as const)
    LogicModule.sendMsg(TowerMsg.BATTLE_REQ, { combatNum, mop })
  // words alone
  expect(new Set(sent.mock.calls.map(([id]) => id))).toEqual(new Set([SystemMsg.NOTICE_REC]))
  expect(towers[0].passed).toBe(passed)
  gm('floors', 1080, 999)
  // Setting 999 ends at 220; the target is then 221, so nothing follows.
  expect([towers[0].passed, towers[0].hasNext]).toEqual([220, false])
})
