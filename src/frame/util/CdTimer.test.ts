/*
 * Drives countdowns by stepping the engine's clock by hand and records what each callback is told.
 * Every start reports at once with the end flag off, and later reports come from clock steps.
 * Running countdowns live in one list shared by the whole module, so a test has to stop what it
 * leaves running under another callback than `tick`.
 */
import { beforeEach, expect, test } from 'vitest'
import { clock, Label, Sprite, stage } from '../../engine'
import { GameData } from '../GameData'
import { CdTimer } from './CdTimer'

let calls: [ms: number, isEnd: boolean, text: string][]
const tick = (...call: [number, boolean, string]) => void calls.push(call)
beforeEach(() => {
  CdTimer.stop(null, tick)
  calls = []
})

test('a countdown shows its time at once, every second, and its end once', () => {
  CdTimer.start(2000, null, tick)
  expect(calls).toEqual([[2000, false, '00:00:02']])
  // 300 steps of 16.7 ms are about 5 s, well past the 2 s, so a second report of the end would
  // show.
  for (let i = 0; i < 300; i++) clock.step(16.7)
  expect(calls.slice(1)).toEqual([
    [1000, false, '00:00:01'],
    [0, true, '00:00:00'],
  ])
})

test('a count up runs from the elapsed time to its limit', () => {
  // 7,200,000 - 7,198,000 leaves 2 s to run, while the text shows the time gone by.
  CdTimer.start(7_200_000, null, tick, 2, '[hh]:[mm]:[ss]', 7_198_000)
  clock.step(1000)
  clock.step(1000)
  expect(calls.map(c => c[2])).toEqual(['01:59:58', '01:59:59', '02:00:00'])
  // More has elapsed than the limit allows: what is left is held at 0, so the text stops at the
  // limit of 1 s.
  CdTimer.start(1000, null, tick, 2, null, 5000)
  expect(calls.at(-1)).toEqual([0, false, '00:00:01'])
})

test('a countdown with nothing left ends later, not within its start', () => {
  // whoever starts it anew at its end must not hang the client
  const again = (_: number, isEnd: boolean) => {
    calls.push([0, isEnd, ''])
    if (isEnd) CdTimer.start(-5, null, again)
  }
  CdTimer.start(-5, null, again)
  expect(calls.map(c => c[1])).toEqual([false])
  // With nothing left the wait is a full second. The end then starts a new countdown, which
  // reports false at once.
  clock.step(1000)
  expect(calls.map(c => c[1])).toEqual([false, true, false])
  CdTimer.stop(null, again)
})

test('a restart replaces, a stop silences, and another caller is not touched', () => {
  const a = {},
    b = {}
  CdTimer.start(60_000, a, tick)
  CdTimer.start(90_000, b, tick)
  CdTimer.start(30_000, a, tick)
  CdTimer.stop(b, tick)
  calls = []
  clock.step(1000)
  // Only the restarted countdown of `a` remains: 30,000 - 1000.
  expect(calls.map(c => c[0])).toEqual([29_000])
  CdTimer.stop(a, tick)
  CdTimer.stop(a, tick)
  clock.step(60_000)
  expect(calls).toHaveLength(1)
})

test('a page that slept shows the right time once the server has told it', () => {
  CdTimer.start(60_000, null, tick)
  // The end is a moment in server time, so the jump shows at the next tick: 60,000 - 30,000 - 1000
  // = 29,000.
  GameData.getIns().serverTime += 30_000
  clock.step(1000)
  expect(calls.at(-1)).toEqual([29_000, false, '00:00:29'])
})

test('the countdown of a node ends when that has gone', () => {
  const node = stage.addChild(new Sprite())
  CdTimer.start(9000, node, tick)
  clock.step(1000)
  node.dispose()
  clock.step(3000)
  expect(calls.map(([ms]) => ms)).toEqual([9000, 8000])
})

test('a label says what is left and what follows, unless it has gone or something lasts for ever', () => {
  const label = stage.addChild(new Label()),
    until = (ms: number) => CdTimer.showLeft(label, GameData.getIns().serverTime + ms, () => calls.push([0, true, label.text]))
  // 90,000,000 ms are 25 hours.
  until(90_000_000)
  expect(label.text).toBe('1天1小时')
  until(2000)
  clock.step(1000)
  clock.step(1000)
  // The label gets its last text before `ended` runs.
  expect(calls).toEqual([[0, true, '00:00:00']])
  until(1000)
  CdTimer.showLeft(label, -1)
  clock.step(1000)
  until(1000)
  label.dispose()
  clock.step(1000)
  expect(calls).toHaveLength(1)
})
