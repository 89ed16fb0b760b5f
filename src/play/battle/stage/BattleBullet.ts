import { MathUtil } from '../../../frame/util/MathUtil'
import { BattleTween } from './BattleTween'
import { EffectAnim } from './EffectAnim'

/** An effect that flies from one point to another, turned to where it flies. */
export class BattleBullet extends EffectAnim {
  constructor(name: string, x0: number, y0: number, x1: number, y1: number, ms: number) {
    super(name, true)
    this.pos(x0, y0).rotation = MathUtil.getAngleByTwoPos(x0, y0, x1, y1)
    // without a speed the time of flight is no number: then it is there at once
    BattleTween.to(this, { x: x1, y: y1, complete: () => this.dispose() }, Number.isFinite(ms) ? ms : 0)
  }
}
