/*
 * Leaves its whole content to topShowBox: afterOpen tells the box by FuncId.SKYBATTLE what to
 * show, and draw has it refresh itself.
 */
import { PopupMan, type Taps } from '../../../frame/PopupMan'
import { single } from '../../../frame/single'
import { FuncId } from '../../../protocol/FuncId'

/** The hall of fame: the first three of the ladder. */
export class SkyBattle1Man extends PopupMan<'SkyBattle1'> {
  static readonly getIns = single(() => new SkyBattle1Man('SkyBattle1'))

  protected override taps(): Taps<'SkyBattle1'> {
    return {}
  }

  protected override afterOpen() {
    this._ui.topShowBox.showFuncId(FuncId.SKYBATTLE)
  }

  override draw() {
    this._ui.topShowBox.refresh()
  }
}
