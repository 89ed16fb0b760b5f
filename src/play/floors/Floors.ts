import { Managers } from '../Managers'
import type { SweepTries, Tries } from './Tries'

/** What a mode says of its floors; what is optional is for few. */
export interface FloorRules {
  /** The highest one cleared, 0 before the first. */
  passed: () => number
  /** How many there are. */
  count: () => number
  /** What sweeps take. */
  tries: SweepTries
  /** What players hear when no sweep can be bought any more. */
  soldOut: string
  /** Asks the server for a fight, or for a sweep: one at a time, or another one could cost ingots unasked. */
  request: (floor: number, mop: boolean) => void
  /** Where a fight takes a try too, which is bought before. */
  fightTries?: Tries
  /** Why nobody can fight on a floor now; empty when he can. */
  refusal?: (floor: number) => string
  /** Sets the line-up and calls `go` when the player wants to fight; the line-up of the story when left out. */
  lineUp?: (floor: number, go: () => void) => void
  /** Whether a victory leads on, and why it can't at the moment. Left out where it never does. */
  onward?: { isOpen?: (floor: number) => boolean; refusal?: (floor: number) => string }
}

/** Floors, levels or missions that are cleared one after another. */
export class Floors {
  constructor(private readonly rules: FloorRules) {}

  get passed(): number {
    return this.rules.passed()
  }

  /** The next one, also when all are cleared. */
  get target(): number {
    return this.passed + 1
  }

  /** Whether the next one can follow at once. */
  get hasNext(): boolean {
    const { onward, count } = this.rules
    return !!onward && this.target <= count() && (onward.isOpen?.(this.target) ?? true)
  }

  /** Cleared (0), next (1) or locked (2). */
  stateOf(floor: number): 0 | 1 | 2 {
    return floor <= this.passed ? 0 : floor === this.target ? 1 : 2
  }

  /** Through the line-up, if the player may. */
  fight(floor: number): void {
    const { refusal, fightTries, lineUp, request } = this.rules,
      lack = refusal?.(floor)
    if (lack) return void Managers.noticeMan.showNotice(lack)
    if (fightTries && !fightTries.left) return void fightTries.buy()
    const go = () => request(floor, false)
    if (lineUp) lineUp(floor, go)
    else go()
  }

  /** Free, paid after a question, or refused. */
  sweep(floor: number): void {
    const { tries, soldOut, request } = this.rules
    if (tries.left) request(floor, true)
    else tries.ask('进行一次扫荡？', soldOut, () => request(floor, true))
  }

  /** After a victory, with the saved line-up. */
  next(): void {
    const { target } = this,
      lack = this.rules.onward?.refusal?.(target)
    if (lack) Managers.noticeMan.showNotice(lack)
    else this.rules.request(target, false)
  }
}
