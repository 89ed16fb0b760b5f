import { registerClass } from '../engine'
import * as runtimes from '../runtimes'

/** How the stage is set up. */
export const StageConfig = {
  width: 750,
  height: 1334,

  /** Makes every class known that a layout may name. */
  init() {
    for (const [path, type] of Object.entries(runtimes)) registerClass(path, type)
  },
}
