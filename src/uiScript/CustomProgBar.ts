import { ProgBar } from './ProgBar'

/** A count, and how far along the bar it stands, in px; one without a place is left out. */
interface Milestone {
  num: number
  x?: number
}

/** A bar with milestones: `value` is a count, and the filling reaches each milestone exactly at its count. */
export class CustomProgBar extends ProgBar {
  private _data: readonly Milestone[] = []

  get data(): readonly Milestone[] {
    return this._data
  }
  set data(value: readonly Milestone[]) {
    this._data = value
    this.show()
  }

  protected override get share(): number {
    if (!this._data.length) return super.share
    const count = Math.max(0, this.value || 0)
    const points = [{ num: 0, x: 0 }, ...this._data.filter((point): point is Required<Milestone> => point.x !== undefined)]
    const reached = points.findLastIndex(point => point.num <= count)
    const from = points[reached]
    const to = points[reached + 1] ?? from
    const part = to === from ? 0 : (count - from.num) / (to.num - from.num)
    return Math.min(1, (from.x + (to.x - from.x) * part) / this.width)
  }
}
