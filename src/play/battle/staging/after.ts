import { BattleTween } from '../stage/BattleTween'

/** Waits by the time of the battle; without a delay it happens at once. */
export function after(ms: number, complete: () => void): void {
  if (ms > 0) BattleTween.to({}, { complete }, ms)
  else complete()
}
