import { LaterMan } from '../LaterMan'

/** The player's artifacts. */
export class ArtifactMan extends LaterMan {
  /** Opens on an artifact, or on the one that is next. */
  openUiTid(_tid = -1): void {
    this.openUI()
  }
}
