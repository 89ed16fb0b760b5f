import { clock } from '../../engine'
import { LogicModule } from '../../frame/LogicModule'
import { GMMsg } from '../../protocol'
import { Managers } from '../Managers'

/** Only for players of a higher VIP level, which the server has to grant first. */
export const Svip = () => {
  LogicModule.sendMsg(GMMsg.EXECUTE_REQ, { id: 'vip', params: ['6'] })
  clock.once(300, Managers.svipMan, Managers.svipMan.openUI)
}
