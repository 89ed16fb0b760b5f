import { answer } from '../../engine'
import type { BattleScript } from '../../protocol'
import { LaterMan } from '../LaterMan'
import type { ResultCallback } from './BattleVictoryMan'

/** A fight that was lost, and ways to grow stronger. */
export class BattleFailMan extends LaterMan {
  private static ins?: BattleFailMan

  static override getIns(): BattleFailMan {
    return (BattleFailMan.ins ??= new BattleFailMan())
  }

  show(funcId: number, _play: BattleScript, callback: ResultCallback): void {
    this.openUI()
    answer(callback, false, false, funcId)
  }
}
