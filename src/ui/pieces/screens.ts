/** The frames of whole screens. */
import { box, button, image, label, type LayoutNode, list, panel, script, tab, view } from '../../engine'
import { closeButton, redDot } from './buttons'
import { ink, title, words } from './text'

export interface Size {
  width: number
  height: number
}

/** An unrolled scroll that fills its parent, with a plate for the title. Content starts 90 below the top and ends 50 above the bottom. */
export const scroll = [
  image({ skin: 'img/baseUI/paper_5.png', left: 0, right: 0, top: 0, bottom: 0 }),
  image({ skin: 'img/baseUI/roller.png', left: -18, right: -18, top: -10 }),
  image({ skin: 'img/baseUI/roller.png', left: -18, right: -18, bottom: -14 }),
  image({ skin: 'img/baseUI/rise_2.png', centerX: 0, y: -28 }),
] as const

/** What stands on the plate of a scroll. */
export const scrollTitle = <const V extends string = ''>(caption: string, name = '' as V) =>
  title(caption, { var: name, centerX: 0, y: -22, width: 300, height: 62, fontSize: 42 })

/** Below a popup that has no button for it: a tap beside it closes it. */
export const closeHint = image({ skin: 'img/Palace/word.png', centerX: 0, bottom: -84 })

/** A scroll in the middle of the screen, its rollers' knobs always on the display. Its title lies over what stands high. */
export const popup = <const C extends readonly LayoutNode[]>(caption: string, { width, height }: Size, child: C) => {
  const side = Math.max(0, (width - 714) / 2),
    name = [scroll[3], scrollTitle(caption)] as const
  return view({ width, height, centerX: 0, centerY: 0 }, [
    box({ left: side, right: side, top: 0, bottom: 0 }, scroll.slice(0, 3)),
    ...(caption ? [] : name),
    ...child,
    ...(caption ? name : []),
  ] as const)
}

/** A scroll with a picture of 722 x 180 at its head, which tells its name: content starts 190 below the top and ends 50 above the bottom. */
export const bannerPopup = <const C extends readonly LayoutNode[]>(picture: string, height: number, child: C) =>
  view({ width: 750, height, centerX: 0, centerY: 0 }, [
    box({ left: 18, right: 18, top: 0, bottom: 0 }, scroll.slice(0, 1)),
    image({ var: 'imgBanner', skin: picture, x: 14, y: 6, width: 722, height: 180 }),
    box({ left: 18, right: 18, top: 0, bottom: 0, mouseThrough: true }, scroll.slice(1, 3)),
    ...child,
    closeButton(),
  ] as const)

/**
 * What has grown or was won: its title on a ribbon before a turning light, and a dark panel, on which text is light.
 * Content starts 70 below the top. A tap anywhere closes it. `titleName` is the field of a title that changes.
 */
export const celebration = <const C extends readonly LayoutNode[], const T extends string = ''>(
  titleSkin: string,
  height: number,
  child: C,
  titleName = '' as T,
) =>
  view({ width: 750, height, centerX: 0, centerY: 0 }, [
    image({ skin: 'common/bg_ViFa2.png', anchorX: 0.5, anchorY: 0.5, x: 375, y: -60 }, [script('uiScript/Revolve')]),
    image({ var: 'imgBg', skin: 'common/bg_ViFa.png', left: 0, right: 0, top: 0, bottom: 0 }),
    image({ skin: 'common/bg_ViFaNname.png', x: 75, y: -88 }),
    image({ var: titleName, skin: titleSkin, centerX: 0, y: -76 }),
    ...child,
    image({ var: 'labClose', skin: 'img/Palace/word.png', centerX: 0, bottom: -64 }),
  ] as const)

const GAINED = '#9be36a'
const arrow = (x: number, y: number, name = '') => image({ name, skin: 'img/baseUI/arrow_3.png', x, y, width: 44, height: 28 })
const attribute = box({ width: 560, height: 46, runtime: 'play/common/AttrCell' }, [
  words('', { name: 'labType', width: 190, fontSize: 28, color: ink.light }),
  words('', { name: 'labValue', x: 190, width: 130, fontSize: 28, align: 'right', color: ink.light }),
  arrow(346, 5, 'imgGrow'),
  words('', { name: 'labNextValue', x: 416, width: 140, fontSize: 28, bold: true, color: GAINED }),
])
/** Celebrates a new level, with the attributes before and after. `caption` says what kind of level, `now` names the label of the new one; `showRise` fills it. */
export const levelRise = <const N extends string>(titleSkin: string, caption: string, now: N) =>
  celebration(titleSkin, 346, [
    label({ var: 'title', y: 70, width: 750, fontSize: 30, bold: true, align: 'center', color: '#ffe6a3' }),
    words(caption, { x: 95, y: 128, fontSize: 28, color: ink.light }),
    words('', { var: 'preLevel', x: 285, y: 128, width: 130, fontSize: 28, align: 'right', color: ink.light }),
    arrow(441, 133),
    words('', { var: now, x: 511, y: 128, width: 140, fontSize: 28, bold: true, color: GAINED }),
    list({ var: 'listAttr', x: 95, y: 178, width: 560, height: 138, vScrollBarSkin: ' ' }, attribute),
  ])

/**
 * A full screen between the bars, as high as the phone lets it be: paper from x 21 to 649, from 119 below the top to 153 above the bottom,
 * at its right side room for hanging tabs, and above them the button that leaves it.
 */
export const page = <const C extends readonly LayoutNode[]>(child: C) =>
  view({ width: 750, top: 0, bottom: 0, centerX: 0 }, [
    image({ skin: 'common/bg3.jpg', runtime: 'uiScript/BgScaleImage' }),
    ...child,
    closeButton({ x: 706, y: 148 }),
  ] as const)

/** The paper of a page. */
export const sheet = image({ skin: 'img/baseUI/paper_6.png', x: 6, width: 658, top: 104, bottom: 138 })

/** The name of a page whose tabs don't tell it, on a plate at the upper edge of the paper: content starts 180 below the top. `x` is the paper's middle. */
export const pageTitle = (caption: string, x = 335) =>
  box({ x, y: 97, anchorX: 0.5, width: 300, height: 78 }, [
    image({ skin: 'img/baseUI/rise_2.png', width: 300 }),
    title(caption, { width: 300, height: 66, fontSize: caption.length > 6 ? 34 : 40 }),
  ])

type HubTab = readonly [picture: string, dot?: string]
type DotOf<T> = T extends readonly [string, infer D extends string] ? D : ''

/** A hanging sign of a hub, with its red dot. */
export const hubSign = <const T extends HubTab>([picture, dot]: T, i: number) =>
  button({ name: `item${i}`, skin: 'img/baseUI/tab1.png', stateNum: 2, x: 12 + i * 122, y: 6 }, [
    image({ name: 'sign', skin: picture, x: 6, y: 8 }),
    redDot(dot as DotOf<T>, { right: -2, top: -4 }),
  ])

/**
 * A full screen of many pages: hanging signs in a strip that scrolls sideways, below them the box for the chosen page.
 * Pages are 750 wide and as high as the box, at least 850. A `HubMan` drives it.
 */
export const hub = <const T extends readonly HubTab[]>(tabs: T) =>
  view({ width: 750, top: 0, bottom: 0, centerX: 0 }, [
    image({ skin: 'common/lilian1.jpg', runtime: 'uiScript/BgScaleImage' }),
    // its silk reaches beyond the screen, or the pages would be too wide for it
    image({ skin: 'img/baseUI/paper_6.png', x: -8, width: 766, top: 300, bottom: 138 }),
    panel({ var: 'panelTab', y: 124, width: 664, height: 170, hScrollBarSkin: ' ', elasticEnabled: true }, [
      tab(
        { var: 'tabMain', width: tabs.length * 122 + 12, height: 160, selectedIndex: 0, runtime: 'uiScript/ManTab' },
        tabs.map(hubSign<T[number]>),
      ),
    ]),
    image({ skin: 'img/baseUI/fade.png', x: 604, y: 124, mouseEnabled: false }, [script('uiScript/MoreAhead')]),
    box({ var: 'ctnSub', width: 750, top: 318, bottom: 166 }),
    closeButton({ x: 706, y: 156 }),
  ] as const)
