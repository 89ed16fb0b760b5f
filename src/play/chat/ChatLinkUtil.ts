import { GameData } from '../../frame/GameData'

/** Links within what players say. */
export const ChatLinkUtil = {
  VIDEO: 1001,

  /** To a recorded fight; `text` is all that shows of it. */
  getFightChat(replayIdHex: string, text: string): string {
    const time = `${GameData.getIns().serverTime}`
    return `<link${JSON.stringify({ replayIdHex, type: ChatLinkUtil.VIDEO, time })} 2208 ${text}>`
  },
}
