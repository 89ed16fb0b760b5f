/*
 * Shows rules in the popup and measures its paper: a short text sets the height, a long one stops
 * at a limit and scrolls. One popup serves every call, so its scroll position outlives a text.
 */
import { expect, test, vi } from 'vitest'
import { useRows } from '../../../test/rows'
import { StageConfig } from '../../boot/StageConfig'
import { faults, stage } from '../../engine'
import { ExplainTipsMan } from './ExplainTipsMan'

vi.spyOn(faults, 'report').mockReturnValue()
StageConfig.init()
useRows({ EXPLAINTIP: [{ id: 126, text: '规则<一>\n规则二' }] })

test('the paper is as high as the rules, long ones scroll from their beginning', () => {
  ExplainTipsMan.showById(126)
  const { uiView } = (ExplainTipsMan as unknown as { _ins: ExplainTipsMan })._ins,
    { htmlTip, panelTip } = uiView
  expect([htmlTip.innerHTML.match(/规则/g), panelTip.height, uiView.height]).toEqual([
    ['规则', '规则'],
    htmlTip.textHeight,
    htmlTip.textHeight + 140,
  ])
  const middle = () => uiView.localToStage(0, uiView.height / 2).y
  expect(middle()).toBeCloseTo(stage.height / 2)
  ExplainTipsMan.show('很长<br>'.repeat(100))
  // Scrolled down on purpose, so that the 0 below proves that a new text starts at its top.
  panelTip.scroller.value = 500
  ExplainTipsMan.show('也很长<br>'.repeat(100))
  expect([panelTip.height, panelTip.scroller.value, middle()]).toEqual([800, 0, stage.height / 2])
})
