import type { NetSpeed } from '../GameCmd'

/** Counts bytes and messages by period, and keeps the busiest period of each. */
export class Traffic {
  private now = { inFlow: 0, outFlow: 0, inNum: 0, outNum: 0 }
  private max = { inFlowMax: 0, outFlowMax: 0, inNumMax: 0, outNumMax: 0 }

  received(bytes: number) {
    this.now.inFlow += bytes
    this.now.inNum++
  }

  sent(bytes: number) {
    this.now.outFlow += bytes
    this.now.outNum++
  }

  /** Ends a period. */
  next(): NetSpeed {
    const { now, max } = this
    for (const key of ['inFlow', 'outFlow', 'inNum', 'outNum'] as const) max[`${key}Max`] = Math.max(max[`${key}Max`], now[key])
    this.now = { inFlow: 0, outFlow: 0, inNum: 0, outNum: 0 }
    return { ...now, ...max }
  }
}
