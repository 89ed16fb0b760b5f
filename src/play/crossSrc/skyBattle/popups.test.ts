/*
 * Checks the popups around the ladder: the ranking with its prizes, the general leaderboard, the
 * result and the reports. A season is put straight into the store instead of being played, and the
 * tests then set the player's rank there and look at what is drawn. The rank stays in the store
 * between tests, so they set it anew before they rely on it.
 */
import { expect, test, vi } from 'vitest'
import { answerLate, atLevel, enterWorld, gm, pass, tap, textOf } from '../../../../test/world'
import { GameData } from '../../../frame/GameData'
import type { BattleScript, Bodies } from '../../../protocol'
import { Managers } from '../../Managers'
import { RankKFtiantiMan } from '../../rank/boards'
import { SkyBattle2Man } from './SkyBattle2Man'
import { SkyBattle3Man } from './SkyBattle3Man'
import { SkyBattle6Man } from './SkyBattle6Man'
import { SkyBattleStore } from './SkyBattleStore'

enterWorld()
atLevel(80)
const ranking = SkyBattle3Man.getIns(),
  { serverTime: now, master } = GameData.getIns()
/**
 * The dates lie on both sides of the present, which makes the season count as open.
 */
const season = { startTime: now - 1000, overTime: now + 1e6, isAllow: true, playTimes: {}, admired: [], list: [] }
SkyBattleStore.data = { ...season, rank: 150 }

test('the prize of the own place: the first, the last of a range, the open range, none', () => {
  ranking.openUI()
  tap(ranking.uiView.tabType.getChildByName('item1')!)
  pass(16)
  const { prizeMyRank, prizeMyList, prizeList } = ranking.uiView
  const prizeAt = (rank: number) => {
    SkyBattleStore.rank = rank
    ranking.draw()
    return `${prizeMyRank.text} ${prizeMyList.array!.map(({ num }) => num)}`
  }
  // 10 still gets the prize of the row 4-10, and 5000 falls into the last row, which has no end.
  // Without a place both the prize and its numbers are empty.
  expect([1, 10, 57, 5000, -1].map(prizeAt)).toEqual(['1 1400,840,7', '10 800,480,4', '57 400,240,2', '5000 200,120,1', '暂无 '])
  expect(textOf(prizeList.getCell(3)!)).toMatch(/^4-10/)
  ranking.closeUI()
})

test('below the first hundred the leaderboards, too, tell the own place and guild', () => {
  const board = RankKFtiantiMan.getIns(),
    own = () => [board.uiView.myIndexBox, board.uiView.myGuildName].map(textOf)
  SkyBattleStore.rank = 150
  gm('guildPost', 0)
  board.openUI()
  expect(own()).toEqual(['150', '万剑宗'])
  SkyBattleStore.rank = -1
  // Opening a board that is already open is enough to show the new rank.
  board.openUI()
  expect(own()[0]).toBe('未上榜')
  board.closeUI()
})

test('the list puts the own place right while the season runs', () => {
  const { rankMyIndex, rankList } = ranking.uiView
  SkyBattleStore.rank = 150
  ranking.openUI()
  pass(16)
  expect([textOf(rankMyIndex), textOf(rankList.getCell(3)!)]).toEqual(['150', expect.stringMatching(/^4 \d+ \[\d+服\]\S+ \S+ 战力: \d+$/)])
  ranking.closeUI()
  // Index 6 is the seventh place, which now belongs to the player.
  const msList = (rankList.array as Bodies['30000.9']['msList']).map((entry, i) =>
    i === 6 ? { ...entry, owner: { ...entry.owner, _idHex: master.idHex } } : entry,
  )
  // Answers within the call itself, so the list is there as soon as the popup opens.
  const ask = vi.spyOn(Managers.rankMan, 'ask').mockImplementation((_id, _body, done) => (done as (reply: object) => void)({ msList }))
  ranking.openUI()
  pass(16)
  ask.mockRestore()
  // The list corrects the store as well as the label, from 150 to 7.
  expect([textOf(rankMyIndex), SkyBattleStore.rank]).toEqual(['7', 7])
  // the server tells a newer one
  SkyBattleStore.rank = 5
  ranking.draw()
  // Drawing again must not bring back the 7 of the older list.
  expect(SkyBattleStore.rank).toBe(5)
  ranking.closeUI()
})

test('a result tells the new place, and how many were gained; the best can be watched', () => {
  const result = SkyBattle6Man.getIns(),
    closed = vi.fn(),
    gained = (before: number, rank: number) => {
      // No fight is played here, so the place before it is set by hand.
      SkyBattleStore._oldRank = before
      result.openOverUi({ funcId: 91000, win: true, rank, reward: { items: [] } }, {} as BattleScript, closed)
      const { points0, upTag0, upPoints0 } = result.uiView
      return [points0.text, upTag0.visible && upPoints0.text]
    }
  // From 150 to 120 are 30 places. 1001 stands for no place before, so no gain of 881 is claimed,
  // and a lost place shows none either.
  expect([gained(150, 120), gained(120, 120), gained(1001, 120), gained(150, -1)]).toEqual([
    ['120', '30'],
    ['120', false],
    ['120', false],
    ['暂无', false],
  ])
  tap(result.uiView.btnCancel)
  // Three results were replaced by the next one without a choice, which counts as not going back.
  expect(closed.mock.calls.map(([further]) => further)).toEqual([false, false, false, true])

  const reports = SkyBattle2Man.getIns()
  answerLate()
  reports.openUI()
  const { recordList, typeTab, noAnythingBox } = reports.uiView
  // While the answer is on its way nobody knows whether there are fights, so the hint of emptiness
  // has to wait.
  expect(noAnythingBox.visible).toBe(false)
  pass(300)
  answerLate(0)
  expect([recordList.array, noAnythingBox.visible]).toEqual([[], true])
  tap(typeTab.getChildByName('item1')!)
  expect(noAnythingBox.visible).toBe(false)
  tap(recordList.getCell(0)!.getChildByName('btnWatch')!)
  expect(Managers.battleMan.isOpen).toBe(true)
})
