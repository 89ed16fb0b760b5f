/*
 * Lists the rewards for stages cleared that the player has not taken, and claims them. The list
 * and the red dot both start from the same rows, so a taken reward leaves both.
 */
import { PopupMan } from '../../frame/PopupMan'
import { TplMan } from '../../frame/tpl/TplMan'
import { AdventureMsg } from '../../protocol'
import { type Row, TplName } from '../../protocol/tables'
import type { Quest } from '../common/QuestCell'
import { DotId } from '../redDot/DotId'
import { RedDotMan } from '../redDot/RedDotMan'
import { AdventureStore } from './AdventureStore'

/** Rewards for so many stages cleared; what was taken leaves the list. */
export class AdvTGRwdMan extends PopupMan<'AdvTGRwd'> {
  protected override taps = () => ({})

  constructor() {
    super('AdvTGRwd')
  }

  override draw() {
    const rows = this.rows.map(row => this.questOf(row))
    this._ui.listCell.array = rows
    this._ui.noAnythingBox.visible = !rows.length
  }

  /**
   * The dot lights as soon as one untaken row asks for no more than the stages cleared; with 10
   * cleared, a row for 10 counts and one for 20 does not.
   */
  protected override tell() {
    RedDotMan.setDot(
      DotId.ADV_TG_RWD,
      this,
      this.rows.some(({ num }) => num <= this.data.master.missionId),
    )
  }

  /** Those that were not taken yet. */
  private get rows(): Row<'ADV_TG_RWD'>[] {
    return (TplMan.getTplInfo(TplName.ADV_TG_RWD) ?? []).filter(({ id }) => !AdventureStore.info.tgRwds.includes(id))
  }

  private questOf({ id, num, rwd }: Row<'ADV_TG_RWD'>): Quest {
    const { missionId } = this.data.master,
      isReached = missionId >= num
    return {
      desc: `通关${num}关`,
      now: missionId,
      of: num,
      rewards: rwd,
      state: isReached ? 1 : 0,
      // A reached row asks for its reward; any other closes the popup, back to the stages.
      press: () => (isReached ? this.sendMsg(AdventureMsg.GET_TG_RWD_REQ, { id }) : this.closeUI()),
    }
  }
}
