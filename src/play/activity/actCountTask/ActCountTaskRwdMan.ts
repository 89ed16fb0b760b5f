/*
 * Lists the prizes for each place of a contest and marks the player's own. The table fills the
 * list at once, while his place has to be asked for and is added when the reply comes.
 */
import { PopupMan, type Taps } from '../../../frame/PopupMan'
import { single } from '../../../frame/single'
import { RankMsg } from '../../../protocol'
import type { Row } from '../../../protocol/tables'
import { Managers } from '../../Managers'
import { rowsOf } from '../../offer/rows'
import { showOwnPrize } from '../../trial/showOwnPrize'

/** What each place of a contest brings. */
export class ActCountTaskRwdMan extends PopupMan<'ActCountTaskRwd'> {
  static readonly getIns = single(() => new ActCountTaskRwdMan('ActCountTaskRwd'))
  private tiers: Row<'ACT_TASK_RANK'>[] = []

  show(funcId: number): void {
    this.tiers = rowsOf('ACT_TASK_RANK').filter(row => row.funcId === funcId)
    this.openUI()
    this._ui.prizeList.array = this.tiers
    // `filter` makes a new array for each `show`, so comparing this one with the field tells
    // whether the reply still belongs to what is on screen.
    const { tiers } = this
    showOwnPrize(this._ui, tiers, 0, '')
    // One entry is enough, since only `myRank` is read. It counts from 0: a rank of 0 is handed on
    // as place 1.
    Managers.rankMan.ask(RankMsg.ACT_COUNT_TASK_REQ, { funcId, limit: 1 }, ({ myRank }) => {
      // somebody may look at another contest by now
      if (tiers === this.tiers) showOwnPrize(this._ui, tiers, myRank + 1)
    })
  }

  protected override taps = (): Taps<'ActCountTaskRwd'> => ({})
}
