import { BaseCell } from './BaseCell'
import { PulseAni } from './PulseAni'

const READY = 1,
  CLAIMED = 2

/** A chest that is out of reach (0), can be claimed (1) and swells, or has been claimed (2). */
export class Chest extends BaseCell<number> {
  protected override fill(state: number): void {
    const claimed = state === CLAIMED
    // without a picture of the open chest, the mark lies on the closed one
    this.set('close', { visible: !claimed || !this.part('open') })
    this.set('open', { visible: claimed })
    this.set('got', { visible: claimed })
    this.set('dot', { visible: state === READY })
    PulseAni[state === READY ? 'start' : 'stop'](this)
  }
}
