/*
 * Plays the championship window from the outside: the tests tap, move the clock and compare
 * labels, ChampionStore and copper. The world is entered once for the whole file, so the season,
 * the open tab and the guesses pass from one test to the next, and their order matters.
 * `gm('champion')` starts the tests that need the player as a participant. The last two tests feed
 * messages or matches in directly instead of waiting for a season to get there.
 */
import { expect, test, vi } from 'vitest'
import { lineUpOf } from '../../../../sandbox/server/hero/lineUps'
import { answerLate, enterWorld, gm, loseAnswer, pass, press, tap, textOf } from '../../../../test/world'
import type { Image } from '../../../engine'
import { LogicModule } from '../../../frame/LogicModule'
import { ItemUtil } from '../../../frame/util/ItemUtil'
import { SystemMsg, BattleMsg, ChampionMsg } from '../../../protocol'
import { FuncId } from '../../../protocol/FuncId'
import { MsgBoxMan } from '../../common/MsgBoxMan'
import { LevelUpMan } from '../../master/LevelUpMan'
import { Managers } from '../../Managers'
import { ChampionStore } from '../ChampionStore'
import { showMatch } from './showMatch'

const player = enterWorld(),
  { championshipsMan: man, battleMan, comRwdMan } = Managers
gm('level', 80)
LevelUpMan.getIns().closeUI()
pass(500)
man.openTabUi(0)
pass(16)

const ui = man.uiView,
  onTab = (tab: number) => {
    press(ui.tabType.getChildByName(`item${tab}`)!)
    pass(16)
  },
  copper = () => ItemUtil.getNumByItemStr('0:0:1'),
  answerBox = (sure: boolean) => {
    // The instance is not public, hence the cast to reach the buttons of the box that is open.
    const { btnSure, btnCancel } = (MsgBoxMan as unknown as { _ins: MsgBoxMan })._ins.uiView
    tap(sure ? btnSure : btnCancel)
    pass(200)
  },
  hours = (count: number) => {
    gm('hour', count)
    LogicModule.sendMsg(SystemMsg.HEART_BEAT_REQ)
    pass(200)
  },
  /** What the first tab shows: the flags of before and outside, and the match. */
  shown = () => [ui.box0NoOpenBox, ui.box0NoEnterBox, ui.boxVS].map(({ visible }) => visible)

test('who takes no part is told so; a guess costs copper, counts once a round, and pays double when it is right', () => {
  // The world starts in round 3 of a season that he has not joined, so of the three flags only
  // "outside" is up.
  expect([ChampionStore.round, ChampionStore.isFighting, ...shown()]).toEqual([3, true, false, true, false])
  onTab(1)
  expect([ui.boxVS.visible, ui.box1GuessTiemsLab.text, ui.dotGuess.visible]).toEqual([true, '3', true])
  const before = copper()
  tap(ui.box1GuessAImg)
  // Cancelling must leave the copper as it was.
  answerBox(false)
  expect(copper()).toBe(before)
  // The guess is confirmed while answers are late; the 400 ms that follow give its answer time to
  // arrive before the delay is lifted.
  answerLate()
  tap(ui.box1GuessAImg)
  answerBox(true)
  pass(400)
  answerLate(0)
  expect([copper(), ui.box1GuessALab.text, ui.box1GuessBLab.text, ui.box1GuessTiemsLab.text]).toEqual([
    before - 5000,
    '(已竞猜)',
    '竞猜',
    '2',
  ])
  // Two guesses are left, yet the dot is out: `canGuess` also wants no guess on the present round.
  expect(ui.dotGuess.visible).toBe(false)
  const notice = vi.spyOn(Managers.noticeMan, 'showNotice')
  tap(ui.box1GuessBImg)
  expect(notice).toHaveBeenLastCalledWith('本场比赛已竞猜')

  hours(1)
  // The list has the last guess first, so the first entry is the one just made.
  const [{ winner, guess }] = ChampionStore.guesses
  // Either side may win, so the expected sum depends on the outcome: a right guess gives 10000
  // back for the 5000 paid, a wrong one nothing.
  expect([winner === undefined, copper()]).toEqual([false, before - 5000 + (winner === guess ? 10_000 : 0)])
  expect([ui.box1GuessALab.text, ui.dotGuess.visible]).toEqual(['竞猜', true])

  const { length } = ChampionStore.guesses
  // A prize opens the reward window, which has to go before the next tap.
  comRwdMan.closeUI()
  pass(500)
  tap(ui.box1GuessAImg)
  // The answer to this guess gets lost, yet the guess must count exactly once: one entry more,
  // neither none nor two.
  loseAnswer(player, () => answerBox(true))
  pass(500)
  expect([ChampionStore.guesses.length - length, ui.box1GuessALab.text]).toEqual([1, '(已竞猜)'])
})

test('a season from within: round after round, the bracket, a head in the middle, the next one', () => {
  gm('champion')
  onTab(0)
  expect([ChampionStore.own!.joined, ...shown()]).toEqual([true, false, false, true])
  expect(textOf(ui.boxVS)).toMatch(/青岚 80级 \d+/)
  const watch = ui.boxVS.getChildByName('btnWatch')!
  expect(watch.visible).toBe(false)
  onTab(2)
  // During the selection nobody knows the last thirty-two, so the names are open and there is
  // nothing to watch.
  expect([ui.box2NameR7G1A.text, ui.btnBox2R7G1.visible]).toEqual(['待定', false])

  hours(7)
  expect([ChampionStore.period, ChampionStore.own!.records.length >= 6]).toEqual([ChampionStore.P2, true])
  // The first round of the last thirty-two is decided, so its winners already stand in R8, while
  // R9 still waits for them.
  expect([ui.box2NameR8G1A.text, ui.box2NameR9G1A.text]).toEqual([expect.not.stringMatching('待定'), '待定'])
  press(ui.btnBox2R7G1)
  expect(battleMan.isOpen).toBe(true)
  battleMan.closeUI()
  // The window is opened anew on the bracket, since without a wanted tab being named the test
  // would rely on the default.
  man.openTabUi(2)
  pass(16)
  // his own, if he is in one
  const names = ChampionStore.FIGHTGROUPNAME,
    group = names.indexOf(ui.box2GroupName.text)
  tap(ui.btnBox2Pre)
  pass(16)
  // From group 0, `names.at(-1)` is the last group, just as (0 + 3) % 4 = 3 in the window.
  expect([ui.box2GroupName.text, ui.box2NameR8G1A.text]).toEqual([names.at(group - 1), expect.not.stringMatching('待定')])
  // A lost answer must not take him off the page to which he has turned.
  loseAnswer(player, () => {})
  pass(500)
  expect(ui.box2GroupName.text).toBe(names.at(group - 1))

  hours(4)
  // The second item of the bracket shows the final, whose winner's head is the single child of the
  // box.
  tap(ui.tabBox2Type.getChildByName('item1')!)
  pass(16)
  expect([ChampionStore.period, ui.box2PlayerHeadBox.children.length, ui.boxOpenTip.visible]).toEqual([ChampionStore.P4, 1, true])
  expect(ChampionStore.seasonResult).toEqual({ rank: ChampionStore.own!.rank, round: expect.any(Number), win: expect.any(Number) })
  expect(ChampionStore.own!.best).toBe(ChampionStore.own!.rank)
  onTab(3)
  expect(textOf(ui.box3RankList.getCell(0)!)).toMatch(/^\d+ \S+ 战力: \d+ 选拔赛分数: \d+ \d+$/)

  onTab(0)
  hours(3)
  expect([ChampionStore.period, ...shown(), ui.boxOpenDayTip.text]).toEqual([0, true, false, false, '下次三界争霸 07月02号'])
  // it begins while he looks
  hours(9)
  comRwdMan.closeUI()
  // This hour ticks by instead of being jumped, so the countdown in the open window can run out
  // and ask for the new season.
  pass(3600_000)
  expect([ChampionStore.round, ui.box0NoOpenBox.visible]).toEqual([1, false])

  // a day later, at the same round of another season, its final is shown as one to come
  hours(7)
  onTab(2)
  // The round number is the same again; only `openTime` tells the two seasons apart.
  hours(24)
  expect(textOf(ui)).toContain('待定')
})

test('the line-up with which the season has begun fights it, whatever stands there later', () => {
  const { tid, grids } = lineUpOf(player.role, FuncId.CHAMPION),
    line = (count: number) =>
      LogicModule.sendMsg(BattleMsg.POSITION_SET_REQ, { funcId: FuncId.CHAMPION, tid, grids: grids.slice(0, count) })
  // One hero stands there when the season begins, and five are set afterwards.
  line(1)
  gm('champion')
  line(5)
  // Going by tab 1 makes tab 0 a new choice, so its match is asked for again.
  for (const tab of [1, 0]) onTab(tab)
  // His own side comes first and still has one hero; the enemy has five.
  expect(ui.boxVS.dataSource.teams.map(({ hs }) => hs.length)).toEqual([1, 5])
})

test('no tab begins with the match of an earlier round', () => {
  // While tab 1 is open, the new round drops the stored own match. Tab 0 therefore has nothing to
  // show until its delayed answer comes.
  onTab(1)
  hours(1)
  answerLate()
  onTab(0)
  expect(ui.boxVS.visible).toBe(false)
  pass(400)
  answerLate(0)
  expect(ui.boxVS.visible).toBe(true)
})

test('what the first tab shows in each period, to who takes part and to who does not', () => {
  gm('champion')
  onTab(0)
  const { own, openTime, _overTime: overTime, endTime, nextTime } = ChampionStore,
    rounds = [0, 1, 7, 10, 11],
    at = (joined: boolean) =>
      rounds.map((round, period) => {
        // The messages are executed as if received, so each period can be tried without playing up
        // to it.
        LogicModule.exeMsg(ChampionMsg.MY_DATA_REC, { data: { ...own!, joined } })
        LogicModule.exeMsg(ChampionMsg.DATA_REC, { data: { period, round, openTime, overTime, endTime, nextTime } })
        pass(16)
        return ['before', 'outside', 'match'].filter((_, i) => shown()[i]).join()
      })
  expect(at(true)).toEqual(['before', 'match', 'match', 'match', 'match'])
  expect(at(false)).toEqual(['before', 'outside', 'outside', 'outside', 'outside'])
})

// Expected are the two names, then the picture number of the two lines of the first player, the
// two of the second and the one leading on. A winner turns his own lines and the one leading on
// from 1 to 2.
test.each([
  ['still to come', undefined, ['待定', '待定', 1, 1, 1, 1, 1]],
  ['being fought', {}, ['甲', '乙', 1, 1, 1, 1, 1]],
  ['won by the first', { winner: 0 }, ['甲', '乙', 2, 2, 1, 1, 2]],
  ['won by the second', { winner: 1 }, ['甲', '乙', 1, 1, 2, 2, 2]],
])('the lines of a match %s', (_, match, expected) => {
  const [a, b] = ['甲', '乙'].map(name => ({ profile: { name } }))
  showMatch(ui, 'R7G1', match && ({ ...match, a, b } as never))
  const lines: Image[] = [ui.box2LineR7G1A_0, ui.box2LineR7G1A_1, ui.box2LineR7G1B_0, ui.box2LineR7G1B_1, ui.box2LineR7G1]
  expect([ui.box2NameR7G1A.text, ui.box2NameR7G1B.text, ...lines.map(({ skin }) => Number(/line(\d)/.exec(skin)![1]))]).toEqual(expected)
})
