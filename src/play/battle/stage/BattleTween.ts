import type { Callback } from '../../../engine'
import { battleClock } from './BattleClock'

/** Numeric properties with the values they are to have in the end, and whom to tell then. */
interface Ends {
  [property: string]: number | Callback | undefined
  complete?: Callback
}

/** What may still be on its way, and when it arrives. */
let insArr: { target: object; end: number }[] = []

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
    const { now } = battleClock
    insArr = insArr.filter(({ end }) => end >= now)
    insArr.push({ target, end: now + ms })
    battleClock.tween(target, ends, ms, complete)
  },

  /** Cancels all that goes on for a target; nobody is told. */
  clearTarget(target: object): void {
    battleClock.stopTween(target)
  },

  clearAll(): void {
    for (const { target } of insArr) battleClock.stopTween(target)
    insArr = []
  },

  pauseAll(): void {
    battleClock.paused = true
  },

  resumeAll(): void {
    battleClock.paused = false
  },
}
