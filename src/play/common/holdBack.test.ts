/*
 * Plays a hasty thumb against the real screens to check when buttons rest after their meaning has
 * changed, and when they must not. The tests share one world and one clock, which moves on through
 * `pass()`, and they run in order: some rely on a screen or tab that an earlier one left open.
 */
import { expect, test, vi } from 'vitest'
import { answerLate, atLevel, enterWorld, gm, pass, press, textOf } from '../../../test/world'
import { stage } from '../../engine'
import { LogicModule } from '../../frame/LogicModule'
import { AdventureMsg, BodhiTreeMsg, DailyFBMsg } from '../../protocol'
import { middleOf, tapAt } from '../../workbench/hand'
import { AdvQuickMan } from '../adventure/AdvQuickMan'
import { DailyFBData } from '../dailyFB/DailyFBData'
import { Managers } from '../Managers'

enterWorld()
atLevel(80)
const { bodhiTreeMan: tree, dailyFBMan: dungeons, shopMan: shop, weekLimitShopMan: packs } = Managers,
  quick = AdvQuickMan.getIns(),
  sent = vi.spyOn(LogicModule.connection!, 'sendMsg')
// The table in the first test reads buttons from `uiView` before any screen is opened, so the
// views must exist by then.
for (const man of [quick, tree]) man.createUI()

test.each([150, 250, 400, 600])('a thumb that taps every %d ms pays no price that was not in sight for a second', beat => {
  for (const [man, button, price, request] of [
    [quick, quick.uiView.btnQuick, quick.uiView.moneyBox, AdventureMsg.QUICK_REQ],
    [tree, tree.uiView.btnFertilize, tree.uiView.fertilizeMoneyBox, BodhiTreeMsg.FERTILIZE_REQ],
  ] as const) {
    gm('day')
    gm('gain', '0:1:5000')
    man.openUI()
    pass(3000)
    const { x, y } = middleOf(button),
      /** Each price that was asked for, with the ms for which it had been in sight. */
      asked = new Map<string, number>()
    let shown = '',
      seen = 0
    answerLate()
    // Twelve taps, in steps of 50 ms: at a beat of 150 the thumb goes down at 0, 150, 300 and so
    // on, and lifts 50 ms later.
    for (let ms = 0; ms < 12 * beat; ms += 50) {
      const isTap = ms % beat === 0
      if (isTap) stage.input.press(x, y, stage.input.isBlind(x, y))
      pass(50)
      // Another price starts the count again, and time counts only while a finger at this spot
      // would hit the button, not something lying over it.
      if (shown !== textOf(price)) seen = 0
      shown = textOf(price)
      if (button.contains(stage.input.find(x, y))) seen += 50
      // Requests are judged right after the release, so earlier ones have to be forgotten first.
      sent.mockClear()
      if (isTap) stage.input.release(x, y)
      if (sent.mock.calls.some(([id]) => id === request) && !asked.has(shown)) asked.set(shown, seen)
    }
    answerLate(0)
    pass(1000)
    const [free, ...paid] = asked
    // The first request is the free one and needs no wait. Each later price must have been in
    // sight for 1000 ms.
    expect([free[0], paid.filter(([, seen]) => seen < 1000)]).toEqual(['', []])
  }
})

test('whoever turns to something else is heard at once, though a price has just appeared', () => {
  gm('floors', 4002, 2)
  gm('floors', 4003, 2)
  dungeons.openUI()
  const { tabType, fbList } = dungeons.uiView,
    sweep = () => press(fbList.getCell(0)!.getChildByName('btnMopUp')!)
  for (const tab of [1, 2]) {
    press(tabType.getChildByName(`item${tab}`)!)
    fbList.scrollTo(0)
    pass(100)
    sweep()
    expect(sent.mock.lastCall).toEqual([DailyFBMsg.DAILYFB_FIGHT_ASK, { type: tab + 1, level: 1, mop: true }])
    // Using up the free sweeps changes what the next tap costs. The other tab is then swept after
    // 100 ms, far less than the rest of a second.
    while (DailyFBData.leftOf(tab + 1).free) sweep()
  }
})

test('a button that the edge of its list cuts through wakes like any other', () => {
  gm('day')
  const { fbList } = dungeons.uiView,
    button = fbList.getCell(0)!.getChildByName('btnMopUp')!,
    edge = fbList.localToStage(0, 0).y,
    { free, paid } = DailyFBData.leftOf(3)
  // Leaves a strip of 20 of the button below the list's upper edge: with its bottom at 300 and the
  // edge at 200, the list scrolls by 80. The taps land 10 into that strip.
  fbList.scroller.value = button.localToStage(0, button.height).y - edge - 20
  for (let taps = 0; taps < free + paid; taps++) {
    Managers.comRwdMan.closeUI()
    // Longer than the rest, so each tap must count. One that is lost leaves a sweep over at the
    // end.
    pass(1500)
    tapAt(middleOf(button).x, edge + 10)
    pass(16)
  }
  expect([paid > 0, DailyFBData.leftOf(3)]).toEqual([true, { free: 0, paid: 0 }])
})

test('a thumb that scrolls by the buttons of a list holds back none that come into sight', () => {
  Managers.comRwdMan.closeUI()
  packs.openUI()
  const { listCell } = packs.uiView,
    last = () => listCell.getCell(listCell.array!.length - 1)?.getChildByName('btnGet'),
    { x, y } = middleOf(listCell.getCell(3)!.getChildByName('btnGet')!)
  pass(1000)
  expect(last()).toBeUndefined()
  // The finger goes down on a button and stays down while the list moves, so the last row is
  // checked before the release.
  stage.input.press(x, y)
  for (let way = 0; way < 400; way += 50) {
    stage.input.move(x, y - way)
    pass(16)
  }
  expect(last()!.disabled).toBe(false)
  stage.input.release(x, y)
})

test('a button wakes though the phone is turned meanwhile', () => {
  gm('day')
  tree.openUI()
  const { btnWater, waterFreeTip } = tree.uiView
  pass(1000)
  expect(waterFreeTip.visible).toBe(true)
  press(btnWater)
  expect(btnWater.disabled).toBe(true)
  stage.fitWindow(1334, 750)
  pass(1500)
  expect(btnWater.disabled).toBe(false)
  // The later tests expect the upright window again.
  stage.fitWindow(750, 1334)
})

test('a press on one screen holds nothing back on another that lies over it', () => {
  shop.openUI()
  const { tabType, btnFreeRefresh } = shop.uiView
  pass(1000)
  expect(btnFreeRefresh.visible).toBe(false)
  shop.closeUI()
  // This press is on the tree's screen, still open from the test before. The shop's button changes
  // afterwards and must be awake.
  press(tree.uiView.btnWater)
  shop.openUI()
  press(tabType.getChildByName('item1')!)
  pass(1500)
  expect([btnFreeRefresh.visible, btnFreeRefresh.disabled]).toEqual([true, false])
})
