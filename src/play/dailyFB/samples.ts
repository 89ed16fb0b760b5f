import { clock } from '../../engine'
import { LogicModule } from '../../frame/LogicModule'
import { GMMsg } from '../../protocol'
import { Managers } from '../Managers'

/** Somebody who has cleared some levels and swept two. */
export const DailyFB = () => {
  LogicModule.sendMsg(GMMsg.EXECUTE_REQ, { id: 'floors', params: ['4004', '1'] })
  clock.once(300, Managers.dailyFBMan, Managers.dailyFBMan.openTabUi, [3])
}
