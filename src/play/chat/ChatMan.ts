import { LaterMan } from '../LaterMan'
import { Managers } from '../Managers'

/** What players say to each other. */
export class ChatMan extends LaterMan {
  /** Posts a text, which may hold links, to a channel. False, and the reason on the screen, where the player may not speak there now. */
  chatToServer(_channel: number, _text: string): boolean {
    this.openUI()
    return false
  }

  /** Opens the conversation with somebody. */
  privateChat(_idHex: string, _srvCode: string): void {
    this.openUI()
  }

  /** Shows the fight that a link leads to. */
  playVideo({ replayIdHex }: { replayIdHex: string }): void {
    Managers.videoMan.getVideo(replayIdHex)
  }

  showHero(_record: { displayIdHex: string }): void {
    this.openUI()
  }
}
