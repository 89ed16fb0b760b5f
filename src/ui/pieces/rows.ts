/** Rows and cards of lists, with what they hold. Cells find their parts by the names that stand here, unless others are given. */
import { box, html, image, label, type LayoutNode, list, type Props, script } from '../../engine'
import { blueButton, goldButton, pictureButton, redDot } from './buttons'
import type { Size } from './screens'
import { ink, type Named, outlined, words } from './text'

/** The papers of a row, by the state of what it shows, as chests have it: on its way, waiting for the player, over. */
export const papers = ['img/baseUI/bg3.png', 'img/baseUI/paper.png', 'img/baseUI/paper_1.png'] as const

/** A row or card on paper of its own, which a cell changes with `this.set('paper', { skin: papers[state] })`. */
export const row = <const C extends readonly LayoutNode[], const V extends string = '', const R extends string = ''>(
  props: Size & Props & { var?: V; runtime?: R },
  child: C,
  state: 0 | 1 | 2 = 0,
) => box(props, [image({ name: 'paper', skin: papers[state], width: props.width, height: props.height }), ...child] as const)

/** An item as large as is wanted. */
export const icon = (size: number) =>
  box({ width: size, height: size, runtime: 'play/common/grid/GridCell' }, [box({ name: 'boxCtn', width: size, height: size })])

/** Over a place that is still closed: the padlock, and below it what opens the place. */
export const lock = (size: number, words = '') =>
  [
    image({ name: 'imgLock', skin: 'img/baseUI/suo1.png', x: size / 2 - 26, y: size * 0.13, width: 52, height: 56, visible: false }),
    label({ ...outlined, name: 'labLock', text: words, y: size * 0.69, width: size, align: 'center', fontSize: 20, visible: false }),
  ] as const

/** Beside the title on the poster of a mode that is still closed: what opens it. */
export const posterLock = box({ name: 'boxLock', x: 262, y: 24, width: 172, height: 50 }, [
  image({ skin: 'img/baseUI/suo1.png', y: 4, width: 36, height: 38 }),
  words('', { ...outlined, name: 'labLock', x: 44, width: 128, height: 50, valign: 'middle', fontSize: 26 }),
])

const amounts = [
  image({ skin: 'img/baseUI/di_num.png', x: 22, y: 3, width: 208, height: 38 }),
  box({ name: 'boxWealth', width: 44, height: 44 }),
  words('', { name: 'labCost', x: 56, width: 168, height: 44, valign: 'middle', color: ink.dark }),
  pictureButton('img/baseUI/strip_1.png', { name: 'btnAdd', x: 234, y: 22 }),
]

/** What something costs against what there is, with a way to more of it while that is short. */
export const costCell = <const V extends string = ''>(place: Named<V> = {}) =>
  box({ width: 260, height: 44, ...place, runtime: 'play/common/cell/CostCell' }, amounts)

const ofCost = { height: 44, valign: 'middle', fontSize: 26, color: ink.dark } as const

/** Between a picture and the words beside it, where a `MoneyCell` lines them up. */
export const gap = box({ width: 5 })

/** What a button costs against what there is, in the middle of its place. */
export const costLine = <const V extends string>(name: V, place: Props, caption = '') =>
  box({ width: 260, height: 44, mouseEnabled: false, ...place, var: name, runtime: 'play/common/cell/MoneyCell' }, [
    box({ name: 'midBox', centerX: 0, height: 44 }, [
      words(caption, { ...ofCost, color: ink.body }),
      gap,
      box({ name: 'moneyType', width: 44, height: 44 }),
      gap,
      words('', { ...ofCost, name: 'hasValue' }),
      words('', { ...ofCost, name: 'moneyValue' }),
    ]),
  ])

/** Several of them, in the middle. */
export const costs = <const V extends string>(name: V, place: Props) =>
  list({ height: 44, repeatY: 1, spaceX: 20, ...place, var: name, runtime: 'uiScript/CenterList' }, costCell())

/** The same, smaller, and each says what it is. */
export const namedCosts = <const V extends string>(name: V, place: Props) =>
  list(
    { height: 44, repeatY: 1, spaceX: 20, ...place, var: name, runtime: 'uiScript/CenterList' },
    box({ width: 270, height: 44, runtime: 'play/common/cell/CostCell' }, [
      words('消耗:', { height: 44, valign: 'middle', fontSize: 20 }),
      box({ x: 46, y: 3, width: 260, height: 44, scaleX: 0.88, scaleY: 0.88 }, amounts),
    ]),
  )

/** Rewards in a row, in the middle while they are few. `cell`: what their cells have besides; in a celebration they leave taps alone. */
export const rewards = <const V extends string, const R extends string = 'uiScript/CenterList'>(
  name: V,
  place: Props,
  runtime = 'uiScript/CenterList' as R,
  cell: Props = {},
) =>
  list(
    { height: 120, repeatY: 1, hScrollBarSkin: ' ', ...place, var: name, runtime },
    box({ ...cell, width: 144, height: 120, runtime: 'play/common/grid/GridCell' }, [
      box({ name: 'boxCtn', x: 12, width: 120, height: 120 }),
    ]),
  )

/**
 * What is asked, how far it is and what it brings; at the right the one of 领取, 前往 and the stamp that fits. `QuestCell` fills it.
 * @param more `title`: a name above what is asked, for which the row is 27 higher; `get`: the words on the button that takes the reward
 */
export const quest = <const V extends string = '', const R extends string = ''>(
  props: Size & Props & { var?: V; runtime?: R },
  { title = false, get = '领取' } = {},
) => {
  const { width, height } = props,
    top = title ? 75 : 48,
    // only a name leaves room for large numbers
    room = title ? 160 : 96,
    button = { x: width - 102, y: height / 2 + 2, width: 164, height: 70, labelSize: 30 }
  return row(props, [
    ...(title ? [words('', { name: 'taskName', x: 24, y: 12, fontSize: 26, color: ink.dark })] : []),
    words('', {
      name: 'labDesc',
      x: 24,
      y: top - 36,
      width: width - 330,
      height: 32,
      fontSize: title ? 22 : 26,
      color: title ? ink.body : ink.dark,
    }),
    words('', { name: 'labNum', x: width - 200 - room, y: 13, width: room, align: 'right', color: ink.accent }),
    list(
      { name: 'listRwd', x: 22, y: top, width: width - 218, height: height - top - 12, repeatY: 1, spaceX: 10, hScrollBarSkin: ' ' },
      icon(height - top - 14),
    ),
    goldButton(get, { ...button, name: 'btnGet' }),
    blueButton('前往', { ...button, name: 'btnGo' }),
    image({ name: 'imgGot', skin: 'img/baseUI/getgo.png', x: button.x, y: button.y, anchorX: 0.5, anchorY: 0.5 }),
  ])
}

/** A pack for sale in a row: what lies in it, its price on the button, and how often it can still be bought. `PackCell` fills it. */
export const pack = <const V extends string = '', const R extends string = ''>(props: Size & Props & { var?: V; runtime?: R }) => {
  const { width, height } = props,
    middle = width - 102
  return row(props, [
    list(
      { name: 'listRwd', x: 22, y: 16, width: width - 218, height: height - 34, repeatY: 1, spaceX: 10, hScrollBarSkin: ' ' },
      icon(height - 36),
    ),
    goldButton('', { name: 'btnGet', x: middle, y: height / 2 - 14, width: 164, height: 70, labelSize: 30 }),
    image({
      name: 'imgGot',
      skin: 'img/baseUI/sell.png',
      x: middle,
      y: height / 2 - 14,
      anchorX: 0.5,
      anchorY: 0.5,
      scaleX: 0.9,
      scaleY: 0.9,
    }),
    words('剩余:', { x: middle - 42, y: height - 44, fontSize: 22 }),
    words('', { name: 'leftLab', x: middle + 12, y: height - 44, fontSize: 22, color: ink.dark }),
  ])
}

/** Something for sale on a card, three across a page: name, icon, limit, and the price on the button, and the stamp over what is sold out. */
export const offer = <const R extends string = ''>(props: Props & { runtime?: R } = {}) =>
  row({ ...props, width: 194, height: 284 }, [
    words('', { name: 'propName', y: 14, width: 194, align: 'center', color: ink.dark }),
    box({ name: 'propIcon', x: 39, y: 52, width: 116, height: 116 }),
    image({ name: 'discount', skin: 'img/baseUI/discount.png', x: 122, y: 38 }, [
      label({ name: 'label', width: 72, height: 70, align: 'center', valign: 'middle', fontSize: 22, color: ink.light }),
    ]),
    html({
      name: 'propInfo',
      x: 18,
      y: 172,
      width: 158,
      fontSize: 24,
      bold: true,
      color: ink.dark,
      align: 'center',
      wordWrap: false,
      shrinks: true,
    }),
    goldButton('', { name: 'btnBuy', x: 97, y: 238, width: 168, height: 66 }, [
      box({ name: 'cellMoneyIcon', x: 18, y: 9, width: 42, height: 42 }),
      words('', { name: 'cellMoneyNum', x: 62, width: 86, height: 60, align: 'center', valign: 'middle', fontSize: 28, color: ink.gold }),
    ]),
    image({ name: 'learnedImg', skin: 'img/shop/learned.png', x: 2, y: 2, visible: false }),
    image({ name: 'sellout', skin: 'img/baseUI/sell.png', x: 97, y: 112, width: 134, height: 82, anchorX: 0.5, anchorY: 0.5 }),
  ])

/** The goods of a shop, three in a row. */
export const shopGoods = <const V extends string>(name: V, place: Props) =>
  list(
    { ...place, var: name, width: 596, repeatX: 3, spaceX: 7, spaceY: 8, vScrollBarSkin: ' ', elasticEnabled: true },
    offer({ runtime: 'play/shop/ShopCell' }),
  )

/**
 * A bar with chests along it, the last one at its end; `bar` and `chest` name their fields, or parts of a cell: `chest0`, `chest1` and so on. `fillChests` fills them.
 * @param pictures those of each chest; else claimed ones get a mark
 */
export const chestBar = <
  const P extends string,
  const B extends string,
  const N extends number,
  const R extends string = 'play/common/ChestCell',
>(
  bar: P,
  chest: B,
  count: N,
  place: Props & { width: number },
  runtime = 'play/common/ChestCell' as R,
  pictures?: readonly (readonly [close: string, open: string])[],
) =>
  box({ height: 126, ...place }, [
    image({ skin: 'img/baseUI/Progress4bg.png', y: 74, width: place.width }),
    image({
      var: bar,
      name: bar,
      skin: 'img/baseUI/Progress4.png',
      x: 5,
      y: 79,
      width: place.width - 10,
      runtime: 'uiScript/CustomProgBar',
    }),
    ...Array.from({ length: count }, (_, i) =>
      box(
        {
          var: `${chest}${i}` as `${B}${Below<N>}`,
          name: `${chest}${i}`,
          x: ((i + 1) / count) * place.width - 44,
          width: 78,
          height: 126,
          runtime,
        },
        [
          box({ name: 'chestBox', width: 78, height: 70, runtime: 'play/common/Chest' }, [
            image({
              name: 'close',
              skin: pictures?.[i][0] ?? `img/baseUI/chest_${Math.floor((i * 4) / count) * 2 + 2}.png`,
              width: 78,
              height: 69,
            }),
            pictures
              ? image({ name: 'open', skin: pictures[i][1], width: 78, height: 69 })
              : image({ name: 'got', skin: 'img/baseUI/get.png', x: 2, y: 8, scaleX: 0.86, scaleY: 0.86 }),
            redDot('', { right: -2, top: -4 }),
            script('uiScript/ScaleClick'),
          ]),
          words('', { name: 'num', y: 98, width: 78, align: 'center', fontSize: 22, color: ink.dark }),
        ],
      ),
    ),
  ])
/** 0, 1 and so on below N. */
export type Below<N extends number, A extends 0[] = []> = A['length'] extends N ? never : A['length'] | Below<N, [...A, 0]>

/** A bar with what there is of what is needed. */
export const needBar = <const V extends string>(width: number, place: Props & { var?: V; name?: string }) =>
  box({ width, height: 30, ...place, runtime: 'play/common/ProgBarBox' }, [
    image({ skin: 'img/baseUI/Progress3bg.png', width, height: 30 }),
    image({ name: 'pro', skin: 'img/baseUI/Progress3.png', x: 4, y: 5, width: width - 8, height: 20, runtime: 'uiScript/ProgBar' }),
    words('', { ...outlined, name: 'lab', x: 6, width: width - 12, height: 30, align: 'center', valign: 'middle', fontSize: 22 }),
  ])

/** In place of a list that has nothing to show: what there is none of yet. It is hidden until somebody knows that. */
export const emptyNote = (sentence: string, place?: Props) => emptyNoteOf('noAnythingBox', sentence, place)

/** The same for one of several lists. */
export const emptyNoteOf = <const V extends string>(name: V, sentence: string, place: Props = { centerX: 0, centerY: 0 }) =>
  box({ width: 460, height: 284, visible: false, mouseEnabled: false, ...place, var: name }, [
    image({ skin: 'common/none.png', x: 100 }),
    words(sentence, { y: 236, width: 460, align: 'center', fontSize: 28, color: '#8a6f4e' }),
  ])
