/** What goes into a slot of a hero is chosen out of these. */
import { box, image, type LayoutNode, list, type Props } from '../../engine'
import { closeButton } from './buttons'
import { emptyNote, row } from './rows'
import { popup } from './screens'

/** Where the rows stand: with a worn item on top, which takes the place of the first one, they begin below it. */
export const pickerList = (worn: boolean) => (worn ? { y: 250, height: 555 } : pickerTop)
const pickerTop = { x: 35, y: 90, height: 715 }

/** The button of a row, and the dot on it. */
export const pick = { x: 540, y: 78, width: 150, height: 68, labelSize: 28 }
export const pickDot = image({ name: 'imgDot', skin: 'img/baseUI/dian0.png', x: 598, y: 34 })

/** A row of 630 x 150: the icon, then what is to be known, and the button. */
export const pickerRow = <const C extends readonly LayoutNode[], const V extends string = '', const R extends string = ''>(
  props: Props & { var?: V; runtime?: R },
  child: C,
) => row({ ...props, width: 630, height: 150 }, [box({ name: 'boxCtn', x: 16, y: 13, width: 120, height: 120 }), ...child] as const)

/**
 * `name` is the field of the list. The worn item is a row of its own among the children, at x 35 and y 90.
 * `room` stays free below the rows, for what stands there from 815 - `room` on.
 */
export const picker = <const L extends string, const H extends LayoutNode, const C extends readonly LayoutNode[]>(
  caption: string,
  name: L,
  cell: H,
  child: C,
  room = 0,
) =>
  popup(caption, { width: 700, height: 860 }, [
    image({ skin: 'img/baseUI/bg5.png', x: 25, y: 80, width: 650, height: 735 - room }),
    list(
      { var: name, ...pickerTop, height: pickerTop.height - room, width: 630, spaceY: 5, vScrollBarSkin: ' ', elasticEnabled: true },
      cell,
    ),
    emptyNote('背包中没有合适的物品'),
    ...child,
    closeButton(),
  ] as const)
