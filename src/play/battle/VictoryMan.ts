import { backOut, clock, type Label, type List, type Sprite } from '../../engine'
import type { Taps } from '../../frame/BaseMan'
import { CdTimer } from '../../frame/util/CdTimer'
import { Celebrations } from '../common/Celebrations'
import { FightResultMan } from './FightResultMan'
import { ResultEffects } from './ResultEffects'

/** Left alone for so long, the popup closes by itself. */
const OPEN_MS = 10_000
/** Ms before the first reward, when the victory's word stands there, from one to the next, and in which each grows. */
const FIRST = 600,
  NEXT = 70,
  GROW = 200

/** The base of the popups after a victory. */
export abstract class VictoryMan<S extends 'BattleVictory' | 'DestinyVictory'> extends FightResultMan<S> {
  /** To be called when the rewards are in their list. @param boxes for the animations */
  protected celebrate(boxes: readonly [Sprite, Sprite, Sprite, Sprite]): void {
    ResultEffects.win(boxes)
    const { listRwd } = this._ui as unknown as { listRwd: List }
    for (const [i, cell] of listRwd.children.entries()) {
      cell.zoom = 0
      clock.tween<Sprite>(cell, { zoom: 1 }, GROW, undefined, backOut, FIRST + i * NEXT)
    }
    CdTimer.start(OPEN_MS, this, this.countDown)
  }

  protected override taps(): Taps<S> {
    return { btnSure: () => this.leave(), btnReturn: () => this.leave(true), btnStatis: () => this.showStatis() } as Taps<S>
  }

  protected override afterClose() {
    CdTimer.stop(this, this.countDown)
    super.afterClose()
  }

  /** A level that the fight has brought is read first. */
  private countDown(ms: number, isEnd: boolean) {
    const { labCD } = this._ui as unknown as { labCD: Label }
    labCD.text = `${Math.ceil(ms / 1000)}秒后关闭`
    if (isEnd && Celebrations.isOn) CdTimer.start(OPEN_MS, this, this.countDown)
    else if (isEnd) this.leave()
  }
}
