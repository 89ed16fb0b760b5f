/*
 * Plays the golden egg and secret box events through their real screens: gm sets the week, the
 * funds and the counts, taps and presses work the buttons, and pass lets time run before the
 * outcome is read. One world is entered at the top and shared by all tests, so the bag and the
 * open windows carry over, and the order of the tests matters. Where answerLate is on, presses
 * fall before the answer to an earlier one, which shows what the client does in between.
 */
import { expect, test, vi } from 'vitest'
import { answerLate, backToCity, enterWorld, gm, pass, press, tap, textOf } from '../../../test/world'
import { stage } from '../../engine'
import { middleOf } from '../../workbench/hand'
import { GameData } from '../../frame/GameData'
import { LogicModule } from '../../frame/LogicModule'
import { ActivityMsg, GoldenEggMsg } from '../../protocol'
import { Kind } from '../../../sandbox/templates/kinds'
import { GoldenEggBuyMan } from '../goldenEgg/GoldenEggBuyMan'
import { GoldenEggTipsMan } from '../goldenEgg/GoldenEggTipsMan'
import { Managers } from '../Managers'
import { LevelUpMan } from '../master/LevelUpMan'
import { SecretBoxChooseMan } from './actSecretBox/SecretBoxChooseMan'
import { SecretBoxTipsMan } from './actSecretBox/SecretBoxTipsMan'

enterWorld()
/**
 * The spy lets the real notices through and keeps their calls across the tests, so lastCall is the
 * latest notice of the whole run so far.
 */
const { goldenEggMan, actSecretBoxMan, actSecretBoxMall, comRwdMan, mailMan, mainCityMan, noticeMan } = Managers,
  { master, bag } = GameData.getIns(),
  notice = vi.spyOn(noticeMan, 'showNotice')
// The jump in level brings up a popup, which has to go before the screens below are tapped.
gm('level', 100)
LevelUpMan.getIns().closeUI()

test('money and ingots bring chances, further ones are bought, and ten eggs bring ten prizes', () => {
  gm('eventWeek', 2)
  gm('gain', '0:1:9000')
  backToCity()
  tap(mainCityMan.uiView.btnGoldenEgg)
  pass(16)
  const ui = goldenEggMan.uiView,
    won = vi.spyOn(comRwdMan, 'show')
  press(ui.btnOne)
  // Without a chance the press cracks nothing: it says so and opens the purchase instead.
  expect([notice.mock.lastCall, GoldenEggBuyMan.getIns().isOpen]).toEqual([['砸蛋次数不足'], true])
  const before = master.wallet.m1
  press(GoldenEggBuyMan.getIns().uiView.btnSure)
  pass(16)
  expect([before - master.wallet.m1, ui.eggTimesLab.text, goldenEggMan.buyTimes]).toEqual([200, '1', 9])
  gm('count', Kind.YUAN, 449)
  // The 200 paid for the bought chance count as spent too, so 200 + 1800 make the 2000 on the
  // label. Both totals together add nine chances to the one bought.
  gm('count', Kind.SPENT, 1800)
  expect([ui.rmbLab.text, ui.m1Lab.text, ui.eggTimesLab.text]).toEqual(['449元', '2000元宝', '10'])
  answerLate()
  press(ui.btnTen)
  // This press falls while the first is still unanswered. It must draw nothing, so the prizes are
  // shown once, ten of them.
  press(ui.btnTen)
  pass(2000)
  expect(won).toHaveBeenCalledTimes(1)
  expect([won.mock.lastCall![0].length, ui.eggTimesLab.text]).toEqual([10, '0'])
  answerLate(0)

  press(ui.btnTips)
  const chances = GoldenEggTipsMan.getIns().uiView.chanceList.array!
  // The chances are texts in per cent; adding them as floating numbers may miss 100 by a hair,
  // hence the tolerance.
  expect(chances.reduce((sum, { gl }) => sum + Number(gl), 0)).toBeCloseTo(100, 6)
  GoldenEggTipsMan.getIns().closeUI()

  // what is closed before the egg has cracked is shown at once
  gm('chances', 1)
  press(ui.btnOne)
  goldenEggMan.closeUI()
  expect(won).toHaveBeenCalledTimes(2)
  comRwdMan.closeUI()

  // nine are bought and earn a tenth: whoever has used that one gets eight paid back
  gm('count', Kind.SPENT, 200)
  // Nine is what buyTimes had left after the first purchase. These requests go straight to the
  // server, without the popup.
  for (let i = 0; i < 9; i++) LogicModule.sendMsg(GoldenEggMsg.BUY_REQ)
  LogicModule.sendMsg(GoldenEggMsg.EGG_REQ, { type: 1 })
  comRwdMan.closeUI()
  // The change of week ends the run, and the unused chances come back by mail: 1600 is eight times
  // the 200 that one had cost.
  gm('eventWeek', 3)
  mailMan.openUI()
  expect(mailMan.uiView.listMail.array).toContainEqual(expect.objectContaining({ title: '砸金蛋次数返还', rwd: '0:1:1600' }))
})

const cardsOf = () => actSecretBoxMan.uiView.listCell
/**
 * A covered card has no tid. The test is against undefined because the grand prize has tid 0,
 * which a test for truth would miss.
 */
const openCards = () => cardsOf().array!.filter(({ tid }) => tid !== undefined).length

test('a grand prize is chosen, cards turn to what the server drew, and the grand one opens the next round', () => {
  gm('eventWeek', 4)
  actSecretBoxMan.openUI()
  pass(16)
  const ui = actSecretBoxMan.uiView,
    chooser = SecretBoxChooseMan.getIns()
  tap(cardsOf().getCell(3)!)
  expect(chooser.isOpen).toBe(true)
  pass(200)
  const round = (i: number) => chooser.uiView.roundList.getCell(i)!.getChildByName('propList') as unknown as typeof ui.listCell
  // The second entry of roundList isn't open to choice in the first round, so btnSure still asks
  // for a grand prize and the popup stays.
  tap(round(1).getCell(0)!)
  press(chooser.uiView.btnSure)
  expect([notice.mock.lastCall, chooser.isOpen]).toEqual([['请先选择终极大奖'], true])
  tap(round(0).getCell(1)!)
  press(chooser.uiView.btnSure)
  pass(200)
  expect([chooser.isOpen, actSecretBoxMan.srvData!.pick]).toEqual([false, 102])

  // The same tap does something else now: with a prize chosen but no key in the bag, it leads to
  // the mall.
  tap(cardsOf().getCell(3)!)
  expect([notice.mock.lastCall, actSecretBoxMall.isOpen]).toEqual([['乾坤钥不足'], true])
  actSecretBoxMall.closeUI()
  gm('gain', '3:100216:40')
  pass(200)

  // an impatient thumb turns one card, and pays for one
  answerLate()
  tap(cardsOf().getCell(3)!)
  tap(cardsOf().getCell(3)!)
  tap(cardsOf().getCell(4)!)
  pass(160)
  pass(16)
  pass(200)
  answerLate(0)
  // Three taps on two cards have turned one and taken one key: 40 - 1 = 39.
  expect([openCards(), bag.prop.getNum(100216)]).toEqual([1, 39])
  expect(cardsOf().getCell(3)!.getChildByName('backImg')!.visible).toBe(false)
  press(ui.btnProp)
  // With a card turned the prize can't be changed, and without the grand one there is no next
  // round. Both buttons just give a notice, read below in the order of the presses.
  press(ui.btnNext)
  expect(notice.mock.calls.slice(-2)).toEqual([['翻牌后不能更换终极大奖'], ['获得终极大奖后可前往下一轮']])

  let isBlind = false
  // Cards are turned by place until the grand prize lies open; card 3 is open already and isn't
  // pressed. The blindness is read right after each press, before time passes, so its last value
  // belongs to the press that uncovered the grand prize.
  for (let place = 0; !actSecretBoxMan.hasGotTid(0); place++) {
    const card = cardsOf().getCell(place)!,
      { x, y } = middleOf(card)
    if (cardsOf().array![place].tid === undefined) press(card)
    isBlind = stage.input.isBlind(x, y)
    pass(300)
  }
  // nobody goes on by the tap that has uncovered it
  expect(isBlind).toBe(true)
  expect([comRwdMan.isOpen, bag.prop.getNum(100216), ui.imgGot.visible]).toEqual([true, 40 - openCards(), true])
  const grand = cardsOf().array!.findIndex(({ tid }) => tid === 0)
  expect(textOf(cardsOf().getCell(grand)!)).toContain('下一轮')
  // The uncovered grand card is itself the way on. The new round starts with no card open and pick
  // at 0, while got keeps the 102 won before.
  press(cardsOf().getCell(grand)!)
  pass(200)
  expect([ui.roundLab.text, openCards(), actSecretBoxMan.srvData!.pick, actSecretBoxMan.srvData!.got]).toEqual(['第2轮', 0, 0, [102]])
})

test('the rules tell the prizes of the round in the cycle, and how many of each are gone', () => {
  // Hands the client a made-up data message, so no draw is needed, and returns the title with the
  // counts of the second and third prizes.
  const tell = (turn: number, cards = {}) => {
    LogicModule.exeMsg(ActivityMsg.SECRET_DATA_REC, { activityId: actSecretBoxMan.actTpl.id, turn, pick: 101, cards, got: [] })
    SecretBoxTipsMan.getIns().showDetail()
    const { prizeTitle, prizeList } = SecretBoxTipsMan.getIns().uiView
    return [prizeTitle.text, ...prizeList.array!.slice(1, 3).map(({ get, times }) => `${get}/${times}`)]
  }
  expect(tell(1, { 4: 102, 5: 104, 7: 105 })).toEqual(['第1轮奖励', '1/2', '2/3'])
  // Round 6 counts 102 as round 1 does and round 5 doesn't: the prizes start over after the fifth
  // round, while the title goes on counting.
  expect(tell(6, { 4: 102 })).toEqual(['第6轮奖励', '1/2', '0/3'])
  expect(tell(5, { 4: 102 })).toEqual(['第5轮奖励', '0/2', '0/3'])
})

test('both events close with what lies over them when their run ends', () => {
  // The test before has left the tips open.
  SecretBoxTipsMan.getIns().closeUI()
  gm('eventWeek', 4)
  actSecretBoxMan.openUI()
  // No card is turned here, so the button opens the chooser instead of giving the notice seen
  // above.
  press(actSecretBoxMan.uiView.btnProp)
  pass(16)
  expect(SecretBoxChooseMan.getIns().isOpen).toBe(true)
  SecretBoxTipsMan.getIns().showDetail()
  gm('eventWeek', 2)
  pass(16)
  expect([actSecretBoxMan, SecretBoxChooseMan.getIns(), SecretBoxTipsMan.getIns()].map(({ isOpen }) => isOpen)).toEqual([
    false,
    false,
    false,
  ])
  goldenEggMan.openUI()
  press(goldenEggMan.uiView.btnAdd)
  pass(16)
  expect(GoldenEggBuyMan.getIns().isOpen).toBe(true)
  gm('eventWeek', 3)
  pass(16)
  expect([goldenEggMan.isOpen, GoldenEggBuyMan.getIns().isOpen]).toEqual([false, false])
})

test('who has just bought a chance, or chosen a grand prize, goes on before the answer', () => {
  gm('eventWeek', 2)
  goldenEggMan.openUI()
  const { btnOne, eggTimesLab } = goldenEggMan.uiView,
    purchase = GoldenEggBuyMan.getIns(),
    chooser = SecretBoxChooseMan.getIns()
  press(btnOne)
  answerLate()
  press(purchase.uiView.btnSure)
  // The purchase is still unanswered, yet the chance must be there to use: one bought and none
  // left at the end. That bought is 1 also shows that a new run forgets the ten purchases of the
  // first test.
  press(btnOne)
  pass(400)
  expect([purchase.isOpen, goldenEggMan.srvData!.bought, eggTimesLab.text]).toEqual([false, 1, '0'])
  answerLate(0)

  gm('eventWeek', 4)
  gm('gain', '3:100216:1')
  actSecretBoxMan.openUI()
  press(cardsOf().getCell(3)!)
  pass(200)
  tap(chooser.uiView.roundList.getCell(0)!.getChildByName('propList')!.getChildAt(0))
  answerLate()
  press(chooser.uiView.btnSure)
  // The card is pressed before the server has confirmed the choice. It must turn and not open the
  // chooser again.
  press(cardsOf().getCell(3)!)
  pass(400)
  expect([chooser.isOpen, openCards()]).toEqual([false, 1])
  answerLate(0)
})
