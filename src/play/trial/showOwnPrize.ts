import type { ViewOf } from '../../frame/BaseMan'
import { ItemUtil } from '../../frame/util/ItemUtil'
import { type Tier, tierAt } from '../../protocol/tables/tier'
import type { prizePanel } from '../../ui/pieces'

type Panel = Pick<ViewOf<ReturnType<typeof prizePanel>>, 'prizeMyRank' | 'prizeMyList'>

/** Shows in a `prizePanel` what the player's place brings, counted from 1; 0 or less is `none`: empty while nobody knows it. */
export function showOwnPrize({ prizeMyRank, prizeMyList }: Panel, rows: readonly Tier[], place: number, none = '未上榜'): void {
  prizeMyRank.text = place > 0 ? `${place}` : none
  prizeMyList.array = ItemUtil.splitStr2Arr(tierAt(rows, place)?.prize ?? '')
}
