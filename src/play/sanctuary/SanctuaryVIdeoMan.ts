/*
 * Asks the server for records each time the popup has opened and hands the list in the reply to
 * showClears, together with this popup's layout.
 */
import { type Hears, PopupMan } from '../../frame/PopupMan'
import { single } from '../../frame/single'
import { SanctuaryMsg } from '../../protocol'
import { FuncId } from '../../protocol/FuncId'
import { showClears } from '../video/showClears'

/** How others have cleared the stage that the player is at. */
export class SanctuaryVIdeoMan extends PopupMan<'SanctuaryVIdeo'> {
  static readonly getIns = single(() => new SanctuaryVIdeoMan('SanctuaryVIdeo'))
  protected override taps = () => ({})

  protected override hears(): Hears {
    // A reply that arrives after closing is dropped by the isOpen check.
    return { [SanctuaryMsg.SANCTUARY_VIDEO_REC]: ({ list }) => this.isOpen && showClears(this._ui, list, '通关战力：', FuncId.SAINT) }
  }

  protected override afterOpen() {
    // Emptied before asking, so that entries of an earlier opening don't stand there meanwhile.
    this._ui.towerList.array = []
    this._ui.noAnythingBox.visible = false
    this.sendMsg(SanctuaryMsg.SANCTUARY_VIDEO_REQ)
  }
}
