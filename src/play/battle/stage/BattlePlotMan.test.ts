/*
 * Leads a story of two lines through simulated taps and checks the text shown, whether the window
 * is open and how often the end handler ran. The second story reuses the instance that the first
 * one closed, as `getIns` gives a single one.
 */
import { expect, test, vi } from 'vitest'
import { StageConfig } from '../../../boot/StageConfig'
import { faults, stage } from '../../../engine'
import { BattlePlotMan } from './BattlePlotMan'

StageConfig.init()
vi.spyOn(faults, 'report').mockReturnValue()
const lines = ['我来助你一臂之力！', '随我杀敌！'].map(content => ({ pic: 'heroPic1', content }))
function tap() {
  stage.input.press(375, 300)
  stage.input.release(375, 300)
}

test('taps lead through a story; its end is told once, and never when the fight closes it', () => {
  const plot = BattlePlotMan.getIns(),
    done = vi.fn()
  plot.showPlot(lines, done)
  expect(plot.uiView.labContent.text).toBe(lines[0].content)
  tap()
  expect([plot.uiView.labContent.text, done.mock.calls.length]).toEqual([lines[1].content, 0])
  tap()
  // The tap before this one found no line left and closed the story, so this one must not call the
  // handler again.
  tap()
  expect([plot.isOpen, done.mock.calls.length]).toEqual([false, 1])
  plot.showPlot(lines, done)
  BattlePlotMan.insCloseUI()
  tap()
  expect([plot.isOpen, done.mock.calls.length]).toEqual([false, 1])
})
