/*
 * Opens the screens of the championships and of the champion play, one exported function for one
 * state of them. They go through a manager's openTabUi or openUI; where a screen needs more than
 * that, the function sends a message, sets a store or picks an inner tab around the call.
 */
import { LogicModule } from '../../frame/LogicModule'
import { GMMsg } from '../../protocol'
import { Managers } from '../Managers'
import { ChampionGuessMan } from './ChampionGuessMan'
import { ChampionRankMan } from './ChampionRankMan'
import { ChampionRecordMan } from './ChampionRecordMan'
import { ChampionRwdMan } from './ChampionRwdMan'
import { ChampionSettleMan } from './ChampionSettleMan'
import { ChampionStore } from './ChampionStore'
import { ChampionTipMan } from './ChampionTipMan'

/**
 * The outer call runs on import; Managers is read only when the returned function runs.
 */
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

export const ChampionArena = () => Managers.championMan.openTabUi(0)
export const ChampionGuess = () => ChampionGuessMan.getIns().openUI()
export const ChampionRank = () => ChampionRankMan.getIns().openUI()
export const ChampionRecord = () => ChampionRecordMan.getIns().openUI()
export const ChampionRwd = () => ChampionRwdMan.getIns().openUI()
export const ChampionTip = () => ChampionTipMan.getIns().openUI()
export const ChampionSettle = () => {
  // Set before opening, so that the result is in the store when the screen comes up.
  ChampionStore.seasonResult = { rank: 0, round: 9, win: 7 }
  ChampionSettleMan.getIns().openUI()
}
