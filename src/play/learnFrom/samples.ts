/*
 * Opens the practice result as a win without rewards, registering the handler before it requests
 * the test battle that supplies the script.
 */
import { LogicModule } from '../../frame/LogicModule'
import { BattleMsg } from '../../protocol'
import { FuncId } from '../../protocol/FuncId'
import { PVPViFaMan } from './PVPViFaMan'

export const PVPViFa = () => {
  LogicModule.regMsg(BattleMsg.TEST_BATTLE_REC, PVPViFaMan, ({ play }) =>
    PVPViFaMan.getIns().openOverUi({ funcId: FuncId.LEARN_FROM, win: true, reward: { items: [] } }, play, () => {}),
  )
  LogicModule.sendMsg(BattleMsg.TEST_BATTLE_REQ, { a: 1 })
}
