/*
 * Lays out the celebration after a hero has gained a grade: its portrait, the grade marks, then
 * old and new values side by side. Power and level cap are single rows made by `change`, and the
 * attributes follow as a list in the same columns.
 */
import { box, image, list } from '../../engine'
import { celebration, ink, words } from '../pieces'
import { CAPTION, GROWN, grownAttribute, pips } from './pieces'

/**
 * The arrow column matches `grownAttribute` in a list at x 184: 184 + 234 = 418, and the new value
 * at 184 + 288 = 472.
 */
const change = <const O extends string, const N extends string>(caption: string, y: number, old: O, fresh: N) =>
  [
    words(caption, { x: 184, y, fontSize: 26, color: CAPTION }),
    words('', { var: old, x: 296, y, width: 110, fontSize: 26, align: 'right', color: ink.light }),
    image({ skin: 'img/baseUI/arrow_3.png', x: 418, y: y + 2, width: 42, height: 27 }),
    words('', { var: fresh, x: 472, y, fontSize: 26, color: GROWN }),
  ] as const

/**
 * The unlit marks come first so that the lit ones cover them. Rows are 38 apart, 228 and 266, and
 * the list goes on at 304.
 */
export const HeroUpGradeSuccUI = celebration('common/Title_5.png', 480, [
  box({ var: 'boxCtn', x: 315, y: 48, width: 120, height: 120 }),
  pips('listMaxGrade', false, { y: 178 }),
  pips('listGrade', true, { y: 178 }),
  ...change('战斗力：', 228, 'labOldCP', 'labNewCP'),
  ...change('等级上限：', 266, 'labOldLv', 'labNewLv'),
  list({ var: 'listAttr', x: 184, y: 304, spaceY: 0 }, grownAttribute(ink.light, GROWN)),
])
