/*
 * Opens the reward list, or the world boss window with a fight requested right away.
 */
import { LogicModule } from '../../frame/LogicModule'
import { WorldBossMsg } from '../../protocol'
import { Managers } from '../Managers'
import { WorldBossRewardMan } from './WorldBossRewardMan'

export const WorldBossReward = () => WorldBossRewardMan.getIns().openUI()
/** In a fight. */
export const WorldBossBattle = () => {
  Managers.worldBossMan.openUI()
  // The request skips the button, and with it the check for tries left.
  LogicModule.sendMsg(WorldBossMsg.FIGHT_REQ)
}
