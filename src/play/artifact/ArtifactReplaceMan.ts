import type { Callback } from '../../engine'
import { LaterMan } from '../LaterMan'

/** Chooses the artifact of a line-up. */
export class ArtifactReplaceMan extends LaterMan {
  private static choice?: ArtifactReplaceMan

  static override getIns(): ArtifactReplaceMan {
    return (ArtifactReplaceMan.choice ??= new ArtifactReplaceMan())
  }

  /** `chosen` gets the artifact to carry, or -1 for none. */
  openUseTid(_tid: number, _chosen: Callback<[tid: number]>): void {
    this.openUI()
  }
}
