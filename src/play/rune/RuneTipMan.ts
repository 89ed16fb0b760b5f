import type { Item } from '../../frame/util/TplQuery'
import { LaterMan } from '../LaterMan'

/** What there is to know about a kind of rune. */
export class RuneTipMan extends LaterMan {
  private static popup?: RuneTipMan

  static override getIns(): RuneTipMan {
    return (RuneTipMan.popup ??= new RuneTipMan())
  }

  show(_rune: Item): void {
    this.openUI()
  }
}
