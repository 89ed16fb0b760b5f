import { int, table, text } from './table'

/** Chat and mail. */
export const social = {
  CHAT_LEVEL: table('聊天频道等级'),
  /** What the server writes again and again. */
  MAIL: table('邮件', { id: int('ID'), title: text('标题'), text: text('内容') }),
}
