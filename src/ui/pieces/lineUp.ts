/** The line-up of a fight. */
import { box, image, label, type LayoutNode, list, script } from '../../engine'
import { blueButton } from './buttons'
import { emptyNote } from './rows'
import { ink, outlined, words } from './text'

/** A filter by camps, above a list. */
export const camps = <const V extends string>(name: V, width: number, y: number) =>
  list(
    { var: name, y, width, height: 92, repeatY: 1, spaceX: 10, runtime: 'uiScript/CenterList' },
    box({ width: 88, height: 92, runtime: 'play/common/cell/CampCell' }, [
      image({ name: 'selectBox', skin: 'img/baseUI/mask_integral.png' }),
      image({ name: 'imgCamp', x: 6, y: 6, width: 76, height: 76 }),
      script('uiScript/ScaleClick'),
    ]),
  )

/** The front stands on the right: 7 4 1, 8 5 2, 9 6 3. */
const field = <const N extends 1 | 2 | 3 | 4 | 5 | 6 | 7 | 8 | 9>(pos: N) =>
  image({
    var: `imgPos${pos}`,
    skin: 'img/grid/bg_qua0.png',
    x: 439 - Math.floor((pos - 1) / 3) * 122,
    y: 608 + ((pos - 1) % 3) * 118,
    width: 114,
    height: 114,
  })

/** A choice beside the fields: what is chosen, and what a tap does. */
const choice = <const V extends string, const C extends readonly LayoutNode[]>(name: V, x: number, caption: string, child: C) =>
  box({ var: name, x, y: 616, width: 140, height: 150 }, [
    image({ skin: 'img/baseUI/bg3.png', x: 18, width: 104, height: 104 }),
    ...child,
    words(caption, { y: 110, width: 140, align: 'center', fontSize: 22 }),
    script('uiScript/ScaleClick'),
  ] as const)
const count = (name: string, x: number) =>
  image({ name, skin: 'img/baseUI/dian0.png', x, y: 60, width: 34, height: 34 }, [
    label({ name: 'labNum', width: 34, height: 33, align: 'center', valign: 'middle', fontSize: 20, color: ink.light }),
  ])

/** Where the button that saves the line-up or goes into the fight stands. */
export const lineUpAction = { x: 375, y: 1050 }

/**
 * The content of a popup of 750 x 1130: the heroes to choose from, by camp, and the nine fields with formation, camps, artifact and power.
 * Tabs on the edge of the fields stand at y 508.
 * @param hero the cell of the list
 * @param room for something more below the fields: they, and the tabs, stand so much higher
 */
export const lineUp = <const H extends LayoutNode>(hero: H, room = 0) =>
  [
    camps('listCamp', 750, 72),
    image({ skin: 'img/baseUI/bg5.png', x: 34, y: 166, width: 682, height: 334 - room }),
    list({ var: 'listHero', x: 45, y: 174, width: 660, height: 318 - room, repeatX: 5, spaceY: 4, vScrollBarSkin: ' ' }, hero),
    emptyNote('这个阵营还没有英雄', { x: 145 + room * 0.7, y: 182, scaleX: 1 - room / 330, scaleY: 1 - room / 330 }),
    image({ skin: 'img/baseUI/bg5.png', x: 34, y: 568 - room, width: 682, height: 436 + room }),
    box({ y: -room }, [
      ...(['后', '中', '前'] as const).map((row, i) =>
        words(row, { x: 195 + i * 122, y: 576, width: 114, align: 'center', color: ink.accent }),
      ),
      field(1),
      field(2),
      field(3),
      field(4),
      field(5),
      field(6),
      field(7),
      field(8),
      field(9),
      choice('btnForm', 46, '点击更换', [image({ var: 'imgForm', skin: 'icon/form1.png', x: 26, y: 8, width: 88, height: 88 })]),
      box({ var: 'btnCamp', x: 46, y: 792, width: 140, height: 150 }, [
        image({ name: 'imgCamp', skin: 'icon/camp0.png', x: 26, y: 4, width: 88, height: 88 }),
        count('imgNum0', 18),
        count('imgNum1', 88),
        words('阵营光环', { y: 100, width: 140, align: 'center', fontSize: 22 }),
        script('uiScript/ScaleClick'),
      ]),
      choice('btnArtifact', 564, '点击装配', [
        image({ skin: 'img/baseUI/strip_1.png', x: 48, y: 30 }),
        box({ name: 'boxCtn', x: 18, width: 104, height: 104 }),
        image({ var: 'imgDotArtifact', skin: 'img/baseUI/dian0.png', x: 104, y: -6, visible: false }),
      ]),
      words('从列表中选择英雄', { var: 'labNeed', x: 34, y: 968, width: 682, align: 'center', fontSize: 22 }),
    ] as const),
    blueButton('一键上阵', { var: 'btnOneKey', x: 140, y: lineUpAction.y, width: 186, labelSize: 28 }),
    image({ skin: 'img/baseUI/Icon_7.png', x: 484, y: lineUpAction.y - 24, width: 240 }),
    label({
      ...outlined,
      var: 'labCP',
      x: 604,
      y: lineUpAction.y - 24,
      height: 48,
      valign: 'middle',
      fontSize: 26,
      font: 'cp_num',
      runtime: 'uiScript/BMLabel',
    }),
  ] as const

/** A hero's icon, the cover of the fallen, and a bar for what is left of his health. */
export const heroHealth = (size: number, { x = 0, y = 0, cover = 'imgDead' } = {}) =>
  [
    box({ name: 'boxCtn', x, y, width: size, height: size }),
    image({ name: cover, skin: 'img/baseUI/gai_die.png', x, y, width: size, height: size }, [
      words('已阵亡', { ...outlined, width: size, height: size - 2, align: 'center', valign: 'middle', fontSize: 26 }),
    ]),
    image({ name: 'propHPBack', skin: 'img/baseUI/Progress3bg.png', x, y: y + size + 2, width: size }),
    image({ name: 'progHP', skin: 'img/baseUI/Progress3.png', x: x + 3, y: y + size + 5, width: size - 6, runtime: 'uiScript/ProgBar' }),
  ] as const
