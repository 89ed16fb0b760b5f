/*
 * Lays out the celebration after a totem has gained a grade, with the grade before and after as
 * two like cards and an arrow between. `grade` gives the cards their shared look and attribute
 * list.
 */
import { box, image, list } from '../../engine'
import { celebration, ink, words } from '../pieces'

/** A grade of the totem with what it gives. */
const grade = <const V extends string>(name: V, x: number) =>
  box({ var: name, x, y: 70, width: 300, height: 270, runtime: 'play/hero/totem/TotemGradeUpCell' }, [
    box({ name: 'boxCtn', x: 90, width: 120, height: 120, mouseEnabled: false }),
    words('', { name: 'labName', y: 134, width: 300, align: 'center', fontSize: 28, color: '#ffe6a3' }),
    list(
      { name: 'listAttr', x: 50, y: 176, spaceY: 4 },
      box({ width: 220, height: 40, runtime: 'play/common/AttrCell' }, [
        image({ name: 'imgType', y: 1 }),
        words('', { name: 'labType', x: 46, y: 6, fontSize: 26, color: ink.light }),
        words('', { name: 'labValue', x: 110, y: 6, fontSize: 26, color: ink.light }),
      ]),
    ),
  ])

/**
 * The cards mirror each other on a width of 750: 60 is free on the left, and 390 + 300 leaves 60
 * on the right. The arrow's middle is 346 + 29 = 375.
 */
export const TotemGradeUpUI = celebration('common/Title_5.png', 380, [
  grade('boxPrev', 60),
  image({ var: 'imgArrow', skin: 'img/baseUI/arrow_3.png', x: 346, y: 112, width: 58, height: 37 }),
  grade('boxCur', 390),
])
