/** The frames and pieces that many screens share, as the game's look wants them. */
import { box, image, type LayoutNode, label, list, type Props, script, text, view } from '../engine'

/** Colours of text: on paper, on painted or dark ground, and on buttons. */
export const ink = { body: '#785d41', dark: '#683f12', accent: '#a24a0a', light: '#fffdf1', gold: '#834f43', blue: '#31576a' }

type Named<V extends string> = Props & { var?: V }
interface Size {
  width: number
  height: number
}

const press = (skin: string, labelColors: string) => {
  return <const V extends string = '', const C extends readonly LayoutNode[] = []>(caption: string, props: Named<V>, child?: C) =>
    image(
      {
        skin,
        width: 200,
        height: 76,
        anchorX: 0.5,
        anchorY: 0.5,
        label: caption,
        labelSize: 32,
        labelColors,
        labelPadding: '0,0,6,0',
        ...props,
        runtime: 'uiScript/ImgButton',
      } as Named<V> & { runtime: 'uiScript/ImgButton' },
      child,
    )
}
/** The one main action; its position is that of its centre, like that of all buttons here. */
export const goldButton = press('img/baseUI/btn1.png', ink.gold)
/** The other way out. */
export const blueButton = press('img/baseUI/btn2.png', ink.blue)
/** What spends something. */
export const redButton = press('img/baseUI/btn3.png', ink.light)

/** A picture that answers taps. */
export const pictureButton = <const V extends string = ''>(skin: string, props: Named<V>) =>
  image({ skin, anchorX: 0.5, anchorY: 0.5, ...props, runtime: 'uiScript/ImgButton' } as Named<V> & { runtime: 'uiScript/ImgButton' })

/** Leaves the screen: in the corner of a popup, unless it has another place. */
export const closeButton = (place: Props = { right: -6, top: -16 }) => pictureButton('img/baseUI/close.png', { ...place, var: 'btnClose' })

/** A few large characters in the title font, always with an outline. */
export const title = <const V extends string = ''>(words: string, props: Named<V> & { fontSize: number }) =>
  label({
    text: words,
    font: 'title',
    color: '#fff6d6',
    stroke: Math.round(props.fontSize / 6),
    strokeColor: '#4c1518',
    align: 'center',
    valign: 'middle',
    ...props,
  } as Named<V>)

/** Text on painted ground. */
export const outlined = { color: ink.light, stroke: 4, strokeColor: '#361d15' }

/** Hidden until its dot is on. */
export const redDot = <const V extends string>(name: V, place: Props) =>
  image({ ...place, var: name, name: 'dot', skin: 'img/baseUI/dian0.png', visible: false })

/** Text on paper. */
export const words = <const V extends string = ''>(content: string, props: Named<V>) =>
  text({ text: content, fontSize: 24, color: ink.body, ...props } as Named<V>)

/** Rewards in a row, in the middle while they are few. */
export const rewards = <const V extends string, const R extends string = 'uiScript/CenterList'>(
  name: V,
  place: Props,
  runtime = 'uiScript/CenterList' as R,
) =>
  list(
    { height: 120, repeatY: 1, hScrollBarSkin: ' ', ...place, var: name, runtime },
    box({ width: 144, height: 120, runtime: 'play/common/grid/GridCell' }, [box({ name: 'boxCtn', x: 12, width: 120, height: 120 })]),
  )

/** Chooses a count: one less, one more, as many as there are, or any by the knob on the bar. */
export const stepper = <const V extends string>(name: V, place: Props) =>
  box({ width: 520, height: 52, ...place, var: name, runtime: 'play/shop/SubAndAdd' }, [
    pictureButton('img/baseUI/strip_2.png', { name: 'btnSub', x: 22, y: 26 }),
    image({ name: 'progressBack', skin: 'img/baseUI/Progress4bg.png', x: 62, y: 15, width: 300, height: 22 }),
    image({ name: 'progressUp', skin: 'img/baseUI/Progress4.png', x: 66, y: 19, width: 0, height: 14 }),
    image({ name: 'progress', skin: 'img/baseUI/Progress5.png', x: 62, y: 8, width: 36, height: 36 }),
    pictureButton('img/baseUI/strip_1.png', { name: 'btnAdd', x: 402, y: 26 }),
    blueButton('最大', { name: 'btnMax', x: 476, y: 28, width: 88, height: 52, labelSize: 24 }),
  ])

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

/** A scroll in the middle of the screen, its rollers' knobs always on the display. */
export const popup = <const C extends readonly LayoutNode[]>(caption: string, { width, height }: Size, child: C) =>
  view({ width, height, centerX: 0, centerY: 0 }, [
    box({ left: Math.max(0, (width - 714) / 2), right: Math.max(0, (width - 714) / 2), top: 0, bottom: 0 }, scroll),
    scrollTitle(caption),
    ...child,
  ] as const)

/**
 * What has grown or was won: its title on a ribbon before a turning light, and a dark panel, on which text is light.
 * Content starts 70 below the top. A tap anywhere closes it.
 */
export const celebration = <const C extends readonly LayoutNode[]>(titleSkin: string, height: number, child: C) =>
  view({ width: 750, height, centerX: 0, centerY: 0 }, [
    image({ skin: 'common/bg_ViFa2.png', anchorX: 0.5, anchorY: 0.5, x: 375, y: -60 }, [script('uiScript/Revolve')]),
    image({ var: 'imgBg', skin: 'common/bg_ViFa.png', left: 0, right: 0, top: 0, bottom: 0 }),
    image({ skin: 'common/bg_ViFaNname.png', x: 75, y: -88 }),
    image({ skin: titleSkin, x: 175, y: -76 }),
    ...child,
    image({ var: 'labClose', skin: 'img/Palace/word.png', centerX: 0, bottom: -64 }),
  ] as const)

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
export const sheet = image({ skin: 'img/baseUI/paper_5.png', x: 6, width: 658, top: 104, bottom: 138 })
