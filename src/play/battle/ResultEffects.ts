import type { Sprite } from '../../engine'

/** The animations over the result of a fight, with their sounds. One popup shows them at a time. */
export const ResultEffects = {
  /** The last box lies behind the popup's ground, the others before it. */
  win(_boxes: readonly [Sprite, Sprite, Sprite, Sprite]): void {},
  /** @param y of the animation in the box */
  lose(_box: Sprite, _y: number): void {},
  clear(): void {},
}
