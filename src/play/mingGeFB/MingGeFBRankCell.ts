/*
 * Fills a ranking line as the base cell does, then writes the entry's value as text.
 */
import type { RankEntry } from '../../protocol'
import { RankCell } from '../rank/RankCell'

/** A player and his stars. */
export class MingGeFBRankCell extends RankCell {
  protected override fill(entry: RankEntry): void {
    super.fill(entry)
    this.set('labValue', { text: `${entry.value}` })
  }
}
