import type { Mail } from '../../protocol'
import { BaseCell } from '../common/BaseCell'
import { MailStore } from './MailStore'

/** A letter in the list; one that was read lies open under a veil. */
export class MailCell extends BaseCell<Mail> {
  protected override fill(mail: Mail): void {
    const { read } = mail
    this.set('imgRead', { visible: read })
    this.set('imgBg', { visible: read })
    this.set('imgUnread', { visible: !read })
    this.set('labState', { visible: !read })
    this.set('labTitle', { text: MailStore.contentOf(mail).title })
    this.set('labTime', { text: MailStore.ageOf(mail) })
  }
}
