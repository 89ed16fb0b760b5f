import type { ScreenView, Taps } from '../../../frame/BaseMan'
import { PopupMan } from '../../../frame/PopupMan'
import { single } from '../../../frame/single'
import { fillChests } from '../../common/ChestCell'
import { Managers } from '../../Managers'

type Screen = 'EliteCallRwd' | 'LimitEliteCallRwd'

/** What so many calls pay. */
class CallRwdMan<S extends Screen> extends PopupMan<S> {
  constructor(
    uiClass: S,
    private readonly event: 'eliteCallMan' | 'limitEliteCallMan',
  ) {
    super(uiClass)
  }

  showDetail(): void {
    this.openUI()
  }

  protected override taps = () => ({}) as Taps<S>

  override draw() {
    const call = Managers[this.event],
      times = call.getCurCallTime(),
      ui = this._ui as unknown as ScreenView<'EliteCallRwd'>
    if (!call.actOpen) return this.closeUI()
    ui.callTimeLab.text = `${times}`
    fillChests(ui.timesPro, [ui.prizeBox0, ui.prizeBox1, ui.prizeBox2, ui.prizeBox3, ui.prizeBox4], call.milestones, times)
  }
}

export class EliteCallRwdMan extends CallRwdMan<'EliteCallRwd'> {
  static readonly getIns = single(() => new EliteCallRwdMan('EliteCallRwd', 'eliteCallMan'))
}
export class LimitEliteCallRwdMan extends CallRwdMan<'LimitEliteCallRwd'> {
  static readonly getIns = single(() => new LimitEliteCallRwdMan('LimitEliteCallRwd', 'limitEliteCallMan'))
}
