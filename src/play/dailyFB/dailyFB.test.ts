/*
 * Plays the daily dungeons through their screen in a test world: states and refusals, free and
 * paid sweeps, and the ways out of a fight. The helpers reach the levels through the list of the
 * open screen, so each test opens a tab before it uses them. The player's level, tries and VIP
 * level are set anew before each test, whereas cleared levels are not set back there.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { enterWorld, gm, pass, tap, textOf } from '../../../test/world'
import { GameData } from '../../frame/GameData'
import { LogicModule } from '../../frame/LogicModule'
import { FuncId } from '../../protocol/FuncId'
import { DailyFBMsg, MasterMsg, BattleMsg } from '../../protocol'
import { BattleFailMan } from '../battle/BattleFailMan'
import { BattleVictoryMan } from '../battle/BattleVictoryMan'
import { Managers } from '../Managers'
import { LevelUpMan } from '../master/LevelUpMan'
import { PositionStore } from '../position/PositionStore'
import { DailyFBData } from './DailyFBData'

const player = enterWorld(),
  { dailyFBMan: man, battleMan, comRwdMan, mainCityMan, noticeMan } = Managers,
  { master } = GameData.getIns(),
  victory = BattleVictoryMan.getIns(),
  notice = vi.spyOn(noticeMan, 'showNotice')
/**
 * Levels count from 1. The list is scrolled and given 16 ms before the cell is taken from it.
 */
const cell = (level: number) => {
  man.uiView.fbList.scrollTo(level - 1)
  pass(16)
  return man.uiView.fbList.getCell(level - 1)!
}
/**
 * Taps whichever of the three buttons is visible, then closes the reward so that it doesn't cover
 * the next tap.
 */
const press = (level: number) => {
  const button = ['btnFight', 'btnNoOpen', 'btnMopUp'].map(name => cell(level).getChildByName(name)!).find(({ visible }) => visible)!
  tap(button)
  comRwdMan.closeUI()
  pass(16)
}
/** The state, whether the level is recommended, and what its row says of it. */
const look = (level: number) => [
  DailyFBData.stateOf(man.uiView.fbList.array![level - 1]),
  cell(level).getChildByName('recommendTag')!.visible,
  textOf(cell(level)).replace(/^第.重 /, ''),
]

beforeEach(() => {
  gm('level', 30)
  LevelUpMan.getIns().closeUI()
  gm('tries')
  gm('vip', 0)
  gm('gain', '0:1:1000')
  comRwdMan.closeUI()
  notice.mockClear()
  mainCityMan.openUI()
})

test('a level by its state: open, locked by level or power, cleared, priced', () => {
  man.openTabUi(0)
  // the first asks for no power, and level 30 would do for four
  LogicModule.exeMsg(DailyFBMsg.DAILYFB_ONE_LEVEL_REC, { type: 1, combatNumPass: 0, combatNumOpen: 3 })
  LogicModule.exeMsg(MasterMsg.CP_REC, { cp: 8000 })
  pass(16)
  // With none cleared and three open, levels 1 and 2 are in state 2, and only the first is
  // recommended, as min(3, 0 + 1) is 1. Level 4 lacks power and level 5 lacks player level.
  expect([1, 2, 4, 5].map(look)).toEqual([
    [2, true, expect.stringContaining('挑战')],
    [2, false, expect.stringContaining('挑战')],
    [0, false, expect.stringMatching(/战力\d+开启.*未开启/)],
    [0, false, expect.stringContaining('32级开启')],
  ])
  // Level 2 is open, but the first is not cleared yet, which has a notice of its own.
  press(2)
  expect(notice.mock.lastCall).toEqual(['通关前置关卡后开启'])
  press(5)
  expect(notice.mock.lastCall).toEqual(['32级开启'])
  press(4)
  expect(notice.mock.lastCall).toEqual([expect.stringMatching(/^战力\d+开启$/)])
  // With three cleared, level 3 is recommended only if level 4 is still closed: min(3, 4) is 3,
  // but min(4, 4) is 4.
  gm('floors', 4001, 3)
  pass(16)
  // all open ones are cleared
  expect(look(3).slice(0, 2)).toEqual([1, DailyFBData.recommended(1) === 3])
})

test('what has opened can be fought with a weaker line-up too', () => {
  man.openTabUi(3)
  const { openPower } = man.uiView.fbList.array![1],
    line = PositionStore.getPosData(FuncId.ADVENTURE_BOSS)!
  gm('floors', 4004, 1)
  expect([openPower > 0, openPower <= master.cp]).toEqual([true, true])
  // One fighter alone brings the power below what the level asks. It can still be fought, since
  // its state goes by combatNumOpen and not by the present power.
  LogicModule.sendMsg(BattleMsg.POSITION_SET_REQ, { ...line, grids: line.grids.slice(0, 1) })
  pass(16)
  expect(openPower > master.cp).toBe(true)
  press(2)
  expect(battleMan.funcId).toBe(FuncId.DAILY_FB)
  battleMan.skip()
  pass(16)
  for (const end of [victory, BattleFailMan.getIns()]) end.closeUI()
  // Gives the full line-up back to the tests that follow.
  LogicModule.sendMsg(BattleMsg.POSITION_SET_REQ, line)
})

test('power that came unnoticed, as with a title, counts when the screen opens and for a fight', () => {
  // The server's own record of open levels, by type − 1.
  const { open } = player.role.kept.dailyFB as { open: number[] },
    known = open[0]
  expect(known).toBeGreaterThan(1)
  // Wiped so that opening the screen has to work it out again; below, the same is done before a
  // bare fight request.
  open.fill(0)
  man.openTabUi(0)
  expect(DailyFBData.getOneFBData(1).combatNumOpen).toBe(known)
  open.fill(0)
  LogicModule.sendMsg(DailyFBMsg.DAILYFB_FIGHT_ASK, { type: 1, level: 1, mop: false })
  expect(open[0]).toBe(known)
  battleMan.skip()
  pass(16)
  for (const end of [victory, BattleFailMan.getIns()]) end.closeUI()
})

test('free sweeps, then paid ones, then a word about the VIP level that sells more', () => {
  gm('floors', 4002, 2)
  man.openTabUi(1)
  pass(16)
  // Noted before the sweeps, to measure what they cost.
  const { m1 } = master.wallet
  press(1)
  tap(cell(2).getChildByName('btnMopUp')!)
  // the reward lies over the button while its price appears
  pass(1500)
  comRwdMan.closeUI()
  pass(16)
  // Both free sweeps cost nothing. The dot of this dungeon is gone, while the first dungeon keeps
  // its own.
  expect([master.wallet.m1, man.uiView.freeTimesLab.text, man.uiView.dot1.visible, man.uiView.dot0.visible]).toEqual([m1, '0', false, true])
  expect(look(1)).toEqual([3, false, expect.stringContaining('50扫荡')])
  // whoever taps on doesn't know of the price yet
  press(2)
  expect(m1 - master.wallet.m1).toBe(0)
  // After this wait the same button sells a sweep for 50.
  pass(1000)
  press(1)
  expect(m1 - master.wallet.m1).toBe(50)
  // VIP level 0 sells just one, so this press costs nothing more and names the level that sells
  // another.
  press(1)
  expect([m1 - master.wallet.m1, notice.mock.lastCall]).toEqual([50, ['VIP等级达到2级可继续购买']])
  gm('vip', 15)
  pass(16)
  // More presses than VIP level 15 has plays to sell. No higher level sells more, so the notice
  // changes.
  for (let i = 0; i < 8; i++) press(1)
  expect(notice.mock.lastCall).toEqual(['挑战次数已用完！'])
})

test('a won level opens the next; a lost fight leads back to its tab', () => {
  man.openTabUi(2)
  pass(16)
  press(1)
  expect([battleMan.funcId, battleMan.isOpen]).toEqual([4000, true])
  // Kept to play the same fight again below, this time with a lost result.
  const { origin } = battleMan.play!
  battleMan.skip()
  pass(16)
  expect([victory.isOpen, DailyFBData.getOneFBData(3).combatNumPass]).toEqual([true, 1])
  tap(victory.uiView.btnSure)
  LogicModule.exeMsg(BattleMsg.BATTLE_PLAY_REC, { funcId: 4000, play: origin })
  LogicModule.exeMsg(DailyFBMsg.DAILYFB_OVERDATA_REC, { funcId: 4000, win: false, reward: { items: [] }, type: 3, level: 2 })
  const { uiView } = BattleFailMan.getIns()
  expect(textOf(uiView)).toContain('当前战斗：日常副本')
  tap(uiView.btnReturn)
  // Type 3 lies under the tab with index 2.
  expect([man.isOpen, man.uiView.tabType.selectedIndex, battleMan.isOpen]).toEqual([true, 2, false])
})
