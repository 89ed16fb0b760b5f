import { Sprite } from '../../../engine'
import { BaseCell } from '../BaseCell'

interface ProgCirData {
  now: number
  max: number
  /** Whether the text is a percentage. */
  percent: boolean
}

/** A ring that fills clockwise from the top. */
export class ProgCirBox extends BaseCell<ProgCirData> {
  private _now = 0
  private pie = new Sprite()

  static getProgBarData(now: number, max = 1, percent = true): ProgCirData {
    return { now: Math.min(now, max), max, percent }
  }

  get now(): number {
    return this._now
  }
  set now(now: number) {
    const { max, percent } = this.dataSource
    const share = Math.min(now, max) / max || 0
    this._now = now
    // a hair more, since 29 / 100 * 100 is a little less than 29
    this.set('lab', { text: percent ? `${Math.floor(share * 100 + 1e-9)}%` : `${now}` })
    this.drawRing(share)
  }

  protected override fill({ now }: ProgCirData): void {
    this.now = now
  }

  private drawRing(share: number) {
    const ring = this.part('pro')!
    const half = ring.width / 2
    this.pie.clearDrawing().drawPie(half, half, half, -90, share * 360 - 90, '#ffffff')
    ring.mask = ring.addChild(this.pie)
  }
}
