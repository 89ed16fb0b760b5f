import { single } from '../../frame/single'
import { FuncId } from '../../protocol/FuncId'
import { PositionPanelMan } from '../position/PositionPanelMan'
import { showChallenges } from './challenges'

/** The line-up for a mission, above what that asks for. */
export class DestinyBZMan extends PositionPanelMan<'DestinyBZ'> {
  static readonly getIns = single(() => new DestinyBZMan('DestinyBZ'))
  private mission = 0

  /** @param handler begins the fight, once, when the line-up has been sent */
  showMission(missionId: number, handler: () => void): void {
    this.mission = missionId
    this.show(FuncId.MING_GE_FB, handler)
  }

  protected override freshBottom() {
    super.freshBottom()
    this.panel.labNeed.visible = false
    showChallenges(this._ui, this.mission)
  }
}
