import type { Sprite } from '../../engine'
import { UIEffect } from '../../engine/anim'

export const EffectUtil = {
  /** Plays an effect once at a point of something; then it goes by itself. */
  showEffect(name: string, parent: Sprite, x: number, y: number): UIEffect {
    const effect = parent.addChild(new UIEffect(name, false)).pos(x, y)
    return effect.on('stopped', effect, effect.dispose)
  },
}
