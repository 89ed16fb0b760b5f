import { LaterMan } from '../LaterMan'

/** Lets the player choose the artifact of a line-up. */
export class ArtifactReplaceMan extends LaterMan {
  private static popup?: ArtifactReplaceMan

  static override getIns(): ArtifactReplaceMan {
    return (ArtifactReplaceMan.popup ??= new ArtifactReplaceMan())
  }

  /** @param _tid the present one, -1 for none; the callback gets the chosen one in the same way */
  openUseTid(_tid: number, _callback: (tid: number) => void): void {
    this.openUI()
  }
}
