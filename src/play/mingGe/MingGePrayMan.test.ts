/*
 * Plays the prayer screen and the popups around it in the test world, tapping buttons and moving
 * time on with pass. The tests share one player and one PrayStore, so their order matters: a find
 * left by the first test still lies there in the second, which therefore counts from a starting
 * length. The pills and the copper gained at the top are spent along the way.
 */
import { expect, test, vi } from 'vitest'
import { enterWorld, pass, tap, textOf } from '../../../test/world'
import { Image, type Sprite } from '../../engine'
import { GameCmd } from '../../frame/GameCmd'
import { GameData } from '../../frame/GameData'
import { LogicModule } from '../../frame/LogicModule'
import { Screens } from '../../frame/Screens'
import { ItemUtil } from '../../frame/util/ItemUtil'
import { GMMsg, HeroMsg } from '../../protocol'
import { LevelUpMan } from '../master/LevelUpMan'
import { Managers } from '../Managers'
import { DestinyPrayRwdMan } from './DestinyPrayRwdMan'
import { DestinyShopMan } from './DestinyShopMan'
import { DestinyTuJMan } from './DestinyTuJMan'
import { MingGePrayMan } from './MingGePrayMan'
import { PrayStore } from './PrayStore'

enterWorld()
const man = MingGePrayMan.getIns(),
  { comRwdMan, noticeMan } = Managers,
  { bag } = GameData.getIns(),
  pills = () => ItemUtil.getNumByType(3, 100007),
  gm = (id: string, ...params: string[]) => {
    LogicModule.sendMsg(GMMsg.EXECUTE_REQ, { id, params })
    pass(16)
    // Level and gains can bring up their own popups, which are closed so that they don't lie over
    // the screen under test.
    LevelUpMan.getIns().closeUI()
    comRwdMan.closeUI()
    pass(500)
  }
gm('level', '60')
gm('gain', '3:100007:10#0:0:9000000')

test('the first prayer is free, pills pay for more, then copper; all goes on by itself until the places are full', () => {
  const notice = vi.spyOn(noticeMan, 'showNotice')
  man.openUI()
  pass(16)
  const { btnPray, btnAuto, btnGet, btnTimesPrize, freeTipBox, listRwd, htmlLog } = man.uiView,
    before = pills()
  // The list has 18 entries before anything is found, because free places are padded.
  expect([freeTipBox.visible, listRwd.array!.length]).toEqual([true, 18])
  tap(btnPray)
  expect([freeTipBox.visible, pills() - before, PrayStore.finds.length]).toEqual([false, 0, 1])
  expect(textOf(htmlLog)).toContain(`[${GameData.getIns().master.name}]获得`)
  // a thumb that doesn't know yet that the next one costs a pill
  tap(btnPray)
  // The payer has just changed from nobody to a pill, so the button ignores this tap; a second
  // later the same tap counts.
  expect(PrayStore.finds.length).toBe(1)
  pass(1000)
  tap(btnPray)
  expect([pills() - before, PrayStore.finds.length]).toEqual([-1, 2])
  tap(btnTimesPrize)
  // The notice names prize.times less the prayers done so far.
  expect(notice.mock.lastCall).toEqual(['再祈祷18次可领取'])

  tap(btnAuto)
  // from the event back to them
  Managers.actSoulUpMan.goPray()
  // Opening the screen again from elsewhere must not end the automatic run.
  expect(btnAuto.label).toBe('停止')
  pass(400)
  tap(btnAuto)
  const { length } = PrayStore.finds
  pass(2000)
  // Two finds lay there, the tap on the button brought a third at once and the 400 ms a fourth.
  // After the stop, 2000 ms bring no more.
  expect([btnAuto.label, length, PrayStore.finds.length]).toEqual(['自动祈祷', 4, 4])
  tap(btnAuto)
  for (let i = 0; i < 20; i++) pass(400)
  // From 4 finds, the tap brings the fifth and 13 steps the rest; the next step meets a full list,
  // gives the notice and stops the run.
  expect([btnAuto.label, PrayStore.finds.length, notice.mock.lastCall]).toEqual(['自动祈祷', 18, ['请先领取祈祷所得']])

  // Sums num, since one entry can stand for several souls, and compares it with the finds of type
  // 6 alone.
  const souls = () => bag.mingGe.list.reduce((sum, { num }) => sum + num, 0),
    had = souls(),
    found = PrayStore.finds.filter(({ type }) => type === 6).length
  tap(btnGet)
  expect([PrayStore.finds, souls() - had]).toEqual([[], found])
  tap(btnAuto)
  LogicModule.sendCmd(GameCmd.SOCKET_CLOSE, true)
  pass(2000)
  // The tap paid for one prayer before the connection closed; the timer for the next one must be
  // gone.
  expect([btnAuto.label, PrayStore.finds.length]).toEqual(['自动祈祷', 1])
  man.closeUI()
})

test('the last pill used up, copper pays: its price shows, no hasty tap spends it, and nothing is spent behind another page', () => {
  man.openUI()
  // Leaves exactly one pill, so the next prayer uses it up.
  gm('pay', `3:100007:${pills() - 1}`)
  const { btnPray, btnAuto, moneyBox1 } = man.uiView,
    { length } = PrayStore.finds,
    seen = () => [textOf(moneyBox1).includes('/'), PrayStore.finds.length - length]
  expect(seen()).toEqual([false, 0])
  for (const _ of [1, 2]) tap(btnPray)
  // The first tap spends the last pill, which makes copper the payer; the second falls into the
  // pause after that change.
  expect(seen()).toEqual([true, 1])
  tap(btnAuto)
  const grounds = vi.spyOn(Image.prototype, 'isSolid', 'get').mockReturnValue(true)
  Managers.mailMan.openUI()
  pass(3000)
  // The automatic run prayed once on the tap, then waited for 3000 ms behind the mail page without
  // spending.
  expect(seen()).toEqual([true, 2])
  Managers.mailMan.closeUI()
  pass(3000)
  // The run was waiting, not ended, so it goes on by itself once the page is closed.
  expect(PrayStore.finds.length - length).toBeGreaterThan(5)
  grounds.mockRestore()
  man.closeUI()
})

test('the chances of a level add up, and each opens on its own tab', () => {
  const preview = DestinyPrayRwdMan.getIns()
  for (const level of [1, 4]) {
    preview.show(level)
    pass(16)
    const rates = preview.uiView.listCell.array!.map(({ rate }) => rate)
    // Level 1 opens tab 0 and level 4 tab 3; the sum is rounded because the rates are fractions.
    expect([preview.uiView.tabType.selectedIndex, Math.round(rates.reduce((a, b) => a + b))]).toEqual([level - 1, 100])
    preview.closeUI()
  }
})

test('shop and handbook show the souls of a quality; the shop asks before it sells', () => {
  const shop = DestinyShopMan.getIns(),
    book = DestinyTuJMan.getIns(),
    send = vi.spyOn(LogicModule.connection!, 'sendMsg')
  book.openUI()
  pass(16)
  const count = book.uiView.listCell.array!.length
  book.closeUI()
  shop.openUI()
  pass(16)
  expect([count > 5, shop.uiView.listCell.array!.length <= count]).toEqual([true, true])
  const [{ shopTpl }] = shop.uiView.listCell.array!
  tap(shop.uiView.listCell.getCell(0)!.getChildByName('btnBuy')!)
  const box = Screens.open.at(-1)!.uiView
  expect(textOf(box)).toContain('兽魂碎片')
  // Keeps the purchase from going out while still recording what would have been sent.
  send.mockReturnValue(true)
  tap((box as unknown as { btnSure: Sprite }).btnSure)
  expect(send.mock.lastCall).toEqual([HeroMsg.MING_GE_BUY_REQ, { id: shopTpl.id }])
  send.mockRestore()
})
