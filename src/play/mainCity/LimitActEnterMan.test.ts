/*
 * Tests the button in the city that leads to the limited modes, and the list that drops from it.
 * The function given sets up the table and the season, and the clock then moves time on. All tests
 * share one city screen, so those that unfold the list leave it folded at the end.
 */
import { beforeAll, beforeEach, expect, test, vi } from 'vitest'
import { useRows } from '../../../test/rows'
import { clock } from '../../engine'
import type { ScreenView } from '../../frame/BaseMan'
import { DataMan } from '../../frame/DataMan'
import { GameCmd } from '../../frame/GameCmd'
import { GameData } from '../../frame/GameData'
import { LogicModule } from '../../frame/LogicModule'
import { MasterMsg } from '../../protocol'
import { FuncId } from '../../protocol/FuncId'
import { Managers } from '../Managers'
import '../registry'
import { ChampionStore } from '../champion/ChampionStore'
import { tap } from '../../workbench/hand'
import '../../../test/stage'
import type { LimitActEntry } from './LimitActEnter/LimitActEnterCell'
import { LimitActEnterMan } from './LimitActEnterMan'

const MINUTE = 60_000,
  HOUR = 60 * MINUTE
let city: ScreenView<'MainCity'>

beforeAll(() => {
  GameData.getIns().serverTime = Date.UTC(2024, 6, 1)
  Managers.init()
  // every function counts as closed before
  for (const level of [GameCmd.LEVEL_CHANGE, GameCmd.VIP_CHANGE, GameCmd.WORLDLEVEL_CHANGE]) LogicModule.sendCmd(level, true)
  Managers.mainCityMan.openUI()
  city = Managers.mainCityMan.uiView
})
/** Which modes there are, how long before it the championship shows, and its season in ms from now. */
function given(modes: { funcId: number; power: number }[], previewTime = 3600, openIn = 0, endIn = HOUR) {
  // previewTime is in seconds, unlike openIn and endIn, which are in ms. A mode may override the
  // defaults, since it is spread last.
  useRows({ LIMITACTENTER: modes.map((mode, i) => ({ id: i + 1, icon: '', name: `${mode.funcId}`, previewTime, ...mode })) })
  const now = GameData.getIns().serverTime
  // An offset of -Infinity ends up as 0, which stands for times that the server has not told yet.
  Object.assign(ChampionStore, { openTime: Math.max(0, now + openIn), endTime: Math.max(0, now + endIn) })
  Managers.mainCityMan.openUI()
}
beforeEach(() => {
  LogicModule.exeMsg(MasterMsg.INIT_COMPLETE_REC)
})
const champion = { funcId: FuncId.CHAMPION, power: 9 }

/**
 * The button toggles the list; the result tells whether it is open after the tap.
 */
const tapButton = () => {
  tap(city.btnLimitActEnter)
  return city.boxLimitActEnter.visible
}

test('the button is there while a mode runs or begins soon', () => {
  // Each case holds its name, whether the button shows, and the arguments of given. An opening in
  // 600 s lies within a preview of 3600 s but not of 300 s. The end itself still counts, 1 ms
  // later does not.
  const cases: [string, boolean, ...Parameters<typeof given>][] = [
    ['opens in ten minutes, told an hour before', true, [champion], 3600, 10 * MINUTE],
    ['the same, told five minutes before', false, [champion], 300, 10 * MINUTE],
    ['at its very end', true, [champion], 0, -HOUR, 0],
    ['after its end', false, [champion], 0, -HOUR, -1],
    ['before its times are known', false, [champion], 0, -Infinity, -Infinity],
    ['a mode without times', true, [{ funcId: 1, power: 1 }]],
    ['no table', false, []],
  ]
  for (const [what, shown, ...args] of cases) {
    given(...args)
    expect([what, city.btnLimitActEnter.visible]).toEqual([what, shown])
  }
})

test('the button comes and goes by itself with the season, as soon as that is known', () => {
  given([champion], 60, -Infinity, -Infinity)
  const now = GameData.getIns().serverTime,
    isThere = () => city.btnLimitActEnter.visible
  // With a preview of 60 s the button is due one minute from now and gone after three.
  Object.assign(ChampionStore, { openTime: now + 2 * MINUTE, endTime: now + 3 * MINUTE })
  DataMan.dataChanged()
  clock.step(16)
  expect(isThere()).toBe(false)
  // The steps so far add up to 60,032 ms, just past the start of the preview.
  clock.step(MINUTE + 16)
  expect(isThere()).toBe(true)
  // Now 180,032 ms have passed, 32 more than the season lasts.
  clock.step(2 * MINUTE)
  expect(isThere()).toBe(false)
})

test('the list drops from its button, what begins first on top, and a press beside it folds it up', () => {
  given([{ funcId: 1, power: 2 }, { funcId: 2, power: 1 }, champion])
  const { enterList } = LimitActEnterMan.getIns().uiView,
    open = vi.spyOn(Managers.championMan, 'openTabUi').mockReturnValue()
  expect(tapButton()).toBe(true)
  // The championship leads in spite of its power of 9, being the one with a start time; the others
  // follow by rising power.
  expect((enterList.array as LimitActEntry[]).map(({ tpl }) => tpl.funcId)).toEqual([FuncId.CHAMPION, 2, 1])
  // the middle of the list lies between its two visible rows
  tap(enterList, 0, -44)
  tap(enterList, 0, 44)
  // Rows are 88 high, so -44 and 44 hit the middles of the first two. Only the championship's row
  // calls the spy, and neither tap folds the list.
  expect([open.mock.calls, city.boxLimitActEnter.visible]).toEqual([[[1]], true])
  expect([tapButton(), tapButton()]).toEqual([false, true])
  // three rows count in full, although only two of them show
  tap(enterList, 0, 3 * 88 - 88 - 1)
  // The list starts 88 above its middle, so three rows end 3 * 88 - 88 = 176 below it: 175 is
  // still inside, 177 is beside it.
  expect(city.boxLimitActEnter.visible).toBe(true)
  tap(enterList, 0, 3 * 88 - 88 + 1)
  expect(city.boxLimitActEnter.visible).toBe(false)
})

test('a row counts down to the start, then to the end', () => {
  given([champion], 3600, 2000, HOUR)
  tapButton()
  const cell = LimitActEnterMan.getIns().uiView.enterList.getCell(0)!,
    read = () => ['cdTime', 'tip'].map(name => (cell.getChildByName(name) as unknown as { text: string }).text).join('')
  expect(read()).toBe('00:00:02后开始')
  clock.step(1000)
  clock.step(1000)
  // At the start the cell fills itself again and counts to the end: 3600 s less the 2 s that
  // passed is 00:59:58.
  expect(read()).toBe('00:59:58后结束')
  tapButton()
})
