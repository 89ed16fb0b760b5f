/** What the modes of the forge share. */
import { box, image, type LayoutNode, list, type Props, script, tab } from '../../engine'
import { ink, pictureButton, words, wordTab } from '../pieces'

/** A mode: what is made stands on the lit floor of the hall, 750 x 546; what there is to choose from lies on the paper below it, 484 high. */
export const mode = <const V extends string, const H extends readonly LayoutNode[], const P extends readonly LayoutNode[]>(
  name: V,
  hall: H,
  paper: P,
) =>
  box({ var: name, left: 0, right: 0, top: 0, bottom: 0, mouseThrough: true }, [
    box({ width: 750, height: 546, bottom: 616, mouseThrough: true }, hall),
    box({ width: 750, height: 484, bottom: 138, mouseThrough: true }, paper),
  ] as const)

/** Something to choose: an icon with a frame when it is chosen, and a dot when it can be made. */
const piece = box({ width: 138, height: 124, runtime: 'play/forge/ForgeZbCell' }, [
  script('uiScript/ScaleClick'),
  box({ name: 'equGrid', x: 9, y: 2, width: 120, height: 120 }),
  image({ name: 'selectBox', skin: 'img/grid/chosen.png', x: 3, y: -4 }),
  image({ name: 'zbGridRed', skin: 'img/baseUI/dian0.png', x: 112, y: -6 }),
])
export const CHOICE = { x: 30, width: 690, top: 92, bottom: 18, repeatX: 5, vScrollBarSkin: ' ', selectEnable: true } as const

/** Equipment by its parts. */
export const parts = <const T extends string, const L extends string, const D extends readonly [string, string, string, string]>(
  tabs: T,
  name: L,
  dots: D,
) =>
  [
    tab(
      { var: tabs, x: 30, y: 24, space: 4 },
      ['武器', '衣服', '头盔', '鞋子'].map((caption, i) => wordTab(i, caption, 169, dots[i] as D[number])),
    ),
    list({ ...CHOICE, var: name, runtime: 'uiScript/FieldList' }, piece),
  ] as const

/** An amount with its picture, to be read on painted ground. */
export const amount = <const I extends string, const N extends string>(icon: I, num: N, place: Props) =>
  box({ width: 220, height: 44, ...place }, [
    image({ skin: 'img/baseUI/bg_time1.png', width: 220, height: 44 }),
    box({ var: icon, x: 10, width: 44, height: 44 }),
    words('', { var: num, x: 62, height: 44, valign: 'middle', fontSize: 26, color: ink.light }),
  ])

/** A cost to be read there. */
export const floorCost = <const V extends string>(name: V, place: Props) =>
  box({ width: 260, height: 44, ...place, var: name, runtime: 'play/common/cell/CostCell' }, [
    image({ skin: 'img/baseUI/bg_time1.png', width: 230, height: 44 }),
    box({ name: 'boxWealth', x: 10, width: 44, height: 44 }),
    words('', { name: 'labCost', x: 60, height: 44, valign: 'middle', color: ink.light }),
    pictureButton('img/baseUI/strip_1.png', { name: 'btnAdd', x: 236, y: 22 }),
  ])
