/*
 * Asks the server for the records of an activity each time it opens, and lists them when the
 * answer comes.
 */
import { PopupMan, type Hears } from '../../frame/PopupMan'
import { single } from '../../frame/single'
import { ReckLessTaskMsg } from '../../protocol'
import { showClears } from '../video/showClears'

/** How others have cleared the stage that the player is at. */
export class ReckLessVIdeoMan extends PopupMan<'ReckLessVIdeo'> {
  static readonly getIns = single(() => new ReckLessVIdeoMan('ReckLessVIdeo'))
  private activeId = 0
  protected override taps = () => ({})

  show(activeId: number): void {
    this.activeId = activeId
    this.openUI()
  }

  protected override hears(): Hears {
    return {
      [ReckLessTaskMsg.RECKLESSTASK_VIDEO_REC]: ({ activeId, list }) => {
        // An answer can come after the popup was closed or was opened for the other activity; it
        // is dropped then.
        if (!this.isOpen || activeId !== this.activeId) return
        showClears(this._ui, list, '通关战力:')
      },
    }
  }

  protected override afterOpen() {
    // Emptied before asking, so that records of an earlier opening don't stand there during the
    // wait.
    this._ui.towerList.array = []
    this._ui.noAnythingBox.visible = false
    this.sendMsg(ReckLessTaskMsg.RECKLESSTASK_VIDEO_REQ, { activeId: this.activeId })
  }
}
