/*
 * Hands three headings and three part names to the shared rules layout.
 */
import { rules } from '../pieces'

export const TotemFBRuleUI = rules(['图腾圣殿', '挑战次数', '排行榜'], ['panelCtn', 'title', 'html'])
