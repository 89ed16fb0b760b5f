/*
 * Gives the RulesMan popup its layout name and its value of `first`; the rest is inherited.
 */
import { single } from '../../frame/single'
import { RulesMan } from '../common/RulesMan'

/** The rules of the championship. */
export class ChampionTipMan extends RulesMan<'ChampionTip'> {
  static readonly getIns = single(() => new ChampionTipMan('ChampionTip'))
  protected override readonly first = 831
}
