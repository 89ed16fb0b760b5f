/*
 * Opens each screen of the endless trial in a typical state. The functions build on one another:
 * the choice needs the trial's screen, and the fight needs the choice.
 */
import { LogicModule } from '../../frame/LogicModule'
import { FuncId } from '../../protocol/FuncId'
import { EndlessMsg, MasterMsg } from '../../protocol'
import { Managers } from '../Managers'
import { EndlessAidMan } from './EndlessAidMan'
import { EndlessData } from './EndlessData'
import { EndlessFirstRwdMan } from './EndlessFirstRwdMan'
import { EndlessPositionMan } from './EndlessPositionMan'
import { EndlessRankMan } from './EndlessRankMan'
import { EndlessRewardMan } from './EndlessRewardMan'

export function Endless() {
  // The level is set before the screen opens, as the trial depends on its function being open.
  LogicModule.exeMsg(MasterMsg.LEVEL_EXP_REC, { level: 50, exp: 0 })
  Managers.endlessMan.openUI()
}
export const EndlessFirstRwd = () => EndlessFirstRwdMan.getIns().openUI()
export const EndlessReward = () => EndlessRewardMan.getIns().openUI()
export const EndlessPosition = () => EndlessPositionMan.getIns().show(FuncId.ENDLESS)
export function EndlessBuff() {
  Endless()
  LogicModule.sendMsg(EndlessMsg.CHALLENGE_REQ)
}
/** A stage that is being fought. */
export function EndlessRun() {
  EndlessBuff()
  // The run exists only after the server's answer, hence the delay. If no options wait by then, no
  // blessing is sent.
  setTimeout(() => {
    const { stage, options } = EndlessData.run!
    if (options) LogicModule.sendMsg(EndlessMsg.BATTLE_REQ, { stage, buff: options[0] })
  }, 300)
}
export const EndlessAid = () => EndlessAidMan.getIns().openUI()
export const EndlessRank = () => EndlessRankMan.getIns().openUI()
