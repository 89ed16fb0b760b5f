import type { SkyBattleRecord } from '../../../protocol'
import { DuelCell } from '../../common/DuelCell'
import type { PlayerHead } from '../../friend/PlayerHead'

/** A fight on the ladder, with the places that both sides had before. */
export class SkyBattleRecordCell extends DuelCell<SkyBattleRecord> {
  protected override fill(record: SkyBattleRecord): void {
    super.fill(record)
    for (const [i, rank] of record.ranks.entries()) this.set(`rankLab${i}`, { text: rank > 0 ? `${rank}` : '未上榜' })
  }

  protected override nameOf({ zoneIndexName, name }: PlayerHead['playerData']): string {
    return zoneIndexName + name
  }
}
