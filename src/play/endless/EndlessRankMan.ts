/*
 * Fills the ranking of RankTiersMan for the endless trial: the reward tiers come from their table,
 * up to 100 entries from the rank manager, and the player's own line from EndlessData, where the
 * best stage counts as 0 until data have arrived.
 */
import { single } from '../../frame/single'
import { TplMan } from '../../frame/tpl/TplMan'
import { type RankEntry, RankMsg, type RankReply } from '../../protocol'
import { TplName } from '../../protocol/tables'
import { Managers } from '../Managers'
import { RankTiersMan } from '../trial/RankTiersMan'
import { EndlessData } from './EndlessData'

/** Who has come farthest in the endless trial, and what the places bring. */
export class EndlessRankMan extends RankTiersMan<'EndlessRank'> {
  static readonly getIns = single(() => new EndlessRankMan('EndlessRank'))
  protected override readonly tiers = TplMan.getTplInfo(TplName.ENDLESS_RANK_RWD)!

  protected override ask(done: (reply: RankReply<RankEntry>) => void) {
    Managers.rankMan.ask(RankMsg.ENDLESS_REQ, { limit: 100 }, done)
  }

  protected override showOwn() {
    this._ui.myLevel.text = `${EndlessData.data?.top ?? 0}`
  }
}
