/*
 * Leaves the popup to its base class and gives it just the number 841.
 */
import { single } from '../../../frame/single'
import { RulesMan } from '../../common/RulesMan'

/** The rules of the ladder. */
export class SkyBattle5Man extends RulesMan<'SkyBattle5'> {
  static readonly getIns = single(() => new SkyBattle5Man('SkyBattle5'))
  protected override readonly first = 841
}
