/*
 * Adds the day's damage as text to what the common ranking row draws from the same entry.
 */
import { StrUtil } from '../../../frame/util/StrUtil'
import type { RankEntry } from '../../../protocol'
import { RankCell } from '../../rank/RankCell'

/** A player's damage of the day. */
export class ZoneBossRankCell extends RankCell {
  protected override fill(entry: RankEntry): void {
    super.fill(entry)
    this.set('damage', { text: StrUtil.num2Str(entry.value) })
  }
}
