/*
 * Lists the prizes by place and marks the player's own, which needs an answer from the server.
 */
import { PopupMan } from '../../../frame/PopupMan'
import { single } from '../../../frame/single'
import { TplMan } from '../../../frame/tpl/TplMan'
import { ZoneBossMsg } from '../../../protocol'
import { TplName } from '../../../protocol/tables'
import { Managers } from '../../Managers'
import { showOwnPrize } from '../../trial/showOwnPrize'

/** What places in the ranking of damage bring, the player's own too. */
export class ZoneBossRewardMan extends PopupMan<'ZoneBossReward'> {
  static readonly getIns = single(() => new ZoneBossRewardMan('ZoneBossReward'))
  protected override taps = () => ({})

  protected override afterOpen() {
    const rows = TplMan.getTplInfo(TplName.QUANFU_BOSS_RANK_RWD) ?? []
    this._ui.prizeList.array = rows
    // Drawn with place 0 first, so the popup is filled before the answer comes.
    showOwnPrize(this._ui, rows, 0, '')
    // `myRank` counts from 0, so 0 becomes place 1. Only that is used, hence the limit of 1.
    Managers.rankMan.ask(ZoneBossMsg.BOSS_HURT_RANK_REQ, { limit: 1 }, ({ myRank }) => showOwnPrize(this._ui, rows, myRank + 1))
  }
}
