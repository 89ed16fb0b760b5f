import { StrUtil } from '../../frame/util/StrUtil'
import type { ProgBar } from '../../uiScript/ProgBar'
import { BaseCell } from './BaseCell'

interface ProgBarData {
  now: number
  max: number
  /** Whether the text goes beyond the maximum. */
  isPass: boolean
}

/** A bar with the present value over the maximum. */
export class ProgBarBox extends BaseCell<ProgBarData> {
  private _now = 0

  static getProgBarData(now: number, max: number, isPass = true): ProgBarData {
    return { now, max, isPass }
  }

  get now(): number {
    return this._now
  }
  set now(now: number) {
    const { max, isPass } = this.dataSource
    this._now = now
    this.set('lab', { text: `${StrUtil.num2Str(isPass ? now : Math.min(now, max))}/${StrUtil.num2Str(max)}` })
    this.getChildByName<ProgBar>('pro')!.value = now / max
  }

  protected override fill(data?: ProgBarData): void {
    if (data) this.now = data.now
  }
}
