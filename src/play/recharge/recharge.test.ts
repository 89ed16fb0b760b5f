import { expect, test, vi } from 'vitest'
import { enterWorld, gm, pass, tap, textOf } from '../../../test/world'
import { GameData } from '../../frame/GameData'
import { LogicModule } from '../../frame/LogicModule'
import { Screens } from '../../frame/Screens'
import { GameAction } from '../action/GameAction'
import { MsgBoxMan } from '../common/MsgBoxMan'
import { Managers } from '../Managers'

enterWorld()
const { payMan, vipMan, svipMan, rechargeMan, comRwdMan, mainCityMan, noticeMan } = Managers,
  { master } = GameData.getIns()
gm('level', '40')
pass(500)
tap(mainCityMan.uiView)
const rewardSeen = () => {
  comRwdMan.closeUI()
  pass(16)
}

test('a tier bought raises ingots, VIP level and bar, and doubles only once', () => {
  GameAction.do(58)
  const { listCell, labCurLevel, labProg, labMore } = payMan.uiView,
    buy = (tier: number) => {
      const { m1 } = master.wallet
      tap(listCell.getCell(tier)!.getChildByName('btnBuy')!)
      rewardSeen()
      return master.wallet.m1 - m1
    }
  expect([textOf(listCell.getCell(1)!), labMore.text]).toEqual(['300 30元', '10元'])
  expect(listCell.getCell(1)!.getChildByName('imgFirst')!.visible).toBe(true)
  expect([buy(1), master.vip, labCurLevel.text, labProg.text, labMore.text]).toEqual([600, 1, 'VIP1', '20/50', '30元'])
  expect([buy(1), master.vip, labProg.text, listCell.getCell(1)!.getChildByName('imgFirst')!.visible]).toEqual([300, 2, '0/140', false])
})

test('one order at a time; an offer without an id, or that nobody sells, costs nothing', () => {
  const send = vi.spyOn(payMan, 'sendMsg').mockReturnValue(),
    notice = vi.spyOn(noticeMan, 'showNotice'),
    sent = () => send.mock.calls.splice(0).length
  payMan.payOrderReq(Number.NaN)
  expect(sent()).toBe(0)
  for (const _ of [1, 2]) payMan.payOrderReq(1001)
  expect(sent()).toBe(1)
  LogicModule.exeCmd('socket_close', true)
  payMan.payOrderReq(1001)
  pass(11_000)
  payMan.payOrderReq(1001)
  expect(sent()).toBe(2)
  pass(11_000)
  send.mockRestore()
  payMan.payOrderReq(5)
  expect(notice.mock.calls).toEqual([['该商品已下架']])
})

test('VIP: welfare once a day for the own level, gifts of reached levels once each', () => {
  gm('gain', '0:1:5000')
  rewardSeen()
  GameAction.do(64)
  const { listLevel, btnDaily, btnGift, imgSold } = vipMan.uiView,
    { dotVip } = rechargeMan.uiView,
    state = () => [listLevel.selectedIndex, btnDaily.disabled, btnGift.disabled, imgSold.visible, dotVip.visible]
  expect(state()).toEqual([1, false, false, false, true])
  tap(btnDaily)
  rewardSeen()
  expect(state()).toEqual([1, true, false, false, false])
  listLevel.scrollTo(0)
  tap(listLevel.getCell(0)!)
  tap(btnGift)
  tap((Screens.open.find(screen => screen instanceof MsgBoxMan) as MsgBoxMan).uiView.btnSure)
  rewardSeen()
  expect(state()).toEqual([0, true, false, true, false])
  tap(listLevel.getCell(2)!)
  expect(state()).toEqual([2, true, true, false, false])
})

test('the hub shows the pages that are open; the super privilege is bought, then taken', () => {
  const { tabMain } = rechargeMan.uiView,
    tabs = () => tabMain.children.filter(({ visible }) => visible).map(({ name }) => name)
  expect(tabs()).toEqual(['item0', 'item1'])
  rechargeMan.closeUI()
  gm('vip', '6')
  svipMan.openUI()
  const { btnBuy } = svipMan.uiView,
    { m1 } = master.wallet
  expect([tabs(), svipMan.isOpen, btnBuy.label]).toEqual([['item0', 'item1', 'item4'], true, '立即购买'])
  tap(btnBuy)
  rewardSeen()
  expect([btnBuy.label, master.wallet.m1 - m1]).toEqual(['领取', 0])
  tap(btnBuy)
  rewardSeen()
  expect([btnBuy.label, btnBuy.disabled, master.wallet.m1 - m1]).toEqual(['已领取', true, 3000])
})
