import { TimeUtil } from '../../frame/util/TimeUtil'
import type { RankEntry } from '../../protocol'
import { RankCell } from '../rank/RankCell'

/** Who has climbed how high, and when. */
export class TowerRankCell extends RankCell {
  protected override fill(entry: RankEntry): void {
    super.fill(entry)
    this.set('level', { text: `${entry.value}` })
    this.set('time', { text: timeOf(entry) })
  }
}

/** When somebody cleared his highest floor. */
export const timeOf = ({ time }: RankEntry) => (time ? TimeUtil.getTimeStmapStr(time, '[MM]-[DD] [hh]:[mm]') : '')
