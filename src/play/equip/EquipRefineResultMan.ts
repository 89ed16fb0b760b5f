import type { EquipRecord } from '../../protocol'
import { LaterMan } from '../LaterMan'

/** Shows the pieces that have come out of something. */
export class EquipRefineResultMan extends LaterMan {
  private static results?: EquipRefineResultMan

  static override getIns(): EquipRefineResultMan {
    return (EquipRefineResultMan.results ??= new EquipRefineResultMan())
  }

  /** `kind`: 0 an appraisal, 1 a recast, 2 a mark. */
  show(_list: EquipRecord[], _kind: number): void {
    this.openUI()
  }
}
