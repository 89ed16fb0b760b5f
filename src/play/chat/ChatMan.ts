import { LaterMan } from '../LaterMan'
import type { ChatChannel } from './ChatChannel'

/** What players say to each other. */
export class ChatMan extends LaterMan {
  /** Says something that may hold links. False where that can't be, which the player has been told. */
  chatToServer(_channel: ChatChannel, _text: string): boolean {
    this.openUI()
    return false
  }
}
