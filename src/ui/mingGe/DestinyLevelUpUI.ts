/*
 * Builds the popup for feeding souls to a soul: its state before and after side by side, and two
 * lists of food to choose from. One cell layout, made by side, serves before, after and the full
 * state.
 */
import { box, html, image, panel } from '../../engine'
import { FEEDING_TOP, feeding, food, ink, section, sides, words } from '../pieces'

/**
 * Leaves a margin of 8 at both edges, as side shifts its box by 8.
 */
const INNER = sides.width - 16
/**
 * Yields an icon and a text whose names belong together: 'attr' at 46 gives attrIcon at y 43 and
 * attr at y 46.
 */
const line = (name: string, y: number) => [
  image({ name: `${name}Icon`, x: 4, y: y - 3, width: 32, height: 32 }),
  words('', { name, x: 42, y, fontSize: 22 }),
]

/** What the soul gives at a level. */
const side = <const V extends string>(name: V, x: number) =>
  box({ var: name, x: x + 8, y: FEEDING_TOP + 50, width: INNER, height: 246, runtime: 'play/mingGe/MGLevelCell' }, [
    section('基础属性', { name: 'boxAttr', width: INNER }, [
      ...line('attr', 46),
      ...line('attrMax', 80),
      words('', { name: 'labMaxTip', x: INNER - 90, y: 80, fontSize: 20 }),
    ]),
    section('兽魂技能', { name: 'boxSkill', width: INNER }, [
      box({ name: 'boxCtn', x: 6, y: 46, width: 70, height: 72 }),
      words('', { name: 'labName', x: 86, y: 48, fontSize: 22, color: ink.dark }),
      panel({ name: 'panelDesc', x: 86, y: 78, width: INNER - 90, height: 60, vScrollBarSkin: ' ' }, [
        html({ name: 'labDesc', width: INNER - 90, fontSize: 20, bold: true }),
      ]),
    ]),
  ])

/**
 * boxFull stands alone near the middle and is handed over apart from the pair and the food.
 */
export const DestinyLevelUpUI = feeding(
  '吞噬选择',
  ['吞噬前', '吞噬后'],
  '吞噬',
  { papers: 290, height: 1160 },
  [
    side('boxBefore', sides.left),
    side('boxAfter', sides.right),
    food('listSelect0', '选择要吞噬的经验：', 476),
    food('listSelect', '选择要吞噬的兽魂：', 758),
  ],
  [side('boxFull', 197)],
)
