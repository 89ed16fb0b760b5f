import { box, image, type LayoutNode } from '../../engine'

/** The ground of a whole sheet. */
export const sheet = [image({ skin: 'img/baseUI/paper_5.png', width: 750, height: 1334 })] as const

/** Holds samples that belong together. */
export const tray = <const C extends readonly LayoutNode[]>(x: number, y: number, width: number, height: number, child: C) =>
  box({ x, y, width, height }, [image({ skin: 'img/baseUI/bg3.png', width, height }), ...child] as const)
