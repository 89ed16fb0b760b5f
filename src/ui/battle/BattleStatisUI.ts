/*
 * Compares two sides of a fight in two lists that meet in the middle, the right one mirrored. Both
 * use one cell builder and one cell class, and a tab switches between damage and healing.
 */
import { box, image, list, tab, text } from '../../engine'
import { blueButton, ink, popup, words, wordTab } from '../pieces'

/**
 * Row height and list width. The stripes behind the lists use ROW too, so rows and stripes stay in
 * step.
 */
const ROW = 141,
  HALF = 350

/** A hero's share in the fight; those on the right stand the other way round. */
const hero = (right: boolean) => {
  // Mirrors a part within the half: the icon at 28, 100 wide, goes to 350 - 28 - 100 = 222 on the
  // right.
  const from = (x: number, width: number) => (right ? HALF - x - width : x),
    align = right ? 'right' : 'left'
  // A scaleX of -1 flips the bar about its x, so on the right x is the right edge: 350 - 142 =
  // 208, and the bar runs left to 12, inside its trough from 10 to 210.
  return box({ width: HALF, height: ROW, runtime: 'play/battle/BattleStatisCell' }, [
    box({ name: 'boxCtn', x: from(28, 100), y: 20, width: 100, height: 100 }),
    words('', { name: 'labNum', x: from(140, 120), y: 38, width: 120, align, fontSize: 28, color: ink.dark }),
    image({ name: 'imgMvp', skin: 'img/zhandou/MVP.png', x: from(256, 88), y: 30 }),
    image({ skin: 'img/baseUI/Progress4bg.png', x: from(140, 200), y: 80, width: 200, height: 22 }),
    image({
      name: 'progBar',
      skin: 'img/baseUI/Progress4.png',
      x: right ? HALF - 142 : 142,
      y: 82,
      width: 196,
      height: 18,
      scaleX: right ? -1 : 1,
      runtime: 'uiScript/ProgBar',
    }),
  ])
}
const heroes = <const V extends string>(field: V, right: boolean) =>
  list({ var: field, x: right ? 355 : 5, y: 194, width: HALF, height: 5 * ROW, repeatX: 1, vScrollBarSkin: ' ' }, hero(right))
const name = { y: 84, width: 250, height: 44, fontSize: 28, valign: 'middle', color: ink.dark } as const

/**
 * The five stripes are drawn before the lists and stay still when a list scrolls.
 */
export const BattleStatisUI = popup('战斗统计', { width: 710, height: 1034 }, [
  text({ ...name, var: 'labNameA', x: 30, align: 'center' }),
  image({ skin: 'img/baseUI/VS.png', x: 300, y: 68 }),
  text({ ...name, var: 'labNameB', x: 430, align: 'center' }),
  tab({ var: 'tabType', x: 201, y: 134, space: 8, selectedIndex: 0, runtime: 'uiScript/CheckTab' }, [
    wordTab(0, '伤害量'),
    wordTab(1, '治疗量'),
  ]),
  ...[0, 1, 2, 3, 4].map(i => image({ skin: `img/baseUI/bg${i % 2 ? 3 : 5}.png`, x: 24, y: 194 + i * ROW, width: 662, height: ROW })),
  heroes('listA', false),
  heroes('listB', true),
  blueButton('确定', { var: 'btnSure', x: 355, y: 950 }),
])
