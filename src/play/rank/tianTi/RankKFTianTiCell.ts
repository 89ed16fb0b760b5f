import type { RankEntry } from '../../../protocol'
import { RankKFCPCell } from '../cp/RankKFCPCell'

/** A player on the ladder, who brings his place along. */
export class RankKFTianTiCell extends RankKFCPCell<RankEntry & { myRank: number }> {
  protected override fill(entry: RankEntry & { myRank: number }): void {
    const { owner, myRank: index } = entry
    super.fill({ ...entry, index, value: owner.power })
    this.set('guildName', { text: owner.guildName || '暂无仙盟' })
  }
}
