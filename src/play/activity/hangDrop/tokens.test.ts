/*
 * Follows tokens from the fights that drop them to the shops that take them, and then the daily
 * gifts and offers of summer. The tests share one player and one clock. Within a test each step
 * builds on what the one before left: tokens won are spent, days go by, and the same screens are
 * read again while they stay open. Messages made by hand are used only for the red dot, where
 * exact prices and numbers matter.
 */
import { expect, test, vi } from 'vitest'
import { enterWorld, gm, pass, press, textOf } from '../../../../test/world'
import { Sprite } from '../../../engine'
import { LogicModule } from '../../../frame/LogicModule'
import { ItemUtil } from '../../../frame/util/ItemUtil'
import { AdventureMsg, SummerMsg } from '../../../protocol'
import { AdvProfitMan } from '../../adventure/AdvProfitMan'
import { Managers } from '../../Managers'
import { LevelUpMan } from '../../master/LevelUpMan'
import { DotId } from '../../redDot/DotId'
import { RedDotMan } from '../../redDot/RedDotMan'
import { ExchangeBuyMan } from '../../shop/ExchangeBuyMan'
import { HangDropShopMan, SummerDropShopMan } from './TokenShopMan'

const player = enterWorld()
gm('level', 100)
LevelUpMan.getIns().closeUI()
const { hangDropMan, summerDropMan, summerLoginMan, noticeMan, comRwdMan } = Managers,
  told = vi.spyOn(noticeMan, 'showNotice'),
  tokens = () => ItemUtil.getNumByItemStr('3:100214:0'),
  dotOf = (id: number) => {
    // A sprite of its own is tied to the dot, so its visibility can be read without opening the
    // page that shows it.
    const dot = new Sprite()
    RedDotMan.regDot(id, dot)
    return dot
  }

test('quick fights drop tokens while that lasts, several goods are bought at once, and what is left goes with the shop', () => {
  /** A quick one; or the chest of the idle ones is opened. */
  const fight = (request: typeof AdventureMsg.QUICK_REQ | typeof AdventureMsg.GET_HANG_RWD_REQ = AdventureMsg.QUICK_REQ) => {
    LogicModule.sendMsg(request)
    pass(500)
    // Both popups are closed after each fight, whether they came up or not, so that later presses
    // are not made beneath them.
    for (const popup of [LevelUpMan.getIns(), AdvProfitMan.getIns()]) popup.closeUI()
  }
  fight()
  expect(tokens()).toBe(0)
  gm('eventWeek', 2)
  // filled before
  fight(AdventureMsg.GET_HANG_RWD_REQ)
  expect(tokens()).toBe(0)
  fight()
  expect(tokens()).toBe(12)
  // Together with the 12 from the fight that makes 112 tokens.
  gm('gain', '3:100214:100')

  hangDropMan.openUI()
  const { btnGo, labEnd, labTime } = hangDropMan.uiView,
    left = () => [labEnd.text, labTime.text]
  expect(left()).toEqual(['结束时间：', '4天23小时'])
  press(btnGo)
  pass(300)
  const shop = HangDropShopMan.getIns(),
    { listCell, labMoney } = shop.uiView,
    buyOf = (i: number) => listCell.getCell(i)!.getChildByName('btnBuy')!,
    stones = () => ItemUtil.getNumByItemStr('3:100001:0'),
    before = stones()
  // The fifth thing costs 10 tokens and is sold up to 20 times. The maximum is bound by the money
  // here: 112 tokens pay for 11, which leaves 2 and brings 11 times 100 stones.
  press(buyOf(4))
  const { subAndAdd, btnBuy } = ExchangeBuyMan.getIns().uiView
  press(subAndAdd.getChildByName('btnMax')!)
  press(btnBuy)
  pass(200)
  comRwdMan.closeUI()
  expect([stones() - before, textOf(labMoney), textOf(listCell.getCell(4)!.getChildByName('propInfo')!)]).toEqual([
    1100,
    '2',
    '限购11/20个',
  ])

  // nobody finds any more, but the shop is still open
  gm('hour', 5 * 24)
  fight()
  // After five days the 4 days and 23 hours of drops are over. The same page now counts to the end
  // of the shop, and the fight has added nothing to the 2 tokens.
  expect([tokens(), hangDropMan.actOpen, shop.isOpen, ...left()]).toEqual([2, true, true, '商店关闭：', '1天23小时'])
  // but in the chest, which was filled while it went on
  fight(AdventureMsg.GET_HANG_RWD_REQ)
  expect(tokens()).toBeGreaterThan(40)
  // the shop closes, also under the question how many it shall be
  press(buyOf(1))
  // Kept from before the clock moves on; without it, the closed dialog below could also mean that
  // it had never opened.
  const asked = ExchangeBuyMan.getIns().isOpen
  gm('hour', 2 * 24)
  // Two days more are past the 1 day and 23 hours that were left. Page, shop and dialog close by
  // themselves, and the tokens are taken away.
  expect([tokens(), hangDropMan.actOpen, shop.isOpen, asked, ExchangeBuyMan.getIns().isOpen]).toEqual([0, false, false, true, false])
  shop.openUI()
  expect(told.mock.lastCall).toEqual(['活动已结束'])
})

test('something dear lights the dot as soon as it can be paid, until it is sold out', () => {
  gm('eventWeek', 3)
  const dot = dotOf(DotId.SUMMERGIFT_DROP_GO),
    { activityId } = summerDropMan.srvData!,
    tell = (dropItemNum: number, tid: number, purchaseNum: number) => {
      // The whole record is replaced by one with a single item, so only this thing decides about
      // the dot, and it is cell 0 of the shop further down.
      LogicModule.exeMsg(SummerMsg.DROP_DATA_REC, { data: { activityId, dropItemNum, items: [{ tid, purchaseNum }] } })
      pass(16)
    },
    cases: [tid: number, owned: number, purchaseNum: number, hasDot: boolean][] = [
      [3, 30, 0, true],
      [3, 29, 0, false],
      [3, 30, 15, false],
      [4, 9999, 0, false],
    ]
  // Thing 3 costs 30: with 30 tokens the dot is lit, with 29 it is not. Once 15 are bought it is
  // sold out, no dear thing remains, and the lowest price is Infinity, which no number of tokens
  // reaches.
  for (const [tid, dropItemNum, purchaseNum, hasDot] of cases) {
    tell(dropItemNum, tid, purchaseNum)
    expect([tid, dropItemNum, purchaseNum, dot.visible]).toEqual([tid, dropItemNum, purchaseNum, hasDot])
  }
  tell(9, 3, 15)
  SummerDropShopMan.getIns().openUI()
  pass(300)
  press(SummerDropShopMan.getIns().uiView.listCell.getCell(0)!.getChildByName('btnBuy')!)
  expect(told.mock.lastCall).toEqual(['已经卖完了'])
  SummerDropShopMan.getIns().closeUI()
})

test('each summer day has a gift and an offer, also one that begins while the page is open', () => {
  summerLoginMan.openUI()
  const { btnGet, labDay, tabType, boxDays } = summerLoginMan.uiView,
    dot = dotOf(DotId.SUMMERGIFT_LOGIN_GET),
    state = () => [labDay.text, btnGet.label, btnGet.disabled, dot.visible]
  expect(state()).toEqual(['第1天', '领取', false, true])
  press(btnGet)
  // Taking the gift leads on to the next day, which cannot be taken yet.
  expect(state()).toEqual(['第2天可领取', '领取', true, false])
  // a new login brings the same record, and a tap may come before the next frame
  press(boxDays.getChildByName('box5')!)
  player.enter()
  pass(16)
  // The chosen day must outlive the new record; going back to the current day would undo the tap.
  expect(labDay.text).toBe('第5天可领取')
  press(boxDays.getChildByName('box2')!)
  pass(24 * 3600_000)
  // Day 2 has begun with the page open all the time, and the button has come alive without another
  // tap.
  expect(state()).toEqual(['第2天', '领取', false, true])
  press(btnGet)
  gm('day')
  press(btnGet)
  // Two gifts were taken, one on each side of the change of day: the first led from day 2 to day
  // 3, the second from there to day 4.
  expect(state()).toEqual(['第4天可领取', '领取', true, false])

  tabType.selectedIndex = 1
  pass(16)
  press(boxDays.getChildByName('box3')!)
  expect(state()).toEqual(['第3天', '12元', false, false])
  const bottles = () => ItemUtil.getNumByItemStr('3:100071:0'),
    before = bottles()
  // the same finger orders nothing of the day to which that leads on
  for (const _ of [1, 2]) press(btnGet)
  pass(500)
  // The second press has no effect: the bottles of one purchase arrive, and day 3 is the only one
  // bought.
  expect([bottles() - before, summerLoginMan.srvData!.bought]).toEqual([5, [3]])

  // the shop closes with the summer
  SummerDropShopMan.getIns().openUI()
  expect(SummerDropShopMan.getIns().isOpen).toBe(true)
  gm('eventWeek', 1)
  pass(16)
  expect(SummerDropShopMan.getIns().isOpen).toBe(false)
})
