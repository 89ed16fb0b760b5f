import { LogicModule } from '../../frame/LogicModule'
import { GMMsg } from '../../protocol'
import { Managers } from '../Managers'
import { NotepadActiveMan } from './PassActiveMan'
import { PassBuyMan } from './PassBuyMan'

/** The ladder of somebody who has climbed some steps. */
export function NotepadLadder() {
  LogicModule.sendMsg(GMMsg.EXECUTE_REQ, { id: 'passPoints', params: ['350'] })
  Managers.notepadMan.openUI()
  Managers.notepadMan.uiView.tabType.selectedIndex = 0
}
export const NotepadActive = () => NotepadActiveMan.getIns().show()
export const NotepadBuy = () => PassBuyMan.getIns().show('试炼积分', () => {})
