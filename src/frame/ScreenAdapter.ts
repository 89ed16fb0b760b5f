import { answer, type Callback } from '../engine/Handler'
import type { Sprite } from '../engine/Sprite'
import { stage } from '../engine/Stage'

/** What screens must know of the display, in stage units. */
export const ScreenAdapter = {
  /** The display layers by level; who makes them puts them here. */
  layers: [] as Sprite[],
  notchHeight: 0,

  get displayWidth(): number {
    return stage.width
  },
  get displayHeight(): number {
    return stage.height
  },

  initNotch(callback: Callback) {
    if (globalThis.document) ScreenAdapter.notchHeight = (measureNotch() * stage.height) / innerHeight
    answer(callback)
  },

  /** The point of a layer that lies under a point of the stage. */
  getPointInLayer(layer: number, x: number, y: number): { x: number; y: number } {
    return ScreenAdapter.layers[layer].stageToLocal(x, y)
  },
}

/** Only the style sheet knows the notch, so something has to be as high as it is. */
function measureNotch(): number {
  const probe = document.createElement('div')
  probe.style.height = 'env(safe-area-inset-top, 0px)'
  document.body.append(probe)
  const height = probe.offsetHeight
  probe.remove()
  return height
}
