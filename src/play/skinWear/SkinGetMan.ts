import { LaterMan } from '../LaterMan'

/** Presents a skin that the player has just got. */
export class SkinGetMan extends LaterMan {
  private static popup?: SkinGetMan

  static override getIns(): SkinGetMan {
    return (SkinGetMan.popup ??= new SkinGetMan())
  }

  showGetInfoSkin(_skinTid: number): void {
    this.openUI()
  }
}
