/*
 * Supplies the shared guest line-up with the expedition's hired heroes and remaining health. Both
 * are read from ExpeditionMan at each access, so no copy can fall behind its state.
 */
import { Managers } from '../Managers'
import { GuestPositionMan } from '../trial/GuestPositionMan'
import { single } from '../../frame/single'

/** The line-up for a level of the expedition. */
export class ExpeditionPositionMan extends GuestPositionMan<'ExpeditionPosition'> {
  static readonly getIns = single(() => new ExpeditionPositionMan('ExpeditionPosition'))

  protected override get guests() {
    return Managers.expeditionMan.getCanHireHeros()
  }

  protected override get health() {
    return Managers.expeditionMan.getHeroHPExtend()
  }
}
