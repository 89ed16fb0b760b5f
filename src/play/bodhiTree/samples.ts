import { LogicModule } from '../../frame/LogicModule'
import { TimeUtil } from '../../frame/util/TimeUtil'
import { BodhiTreeMsg } from '../../protocol'
import { Managers } from '../Managers'

/** A tall tree with all its fruit ripe, and nothing free. */
export const BodhiTreeRipe = () => {
  const later = TimeUtil.getTimeStamp() + 4 * TimeUtil.ONEHOURMILLISECONDS
  LogicModule.exeMsg(BodhiTreeMsg.DATA_REC, { data: { level: 17, grow: 300, ripeTime: 0, waterTime: later, fertilizeTime: later } })
  Managers.bodhiTreeMan.openUI()
}
