import { table } from './table'

/** Chat and mail. */
export const social = {
  CHAT_LEVEL: table('聊天频道等级'),
  MAIL: table('邮件'),
}
