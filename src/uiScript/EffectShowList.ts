import { clock, easeOut, List } from '../engine'
import { ListEffectType } from '../frame/def/ListEffectType'

const FRAME = 1000 / 60
const hidden = { [ListEffectType.SCALE]: { zoom: 0 }, [ListEffectType.ALPHA]: { alpha: 0 } }
const shown = { zoom: 1, alpha: 1 }

interface Effect {
  caller: unknown
  done: () => unknown
  perCell: number
  between: number
  before: number
  type: ListEffectType
}

/** A list that can reveal its cells one after another. */
export class EffectShowList<T> extends List<T> {
  private next?: Effect

  /** For the next array: how many frames each cell takes, lie between two of them, and go by before the first; then tells that it is over. */
  showEffect(caller: unknown, done: () => unknown, perCell: number, between: number, before: number, type: ListEffectType): void {
    this.hideEffect()
    this.next = { caller, done, perCell, between, before, type }
  }

  /** Shows everything at once and tells nobody. */
  hideEffect(): void {
    this.next = undefined
    clock.clearAll(this)
    for (const cell of this.children) {
      clock.stopTween(cell)
      Object.assign(cell, shown)
    }
  }

  override refresh(index?: number): void {
    super.refresh(index)
    if (this.next) this.reveal(this.next)
    this.next = undefined
  }

  private reveal({ caller, done, perCell, between, before, type }: Effect) {
    for (const [i, cell] of this.children.entries()) {
      Object.assign(cell, hidden[type])
      clock.tween(cell, shown, perCell * FRAME, undefined, easeOut, (before + i * between) * FRAME)
    }
    const last = Math.max(0, this.children.length - 1)
    clock.once((before + last * between + perCell) * FRAME, this, () => done.call(caller))
  }
}
