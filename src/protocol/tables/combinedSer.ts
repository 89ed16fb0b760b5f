import { table } from './table'

/** Events after servers were joined. */
export const combinedSer = {
  COM_SER_TARGET: table('合服目标'),
  COM_SER_REPAY: table('合服回馈'),
  COM_SER_TASK: table('合服任务'),
  COM_SER_SHOP: table('合服商城'),
  COM_SER_SIGN: table('合服签到'),
}
