/*
 * Lists the rewards of the endless trial in three groups that are fixed by the tables and do not
 * depend on the player's progress.
 */
import { PopupMan, type Taps } from '../../frame/PopupMan'
import { single } from '../../frame/single'
import { TplMan } from '../../frame/tpl/TplMan'
import { ItemUtil } from '../../frame/util/ItemUtil'
import { TplName } from '../../protocol/tables'

/** Everything that the endless trial gives: for first victories, every day, and by the ranking. */
export class EndlessRewardMan extends PopupMan<'EndlessReward'> {
  static readonly getIns = single(() => new EndlessRewardMan('EndlessReward'))

  protected override initUI() {
    const { first, daily, rank } = this._ui
    // The order matters: the lists take rows 1, 2 and 3, and row 2 is the daily one that
    // EndlessMan shows too.
    for (const [i, list] of [first, daily, rank].entries())
      list.array = ItemUtil.splitStr2Arr(TplMan.getTplInfo(TplName.ENDLESS_RWD_SHOW, i + 1)?.rwd)
  }

  protected override taps(): Taps<'EndlessReward'> {
    return { sure: () => this.closeUI() }
  }
}
