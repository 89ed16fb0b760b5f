/*
 * Plays the prize hunt on its screen against the sandbox server. The waits are chosen around the
 * times in TreasureMan: 400 ms in which taps are ignored, 2400 ms of running light and 500 ms of
 * rest. The tests run in order on one account, so tickets, luck and the open screen carry over.
 */
import { expect, test } from 'vitest'
import { answerLate, atLevel, enterWorld, gm, pass, press, tap, textOf } from '../../../test/world'
import { GameData } from '../../frame/GameData'
import { LogicModule } from '../../frame/LogicModule'
import { ItemUtil } from '../../frame/util/ItemUtil'
import { ItemType, TreasureMsg } from '../../protocol'
import { Managers } from '../Managers'
import { TreasureDataMan } from './TreasureDataMan'
import { TreasureGetPLMan } from './TreasureGetPLMan'
import type { TreasurePropCell } from './TreasurePropCell'
import { TreasureStore } from './TreasureStore'

enterWorld()
const { treasureMan: man } = Managers,
  { master } = GameData.getIns(),
  prizes = TreasureGetPLMan.getIns(),
  tickets = () => ItemUtil.getNumByType(ItemType.PROP, 100005)
atLevel(50)
man.openTabUi(0)
pass(16)
/**
 * Taken after the screen has been opened and drawn, as the view belongs to the opened screen.
 */
const { uiView: ui } = man
/**
 * The places, counted from 0, whose cells are lit at this moment.
 */
const lit = () =>
  [ui.proBox1, ui.proBox2, ui.proBox3, ui.proBox4, ui.proBox5, ui.proBox6, ui.proBox7, ui.proBox8].flatMap((box: TreasurePropCell, i) =>
    box.getChildByName('selectBox')!.visible ? [i] : [],
  )

test('the light runs round the plate and stops on the prize, which is then told; ten hunts bring ten', () => {
  const before = tickets()
  tap(ui.btnOneTime)
  // The ticket is gone at once, while the prize waits for the light.
  expect([tickets() - before, prizes.isOpen]).toEqual([-1, false])
  const seen = new Set<number>()
  for (let ms = 0; ms < 2400; ms += 16) {
    pass(16)
    for (const place of lit()) seen.add(place)
  }
  // All eight places were lit on the way. At the end one is left, and the prize still waits for
  // the rest of 500 ms.
  expect([seen.size, lit().length, prizes.isOpen]).toEqual([8, 1, false])
  pass(600)
  expect([prizes.isOpen, prizes.uiView.btnAgain.label, prizes.uiView.rwdList.array!.length]).toEqual([true, '寻宝1次', 1])
  expect(TreasureStore.treasureLogData[1]).toContainEqual({ name: master.profile.name, item: expect.anything() })
  prizes.closeUI()
  pass(300)

  tap(ui.btnMoreTime)
  pass(200)
  // an impatient tap does nothing, a later one ends the run
  tap(ui.btnMoreTime)
  expect(prizes.isOpen).toBe(false)
  // Together with the 200 ms before, 500 have passed, which is more than the 400 in which a tap is
  // ignored.
  pass(300)
  tap(ui.btnMoreTime)
  // One ticket for the first hunt and ten for the second make 11.
  expect([tickets() - before, prizes.isOpen, prizes.uiView.rwdList.array!.length]).toEqual([-11, true, 10])
  expect(textOf(ui.luckyProBox)).toContain('110/1000')
  prizes.closeUI()
  pass(300)

  // the plate stays until its prize is won, however early somebody wants the next one
  const { goods } = TreasureStore.allTreasureData[1]
  answerLate()
  // While the hunt is unanswered, the refresh must not go out, or its new goods would replace the
  // plate.
  for (const button of [ui.btnOneTime, ui.btnRefresh]) tap(button)
  pass(3500)
  answerLate(0)
  expect(TreasureStore.allTreasureData[1].goods).toEqual(goods)
})

test('whoever leaves in the middle of the run, or looks at the other plate, sees his prize at once', () => {
  // Closing the screen and turning to the other plate both have to end the run and show the prize.
  const interrupt = [() => man.closeUI(), () => (ui.tabType.selectedIndex = 1)]
  for (const leave of interrupt) {
    prizes.closeUI()
    pass(300)
    man.openTabUi(0)
    tap(ui.btnOneTime)
    pass(500)
    expect(prizes.isOpen).toBe(false)
    leave()
    expect(prizes.isOpen).toBe(true)
  }
  prizes.closeUI()
  pass(300)
})

test('new prizes are free every two hours; the chances of a plate add up, and its chests are claimed once', () => {
  man.openTabUi(0)
  pass(2000)
  const { m1 } = master.wallet
  expect([ui.freeRefreshLab.visible, ui.dotNormal.visible]).toEqual([true, true])
  // without a ticket they bring nothing
  gm('pay', `3:100005:${tickets()}`)
  // The refresh is still free, but the dot goes out, since there is no ticket to hunt with.
  expect([ui.freeRefreshLab.visible, ui.dotNormal.visible]).toEqual([true, false])
  tap(ui.btnRefresh)
  pass(16)
  // the next one costs: an impatient thumb doesn't know yet
  tap(ui.btnRefresh)
  expect([ui.freeRefreshLab.visible, master.wallet.m1]).toEqual([false, m1])
  pass(1100)
  // Lights a place by hand, so that the refresh has something to put out.
  man.light = 3
  tap(ui.btnRefresh)
  expect([master.wallet.m1, lit()]).toEqual([m1 - 30, []])
  tap(ui.btnDetail)
  const chances = TreasureDataMan.getIns().uiView.chanceList.array!.map(({ chance }) => Number.parseFloat(chance))
  expect([chances.length, chances.reduce((sum, chance) => sum + chance, 0)]).toEqual([8, expect.closeTo(100)])
  TreasureDataMan.getIns().closeUI()

  gm('huntLuck', 1, 1070)
  for (const box of [ui.prizeBox0, ui.prizeBox1, ui.prizeBox2, ui.prizeBox3, ui.prizeBox4]) {
    expect(ui.dotNormal.visible).toBe(true)
    press(box)
    pass(16)
  }
  // The last chest takes the luck down by 1000, so 70 of the 1070 are left.
  expect(TreasureStore.allTreasureData[1]).toMatchObject({ luck: 70, boxes: [] })
  expect(ui.dotNormal.visible).toBe(false)
})

test('nobody hunts for prizes that he has not seen', () => {
  gm('gain', '3:100005:9')
  const before = tickets()
  press(ui.tabType.children[0])
  pass(1100)
  answerLate()
  // The refresh is still unanswered when the hunt is tapped, so no ticket may be spent.
  for (const button of [ui.btnRefresh, ui.btnOneTime]) tap(button)
  pass(400)
  answerLate(0)
  expect(tickets()).toBe(before)
})

test('names of players are no markup', () => {
  const item = { type: 0, tid: 1, num: 5 }
  LogicModule.exeMsg(TreasureMsg.TREASURE_LOG_REC, { mallId: 1, list: [{ name: '<img src=x>', item }] })
  pass(16)
  expect(textOf(ui.logList.getCell(0)!)).toContain('&lt;img src=x&gt;')
})
