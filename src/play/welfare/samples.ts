/*
 * Opens welfare windows on demand: one directly, and a weekend shop fed with a made-up server
 * message first, so it has goods and an end time before it shows.
 */
import { LogicModule } from '../../frame/LogicModule'
import { TimeUtil } from '../../frame/util/TimeUtil'
import { RechargeMsg } from '../../protocol'
import { Managers } from '../Managers'
import { rowsOf } from '../offer/rows'
import { GoldMan } from './GoldMan'

export const Gold = () => GoldMan.getIns().openUI()
/** As on a weekend. */
export function WelZhoumo() {
  // Purchase counts run through 0, 1 and 2 by id: row 4 counts as bought once, row 6 as not
  // bought.
  const items = rowsOf('WEEK_END_MALL').map(({ id }) => ({ tid: id, purchaseNum: id % 3 }))
  LogicModule.exeMsg(RechargeMsg.WEL_WEEK_END_WALL_REC, { items, end: TimeUtil.getDayEndTimeStamp(TimeUtil.getTimeStamp()) })
  Managers.welWeekEndMallman.openUI()
}
