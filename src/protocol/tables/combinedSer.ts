import { goods, tasks, thresholds } from './offer'
import { int, table, text } from './table'

/** Events after servers were joined. */
export const combinedSer = {
  COM_SER_TARGET: thresholds('合服目标'),
  /** What `rmb` yuan of a day bring. */
  COM_SER_REPAY: table('合服回馈', { rmb: int('rmb'), rwd: text('rwd') }),
  COM_SER_TASK: tasks('合服任务'),
  COM_SER_SHOP: goods('合服商城'),
  COM_SER_SIGN: table('合服签到', { day: int('day'), rwd: text('rwd') }),
}
