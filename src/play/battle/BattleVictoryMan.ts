import type { Callback } from '../../engine'
import { answer } from '../../engine'
import type { BattleScript, ItemCount } from '../../protocol'
import { LaterMan } from '../LaterMan'

/** Told once a showing: whether the right-hand button was chosen, the function of the fight, and what was handed over with it. */
export type ResultCallback = Callback<[further: boolean, second: false, funcId: number, extra?: unknown]>

/** A fight that was won, and what it brought. */
export class BattleVictoryMan extends LaterMan {
  private static ins?: BattleVictoryMan

  static override getIns(): BattleVictoryMan {
    return (BattleVictoryMan.ins ??= new BattleVictoryMan())
  }

  show(funcId: number, _play: BattleScript, _items: ItemCount[], callback: ResultCallback, extra?: unknown, _hasNext = true): void {
    this.openUI()
    answer(callback, false, false, funcId, extra)
  }
}
