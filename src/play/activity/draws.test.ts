/*
 * Tests the two daily draws: the lucky bag, whose tickets are bought, and the koi draw, whose
 * numbers are earned by counting. The clock is moved by pass and until, and a heartbeat lets the
 * game notice the new time; screens, popups and letters are then compared. All tests share one
 * player and one clock that runs on from test to test. The last one sets no week of its own and so
 * builds on those before it.
 */
import { expect, test, vi } from 'vitest'
import { koiPrize } from '../../../sandbox/server/events/draws'
import { enterWorld, gm, pass, press, tap, textOf } from '../../../test/world'
import type { Button, TextInput } from '../../engine'
import { GameData } from '../../frame/GameData'
import { LogicModule } from '../../frame/LogicModule'
import { ActLuckyBagAwardMan } from '../ActLuckyBag/ActLuckyBagAwardMan'
import { ActLuckyBagPlayerMan } from '../ActLuckyBag/ActLuckyBagPlayerMan'
import { MailStore } from '../mail/MailStore'
import { Managers } from '../Managers'
import { LevelUpMan } from '../master/LevelUpMan'
import { ActLuckyBagNumMan, LuckFishNumMan } from './NumbersMan'
import { TimeUtil } from '../../frame/util/TimeUtil'
import { SystemMsg, KoiFishMsg } from '../../protocol'

const player = enterWorld(),
  { actLuckyBagMan, koiFishMan, mainCityMan, noticeMan, payMan } = Managers,
  told = vi.spyOn(noticeMan, 'showNotice'),
  HOUR = 3600_000
gm('level', 100)
LevelUpMan.getIns().closeUI()

/**
 * The short wait after the heartbeat gives the screens time to draw what it changed.
 */
function beat() {
  LogicModule.sendMsg(SystemMsg.HEART_BEAT_REQ)
  pass(16)
}
/** Lets time pass until a time of the day comes, and the next heartbeat. */
function until(hours: number, minutes = 0) {
  // Goes forward to the next such time: after until(21), until(0) lets three hours pass and
  // arrives at midnight.
  pass(TimeUtil.getRefreshTimeStamp(`${hours}:${minutes}`) - TimeUtil.getTimeStamp())
  beat()
}
/**
 * Letters of earlier draws stay in the store, so the tests compare growth or running totals.
 */
const lettersOf = (name: string) => MailStore.letters.filter(({ title }) => title === name)

test('what a number of the koi draw wins', () => {
  // Against 271, the number 273 agrees in two places and wins 1, 981 agrees in one and wins 2, and
  // 712 has the same digits, none of them in place, and wins 3. The full match gives 4.
  expect([271, 273, 981, 712, 555].map(num => koiPrize(num, 271))).toEqual([4, 1, 2, 3, 0])
  // Short numbers count with leading zeros: 7 is 007, with which 070 and 700 each agree in one
  // place.
  expect([7, 70, 700, 123].map(num => koiPrize(num, 7))).toEqual([4, 2, 2, 0])
})

test('tickets are sold until five minutes before the draw, which pays by mail; at midnight all is new', () => {
  gm('eventWeek', 4)
  until(12)
  actLuckyBagMan.openUI()
  pass(200)
  const ui = actLuckyBagMan.uiView,
    popup = ActLuckyBagAwardMan.getIns(),
    own = ActLuckyBagNumMan.getIns(),
    slots = ActLuckyBagPlayerMan.getIns(),
    state = () => [ui.btn2.label, ui.btn2.gray, ui.quanBox.visible, ui.numBox.visible, ui.labTime.text]
  // At noon the label counts the nine hours to the draw at 21:00.
  expect(state()).toEqual(['128元', false, true, false, '09:00:00'])
  const left = Number(ui.quanLeftLab.text)
  press(ui.btnBox2)
  pass(200)
  tap(popup.uiView.btnSure)
  pass(200)
  expect(Number(ui.quanLeftLab.text)).toBe(left - 20)
  // The pack bought above held 20 tickets. Two more of that size and three of 5 make the 75
  // numbers expected below.
  for (const id of [3, 3, 2, 2, 2]) payMan.payOrderReq(1580000 + id)
  pass(200)
  expect([ui.btn0.label, ui.btn2.label, actLuckyBagMan.numbers.length]).toEqual(['6元', '已售完', 75])
  expect(new Set(actLuckyBagMan.numbers.map(({ number }) => number)).size).toBe(75)

  // The sale ends at 20:55: one minute before, the button still shows its price; a minute later it
  // is gray, and a payment sent without it is refused too.
  until(20, 54)
  expect([ui.btn0.label, ui.btn0.gray]).toEqual(['6元', false])
  pass(60_000)
  expect([ui.btn0.label, ui.btn0.gray, ui.quanBox.visible]).toEqual(['停止出售', true, true])
  payMan.payOrderReq(1580001)
  expect(told.mock.lastCall).toEqual(['停止出售'])

  until(21)
  expect(state()).toEqual(['停止出售', true, false, true, '已开奖'])
  expect([ui.numList.array!.length, mainCityMan.uiView.dotLuckyBag.visible]).toEqual([5, true])
  press(ui.btnPrize)
  pass(200)
  expect(slots.uiView.listCell.array!.map(({ lock, ms }) => [lock, !!ms])).toEqual(Array(5).fill([false, true]))
  slots.closeUI()
  pass(200)
  press(ui.btnQuan)
  pass(200)
  expect(textOf(own.uiView.numList)).toMatch(/未中奖|已中奖/)
  own.closeUI()
  pass(200)
  // Looking at his own numbers puts out the dot on this screen and the one in the city.
  expect([ui.dotNum.visible, mainCityMan.uiView.dotLuckyBag.visible]).toEqual([false, false])
  until(0)
  expect([state().slice(0, 4), actLuckyBagMan.numbers]).toEqual([['128元', false, true, false], []])

  // each winning number brings a letter, also when he comes back days later
  let wins = lettersOf('天降福袋').length
  // The total starts from the letters already there and grows by the day's winning numbers, those
  // with status 2. The day stands in the comparison so that a failure tells when it happened. The
  // check after the loop makes sure that some number has won at all.
  for (let day = 0; day < 5; day++) {
    until(12)
    for (const id of [3, 3, 3, 2, 2, 2]) payMan.payOrderReq(1580000 + id)
    until(21)
    const won = actLuckyBagMan.numbers.filter(({ status }) => status === 2).length
    wins += won
    expect([day, lettersOf('天降福袋').length]).toEqual([day, wins])
  }
  expect(wins).toBeGreaterThan(0)
})

test('a number can be changed once, news leave alone what is typed, and after the draw it stays', () => {
  gm('eventWeek', 4)
  until(12)
  koiFishMan.openUI()
  pass(200)
  const ui = koiFishMan.uiView,
    own = LuckFishNumMan.getIns()
  press(ui.btnMyNum)
  pass(200)
  expect(own.uiView.noAnythingBox.visible).toBe(true)
  // Each full hundred brings a number: 250 give two, and the 50 added later complete the third.
  gm('count', 16, 250)
  expect([own.uiView.noAnythingBox.visible, koiFishMan.numbers.length]).toEqual([false, 2])
  const cell = own.uiView.numList.getCell(0)!,
    input = cell.getChildByName<TextInput>('inputText')!,
    button = cell.getChildByName<Button>('btnChange')!,
    old = input.text,
    other = old === '123' ? '321' : '123'
  // The letter is dropped, which leaves two digits. That is too short, so the button stays gray
  // and a tap only brings the notice.
  input.enter('a12')
  tap(button)
  expect([input.text, button.gray, told.mock.lastCall]).toEqual(['12', true, ['请先输入新的三位号码']])
  // A third number arrives while he is typing; the list is renewed, but the two typed digits have
  // to stay.
  gm('count', 16, 50)
  expect([koiFishMan.numbers.length, input.text]).toEqual([3, '12'])
  own.closeUI()
  // Opening the popup again drops what was typed and shows the number he has.
  own.openUI()
  expect(input.text).toBe(old)
  // A fourth digit is cut off, and with three the button can be used.
  input.enter(`${other}4`)
  expect([input.text, button.gray]).toEqual([other, false])
  tap(button)
  pass(200)
  expect([told.mock.lastCall, koiFishMan.numbers[0].digits, button.gray]).toEqual([['修改成功'], other, true])
  // Sent without the button, which is gray by now, to see that the server refuses a second change
  // as well.
  LogicModule.sendMsg(KoiFishMsg.NUM_REQ, { index: 0, num: 5 })
  expect(told.mock.lastCall).toEqual(['每组号码只能修改一次'])

  // Another 3000 bring thirty more numbers, so that some prize can be expected in the draw.
  gm('count', 16, 3000)
  until(20, 59)
  expect([ui.cdPrizeBox.visible, ui.prizeNumBox.visible, ui.noNamesLab.visible]).toEqual([true, false, true])
  const before = lettersOf('好运锦鲤').length
  pass(61_000)
  expect([ui.cdPrizeBox.visible, ui.prizeNumBox.visible, ui.noNamesLab.visible]).toEqual([false, true, false])
  // The prizes are worked out here from the drawn number, and as many new letters must have come.
  const drawn = Number(ui.prizeNumLab.text),
    prizes = koiFishMan.numbers.filter(({ digits }) => koiPrize(Number(digits), drawn)).length
  expect([prizes > 0, lettersOf('好运锦鲤').length - before]).toEqual([true, prizes])
  expect(ui.nameList.array!.flat()).toContain(player.role.profile.name)
  LogicModule.sendMsg(KoiFishMsg.NUM_REQ, { index: 1, num: 5 })
  expect(told.mock.lastCall).toEqual(['已开奖，号码不能再修改'])

  // what comes now takes part tomorrow, and can still be changed
  gm('count', 16, 100)
  expect(koiFishMan.numbers.at(-1)!.fixed).toBe('')
  // Midnight takes away the numbers of the past draw. The one earned after it remains, from the
  // last 100 counts.
  until(0)
  expect([koiFishMan.numbers.length, ui.cdPrizeBox.visible, ui.noNamesLab.visible]).toEqual([1, true, false])
})

test("a player abroad sees the numbers of the present draw, whose day is the server's", () => {
  until(12)
  const { id: activityId } = koiFishMan.srvData!.tpl,
    now = GameData.getIns().serverTime,
    // it is 19:00 there
    midnight = now - 19 * HOUR,
    nums = [midnight - 24 * HOUR, midnight, midnight + 24 * HOUR].map((draw, num) => ({ num, changed: false, draw })),
    told = () => koiFishMan.numbers.map(({ digits, fixed }) => `${digits}${fixed && ' drawn'}`)
  LogicModule.exeMsg(KoiFishMsg.DATA_REC, { activityId, nums })
  LogicModule.exeMsg(KoiFishMsg.SRV_DATA_REC, { drawTime: midnight + 21 * HOUR, names: [] })
  // Yesterday's 000 is gone. The draw is still two hours away, so 001 is open; once the draw time
  // is now, 001 counts as drawn and 002 stays open.
  expect(told()).toEqual(['001', '002'])
  LogicModule.exeMsg(KoiFishMsg.SRV_DATA_REC, { drawTime: now, names: [] })
  expect(told()).toEqual(['001 drawn', '002'])
})
