/*
 * Lays out the page on which a hero gains a star: the stars now and next above the figure, and on
 * the paper the gains, the heroes used up, the further cost and the button. A gain is either a
 * single skill before and after or a set of short lines, and those lines have no position here, so
 * the page's code must place the ones it shows.
 */
import { box, image, list } from '../../engine'
import { costs, goldButton, ink, redDot, words } from '../pieces'
import { growArrow, heroPage, link, material } from './pieces'

/**
 * Spread first wherever it is used, so a later `color` replaces the dark one, as the value to come
 * does. With `VALUE` at 122 the arrow begins at 174 and that value at 226.
 */
const value = { fontSize: 24, color: ink.dark }
/** Where the value of a gain begins. */
const VALUE = 122

/**
 * The stars above the head take no taps, so the figure behind stays within reach. Four `material`
 * cells of 150 fit into the 604, and `CenterList` is there for rows with fewer. The button at 446
 * and the words about the needed level at 430 overlap, so show one or the other.
 */
export const starPage = heroPage(
  1,
  [
    // over the figure's head
    box({ x: 192, y: 20, width: 424, height: 48, mouseEnabled: false }, [
      image({ skin: 'img/herocut/stars.png', width: 424 }),
      box({ var: 'box1CurStar', x: 10, y: 7, width: 180, height: 34 }),
      growArrow(194, 10),
      box({ var: 'box1NextStar', x: 234, y: 7, width: 180, height: 34 }),
    ]),
  ],
  [
    image({ skin: 'img/baseUI/bg5.png', x: 12, y: 56, width: 604, height: 104 }),
    box({ var: 'box1SkillOne', x: 64, y: 66, width: 240, height: 84 }, [
      box({ var: 'box1SkillNow', width: 82, height: 84 }),
      growArrow(98, 28),
      box({ var: 'box1SkillNext', x: 156, width: 82, height: 84 }),
    ]),
    box({ var: 'box1Lv', width: 290, height: 30 }, [
      words('等级上限:', { color: ink.accent }),
      words('', { ...value, var: 'lab1CurLv', x: VALUE }),
      growArrow(VALUE + 52, 3),
      words('', { ...value, var: 'lab1NextLv', x: VALUE + 104, color: ink.enough }),
    ]),
    box({ var: 'box1SkillAll', width: 290, height: 30 }, [
      words('所有技能:', { color: ink.accent }),
      words('1级', { ...value, x: VALUE }),
      growArrow(VALUE + 52, 3),
      words('2级', { ...value, x: VALUE + 104, color: ink.enough }),
    ]),
    box({ var: 'box1Desc1', width: 290, height: 30 }, [
      words('', { var: 'lab1Desc1Type', color: ink.accent }),
      words('', { ...value, var: 'lab1Desc1Num', x: VALUE, color: ink.enough }),
    ]),
    box({ var: 'box1Desc2', width: 290, height: 30 }, [
      words('', { var: 'lab1Desc2Type', color: ink.accent }),
      words('', { ...value, var: 'lab1Desc2Num', x: VALUE, color: ink.enough }),
    ]),
    words('开放新的天赋栏', { var: 'lab1NewTalent', color: ink.enough }),
    list({ var: 'list1Cost1', x: 12, y: 168, width: 604, height: 156, repeatY: 1, runtime: 'uiScript/CenterList' }, material),
    box({ var: 'box1Cost', x: 12, y: 328, width: 604, height: 44 }, [costs('list1box1Cost', { width: 604 })]),
    words('(100%返回材料英雄升级、进阶消耗的金币、经验和进阶石)', { y: 376, width: 628, align: 'center', fontSize: 20 }),
    goldButton('升星', { var: 'btn1UpStar', x: 314, y: 446, width: 220 }, [redDot('imgDotUpStar', { x: 200, y: -4 })]),
    words('', { var: 'lab1NeedMasterLv', y: 430, width: 628, align: 'center', fontSize: 26, color: ink.accent }),
    link('前往融合', { var: 'btnMerge', x: 522, y: 446 }),
  ],
)
