import type { Label, Sprite } from '../../engine'
import type { Taps } from '../../frame/BaseMan'
import { CdTimer } from '../../frame/util/CdTimer'
import { Celebrations } from '../common/Celebrations'
import { FightResultMan } from './FightResultMan'
import { ResultEffects } from './ResultEffects'

/** Left alone for so long, the popup closes by itself. */
const OPEN_MS = 10_000

/** The base of the popups after a victory. */
export abstract class VictoryMan<S extends 'BattleVictory' | 'DestinyVictory'> extends FightResultMan<S> {
  /** @param boxes for the animations */
  protected celebrate(boxes: readonly [Sprite, Sprite, Sprite, Sprite]): void {
    ResultEffects.win(boxes)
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
