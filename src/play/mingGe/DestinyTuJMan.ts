import { LaterMan } from '../LaterMan'

/** The handbook of destiny souls. */
export class DestinyTuJMan extends LaterMan {
  private static popup?: DestinyTuJMan

  static override getIns(): DestinyTuJMan {
    return (DestinyTuJMan.popup ??= new DestinyTuJMan())
  }
}
