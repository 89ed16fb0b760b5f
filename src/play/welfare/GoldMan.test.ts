/*
 * Tests the money tree from its screen down to the wallet: uses left, amounts, countdown,
 * refreshes and the contest that adds uses. The screen is opened once at the top and its parts are
 * picked out there, so the tests run in order on the same player and clock. Some tests let the
 * test server answer. Others put a stale answer in by `exeMsg` and mock `sendMsg`, so that the
 * client's repeated asking can be counted.
 */
import { expect, test, vi } from 'vitest'
import { enterWorld, gm, pass, press } from '../../../test/world'
import { faults, Sprite } from '../../engine'
import { GameData } from '../../frame/GameData'
import { LogicModule } from '../../frame/LogicModule'
import { TimeUtil } from '../../frame/util/TimeUtil'
import { SystemMsg, GoldMsg } from '../../protocol'
import { GameAction } from '../action/GameAction'
import { Managers } from '../Managers'
import { LevelUpMan } from '../master/LevelUpMan'
import { DotId } from '../redDot/DotId'
import { RedDotMan } from '../redDot/RedDotMan'
import { GoldMan } from './GoldMan'

enterWorld()
const man = GoldMan.getIns(),
  dotM0 = new Sprite(),
  { master } = GameData.getIns()
RedDotMan.regDot(DotId.TOP_WEATH_M0, dotM0)
gm('level', 20)
LevelUpMan.getIns().closeUI()
GameAction.do(43)
const { btnGet0, btnGet1, btnActGold, sellOut0, sellOut1, cdTimeLab, getMoney0, ...ui } = man.uiView
const uses = () => [ui.surplusNum0.text, ui.surplusNum1.text, ui.surplusNum2.text].join(' ')

test('the free box empties, the others cost ingots, and all are full again after the refresh', () => {
  pass(16)
  // it was noon on entering; next comes 18:00
  expect([uses(), dotM0.visible, cdTimeLab.text, getMoney0.text]).toEqual(['3 2 2', true, '06:00:00', '4000'])
  const { m0, m1 } = master.wallet
  for (const _ of [1, 2, 3]) press(btnGet0)
  press(btnGet1)
  expect([uses(), dotM0.visible, btnGet0.visible, sellOut0.visible]).toEqual(['0 1 2', false, false, true])
  // Three free shakes at 4000 and one from the second box at 20000, which alone costs 20 ingots.
  expect([master.wallet.m0 - m0, master.wallet.m1 - m1]).toEqual([3 * 4000 + 20000, -20])
  gm('hour', 6)
  LogicModule.sendMsg(SystemMsg.HEART_BEAT_REQ)
  pass(1000)
  expect([uses(), dotM0.visible, cdTimeLab.text]).toEqual(['3 2 2', true, '10:59:58'])
})

test('amounts follow level and VIP', () => {
  const report = vi.spyOn(faults, 'report').mockReturnValue()
  man.closeUI()
  Object.assign(master, { level: 500, vipTpl: { goldShopExt: 1.0025 } })
  man.openUI()
  // Level 500 has no prize row, so the row of level 1 is used and the fault reported. Its 200
  // times 1.0025 is 200.5, which rounds to 201.
  expect([getMoney0.text, report.mock.lastCall]).toEqual(['201', ['normalError', '金币获取界面主角等级不对：500']])
  report.mockRestore()
})

test('a server that is a moment behind is asked once a second, until it has new uses', () => {
  const send = vi.spyOn(man, 'sendMsg').mockReturnValue(true)
  for (const times of [1, 2]) {
    // A last refresh at 0 puts the next one in the past, so each such answer starts another wait
    // of about a second before the next request.
    LogicModule.exeMsg(GoldMsg.GOLG_BASE_REC, { data: { lastRefreshTime: 0, boxList: [] } })
    pass(16)
    pass(500)
    expect(send).toHaveBeenCalledTimes(times - 1)
    pass(600)
    expect(send).toHaveBeenCalledTimes(times)
  }
  // With the real `sendMsg` back, the next request reaches the server and its answer ends the
  // loop.
  send.mockRestore()
  LogicModule.exeMsg(GoldMsg.GOLG_BASE_REC, { data: { lastRefreshTime: 0, boxList: [] } })
  pass(16)
  pass(1100)
  pass(16)
  expect(uses()).toBe('3 2 2')
})

test('who takes another refresh for the last one than the server can use the tree', () => {
  const send = vi.spyOn(man, 'sendMsg').mockReturnValue(true)
  LogicModule.exeMsg(GoldMsg.GOLG_BASE_REC, { data: { lastRefreshTime: 0, boxList: [{ id: 1, num: 2 }] } })
  pass(16)
  // The first box has 3 - 2 = 1 use left; the other two have no entry and so no uses of their own.
  expect([uses(), cdTimeLab.text]).toEqual(['1 0 0', '00:00:00'])
  send.mockRestore()
  pass(1100)
  pass(16)
})

test('wherever the phone is, its days and refreshes are those of the server', () => {
  const { dailyChargeMan } = Managers,
    left = () => [dailyChargeMan.uiView.labTime.text, cdTimeLab.text]
  // Were the machine in the server's zone, the checks below would pass even with local time, and
  // prove nothing.
  expect(GameData.getIns().zone).not.toBe(-60_000 * new Date().getTimezoneOffset())
  dailyChargeMan.openUI()
  man.openUI()
  pass(TimeUtil.getActTimeByStr('2024-07-01 23:44').getTime() - TimeUtil.getTimeStamp())
  LogicModule.sendMsg(SystemMsg.HEART_BEAT_REQ)
  pass(0)
  // At 23:44 the day has 16 minutes left, and the refresh at 05:00 is 5 hours and 16 minutes away.
  expect(left()).toEqual(['00:16:00', '05:16:00'])
  pass(16 * 60_000)
  expect(left()).toEqual(['1天0小时', '05:00:00'])
})

test('in the week of its contest the tree has more, and leads there', () => {
  Managers.comRwdMan.closeUI()
  pass(500)
  gm('level', 100)
  LevelUpMan.getIns().closeUI()
  gm('eventWeek', 3)
  LogicModule.sendMsg(SystemMsg.HEART_BEAT_REQ)
  pass(16)
  // The contest adds two uses to each of the first two boxes. The button that leads to it is still
  // hidden, because its visibility is set on opening and this screen was open before.
  expect([uses(), btnActGold.visible]).toEqual(['5 4 2', false])
  for (const _ of [1, 2, 3, 4, 5]) press(btnGet0)
  expect([uses(), dotM0.visible]).toEqual(['0 4 2', false])
  // a box without an entry has only what the contest gives
  LogicModule.exeMsg(GoldMsg.GOLG_BASE_REC, { data: { lastRefreshTime: GameData.getIns().serverTime, boxList: [{ id: 1, num: 1 }] } })
  pass(16)
  // Box 1 has 3 - 1 of its own and 2 extra, box 2 just the 2 extra, and box 3 nothing, so it shows
  // as sold out.
  expect([uses(), sellOut1.visible, ui.sellOut2.visible]).toEqual(['4 2 0', false, true])
  man.closeUI()
  man.openUI()
  expect(btnActGold.visible).toBe(true)
  press(btnActGold)
  expect([man.isOpen, Managers.actCTGoldMan.isOpen]).toEqual([false, true])
})
