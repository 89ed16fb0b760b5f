import type { ChatRecord, ChatSender } from '../../protocol'

const PROVINCE = 12,
  CROSS = 20,
  ZONE = 2,
  GUILD = 1,
  PRIVATE = 3,
  SYSTEM = 99

export interface Conversation {
  partner: ChatSender
  list: ChatRecord[]
}

/** Where players talk, by the number that messages name, and what was said there. */
export const ChatChannel = {
  TPYE_GUILD: GUILD,
  /** Everybody on the server. */
  TPYE_ZONE: ZONE,
  TPYE_PRIVATE: PRIVATE,
  TPYE_CITY: 11,
  TPYE_PROVINCE: PROVINCE,
  TPYE_CROSS: CROSS,
  TPYE_SYSTEM: SYSTEM,
  /** In the order of the tabs. */
  TYPES: [PROVINCE, CROSS, ZONE, GUILD, PRIVATE, SYSTEM],
  /** Before a channel or a partner's id, where the player's note book keeps until when it was read. */
  NOTEPRE: 'chat',

  allChatData: {} as Record<number, ChatRecord[]>,
  /** By the partner's id, the last one to write first. */
  privateChatData: new Map<string, Conversation>(),
}
