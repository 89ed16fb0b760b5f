import { clock } from '../../engine'
import { LogicModule } from '../../frame/LogicModule'
import { Managers } from '../Managers'

/** Only for players of a higher VIP level, which the server has to grant first. */
export const Svip = () => {
  LogicModule.sendMsg('99999.4', { id: 'vip', params: ['6'] })
  clock.once(300, Managers.svipMan, Managers.svipMan.openUI)
}
