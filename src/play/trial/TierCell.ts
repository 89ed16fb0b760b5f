import type { List } from '../../engine'
import { ItemUtil } from '../../frame/util/ItemUtil'
import { BaseCell } from '../common/BaseCell'
import type { RankIndexCell } from '../rank/RankIndexCell'

/** What places of a ranking bring: those from one to another. */
export interface Tier {
  from: number
  to: number
  rwd: string
}

const MEDALS = 3

/** Places and their rewards: a medal each for the first three, the range for all others. A layout may have a rank index instead. */
export class TierCell extends BaseCell<Tier> {
  protected override fill({ from, to, rwd }: Tier): void {
    const hasMedal = from <= MEDALS,
      rankIndex = this.part<RankIndexCell>('rankIndex')
    if (rankIndex) rankIndex.dataSource = from
    this.set('imgRank', { visible: hasMedal, skin: hasMedal ? `img/baseUI/Medal_${from}.png` : '' })
    this.set('labRank', { visible: !hasMedal, text: from === to ? `${from}` : `${from}-${to}` })
    this.part<List>('listRwd')!.array = ItemUtil.splitStr2Arr(rwd)
  }
}
