/*
 * Puts screens of the sky battle up for display, one function for each screen or state of a
 * screen. Most of them only call openUI on a manager. The others first arrange something: a tab, a
 * test fight from the server, or a season set by GM commands. None takes an argument, so each can
 * be called on its own.
 */
import { LogicModule } from '../../../frame/LogicModule'
import { ItemUtil } from '../../../frame/util/ItemUtil'
import { BattleMsg, GMMsg, type ItemCount } from '../../../protocol'
import { FuncId } from '../../../protocol/FuncId'
import { Managers } from '../../Managers'
import { SkyBattle1Man } from './SkyBattle1Man'
import { SkyBattle2Man } from './SkyBattle2Man'
import { SkyBattle3Man } from './SkyBattle3Man'
import { SkyBattle4Man } from './SkyBattle4Man'
import { SkyBattle5Man } from './SkyBattle5Man'
import { SkyBattle6Man } from './SkyBattle6Man'
import { SkyBattleBuyMan } from './SkyBattleBuyMan'
import { SkyBattleStore } from './SkyBattleStore'

export const SkyBattle1 = () => SkyBattle1Man.getIns().openUI()
export const SkyBattle2 = () => SkyBattle2Man.getIns().openUI()
/** The fights of the best. */
export const SkyBattleBest = () => {
  SkyBattle2()
  // Tabs count from 0, so this picks the second one, after the screen has been told to open.
  SkyBattle2Man.getIns().uiView.typeTab.selectedIndex = 1
}
export const SkyBattle3 = () => SkyBattle3Man.getIns().openUI()
export const SkyBattlePrizes = () => {
  SkyBattle3()
  SkyBattle3Man.getIns().uiView.tabType.selectedIndex = 1
}
export const SkyBattle5 = () => SkyBattle5Man.getIns().openUI()

/** As soon as the server has sent a fight. */
export const SkyBattle6 = () => {
  // Only play comes from the server. The result beside it, a win at rank 120 with one reward, is
  // made up here so that the closing screen has something to show.
  LogicModule.regMsg(BattleMsg.TEST_BATTLE_REC, SkyBattle6Man, ({ play }) =>
    SkyBattle6Man.getIns().openOverUi(
      { funcId: FuncId.SKYBATTLE, win: true, rank: 120, reward: { items: ItemUtil.splitStr2Arr('0:18:30') as ItemCount[] } },
      play,
      () => {},
    ),
  )
  // Sent after the handler is registered, so that the answer finds it.
  LogicModule.sendMsg(BattleMsg.TEST_BATTLE_REQ, { a: 1 })
}

/** Between two seasons. */
export const SkyBattle = () => Managers.skyBattleMan.openUI()
/** A season that began a minute ago, with the player in it. */
export const SkyBattleSeason = () => {
  // Both commands go out before the screen opens.
  LogicModule.sendMsg(GMMsg.EXECUTE_REQ, { id: 'cups', params: ['9000'] })
  LogicModule.sendMsg(GMMsg.EXECUTE_REQ, { id: 'ladder', params: ['-1'] })
  SkyBattle()
}
export const SkyBattle4 = () => SkyBattle4Man.getIns().openUI()
export const SkyBattleBuy = () => {
  const { playTimes } = SkyBattleStore
  // Without a play count, or with 0, nothing opens.
  if (playTimes) SkyBattleBuyMan.getIns().showBuyDetail(playTimes, FuncId.SKYBATTLE)
}
