import type { HeroData } from '../../frame/data/HeroData'
import { HealthCell } from '../trial/HealthCell'

interface Fighter {
  heroData: HeroData
  hpRate?: number
}

/** A hero of the run, with what the stages have left of him. */
export class EndlessBuffHeroCell extends HealthCell<Fighter> {
  protected override healthOf = ({ hpRate }: Fighter) => hpRate
}
