import type { GuestEntry } from './GuestPositionMan'
import { HealthCell } from './HealthCell'

/** A hero to choose from, the player's own or a friend's: a tick covers whoever stands in the line-up. */
export class GuestCell extends HealthCell<GuestEntry> {
  protected override healthOf = ({ hpExtend }: GuestEntry) => hpExtend

  protected override fill(hero: GuestEntry): void {
    super.fill(hero)
    this.set('boxHero', { visible: true })
    this.set('imgMask', { visible: !!hero.select })
    this.set('imgHire', { visible: hero.hire === 1 })
  }

  /** On a field nobody may stand. */
  protected override clear(): void {
    this.set('boxHero', { visible: false })
  }
}
