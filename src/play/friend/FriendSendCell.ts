/*
 * Shows the applicant of a friend request in a row, whose two buttons make the same friendMan call
 * with his id, false to refuse and true to accept.
 */
import type { FriendApply } from '../../protocol'
import { Managers } from '../Managers'
import { PersonCell } from './PersonCell'

/** Somebody who asks to become a friend. */
export class FriendSendCell extends PersonCell<FriendApply> {
  protected readonly buttons = {
    btnRefuse: ({ applicant }: FriendApply) => Managers.friendMan.handleSender(applicant._idHex, false),
    btnAccept: ({ applicant }: FriendApply) => Managers.friendMan.handleSender(applicant._idHex, true),
  }

  protected override fill({ applicant }: FriendApply): void {
    this.showPerson(applicant)
  }
}
