/** Popups about one item. */
import { box, html, image, type LayoutNode, panel, type Props, view } from '../../engine'
import { blueButton, closeButton, goldButton, stepper } from './buttons'
import { popup } from './screens'
import { ink, words } from './text'

/**
 * What there is to know about an item, 594 wide on dark ground: its icon and its name at the top, all else from 160 on, 24 from the sides.
 * Its manager is a `TipMan`, which makes it as high as what it shows.
 */
export const tip = <const C extends readonly LayoutNode[]>(child: C) =>
  view({ width: 594, height: 400, centerX: 0, centerY: 0 }, [
    image({ var: 'imgBg', skin: 'img/baseUI/tips_1.png', left: 0, right: 0, top: 0, bottom: 0 }),
    box({ var: 'boxCtn', x: 24, y: 24, width: 120, height: 120 }),
    words('', { var: 'labName', x: 164, y: 34, width: 400, fontSize: 32, color: ink.light }),
    ...child,
  ] as const)

const handle = { y: 45, width: 161, height: 62, labelSize: 28 } as const

/** What can be done to the item: captions by the names of their fields; the gold one, or those that never stand together, is what players come for. `TipMan` places those that can be done now. */
export const handles = <const V extends string, const B extends Record<string, string>>(
  name: V,
  buttons: B,
  gold: keyof B | (keyof B)[] = [],
  place: Props = {},
) =>
  box(
    { x: 24, width: 546, height: 90, ...place, var: name },
    Object.entries(buttons).map(([btn, caption]) =>
      ([gold].flat().includes(btn) ? goldButton : blueButton)(caption, { ...handle, var: btn as keyof B & string }),
    ),
  )

/** Asks how many of an item something shall happen to; a `CountMan` drives it. What else it says stands below the count, from 368 on, `room` high. */
export const countPopup = <const C extends readonly LayoutNode[] = []>(
  caption: string,
  counted: string,
  sure: string,
  child?: C,
  room = child ? 50 : 0,
) => {
  const field = 136 + room
  return popup(caption, { width: 640, height: 380 + field }, [
    box({ var: 'boxCtn', x: 48, y: 88, width: 120, height: 120 }),
    words('', { var: 'labName', x: 192, y: 92, width: 400, fontSize: 30 }),
    panel({ var: 'panDesc', x: 192, y: 138, width: 400, height: 84, vScrollBarSkin: ' ' }, [
      html({ var: 'labDesc', width: 400, fontSize: 24, leading: 10 }),
    ]),
    image({ skin: 'img/baseUI/bg3.png', x: 44, y: 240, width: 552, height: field }),
    words(counted, { x: 64, y: 258, fontSize: 26 }),
    words('', { var: 'labNum', x: 80 + counted.length * 25, y: 258, fontSize: 26, color: ink.dark }),
    stepper('subAdd', { x: 64, y: 308 }),
    ...((child ?? []) as C),
    blueButton('取消', { var: 'btnCancel', x: 190, y: 296 + field }),
    goldButton(sure, { var: 'btnSure', x: 450, y: 296 + field }),
    closeButton(),
  ] as const)
}
