/*
 * Shows an enemy's hero in a health cell, with the health read from the entry's hpRate.
 */
import type { HeroData } from '../../frame/data/HeroData'
import { HealthCell } from '../trial/HealthCell'

interface Enemy {
  heroData: HeroData
  hpRate: number
}

/** A hero of a level's enemy. */
export class ExpeditionEnemyCell extends HealthCell<Enemy> {
  protected override readonly cover = 'imgMask'
  protected override healthOf = ({ hpRate }: Enemy) => hpRate
}
