/*
 * Shows one friend in a row and hands its taps to the managers, with his id, his server code or
 * the whole entry.
 */
import type { Friend } from '../../protocol'
import { Managers } from '../Managers'
import { FriendStore } from './FriendStore'
import { PersonCell } from './PersonCell'

/** A friend: he can be given points, talked to, fought, or removed. */
export class MyFriendCell extends PersonCell<Friend> {
  protected readonly buttons = {
    btnSend: ({ it }: Friend) => Managers.friendMan.sendShipToFriend(it._idHex),
    btnChat: ({ it }: Friend) => Managers.friendMan.clickToChat(it._idHex, it.srv.code),
    btnLearnFrom: ({ it }: Friend) => Managers.learnFromMan.fightTo(it._idHex, it.srv.code),
    btnDelFriend: (friend: Friend) => Managers.friendMan.remFriend(friend),
  }

  protected override fill({ it }: Friend): void {
    const { isDeleting } = Managers.friendMan
    this.showPerson(it)
    this.set('btnSend', { disabled: FriendStore.sent.has(it._idHex) })
    // Fighting and removing take turns: isDeleting is read at each fill, so a row shows a change
    // of mode only once it is filled again.
    this.set('btnLearnFrom', { visible: !isDeleting })
    this.set('btnDelFriend', { visible: isDeleting })
  }
}
