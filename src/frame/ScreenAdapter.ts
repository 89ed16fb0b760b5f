import { answer, type Callback } from '../engine/Handler'
import type { Sprite } from '../engine/Sprite'
import { DESIGN_HEIGHT, DESIGN_WIDTH, stage } from '../engine/Stage'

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
    if (globalThis.document) ScreenAdapter.notchHeight = measureNotch()
    answer(callback)
  },

  /** The point of a layer that lies under a point of the stage. */
  getPointInLayer(layer: number, x: number, y: number): { x: number; y: number } {
    return ScreenAdapter.layers[layer].stageToLocal(x, y)
  },
}

/** How high it is on the upright phone. One that lies on its side now will be turned, and has it at the left or right. */
function measureNotch(): number {
  // only the style sheet knows it, so something has to be as high
  const probe = document.createElement('div'),
    [short, long] = [innerWidth, innerHeight].sort((a, b) => a - b)
  probe.style.height = `max(${['top', 'left', 'right'].map(side => `env(safe-area-inset-${side}, 0px)`)})`
  document.body.append(probe)
  const height = probe.offsetHeight
  probe.remove()
  return height * Math.max(DESIGN_WIDTH / short, DESIGN_HEIGHT / long)
}
