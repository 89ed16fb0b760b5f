import type { GuestEntry } from '../trial/GuestPositionMan'
import { HealthCell } from '../trial/HealthCell'

/** A hero for the expedition: a tick covers whoever stands in the line-up. */
export class ExpeditionPositionCell extends HealthCell<GuestEntry> {
  protected override healthOf = ({ hpExtend }: GuestEntry) => hpExtend

  protected override fill(hero: GuestEntry): void {
    super.fill(hero)
    this.set('imgMask', { visible: !!hero.select })
    this.set('imgHire', { visible: hero.hire === 1 })
  }
}
