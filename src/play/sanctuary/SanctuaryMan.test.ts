/*
 * Plays the boss stages from the button in the city to the start of a new round, in one long test
 * whose steps build on each other. Level, stars, finished volume and passing time come from test
 * commands, while fights and unlocking go through the screen's own buttons.
 */
import { expect, test } from 'vitest'
import { atLevel, backToCity, enterWorld, gm, pass, tap, textOf } from '../../../test/world'
import { GameData } from '../../frame/GameData'
import { LogicModule } from '../../frame/LogicModule'
import { FuncId } from '../../protocol/FuncId'
import { BattleMsg } from '../../protocol'
import { BattleVictoryMan } from '../battle/BattleVictoryMan'
import { Managers } from '../Managers'
import { SanctuaryVIdeoMan } from './SanctuaryVIdeoMan'

enterWorld()
const { sanctuaryMan: man, mainCityMan, battleMan } = Managers,
  { wallet } = GameData.getIns().master,
  victory = BattleVictoryMan.getIns()

test('five bosses fall, the next volume opens for its price, and all begins anew after two weeks', () => {
  const { btnSanctuary } = mainCityMan.uiView
  expect(btnSanctuary.visible).toBe(false)
  atLevel(60)
  pass(16)
  expect(btnSanctuary.visible).toBe(true)
  gm('star', '青岚', '10')
  backToCity()
  // without pictures it has no size
  tap(btnSanctuary.size(90, 90))
  const { btnFight, heroList, sanTitleLab, btnVideo } = man.uiView
  // Counted anew at each call, since drawing fills the list with new rows.
  const passed = () => heroList.array!.filter(({ isPassed }) => isPassed).length
  expect([passed(), heroList.getCell(0)!.getChildByName('imgOk')!.visible, textOf(sanTitleLab)]).toEqual([0, false, '卷一'])
  tap(btnFight)
  expect(battleMan.checkWatching(FuncId.SAINT)).toBe(true)
  LogicModule.sendMsg(BattleMsg.BATTLE_RESULT_REQ, { funcId: FuncId.SAINT, skip: true })
  tap(victory.uiView.btnSure)
  pass(16)
  expect([passed(), heroList.getCell(0)!.getChildByName('imgOk')!.visible]).toEqual([1, true])

  gm('volume')
  // Read after the command and before the tap, so the difference below is the price of 100 alone.
  const { m1 } = wallet
  expect(textOf(btnFight)).toBe('100解锁')
  pass(1100)
  tap(btnFight)
  pass(16)
  expect([wallet.m1 - m1, textOf(sanTitleLab), passed()]).toEqual([-100, '卷二', 0])

  // 14 times 24 makes 336 hours, after which volume one is back with nothing passed.
  gm('hour', 14 * 24)
  pass(16)
  expect([btnSanctuary.visible, textOf(sanTitleLab), passed()]).toEqual([true, '卷一', 0])
  // by now some are strong enough
  tap(btnVideo)
  const clears = SanctuaryVIdeoMan.getIns().uiView.towerList.array!
  expect(clears).toMatchObject([{ best: 'low' }, { best: undefined }, { best: undefined }])
  // The lowest level among the listed owners must still reach 58.
  expect(Math.min(...clears.map(({ owner }) => owner.level!))).toBeGreaterThanOrEqual(58)
  SanctuaryVIdeoMan.getIns().closeUI()
})
