/*
 * Draws one gift with its giver and two buttons, which pass the taps on to FriendMan.
 */
import type { FriendGift } from '../../protocol'
import { Managers } from '../Managers'
import { FriendStore } from './FriendStore'
import { PersonCell } from './PersonCell'

/** Points of a friend, to be taken and given back. */
export class FriendGiftCell extends PersonCell<FriendGift & { hasSend: boolean }> {
  protected readonly buttons = {
    // Taking names the gift by its own id, while giving back names the friend behind it.
    btnGetShip: ({ _idHex }: FriendGift) => Managers.friendMan.getShipFromFriend(_idHex),
    btnGift: ({ it }: FriendGift) => Managers.friendMan.sendShipToFriend(it._idHex),
  }

  protected override fill({ it, hasSend }: FriendGift & { hasSend: boolean }): void {
    this.showPerson(it)
    this.set('btnGetShip', { disabled: hasSend })
    // Somebody who is no longer a friend can still be on the list with his gift, but gets nothing
    // back.
    this.set('btnGift', { disabled: FriendStore.sent.has(it._idHex) || !FriendStore.isMyFriend(it._idHex) })
  }
}
