import { GuestPositionMan } from '../trial/GuestPositionMan'
import { EndlessData } from './EndlessData'

/** The line-up for a run of the endless trial, which begins with everybody unhurt. */
export class EndlessPositionMan extends GuestPositionMan<'EndlessPosition'> {
  private static _ins?: EndlessPositionMan

  static getIns(): EndlessPositionMan {
    return (EndlessPositionMan._ins ??= new EndlessPositionMan('EndlessPosition'))
  }

  protected override get guests() {
    const hero = EndlessData.getHireHero()
    return hero ? [hero] : []
  }
}
