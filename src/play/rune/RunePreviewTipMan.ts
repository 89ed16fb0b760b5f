import type { Item } from '../../frame/util/TplQuery'
import { LaterMan } from '../LaterMan'

/** What a rune can have that a synthesis may give. */
export class RunePreviewTipMan extends LaterMan {
  private static popup?: RunePreviewTipMan

  static override getIns(): RunePreviewTipMan {
    return (RunePreviewTipMan.popup ??= new RunePreviewTipMan())
  }

  show(_rune: Item): void {
    this.openUI()
  }
}
