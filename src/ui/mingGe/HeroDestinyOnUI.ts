/*
 * Builds the popup for choosing a hero's soul: the worn one on top, the others in a list. One row
 * layout serves both, and the button passed in tells them apart.
 */
import { box, type LayoutNode, list } from '../../engine'
import { blueButton, goldButton, ink, pick, picker, pickerRow, words } from '../pieces'

/** Two, with so much room for the names. */
const attributes = (name: string, y: number, room: number) =>
  list(
    { name, x: 204, y, repeatX: 2 },
    box({ width: room + 76, height: 30, runtime: 'play/common/AttrCell' }, [
      words('', { name: 'labType', fontSize: 20 }),
      words('', { name: 'labValue', x: room, width: 74, fontSize: 20, color: ink.dark }),
    ]),
  )

/**
 * The attribute columns are room + 76 wide: 130 for baseAttr, 168 for randomAttr with its longer
 * names. labSkill starts at the same point as baseAttr, so a row can show one of the two.
 */
const soul = <const V extends string = ''>(
  props: { var?: V; x?: number; y?: number },
  handle: LayoutNode<'Image', '', 'uiScript/ImgButton'>,
) =>
  pickerRow({ ...props, runtime: 'play/mingGe/HeroMGOnCell' }, [
    words('', { name: 'labName', x: 154, y: 12, fontSize: 26, color: ink.dark }),
    words('', { name: 'labType', x: 154, y: 62, fontSize: 20, color: ink.accent }),
    attributes('baseAttr', 62, 54),
    words('', { name: 'labSkill', x: 204, y: 62, fontSize: 20, underline: true }),
    words('随机', { name: 'labRandom', x: 154, y: 112, fontSize: 20, color: ink.accent }),
    attributes('randomAttr', 112, 92),
    handle,
  ])

/**
 * Both buttons get the same name, so the cell class finds its button in either kind of row.
 */
const handle = { ...pick, name: 'btnHandle' }
export const HeroDestinyOnUI = picker('兽魂穿戴', 'listMG', soul({}, goldButton('穿戴', handle)), [
  soul({ var: 'boxCur', x: 35, y: 90 }, blueButton('卸下', handle)),
])
