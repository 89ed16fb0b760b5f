/*
 * Plays the line-up guide through one window that stays open, so each step starts from the lists
 * and the scroll that the step before left. Taps unfold and fold an analysis, direct calls reach
 * the last row, and the positions are checked against measured heights. A tap on a hero's icon
 * ends it on the detail screen.
 */
import { expect, test } from 'vitest'
import { enterWorld, tap, textOf } from '../../../test/world'
import type { List, Sprite } from '../../engine'
import { HeroTJDetailMan } from '../hero/HeroTJDetailMan'
import { ComStrongerMan } from './ComStrongerMan'

enterWorld()

test('an analysis unfolds below its row, and scrolls by exactly what is hidden', () => {
  const guide = ComStrongerMan.getIns()
  guide.openUI()
  const { listTop, listDown, ContentDes, CoreHeroLine, ContentPanel, DestClose } = guide.uiView,
    rows = () => [listTop, listDown].map(({ array }) => array!.map(({ index }) => index)),
    glass = (list: typeof listTop, at: number): Sprite => list.getCell(at)!.getChildByName('checkBtn')!
  // one row has no heroes
  expect([rows(), ContentDes.visible, listDown.visible]).toEqual([[[0, 1, 2, 4, 5, 6, 7], []], false, false])
  tap(glass(listTop, 1))
  expect([rows(), ContentDes.y, listDown.y - ContentDes.y]).toEqual([
    [
      [0, 1],
      [2, 4, 5, 6, 7],
    ],
    listTop.height,
    ContentDes.height,
  ])
  // 68 is the margin that the manager adds. The sum holds only while the text is at least 107
  // high, since the analysis is never lower than 175.
  expect([textOf(CoreHeroLine), ContentDes.height]).toEqual([expect.stringContaining('赤羽与沧澜'), CoreHeroLine.textHeight + 68])
  tap(glass(listTop, 1))
  expect(rows()[1]).toEqual([])
  // Row 7 is the last, so nothing is left to stand below it and the lower list hides.
  guide.onClickIndex(7)
  expect([rows()[1], listDown.visible]).toEqual([[], false])
  expect(ContentPanel.scroller.value + ContentPanel.height).toBe(ContentDes.y + ContentDes.height)
  tap(DestClose)
  expect(ContentDes.visible).toBe(false)
  ContentPanel.scroller.value = 0
  tap(listTop.getCell(0)!.getChildByName<List>('heroList')!.getCell(1)!)
  expect(HeroTJDetailMan.getIns().uiView.labName.text).toBe('小满')
})
