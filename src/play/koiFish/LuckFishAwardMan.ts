import { PopupMan } from '../../frame/PopupMan'
import { single } from '../../frame/single'
import { ItemUtil } from '../../frame/util/ItemUtil'
import { rowsOf } from '../offer/rows'

/** What each prize of the koi draw is. */
export class LuckFishAwardMan extends PopupMan<'LuckFishAward'> {
  static readonly getIns = single(() => new LuckFishAwardMan('LuckFishAward'))
  protected override taps = () => ({})

  override draw() {
    const { firstPrizeList, secondPrizeList, thridPrizeList, fishPrizeList } = this._ui,
      prizes = rowsOf('KOI_FISH_PRIZE')
    for (const [i, list] of [firstPrizeList, secondPrizeList, thridPrizeList, fishPrizeList].entries())
      list.array = ItemUtil.splitStr2Arr(prizes[i].rwd)
  }
}
