import { GameData } from '../../frame/GameData'
import { LogicModule } from '../../frame/LogicModule'
import { MasterMsg } from '../../protocol'

/** As a new player meets it. */
export const Guide = () => {
  GameData.getIns().master.noteBook = {}
  LogicModule.exeMsg(MasterMsg.INIT_COMPLETE_REC)
}
