import { box, image } from '../../engine'

/** Covers the whole stage. */
export const fill = { left: 0, right: 0, top: 0, bottom: 0 }
/** The design's own area, in the middle of a larger stage. */
export const design = { width: 750, height: 1334, centerX: 0, centerY: 0 }

/** What the login and the loading screen show behind everything: the view, the game's name, and a box for the heroes. */
export const scene = [
  image({ var: 'imgBg', skin: 'img/preUI/bg.jpg', runtime: 'uiScript/BgScaleImage' }),
  box(design, [image({ skin: 'img/preUI/title.png' }), box({ var: 'boxModel', width: 750, height: 1334 })]),
] as const
