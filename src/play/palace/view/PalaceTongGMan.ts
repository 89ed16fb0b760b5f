/*
 * Celebrates the end of the maze by means of CelebrationMan, with no data to fill in.
 */
import { single } from '../../../frame/single'
import { CelebrationMan } from '../../common/CelebrationMan'

/** The whole maze is done. */
export class PalaceTongGMan extends CelebrationMan<'PalaceTongG', undefined> {
  static readonly getIns = single(() => new PalaceTongGMan('PalaceTongG'))

  show(): void {
    this.celebrate(undefined)
  }

  protected override fill() {}
}
