/*
 * Plays the world boss through a simulated world, from damage figures to buttons, overlay and
 * rewards. The set-up runs once, and the tests share its player, tries and clock, so they depend
 * on their order: the first fight uses one of two tries, the next test uses the other and then
 * moves on a week. The last test sends its own activity messages to check the end of a week to the
 * frame.
 */
import { expect, test, vi } from 'vitest'
import { atLevel, backToCity, enterWorld, gm, pass, press, textOf } from '../../../test/world'
import type { ViewOf } from '../../frame/BaseMan'
import { GameCmd } from '../../frame/GameCmd'
import { GameData } from '../../frame/GameData'
import { LogicModule } from '../../frame/LogicModule'
import { ItemUtil } from '../../frame/util/ItemUtil'
import { FuncId } from '../../protocol/FuncId'
import type { WorldBossBattleUI } from '../../ui/worldBoss'
import { WorldBossMsg } from '../../protocol'
import { BattleVictoryMan } from '../battle/BattleVictoryMan'
import { MsgBoxMan } from '../common/MsgBoxMan'
import { Managers } from '../Managers'
import { WorldBossRewardMan } from './WorldBossRewardMan'
import { WorldBossStore } from './WorldBossStore'

enterWorld()
const { worldBossMan: man, battleMan } = Managers,
  victory = BattleVictoryMan.getIns(),
  funcId = FuncId.WORLD_BOSS
// The player needs the level and the strong heroes before the window is opened; the fight below
// must fell more than one level.
atLevel(50)
for (const name of ['青岚', '石岳', '弦娘']) gm('star', name, 13)
backToCity()
man.openUI()
pass(16)
const { uiView: ui } = man

// Each row holds damage, levels felled and health left of the next level. The first level takes
// 50,000, so 25,000 leaves half of it, and exactly 50,000 fells it and shows the second one full.
// From 3,300,000 on all ten have fallen and nothing is left. Negative damage, from a boss who
// healed, counts as none.
test.each([
  [0, 0, 1],
  [25_000, 0, 0.5],
  [50_000, 1, 1],
  [225_000, 2, 0.5],
  [3_299_999, 9, 0],
  [3_300_000, 10, 0],
  [9_000_000, 10, 0],
  [-300, 0, 1],
])('damage of %i fells %i levels', (hurt, felled, hp) => {
  const state = WorldBossStore.stateAt(hurt)
  // Health is compared to four places, because 3,299,999 leaves a tiny rest above 0.
  expect([state.felled, state.hp]).toEqual([felled, expect.closeTo(hp, 4)])
})

test('a fight pays every level that falls, and the overlay counts them', () => {
  const tokens = () => ItemUtil.getNumByItemStr('3:100066:0')
  expect([textOf(ui.freeTimes), ui.labNext.text, tokens()]).toEqual(['2', '第1关奖励', 0])
  press(ui.btnFight)
  expect(battleMan.checkWatching(funcId)).toBe(true)

  // The overlay counts damage from the health told at the start, so this figure need not match the
  // boss of the running fight.
  const hpCur = 20_000_000
  LogicModule.exeCmd(GameCmd.BATTLE_BOSS_INIT, { hpMax: hpCur, hpCur, funcId })
  const overlay = battleMan.boxSlot.children.find(child => 'hpPro' in child) as unknown as ViewOf<typeof WorldBossBattleUI>
  expect(textOf(overlay)).toBe('第1关 0')
  // 160,000 damage fells two levels, so the label moves on to the third, and the chests are in
  // sight but not yet counted.
  LogicModule.exeCmd(GameCmd.BATTLE_BOSS_CURHP, { hpCur: hpCur - 160_000, funcId })
  expect([textOf(overlay.nameLab), overlay.useImage1.visible]).toEqual(['第3关', true])
  // A chest takes 300 ms to spring, 400 to lie and 400 to fly, 1,100 in all; after 1,200 both are
  // counted and hidden.
  pass(1200)
  expect([textOf(overlay.numLab), overlay.useImage1.visible]).toEqual(['2', false])

  battleMan.skip()
  const { best } = WorldBossStore
  // Ten tokens are paid for each level, and the purse was empty before, so the total follows from
  // the best level alone.
  expect([best > 1, victory.isOpen, tokens()]).toEqual([true, true, 10 * best])
  victory.closeUI()
  pass(300)
  expect([textOf(ui.freeTimes), ui.labNext.text, man.isOpen, battleMan.isOpen]).toEqual(['1', `第${best + 1}关奖励`, true, false])
})

test('all levels can be looked at, tries are sold, and a week later all begins anew', () => {
  press(ui.btnRwd)
  const rows = WorldBossRewardMan.getIns().uiView.listPrize
  expect([rows.array!.length, textOf(rows.getCell(2)!).startsWith('第3关')]).toEqual([10, true])
  // A row set by hand shows that the label comes from the row's level, whatever its prize group or
  // place in the list.
  rows.array = [{ level: 3, prizeGroup: 99 }]
  expect(textOf(rows.getCell(0)!)).toBe('第3关')
  WorldBossRewardMan.getIns().closeUI()

  // The question is swallowed unanswered, so no try is bought. The first press below spends the
  // last try; the second finds none and has to ask, without a fight.
  const asked = vi.spyOn(MsgBoxMan, 'show').mockImplementation(() => {})
  press(ui.btnFight)
  battleMan.skip()
  victory.closeUI()
  pass(300)
  press(ui.btnFight)
  expect([asked.mock.calls.length, battleMan.isOpen]).toEqual([1, false])
  gm('hour', 7 * 24)
  pass(16)
  expect([WorldBossStore.best, textOf(ui.freeTimes)]).toEqual([0, '2'])
})

test('a week that ends in the frame in which the next one is told takes nothing away', () => {
  // The server time is read once, so both end times count from the same start, not from the moment
  // they are sent.
  const { playTimes } = WorldBossStore.activity!,
    { serverTime } = GameData.getIns(),
    { btnWorldBoss } = Managers.mainCityMan.uiView,
    endIn = (ms: number) => LogicModule.exeMsg(WorldBossMsg.DATA_REC, { data: { endTime: serverTime + ms, playTimes } })
  // The first week would end at 1,000 ms. At 984, one frame before, the end is moved to 2,500, so
  // at 2,000 button and window must still be there.
  endIn(1000)
  pass(984)
  endIn(2500)
  pass(1016)
  expect([btnWorldBoss.visible, man.isOpen]).toEqual([true, true])
  // the next one may be on its way
  pass(600)
  expect([btnWorldBoss.visible, man.isOpen]).toEqual([true, true])
  // At 2,600 the week was over by 100 ms and both were still in sight; at 3,616 they have to be
  // gone.
  pass(1000)
  pass(16)
  expect([btnWorldBoss.visible, man.isOpen]).toEqual([false, false])
})
