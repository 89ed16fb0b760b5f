/*
 * Shows one of two lists of fights, the player's own on the first tab and the others' on the
 * second. Each opening starts on the first tab and asks for the records, which draw reads from
 * SkyBattleStore.
 */
import { PopupMan, type Taps } from '../../../frame/PopupMan'
import { Screens } from '../../../frame/Screens'
import { single } from '../../../frame/single'
import { SkyBattleMsg } from '../../../protocol'
import { SkyBattleStore } from './SkyBattleStore'

/** The player's fights on the ladder, and those of the best, to be watched again. */
export class SkyBattle2Man extends PopupMan<'SkyBattle2'> {
  static readonly getIns = single(() => new SkyBattle2Man('SkyBattle2'))

  protected override taps(): Taps<'SkyBattle2'> {
    return {}
  }

  protected override initUI() {
    this._ui.typeTab.selectHandler = () => {
      // The scroll position belonged to the other list.
      this._ui.recordList.scrollTo(0)
      Screens.drawLater(this)
    }
  }

  protected override afterOpen() {
    this._ui.typeTab.selectedIndex = 0
    this.sendMsg(SkyBattleMsg.RECORD_REQ)
  }

  override draw() {
    const { typeTab, recordList, noAnythingBox } = this._ui,
      { myRecordData, allRecordData } = SkyBattleStore,
      records = typeTab.selectedIndex ? allRecordData : myRecordData
    recordList.array = records ?? []
    // Until there are records to read, the list is empty without a notice; only a list known to be
    // empty shows it.
    noAnythingBox.visible = records?.length === 0
  }
}
