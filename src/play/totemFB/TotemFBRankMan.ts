/*
 * Supplies the shared ranking screen with the reward tiers, the request for the top 100 places and
 * the player's own figure. The reply goes straight to the callback, and nothing is stored here.
 */
import { single } from '../../frame/single'
import { TplMan } from '../../frame/tpl/TplMan'
import { type RankEntry, RankMsg, type RankReply } from '../../protocol'
import { TplName } from '../../protocol/tables'
import { Managers } from '../Managers'
import { RankTiersMan } from '../trial/RankTiersMan'
import { TotemFBData } from './TotemFBData'

const PLACES = 100

/** Who has cleared most levels of the totem trial in all, and what that brings every Monday. */
export class TotemFBRankMan extends RankTiersMan<'TotemFBRank'> {
  static readonly getIns = single(() => new TotemFBRankMan('TotemFBRank'))

  protected override get tiers() {
    return TplMan.getTplInfo(TplName.TOTEM_FB_RANK_RWD) ?? []
  }

  protected override initUI() {
    super.initUI()
    this.setLayer(0)
  }

  protected override ask(done: (reply: RankReply) => void) {
    Managers.rankMan.ask(RankMsg.TOTEM_FB_REQ, { limit: PLACES }, done)
  }

  protected override showOwn(my?: RankEntry) {
    // Without an entry of their own, players see the local sum: 3 levels in one sanctuary and 2 in
    // another show 5.
    this._ui.myNum.text = my?.value ?? TotemFBData.total
  }
}
