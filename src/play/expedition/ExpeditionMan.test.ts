/*
 * Plays the expedition through its pages, from the choice of a difficulty over lost and won fights
 * to chests and the change of day. The tests share one player and one world and must run in order:
 * the first chooses the difficulty that the second fights in, and the third builds on that cycle.
 * Most steps are taps, while messages sent directly stand for what the buttons don't allow or skip
 * the wait for a battle's result.
 */
import { expect, test, vi } from 'vitest'
import { atLevel, enterWorld, gm, pass, tap, textOf } from '../../../test/world'
import { GameData } from '../../frame/GameData'
import { LogicModule } from '../../frame/LogicModule'
import { BattleMsg, ExpeditionMsg, type VideoEntry } from '../../protocol'
import { FuncId } from '../../protocol/FuncId'
import { BattleFailMan } from '../battle/BattleFailMan'
import { BattleVictoryMan } from '../battle/BattleVictoryMan'
import type { BaseCell } from '../common/BaseCell'
import { RewardPreviewMan } from '../common/RewardPreviewMan'
import { HeroObserveMan } from '../hero/HeroObserveMan'
import { Managers } from '../Managers'
import { PositionStore } from '../position/PositionStore'
import { ExpeditionChooseMan } from './ExpeditionChooseMan'
import { ExpeditionDetailMan } from './ExpeditionDetailMan'
import { ExpeditionPositionMan } from './ExpeditionPositionMan'
import { ExpeditionVideoMan } from './ExpeditionVideoMan'

const player = enterWorld(),
  { expeditionMan, battleMan, noticeMan, comRwdMan } = Managers,
  { bag, master } = GameData.getIns(),
  choose = ExpeditionChooseMan.getIns(),
  detail = ExpeditionDetailMan.getIns(),
  panel = ExpeditionPositionMan.getIns(),
  told = vi.spyOn(noticeMan, 'showNotice'),
  lastTold = () => told.mock.lastCall?.[0]
/** Goes from the detail through the line-up into the fight, and on to its result. */
function fight(meanwhile = () => {}): boolean {
  tap(detail.uiView.btnBattle)
  tap(panel.uiView.btnBattle)
  // Runs between the start of the battle and the request for its result, which lets a test leave
  // and come back in the middle.
  meanwhile()
  expect(battleMan.funcId).toBe(FuncId.EXPEDITION)
  LogicModule.sendMsg(BattleMsg.BATTLE_RESULT_REQ, { funcId: FuncId.EXPEDITION, skip: true })
  const won = BattleVictoryMan.getIns().isOpen
  if (won) BattleVictoryMan.getIns().closeUI()
  else BattleFailMan.getIns().closeUI()
  pass(16)
  return won
}
atLevel(50)

test('each cycle begins with the choice of a difficulty', () => {
  expeditionMan.openUI()
  pass(16)
  const { box1, box2, box3 } = choose.uiView
  // The title has no name in brackets as long as the difficulty is 0.
  expect([choose.isOpen, textOf(expeditionMan.uiView.labTitle)]).toEqual([true, '昆仑秘境'])
  tap(box2)
  // Nothing is cleared yet, so 0 + 1 < 2 holds and the missing clear is told, whatever the power.
  expect(lastTold()).toBe('全部通关上一难度后开启')
  // Goes past the hidden button, to show that the server refuses the choice too: the difficulty
  // stays 0.
  LogicModule.sendMsg(ExpeditionMsg.DIFF_CHOSE_REQ, { difficulty: 3 })
  expect([expeditionMan.getChoseDiff(), box3.getChildByName('btnChose')!.visible]).toEqual([0, false])
  // the record that follows from a choice comes after its answer
  LogicModule.exeMsg(ExpeditionMsg.DIFF_CHOSE_REC, { difficulty: 1 })
  pass(16)
  expect(choose.isOpen).toBe(false)
  // The answer played in above changed the client alone. Fresh data brings back difficulty 0, and
  // the page's draw opens the choice again for the tap below.
  LogicModule.sendMsg(ExpeditionMsg.DATA_REQ)
  pass(16)
  tap(box1.getChildByName('btnChose')!)
  expect([choose.isOpen, textOf(expeditionMan.uiView.labTitle)]).toEqual([false, '昆仑秘境(普通)'])
})

test('an enemy is worn down in several fights; who falls is out until the next cycle', () => {
  const { box1, box2 } = expeditionMan.uiView
  tap(box2)
  expect(lastTold()).toBe('请通关前置关卡')
  tap(box1)
  const health = () => detail.uiView.listHero.array!.map(({ hpRate }) => hpRate)
  // No wounds are on record for this enemy, so each of his heroes falls back to a rate of 1.
  expect([textOf(detail.uiView.labTitle), health()]).toEqual(['第1关', [1, 1, 1, 1, 1]])
  tap(detail.uiView.listHero.getCell(0)!)
  expect(HeroObserveMan.getIns().isOpen).toBe(true)
  HeroObserveMan.getIns().closeUI()

  // the new player's story team is far too weak, and coming back heals no wounds
  const wounds = () => Object.values(expeditionMan.getHeroHPExtend())
  const comeBack = () => {
    player.leave()
    player.enter()
    // The five are at 0 before the result has been asked for, so the losses already stand when the
    // player comes back.
    expect(wounds()).toEqual([0, 0, 0, 0, 0])
  }
  expect(fight(comeBack)).toBe(false)
  // The stored line-up still names the five who fought, which gives the ids of the fallen.
  const fallen = PositionStore.getHeroIdHexArr(FuncId.EXPEDITION)
  tap(box1)
  tap(detail.uiView.btnBattle)
  const { listHero, btnOneKey, btnClose } = panel.uiView
  const dead = listHero.array!.findIndex(({ heroData }) => heroData.idHex === fallen[0])
  listHero.scrollTo(dead)
  tap(listHero.getCell(dead)!)
  pass(300)
  tap(btnOneKey)
  const chosen = listHero.array!.filter(({ select }) => select).map(({ heroData }) => heroData.idHex!)
  // Neither the tap on a dead hero nor the one-key button may bring back one of the fallen, and
  // five others are found.
  expect([chosen.length, chosen.filter(id => fallen.includes(id))]).toEqual([5, []])
  tap(btnClose)

  tap(box1)
  tap(detail.uiView.btnBattle)
  tap(btnOneKey)
  tap(panel.uiView.btnBattle)
  // Taken just before the result, so that the difference below is what this one fight paid.
  const { m0 } = master.wallet
  LogicModule.sendMsg(BattleMsg.BATTLE_RESULT_REQ, { funcId: FuncId.EXPEDITION, skip: true })
  expect([BattleVictoryMan.getIns().isOpen, master.wallet.m0 - m0, expeditionMan.getPassLevel()]).toEqual([true, 10000, 1])
  BattleVictoryMan.getIns().closeUI()
  pass(16)
  expect(textOf(expeditionMan.uiView.boxRwd)).toBe('今日已获得奖励： 10000 10')
  tap(box1)
  // Level 1 is passed now, and 1 >= 1 disables the button; the beaten enemy stays at 0.
  expect([detail.uiView.btnBattle.disabled, health()]).toEqual([true, [0, 0, 0, 0, 0]])
  // both own fights, and those of others
  tap(detail.uiView.btnVideo)
  const videos = ExpeditionVideoMan.getIns(),
    { recordList } = videos.uiView
  expect([recordList.array!.length, textOf(recordList.getCell(0)!)]).toEqual([4, expect.stringContaining('录像(普通)-1关')])
  // all of them show the enemy as strong as he was, and those who beat him were hardly stronger
  const sides = recordList.array!.map(({ data: { replayProfile } }) => [replayProfile.A.ms.power!, replayProfile.B.ms.power!])
  expect(new Set(sides.map(([, enemy]) => enemy)).size).toBe(1)
  // Leaves out the first two, the player's own fights, and checks the other 4 - 2 = 2.
  for (const [winner, enemy] of sides.slice(2)) expect(winner / enemy).toBeLessThan(1.5)
  recordList.scrollTo(2)
  const play = recordList.getCell<BaseCell<VideoEntry>>(2)!
  tap(play.getChildByName('btnToReplay')!)
  expect(battleMan.isOpen).toBe(true)
  battleMan.stopWatch(battleMan.funcId)
  videos.closeUI()
  detail.closeUI()
})

test('chests show what is in them, are claimed once, and begin anew with the day', () => {
  const { chest3 } = expeditionMan.uiView,
    preview = RewardPreviewMan.getIns()
  // Only level 1 is passed, so the chest of level 3 can't be claimed and shows its contents
  // instead.
  tap(chest3)
  expect(preview.isOpen).toBe(true)
  preview.closeUI()
  gm('levels', '15')
  // Clearing all fifteen levels counts as having passed difficulty 1.
  expect(expeditionMan.getPassDiff()).toBe(1)
  // Goes back to 3 passed levels, which makes the first chest claimable and level 4 the next to
  // fight.
  gm('levels', '3')
  pass(16)
  const { p0 } = master.wallet
  tap(chest3)
  comRwdMan.closeUI()
  // State 2 marks the chest as claimed; the second tap below gives a notice and leaves the gain at
  // 30.
  expect([master.wallet.p0 - p0, chest3.dataSource]).toEqual([30, 2])
  tap(chest3)
  expect([lastTold(), master.wallet.p0 - p0]).toEqual(['奖励已领取', 30])

  // the new cycle's choice waits until the old one's last fight has been seen, which pays and changes nothing in the new one
  tap(expeditionMan.uiView.box4)
  tap(detail.uiView.btnBattle)
  tap(panel.uiView.btnOneKey)
  tap(panel.uiView.btnBattle)
  // The day changes while the battle is still on show.
  gm('day')
  expect([expeditionMan.getChoseDiff(), choose.isOpen, expeditionMan.getHeroHPExtend()]).toEqual([0, false, {}])
  const { m0 } = master.wallet
  battleMan.skip()
  pass(16)
  expect([BattleVictoryMan.getIns().isOpen, master.wallet.m0 > m0]).toEqual([true, true])
  // The win was paid, but it belongs to the old cycle: no level is passed in the new one and no
  // hero is hurt.
  expect([expeditionMan.getPassLevel(), expeditionMan.getHeroHPExtend()]).toEqual([0, {}])
  for (const end of [BattleVictoryMan.getIns(), BattleFailMan.getIns()]) end.closeUI()
  pass(16)
  expect(choose.isOpen).toBe(true)
  // or until a replay has
  tap(choose.uiView.box1.getChildByName('btnChose')!)
  tap(expeditionMan.uiView.box1)
  tap(detail.uiView.btnVideo)
  tap(ExpeditionVideoMan.getIns().uiView.recordList.getCell(0)!.getChildByName('btnToReplay')!)
  gm('day')
  // The replay is still open, so the choice for the new cycle has to wait until it closes.
  expect([battleMan.isOpen, choose.isOpen]).toEqual([true, false])
  battleMan.closeUI()
  pass(16)
  expect(choose.isOpen).toBe(true)
  expect(bag.hero.list.length).toBeGreaterThan(0)
})
