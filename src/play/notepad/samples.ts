import { LogicModule } from '../../frame/LogicModule'
import { NotepadMsg } from '../../protocol'
import { Managers } from '../Managers'
import { NotepadActiveMan } from './PassActiveMan'
import { PassBuyMan } from './PassBuyMan'

/** The ladder of somebody who has bought the advanced track after two steps, and taken what the first one owed. */
export function NotepadLadder() {
  const { notepadMan } = Managers
  LogicModule.exeMsg(NotepadMsg.DATA_REC, { ...notepadMan.srvData!, point: 360, active: true, got: [1, 2], advanced: [1] })
  notepadMan.openUI()
  notepadMan.uiView.tabType.selectedIndex = 0
  notepadMan.uiView.prizeList.scrollTo(0)
}
export const NotepadActive = () => NotepadActiveMan.getIns().show()
export const NotepadBuy = () => PassBuyMan.getIns().show('试炼积分', () => {})
