import { clock, type TapEvent } from '../../engine'
import { BaseCell } from '../common/BaseCell'

/** Ms for which a button is held before it repeats, and between two steps then. */
const HOLD = 400,
  PACE = 60

interface Count {
  nowNum: number
  maxNum: number
  /** Hears of the count at once and after each change. */
  callBack: () => void
  caller: unknown
}

/** Chooses a count, by buttons or by a knob on a bar. */
export class SubAndAdd extends BaseCell<Count> {
  private _nowNum = 0

  get nowNum(): number {
    return this._nowNum
  }

  override built(): void {
    const change = (name: string, next: (event: TapEvent) => number, type = 'click') =>
      this.part(name)?.on(type, this, (event: TapEvent) => this.choose(next(event)))
    for (const [name, step] of [
      ['btnSub', -1],
      ['btnAdd', 1],
    ] as const)
      this.part(name)?.on('press', this, this.step, [step, HOLD]).on('letGo', this, this.rest)
    change('btnMax', () => this.dataSource.maxNum)
    for (const part of ['progressBack', 'progress']) {
      change(part, event => this.countAt(event), 'press')
      change(part, event => this.countAt(event), 'move')
    }
  }

  protected override fill(data: Count): void {
    this._nowNum = Number.NaN
    this.choose(data.nowNum)
  }

  /** One more or less, and again and again while the button is held. */
  private step(step: number, wait: number) {
    this.choose(this.nowNum + step)
    if (this.onStage) clock.once(wait, this, this.step, [step, PACE])
  }

  private rest() {
    clock.clear(this, this.step)
  }

  /** As near as possible, but one at least where there is any. */
  private choose(wanted: number) {
    const { maxNum, callBack, caller } = this.dataSource
    const count = Math.max(0, Math.min(maxNum, Math.max(1, wanted)))
    if (count === this._nowNum) return
    this._nowNum = count
    this.set('numLab', { text: `${count}` })
    this.showShare(count / maxNum || 0)
    callBack.call(caller)
  }

  private showShare(share: number) {
    const bar = this.part('progressBack')
    const knob = this.part('progress')
    const length = (bar?.width ?? 0) * share
    this.set('progressUp', { width: length })
    if (bar && knob) knob.x = bar.x - bar.pivotX + length - knob.width / 2 + knob.pivotX
  }

  private countAt({ stageX, stageY }: TapEvent): number {
    const bar = this.part('progressBack')!
    return Math.round((bar.stageToLocal(stageX, stageY).x / bar.width) * this.dataSource.maxNum)
  }
}
