import type { MasterEntry } from '../../protocol'
import { BaseCell } from '../common/BaseCell'

/** A role on the server above it. */
export class LoginRoleCell extends BaseCell<MasterEntry> {
  protected override fill({ masterName, masterLevel }: MasterEntry): void {
    this.set('labName', { text: masterName })
    this.set('labLv', { text: `${masterLevel}级` })
  }
}
