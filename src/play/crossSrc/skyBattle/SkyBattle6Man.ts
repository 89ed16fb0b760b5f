import { single } from '../../../frame/single'
import type { BattleScript, Bodies } from '../../../protocol'
import { LaterMan } from '../../LaterMan'

/** How a fight on the ladder ended. */
export class SkyBattle6Man extends LaterMan {
  static override readonly getIns = single(() => new SkyBattle6Man())

  /** @param closed hears whether the player wants to go back to the ladder */
  openOverUi(_result: Bodies['30000.4'], _play: BattleScript, closed: (further: boolean) => void): void {
    closed(false)
  }
}
