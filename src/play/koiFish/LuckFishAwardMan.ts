/*
 * Shows the rewards of the koi prizes in four lists, read from the prize table at each fill.
 */
import { single } from '../../frame/single'
import { ItemUtil } from '../../frame/util/ItemUtil'
import { EventPopMan } from '../activity/EventPopMan'
import { Managers } from '../Managers'
import { rowsOf } from '../offer/rows'

/** What each prize of the koi draw is. */
export class LuckFishAwardMan extends EventPopMan<'LuckFishAward'> {
  static readonly getIns = single(() => new LuckFishAwardMan('LuckFishAward'))

  protected override get event() {
    return Managers.koiFishMan
  }

  protected override fill() {
    const { firstPrizeList, secondPrizeList, thridPrizeList, fishPrizeList } = this._ui,
      prizes = rowsOf('KOI_FISH_PRIZE')
    // Lists and rows are paired by position, so their order must match. The table needs at least
    // four rows: a missing one would throw at rwd.
    for (const [i, list] of [firstPrizeList, secondPrizeList, thridPrizeList, fishPrizeList].entries())
      list.array = ItemUtil.splitStr2Arr(prizes[i].rwd)
  }
}
