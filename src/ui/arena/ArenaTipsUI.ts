/*
 * Hands the shared rules window its three captions, in order.
 */
import { rules } from '../pieces'

export const ArenaTipsUI = rules(['规则详情', '玩法详情', '奖励详情'])
