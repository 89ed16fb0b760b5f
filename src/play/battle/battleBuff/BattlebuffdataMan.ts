import { BaseMan } from '../../../frame/BaseMan'
import { groupsOf } from './groups'

/** All buffs of one hero of a fight, with what they do and how long they last. */
export class BattlebuffdataMan extends BaseMan<'Battlebuffdata'> {
  private static _ins?: BattlebuffdataMan
  private pid = 0
  protected override taps = () => ({})

  static getIns(): BattlebuffdataMan {
    return (BattlebuffdataMan._ins ??= new BattlebuffdataMan('Battlebuffdata'))
  }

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

  protected override initUI() {
    this.setLayer(1, 1, 1, 1)
  }
}
