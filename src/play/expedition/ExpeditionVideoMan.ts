import { PopupMan, type Hears } from '../../frame/PopupMan'
import { single } from '../../frame/single'
import { ExpeditionMsg, type VideoEntry } from '../../protocol'

/** How a level of the expedition was fought, by the player and by others. */
export class ExpeditionVideoMan extends PopupMan<'ExpeditionVideo'> {
  static readonly getIns = single(() => new ExpeditionVideoMan('ExpeditionVideo'))
  protected override taps = () => ({})
  private combat = 0
  /** Nothing until the server has told them. */
  private records?: VideoEntry[]

  show(level: number): void {
    this.combat = level
    this.records = undefined
    this.openUI()
  }

  protected override afterOpen() {
    this.sendMsg(ExpeditionMsg.GET_VIDEO_REQ, { combatNum: this.combat })
  }

  override draw() {
    this._ui.recordList.array = this.records ?? []
    this._ui.noAnythingBox.visible = this.records?.length === 0
  }

  protected override hears(): Hears {
    return { [ExpeditionMsg.GET_VIDEO_REC]: ({ combatNum = this.combat, list }) => combatNum === this.combat && (this.records = list) }
  }
}
