import { LaterMan } from '../LaterMan'

/** Prayers for destiny souls. */
export class MingGePrayMan extends LaterMan {
  private static popup?: MingGePrayMan

  static override getIns(): MingGePrayMan {
    return (MingGePrayMan.popup ??= new MingGePrayMan())
  }
}
