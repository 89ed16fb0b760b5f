/*
 * Tests the screen of the server group, from the locked ladder button to the links between rows.
 * The tests share one world and run in order: the level 80 and the open screen that the first one
 * leaves are what the next ones start from. Answers of the server are partly played in with
 * exeMsg, to reach group sizes at will.
 */
import { expect, test } from 'vitest'
import { enterWorld, gm, meetOther, pass, tap, textOf } from '../../../../test/world'
import { GameData } from '../../../frame/GameData'
import { LogicModule } from '../../../frame/LogicModule'
import { CrossSrvMsg, GMMsg, SystemMsg } from '../../../protocol'
import { LevelUpMan } from '../../master/LevelUpMan'
import { Managers } from '../../Managers'

const player = enterWorld()
GameData.getIns().zoneIndex = 1
// Enough for this screen, but not yet for the ladder.
gm('level', 65)
LevelUpMan.getIns().closeUI()
const { kuaFu1Man, kuaFu2Man, skyBattleMan } = Managers
pass(500)
kuaFu1Man.openUI()
tap(kuaFu1Man.uiView.btnKuaFu)
pass(16)
const ui = kuaFu2Man.uiView

test('the ladder is grey until it opens, and who taps it stays', () => {
  tap(ui.ttzbBtn)
  expect([ui.ttzbBtn.gray, kuaFu2Man.isOpen]).toEqual([true, true])
  gm('level', 80)
  LevelUpMan.getIns().closeUI()
  kuaFu2Man.openUI()
  expect(ui.ttzbBtn.gray).toBe(false)
})
test('the servers of the group stand two in a row, linked; the own one first', () => {
  expect(textOf(ui.listSrv)).toMatch(/本服1服 世界等级80级/)
  const servers = [1, 2, 3, 4, 5].map(index => ({ code: `s${index}`, index, name: '某服', worldLevel: 90 }))
  // Each entry gives the servers, the rows they need and the links between those rows. The sizes
  // go down and up, so links are both removed and added: from 5 to 0 servers both go, and 4 brings
  // one back.
  for (const [count, rows, links] of [
    [5, 3, 2],
    [0, 0, 0],
    [1, 1, 0],
    [4, 2, 1],
    [2, 1, 0],
    [3, 2, 1],
  ]) {
    LogicModule.exeMsg(CrossSrvMsg.CROSSSRV_MEM_REC, { memberList: servers.slice(0, count) })
    expect([count, ui.listSrv.array!.length, ui.boxSrvEffectIn.children.length]).toEqual([count, rows, links])
  }
  // The last size was 3, so the third server stands alone in the second row.
  expect(ui.listSrv.array![1]).toEqual({ right: servers[2], left: undefined })
})
test('a server alone shows only itself; the ladder opens from here', () => {
  tap(ui.ttzbBtn)
  expect([skyBattleMan.isOpen, kuaFu2Man.isOpen]).toEqual([true, false])
  gm('group', 0)
  kuaFu2Man.openUI()
  pass(16)
  expect([ui.boxSrv.visible, textOf(ui.boxSingle)]).toEqual([false, expect.stringContaining('世界等级80级')])
  // Puts the group back for the next test.
  gm('group', 1)
})
test('the world level rises with another player', () => {
  meetOther(player, '石岳').ask(GMMsg.EXECUTE_REQ, { id: 'level', params: ['90'] })
  LogicModule.sendMsg(SystemMsg.HEART_BEAT_REQ)
  expect(GameData.getIns().crossSrv.worldLevel).toBe(90)
})
