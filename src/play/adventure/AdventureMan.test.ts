/*
 * Plays the adventure from the idle fight to the bosses and checks what each of them pays. The
 * tests share one player and one set of popups, so they run in order, and a test that needs a
 * certain stage, level or idle time sets it with a gm command. Time moves only through pass, and
 * popups of new levels are closed by readNews before the next check. The last two work closer to
 * the rules: one sets the idle record by hand, the other lets teams fight without any screen.
 */
import { expect, test, vi } from 'vitest'
import { makeFight } from '../../../sandbox/server/battle/fight'
import { fighter } from '../../../sandbox/server/battle/fighter'
import { monsters } from '../../../sandbox/server/battle/sides'
import { formFirst } from '../../../sandbox/server/hero/company'
import { samples } from '../../../sandbox/templates'
import { enterWorld, gm, loseAnswer, pass, tap, textOf } from '../../../test/world'
import { GameCmd } from '../../frame/GameCmd'
import { GameData } from '../../frame/GameData'
import { LogicModule } from '../../frame/LogicModule'
import { NetClient } from '../../frame/NetClient'
import { FuncId } from '../../protocol/FuncId'
import { DONE } from '../../protocol/wire'
import { BattleFailMan } from '../battle/BattleFailMan'
import { BattleVictoryMan } from '../battle/BattleVictoryMan'
import { Managers, Popups } from '../Managers'
import { LevelUpMan } from '../master/LevelUpMan'
import { AdventureStore } from './AdventureStore'
import { AdvHangUpMan } from './AdvHangUpMan'
import { AdvProfitMan } from './AdvProfitMan'

const player = enterWorld()
const { adventureMan: man, battleMan, noticeMan } = Managers,
  { master } = GameData.getIns(),
  { ADVENTURE_BOSS, ADVENTURE_HANG_BATTLE } = FuncId,
  victory = BattleVictoryMan.getIns(),
  hangUp = AdvHangUpMan.getIns(),
  profit = AdvProfitMan.getIns()
/** Waits for the pictures, then for the end of the fight, and reads what levels bring. */
const seeItThrough = () => {
  pass(120_000)
  readNews()
}
/**
 * The short pass after closing lets one more frame be drawn.
 */
const readNews = () => {
  LevelUpMan.getIns().closeUI()
  pass(16)
}

test('idling goes on behind the screen, boss after boss falls, and a lost connection costs no result', () => {
  man.openUI()
  // The container tells the two kinds of fight apart: idling plays inside the adventure's
  // platform, a boss fight, further down, in none.
  expect([battleMan.funcId, battleMan.container]).toEqual([ADVENTURE_HANG_BATTLE, man.uiView.boxPlatform])
  pass(3000)
  const first = battleMan.play
  // A new connection while an idle fight runs must not start it over: the play is still the same
  // object a second later.
  LogicModule.sendCmd(GameCmd.SOCKET_RECONNECTED)
  pass(1000)
  expect(battleMan.play === first).toBe(true)
  seeItThrough()
  // When it is over another idle fight follows by itself, with a play of its own.
  expect([battleMan.funcId, battleMan.play === first]).toEqual([ADVENTURE_HANG_BATTLE, false])

  tap(man.uiView.btnBoss)
  expect([battleMan.funcId, battleMan.container]).toEqual([ADVENTURE_BOSS, undefined])
  seeItThrough()
  expect([victory.isOpen, master.missionId]).toEqual([true, 1])
  expect(textOf(victory.uiView)).toContain('当前战斗：剧情副本')
  tap(victory.uiView.btnReturn)
  // This button of the victory leads straight into the next boss; the other one, at the end of the
  // test, leads back to idling.
  expect([victory.isOpen, battleMan.funcId]).toEqual([false, ADVENTURE_BOSS])
  battleMan.skip()
  readNews()
  expect([victory.isOpen, master.missionId]).toEqual([true, 2])

  tap(victory.uiView.btnReturn)
  const client = NetClient.getIns() as unknown as { socket: object; receive(frame: Uint8Array): void },
    { socket } = client
  // the server has nothing to say
  client.socket = { readyState: 1, send: () => client.receive(DONE) }
  seeItThrough()
  expect(victory.isOpen).toBe(false)
  client.socket = socket
  // a new connection takes its time
  pass(2000)
  // With the true socket back, the reconnection brings the missing result: the victory opens and
  // the third stage counts.
  LogicModule.sendCmd(GameCmd.SOCKET_RECONNECTED)
  readNews()
  expect([victory.isOpen, master.missionId]).toEqual([true, 3])
  tap(victory.uiView.btnSure)
  expect([battleMan.funcId, battleMan.container]).toEqual([ADVENTURE_HANG_BATTLE, man.uiView.boxPlatform])
})

test('a defeat leads back too; a stage may ask for a level, and after the last there is none', () => {
  gm('stage', '30')
  // After stage 30 the level is still below 10, so the label of the needed level takes the place
  // of the button.
  expect([man.uiView.btnBoss.visible, man.uiView.btnNeedLv.label]).toEqual([false, '10级可挑战'])
  gm('level', '20')
  readNews()
  tap(man.uiView.btnBoss)
  battleMan.skip()
  expect(textOf(BattleFailMan.getIns().uiView)).toContain('当前战斗：剧情副本')
  tap(BattleFailMan.getIns().uiView.btnSure)
  // A defeat leaves the count of cleared stages at 30.
  expect([battleMan.funcId, master.missionId]).toEqual([ADVENTURE_HANG_BATTLE, 30])
  gm('stage', '999')
  expect([man.uiView.btnBoss.visible, man.uiView.btnNeedLv.visible]).toEqual([false, false])
  gm('stage', '10')
  // At 10 stages the reward for 10 can be claimed; once taken, the next one shows its progress, 10
  // of 20.
  expect(textOf(man.uiView.boxRwdEx)).toContain('通关第10关 领取')
  tap(man.uiView.btnRwdExGet)
  Managers.comRwdMan.closeUI()
  expect(textOf(man.uiView.boxRwdEx)).toContain('通关第20关 10/20')
})

test('the world level explains itself at every other tap', () => {
  const { btnWorldLevel, boxWorldLevel } = man.uiView
  const seen = [1, 2, 3, 4].map(() => {
    tap(btnWorldLevel)
    pass(16)
    return boxWorldLevel.visible
  })
  expect(seen).toEqual([true, false, true, false])
})

test('a claim whose answer was lost begins the idle time anew', () => {
  gm('idle', '100')
  tap(man.uiView.boxHangRwd)
  // The server carries out the claim, but its answer never arrives. So the popup, which closes on
  // that answer, stays open, while its time starts again near zero.
  loseAnswer(player, () => tap(hangUp.uiView.btnGet))
  pass(1000)
  expect([hangUp.isOpen, textOf(hangUp.uiView.labTime)]).toEqual([true, expect.stringContaining('00:00:0')])
  hangUp.closeUI()
})

test('idle time pays by the minute up to its limit, and so does a quick fight', () => {
  // Far more than the limit, so the time shown stops at eight hours.
  gm('idle', '100')
  tap(man.uiView.boxHangRwd)
  expect(textOf(hangUp.uiView)).toContain('08:00:00 15/分 70/分 180/分 1/分')
  const { m2 } = master.wallet
  tap(hangUp.uiView.btnGet)
  // Eight hours are 480 minutes, at one token each.
  expect([hangUp.isOpen, master.wallet.m2 - m2]).toEqual([false, 480])
  readNews()
  expect(textOf(profit.uiView)).toContain('挂机收益: 08:00:00')
  profit.closeUI()
  // Fifty seconds stay under the least minute, even with the little time the steps before have
  // taken.
  pass(50_000)
  const notice = vi.spyOn(noticeMan, 'showNotice')
  tap(man.uiView.boxHangRwd)
  tap(hangUp.uiView.btnGet)
  expect(notice.mock.lastCall).toEqual(['需要累计至少一分钟才能领取'])
  hangUp.closeUI()
  // whoever claims every ten minutes gets as much of what drops every twenty
  const listed = [1, 2].map(() => {
    // Two rounds of ten minutes, each claimed at once, to see how many kinds of items the list
    // holds.
    pass(600_000)
    tap(man.uiView.boxHangRwd)
    tap(hangUp.uiView.btnGet)
    readNews()
    profit.closeUI()
    return profit.uiView.listRwd.array!.length
  })
  // Sorted, since it is not fixed which of the two claims gets the additional drop.
  expect(listed.sort()).toEqual([4, 5])

  const quick = Popups.AdvQuickMan.getIns()
  tap(man.uiView.btnQuick)
  // The four are one free fight and three paid ones.
  expect([textOf(quick.uiView.freeTimesBox), textOf(quick.uiView.freeLab)]).toEqual(['今日剩余: 4 次', '本次免费'])
  // The price is read before each tap: none for the free fight, then 50, 100 and 200. The fifth
  // tap finds no fight left, so no price shows and the notice comes.
  const prices = [1, 2, 3, 4, 5].map(() => {
    const price = textOf(quick.uiView.moneyBox)
    tap(quick.uiView.btnQuick)
    readNews()
    profit.closeUI()
    pass(1000)
    return price
  })
  expect([prices, notice.mock.lastCall]).toEqual([['', '50', '100', '200', ''], ['今日次数已用完']])
})

test('chest and tokens at the edges of their minutes', () => {
  const { info } = AdventureStore,
    HOUR = 3_600_000
  master.missionId = 0
  // Each row holds the idle time, its limit, and the expected chest, tokens and fullness. A begun
  // minute counts as whole: 60,000 ms give 1 token, 60,001 give 2. The chest grows at one hour,
  // and is largest at the limit. 99 hours under a limit of 2 pay 120 tokens, and a limit of 0 pays
  // none and is not full.
  for (const [idle, maxHangTime, size, tokens, isFull] of [
    [59_999, 8 * HOUR, 0, 1, false],
    [60_000, 8 * HOUR, 0, 1, false],
    [60_001, 8 * HOUR, 0, 2, false],
    [HOUR - 1, 8 * HOUR, 0, 60, false],
    [HOUR, 8 * HOUR, 1, 60, false],
    [8 * HOUR, 8 * HOUR, 2, 480, true],
    [99 * HOUR, 2 * HOUR, 2, 120, true],
    [HOUR, 0, 1, 0, false],
  ] as const) {
    // Setting the last claim back by the idle time gives the store exactly that much, as long as
    // the clock stands still.
    AdventureStore.info = { ...info, lastHangGotTime: GameData.getIns().serverTime - idle, maxHangTime }
    const { chestSize, isChestFull } = AdventureStore
    // The idle time stands on both sides only so that a failure names its row.
    expect([idle, chestSize, AdventureStore.tokens, isChestFull]).toEqual([idle, size, tokens, isFull])
  }
})

test('a new team wins the first stages, and then has to grow', () => {
  // Positions count from 1, the index of the array from 0.
  const own = { name: '', level: 1, heros: formFirst().map((hero, i) => ({ hero: fighter(hero), pos: i + 1 })) },
    won = samples.ADVENTURE!.slice(0, 12).map(({ monsterSideId }) => {
      const foe = monsters(monsterSideId, { name: '' })
      // Fights differ from one to the next, so each stage is fought ten times and the wins of side
      // 1, the team, are counted.
      return Array.from({ length: 10 }, () => makeFight(own, foe)).filter(({ winner }) => winner === 1).length
    })
  // The first seven stages must be won ten times out of ten, and the ninth to the twelfth never.
  // The eighth, at index 7, is left out, so its result may go either way.
  expect([won.slice(0, 7), won.slice(8)]).toEqual([Array(7).fill(10), Array(4).fill(0)])
})
