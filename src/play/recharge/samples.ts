import { clock } from '../../engine'
import { LogicModule } from '../../frame/LogicModule'
import { Managers } from '../Managers'
import { GMMsg } from '../../protocol'

/** Only for players of a higher VIP level, which the server has to grant first. */
export const Svip = () => {
  LogicModule.sendMsg(GMMsg.EXECUTE_REQ, { id: 'vip', params: ['6'] })
  clock.once(300, Managers.svipMan, Managers.svipMan.openUI)
}
