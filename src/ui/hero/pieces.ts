/** What the hero screens share. */
import { box, image, label, type LayoutNode, list, type Props, script, text } from '../../engine'
import { ink, pictureButton, title, words } from '../pieces'

/** The landscape in which a hero stands, above the lower part of a page, with its name on a plate and its stars. */
export const stage = <const C extends readonly LayoutNode[]>(child: C) =>
  box({ x: 21, width: 628, top: 119, bottom: 655 }, [
    // on longer phones one sees more of the sky
    box({ left: 0, right: 0, top: 0, bottom: 0, clip: true }, [image({ skin: 'common/hero_stage.jpg', bottom: 0 })]),
    box({ var: 'boxModel', centerX: 0, bottom: 48, width: 290, height: 417, mouseEnabled: true }),
    image({ skin: 'img/herocut/plate.png', x: 122, y: 0, width: 56, height: 206 }, [
      title('青岚', { var: 'labName', x: 16, y: 64, width: 24, height: 134, fontSize: 36, wordWrap: true, leading: -6 }),
      image({ var: 'imgCamp', x: 8, y: 26, width: 40, height: 40 }),
    ]),
    image({ skin: 'img/herocut/stars.png', centerX: 0, bottom: -4 }),
    box({ var: 'boxStar', centerX: 0, bottom: -2, width: 240, height: 34, scaleX: 1.25, scaleY: 1.25 }),
    ...child,
  ] as const)

/** The name of a hero, one character below the other, with the sign of his camp. */
export const namePlate = <const L extends string, const C extends string, const V extends string = ''>(
  name: L,
  camp: C,
  place: Props & { var?: V },
) =>
  image({ skin: 'img/herocut/plate.png', width: 56, height: 206, ...place }, [
    title('', { var: name, x: 8, y: 66, width: 40, height: 134, fontSize: 36, wordWrap: true, leading: -6 }),
    image({ var: camp, x: 8, y: 26, width: 40, height: 40 }),
  ])

/** The power on its plate. */
export const power = <const V extends string>(name: V, place: Props) =>
  box({ width: 300, height: 48, ...place }, [
    image({ skin: 'img/baseUI/Icon_7.png', width: 300 }),
    label({ var: name, x: 130, height: 48, valign: 'middle', fontSize: 34, font: 'cp_num', runtime: 'uiScript/BMLabel' }),
  ])

export const skills = <const V extends string>(name: V, place: Props) =>
  list(
    { var: name, height: 92, repeatY: 1, spaceX: 16, ...place, runtime: 'uiScript/CenterList' },
    box({ width: 90, height: 92, runtime: 'play/skill/SkillCell' }, [box({ name: 'boxCtn', width: 90, height: 92 })]),
  )

/** Attack, health, defence and speed in a row. */
export const attributes = <const V extends string>(name: V, place: Props) =>
  box({ width: 604, height: 76, ...place }, [
    image({ skin: 'img/baseUI/bg5.png', width: 604, height: 76 }),
    list(
      { var: name, x: 8, width: 588, height: 76, repeatX: 4 },
      box({ width: 147, height: 76, runtime: 'play/hero/HeroAttrCell' }, [
        image({ name: 'imgType', x: 2, y: 19 }),
        words('', { name: 'labType', x: 46, y: 10, fontSize: 20 }),
        words('', { name: 'labValue', x: 46, y: 36, color: ink.dark }),
      ]),
    ),
  ])

/** What something costs, against what there is; `amounts` names the label. */
export const cost = <const V extends string = '', const L extends string = ''>(place: Props & { var?: V }, amounts = '' as L) =>
  box({ width: 230, height: 44, ...place, runtime: 'play/common/cell/CostCell' }, [
    image({ skin: 'img/baseUI/di_num.png', x: 22, y: 3, width: 208, height: 38 }),
    box({ name: 'boxWealth', width: 44, height: 44 }),
    words('', { var: amounts, name: 'labCost', x: 56, height: 44, valign: 'middle', color: ink.dark }),
  ])

/** Grade marks, as many as `repeatX` says. */
export const pips = <const V extends string>(name: V, lit: boolean, place: Props) =>
  list({ var: name, height: 34, spaceX: 1, ...place }, image({ skin: `img/herocut/Icon_${lit ? 1 : 2}.png`, width: 34, height: 34 }))

type PageIndex = 0 | 1 | 2 | 3 | 4
/** A page of a hero: what stands about its figure, and what lies on the paper below, under its power. */
export const heroPage = <const I extends PageIndex, const A extends readonly LayoutNode[], const P extends readonly LayoutNode[]>(
  index: I,
  about: A,
  paper: P,
) =>
  box({ var: `box${index}`, x: 21, width: 628, top: 119, bottom: 153, mouseThrough: true }, [
    box({ left: 0, right: 0, top: 0, bottom: 502, mouseThrough: true }, [
      ...about,
      // what belongs to the figure stays with it on a longer phone
      box({ bottom: 0, width: 628, height: 560, mouseThrough: true }, [
        arrow(`img${index}Prev`, { x: 154, y: 330, rotation: 180 }),
        arrow(`img${index}Next`, { x: 474, y: 330 }),
      ]),
    ] as const),
    box({ left: 0, right: 0, bottom: 0, height: 502, mouseEnabled: true }, [
      power(`lab${index}CP`, { centerX: 0, y: 2 }),
      ...paper,
    ] as const),
  ])

export const arrow = <const V extends string>(name: V, place: Props) => pictureButton('img/herocut/Arrow_4.png', { var: name, ...place })

/** Captions and what has grown, on dark ground. */
export const CAPTION = '#ffe6a3',
  GROWN = '#9be36a'

/** An attribute now and afterwards. */
export const grownAttribute = (color: string, grown: string) =>
  box({ width: 402, height: 40, runtime: 'play/hero/HeroAttrCell' }, [
    image({ name: 'imgType', y: 1 }),
    words('', { name: 'labType', x: 46, y: 4, fontSize: 26, color }),
    words('', { name: 'labValue', x: 104, y: 4, width: 118, fontSize: 26, align: 'right', color }),
    image({ name: 'imgGrow', skin: 'img/baseUI/arrow_3.png', x: 234, y: 6, width: 42, height: 27 }),
    words('', { name: 'labNextValue', x: 288, y: 4, fontSize: 26, color: grown }),
  ])

/** From what is to what will be. */
export const growArrow = (x: number, y: number) => image({ skin: 'img/baseUI/arrow_3.png', x, y, width: 42, height: 27 })

/** Underlined words that lead somewhere. */
export const link = <const V extends string>(caption: string, place: Props & { var: V }) =>
  text({ text: caption, fontSize: 24, color: ink.blue, underline: true, anchorX: 0.5, anchorY: 0.5, ...place }, [
    script('uiScript/ScaleClick'),
  ])

/** A place for heroes that something uses up. */
export const material = box({ width: 150, height: 156, runtime: 'play/hero/HeroUpStarCell' }, [
  box({ name: 'imgCtn', x: 24, width: 102, height: 102 }),
  image({ name: 'imgDot', skin: 'img/baseUI/dian0.png', x: 106, y: -4 }),
  words('', { name: 'labName', y: 110, width: 150, align: 'center', fontSize: 20 }),
  words('', { name: 'labNum', y: 131, width: 150, align: 'center', fontSize: 24 }),
  script('uiScript/ScaleClick'),
])

/** One hero of those that can be chosen: a check mark lies on the chosen ones, a padlock on those that something holds. */
export const choice = <const R extends string>(runtime: R) =>
  box({ width: 120, height: 120, runtime }, [
    image({ name: 'imgGetInfo', skin: 'img/grid/bg_qua0.png' }, [image({ skin: 'img/baseUI/strip_1.png', x: 38, y: 38 })]),
    box({ name: 'boxCtn', width: 120, height: 120 }),
    image({ name: 'imgMask', skin: 'img/baseUI/mask.png', alpha: 0.7 }, [image({ skin: 'img/baseUI/gou.png', x: 26, y: 30 })]),
    image({ name: 'imgLock', skin: 'img/baseUI/mask.png', alpha: 0.8 }, [image({ skin: 'img/baseUI/suo1.png', x: 34, y: 30 })]),
    script('uiScript/ScaleClick'),
  ])
