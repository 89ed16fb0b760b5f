/*
 * Shows how many calls were made and which milestones they have reached, for both kinds of call.
 * One class draws both popups, taking the count and the milestones from the manager of its call.
 * The two subclasses just name the screen and that manager.
 */
import type { ScreenView } from '../../../frame/BaseMan'
import { single } from '../../../frame/single'
import { fillChests } from '../../common/ChestCell'
import { Managers } from '../../Managers'
import { EventPopMan } from '../EventPopMan'

type Screen = 'EliteCallRwd' | 'LimitEliteCallRwd'

/** What so many calls pay. */
class CallRwdMan<S extends Screen> extends EventPopMan<S> {
  constructor(
    uiClass: S,
    private readonly call: 'eliteCallMan' | 'limitEliteCallMan',
  ) {
    super(uiClass)
  }

  showDetail(): void {
    this.openUI()
  }

  /**
   * Looked up at each access, so the popup holds no manager of its own.
   */
  protected override get event() {
    return Managers[this.call]
  }

  protected override fill() {
    // The limited screen is read through the type of the other, so it must have the same label,
    // bar and five boxes.
    const { event } = this,
      times = event.getCurCallTime(),
      ui = this._ui as unknown as ScreenView<'EliteCallRwd'>
    ui.callTimeLab.text = `${times}`
    fillChests(ui.timesPro, [ui.prizeBox0, ui.prizeBox1, ui.prizeBox2, ui.prizeBox3, ui.prizeBox4], event.milestones, times)
  }
}

export class EliteCallRwdMan extends CallRwdMan<'EliteCallRwd'> {
  static readonly getIns = single(() => new EliteCallRwdMan('EliteCallRwd', 'eliteCallMan'))
}
export class LimitEliteCallRwdMan extends CallRwdMan<'LimitEliteCallRwd'> {
  static readonly getIns = single(() => new LimitEliteCallRwdMan('LimitEliteCallRwd', 'limitEliteCallMan'))
}
