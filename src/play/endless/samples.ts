import { LogicModule } from '../../frame/LogicModule'
import { FuncId } from '../../protocol/FuncId'
import { Managers } from '../Managers'
import { EndlessAidMan } from './EndlessAidMan'
import { EndlessData } from './EndlessData'
import { EndlessFirstRwdMan } from './EndlessFirstRwdMan'
import { EndlessPositionMan } from './EndlessPositionMan'
import { EndlessRankMan } from './EndlessRankMan'
import { EndlessRewardMan } from './EndlessRewardMan'

export function Endless() {
  LogicModule.exeMsg('2.100', { level: 50, exp: 0 })
  Managers.endlessMan.openUI()
}
export const EndlessFirstRwd = () => EndlessFirstRwdMan.getIns().openUI()
export const EndlessReward = () => EndlessRewardMan.getIns().openUI()
export const EndlessPosition = () => EndlessPositionMan.getIns().show(FuncId.ENDLESS)
export function EndlessBuff() {
  Endless()
  LogicModule.sendMsg('14.3')
}
/** A stage that is being fought. */
export function EndlessRun() {
  EndlessBuff()
  setTimeout(() => {
    const { stage, options } = EndlessData.run!
    if (options) LogicModule.sendMsg('14.7', { stage, buff: options[0] })
  }, 300)
}
export const EndlessAid = () => EndlessAidMan.getIns().openUI()
export const EndlessRank = () => EndlessRankMan.getIns().openUI()
