import { LaterMan } from '../LaterMan'

/** Shows what the camps of a line-up earn. */
export class PositionCampMan extends LaterMan {
  private static _camps?: PositionCampMan

  static override getIns(): PositionCampMan {
    return (PositionCampMan._camps ??= new PositionCampMan())
  }

  /** @param camps that of every hero */
  show(_camps: number[]): void {
    this.openUI()
  }
}
