/*
 * Shows names of four to eight characters on one HeroStage and measures the text: it must be
 * higher than 130 and exceed the label by no more than 8.
 */
import { expect, test } from 'vitest'
import '../../../test/stage'
import '../registry'
import { buildView } from '../../engine'
import type { ScreenView } from '../../frame/BaseMan'
import { ui } from '../../ui'
import { HeroStage } from './HeroStage'

test('a name of up to eight characters stands on its plate, one below the other, and leaves the sign of the camp free', () => {
  const view = buildView(ui.HeroTJDetailUI) as ScreenView<'HeroTJDetail'>,
    stage = new HeroStage(view),
    heightOf = (length: number) => {
      const baseTpl = { name: '一二三四五六七八'.slice(0, length), camp: 1, star: 3, model: 1 }
      // The stub has just what show reads; without a skin the figure falls back to model 1.
      stage.show({ baseTpl } as never, 34)
      return view.labName.textHeight
    }
  for (const length of [4, 5, 6, 7, 8]) {
    const height = heightOf(length)
    // the outermost lines have some room of their own
    expect([length, height <= view.labName.height + 8, height > 130]).toEqual([length, true, true])
  }
})
