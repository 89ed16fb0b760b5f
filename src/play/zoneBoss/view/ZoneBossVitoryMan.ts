/*
 * Shows the result of a boss fight by handing its `hurt` to the common damage popup, together with
 * the whole result, the battle script and the closing callback.
 */
import { single } from '../../../frame/single'
import type { BattleScript, Bodies } from '../../../protocol'
import { DamageResultMan } from '../../battle/DamageResultMan'

/** What a fight against the server-wide boss has done. */
export class ZoneBossVitoryMan extends DamageResultMan<'ZoneBossVitory'> {
  static readonly getIns = single(() => new ZoneBossVitoryMan('ZoneBossVitory'))

  show(result: Bodies['1016.6'], play: BattleScript, closed: () => void): void {
    this.showDamage(result.hurt, result, play, closed)
  }
}
