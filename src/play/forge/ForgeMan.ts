import type { Hears } from '../../frame/DataMan'
import { ForgeMsg, type ForgeState } from '../../protocol'
import { LaterMan } from '../LaterMan'

/** Makes better equipment, runes and fairies out of what the player has. */
export class ForgeMan extends LaterMan {
  private forge?: ForgeState

  protected override hears(): Hears {
    return { [ForgeMsg.FORGER_DATA_REC]: ({ data }) => (this.forge = data) }
  }

  /** How often a rune was reforged since its last lucky time. */
  getRuneReforgeTimes(tid: number): number {
    return this.forge?.map[tid] ?? 0
  }
}
