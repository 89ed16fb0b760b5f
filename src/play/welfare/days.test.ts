/*
 * Follows one player through what is given by the day: the sign-in calendar, month cards, sharing,
 * the welfare hub and the packs of the first days. All tests share the wallet and the clock, and
 * days passed in one are still passed in the next, so their order matters. Most drive the test
 * server by gm commands and taps. Where a state would be hard to reach by playing, such as a new
 * round or a young role, the server's message is put in directly.
 */
import { expect, test, vi } from 'vitest'
import { enterWorld, gm, loseAnswer, pass, press, textOf } from '../../../test/world'
import { clock, type Sprite } from '../../engine'
import { GameData } from '../../frame/GameData'
import { LogicModule } from '../../frame/LogicModule'
import { Screens } from '../../frame/Screens'
import { SignMsg, SevenDayPackMsg } from '../../protocol'
import { GameAction } from '../action/GameAction'
import { MsgBoxMan } from '../common/MsgBoxMan'
import type { ItemGrid } from '../common/grid/ItemGrid'
import { MailStore } from '../mail/MailStore'
import { Managers } from '../Managers'
import { LevelUpMan } from '../master/LevelUpMan'
import { PlatformSdk } from '../platform/PlatformSdk'

const player = enterWorld()
const { sign, monthCardMan, shareMan, sevenDay1Man, payMan, mainCityMan, noticeMan, welfareMan } = Managers,
  { wallet } = GameData.getIns().master,
  notice = vi.spyOn(noticeMan, 'showNotice')
gm('level', 20)
LevelUpMan.getIns().closeUI()

/** Which overlays a day shows, and whether its icon takes taps. */
function dayOf(id: number): string {
  // Days count from 1 and cells from 0, so day 1 is cell 0.
  const cell = sign.uiView.signList.getCell(id - 1)!,
    part = <T extends Sprite>(name: string) => cell.getChildByName<T>(name)!,
    seen = ['gotMask', 'againImg', 'gotImg', 'upEffect'].filter(name => part(name).visible)
  return [...seen, ...(part('prizeGrid').children.some(child => (child as ItemGrid).canOprate) ? ['icon'] : [])].join(' ')
}

test('a day signed, one missed and made up; a cell keeps nothing of another day', () => {
  GameAction.do(32)
  const { signList } = sign.uiView,
    days = () => [1, 2, 3, 4].map(dayOf),
    { m1 } = wallet
  press(signList.getCell(0)!)
  expect([wallet.m1 - m1, ...days()]).toEqual([30, 'gotMask gotImg', 'icon', 'icon', 'icon'])
  for (const _ of [1, 2, 3]) gm('day')
  // It is day 4 now. Both missed days offer to be made up, but the glow marks just the earlier
  // one, which has to come first.
  expect(days()).toEqual(['gotMask gotImg', 'gotMask againImg upEffect', 'gotMask againImg', 'upEffect'])
  press(signList.getCell(2)!)
  expect(notice.mock.lastCall).toEqual(['请先补领更早的奖励'])
  press(signList.getCell(1)!)
  const box = Screens.open.find(screen => screen instanceof MsgBoxMan) as MsgBoxMan
  expect(textOf(box.uiView.htmlDesc)).toBe('是否花费20元宝补领第2天的奖励？')
  press(box.uiView.btnSure)
  // The 30 of the first day less the 20 paid for making up day 2 leaves 10. The glow moves on to
  // day 3.
  expect([wallet.m1 - m1, ...days()]).toEqual([10, 'gotMask gotImg', 'gotMask gotImg', 'gotMask againImg upEffect', 'upEffect'])
  // a new round
  LogicModule.exeMsg(SignMsg.SIGN_DATA_REC, { day: 1, got: [] })
  pass(16)
  // Cells that showed masks and ticks must drop them all when the new list comes.
  expect(days()).toEqual(['upEffect', 'icon', 'icon', 'icon'])
})

test('payments fill both cards; one that is full pays every day for a month, and begins anew', () => {
  monthCardMan.openUI()
  const { box1, box2 } = monthCardMan.uiView,
    part = (name: string) => box1.getChildByName(name)!,
    state = () => [textOf(part('progBox')).split(' ').at(-1), textOf(part('getDaysBox')), part('btnGet').visible, part('btnGet').gray]
  gm('buy', 1001)
  expect(state()).toEqual(['当前充值：6/30', '', false, false])
  gm('buy', 1002)
  // Each payment counts for both cards: 6 + 30 = 36 fills the first, which needs 30, and leaves
  // the second at 36 of 98.
  expect([...state(), textOf(box2.getChildByName('progBox')!).split(' ').at(-1)]).toEqual([
    '',
    '当前已领取: 0 天',
    true,
    false,
    '当前充值：36/98',
  ])
  const { m1 } = wallet
  press(part('btnGet'))
  press(part('btnGet'))
  // The second press pays nothing more: 120 has come once and the button is gray.
  expect([wallet.m1 - m1, ...state()]).toEqual([120, '', '当前已领取: 1 天', true, true])
  gm('day')
  expect(state()).toEqual(['', '当前已领取: 1 天', true, false])
  // what it still owes at its end comes by mail
  const letters = () => MailStore.letters.flatMap(({ title, rwd }) => (title === '30元月卡奖励' ? rwd : []))
  // The card was filled two calendar days' worth of claims ago; 28 days on it is in its 30th day
  // and has not ended, so no letter yet.
  gm('hour', 24 * 28)
  expect(letters()).toEqual([])
  gm('day')
  // One day was claimed out of 30, so the letter brings 29 times 120, and the card is empty and
  // can be filled again.
  expect([...state(), ...letters()]).toEqual(['当前充值：0/30', '', false, false, `0:1:${29 * 120}`])
})

test('sharing pays once a day', () => {
  GameAction.do(75)
  const { btnShare, imgGot } = shareMan.uiView,
    { m1 } = wallet
  expect(imgGot.visible).toBe(false)
  press(btnShare)
  press(btnShare)
  expect([wallet.m1 - m1, imgGot.visible]).toEqual([20, true])
})

test('what sharing pays comes also when the connection is lost while the player is in the other app', () => {
  gm('day')
  const { m1 } = wallet
  // The mock calls back 100 ms later instead of at once, which leaves time for the connection to
  // go while the player is away.
  vi.spyOn(PlatformSdk, 'share').mockImplementationOnce(shared => clock.once(100, shareMan, shared as () => void))
  loseAnswer(player, () => press(shareMan.uiView.btnShare))
  pass(16)
  expect([wallet.m1 - m1, shareMan.uiView.imgGot.visible]).toEqual([20, true])
})

test('the hub opens on the page of last time while that waits, or else on the first that does', () => {
  // Closes and opens the hub anew, since the page is chosen on opening.
  const page = () => {
    welfareMan.closeUI()
    welfareMan.openUI()
    return [sign.isOpen, shareMan.isOpen]
  }
  expect(page()).toEqual([true, false])
  // A new day makes sharing wait again, so the page opened last is kept even though signing stands
  // before it.
  gm('day')
  shareMan.openUI()
  expect(page()).toEqual([false, true])
})

test('packs of the first seven days, each from its day on, and then of seven more', () => {
  const { btnSevenDay1, btnSevenDay2 } = mainCityMan.uiView,
    buttons = () => [btnSevenDay1.visible, btnSevenDay2.visible]
  // the role is older by now
  expect(buttons()).toEqual([false, false])
  // An end far ahead keeps the packs running, although the role's own first days are over.
  const end = GameData.getIns().serverTime + 1e9
  LogicModule.exeMsg(SevenDayPackMsg.DATA_REC, { day: 2, got: [], bought: [1], end })
  pass(16)
  expect(buttons()).toEqual([true, false])
  sevenDay1Man.openUI()
  const { btnGet, labDay, boxDays } = sevenDay1Man.uiView,
    state = () => [labDay.text, btnGet.label, btnGet.disabled],
    order = vi.spyOn(payMan, 'payOrderReq').mockReturnValue()
  expect(state()).toEqual(['第2天', '12元', false])
  press(btnGet)
  // The order is mocked, so nothing is bought by this tap; the purchase is played by the message
  // that follows.
  expect(order.mock.calls).toEqual([[76102]])
  // what was bought stays before him: the next tap must not buy another day
  LogicModule.exeMsg(SevenDayPackMsg.DATA_REC, { day: 4, got: [], bought: [1, 2], end })
  pass(16)
  expect(state()).toEqual(['第2天', '已购买', true])
  press(boxDays.getChildByName('box1')!)
  expect(state()).toEqual(['第1天', '已购买', true])
  press(boxDays.getChildByName('box5')!)
  // The server is at day 4, so the pack of day 5 can be looked at, but its button stays disabled.
  expect(state()).toEqual(['第5天可购买', '12元', true])
})
