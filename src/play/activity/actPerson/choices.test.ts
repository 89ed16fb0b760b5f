/*
 * Plays three events through their real screens: packs with chosen contents, gifts that grow
 * dearer, and an exchange of money. All tests share one player and one world, entered when the
 * module loads, so money, time and the event week carry over from one to the next and their order
 * matters. Notices are only watched, whereas the reward popup is replaced and each question is
 * answered with yes unless a test holds it open.
 */
import { expect, test, vi } from 'vitest'
import { answerLate, enterWorld, gm, pass, tap, textOf } from '../../../../test/world'
import { answer, type List, type Sprite, stage } from '../../../engine'
import { GameData } from '../../../frame/GameData'
import type { ItemObj } from '../../../frame/util/ItemUtil'
import { LogicModule } from '../../../frame/LogicModule'
import { SuperGiftMsg, SystemMsg } from '../../../protocol'
import { middleOf } from '../../../workbench/hand'
import { MsgBoxMan } from '../../common/MsgBoxMan'
import { Managers } from '../../Managers'
import { LevelUpMan } from '../../master/LevelUpMan'
import { PropGetInfoMan } from '../../prop/PropGetInfoMan'
import { ActPersonChooseMan } from './ActPersonChooseMan'

const player = enterWorld()
const { actPersonMan, actWBExchangeMan, timeGiftMan, comRwdMan, noticeMan } = Managers,
  { wallet } = GameData.getIns().master
gm('level', 100)
// The jump to level 100 must not leave its popup lying over the screens that are tapped below.
LevelUpMan.getIns().closeUI()
const notice = vi.spyOn(noticeMan, 'showNotice'),
  rewards = vi.spyOn(comRwdMan, 'show').mockImplementation(() => {})
vi.spyOn(MsgBoxMan, 'show').mockImplementation((_html, callBack) => answer(callBack, true))

/**
 * Waits more than a second after the tap, so the next one counts as meant and not as haste. Where
 * haste itself is tested, the bare `tap` is used.
 */
const press = (node: Sprite) => {
  tap(node)
  pass(1100)
}

test('a pack can be bought when all its picks are set, and holds what was picked', () => {
  gm('eventWeek', 4)
  actPersonMan.openUI()
  pass(16)
  // Looked up afresh each time, so the checks see the row as it is drawn now.
  const row = () => actPersonMan.uiView.listCell.children[0],
    shown = () => ['btnGo', 'btnGet', 'imgGot'].filter(name => row().getChildByName(name)!.visible)
  expect(shown()).toEqual(['btnGo'])
  gm('buy', 1490001)
  // An order for the pack without its picks must bring nothing.
  expect(rewards).not.toHaveBeenCalled()

  press(row().getChildByName('btnGo')!)
  const { propList, btnSure, chooseNumLab } = ActPersonChooseMan.getIns().uiView
  const choose = (i: number) => press(propList.children[i].getChildByName('boxSelect')!)
  choose(0)
  choose(2)
  press(btnSure)
  // Two of three picks are set, so the choice isn't accepted yet.
  expect(notice.mock.lastCall).toEqual(['可选择3种奖励'])
  choose(7)
  choose(4)
  // The 7 was the third pick and the 4 would be a fourth: it is refused, and the count stays at 3.
  expect([chooseNumLab.text, notice.mock.lastCall]).toEqual(['已选 3/3', ['最多选择3种奖励']])
  // Replies are slow from here until `answerLate(0)`, so the row changes its button only some time
  // after the tap on `btnSure`.
  answerLate()
  tap(btnSure)
  pass(150)
  answerLate(0)
  // who taps now still means the button that has stood there
  const { x, y } = middleOf(row().getChildByName('btnGet')!)
  expect([shown(), stage.input.isBlind(x, y)]).toEqual([['btnGet'], true])

  press(row().getChildByName('btnGet')!)
  expect((rewards.mock.lastCall![0] as ItemObj[]).map(({ tid, num }) => `${tid}:${num}`)).toEqual([
    '1:60',
    '100022:3',
    '100052:30',
    '0:300000',
  ])
  expect(textOf(row().getChildByName('labNum')!)).toBe('限购 1/2')
  press(row().getChildByName('btnGet')!)
  // The second purchase of two uses up the limit, and both buttons give way to the sign.
  expect(shown()).toEqual(['imgGot'])
})

test('super gifts: the first of a day is free, the next ones cost more, the last asks for VIP', () => {
  gm('eventWeek', 1)
  gm('gain', '0:1:5000')
  timeGiftMan.openUI()
  const { btnGet, limitNumTxt, saleBtnTxt, saleBtnTxt2, vipBuyTip, tabList, xiyouTile } = timeGiftMan.uiView,
    state = () => [limitNumTxt.text, saleBtnTxt2.visible ? saleBtnTxt2.text : saleBtnTxt.text, xiyouTile.text]
  expect(state()).toEqual(['0/7', '本次免费', '（3次后可购买稀有道具）'])
  // Taken before the free gift, so the first check proves that it costs nothing, and the sum
  // further down covers all the gifts after it.
  const { m1 } = wallet
  press(btnGet)
  expect([wallet.m1, ...state()]).toEqual([m1, '1/7', '100购买', '（2次后可购买稀有道具）'])
  // each costs more than the last, and a thumb in haste buys no second one
  tap(btnGet)
  tap(btnGet)
  pass(1100)
  // the question for the next one waits until its price is known
  const asked = vi.mocked(MsgBoxMan.show).mock.calls
  // Emptied in place, because the spy goes on recording into this same array.
  asked.length = 0
  answerLate()
  for (const _ of [1, 2]) tap(btnGet)
  pass(200)
  answerLate(0)
  pass(1100)
  expect(asked).toHaveLength(1)
  // news of a purchase come while he is asked about the next one, which is dearer then
  const hold = () => vi.mocked(MsgBoxMan.show).mockImplementationOnce(() => {})
  // Leaves the next question unanswered, for one call only; after that yes is the answer again.
  hold()
  press(btnGet)
  // Buys the gift for 300 past the open question, which is then out of date.
  LogicModule.sendMsg(SuperGiftMsg.SUPER_GIFT_REQ, { tab: 1 })
  pass(16)
  hold()
  // A yes to the old question at 300 must not buy at the new price: he is asked again, now with
  // 450.
  answer(asked.at(-1)![1], true)
  expect(asked.slice(-2).map(([question]) => question)).toEqual(['是否花费300元宝购买礼包', '是否花费450元宝购买礼包'])
  pass(1100)
  for (const _ of [4, 5]) press(btnGet)
  // The first gift was free and five were paid, 1730 in all. That makes six of seven, and both the
  // double taps and the outdated yes have bought nothing extra.
  expect([m1 - wallet.m1, limitNumTxt.text, vipBuyTip.text]).toEqual([100 + 200 + 300 + 450 + 680, '6/7', 'VIP3方可购买'])
  press(btnGet)
  expect([notice.mock.lastCall, limitNumTxt.text]).toEqual([['VIP3方可购买'], '6/7'])
  player.role.vip.level = 3
  LogicModule.sendMsg(SystemMsg.HEART_BEAT_REQ)
  press(btnGet)
  expect([limitNumTxt.text, btnGet.visible]).toEqual(['7/7', false])
  // Each tab counts for itself, so the first gift here is free although the other tab is used up.
  press(tabList.children[1])
  expect(state()[1]).toBe('本次免费')
  // A day later the count of the first tab starts again from 0.
  gm('hour', 24)
  press(tabList.children[0])
  expect(state()[0]).toBe('0/7')
})

// Sets no event week itself, but goes on in the world as the test before has left it.
test('money of the world boss becomes something else, as often as is said', () => {
  gm('gain', '3:100066:25')
  actWBExchangeMan.openUI()
  pass(16)
  const { listCell, moneyBox } = actWBExchangeMan.uiView,
    row = (listCell as List).children[0]
  press(row.getChildByName('btnGet')!)
  press(row.getChildByName('btnGet')!)
  // Two exchanges at 10 each leave 5 of the 25. A third can't be paid, so the count of those left
  // stays at 8 below.
  expect([textOf(moneyBox), textOf(row.getChildByName('leftLab')!)]).toEqual(['当前拥有： 5', '8'])
  press(row.getChildByName('btnGet')!)
  // who lacks some is told where there are more
  expect([textOf(row.getChildByName('leftLab')!), PropGetInfoMan.getIns().isOpen]).toEqual(['8', true])
})
