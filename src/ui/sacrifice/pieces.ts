/** What the pages of the sacrifice share. */
import { box, image, type LayoutNode, type Props, script } from '../../engine'
import { growArrow } from '../hero/pieces'
import { ink, words } from '../pieces'

/** A page beside the tabs. */
export const sacrificePage = <const I extends 0 | 1 | 2 | 3, const C extends readonly LayoutNode[]>(index: I, child: C) =>
  box({ var: `box${index}`, x: 21, width: 628, top: 119, bottom: 153 }, child)

/** The part of a hall that is seen above the paper. */
export const hall = (skin: string, height: number, place: Props) => box({ width: 628, height, clip: true }, [image({ skin, ...place })])
export const cauldron = hall('common/Temple1.jpg', 262, { x: -1, y: -774, width: 630, height: 1365 })

/** Where the hero who is to fall back is still to be chosen. */
export const emptySlot = <const V extends string, const C extends readonly LayoutNode[] = []>(
  name: V,
  place: Props,
  child = [] as unknown as C,
) =>
  image({ skin: 'img/grid/empty.png', width: 160, height: 160, anchorX: 0.5, anchorY: 0.5, ...place, var: name }, [
    image({ skin: 'img/baseUI/strip_1.png', x: 80, y: 80, anchorX: 0.5, anchorY: 0.5, scaleX: 1.5, scaleY: 1.5 }),
    script('uiScript/ScaleClick'),
    ...child,
  ] as const)

/** His stars and level now, and afterwards. `stars` and `level` name the fields: the first end in 0, the others in 1. */
export const fallen = <const S extends string, const L extends string>(stars: S, level: L, place: Props) => {
  const state = <const N extends 0 | 1>(i: N, x: number) =>
    [
      box({ var: `${stars}${i}`, x, width: 220, height: 34 }),
      words('', { var: `${level}${i}`, x, y: 38, width: 220, align: 'center', fontSize: 28, color: ink.dark }),
    ] as const
  return box({ width: 508, height: 76, ...place }, [...state(0, 0), growArrow(233, 22), ...state(1, 288)])
}

/** What falling back costs, against what there is. */
export const fallCost = <const V extends string>(name: V, place: Props) =>
  box({ width: 220, height: 48, ...place, var: name, runtime: 'play/common/cell/MoneyCell' }, [
    image({ skin: 'img/baseUI/di_num.png', x: 10, y: 4, width: 190, height: 40 }),
    box({ name: 'moneyType', width: 44, height: 44 }),
    words('', { name: 'moneyValue', x: 54, height: 46, valign: 'middle', fontSize: 26, color: ink.dark }),
  ])
