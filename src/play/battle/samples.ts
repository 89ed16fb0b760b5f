/** How to open the screens that show something given, by their names. */
import { LogicModule } from '../../frame/LogicModule'
import { BattleMsg } from '../../protocol'
import { Managers } from '../Managers'
import { BattlePlotMan } from './stage/BattlePlotMan'

/** The round of the showcase in which both artifacts strike, as soon as the server has sent it. */
export const Battle = () => {
  Managers.battleTestMan.openUI()
  LogicModule.regMsg(BattleMsg.TEST_BATTLE_REC, Managers, () => Managers.battleMan.goRound(2))
  LogicModule.sendMsg(BattleMsg.TEST_BATTLE_REQ, { a: 1 })
}
export const Plot = () => BattlePlotMan.getIns().showPlot([{ pic: 'heroPic1', content: '前方便是魔族的地界，诸位当心。' }], () => {})
