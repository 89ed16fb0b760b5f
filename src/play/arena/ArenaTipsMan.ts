/*
 * Gives the shared rules window the arena's layout and its own value of first.
 */
import { single } from '../../frame/single'
import { RulesMan } from '../common/RulesMan'

/** The rules of the arena. */
export class ArenaTipsMan extends RulesMan<'ArenaTips'> {
  static readonly getIns = single(() => new ArenaTipsMan('ArenaTips'))
  protected override readonly first = 821
}
