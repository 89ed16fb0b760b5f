import { Managers } from '../Managers'
import { GuestPositionMan } from '../trial/GuestPositionMan'

/** The line-up for a level of the expedition. */
export class ExpeditionPositionMan extends GuestPositionMan<'ExpeditionPosition'> {
  private static _ins?: ExpeditionPositionMan

  static getIns(): ExpeditionPositionMan {
    return (ExpeditionPositionMan._ins ??= new ExpeditionPositionMan('ExpeditionPosition'))
  }

  protected override get guests() {
    return Managers.expeditionMan.getCanHireHeros()
  }

  protected override get health() {
    return Managers.expeditionMan.getHeroHPExtend()
  }
}
