/*
 * Builds a loading screen from the parts that differ: picture, name, tip, bar and caption. The
 * caller passes name, tip and bar as whole nodes, so their literal types, with any field names,
 * survive into the result. The constants below hold positions that fit the fixed background.
 */
import { box, image, type LayoutNode, text, view } from '../../engine'
import { ink, outlined, words } from '../pieces'

/**
 * Half of the backdrop. The second copy starts at 1628 and is flipped upwards by `scaleY: -1`, so
 * it fills 814 to 1628 and meets the first without a gap.
 */
const BACK = 'img/zhandou/loading_bg.png',
  half = { skin: BACK, width: 1024, height: 814 }

/** Covers everything while a fight loads: a hero with his name downwards, a tip, and a bar. */
export const loading = <const N extends LayoutNode, const T extends LayoutNode, const B extends LayoutNode>(
  picture: string,
  name: N,
  tip: T,
  bar: B,
  caption: string,
) =>
  view({ width: 750, height: 1334, centerX: 0, centerY: 0 }, [
    box({ width: 1024, height: 1628, centerX: 0, centerY: 0 }, [
      image(half),
      image({ ...half, y: 1628, scaleY: -1 }),
      image({ skin: 'img/baseUI/black.png', width: 1024, height: 1628, alpha: 0.3 }),
    ]),
    image({ skin: picture, x: 55, y: 120, width: 640, height: 820 }),
    image({ skin: 'img/zhandou/loading2.png', x: 96, y: 168 }),
    name,
    box({ var: 'boxModel', x: 325, y: 740, width: 100, height: 100 }),
    image({ skin: 'img/zhandou/loading3.png', x: 55, y: 968 }),
    words('小提示：', { x: 90, y: 998, color: ink.accent }),
    tip,
    image({ skin: 'img/baseUI/Progress4bg.png', x: 95, y: 1132, width: 560, height: 22 }),
    bar,
    text({ ...outlined, text: caption, y: 1170, width: 750, align: 'center', fontSize: 26 }),
  ] as const)

/** One character below the other. */
export const plate = {
  x: 112,
  y: 202,
  width: 31,
  height: 154,
  fontSize: 26,
  color: ink.dark,
  align: 'center',
  valign: 'middle',
  wordWrap: true,
} as const
/**
 * Level with the tip's caption at 998. Text wraps downwards and has 134 before the bar's trough at
 * 1132.
 */
export const line = { x: 186, y: 998, width: 468, fontSize: 24, color: ink.body, wordWrap: true, leading: 8 } as const
/**
 * Lies 5 inside the trough on each side: 95 + 5 = 100, 560 - 10 = 550, 22 - 10 = 12.
 */
export const filling = { skin: 'img/baseUI/Progress4.png', x: 100, y: 1137, width: 550, height: 12 } as const
