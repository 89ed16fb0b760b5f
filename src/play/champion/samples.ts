import { LogicModule } from '../../frame/LogicModule'
import { GMMsg } from '../../protocol'
import { Managers } from '../Managers'

const onTab = (tab: number) => () => Managers.championshipsMan.openTabUi(tab)
/** A season begins with the player in it. */
export const ChampionShipsOwn = () => {
  LogicModule.sendMsg(GMMsg.EXECUTE_REQ, { id: 'champion', params: [] })
  onTab(0)()
}
export const ChampionShipsGuess = onTab(1)
export const ChampionShipsRank = onTab(3)
export const ChampionShipsFinal = () => {
  onTab(2)()
  Managers.championshipsMan.uiView.tabBox2Type.selectedIndex = 1
}
