import { backOut, clock, type List, type Sprite } from '../../engine'
import type { Taps } from '../../frame/BaseMan'
import { FightResultMan } from './FightResultMan'
import { ResultEffects } from './ResultEffects'

/** Ms before the first reward, when the victory's word stands there, from one to the next, and in which each grows. */
const FIRST = 600,
  NEXT = 70,
  GROW = 200

/** The base of the popups after a victory. A tap beside one doesn't close it. */
export abstract class VictoryMan<S extends 'BattleVictory' | 'DestinyVictory'> extends FightResultMan<S> {
  override cover = 2

  /** To be called when the rewards are in their list. @param boxes for the animations */
  protected celebrate(boxes: readonly [Sprite, Sprite, Sprite, Sprite]): void {
    ResultEffects.win(boxes)
    const { listRwd } = this._ui as unknown as { listRwd: List }
    for (const [i, cell] of listRwd.children.entries()) {
      cell.zoom = 0
      clock.tween<Sprite>(cell, { zoom: 1 }, GROW, undefined, backOut, FIRST + i * NEXT)
    }
    this.leaveLater()
  }

  protected override taps(): Taps<S> {
    return { btnSure: () => this.leave(), btnReturn: () => this.leave(true), btnStatis: () => this.showStatis() } as Taps<S>
  }
}
