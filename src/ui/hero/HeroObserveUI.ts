/*
 * Shows a hero in full: name, grade and attributes on top, then six rows of slots. Each row has a
 * number, from which `section` derives its height; `heading` and `at` build on that, so picture
 * and slots move together.
 */
import { box, image, list } from '../../engine'
import { closeButton, iconTap, ink, pictureButton, popup, words } from '../pieces'
import { pips, power, skills } from './pieces'

/**
 * Slots repeat every 100 pixels, so this size leaves gaps of 10.
 */
const SLOT = 90
/** What stands under the picture of a section, from 306 on. */
const section = (index: number) => 346 + index * 136
/**
 * The picture starts 41 above its row and is 38 high, leaving 3 pixels between them.
 */
const heading = (sign: string, index: number) =>
  image({ skin: `img/herocut/btn_${sign}.png`, x: 177, y: section(index) - 41, width: 336, height: 38 })
/**
 * Centres `count` slots about x 345, half the window's width; `place` counts from 0. The 5 is half
 * the gap between slots. For two slots x is 250 and 350, for six it runs from 50 to 550. A seventh
 * would push the first to the very edge, x 0.
 */
const at = (index: number, count: number, place: number) => ({
  x: 345 + (place - count / 2) * 100 + 5,
  y: section(index),
  width: SLOT,
  height: SLOT,
})
/**
 * Takes its `place` in the shape that `at` returns, so a slot has both position and size from one
 * source.
 */
const slot = <const V extends string>(name: V, skin: string, place: ReturnType<typeof at>) => image({ var: name, skin, ...place })
/** One that knows more than its icon: what is worn depends on the hero. */
const ownSlot = <const V extends string>(name: V, skin: string, place: ReturnType<typeof at>) =>
  image({ var: name, skin, ...place }, [iconTap])
/**
 * `pos` counts from 1, while `at` counts from 0, hence pos - 1. `frame` picks the picture and is
 * separate from the position: soul(1, 2) is the first slot with the second frame. boxCtn is inset
 * by 8 on each side and measures 74.
 */
const soul = <const P extends 1 | 2 | 3 | 4 | 5 | 6>(pos: P, frame: number) =>
  box({ var: `boxMG${pos}`, ...at(5, 6, pos - 1) }, [
    image({ skin: `img/Destiny/kuang${frame}.png`, width: SLOT, height: SLOT }),
    box({ name: 'boxCtn', x: 8, y: 8, width: SLOT - 16, height: SLOT - 16 }),
  ])

/**
 * listGrade lies exactly over listMaxGrade, so the order of the two must stay. labTalent stands
 * within the row of the talent slots, as the text for a hero without any. The equipment runs from
 * imgEquip4 on the left down to imgEquip1 on the right.
 */
export const HeroObserveUI = popup('英雄信息', { width: 690, height: 1176 }, [
  box({ var: 'boxIcon', x: 36, y: 76, width: 120, height: 120 }),
  words('', { var: 'labName', x: 178, y: 76, fontSize: 32, color: ink.dark }),
  words('进阶:', { x: 178, y: 122, fontSize: 24, color: ink.accent }),
  pips('listMaxGrade', false, { x: 244, y: 120 }),
  pips('listGrade', true, { x: 244, y: 120 }),
  power('labCP', { x: 170, y: 156 }),
  pictureButton('img/baseUI/Q_mark.png', { var: 'btnAttr', x: 624, y: 178 }),
  image({ skin: 'img/baseUI/bg5.png', x: 34, y: 208, width: 622, height: 92 }),
  list(
    { var: 'listAttr', x: 54, y: 212, repeatX: 2, spaceX: 30 },
    box({ width: 280, height: 42, runtime: 'play/hero/HeroAttrCell' }, [
      image({ name: 'imgType', y: 2 }),
      words('', { name: 'labType', x: 46, y: 7 }),
      words('', { name: 'labValue', x: 120, y: 7, width: 140, align: 'right', color: ink.dark }),
    ]),
  ),
  heading('jn', 0),
  skills('listSkill', { x: 45, y: section(0), width: 600 }),
  heading('tf', 1),
  slot('boxTalent0', 'img/grid/bg_skill.png', at(1, 2, 0)),
  slot('boxTalent1', 'img/grid/bg_skill.png', at(1, 2, 1)),
  words('暂无天赋', { var: 'labTalent', y: section(1) + 30, width: 690, align: 'center', fontSize: 26 }),
  heading('zb', 2),
  ownSlot('imgEquip4', 'img/herocut/Kuang_3.png', at(2, 4, 0)),
  ownSlot('imgEquip3', 'img/herocut/Kuang_1.png', at(2, 4, 1)),
  ownSlot('imgEquip2', 'img/herocut/Kuang_4.png', at(2, 4, 2)),
  ownSlot('imgEquip1', 'img/herocut/Kuang_2.png', at(2, 4, 3)),
  heading('xy', 3),
  slot('boxRune1', 'img/grid/bg_Rune0.png', at(3, 2, 0)),
  slot('boxRune2', 'img/grid/bg_Rune0.png', at(3, 2, 1)),
  heading('xq', 4),
  ownSlot('boxFairy1', 'img/grid/bg_fairy0.png', at(4, 2, 0)),
  ownSlot('boxFairy2', 'img/grid/bg_fairy0.png', at(4, 2, 1)),
  heading('sh', 5),
  soul(1, 2),
  soul(2, 1),
  soul(3, 3),
  soul(4, 4),
  soul(5, 6),
  soul(6, 5),
  closeButton(),
])
