import type { List } from '../../engine'
import { ItemUtil } from '../../frame/util/ItemUtil'
import type { Tier } from '../../protocol/tables/tier'
import { BaseCell } from '../common/BaseCell'
import type { RankIndexCell } from '../rank/RankIndexCell'

const MEDALS = 3

/** Places and their prizes: a medal each for the first three, the range for all others. A layout may have a rank index instead. */
export class TierCell extends BaseCell<Tier> {
  protected override fill({ start, end, prize }: Tier): void {
    const hasMedal = start <= MEDALS,
      medal = { visible: hasMedal, skin: hasMedal ? `img/baseUI/Medal_${start}.png` : '' },
      range = { visible: !hasMedal, text: !end ? `${start}名以后` : start === end ? `${start}` : `${start}-${end}` },
      rankIndex = this.part<RankIndexCell>('rankIndex')
    if (rankIndex) rankIndex.dataSource = start
    // layouts know the parts by one name or by the other
    for (const name of ['imgRank', 'tag']) this.set(name, medal)
    for (const name of ['labRank', 'num']) this.set(name, range)
    const prizes = this.part<List>('listRwd') ?? this.part<List>('prizeList')!
    prizes.array = ItemUtil.splitStr2Arr(prize)
  }
}
