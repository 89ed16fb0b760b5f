import type { Callback } from '../../../engine'
import { battleClock } from './BattleClock'

/** Numeric properties with the values they are to have in the end, and whom to tell then. */
interface Ends {
  [property: string]: number | Callback | undefined
  complete?: Callback
}

/** The waits, moves and fades of a battle. */
export const BattleTween = {
  get playRate(): number {
    return battleClock.playRate
  },
  set playRate(rate: number) {
    battleClock.playRate = rate
  },

  /** Moves properties from what they are; without any it only waits. */
  to(target: object, { complete, ...ends }: Ends, ms: number): void {
    battleClock.tween(target, ends, ms, complete)
  },

  /** A wait that belongs to nobody; without any ms it happens at once. */
  after(ms: number, complete: () => void): void {
    if (ms > 0) BattleTween.to({}, { complete }, ms)
    else complete()
  },

  /** Cancels all that goes on for a target; nobody is told. */
  clearTarget(target: object): void {
    battleClock.stopTween(target)
  },

  clearAll(): void {
    battleClock.stopTweens()
  },

  pauseAll(): void {
    battleClock.paused = true
  },

  resumeAll(): void {
    battleClock.paused = false
  },
}
