import { StrUtil } from '../../frame/util/StrUtil'
import type { RankEntry } from '../../protocol'
import { BaseCell } from '../common/BaseCell'

/** One of the three in a `damageTop`. */
export class DamageCell extends BaseCell<RankEntry> {
  /** Fills all three; places may still be free. */
  static showTop({ rank0, rank1, rank2 }: Record<'rank0' | 'rank1' | 'rank2', DamageCell>, top: readonly RankEntry[]): void {
    for (const [i, cell] of [rank0, rank1, rank2].entries()) cell.dataSource = top[i]
  }

  protected override fill({ owner, value }: RankEntry): void {
    this.set('labName', { text: owner.profile.name })
    this.set('labTier', { text: `[${StrUtil.num2Str(value)}伤害]` })
  }

  protected override clear(): void {
    this.set('labName', { text: '虚位以待' })
    this.set('labTier', { text: '' })
  }
}
