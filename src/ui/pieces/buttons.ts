/** What is pressed. The position of a button is that of its centre. */
import { box, button, image, type LayoutNode, type Props, script } from '../../engine'
import { ink, type Named, words } from './text'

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
/** The one main action. */
export const goldButton = press('img/baseUI/btn1.png', ink.gold)
/** Its words, where they are a field of their own. */
export const buttonWords = <const V extends string>(caption: string, name: V, width: number) =>
  words(caption, { var: name, width, height: 70, align: 'center', valign: 'middle', fontSize: 32, color: ink.gold })
/** The other way out. */
export const blueButton = press('img/baseUI/btn2.png', ink.blue)
/** What spends something. */
export const redButton = press('img/baseUI/btn3.png', ink.light)

/** A picture that answers taps. */
export const pictureButton = <const V extends string = '', const C extends readonly LayoutNode[] = []>(
  skin: string,
  props: Named<V>,
  child?: C,
) =>
  image(
    { skin, anchorX: 0.5, anchorY: 0.5, ...props, runtime: 'uiScript/ImgButton' } as Named<V> & { runtime: 'uiScript/ImgButton' },
    child,
  )

/** Leaves the screen: in the corner of a popup, unless it has another place. */
export const closeButton = (place: Props = { right: -6, top: -16 }) => pictureButton('img/baseUI/close.png', { ...place, var: 'btnClose' })

/** Hidden until its dot is on. */
export const redDot = <const V extends string>(name: V, place: Props) =>
  image({ ...place, var: name, name: 'dot', skin: 'img/baseUI/dian0.png', visible: false })

/** A hanging tab with its dot, below those before it. */
export const hanging = <const D extends string = '', const B extends string = ''>(
  index: number,
  skin: string,
  dot = '' as D,
  btn = '' as B,
  pitch = 171,
) => button({ var: btn, name: `item${index}`, skin, stateNum: 2, y: index * pitch }, [redDot(dot, { x: 56, y: -4 })])

/** A tab with a word, for a bar on the upper edge of a field; it is 60 high. */
export const wordTab = <const D extends string = '', const B extends string = ''>(
  index: number,
  caption: string,
  width = 150,
  dot = '' as D,
  btn = '' as B,
) =>
  button(
    {
      var: btn,
      name: `item${index}`,
      skin: 'img/baseUI/tabFlat.png',
      stateNum: 2,
      width,
      height: 60,
      label: caption,
      labelSize: 26,
      labelColors: '#ecd2a6,#fff3cf',
    },
    [redDot(dot, { right: -4, top: -6 })],
  )

/** From a page to the contest that counts what is done there, while it goes on; `id` is that of its pictures. */
export const contestWay = <const V extends string>(name: V, id: number, place: Props) =>
  pictureButton(`icon/contest${id}.png`, { ...place, var: name }, [redDot('dotAct', { right: -2, top: -4 })])

/** The signs of the ways out of a page. */
const signs = {
  rules: 'img/baseUI/Q_mark.png',
  ranking: 'img/baseUI/tab_rank.png',
  rewards: 'img/baseUI/tab_reward.png',
  shop: 'img/baseUI/tab_shop.png',
  records: 'img/baseUI/tab_record.png',
  videos: 'img/baseUI/tab_video.png',
  lineUp: 'img/baseUI/tab_lineup.png',
  notice: 'img/baseUI/tab_notice.png',
}
type Way = keyof typeof signs | readonly [sign: keyof typeof signs, dot: string]
type DotOf<W> = W extends readonly [string, infer D extends string] ? D : ''

/** Ways out of a page, one below the other in the column beside its paper: { btnTips: 'rules', btnRwd: ['rewards', 'dotRwd'] }. */
export const ways = <const W extends Record<string, Way>>(buttons: W, place: Props = { x: 664, y: 200 }) =>
  box(
    { width: 84, height: Object.keys(buttons).length * 96, mouseThrough: true, ...place },
    Object.entries(buttons).map(([name, way], i) => {
      const [sign, dot] = typeof way === 'string' ? [way, ''] : way
      return pictureButton(signs[sign], { var: name as keyof W & string, x: 42, y: 48 + i * 96 }, [
        redDot(dot as DotOf<W[keyof W]>, { right: -2, top: -4 }),
      ])
    }),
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

/** How often something can still be done, with a button for more where more can be bought. */
export const attempts = <const V extends string, const B extends string = ''>(name: V, caption: string, place: Props, more = '' as B) => {
  const line = { height: 50, valign: 'middle' } as const,
    x = 22 + caption.length * 24
  return box({ width: x + 96, height: 52, ...place }, [
    image({ skin: 'img/baseUI/di_num.png', y: 4, width: x + 56, height: 44 }),
    words(caption, { ...line, x: 20 }),
    words('3', { ...line, var: name, x, fontSize: 30, color: ink.dark }),
    pictureButton('img/baseUI/strip_1.png', { var: more, x: x + 64, y: 26, visible: !!more }),
  ])
}

/** For an icon that opens what there is to know about it. */
export const iconTap = script('uiScript/ScaleClick', { soundName: 'se_icon_click.wav' })
