/*
 * Builds the popups that put a camp mark on a piece or replace the one it has. Both go through
 * campPopup, which sets the piece, the sentence, a rolling strip and the cost, and takes the rest
 * as children. The strip's width follows from the number of camps passed in, and the popup's
 * height decides where the cost stands.
 */
import { box, html, image, type LayoutNode, list } from '../../engine'
import { closeButton, costCell, goldButton, icon, ink, pictureButton, popup, words } from '../pieces'

/**
 * PITCH is the distance from one icon to the next and ICON its size, so 8 pixels stay free on
 * either side of an icon. Code that rolls the strip has to move by this same pitch.
 */
const PITCH = 104,
  ICON = 88

/** A strip of camps that rolls and stops with one of them at the marks. The spare icon is the one that comes in while another goes out. */
const strip = <const N extends string>(names: readonly N[]) => {
  // The order of the names picks the pictures, counted from one: imgCamp0 shows camp1. Five names
  // make 520 pixels, with the icons at 8, 112, 216, 320 and 424.
  const width = names.length * PITCH,
    camp = <const V extends string>(name: V, i: number) =>
      image({ var: name, skin: `icon/camp${i + 1}.png`, x: i * PITCH + (PITCH - ICON) / 2, y: 12, width: ICON, height: ICON })
  // Centred on 320, half of the popup's width, so five camps start at 60 and four at 112. The
  // spare icon begins at -96 and is cut off by the clip until it rolls in. The lower arrow turns
  // about its upper left corner, which is why it stands 40 further right than the upper one.
  return box({ x: 320 - width / 2, y: 286, width, height: 112 }, [
    image({ skin: 'img/baseUI/bg5.png', width, height: 112 }),
    box({ var: 'boxLoop', width, height: 112, clip: true }, [...names.map(camp), camp('imgCampPatch', -1)]),
    image({ skin: 'img/baseUI/Arrow_4.png', x: width / 2 - 20, y: -20 }),
    image({ skin: 'img/baseUI/Arrow_4.png', x: width / 2 + 20, y: 132, rotation: 180 }),
  ])
}

/** A piece, the camps that it may get, and what that costs. */
export const campPopup = <const N extends string, const C extends readonly LayoutNode[]>(
  caption: string,
  sentence: string,
  camps: readonly N[],
  height: number,
  child: C,
) =>
  popup(caption, { width: 640, height }, [
    box({ var: 'boxGrid', x: 260, y: 84, width: 120, height: 120 }),
    html({ x: 40, y: 208, width: 560, fontSize: 22, align: 'center', color: ink.body, innerHTML: sentence }),
    strip(camps),
    ...child,
    costCell({ var: 'boxCost', x: 200, y: height - 178 }),
    pictureButton('img/baseUI/Q_mark.png', { var: 'btnTip', x: 590, y: 100 }),
    closeButton(),
  ] as const)

/**
 * Both return markup, so they belong in the sentence that goes to innerHTML and would show as raw
 * tags in a plain label.
 */
const green = (text: string) => `<span style="color:#398f00">${text}</span>`,
  red = (text: string) => `<span style="color:#a24a0a">${text}</span>`

/**
 * The cost stands 178 above the lower edge, here at 444, clear of the strip's lower arrow, which
 * starts from y 418.
 */
export const EquipMarkUI = campPopup(
  '拓印',
  `拓印${green('100%')}为装备添加任意${red('种族印记')}，印记可提升装备${green('25%')}基础属性`,
  ['imgCamp0', 'imgCamp1', 'imgCamp2', 'imgCamp3', 'imgCamp4'],
  622,
  [goldButton('拓印', { var: 'btnMark', x: 320, y: 542 })],
)

/**
 * One camp fewer than for marking. The extra height puts the cost at 630, below the hero list.
 * imgNone fills the same area as the list's background, so it should show only while the list is
 * empty.
 */
export const EquipRecastUI = campPopup(
  '重铸',
  '加成种族将被随机替换成下面种族之一',
  ['imgCamp0', 'imgCamp1', 'imgCamp2', 'imgCamp3'],
  808,
  [
    words('以下英雄正需要这件', { x: 104, y: 430 }),
    image({ var: 'imgCurCamp', x: 326, y: 422 }),
    words('种族加成的装备', { x: 372, y: 430 }),
    image({ skin: 'img/baseUI/bg5.png', x: 40, y: 468, width: 560, height: 144 }),
    list({ var: 'listHero', x: 48, y: 482, width: 544, height: 116, repeatY: 1, spaceX: 10, hScrollBarSkin: ' ' }, icon(100)),
    box({ var: 'imgNone', x: 40, y: 468, width: 560, height: 144 }, [
      words('没有英雄需要', { width: 560, height: 144, align: 'center', valign: 'middle', fontSize: 26 }),
    ]),
    goldButton('重铸', { var: 'btnRecast', x: 320, y: 728 }),
  ],
)
