/** What the pages of the sacrifice share. */
import { box, image, type LayoutNode, type Props } from '../../engine'

/** A page beside the tabs. */
export const sacrificePage = <const I extends 0 | 1 | 2 | 3, const C extends readonly LayoutNode[]>(index: I, child: C) =>
  box({ var: `box${index}`, x: 21, width: 628, top: 119, bottom: 153 }, child)

/** The part of a hall that is seen above the paper. */
export const hall = (skin: string, height: number, place: Props) => box({ width: 628, height, clip: true }, [image({ skin, ...place })])
export const cauldron = hall('common/Temple1.jpg', 262, { x: -1, y: -774, width: 630, height: 1365 })
