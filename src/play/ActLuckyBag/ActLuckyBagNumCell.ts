import type { LuckyNumber } from '../../protocol'
import { BaseCell } from '../common/BaseCell'

const ON_ITS_WAY = ['未开奖', '#834f43'] as const,
  results: Record<number, readonly [text: string, color: string]> = { 1: ['未中奖', '#834f43'], 2: ['已中奖', '#ff8a00'] }

/** A number of the lucky draw, and what has become of it where the layout has a place for that. */
export class ActLuckyBagNumCell extends BaseCell<LuckyNumber> {
  protected override fill({ number, status }: LuckyNumber): void {
    const [text, color] = results[status] ?? ON_ITS_WAY
    this.set('numLab', { text: `${number}` })
    this.set('prizeTip', { text, color })
  }
}
