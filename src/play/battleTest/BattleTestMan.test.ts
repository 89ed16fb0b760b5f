/*
 * Plays through the lab's window against a fake battle manager and a socket that only records, so
 * no server or real fight takes part. It follows one path from choosing line-ups, through the
 * requests sent, to the stage opening and closing.
 */
import { expect, test, vi } from 'vitest'
import { useRows } from '../../../test/rows'
import { StageConfig } from '../../boot/StageConfig'
import { faults } from '../../engine'
import { GameCmd } from '../../frame/GameCmd'
import { LogicModule } from '../../frame/LogicModule'
import { NetClient } from '../../frame/NetClient'
import { Managers } from '../Managers'
import { BattleTestMan } from './BattleTestMan'
import { tap } from '../../workbench/hand'
import { BattleMsg } from '../../protocol'

test('two chosen line-ups fight on the stage of the lab; its list makes room for them', () => {
  StageConfig.init()
  vi.spyOn(faults, 'report').mockReturnValue()
  const sent = vi.spyOn(NetClient.getIns(), 'sendMsg').mockReturnValue(true),
    battleMan = { uiClass: 'Battle', watchBattle: vi.fn(), stopWatch: vi.fn() }
  Object.assign(Managers, { battleMan })
  // An empty play marks a line-up, any other text a ready fight; rows 2 to 4 are therefore the
  // line-ups.
  const row = (id: number, name: string, play = '') => ({ id, name, heros: '', play })
  useRows({ BATTLE_TEST: [row(1, '演示', 'showcase'), row(2, '甲'), row(3, '乙'), row(4, '丙')] })
  const man = new BattleTestMan()
  man.openUI()
  const { boxList, boxPlatform, listMenu, radioB, btnFight, btnStop, inputFilter, btnFilter, labNameB } = man.uiView
  // without pictures it has no size
  tap(radioB.size(40, 40))
  // Opening put 2 on the left and 3 on the right. With radioB chosen, the only row matching "4"
  // replaces the 3, hence a: 2, b: 4.
  inputFilter.text = '4'
  tap(btnFilter)
  tap(listMenu.getCell(0)!)
  tap(btnFight)
  inputFilter.text = '演'
  tap(btnFilter)
  tap(listMenu.getCell(0)!)
  expect([labNameB.text, sent.mock.calls]).toEqual([
    '丙',
    [
      [BattleMsg.TEST_BATTLE_REQ, { a: 2, b: 4 }],
      [BattleMsg.TEST_BATTLE_REQ, { a: 1 }],
    ],
  ])
  LogicModule.exeMsg(BattleMsg.TEST_BATTLE_REC, { play: 'script' })
  expect([battleMan.watchBattle.mock.calls, boxList.visible]).toEqual([[['script', 0, boxPlatform, null, 2]], false])
  tap(btnStop)
  // The list returns on the closing command, which the fake stopWatch can't send itself.
  LogicModule.sendCmd(GameCmd.CLOSE_UI, { uiName: 'Battle' })
  expect([battleMan.stopWatch.mock.calls, boxList.visible]).toEqual([[[0]], true])
})
