import { int, table, text } from './table'

/** Chat and mail. */
export const social = {
  /** Who may speak in a channel, and the seconds between two messages of his. */
  CHAT_LEVEL: table('聊天频道等级', { channel: int('频道'), level: int('等级'), seconds: int('间隔') }),
  /** What the server writes again and again. */
  MAIL: table('邮件', { id: int('ID'), title: text('标题'), text: text('内容') }),
}
