/*
 * Plays the trial through its real screens in a test world, by taps and by commands that set days,
 * levels and tries. The clock moves when a test moves it, so countdowns can be compared exactly.
 * The cases cover the opening days, a fight with its line-up rules, the cost of further tries, and
 * a fight watched from another sanctuary.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { backToCity, enterWorld, gm, pass, tap, textOf } from '../../../test/world'
import { GameData } from '../../frame/GameData'
import { LogicModule } from '../../frame/LogicModule'
import { Screens } from '../../frame/Screens'
import { BattleMsg, TotemFBMsg } from '../../protocol'
import { BattleVictoryMan } from '../battle/BattleVictoryMan'
import { Managers } from '../Managers'
import { LevelUpMan } from '../master/LevelUpMan'
import { TotemFBPositionMan } from '../position/TotemFBPositionMan'
import { TotemFBData } from './TotemFBData'
import { TotemFBDetailMan } from './TotemFBDetailMan'

enterWorld()
const { totemFBMan: man, battleMan, comRwdMan, noticeMan } = Managers,
  { master } = GameData.getIns(),
  detail = TotemFBDetailMan.getIns(),
  lineUp = TotemFBPositionMan.getIns(),
  notice = vi.spyOn(noticeMan, 'showNotice')
const entry = (type: 1 | 2 | 3 | 4 | 5) => man.uiView[`box${type}`]
const button = (level: number, name: string) => {
  // The list is scrolled and given a frame first, so that the cell of the level is there to be
  // found; level 1 has index 0.
  detail.uiView.listLevel.scrollTo(level - 1)
  pass(16)
  return detail.uiView.listLevel.getCell(level - 1)!.getChildByName(name)!
}
const box = () => Screens.open.find(screen => screen.uiView.name === 'MsgBox')!.uiView as never as Record<'btnSure' | 'htmlDesc', never>

beforeEach(() => {
  gm('level', 80)
  LevelUpMan.getIns().closeUI()
  gm('tries')
  gm('gain', '0:1:1000')
  comRwdMan.closeUI()
  notice.mockClear()
})

test('each sanctuary is open on its own day and at weekends', () => {
  man.openUI()
  // An entry's text is its name followed by its time, so the second piece is the time.
  const times = () => ([1, 2, 3, 4, 5] as const).map(type => textOf(entry(type)).split(' ')[1])
  // the world begins on Monday at noon
  expect(times()).toEqual(['12:00:00后结束', '周二、周末开启', '周三、周末开启', '周四、周末开启', '周五、周末开启'])
  tap(entry(2))
  expect([detail.isOpen, notice.mock.lastCall]).toEqual([false, ['周二、周末开启']])
  // Four steps lead from Monday to Friday.
  for (let day = 0; day < 4; day++) gm('day')
  // Friday counts down to its midnight, though Saturday keeps it open
  expect(times().at(-1)).toBe('12:00:00后结束')
  gm('day')
  // From Saturday noon to the end of Sunday are 12 + 24 hours, the same for all five.
  expect(new Set(times())).toEqual(new Set(['36:00:00后结束']))
  gm('day')
  expect(new Set(times())).toEqual(new Set(['12:00:00后结束']))
  gm('day')
  // The seventh step is Monday again, and the first sanctuary counts to its own midnight.
  expect(times()[0]).toBe('12:00:00后结束')
})

test('the beast is fought before its own ground, with the heroes that the level asks for; a sweep takes a try as well', () => {
  gm('star', '青岚', 13)
  backToCity()
  man.openUI()
  tap(entry(1))
  tap(button(1, 'btnBattle'))
  tap(lineUp.uiView.btnBattle)
  const { battle, panel, platform, leftTimes } = detail.uiView
  expect([battle.visible, panel.visible, battleMan.container]).toEqual([true, false, platform])
  // it looks like the beast on the screen
  expect(battleMan.play!.origin.b.hs.some(({ skin }) => skin > 0)).toBe(true)
  battleMan.skip()
  pass(16)
  expect([TotemFBData.getPassLevel(1), leftTimes.text]).toEqual([1, '1'])
  tap(BattleVictoryMan.getIns().uiView.btnSure)
  expect([battle.visible, panel.visible]).toEqual([false, true])

  // With 5 levels cleared, level 5 can be swept and level 6 is the next to fight.
  gm('floors', 8601, 5)
  pass(16)
  expect(textOf(button(6, 'labNeed'))).toBe('本关需上阵1位妖系英雄')
  // Watched from here on, so the request of the fight above does not count.
  const sent = vi.spyOn(LogicModule.connection!, 'sendMsg')
  LogicModule.sendMsg(BattleMsg.POSITION_SET_REQ, {
    funcId: 8601,
    tid: 1,
    grids: [{ _idHex: GameData.getIns().bag.hero.list.find(({ baseTpl }) => baseTpl.camp === 1)!.idHex!, pos: 5 }],
  })
  tap(button(6, 'btnBattle'))
  tap(lineUp.uiView.btnBattle)
  // The line-up holds one hero, but not of the camp asked for, so the player gets the notice and
  // no fight is requested.
  expect([notice.mock.lastCall, sent.mock.calls.some(([id]) => id === TotemFBMsg.BATTLE_REQ)]).toEqual([['本关需上阵1位妖系英雄'], false])
  lineUp.closeUI()

  tap(button(5, 'btnSweep'))
  comRwdMan.closeUI()
  pass(16)
  expect(leftTimes.text).toBe('0')
  const { m1 } = master.wallet
  // Lets the sweep button take a tap again after the tries ran out.
  pass(1000)
  tap(button(5, 'btnSweep'))
  expect(textOf(box().htmlDesc)).toBe('是否花费50元宝进行一次扫荡？（今日还可购买3次）')
  tap(box().btnSure)
  comRwdMan.closeUI()
  pass(16)
  tap(button(6, 'btnBattle'))
  expect(textOf(box().htmlDesc)).toBe('是否花费100元宝购买一次挑战次数？（今日还可购买2次）')
  tap(box().btnSure)
  pass(16)
  // 50 for the sweep and 100 for the fight make 150. The bought sweep uses up its try at once,
  // while the try bought for the fight is still there.
  expect([m1 - master.wallet.m1, leftTimes.text]).toEqual([150, '1'])
})

test('at weekends a fight keeps the camp effect of its own sanctuary, from wherever it is seen', () => {
  gm('tries')
  // Five steps from Monday reach Saturday, when both sanctuaries used here are open.
  for (let day = 0; day < 5; day++) gm('day')
  gm('floors', 8601, 0)
  man.openUI()
  tap(entry(1))
  tap(button(1, 'btnBattle'))
  tap(lineUp.uiView.btnBattle)
  // Noted while the fight is seen from its own sanctuary, to compare with what the second one
  // shows.
  const own = detail.uiView.buffDesc1.text
  detail.closeUI()
  tap(entry(2))
  expect([detail.uiView.battle.visible, detail.uiView.buffDesc1.text]).toEqual([true, own])
})
