/*
 * Plays the ladder through its real screen against the sandbox server, from the days before a
 * season to the prize after it. The tests share one world and build on each other: tries, score,
 * places and the clock carry over, so their order matters. Time moves by pass, and answers are
 * held back with answerLate to see what a second tap does meanwhile.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { keepWorld } from '../../../../sandbox/server/Store'
import { answerLate, backToCity, enterWorld, gm, pass, press, tap, textOf } from '../../../../test/world'
import { Sprite } from '../../../engine'
import { GameData } from '../../../frame/GameData'
import { LogicModule } from '../../../frame/LogicModule'
import { Screens } from '../../../frame/Screens'
import { SkyBattleMsg, SystemMsg } from '../../../protocol'
import { MailStore } from '../../mail/MailStore'
import { Managers } from '../../Managers'
import { DotId } from '../../redDot/DotId'
import { RedDotMan } from '../../redDot/RedDotMan'
import { SkyBattle1Man } from './SkyBattle1Man'
import { SkyBattle6Man } from './SkyBattle6Man'
import { SkyBattleBuyMan } from './SkyBattleBuyMan'
import { SkyBattleStore } from './SkyBattleStore'

enterWorld()
const { skyBattleMan: man, battleMan, noticeMan } = Managers,
  { master, crossSrv } = GameData.getIns(),
  notice = vi.spyOn(noticeMan, 'showNotice'),
  result = SkyBattle6Man.getIns()
gm('level', 80)
gm('star', '青岚', 13)
backToCity()
man.openUI()
pass(16)

const ui = man.uiView,
  dot = new Sprite(),
  places = () => [ui.fighterBox0, ui.fighterBox1, ui.fighterBox2, ui.fighterBox3, ui.fighterBox4],
  taken = () => places().filter(({ dataSource: { rank } }) => rank > 0).length,
  question = () =>
    Screens.open.find(screen => screen.uiView.name === 'MsgBox')?.uiView as unknown as Record<'btnSure' | 'btnCancel', Sprite>,
  fight = (place: Sprite) => {
    // The fight is skipped to its end, so the result popup is what remains to look at.
    press(place.getChildByName('btnFight')!)
    pass(16)
    battleMan.skip()
    pass(16)
  }
RedDotMan.regDot(DotId.CORSSSRV_ENTER, dot)
beforeEach(() => {
  notice.mockClear()
})

test('before the season places are empty, and each refusal says why, the first reason first', () => {
  expect([taken(), ui.cdTimeTip.text, textOf(places()[0])]).toEqual([0, '距离开始：', '未上榜 虚位以待 周六00:00开启'])
  tap(ui.btnOneKeyFight)
  // whose purchase was still open when the season ended
  LogicModule.sendMsg(SystemMsg.BUY_PLAY_TIMES_REQ, { funcId: 91000 })
  gm('ladder', 0)
  tap(ui.btnAddFightTime)
  // The season runs by now, yet this refusal comes first, since mayAct looks at the server group
  // before anything else.
  crossSrv.enabled = false
  tap(ui.btnRefresh)
  // The data are shared with the tests below, which need the group again.
  crossSrv.enabled = true
  expect(notice.mock.calls.flat()).toEqual(['周六00:00开启', '周六00:00开启', '您未达到参赛条件', '当前服务器还未进行跨服分组'])
})

test('a season begins while the screen is open', () => {
  gm('cups', 9000)
  gm('ladder', 1)
  // A minute to the start shows as 61 seconds, because the countdown runs one second longer than
  // the wait.
  expect([taken(), ui.cdTimeLab.text, dot.visible]).toEqual([0, '00:01:01', false])
  // Now the season has begun by the clock, but the countdown still has most of its extra second to
  // go. The draw that follows must not turn it to the season's end yet, or the request for
  // opponents at zero would be lost.
  pass(60_100)
  // somebody chats just now
  man.draw()
  pass(1900)
  expect([taken(), ui.cdTimeTip.text, dot.visible]).toEqual([5, '距离结束：', true])
  // nobody has a place yet, and asks for others all the same
  const seen = new Set<number>()
  // Four seconds are longer than the pause between two refreshes, so none of these presses is
  // refused.
  for (let i = 0; i < 4; i++) {
    for (const { dataSource } of places()) seen.add(dataSource.rank)
    pass(4000)
    press(ui.btnRefresh)
    pass(16)
  }
  // Five places are shown at a time, so a sixth rank proves that the opponents have changed.
  expect(seen.size).toBeGreaterThan(5)
})

test('a victory takes the place; the quick challenge pays at once and moves nobody', () => {
  // Kept before the fight, for the place will show somebody else afterwards.
  const score = master.wallet.ladderScore,
    { rank } = places()[0].dataSource
  fight(places()[0])
  expect([result.isOpen, SkyBattleStore.rank, SkyBattleStore.getFreeTimes()]).toEqual([true, rank, 4])
  tap(result.uiView.btnSure)
  pass(16)
  expect([man.isOpen, battleMan.isOpen, ui.rankLab.text, master.wallet.ladderScore - score]).toEqual([true, false, `${rank}`, 30])
  // Whoever may be challenged now stands above the new place, that is, has a smaller rank.
  expect(places().every(({ dataSource }) => dataSource.rank < rank)).toBe(true)
  answerLate()
  // The second tap comes while the first is unanswered and is dropped: the free tries go from 4 to
  // 3, not to 2, and the score rises once, from 30 to 50.
  tap(ui.btnOneKeyFight)
  tap(ui.btnOneKeyFight)
  pass(300)
  answerLate(0)
  expect([SkyBattleStore.getFreeTimes(), SkyBattleStore.rank, master.wallet.ladderScore - score]).toEqual([3, rank, 50])
})

test('whoever was shown at a place gets the thumb for him, and is fought there, or nobody', () => {
  // Reaches into the server's own state. climb moves the last in the order to the top, so whoever
  // was first is second, and the others, too, slip by one place.
  const { order, thumbs } = keepWorld('skyBattle', () => ({ order: [] as string[], thumbs: {} as Record<string, number> }))('all'),
    climb = () => order.unshift(order.pop()!),
    hall = SkyBattle1Man.getIns(),
    [first] = order
  hall.openUI()
  pass(500)
  climb()
  press(hall.uiView.topShowBox.getChildByName('btnAdmired0')!)
  // The thumb went to the one on the screen, though he was no longer first when it was given.
  expect(thumbs).toEqual({ [first]: 1 })
  hall.closeUI()

  const [{ dataSource: foe }] = places()
  press(places()[0].getChildByName('btnFight')!)
  expect([battleMan.isOpen, notice.mock.lastCall]).toEqual([false, ['对手排名已变化，请重新选择']])
  // The refusal also brings the list up to date: the same foe, one place further down.
  expect(places()[0].dataSource).toEqual({ ...foe, rank: foe.rank + 1 })

  // while another list is on its way, the places may be those of others
  pass(5000)
  answerLate()
  press(ui.btnRefresh)
  // Dropped, because the request for a new list is still unanswered. Had it been sent, a battle or
  // a refusal would turn up once the answers are in.
  tap(places()[0].getChildByName('btnFight')!)
  notice.mockClear()
  pass(500)
  answerLate(0)
  expect([battleMan.isOpen, notice.mock.calls]).toEqual([false, []])
})

test('a fight whose result is lost with the connection ends all the same, and takes one try', () => {
  const free = SkyBattleStore.getFreeTimes(),
    score = master.wallet.ladderScore
  press(places()[4].getChildByName('btnFight')!)
  pass(16)
  // The connection claims to have sent the message but drops it, so the server never hears of the
  // end of this fight.
  const lost = vi.spyOn(LogicModule.connection!, 'sendMsg').mockReturnValue(true)
  battleMan.skip()
  pass(5000)
  expect(result.isOpen).toBe(false)
  lost.mockRestore()
  LogicModule.sendCmd('socket_reconnected')
  pass(16)
  // The outcome isn't fixed here, so two gains are accepted; 30 is what the victory above paid.
  expect([result.isOpen, SkyBattleStore.getFreeTimes(), [10, 30].includes(master.wallet.ladderScore - score)]).toEqual([
    true,
    free - 1,
    true,
  ])
  tap(result.uiView.btnCancel)
  pass(500)
  expect([battleMan.isOpen, man.isOpen]).toEqual([false, true])
})

test('without a free try one is bought with the challenge, several in the popup, the last after a question, then none', () => {
  gm('gain', '0:1:1000')
  // What was paid is measured from this sum, so the wallet must hold its true value whenever paid
  // is called.
  const { m1 } = master.wallet,
    paid = () => m1 - master.wallet.m1
  // Stops at one free try.
  for (let free = SkyBattleStore.getFreeTimes(); free > 1; free--) press(ui.btnOneKeyFight)
  // the last free one, with two thumbs at once
  pass(500)
  answerLate()
  press(ui.btnOneKeyFight)
  tap(places()[0].getChildByName('btnFight')!)
  pass(500)
  answerLate(0)
  // One of the two thumbs counted. Nothing was paid and no battle opened, so it was the quick
  // challenge.
  expect([paid(), battleMan.isOpen, SkyBattleStore.getFreeTimes()]).toEqual([0, false, 0])
  press(ui.btnOneKeyFight)
  tap(question().btnSure)
  // The bought try was used up by the challenge itself, so none is left over.
  expect([paid(), SkyBattleStore.getFreeTimes(), SkyBattleStore.getLeftBuyTimes()]).toEqual([10, 0, 4])

  press(ui.btnAddFightTime)
  const shop = SkyBattleBuyMan.getIns().uiView,
    prices = (owned: number) => {
      // The last call below puts back the true sum, which is the first one less the 10 already
      // paid.
      Object.assign(master.wallet, { m1: owned })
      SkyBattleBuyMan.getIns().showBuyDetail(SkyBattleStore.playTimes!, 91000)
      tap(shop.subAndAdd.getChildByName('btnMax')!)
      return [shop.buyNumNum.text, shop.buyPricePrice.text]
    }
  // The next four tries cost 20, 30, 40 and 50. With 19 not even one can be paid; 60 is enough for
  // 20 + 30 = 50 but not for 90; 90 pays exactly three; the last sum pays all four, 140.
  expect([prices(19), prices(60), prices(90), prices(m1 - 10)]).toEqual([
    ['0', '0'],
    ['2', '50'],
    ['3', '90'],
    ['4', '140'],
  ])
  // One fewer than the four chosen: three tries for 90.
  tap(shop.subAndAdd.getChildByName('btnSub')!)
  answerLate()
  tap(shop.btnBuy)
  // before that is counted nobody is asked to pay for a challenge, and the popup still tells the old price
  press(ui.btnOneKeyFight)
  expect(question()).toBeUndefined()
  press(ui.btnAddFightTime)
  pass(50)
  const told = [shop.buyPricePrice.text]
  tap(shop.btnBuy)
  pass(400)
  answerLate(0)
  // One try cost 20 before the purchase was counted; with four bought the fifth costs 50.
  expect([...told, shop.buyPricePrice.text]).toEqual(['20', '50'])
  // 10 for the first try and 90 for the three. The second tap on the button was not sent, or more
  // would be gone.
  expect([paid(), SkyBattleStore.getFreeTimes(), SkyBattleStore.getLeftBuyTimes()]).toEqual([100, 3, 1])
  SkyBattleBuyMan.getIns().closeUI()
  // With a single try left to buy there is nothing to choose, so a question takes the place of the
  // popup.
  press(ui.btnAddFightTime)
  tap(question().btnSure)
  expect([paid(), SkyBattleStore.getFreeTimes(), ui.leftBuyTimeLab.text]).toEqual([150, 4, expect.anything()])
  press(ui.btnAddFightTime)
  // Five presses for four tries: the last one is told that there are none.
  for (let left = 4; left >= 0; left--) press(ui.btnOneKeyFight)
  expect(notice.mock.calls.flat()).toEqual(['本日购买次数已达上限', '今日挑战次数已用完'])
})

test('opponents are asked for again after three seconds at the earliest', () => {
  pass(5000)
  const refusedAfter = (ms: number) => {
    notice.mockClear()
    pass(ms)
    press(ui.btnRefresh)
    return notice.mock.lastCall?.[0]
  }
  // The waits add up, for a refused press doesn't start the pause anew: 1.2 s after the first
  // press 1.8 s are left, told as 2; after 2.5 s half a second, told as 1; after 3 s the press is
  // let through.
  expect([0, 1200, 1300, 500].map(refusedAfter)).toEqual([undefined, '你点击过于频繁，2s再试！', '你点击过于频繁，1s再试！', undefined])
})

test('fewer opponents leave empty places, more have none; the prize of a season comes once, however late', () => {
  const data = SkyBattleStore.data!,
    [one] = data.list
  // The screen has five places, so the sixth opponent is left out.
  const shown = [0, 3, 6].map(count => {
    LogicModule.exeMsg(SkyBattleMsg.DATA_REC, { data: { ...data, list: Array(count).fill(one) } })
    pass(16)
    return taken()
  })
  expect([shown, textOf(places()[4])]).toEqual([[0, 3, 5], expect.not.stringContaining('周六')])
  // days later, and once more
  for (const days of [4, 1]) {
    pass(days * 24 * 3600_000)
    LogicModule.sendMsg(SystemMsg.HEART_BEAT_REQ)
  }
  expect(MailStore.letters.filter(({ title }) => title === '天梯争霸排名奖励')).toHaveLength(1)
})
