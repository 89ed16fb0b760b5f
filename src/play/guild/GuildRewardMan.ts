/*
 * Lists the rows of the activity table, filled anew at each opening; a missing table gives an
 * empty list, and there is nothing to tap.
 */
import { single } from '../../frame/single'
import { TplMan } from '../../frame/tpl/TplMan'
import { TplName } from '../../protocol/tables'
import { GuildPopMan } from './GuildPopMan'

/** The prizes of all activity levels. */
export class GuildRewardMan extends GuildPopMan<'GuildReward'> {
  static readonly getIns = single(() => new GuildRewardMan('GuildReward'))
  protected override taps = () => ({})

  protected override afterOpen() {
    this._ui.prizeList.array = TplMan.getTplInfo(TplName.GUILD_ACTIVE) ?? []
  }
}
