import type { BattleScript } from '../../protocol'
import { LaterMan } from '../LaterMan'

/** What each hero did in a fight. */
export class BattleStatisMan extends LaterMan {
  private static ins?: BattleStatisMan

  static override getIns(): BattleStatisMan {
    return (BattleStatisMan.ins ??= new BattleStatisMan())
  }

  show(_play?: BattleScript): void {
    this.openUI()
  }
}
