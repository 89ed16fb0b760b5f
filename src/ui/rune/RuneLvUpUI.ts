/*
 * Lays out the popup that strengthens a rune by consuming others. One template shows the rune
 * before, after and in `boxFull`, so its parts have names that are unique only within their box.
 */
import { box, image } from '../../engine'
import { FEEDING_TOP, feeding, food, pictureButton, section, sides, skillNames, words } from '../pieces'

/**
 * Leaves 8 free on either side.
 */
const INNER = sides.width - 16

/**
 * The icon's name is derived from the text's, as `base0Icon` from `base0`.
 */
const attribute = (name: string, y: number) => [
  image({ name: `${name}Icon`, x: 4, y: y - 3, width: 32, height: 32 }),
  words('', { name, x: 42, y, fontSize: 22 }),
]
const level = (place: number) => {
  // Lines stand at 44, 76 and 108.
  const y = 44 + place * 32
  // The state takes the last 90 of the width.
  return [...attribute(`level${place}`, y), words('', { name: `state${place}`, x: INNER - 90, y, fontSize: 20 })]
}

/** What the rune gives at a level. */
const side = <const V extends string>(name: V, x: number) =>
  box({ var: name, x: x + 8, y: FEEDING_TOP + 50, width: INNER, height: 336, runtime: 'play/rune/RuneLevelCell' }, [
    section('基础属性', { width: INNER }, [...attribute('base0', 44), ...attribute('base1', 76)]),
    section('等级属性', { y: 110, width: INNER }, [...level(0), ...level(1), ...level(2)]),
    section('玺印技能', { y: 252, width: INNER }, [
      skillNames({ name: 'listSkill', x: 6, y: 42, repeatX: 2, repeatY: 2, spaceX: 4 }, 'colorName'),
    ]),
  ])

export const RuneLvUpUI = feeding(
  '玺印强化',
  ['强化前', '强化后'],
  '强化',
  { papers: 420, height: 1012 },
  [side('boxBefore', sides.left), side('boxAfter', sides.right), food('listSelect', '选择要消耗的玺印：', 608)],
  [side('boxFull', 197)],
  [pictureButton('img/baseUI/Q_mark.png', { var: 'btnTips', x: 470, y: 86 })],
)
