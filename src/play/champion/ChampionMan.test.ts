/*
 * Follows the hall of the best through a championship in a simulated world: empty podium, final
 * ranking, result, records, and thumbs given on either board. The tests share one player, one
 * window and one clock, so they must run in this order; each starts from the tab and the season
 * that the one before left. Replies are delayed or lost on purpose to see what shows in between.
 */
import { expect, test, vi } from 'vitest'
import { answerLate, enterWorld, gm, loseAnswer, pass, tap, textOf } from '../../../test/world'
import type { Sprite } from '../../engine'
import { LogicModule } from '../../frame/LogicModule'
import { GameCmd } from '../../frame/GameCmd'
import { GameData } from '../../frame/GameData'
import { SystemMsg, RankMsg } from '../../protocol'
import { FuncId } from '../../protocol/FuncId'
import { ArenaStore } from '../arena/ArenaStore'
import { LevelUpMan } from '../master/LevelUpMan'
import { Managers } from '../Managers'
import { RankArenaMan } from '../rank/boards'
import { ChampionGuessMan } from './ChampionGuessMan'
import { ChampionRankMan } from './ChampionRankMan'
import { ChampionRecordMan } from './ChampionRecordMan'
import { ChampionSettleMan } from './ChampionSettleMan'
import { ChampionStore } from './ChampionStore'

const player = enterWorld()
gm('level', 80)
LevelUpMan.getIns().closeUI()
pass(500)
const { championMan: man } = Managers,
  sent = vi.spyOn(LogicModule.connection!, 'sendMsg'),
  greeted = vi.spyOn(Managers.mainCityMan, 'openAtReturn')
man.openTabUi(1)
pass(16)

/**
 * A place is read from its kongLab while that is visible and from its chengHaoBox otherwise. A
 * thumb is read as its count and whether it can still be pressed.
 */
const ui = man.uiView,
  podium = ui.topShowBox,
  part = (name: string) => podium.getChildByName<Sprite>(name)!,
  names = () => [0, 1, 2].map(i => textOf(part(part(`kongLab${i}`).visible ? `kongLab${i}` : `chengHaoBox${i}`))),
  thumb = (i: number) => [Number(textOf(part(`btnAdmired${i}`))), !part(`btnAdmired${i}`).disabled],
  ranking = ChampionRankMan.getIns(),
  asked = (id: string) => sent.mock.calls.filter(([sent]) => sent === id).length,
  onTab = (tab: number) => tap(ui.tabType.getChildByName(`item${tab}`)!),
  hours = (count: number) => {
    // A heartbeat and a short wait follow the jump, so that the change of time is worked through
    // before anything is checked.
    gm('hour', count)
    LogicModule.sendMsg(SystemMsg.HEART_BEAT_REQ)
    pass(200)
  }

test('while the championship is fought nobody stands on its podium, and nobody is asked; then the best do', () => {
  expect([ChampionStore.isFighting, ...names(), asked(RankMsg.CHAMPION_RANK_REQ)]).toEqual([true, '虚位以待', '虚位以待', '虚位以待', 0])
  expect([ui.detailBox0.visible, ui.detailBox1.visible, ui.roundTipLab.text, ui.rankLab1.text]).toEqual([
    false,
    true,
    '选拔赛第3回合',
    '未上榜',
  ])
  tap(ui.btnRank)
  // The ranking may be read during the fights, but its hundred rows must not fill the podium
  // below.
  expect([ranking.uiView.rankList.array!.length, ...names()]).toEqual([100, '虚位以待', '虚位以待', '虚位以待'])
  ranking.closeUI()
  gm('champion')
  hours(11)
  // Ranks count from 0, so one is added for display. The current and the best rank read alike
  // here, which is why one text is expected twice.
  expect([ui.roundTipLab.text, ui.rankLab1.text, ui.rankHistory1.text]).toEqual([
    '活动已结束',
    ...Array(2).fill(`${ChampionStore.own!.rank + 1}名`),
  ])
  // One request comes from the ranking opened above, the other from the podium once the fights are
  // over.
  expect(asked(RankMsg.CHAMPION_RANK_REQ)).toBe(2)
  expect(names()).not.toContain('虚位以待')
})

test('a season ends with its result, once, and every match of it is on record', () => {
  const settle = ChampionSettleMan.getIns(),
    { rank, round, win } = ChampionStore.seasonResult!
  // The spy was set before the season ended, so it counts how often the result was put up for
  // showing.
  expect(greeted.mock.calls.filter(([man]) => man === settle)).toHaveLength(1)
  settle.openUI()
  expect(textOf(settle.uiView)).toBe(`排名: ${rank + 1}名 比赛场数: ${round}场 获胜场数: ${win}场 恭喜 青岚 获得以上成就`)
  tap(settle.uiView)
  expect(settle.isOpen).toBe(false)

  const records = ChampionRecordMan.getIns()
  records.openUI()
  expect([records.uiView.recordList.array!.length, records.uiView.noAnythingBox.visible]).toEqual([round, false])
  expect(textOf(records.uiView.recordList.getCell(0)!)).toMatch(/青岚 .*选拔赛第6回合 .*获得积分: \+(20|5)$/)
  records.closeUI()
  const guesses = ChampionGuessMan.getIns()
  guesses.openUI()
  expect(guesses.uiView.noAnythingBox.visible).toBe(true)
  guesses.closeUI()
})

test('nobody of the board before stands on another one, and a thumb that was given stays dark on both', () => {
  answerLate()
  onTab(0)
  // The podium is blank as soon as the tab turns, long before the delayed reply is there.
  expect(textOf(podium)).toBe('')
  pass(400)
  const [count, isOn] = thumb(0)
  expect(isOn).toBe(true)
  tap(part('btnAdmired0'))
  // A redraw before the server has answered must neither take the thumb back nor count it twice.
  man.draw()
  expect(thumb(0)).toEqual([(count as number) + 1, false])
  pass(400)
  answerLate(0)
  // Turning away and back loads the board again, which must bring the same count and a dark thumb.
  onTab(1)
  onTab(0)
  pass(16)
  expect(thumb(0)).toEqual([(count as number) + 1, false])
})

test('who may not see the championship yet is told so, and stays with the arena', () => {
  // Only the championship is closed, since the hall itself needs the arena to be open.
  const closed = vi.spyOn(Managers.funcMan, 'checkFuncOpen').mockImplementation(funcId => funcId !== FuncId.CHAMPION)
  man.closeUI()
  man.openTabUi(1)
  expect([ui.tabType.selectedIndex, ui.detailBox0.visible, ui.detailBox1.visible]).toEqual([0, true, false])
  // Later tests turn to the championship again and need the real check.
  closed.mockRestore()
})

test('the podium and the ranking over it each get their own reply; a new name shows at once', () => {
  answerLate()
  onTab(1)
  tap(ui.btnRank)
  pass(400)
  answerLate(0)
  // Both lists are on their way at once; a hundred rows above and three places below show that
  // neither took the other's reply.
  expect([ranking.uiView.rankList.array!.length, podium.dataSource.length]).toEqual([100, 3])
  expect(textOf(ranking.uiView)).toContain('青岚')
  ranking.closeUI()
  pass(500)
  // The answer is lost while the ranking opens, yet the list is filled once the connection is
  // back.
  loseAnswer(player, () => tap(ui.btnRank))
  pass(500)
  expect(ranking.uiView.rankList.array!.length).toBe(100)

  // a thumb there counts below, also while a list is on its way
  const [count] = thumb(1),
    given = ArenaStore.data!.admired.length
  answerLate()
  ranking.openUI()
  tap(ranking.uiView.rankList.getCell(1)!.getChildByName('btnAdmired')!)
  pass(500)
  answerLate(0)
  // The thumb given in the ranking counts once on the podium, once in its own row and once among
  // those the player has given, even though the late list arrives after it.
  expect([thumb(1), textOf(ranking.uiView.rankList.getCell(1)!), ArenaStore.data!.admired.length]).toEqual([
    [(count as number) + 1, false],
    expect.stringMatching(` ${(count as number) + 1}$`),
    given + 1,
  ])
  ranking.closeUI()
  onTab(0)
  tap(ui.btnRank)
  expect(RankArenaMan.getIns().isOpen).toBe(true)
  RankArenaMan.getIns().closeUI()

  const { master } = GameData.getIns()
  gm('cups', 9999)
  // Turning away and back makes the podium ask again, so the new first place shows.
  onTab(1)
  onTab(0)
  expect(names()[0]).toBe('青岚')
  Object.assign(master.profile, { name: '新名' })
  // The name was changed in place, so the command has to tell the hall of it; no tab is turned and
  // no list asked for.
  LogicModule.exeCmd(GameCmd.PROFILE_CHANGE)
  expect([names()[0], thumb(0)[1]]).toEqual(['新名', false])
})

test('nobody reads that a place is free where he saw the hall empty during the fights', () => {
  gm('champion')
  onTab(1)
  man.closeUI()
  // The fights end while the hall is closed, so what it last showed is out of date when it opens
  // again.
  hours(11)
  answerLate()
  man.openTabUi(1)
  // Until the reply comes the places are blank, rather than announced as free.
  expect(textOf(podium)).toBe('')
  pass(400)
  answerLate(0)
  expect(names()).not.toContain('虚位以待')
})

test('a hall that stays open until the connection is back next day shows the best of that day', () => {
  const before = names()
  // The change of day falls into the lost connection; the hall catches up once the player is back
  // in.
  loseAnswer(player, () => gm('hour', 24))
  pass(500)
  expect(names()).not.toEqual(before)
})
