/*
 * Offers three grades of a buff in a popup, each with its bonus, the rewards given up for it and a
 * button to activate it. One builder makes the rows, and the names passed in become the fields by
 * which a row's parts are reached.
 */
import { box, image, label, list } from '../../engine'
import { blueButton, closeButton, ink, outlined, popup, row, words } from '../pieces'

/**
 * Four rewards take 4 * 96 + 3 * 8 = 408 of the list's 420.
 */
const ICON = 96

/** What the heroes gain by a grade, and the rewards that it costs. */
const grade = <const A extends string, const L extends string, const B extends string>(i: number, add: A, lost: L, ok: B) =>
  row({ x: 30, y: 130 + i * 176, width: 620, height: 168 }, [
    words(`第${'一二三'[i]}档上阵英雄全属性`, { x: 22, y: 14, fontSize: 26, color: ink.dark }),
    words('+20%', { var: add, x: 330, y: 12, fontSize: 30, color: ink.enough }),
    list(
      { var: lost, x: 20, y: 56, width: 420, height: ICON, repeatY: 1, spaceX: 8 },
      box({ width: ICON, height: ICON, runtime: 'play/reckLessTask/ReckLessTaskGridCell' }, [
        box({ name: 'boxCtn', width: ICON, height: ICON }),
        image({ skin: 'img/baseUI/mask.png', width: ICON, height: ICON, alpha: 0.7 }),
        label({
          ...outlined,
          name: 'noGetLabel',
          text: '不可领取',
          width: ICON,
          height: ICON,
          align: 'center',
          valign: 'middle',
          fontSize: 20,
        }),
      ]),
    ),
    blueButton('激活', { var: ok, x: 526, y: 92, width: 150, height: 72 }),
  ])

/**
 * Rows are 176 apart: index 2 starts at 130 + 352 = 482 and ends at 650. The index also picks the
 * numeral from three characters, so it must stay within 0 to 2.
 */
export const Manhuang1UI = popup('选择Buff', { width: 680, height: 690 }, [
  words('Buff只对当关卡生效，高档位buff会覆盖低档位Buff', { var: 'artifactName', y: 84, width: 680, align: 'center' }),
  grade(0, 'propAdd1', 'list1', 'btnOk1'),
  grade(1, 'propAdd2', 'list2', 'btnOk2'),
  grade(2, 'propAdd3', 'list3', 'btnOk3'),
  closeButton(),
])
