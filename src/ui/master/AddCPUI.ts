/*
 * Lays out a centred band with a power number and, beside it, a second number for what was added,
 * without taking clicks.
 */
import { box, image, label, view } from '../../engine'

/**
 * labAdd has no x, as labCur before it has no fixed width.
 */
export const AddCPUI = view({ width: 750, height: 800, centerX: 0, centerY: 0, mouseEnabled: false }, [
  box({ var: 'boxCP', centerX: 0, y: 392, width: 560, height: 92 }, [
    image({ skin: 'img/herocut/di_fc.png' }),
    image({ skin: 'img/baseUI/zhandouli.png', x: 56, y: 14, width: 160, height: 64 }),
    label({ var: 'labCur', x: 222, height: 92, valign: 'middle', font: 'fcup_num', runtime: 'uiScript/BMLabel' }),
    label({ var: 'labAdd', height: 92, valign: 'middle', font: 'fcup1_num', runtime: 'uiScript/BMLabel' }),
  ]),
])
