/*
 * Lays out a scrolling overview of the totem's grades, one row for each, with a small list of
 * attributes inside every row.
 */
import { box, image, list } from '../../engine'
import { closeHint, ink, popup, row, words } from '../pieces'

/**
 * Five rows fill the height exactly: 5 * 128 + 4 * 6 = 664. `boxCur` joins the paper and the word
 * for the current grade, so one switch marks a row; it comes first to stay beneath the texts.
 */
export const TotemAttrUI = popup('进阶总览', { width: 640, height: 800 }, [
  list(
    { var: 'listCell', x: 30, y: 84, width: 580, height: 664, spaceY: 6, vScrollBarSkin: ' ', elasticEnabled: true },
    row({ width: 580, height: 128, runtime: 'play/hero/totem/TotemGradeCell' }, [
      box({ name: 'boxCur', width: 580, height: 128 }, [
        image({ skin: 'img/baseUI/paper.png', width: 580, height: 128 }),
        words('当前', { x: 480, y: 14, fontSize: 26, color: ink.enough }),
      ]),
      words('', { name: 'labName', x: 24, y: 14, fontSize: 28, color: ink.dark }),
      list(
        { name: 'listAttr', x: 24, y: 66, repeatX: 2, spaceX: 10 },
        box({ width: 260, height: 40, runtime: 'play/hero/totem/TotemAttrCell' }, [
          image({ name: 'imgType', y: 1 }),
          words('', { name: 'labValue', x: 44, y: 8, fontSize: 22 }),
        ]),
      ),
    ]),
  ),
  closeHint,
])
