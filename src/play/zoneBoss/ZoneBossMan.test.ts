/*
 * Plays the zone boss through a simulated world with one main player, and in two tests another one
 * who sends messages directly. The tests share the boss, the wallet and the clock, so their order
 * matters: tries spent, bonuses bought and days passed carry over. Covered are the look of the
 * boss list, damage and its rewards, purchases, fights at the same time, the boss's fall with its
 * mails, and the change of day.
 */
import { expect, test, vi } from 'vitest'
import { atLevel, backToCity, enterWorld, gm, meetOther, pass, press, textOf } from '../../../test/world'
import { buildView } from '../../engine'
import { GameData } from '../../frame/GameData'
import { LogicModule } from '../../frame/LogicModule'
import { ItemUtil } from '../../frame/util/ItemUtil'
import { TimeUtil } from '../../frame/util/TimeUtil'
import { FuncId } from '../../protocol/FuncId'
import { QuanfuBossUI } from '../../ui/zoneBoss'
import { GMMsg, ZoneBossMsg, BattleMsg, SystemMsg } from '../../protocol'
import { MsgBoxMan } from '../common/MsgBoxMan'
import { MailStore } from '../mail/MailStore'
import { Managers } from '../Managers'
import { ZoneBossRankMan } from './view/ZoneBossRankMan'
import { ZoneBossRewardMan } from './view/ZoneBossRewardMan'
import { ZoneBossVitoryMan } from './view/ZoneBossVitoryMan'
import { ZoneBossStore } from './ZoneBossStore'

const player = enterWorld(),
  { zoneBossMan: man, battleMan, noticeMan } = Managers,
  { wallet } = GameData.getIns().master,
  told = vi.spyOn(noticeMan, 'showNotice'),
  result = ZoneBossVitoryMan.getIns()
// Every question is answered with yes at once, so a press on a button that asks first goes
// straight through to the purchase.
vi.spyOn(MsgBoxMan, 'show').mockImplementation((_question, sure) => (sure as (sure: boolean) => void)(true))
// Level and heroes come before the window is opened; the damage expected below rests on them.
atLevel(50)
for (const name of ['青岚', '石岳', '弦娘']) gm('star', name, 13)
backToCity()
man.openUI()
pass(16)
const { uiView: ui } = man

/** Fights to the closed result, and answers the damage. */
function fight(): number {
  press(ui.btnFight)
  expect(battleMan.checkWatching(FuncId.ZONE_BOSS)).toBe(true)
  battleMan.skip()
  // This is the player's damage in total for the day, not of this fight alone; the two are equal
  // only for the day's first fight. It is read before the result is closed.
  const { hurt } = ZoneBossStore.fb!
  result.closeUI()
  pass(300)
  return hurt
}

test('a boss shows what has become of him', () => {
  // A view of its own is built, so the made-up rows do not disturb the open window. Only the hero
  // is borrowed from a real row.
  const { bossList } = buildView(QuanfuBossUI) as unknown as typeof ui,
    data = { heroId: ui.bossList.array![0].data.heroId }
  // Each case pairs the flags with the look they must give. Any flag makes the boss grey, a lock
  // and a beating add their pictures, and being over adds none.
  const cases = [
    [{}, ''],
    [{ isLock: true }, 'grey locked'],
    [{ isBeHit: true }, 'grey beaten'],
    [{ isOver: true }, 'grey'],
    [{ isLock: true, isBeHit: true }, 'grey locked beaten'],
    [{ isLock: true, isOver: true }, 'grey locked'],
  ] as const
  bossList.array = cases.map(([flags]) => ({ ...flags, data })) as never
  for (const [i, [, look]] of cases.entries()) {
    const part = (name: string) => bossList.getCell(i)!.getChildByName(name)!
    // The parts are read in the order in which the expected words stand; those that do not show
    // give false and are filtered out.
    const seen = [part('boxCtn').gray && 'grey', part('lockImg').visible && 'locked', part('behitImg').visible && 'beaten']
    expect(seen.filter(Boolean).join(' ')).toBe(look)
  }
})

test('a fight of eight rounds wears the boss down for all; its damage brings coins, steps and a place', () => {
  // Coins and health are noted before the fight, as the boss has already lost some and only the
  // difference can be checked.
  const { m0 } = wallet,
    { hp } = ZoneBossStore.fb!
  expect([textOf(ui.freeTimes), hp < 1, ZoneBossStore.fb!.top.length]).toEqual(['2', true, 3])
  const hurt = fight()
  expect(hurt).toBeGreaterThan(100_000)
  // The boss has 290,000,000 health and hp is a share of it: 2,900,000 damage would lower it by
  // 0.01.
  expect(ZoneBossStore.fb!.hp).toBeCloseTo(hp - hurt / 290_000_000, 4)
  // Every full 5,000 damage brings 100 coins, on top of 50,000: 104,000 damage has 20 full steps,
  // so at least 52,000 coins. More is allowed.
  expect(wallet.m0).toBeGreaterThanOrEqual(m0 + Math.floor(hurt / 5000) * 100 + 50_000)
  expect([textOf(ui.freeTimes), man.isOpen, battleMan.isOpen]).toEqual(['1', true, false])
  press(ui.btnDetail)
  const ranks = ZoneBossRankMan.getIns()
  expect(ranks.uiView.rankList.array!.length).toBeGreaterThan(20)
  expect(textOf(ranks.uiView.myDamage)).not.toBe('0')
  ranks.closeUI()
  const prizes = ZoneBossRewardMan.getIns()
  prizes.openUI()
  pass(16)
  // The prize window and the ranking must name the same place for the player.
  expect(textOf(prizes.uiView.prizeMyRank)).toBe(textOf(ranks.uiView.myIndexBox))
  prizes.closeUI()
})

test('a bonus on attack costs more with each level; a try can be bought when none is left', () => {
  // The price is checked as a running sum: 20 for the first level and 40 for the second make 60,
  // while each level adds 8% attack.
  const { m1 } = wallet
  press(ui.btnAddBuff)
  pass(1100)
  expect([ui.buffTipLab.text, wallet.m1 - m1]).toEqual(['8%', -20])
  press(ui.btnAddBuff)
  pass(1100)
  expect([ui.buffTipLab.text, wallet.m1 - m1]).toEqual(['16%', -60])
  const before = ZoneBossStore.fb!.hurt
  // The total must grow with the second fight, which also uses up the last try.
  expect(fight()).toBeGreaterThan(before)
  // without a try, the button offers one
  const rest = wallet.m1
  // The answer to the question is yes, so this press buys one try for 50 and does not start a
  // fight.
  press(ui.btnFight)
  expect(battleMan.isOpen).toBe(false)
  pass(16)
  expect([textOf(ui.freeTimes), wallet.m1 - rest]).toEqual(['1', -50])
})

test('who strikes while another one fights loses no blow', () => {
  // Health and own damage are noted first, so that the two blows can be told from earlier ones.
  const { heard, ask } = meetOther(player, '石岳'),
    { hp, hurt } = ZoneBossStore.fb!
  gm('tries')
  ask(GMMsg.EXECUTE_REQ, { id: 'veteran', params: [] })
  ask(GMMsg.EXECUTE_REQ, { id: 'star', params: ['青岚', '13'] })
  // The order matters: the player's fight begins first, but the other one starts and ends his
  // before it is finished. The later result must not overwrite the health that the earlier one
  // left.
  press(ui.btnFight)
  ask(ZoneBossMsg.FIGHT_REQ)
  ask(BattleMsg.BATTLE_RESULT_REQ, { funcId: FuncId.ZONE_BOSS, skip: true })
  battleMan.skip()
  result.closeUI()
  pass(300)
  const blow = heard[ZoneBossMsg.FIGHT_OVER_REC]!.hurt,
    own = ZoneBossStore.fb!.hurt - hurt
  expect(blow).toBeGreaterThan(100_000)
  // Both blows together must be missing from the health. Six places allow for an error of about
  // 145 damage, so a lost blow of over 100,000 would show.
  expect(ZoneBossStore.fb!.hp).toBeCloseTo(hp - (own + blow) / 290_000_000, 6)
  // The tries are filled up again for the tests that follow.
  gm('tries')
})

test('he leaves chests on his way down, and falls once: then nothing is sold against him; the places are paid by mail on the next day', () => {
  gm('zoneBoss', 55)
  // At 55 the first two chests can be taken, state 1, and the other three are not reached yet,
  // state 0. Taking one turns it to 2.
  expect(ZoneBossStore.chests.map(({ state }) => state)).toEqual([1, 1, 0, 0, 0])
  press(ui.hpRwdBox0)
  pass(16)
  expect(ZoneBossStore.chests[0].state).toBe(2)
  gm('zoneBoss', 0)
  expect([ZoneBossStore.fb!.hp, ui.btnFight.gray, ZoneBossStore.fb!.bosses.map(({ isBeHit }) => isBeHit)[0]]).toEqual([0, true, true])
  const { m1 } = wallet,
    { calls } = told.mock
  // The list of calls is emptied in place, so that only the notices from here on are counted.
  calls.length = 0
  for (const button of [ui.btnFight, ui.btnAdd, ui.btnAddBuff]) press(button)
  // nor to who doesn't know it yet
  LogicModule.sendMsg(ZoneBossMsg.BUFF_ADD_REQ)
  // Three buttons and two messages sent past them make five refusals. The messages show that the
  // server refuses too, and the unchanged wallet that none of them cost anything.
  LogicModule.sendMsg(SystemMsg.BUY_PLAY_TIMES_REQ, { funcId: FuncId.ZONE_BOSS, num: 1 })
  expect([calls.flat(), wallet.m1]).toEqual([Array(5).fill('今日首领已被击败'), m1])

  const letters = () => textOf(Managers.mailMan.uiView),
    unclaimed = ItemUtil.totalOf(ZoneBossStore.chests.flatMap(({ state, rwd }) => (state === 1 ? rwd : [])))
  gm('day')
  pass(16)
  expect(ZoneBossStore.fb).toMatchObject({ cur: 2, hurt: 0, chests: [] })
  expect(ZoneBossStore.fb!.hp).toBeGreaterThan(0)
  LogicModule.sendMsg(SystemMsg.HEART_BEAT_REQ)
  Managers.mailMan.openUI()
  pass(16)
  expect(letters()).toContain('全服BOSS伤害排行奖励')
  const left = MailStore.letters.filter(({ title }) => title === '全服BOSS击杀奖励')
  // All unclaimed chests come in a single letter, with equal items added together.
  expect(left.map(({ rwd }) => ItemUtil.splitStr2Arr(rwd))).toEqual([unclaimed])

  // whoever comes back after a week finds the same boss anew
  gm('zoneBoss', 0)
  pass(7 * 24 * 3600_000)
  LogicModule.sendMsg(SystemMsg.HEART_BEAT_REQ)
  expect(ZoneBossStore.fb!.cur).toBe(2)
  expect(ZoneBossStore.fb!.hp).toBeGreaterThan(0)
})

test('a fight that is left has struck, and the next one has the bonus on attack; one over midnight strikes the next boss', () => {
  const { other, heard, ask } = meetOther(player, '弦娘')
  ask(GMMsg.EXECUTE_REQ, { id: 'veteran', params: [] })
  ask(ZoneBossMsg.FIGHT_REQ)
  // The running fight is kept to compare with: asking again before it is over must give the same
  // one, not a new roll.
  const { play } = heard[BattleMsg.BATTLE_PLAY_REC]!
  ask(ZoneBossMsg.FIGHT_REQ)
  expect(heard[BattleMsg.BATTLE_PLAY_REC]!.play).toEqual(play)
  // Leaving ends the fight, and its damage counts although no result was asked for. The fight
  // after the bonus must then be a different one.
  other.leave()
  ask(ZoneBossMsg.BUFF_ADD_REQ)
  expect(heard[ZoneBossMsg.FB_REC]!.data.hurt).toBeGreaterThan(0)
  ask(ZoneBossMsg.FIGHT_REQ)
  expect(heard[BattleMsg.BATTLE_PLAY_REC]!.play).not.toEqual(play)
  // A whole day passes with the fight still open, so its result falls on the next day.
  pass(24 * 3600_000)
  ask(ZoneBossMsg.FIGHT_REQ)
  ask(BattleMsg.BATTLE_RESULT_REQ, { funcId: FuncId.ZONE_BOSS, skip: true })
  expect(heard[ZoneBossMsg.FIGHT_OVER_REC]!.hurt).toBeGreaterThan(0)
  // The new day's total equals this one blow, so nothing of the previous day was carried over.
  expect(heard[ZoneBossMsg.FB_REC]!.data.hurt).toBe(heard[ZoneBossMsg.FIGHT_OVER_REC]!.hurt)
})

test('a day has its three best from the first minute on, the same on the page and in the list', () => {
  const ranks = ZoneBossRankMan.getIns()
  // The first step leads to one minute past midnight, the second to 08:01 on the same day.
  for (const ms of [TimeUtil.getDayEndTimeStamp(Date.now()) - Date.now() + 60_000, 8 * 3600_000]) {
    pass(ms)
    LogicModule.sendMsg(SystemMsg.HEART_BEAT_REQ)
    ranks.openUI()
    // Both lists are cut to the values of their first three, so the page and the full ranking can
    // be compared directly.
    const [listed, best] = [ranks.uiView.rankList.array!, ZoneBossStore.fb!.top].map(list => list.slice(0, 3).map(({ value }) => value))
    expect([best.length, listed]).toEqual([3, best])
    ranks.closeUI()
  }
})
