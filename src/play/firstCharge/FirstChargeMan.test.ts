/*
 * Plays the first recharge, the daily recharge and the popping packs against a test world, where
 * `gm` sets the scene, `press` taps and `pass` lets time go by. The tests share one player and run
 * in order: what one of them buys, or the days it lets pass, is still there for the next. The
 * popup test therefore has to come first, as it needs a notebook without the note that opening
 * leaves. Most checks compare small tuples read from the open window.
 */
import { expect, test, vi } from 'vitest'
import { backToCity, enterWorld, gm, pass, press } from '../../../test/world'
import { GameData } from '../../frame/GameData'
import { LogicModule } from '../../frame/LogicModule'
import { FirstChargeMsg, type ChargeLine } from '../../protocol'
import { Managers } from '../Managers'
import { LevelUpMan } from '../master/LevelUpMan'

enterWorld({ greets: true })
const { firstCharge: man, dailyerCharge: daily, payMan, mainCityMan } = Managers,
  { wallet } = GameData.getIns().master,
  notice = vi.spyOn(Managers.noticeMan, 'showNotice')
/**
 * Tells whether the popup is open after a return to the city. The second wait gives it time to
 * follow once the pack's window is closed.
 */
function comeBack() {
  mainCityMan.openUI()
  pass(500)
  // packs pop up too, one after the other
  Managers.hugeGiftMan.closeUI()
  pass(500)
  return man.isOpen
}

test('the popup opens by itself once; a payment lets a line pay a prize a day', () => {
  pass(500)
  gm('level', 12)
  LevelUpMan.getIns().closeUI()
  // it waits while a guide leads the player
  const guide = vi.spyOn(Managers.guideMan, 'isOpen', 'get').mockReturnValue(true)
  expect(comeBack()).toBe(false)
  guide.mockRestore()
  expect([comeBack(), GameData.getIns().master.readNoteBook('firstChargeOpen')]).toEqual([true, 1])
  man.closeUI()
  // Opening has written the note, so this return brings nothing up; from here on the test opens
  // the window itself.
  expect(comeBack()).toBe(false)
  man.openUI()
  const { btnGet, payNumLab, dotPrize1, prizeList0 } = man.uiView,
    state = () => [btnGet.label, payNumLab.text, dotPrize1.visible, prizeList0.array!.map(({ got }) => got)]
  expect(state()).toEqual(['前往充值', '0', false, [false, false, false]])
  press(btnGet)
  expect([man.isOpen, payMan.isOpen]).toEqual([false, true])
  gm('buy', 1001)
  man.openUI()
  // Paying turns the label and lights the dot, but no prize is marked as taken until the button is
  // pressed again.
  expect(state()).toEqual(['领取', '6', true, [false, false, false]])
  const { m1 } = wallet
  press(btnGet)
  // The dot goes out although two prizes are left: with one login day, only the first was due.
  expect([wallet.m1 - m1, state()]).toEqual([200, ['领取', '6', false, [true, false, false]]])
  press(btnGet)
  expect(notice.mock.lastCall).toEqual(['第2天可领取'])
  gm('day')
  expect(state()).toEqual(['领取', '6', true, [true, false, false]])
})

test('it opens on the line that has something to give', () => {
  // Prize ids run on across the lines: `type * 3 - 2` gives 1 for the first line and 4 for the
  // second, each the prize of its first day.
  const line = (type: 1 | 2, active: boolean, taken: boolean): ChargeLine => ({
    type,
    active,
    loginDays: 1,
    gotMap: taken ? { [type * 3 - 2]: true } : {},
    over: false,
  })
  // whether the first, and the second line pays, and has paid for the day
  const cases: [boolean, boolean, boolean, boolean, shown: number][] = [
    [false, false, false, false, 0],
    [true, false, false, false, 0],
    [true, true, false, false, 0],
    [true, true, true, true, 1],
    [true, false, true, true, 0],
    [true, false, true, false, 1],
  ]
  for (const [active1, taken1, active2, taken2, shown] of cases) {
    // A full record replaces both lines, so no case inherits from the one before. The window must
    // be closed and opened again because the line is chosen on opening.
    LogicModule.exeMsg(FirstChargeMsg.DATA_REC, { firstCharge: { map: { 1: line(1, active1, taken1), 2: line(2, active2, taken2) } } })
    man.closeUI()
    man.openUI()
    expect([active1, taken1, active2, taken2, man.uiView.tabType.selectedIndex]).toEqual([active1, taken1, active2, taken2, shown])
  }
  man.closeUI()
})

test('ten yuan fill the first tier of the day', () => {
  const { btnDailyerCharge } = mainCityMan.uiView
  expect(btnDailyerCharge.visible).toBe(true)
  daily.openUI()
  const { btnCharge, tabType, m1NumLab, dot1 } = daily.uiView,
    state = () => [tabType.selectedIndex, btnCharge.label, btnCharge.disabled, m1NumLab.text, dot1.visible]
  expect(state()).toEqual([0, '前往充值', false, '100', false])
  // One such purchase counts 6, as the first test shows; two make 12 and pass the ten that the
  // tier asks for.
  gm('buy', 1001)
  gm('buy', 1001)
  expect(state()).toEqual([0, '领取', false, '100', true])
  press(btnCharge)
  expect(state()).toEqual([0, '已领取', true, '100', false])
  gm('buy', 1003)
  for (const tier of [1, 2]) {
    tabType.selectedIndex = tier
    press(btnCharge)
  }
  // With the last tier taken the window closes by itself and its button leaves the city, until the
  // next day brings it back.
  expect([daily.isOpen, btnDailyerCharge.visible]).toEqual([false, false])
  gm('day')
  expect(btnDailyerCharge.visible).toBe(true)
})

test('a pack that has popped up opens when the player comes back, unless he has looked at it before', () => {
  const { hugeGiftMan } = Managers
  gm('level', 20)
  comeBack()
  backToCity()
  const cases = [
    [1, false, true],
    [2, true, false],
  ] as const
  for (const [pack, isSeen, opens] of cases) {
    gm('hugeGift', pack)
    // Opening and closing the pack before the return is what counts as having looked at it.
    if (isSeen) {
      hugeGiftMan.openUI()
      hugeGiftMan.closeUI()
      pass(500)
    }
    mainCityMan.openUI()
    pass(500)
    expect([pack, hugeGiftMan.isOpen]).toEqual([pack, opens])
    // what he buys in it shows at once
    if (opens) press(hugeGiftMan.uiView.btnBuy)
    expect(Managers.comRwdMan.isOpen).toBe(opens)
    Managers.comRwdMan.closeUI()
    hugeGiftMan.closeUI()
    pass(500)
  }
})
