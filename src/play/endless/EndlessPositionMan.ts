import { GuestPositionMan } from '../trial/GuestPositionMan'
import { EndlessData } from './EndlessData'
import { single } from '../../frame/single'

/** The line-up for a run of the endless trial, which begins with everybody unhurt. */
export class EndlessPositionMan extends GuestPositionMan<'EndlessPosition'> {
  static readonly getIns = single(() => new EndlessPositionMan('EndlessPosition'))

  protected override get guests() {
    const hero = EndlessData.getHireHero()
    return hero ? [hero] : []
  }
}
