/*
 * Lists the endless mode's rewards in three equal sections, each a captioned strip that scrolls
 * sideways under its own var.
 */
import { box, image, list } from '../../engine'
import { goldButton, ink, popup, words } from '../pieces'

/**
 * Sections are 184 high and set 190 apart, which leaves gaps of 6; the third, at 460, ends at 644,
 * above the button.
 */
const section = <const V extends string>(caption: string, name: V, y: number) =>
  box({ x: 34, y, width: 622, height: 184 }, [
    words(caption, { x: 10, fontSize: 26, color: ink.accent }),
    image({ skin: 'img/baseUI/bg5.png', y: 38, width: 622, height: 140 }),
    list(
      { var: name, x: 12, y: 48, width: 598, height: 120, repeatY: 1, spaceX: 10, hScrollBarSkin: ' ' },
      box({ width: 120, height: 120, runtime: 'play/common/grid/GridCell' }, [box({ name: 'boxCtn', width: 120, height: 120 })]),
    ),
  ])

export const EndlessRewardUI = popup('奖励一览', { width: 690, height: 790 }, [
  section('首通奖励', 'first', 80),
  section('日常挑战奖励', 'daily', 270),
  section('排行榜奖励', 'rank', 460),
  goldButton('确定', { var: 'sure', x: 345, y: 706 }),
])
