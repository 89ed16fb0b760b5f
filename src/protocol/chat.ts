export const ChatMsg = {
  CHAT_DATA_REC: '666.1',
  CHAT_TIME_REC: '666.2',
  CHAT_MSG_SEND: '666.11',
  CHAT_MSG_REC: '666.12',
  CHAT_PRIVATEMSG_SEND: '666.13',
  CHAT_PRIVATEMSG_REC: '666.14',
  CHAT_PRIVATEDEL_ASK: '666.15',
  CHAT_CHANNELLIST_ASK: '666.17',
  CHAT_CHANNELLIST_REC: '666.18',
} as const satisfies Record<string, keyof ChatBodies>

/** A player as those see him who read what he says. */
export interface ChatSender {
  id: string
  name: string
  /** Missing where no card can be shown. */
  srvCode?: string
  srvIndex: number
  city: number
  headIcon: number
  headFrame?: number
  level: number
}

export interface ChatRecord {
  channel: number
  /** In ms of server time. */
  time: number
  sender: ChatSender
  /** May hold links. */
  content: string
}

export interface ChatBodies {
  /** The last messages of each channel and of each private conversation. */
  '666.1': { channels: Record<number, ChatRecord[]>; privates: { partner: ChatSender; list: ChatRecord[] }[] }
  '666.11': { channel: number; content: string }
  '666.12': { msg: ChatRecord }
  '666.13': { idHex: string; srvCode: string; content: string }
  /** The player's own words come back in the same way. */
  '666.14': { partner: ChatSender; msg: ChatRecord }
  '666.15': { idHex: string }

  /** So far neither side has a use for these. */
  '666.2': undefined
  '666.17': undefined
  '666.18': undefined
}
