/*
 * Opens screens of the trial in a chosen state, for looking at them with no play beforehand.
 */
import { clock } from '../../engine'
import { LogicModule } from '../../frame/LogicModule'
import { GMMsg } from '../../protocol'
import { TotemFBDetailMan } from './TotemFBDetailMan'
import { TotemFBRankMan } from './TotemFBRankMan'
import { TotemFBRuleMan } from './TotemFBRuleMan'

export const TotemFBDetail = () => {
  // Sets sanctuary 3 to 6 cleared levels; the wait of 300 ms lets that arrive before the list is
  // drawn.
  LogicModule.sendMsg(GMMsg.EXECUTE_REQ, { id: 'floors', params: ['8603', '6'] })
  clock.once(300, TotemFBDetailMan, () => TotemFBDetailMan.getIns().show(3))
}
export const TotemFBRank = () => TotemFBRankMan.getIns().openUI()
export const TotemFBRule = () => TotemFBRuleMan.getIns().openUI()
export const TotemFBRankTiers = () => {
  TotemFBRank()
  TotemFBRankMan.getIns().uiView.tabType.selectedIndex = 1
}
