/*
 * Plays the offer screens, from funds and packs to the seven days, in one world with one player.
 * The tests depend on their order: level, purchases, open screens and the moved clock carry over
 * from one to the next. Most of them press real buttons and compare texts and the wallet, while
 * `gm` changes the player or the time. Where exact records matter, `LogicModule.exeMsg` hands them
 * to the client directly, so what is shown then need not agree with what was bought before.
 */
import { expect, test, vi } from 'vitest'
import { countOf } from '../../../sandbox/server/task/counts'
import { always, thisWeek, today } from '../../../sandbox/server/offer/periods'
import { Kind } from '../../../sandbox/templates/kinds'
import { enterWorld, gm, loseAnswer, pass, press, textOf } from '../../../test/world'
import { answer, type Image, Sprite } from '../../engine'
import { GameData } from '../../frame/GameData'
import { LogicModule } from '../../frame/LogicModule'
import { RechargeMsg, SystemMsg, type Quests } from '../../protocol'
import { papers } from '../../ui/pieces'
import { AchievementAchievedMan } from '../achievement/AchievementAchievedMan'
import { MsgBoxMan } from '../common/MsgBoxMan'
import { Managers } from '../Managers'
import { LevelUpMan } from '../master/LevelUpMan'
import { DotId } from '../redDot/DotId'
import { RedDotMan } from '../redDot/RedDotMan'

const player = enterWorld({ greets: true })
// a popup that would open by itself besides
GameData.getIns().master.writeNoteBook('firstChargeOpen', 1)
const { welfareMan, sign, growFundMan, towerFundMan, weekLimitShopMan, sevenDayMan, mainCityMan } = Managers,
  { wallet } = GameData.getIns().master
/**
 * Only watched, not replaced: notices are still shown, and `lastCall` holds the text of the newest
 * one.
 */
const notice = vi.spyOn(Managers.noticeMan, 'showNotice')
/** The player says yes to the question. */
const asked = vi.spyOn(MsgBoxMan, 'show').mockImplementation((_html, callBack) => answer(callBack, true))
/**
 * Goes by the place in the list, not by the pack or step. After a list was sorted anew, the same
 * `i` is another row.
 */
const take = (list: Sprite, i: number) => press(list.children[i].getChildByName('btnGet')!)
const rows = (list: Sprite) => list.children.map(textOf)

test('a fund is grey until it is bought, and pays each step once', () => {
  towerFundMan.openUI()
  // its record has come, but not its function
  expect([!!towerFundMan.srvData, towerFundMan.actOpen]).toEqual([true, false])
  // The function's own check comes first in `checkOpen`, so the level is named and not the end of
  // the offer.
  expect([welfareMan.isOpen, notice.mock.lastCall]).toEqual([false, ['主角等级20级开放']])
  gm('level', 25)
  LevelUpMan.getIns().closeUI()
  gm('floors', 1080, 12)
  towerFundMan.openUI()
  const { listCell, btnBuy } = towerFundMan.uiView
  expect([welfareMan.isOpen, btnBuy.label, rows(listCell)[0]]).toEqual([true, '98元购买', '玲珑塔通关5层 5/5 225 15 领取'])
  const { m1 } = wallet
  // The step is done, 5/5, but the fund isn't bought: the tap must leave the wallet as it was.
  take(listCell, 0)
  expect([wallet.m1, notice.mock.lastCall]).toEqual([m1, ['购买后即可领取']])
  press(btnBuy)
  expect([btnBuy.label, btnBuy.disabled]).toEqual(['已购买', true])
  // Two taps at the same place take two steps: the first, once paid, no longer stands on top.
  // Hence 225 + 250 and nothing twice, and then the step of 20 floors leads, with 12 reached.
  take(listCell, 0)
  take(listCell, 0)
  expect(wallet.m1 - m1).toBe(225 + 250)
  expect(rows(listCell)[0]).toContain('20层 12/20')
})

test('packs cost nothing, ingots or money, each so many times, and are there again with the new week', () => {
  weekLimitShopMan.openUI()
  const { listCell, labTime } = weekLimitShopMan.uiView,
    { m1 } = wallet
  // Each pack as `tid:purchaseNum`, in the order of the list: what is left by its `tid`, then what
  // is sold out.
  const ids = () => listCell.array!.map(({ tid, purchaseNum }) => `${tid}:${purchaseNum}`).join(' ')
  expect([labTime.text, ids()]).toEqual(['6天11小时', '1:0 2:0 3:0 4:0 5:0 6:0 7:0 8:0'])
  take(listCell, 0)
  // Pack 1 can be taken once, so it goes to the end as `1:1` and pack 2 moves up into its place.
  expect([wallet.m1 - m1, ids()]).toEqual([50, '2:0 3:0 4:0 5:0 6:0 7:0 8:0 1:1'])
  // the same finger orders nothing that has slid under it, and all else can be bought at once
  take(listCell, 0)
  expect([asked.mock.calls, listCell.children.filter(row => row.getChildByName('btnGet')!.disabled)]).toEqual([[], [listCell.children[0]]])
  // Outlasts the hold on the button that moved, so the same place can now buy pack 2.
  pass(1000)
  take(listCell, 0)
  expect(asked.mock.lastCall![0]).toBe('是否花费300元宝购买礼包')
  pass(1000)
  // Pack 2 still has one left and stays first, so the third row is pack 4, which is paid with
  // money and brings 180 ingots.
  take(listCell, 2)
  pass(16)
  expect([wallet.m1 - m1, ids()]).toEqual([50 - 300 + 180, '2:1 3:0 4:1 5:0 6:0 7:0 8:0 1:1'])
  // Exactly one week on, the time left reads the same, but all purchases count from 0 again.
  gm('hour', 7 * 24)
  expect([labTime.text, ids()]).toEqual(['6天11小时', '1:0 2:0 3:0 4:0 5:0 6:0 7:0 8:0'])
})

test('a pack says what it costs and how often it can be bought, and what costs nothing is gold', () => {
  const { listCell } = weekLimitShopMan.uiView,
    [plain, gold, pale] = papers
  // The limits are 1 for pack 1 and 2 for packs 2 and 4. Three purchases of pack 4 would leave -1,
  // which `leftOf` raises to 0. A sold-out pack is pale even if it costs nothing, and its price is
  // gone with its button.
  const cases: [tid: number, purchaseNum: number, says: string, paper: string][] = [
    [1, 0, '50 2 免费 剩余: 1', gold],
    [1, 1, '50 2 剩余: 0', pale],
    [2, 1, '5 500 300元宝 剩余: 1', plain],
    [4, 0, '180 5 6元 剩余: 2', plain],
    [4, 3, '180 5 剩余: 0', pale],
  ]
  for (const [tid, purchaseNum, says, paper] of cases) {
    LogicModule.exeMsg(RechargeMsg.WEEK_LIMIT_SHOP_REC, { items: [{ tid, purchaseNum }] })
    pass(16)
    const [row] = listCell.children
    expect([textOf(row), row.getChildByName<Image>('paper')!.skin, row.getChildByName('imgGot')!.visible]).toEqual([
      says,
      paper,
      paper === pale,
    ])
  }
})

test('a day brings its gift, and sells something besides; after two weeks the screen closes by itself', () => {
  const { btnSevenDay } = mainCityMan.uiView
  pass(1000)
  expect([btnSevenDay.visible, textOf(btnSevenDay)]).toEqual([true, '6天11时'])
  // it may open by itself when the player comes back, and only then
  mainCityMan.openAtReturn(sevenDayMan)
  // Comes back to the city and tells whether the screen was open before that and whether it is
  // afterwards.
  const back = () => {
    Managers.comRwdMan.closeUI()
    pass(500)
    const was = sevenDayMan.isOpen
    mainCityMan.openUI()
    pass(500)
    return [was, sevenDayMan.isOpen]
  }
  expect(back()).toEqual([false, true])
  sevenDayMan.closeUI()
  // `openAtReturn` was good for one return; closing the screen doesn't renew it.
  expect(back()).toEqual([false, false])
  sevenDayMan.openUI()
  const { btnGet, labDay, tabType, dotGet, boxDays } = sevenDayMan.uiView
  const state = () => [labDay.text, btnGet.label, btnGet.disabled, dotGet.visible]
  // he was there on two days
  expect(state()).toEqual(['第1天', '领取奖励', false, true])
  // Each gift taken leads on to the first day not taken: 1, then 2, then 3, which hasn't come yet.
  // With two of two gifts taken the dot goes out.
  press(btnGet)
  press(btnGet)
  expect(state()).toEqual(['第3天可领取', '领取奖励', true, false])
  // With a button on the screen, a tap on a day only shows it.
  press(boxDays.children[0])
  expect(state()).toEqual(['第1天', '已领取', true, false])
  // Another tab chooses its day anew, and nothing was bought yet, so it is day 1 again. The dot
  // stays out, as it doesn't count what is sold.
  tabType.selectedIndex = 1
  pass(16)
  expect(state()).toEqual(['第1天', '300元宝', false, false])
  // The second week; the first one passed in the test of the packs.
  gm('hour', 7 * 24)
  expect([sevenDayMan.isOpen, btnSevenDay.visible]).toEqual([false, false])
  mainCityMan.openAtReturn(sevenDayMan)
  expect(back()).toEqual([false, false])
})

test('an offer is there as its record says, its dot while something waits, and its page goes with it', () => {
  const { serverTime } = GameData.getIns(),
    dot = new Sprite(),
    step = { tid: 1, num: 5, done: true, got: false }
  RedDotMan.regDot(DotId.TOWER_FUND_ENTER, dot)
  // Each record is laid over one with a single step that is done and not taken. Without `bought`
  // the steps count as paid for. An `end` of 0 closes the offer, whereas a missing one leaves it
  // open, and a past `renews` alone doesn't close it.
  const cases: [Partial<Quests>, isOpen: boolean, hasDot: boolean][] = [
    [{}, true, true],
    [{ bought: true }, true, true],
    [{ bought: false }, true, false],
    [{ list: [{ ...step, done: false }] }, true, false],
    [{ list: [{ ...step, got: true }] }, true, false],
    [{ end: 0 }, false, false],
    [{ end: serverTime }, false, false],
    // the new record is still on its way
    [{ renews: serverTime - 1000 }, true, true],
    [{ end: serverTime + 5000 }, true, true],
  ]
  for (const [record, isOpen, hasDot] of cases) {
    LogicModule.exeMsg(RechargeMsg.TOWER_FUND_REC, { list: [step], ...record })
    pass(16)
    // The record stands on both sides so that a failure shows which case it was.
    expect([record, towerFundMan.actOpen, dot.visible]).toEqual([record, isOpen, hasDot])
  }
  towerFundMan.openUI()
  // Runs past the `end` of the last case, 5 seconds after `serverTime`. The page closes and `sign`
  // is open instead.
  pass(6000)
  expect([towerFundMan.isOpen, sign.isOpen, dot.visible]).toEqual([false, true, false])
  towerFundMan.openUI()
  expect(notice.mock.lastCall).toEqual(['活动已结束或暂未开启'])
})

test('what has happened counts for its day, its week and for ever; states are as they are', () => {
  const { role } = player,
    count = (num: number) => player.changed('counted', { kind: Kind.QUICK, num }),
    sums = () => [today, thisWeek, always].map(during => countOf(role, Kind.QUICK, during(role)!.since))
  count(2)
  gm('day')
  count(1)
  // 1 today, and 2 + 1 for the week and for ever, as the day before lies in the same week.
  expect(sums()).toEqual([1, 3, 3])
  gm('hour', 6 * 24)
  expect(sums()).toEqual([0, 0, 3])
  // The level is 25 since the first test, not since today: a state is read as it stands, whatever
  // the period.
  expect([Kind.LEVEL, Kind.STAGE, Kind.LOGIN].map(kind => countOf(role, kind, today(role)!.since))).toEqual([25, 0, 1])
})

test('whatever the connection breaks over is paid and taken once, and no toast comes again', () => {
  const { role } = player,
    { paid } = role,
    toast = vi.spyOn(AchievementAchievedMan.getIns(), 'openDetailUi')
  growFundMan.openUI()
  const { listCell, btnBuy } = growFundMan.uiView
  loseAnswer(player, () => press(btnBuy))
  pass(500)
  // The player, unsure, presses again; `paid` may still grow by 98 only once.
  press(btnBuy)
  expect([role.paid - paid, btnBuy.label]).toEqual([98, '已购买'])
  const { m1 } = wallet,
    firstStep = rows(listCell)[0]
  loseAnswer(player, () => take(listCell, 0))
  pass(500)
  // Only the first step's 200 came in, and the next step has moved up, so the lost answer neither
  // hid the reward nor doubled it.
  expect([wallet.m1 - m1, firstStep, rows(listCell)[0]]).toEqual([200, '主角达到10级 x200 + x1 领取', '主角达到20级 x400 + x2 领取'])
  // Forgets the toasts of what came before, so that the one below is that of the count of 3.
  toast.mockClear()
  player.changed('counted', { kind: Kind.GIFT, num: 3 })
  LogicModule.sendMsg(SystemMsg.HEART_BEAT_REQ)
  // Nothing is done meanwhile: the break itself must not bring the toast a second time.
  loseAnswer(player, () => {})
  pass(500)
  expect(toast).toHaveBeenCalledTimes(1)
})
