import { AnimPlayer } from '../../../engine'
import { battleClock } from './BattleClock'
import { BattleTween } from './BattleTween'

/** An effect on the battlefield. Played once, it disposes itself at its end; a looping one plays until it is disposed. */
export class EffectAnim extends AnimPlayer {
  private static insArr = new Set<EffectAnim>()

  static get playRate(): number {
    return battleClock.playRate
  }
  static set playRate(rate: number) {
    battleClock.playRate = rate
  }
  static pauseAll = BattleTween.pauseAll
  static resumeAll = BattleTween.resumeAll

  static disposeAll() {
    for (const effect of EffectAnim.insArr) effect.dispose()
  }

  constructor(name: string, loop = false) {
    super(name, loop, battleClock)
    EffectAnim.insArr.add(this)
  }

  override dispose(): void {
    EffectAnim.insArr.delete(this)
    BattleTween.clearTarget(this)
    super.dispose()
  }

  protected override stopped(motion: string): void {
    super.stopped(motion)
    this.dispose()
  }
}
