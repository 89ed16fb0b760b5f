/*
 * Plays the paying pages in a simulated game world: it presses their buttons, then reads wallet,
 * labels and visibility back. Player, managers and the `notice` spy are set up once at load and
 * shared, so the order of the tests matters and wallets are compared as differences. `gm` grants
 * levels, goods or time directly, while `pass` lets the clock run.
 */
import { expect, test, vi } from 'vitest'
import type { Button, Sprite } from '../../engine'
import { answerLate, enterWorld, gm, pass, press, tap, textOf } from '../../../test/world'
import { GameData } from '../../frame/GameData'
import { LogicModule } from '../../frame/LogicModule'
import { Screens } from '../../frame/Screens'
import { GameAction } from '../action/GameAction'
import { MsgBoxMan } from '../common/MsgBoxMan'
import { MailStore } from '../mail/MailStore'
import { Managers } from '../Managers'
import { PayOrderMsg, SystemMsg } from '../../protocol'

enterWorld()
const { payMan, vipMan, svipMan, rechargeMan, dailyGiftMan, privilegeShopMan, hugeGiftMan, comRwdMan, mainCityMan, noticeMan } = Managers,
  { master } = GameData.getIns(),
  notice = vi.spyOn(noticeMan, 'showNotice')
gm('level', '40')
pass(500)
tap(mainCityMan.uiView)
/**
 * Closes the reward window and lets about one frame go by, so that it doesn't lie over the next
 * button to be tapped.
 */
const rewardSeen = () => {
  comRwdMan.closeUI()
  pass(16)
}

test('a tier bought raises ingots, VIP level and bar, and doubles only once', () => {
  GameAction.do(58)
  const { listCell, labCurLevel, labProg, labMore } = payMan.uiView,
    buy = (tier: number) => {
      // Read before the tap, so that `buy` returns only the rise.
      const { m1 } = master.wallet
      tap(listCell.getCell(tier)!.getChildByName('btnBuy')!)
      rewardSeen()
      return master.wallet.m1 - m1
    }
  expect([textOf(listCell.getCell(1)!), labMore.text]).toEqual(['300 30元', '10元'])
  expect(listCell.getCell(1)!.getChildByName('imgFirst')!.visible).toBe(true)
  // The 30 paid covers the 10 that were missing for VIP1 and leaves 20 of the next 50, so 30 more
  // are needed. The wallet rises by 600, twice the 300 of the tier.
  expect([buy(1), master.vip, labCurLevel.text, labProg.text, labMore.text]).toEqual([600, 1, 'VIP1', '20/50', '30元'])
  // Another 30 fills the bar exactly, 20 + 30 = 50, so VIP 2 starts at 0. This time only 300 come,
  // and the mark is gone.
  expect([buy(1), master.vip, labProg.text, listCell.getCell(1)!.getChildByName('imgFirst')!.visible]).toEqual([300, 2, '0/140', false])
})

test('one order at a time; an offer without an id, or that nobody sells, costs nothing', () => {
  const send = vi.spyOn(LogicModule.connection!, 'sendMsg')
  // The answer is held back for 12 seconds to keep the first order pending.
  answerLate(12_000)
  // `NaN` is dropped by `payOrderReq` as no id, 5 goes out, and 6 is refused while 5 waits for its
  // answer.
  for (const id of [Number.NaN, 5, 6]) payMan.payOrderReq(id)
  pass(11_000)
  // After 11 seconds the answer is still due, so this order is not sent either.
  payMan.payOrderReq(6)
  expect(send.mock.calls).toEqual([[PayOrderMsg.ORDER_REQ, { payItemId: 5 }]])
  answerLate(0)
  // 11,000 + 1,100 ms exceed the 12 seconds: the answer to 5 arrives as a notice, and the next
  // order can go out.
  pass(1100)
  expect(notice.mock.lastCall).toEqual(['该商品已下架'])
  payMan.payOrderReq(6)
  expect(send).toHaveBeenLastCalledWith(PayOrderMsg.ORDER_REQ, { payItemId: 6 })
  send.mockRestore()
})

test('VIP: welfare once a day for the own level, gifts of reached levels once each', () => {
  gm('gain', '0:1:5000')
  rewardSeen()
  GameAction.do(64)
  const { listLevel, btnDaily, btnGift, imgSold } = vipMan.uiView,
    { dotVip } = rechargeMan.uiView,
    state = () => [listLevel.selectedIndex, btnDaily.disabled, btnGift.disabled, imgSold.visible, dotVip.visible]
  // Index 1 is VIP 2, the level that the purchases of the first test have reached.
  expect(state()).toEqual([1, false, false, false, true])
  tap(btnDaily)
  rewardSeen()
  expect(state()).toEqual([1, true, false, false, false])
  listLevel.scrollTo(0)
  tap(listLevel.getCell(0)!)
  tap(btnGift)
  // The gift asks for confirmation first; its message box is looked up among the open screens.
  tap((Screens.open.find(screen => screen instanceof MsgBoxMan) as MsgBoxMan).uiView.btnSure)
  rewardSeen()
  // A gift already bought is told by `imgSold` while its button stays enabled. A level not yet
  // reached, as at index 2 below, disables the button instead.
  expect(state()).toEqual([0, true, false, true, false])
  tap(listLevel.getCell(2)!)
  expect(state()).toEqual([2, true, true, false, false])
})

test('the hub shows the pages that are open; the super privilege is bought, then taken', () => {
  const { tabMain } = rechargeMan.uiView,
    tabs = () => tabMain.children.filter(({ visible }) => visible).map(({ name }) => name)
  expect(tabs()).toEqual(['item0', 'item1', 'item2', 'item3'])
  rechargeMan.closeUI()
  gm('vip', '6')
  svipMan.openUI()
  const { btnBuy } = svipMan.uiView,
    { m1 } = master.wallet
  // The fifth tab has joined the four once VIP 6 is reached.
  expect([tabs(), svipMan.isOpen, btnBuy.label]).toEqual([['item0', 'item1', 'item2', 'item3', 'item4'], true, '立即购买'])
  tap(btnBuy)
  rewardSeen()
  // Buying alone leaves the wallet as it was; the 3000 come with the second tap, which takes them.
  expect([btnBuy.label, master.wallet.m1 - m1]).toEqual(['领取', 0])
  tap(btnBuy)
  rewardSeen()
  expect([btnBuy.label, btnBuy.disabled, master.wallet.m1 - m1]).toEqual(['已领取', true, 3000])
})

test('packs of the day: one free, one bought, or all with one tap while none is', () => {
  dailyGiftMan.openUI()
  const { btnGetRwd, dotRwd, listCell, boxAll, btnBuy } = dailyGiftMan.uiView,
    { m1 } = master.wallet,
    buttonOf = (i: number) => listCell.getCell(i)!.getChildByName<Button>('btnBuy')!
  // The wallet's rise since the test began, the dot, the box for the joint purchase, and the
  // number bought of each pack in the order of the list.
  const state = () => [
    master.wallet.m1 - m1,
    dotRwd.visible,
    boxAll.visible,
    listCell.array!.map(({ purchaseNum }) => purchaseNum).join(''),
  ]
  press(btnGetRwd)
  expect(state()).toEqual([20, false, true, '0000'])
  // The button is only grey and not disabled after the gift is taken, so a second press still
  // reaches the server and is answered with a notice.
  press(btnGetRwd)
  expect(notice.mock.lastCall).toEqual(['今日已领取'])
  press(btnBuy)
  // the three are sold out, and stand behind the one that was not among them
  expect(state()).toEqual([20 + 380, false, false, '0111'])
  // Pressing a sold-out pack changes nothing: the rise remains 20 + 380 = 400.
  press(buttonOf(1))
  expect([state()[0], buttonOf(0).label, buttonOf(1).label, buttonOf(1).disabled]).toEqual([400, '30元', '已售完', true])
  // A new day brings back the gift, its dot and all four packs.
  gm('day')
  expect(state()).toEqual([400, true, true, '0000'])
  pass(1000)
  // the same finger orders nothing that has slid under it
  for (const _ of [1, 2]) press(buttonOf(0))
  // Two presses make one purchase: the rise goes from 400 to 420, and the pack bought has moved to
  // the end.
  expect(state()).toEqual([420, true, false, '0001'])
})

test('a pack pops up for some hours; one that runs out or is sold out gives way to the next', () => {
  const { btnHugeGift } = mainCityMan.uiView
  // `gm` moves the hours, the heartbeat is sent so that the client can learn the new time, and one
  // more second passes. That second shows in the countdowns below.
  const letPass = (hours: number) => {
    gm('hour', hours)
    LogicModule.sendMsg(SystemMsg.HEART_BEAT_REQ)
    pass(1000)
  }
  // those that the level has opened go first
  letPass(24)
  expect(btnHugeGift.visible).toBe(false)
  gm('hugeGift', 1)
  letPass(2)
  for (const id of [3, 2]) gm('hugeGift', id)
  // The city counts down to the pack that ends first. That is pack 1, given 2 hours and a second
  // before the others: 24:00:00 becomes 21:59:59.
  expect([btnHugeGift.visible, textOf(btnHugeGift)]).toEqual([true, '21:59:59'])
  hugeGiftMan.openUI()
  const { btnLeft, btnRight, btnBuy, cdTimeLab } = hugeGiftMan.uiView,
    state = () => [btnLeft.visible, btnRight.visible, btnBuy.label, cdTimeLab.text]
  // the newest shows
  expect(state()).toEqual([true, false, '12元', '24:00:00'])
  // Two steps back lead from the last of three packs to the first, where `btnLeft` disappears.
  press(btnLeft)
  press(btnLeft)
  expect(state()).toEqual([false, true, '6元', '21:59:59'])
  letPass(22)
  // Pack 1 has run out, so the page falls back to the first one left. Of its 24 hours, 22 and a
  // second are gone.
  expect([state(), textOf(btnHugeGift)]).toEqual([[false, true, '30元', '01:59:59'], '01:59:59'])
  press(btnBuy)
  expect(state()).toEqual([false, false, '12元', '01:59:59'])
  comRwdMan.closeUI()
  pass(1000)
  expect(cdTimeLab.text).toBe('01:59:58')
  press(btnBuy)
  // With the last pack sold there is nothing to offer, so the page closes and its button leaves
  // the city.
  expect([hugeGiftMan.isOpen, btnHugeGift.visible]).toEqual([false, false])
})

test('a privilege runs for its time, or for ever, and works at once', () => {
  privilegeShopMan.openUI()
  // `state` names the visible ones of four parts, so a row that offers both prices reads `btnM1
  // btnRMB`.
  const { listCell } = privilegeShopMan.uiView,
    part = <T extends Sprite = Button>(row: number, name: string) => listCell.getCell(row)!.getChildByName<T>(name)!,
    state = (row: number) => ['btnM1', 'btnRMB', 'boxTime', 'imgSold'].filter(name => part(row, name).visible).join(' ')
  // Opens the task page to count its tasks, then returns to the shop and scrolls so that the rows
  // used below have cells again.
  const errands = () => {
    GameAction.do(4)
    const { length } = Managers.rewardTaskMan.uiView.taskList.array!
    GameAction.do(60)
    listCell.scrollTo(1)
    pass(500)
    return length
  }
  const before = errands(),
    { m1 } = master.wallet
  expect([0, 3, 4].map(state)).toEqual(['btnRMB', 'btnM1 btnRMB', 'btnRMB'])
  press(part(3, 'btnM1'))
  press(part(4, 'btnRMB'))
  expect([master.wallet.m1 - m1, state(3), state(4), textOf(part(3, 'boxTime'))]).toEqual([-100 + 680, 'boxTime', 'imgSold', '6天23小时'])
  // The two privileges just bought add two tasks between them, without a new day or login.
  expect(errands()).toBe(before + 2)
  gm('hour', 24 * 7)
  // After a week row 3 is for sale again, while row 4 stays sold for ever.
  expect([state(3), state(4)]).toEqual(['btnM1 btnRMB', 'imgSold'])
  // who was away for longer than a privilege lasts misses no day of it
  listCell.scrollTo(0)
  pass(500)
  press(part(0, 'btnRMB'))
  gm('hour', 24 * 9)
  // The last figures, 6 and 1, add up to 7 and not to the 9 days that have passed, so nothing is
  // granted beyond the end.
  expect(MailStore.letters.filter(({ title }) => title === '神殿特权').map(({ rwd }) => rwd)).toEqual(['3:100071:6', '3:100071:1'])
})
