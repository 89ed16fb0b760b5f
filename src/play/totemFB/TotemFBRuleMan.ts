/*
 * Gives the shared rules screen its starting number and the names of its parts, with one instance
 * for all callers.
 */
import { single } from '../../frame/single'
import { RulesMan } from '../common/RulesMan'

/** The rules of the totem trial. */
export class TotemFBRuleMan extends RulesMan<'TotemFBRule'> {
  static readonly getIns = single(() => new TotemFBRuleMan('TotemFBRule'))
  protected override readonly first = 811
  protected override readonly names = ['panelCtn', 'title', 'html'] as const
}
