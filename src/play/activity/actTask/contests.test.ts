/*
 * Plays two task events through their screens with a player of level 100. The first test follows
 * the tower contest from its first counted floors through claim, ranking and prize list to the
 * letter after its end; the second claims a star task of the limited hero.
 */
import { expect, test, vi } from 'vitest'
import { enterWorld, gm, pass, tap, textOf } from '../../../../test/world'
import { GameData } from '../../../frame/GameData'
import { LogicModule } from '../../../frame/LogicModule'
import { SystemMsg } from '../../../protocol'
import { Managers } from '../../Managers'
import { LevelUpMan } from '../../master/LevelUpMan'
import { ActCountTaskRankMan } from '../actCountTask/ActCountTaskRankMan'
import { ActCountTaskRwdMan } from '../actCountTask/ActCountTaskRwdMan'

enterWorld()
const { actCTTowerMan, limitTimeMan, limitEliteUpStar, mailMan, towerMan, comRwdMan } = Managers,
  { wallet } = GameData.getIns().master,
  FLOOR = 11
gm('level', 100)
LevelUpMan.getIns().closeUI()
const rows = () => actCTTowerMan.uiView.listCell.children.map(textOf)

test('a contest counts from its first floor to the letter with the prize', () => {
  towerMan.openUI()
  tap(towerMan.uiView.btnActTower)
  pass(16)
  const { listCell, btnRank, btnRwd, labTime } = actCTTowerMan.uiView
  expect([limitTimeMan.isOpen, labTime.text, rows()[0]]).toEqual([true, '6天11小时', '爬塔获胜或扫荡3次 0/3 10 10 前往'])
  gm('count', FLOOR, 5)
  expect([rows()[0], towerMan.uiView.dotAct.visible]).toEqual(['爬塔获胜或扫荡3次 3/3 10 10 领取', true])
  // Taken before the claim, so that the difference of 10 is the prize alone. The claimed task is
  // then expected at the end of the list, in state 2.
  const { m1 } = wallet
  tap(listCell.children[0].getChildByName('btnGet')!)
  pass(16)
  expect([wallet.m1 - m1, towerMan.uiView.dotAct.visible, listCell.array!.at(-1)!.state]).toEqual([10, false, 2])
  comRwdMan.closeUI()

  // after some days others have done something too
  gm('hour', 5 * 24)
  // Five of the 6 days and 11 hours have passed, so the contest still counts: 5 from before and 60
  // now make the 65 in the ranking.
  gm('count', FLOOR, 60)
  tap(btnRank)
  pass(16)
  const { rankList, myNum } = ActCountTaskRankMan.getIns().uiView
  expect([rankList.array!.length, myNum.text]).toEqual([80, '65'])
  const place = rankList.array!.findIndex(({ value }) => value === 65) + 1
  ActCountTaskRankMan.getIns().closeUI()
  tap(btnRwd)
  pass(16)
  const { prizeList, prizeMyRank, prizeMyList } = ActCountTaskRwdMan.getIns().uiView
  expect([prizeList.array!.length, prizeMyRank.text, prizeMyList.array!.length]).toEqual([6, `${place}`, 2])

  gm('eventWeek', 2)
  // The prize popup was left open above and has to close together with the contest's screen.
  expect([actCTTowerMan.actOpen, actCTTowerMan.isOpen, ActCountTaskRwdMan.getIns().isOpen]).toEqual([false, false, false])
  // counts after the end change nothing
  gm('count', FLOOR, 1000)
  LogicModule.sendMsg(SystemMsg.HEART_BEAT_REQ)
  mailMan.openUI()
  expect(textOf(mailMan.uiView.listMail)).toContain('登塔竞赛排名奖励')
})

test('tasks for the stars of the limited hero tell how far he is', () => {
  gm('eventWeek', 3)
  // The prize popup is kept from opening over the list.
  vi.spyOn(comRwdMan, 'show').mockImplementation(() => {})
  limitEliteUpStar.openUI()
  const { listCell } = limitEliteUpStar.uiView
  expect(textOf(listCell.children[0])).toContain('5/5')
  tap(listCell.children[0].getChildByName('btnGet')!)
  pass(16)
  // The claim brings up a task with a higher goal, while the count of 5 stays.
  expect(textOf(listCell.children[0])).toContain('5/6')
})
