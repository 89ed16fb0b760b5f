import type { PlayerSummary } from '../../protocol'
import { Managers } from '../Managers'
import { PersonCell } from './PersonCell'

/** Somebody of whom the player wants to hear nothing. */
export class FriendBlackCell extends PersonCell<PlayerSummary> {
  protected readonly buttons = { btnRem: ({ _idHex }: PlayerSummary) => Managers.friendMan.remBlackFriend(_idHex) }

  protected override fill(player: PlayerSummary): void {
    this.showPerson(player)
  }
}
