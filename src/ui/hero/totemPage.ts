/*
 * Lays out the totem page as a stage that stretches with the page and, under it, a block of fixed
 * height. `BELOW` serves as the bottom margin of the one and the height of the other, so the two
 * meet without a gap: in a page 1062 high the stage gets 514. `injection` and `grading` fill the
 * same place in the lower block, one for each tab of `tab2Type`, so they are meant to be seen in
 * turn. Names with 20 belong to the first tab, with 21 to the second, and with a plain 2 to what
 * both share.
 */
import { box, image, label, list, script, tab } from '../../engine'
import { costs, goldButton, ink, outlined, pictureButton, redDot, title, words, wordTab } from '../pieces'
import { arrow, cost, growArrow, link, pips } from './pieces'

/** From the lower edge up to the landscape. */
const BELOW = 548
/**
 * The cell for both attribute lists. Its parts go by `name`, since each list repeats them. The
 * value starts at x 108, so a type text longer than 62 from x 46 would run into it.
 */
const attribute = box({ width: 190, height: 44, runtime: 'play/common/AttrCell' }, [
  image({ name: 'imgType', y: 3 }),
  words('', { name: 'labType', x: 46, y: 8 }),
  words('', { name: 'labValue', x: 108, y: 8, color: ink.dark }),
])
/**
 * Three cells fit in a row: 3 × 190 and 2 gaps of 12 make 594 of the 596. The type parameter keeps
 * the literal name that becomes the list's `var`.
 */
const attributes = <const V extends string>(name: V, y: number) =>
  list({ var: name, x: 16, y, width: 596, height: 44, repeatY: 1, spaceX: 12, runtime: 'uiScript/CenterList' }, attribute)
/**
 * Centred in the 628 of its box: 104 + 420 + 104. At y 230 it lies within the area of the cost
 * controls, which reach from 160 or 170 down to 344, so the note and those controls need to be
 * shown in turn.
 */
const over = (name: 'lab20Max' | 'lab21Max', text: string) =>
  image({ skin: 'img/herocut/tab.png', x: 104, y: 230, visible: true }, [
    label({ var: name, text, width: 420, height: 50, align: 'center', valign: 'middle', fontSize: 26, color: '#ffe6a3' }),
  ])

/**
 * Starts at 204 and is 344 high, which ends exactly at `BELOW`. The bar sits 5 inside its track on
 * the left, top and right (250 and 350 become 255 and 340), so change both together. What a level
 * costs is gathered in `box20Cost`, so that one switch hides it along with its button.
 */
const injection = box({ var: 'box20', y: 204, width: 628, height: 344 }, [
  words('基础属性', { x: 26, y: 14, fontSize: 26, color: ink.accent }),
  attributes('list20Attr', 50),
  words('图腾等级:', { x: 26, y: 112, fontSize: 26, color: ink.accent }),
  words('', { var: 'lab20Lv', x: 148, y: 112, fontSize: 26, color: ink.dark }),
  image({ skin: 'img/baseUI/Progress4bg.png', x: 250, y: 114, width: 350 }),
  image({ var: 'prog20', skin: 'img/baseUI/Progress4.png', x: 255, y: 119, width: 340, runtime: 'uiScript/ProgBar' }),
  words('', { ...outlined, var: 'lab20Prog', x: 250, y: 111, width: 350, align: 'center', fontSize: 24 }),
  box({ var: 'box20Cost', y: 160, width: 628, height: 184 }, [
    words('注能消耗:', { x: 26, y: 10, fontSize: 26, color: ink.accent }),
    costs('list20Cost', { x: 26, y: 46, width: 576 }),
    goldButton('注能', { var: 'btn20LvUp', x: 314, y: 136, width: 220 }, [redDot('dot20', { x: 200, y: -4 })]),
  ]),
  over('lab20Max', '当前已满级，敬请期待后续'),
])

/**
 * Has the same frame as `injection`. Both rows of pips start at (98, 12), so they overlie each
 * other, and `list21Cur` has to stay after `list21Next` to lie on top. The current and next
 * pictures take 149 to 259 and 368 to 478, with the arrow in the gap. `box21UnMax` holds all that
 * a further grade needs, so it can be hidden as one.
 */
const grading = box({ var: 'box21', y: 204, width: 628, height: 344 }, [
  words('进阶', { x: 26, y: 14, fontSize: 26, color: ink.accent }),
  pips('list21Next', false, { x: 98, y: 12 }),
  pips('list21Cur', true, { x: 98, y: 12 }),
  link('进阶总览', { var: 'btn21Preview', x: 560, y: 30 }),
  box({ var: 'ctn21Cur', x: 149, y: 52, width: 110, height: 110 }),
  box({ var: 'box21Arrow', x: 290, y: 92, width: 42, height: 27 }, [growArrow(0, 0)]),
  box({ var: 'ctn21Next', x: 368, y: 52, width: 110, height: 110 }),
  box({ var: 'box21UnMax', y: 170, width: 628, height: 174 }, [
    box({ var: 'box21Hero', x: 26, y: 2, width: 104, height: 136 }, [
      box({ var: 'ctn21Hero', width: 104, height: 104 }),
      words('', { var: 'lab21HeroNum', y: 108, width: 104, align: 'center', color: ink.dark }),
      script('uiScript/ScaleClick'),
    ]),
    words('', { var: 'lab21NeedLevel', x: 150, y: 8, fontSize: 26, color: ink.accent }),
    cost({ var: 'box21Cost', x: 148, y: 50 }),
    goldButton('进阶', { var: 'btn21GradeUp', x: 492, y: 92, width: 200 }, [redDot('dot21', { x: 180, y: -4 })]),
  ]),
  over('lab21Max', '当前已满阶，敬请期待后续'),
])

/** The totem of a camp stands in the landscape; below it is what it gives, and what makes it grow. */
export const totemPage = box({ var: 'box2', x: 21, width: 628, top: 119, bottom: 153 }, [
  box({ left: 0, right: 0, top: 0, bottom: BELOW }, [
    box({ left: 0, right: 0, top: 0, bottom: 0, clip: true }, [image({ skin: 'common/hero_stage.jpg', bottom: 0 })]),
    image({ var: 'img2Totem', skin: 'common/totem1.png', centerX: 0, bottom: 40, width: 290, height: 359 }),
    arrow('btn2Left', { x: 70, bottom: 180, rotation: 180 }),
    arrow('btn2Right', { x: 558, bottom: 180 }),
    pictureButton('img/baseUI/Q_mark.png', { var: 'btn2Tips', x: 590, y: 136 }),
    image({ skin: 'img/herocut/stars.png', centerX: 0, bottom: -2, width: 400 }),
    title('', { var: 'lab2Name', centerX: 0, bottom: 0, width: 400, height: 46, fontSize: 32 }),
  ]),
  list(
    { var: 'list2Camp', y: 8, width: 628, height: 92, repeatY: 1, spaceX: 14, runtime: 'uiScript/CenterList' },
    box({ width: 88, height: 92, runtime: 'play/hero/totem/TotemCampCell' }, [
      image({ name: 'selectBox', skin: 'img/baseUI/mask_integral.png' }),
      image({ name: 'imgCamp', x: 6, y: 6, width: 76, height: 76 }),
      image({ name: 'imgDot', skin: 'img/baseUI/dian0.png', x: 62, y: 0 }),
      script('uiScript/ScaleClick'),
    ]),
  ),
  box({ left: 0, right: 0, bottom: 0, height: BELOW }, [
    words('', { var: 'lab2Type', y: 12, width: 628, align: 'center', fontSize: 26, color: ink.accent }),
    image({ skin: 'img/baseUI/bg5.png', x: 8, y: 48, width: 612, height: 60 }),
    attributes('list2Attr', 56),
    tab({ var: 'tab2Type', x: 24, y: 130, selectedIndex: 0 }, [wordTab(0, '注能', 180, 'imgDot20'), wordTab(1, '进阶', 180, 'imgDot21')]),
    image({ skin: 'img/baseUI/bg5.png', x: 2, y: 188, width: 624, height: 356 }),
    injection,
    grading,
  ]),
])
