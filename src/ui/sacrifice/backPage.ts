import { box, image, script } from '../../engine'
import { growArrow } from '../hero/pieces'
import { blueButton, goldButton, ink, pictureButton, row, title, words } from '../pieces'
import { hall, sacrificePage } from './pieces'
import { returnsList } from './returnsList'

/** Stars and level of the hero, now or afterwards. */
const state = <const S extends string, const L extends string>(stars: S, level: L, x: number) =>
  [
    box({ var: stars, x, y: 574, width: 220, height: 34 }),
    words('', { var: level, x, y: 612, width: 220, align: 'center', fontSize: 28, color: ink.dark }),
  ] as const

export const backPage = sacrificePage(3, [
  hall('common/bg_EliteCall1.jpg', 560, { x: -61, y: 0 }),
  box({ var: 'box3HeroClick', x: 144, y: 124, width: 340, height: 430, mouseEnabled: true }, [
    box({ var: 'box3Model', x: 25, width: 290, height: 417, mouseEnabled: false }),
    box({ var: 'box3EffectBox', x: 25, width: 290, height: 417, mouseEnabled: false }),
  ]),
  image({ var: 'btn3AddHero', skin: 'img/grid/empty.png', x: 314, y: 360, width: 160, height: 160, anchorX: 0.5, anchorY: 0.5 }, [
    image({ skin: 'img/baseUI/strip_1.png', x: 80, y: 80, anchorX: 0.5, anchorY: 0.5, scaleX: 1.5, scaleY: 1.5 }),
    script('uiScript/ScaleClick'),
  ]),
  image({ var: 'img3Plate', skin: 'img/herocut/plate.png', x: 40, y: 70, width: 56, height: 206 }, [
    title('', { var: 'lab3HeroName', x: 8, y: 66, width: 40, height: 134, fontSize: 36, wordWrap: true, leading: -6 }),
    image({ var: 'img3Camp', x: 8, y: 26, width: 40, height: 40 }),
  ]),
  row({ x: 2, y: 564, width: 624, height: 92 }, []),
  ...state('box3StarList0', 'lab3HeroLavel0', 60),
  growArrow(293, 596),
  ...state('box3StarList1', 'lab3HeroLavel1', 348),
  words('10星及以上任意英雄可回退至9星，并返还相应的培养材料', { y: 662, width: 628, align: 'center', fontSize: 22 }),
  words('获得预览', { y: 694, width: 628, align: 'center', fontSize: 26, color: ink.accent }),
  image({ skin: 'img/baseUI/bg5.png', x: 2, width: 624, top: 732, bottom: 148 }),
  returnsList('list3Prop', { x: 14, width: 600, top: 742, bottom: 156 }),
  box({ var: 'box3MoneyBox', x: 214, width: 220, height: 48, bottom: 94, runtime: 'play/common/cell/MoneyCell' }, [
    image({ skin: 'img/baseUI/di_num.png', x: 10, y: 4, width: 190, height: 40 }),
    box({ name: 'moneyType', width: 44, height: 44 }),
    words('', { name: 'moneyValue', x: 54, height: 46, valign: 'middle', fontSize: 26, color: ink.dark }),
  ]),
  pictureButton('img/baseUI/strip_1.png', { var: 'btn3PropAdd', x: 436, bottom: 96 }),
  blueButton('活动回退', { var: 'btn3HeroBack', x: 130, bottom: 10, width: 190 }),
  goldButton('回退', { var: 'btn3BackTo', x: 314, bottom: 10, width: 220 }),
])
