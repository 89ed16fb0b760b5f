/*
 * Shows a folder in the list of servers by its name alone.
 */
import { BaseCell } from '../common/BaseCell'
import type { ServerFolder } from './servers'

export class LoginFolderCell extends BaseCell<ServerFolder> {
  protected override fill({ name }: ServerFolder): void {
    this.set('labName', { text: name })
  }
}
