import { LaterMan } from '../LaterMan'

/** The floors of a tower. */
export class RaceTowerInfoMan extends LaterMan {
  /** @param _type 0 for the tower of all, 1 to 5 for those of the camps */
  show(_type = 0): void {
    this.openUI()
  }
}
