/*
 * Opens each of the expedition's pages through an exported function, after setting up what some of
 * them need. The page, the detail and the videos first choose a difficulty.
 */
import { LogicModule } from '../../frame/LogicModule'
import { FuncId } from '../../protocol/FuncId'
import { ExpeditionMsg, MasterMsg } from '../../protocol'
import { Managers } from '../Managers'
import { ExpeditionAidMan } from './ExpeditionAidMan'
import { ExpeditionChooseMan } from './ExpeditionChooseMan'
import { ExpeditionDetailMan } from './ExpeditionDetailMan'
import { ExpeditionPositionMan } from './ExpeditionPositionMan'
import { ExpeditionVideoMan } from './ExpeditionVideoMan'

const choose = () => LogicModule.sendMsg(ExpeditionMsg.DIFF_CHOSE_REQ, { difficulty: 1 })
export function Expedition() {
  // Comes before openUI, because the page's checkOpen asks whether the function is open.
  LogicModule.exeMsg(MasterMsg.LEVEL_EXP_REC, { level: 50, exp: 0 })
  // With difficulty 0 the page's draw would open the choice on top.
  choose()
  Managers.expeditionMan.openUI()
}
export const ExpeditionChoose = () => ExpeditionChooseMan.getIns().openUI()
export function ExpeditionDetail() {
  // The detail finds its reward row by the chosen difficulty.
  choose()
  ExpeditionDetailMan.getIns().show(1)
}
export function ExpeditionVideo() {
  choose()
  ExpeditionVideoMan.getIns().show(1)
}
export const ExpeditionPosition = () => ExpeditionPositionMan.getIns().show(FuncId.EXPEDITION)
export const ExpeditionAid = () => ExpeditionAidMan.getIns().openUI()
