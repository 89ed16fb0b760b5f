import { clock } from '../../engine'
import { LogicModule } from '../../frame/LogicModule'
import { Managers } from '../Managers'

/** Somebody who has cleared some levels and swept two. */
export const DailyFB = () => {
  LogicModule.sendMsg('99999.4', { id: 'floors', params: ['4004', '1'] })
  clock.once(300, Managers.dailyFBMan, Managers.dailyFBMan.openTabUi, [3])
}
