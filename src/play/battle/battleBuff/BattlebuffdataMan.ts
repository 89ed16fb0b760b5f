import { PopupMan } from '../../../frame/PopupMan'
import { single } from '../../../frame/single'
import { groupsOf } from './groups'

/** All buffs of one hero of a fight, with what they do and how long they last. */
export class BattlebuffdataMan extends PopupMan<'Battlebuffdata'> {
  static readonly getIns = single(() => new BattlebuffdataMan('Battlebuffdata'))
  private pid = 0
  protected override taps = () => ({})

  show(pid: number): void {
    this.pid = pid
    this.openUI()
  }

  override draw() {
    if (!this.isOpen) return
    const groups = groupsOf(this.pid)
    this._ui.listBuff.array = groups
    this._ui.noAnythingBox.visible = !groups.length
  }
}
