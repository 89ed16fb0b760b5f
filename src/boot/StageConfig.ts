import { registerClass } from '../engine'
import * as runtimes from '../runtimes'
import { ui } from '../ui'
import * as screens from '../ui/screens'

/** How the stage is set up. */
export const StageConfig = {
  width: 750,
  height: 1334,

  /** Makes every layout known, and every class that one may name. */
  init() {
    Object.assign(ui, screens)
    for (const [path, type] of Object.entries(runtimes)) registerClass(path, type)
  },
}
