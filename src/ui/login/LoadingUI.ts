/*
 * Shows loading progress over the shared `scene`, with a description above the bar and a tip below
 * it that starts hidden.
 */
import { box, image, label, view } from '../../engine'
import { ink } from '../pieces'
import { design, fill, scene } from './scene'

/**
 * Centred in the design's width: 45 + 660 + 45 = 750.
 */
const line = { width: 660, x: 45, align: 'center', color: ink.light, stroke: 4, strokeColor: '#1d3346' } as const

export const LoadingUI = view(fill, [
  ...scene,
  box(design, [
    label({ ...line, var: 'desc', y: 1120, fontSize: 26 }),
    image({ skin: 'img/baseUI/Progress4bg.png', x: 75, y: 1166, width: 600 }),
    image({ var: 'prog', skin: 'img/baseUI/Progress4.png', x: 80, y: 1171, width: 590, runtime: 'uiScript/ProgBar' }),
    label({ ...line, var: 'tip', y: 1208, fontSize: 22, wordWrap: true, leading: 4, visible: false }),
  ]),
])
