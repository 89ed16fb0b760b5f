/*
 * Plays the elite and the limited call through their screens, from the choice of a hero through
 * free and paid calls to milestones, the end of a run and a full bag. The tests share one world,
 * and tokens, heroes and the week carry over, so they have to run in this order. Most calls are
 * made by callHundred, which brings its own tokens; single presses test what is free, what is
 * refused and what is shown.
 */
import { expect, test, vi } from 'vitest'
import { answerLate, backToCity, enterWorld, gm, loseAnswer, pass, press, tap, textOf } from '../../../../test/world'
import { GameData } from '../../../frame/GameData'
import { LogicModule } from '../../../frame/LogicModule'
import { BagMsg, ItemType } from '../../../protocol'
import { fillChests } from '../../common/ChestCell'
import { Managers } from '../../Managers'
import { LevelUpMan } from '../../master/LevelUpMan'
import { RecruitGetMan } from '../../recruit/RecruitGetMan'
import { EliteCallRwdMan, LimitEliteCallRwdMan } from './CallRwdMan'
import { EliteCallChooseMan } from './EliteCallChooseMan'
import type { EliteCallPickHeroCell } from './EliteCallPickHeroCell'
import { EliteCallTipsMan } from './EliteCallTipsMan'

const player = enterWorld()
const { eliteCallMan, limitEliteCallMan, limitEliteUpStar, mainCityMan, comRwdMan, noticeMan } = Managers,
  { bag } = GameData.getIns(),
  result = RecruitGetMan.getIns(),
  tokens = () => bag.prop.getNum(100217)
gm('level', 100)
LevelUpMan.getIns().closeUI()
// places for all who are called here
gm('gain', '0:1:99999')
for (let i = 0; i < 60; i++) LogicModule.sendMsg(BagMsg.ADD_CAPACITY_REQ, { type: ItemType.HERO })
comRwdMan.closeUI()

/** Calls ten times ten heroes, whose cards nobody looks at. */
const callHundred = (man: typeof eliteCallMan | typeof limitEliteCallMan) => {
  // These tokens pay for the ten presses below, so the stock is the same afterwards.
  gm('gain', '3:100217:100')
  for (let i = 0; i < 10; i++) {
    press(man.uiView.btnTen)
    result.closeUI()
  }
}

test('a hero is chosen, who comes for certain, and milestones pay on the way', () => {
  gm('eventWeek', 2)
  const had = tokens()
  eliteCallMan.openUI()
  pass(16)
  const ui = eliteCallMan.uiView,
    chooser = EliteCallChooseMan.getIns()
  expect([ui.oneFreeTip.visible, ui.campTimesLab.text, ui.activeTime.text]).toEqual([true, '150', '07月08日-07月14日'])
  tap(ui.btnChoose)
  tap(chooser.uiView.heroList.getCell(1)!)
  tap(chooser.uiView.btnSure)
  // The list is filled in the order of the candidates, so cell 1 is candidate 1. Once chosen he
  // moves to the first card.
  const { heroId } = eliteCallMan.candidates[1],
    front = ui.moveBox3.children[0].children[0] as EliteCallPickHeroCell
  expect([eliteCallMan.getPickHeroData().heroId, front.dataSource]).toEqual([heroId, { heroId, isUp: true }])

  // the free call costs nothing, and an impatient thumb pays for no second one
  answerLate()
  tap(ui.btnOne)
  tap(ui.btnOne)
  pass(400)
  answerLate(0)
  result.closeUI()
  pass(16)
  // Of two taps one has counted: 150 - 1 = 149, with no token gone. The next free call is a full
  // day away.
  expect([tokens(), ui.oneFreeTip.visible, ui.campTimesLab.text, textOf(ui.freeCdTimeBox)]).toEqual([had, false, '149', '24:00:00 后免费'])

  // everybody else whom a call can bring has fewer stars
  vi.spyOn(Math, 'random').mockReturnValue(0.5)
  // Counted beforehand, so that a copy from the free call isn't taken for the certain one.
  const known = bag.hero.list.filter(({ tid }) => tid === heroId).length
  callHundred(eliteCallMan)
  // 1 + 100 calls leave 150 - 101 = 49 until the hero is certain. The milestone before 200 is
  // reached but not taken, so the dot shows.
  expect([ui.campTimesLab.text, ui.dotPrize.visible, textOf(ui.prizeLab)]).toEqual(['49', true, '下一阶段:\n101/200'])
  callHundred(eliteCallMan)
  // Call 150 has brought him, once, and started the count again: 201 - 150 = 51 calls since, and
  // 150 - 51 = 99.
  expect([bag.hero.list.filter(({ tid }) => tid === heroId).length - known, ui.campTimesLab.text]).toEqual([1, '99'])

  tap(ui.prizeGrid)
  const prizes = EliteCallRwdMan.getIns().uiView
  // 201 calls are enough for these four. Once they are taken no milestone waits, and the dot goes
  // out.
  for (const box of [prizes.prizeBox0, prizes.prizeBox1, prizes.prizeBox2, prizes.prizeBox3]) press(box)
  comRwdMan.closeUI()
  pass(16)
  expect([prizes.callTimeLab.text, prizes.prizeBox3.dataSource.state, ui.dotPrize.visible]).toEqual(['201', 2, false])
})

test('whoever has no more tokens is led to them, from the result too', () => {
  // Leaves ten tokens, enough for one call of ten and not for its repetition.
  gm('pay', `3:100217:${tokens() - 10}`)
  EliteCallRwdMan.getIns().closeUI()
  tap(eliteCallMan.uiView.btnTen)
  pass(16)
  // a tap for each hero who is shown alone
  for (let i = 0; i < 12; i++) tap(result.uiView.shakeBox)
  // Repeats the call from the result. As the tokens don't suffice, the call closes the result
  // itself and opens the page that sells them.
  tap(result.uiView.btnAgain)
  expect([result.isOpen, Managers.actLuckMan.isOpen]).toEqual([false, true])
})

test('the end of a run closes the popups of its page, and the server refuses another call, whatever was lost since', () => {
  const rewards = EliteCallRwdMan.getIns(),
    notice = vi.spyOn(noticeMan, 'showNotice')
  // More than the calls here cost, so the refusal at the end comes from the server and not from a
  // lack of tokens.
  gm('gain', '3:100217:20')
  eliteCallMan.openUI()
  press(eliteCallMan.uiView.btnOne)
  rewards.showDetail()
  expect(rewards.isOpen).toBe(true)
  gm('eventWeek', 3)
  pass(16)
  expect([rewards.isOpen, eliteCallMan.isOpen]).toEqual([false, false])
  loseAnswer(player, () => {})
  pass(2000)
  for (let i = 0; i < 3; i++) tap(result.uiView.shakeBox)
  tap(result.uiView.btnAgain)
  expect(notice.mock.lastCall).toEqual(['活动已结束'])
  result.closeUI()
})

// Places lie 106 apart. There are five boxes, so the sixth and seventh milestones get no place.
test.each([
  [3, [106, 212, 318]],
  [7, [106, 212, 318, 424, 530, undefined, undefined]],
])('%i milestones stand where their cells do', (count, places) => {
  const { timesPro, prizeBox0, prizeBox1, prizeBox2, prizeBox3, prizeBox4 } = EliteCallRwdMan.getIns().uiView,
    milestones = Array.from({ length: count }, (_, i) => ({ num: i + 1, rwd: '0:1:1', state: 0, claim() {} }))
  fillChests(timesPro, [prizeBox0, prizeBox1, prizeBox2, prizeBox3, prizeBox4], milestones, 2)
  expect(timesPro.data.map(({ x }) => x)).toEqual(places)
})

test('the limited call has a hero of its own; the rules name him and tell his odds', () => {
  limitEliteCallMan.openUI()
  pass(200)
  const ui = limitEliteCallMan.uiView,
    tips = EliteCallTipsMan.getIns()
  press(ui.btnOne)
  result.closeUI()
  pass(16)
  callHundred(limitEliteCallMan)
  // The limited call counts for itself: 150 - 1 - 100 = 49.
  expect([ui.campTimesLab.text, ui.timesHeroName.text]).toEqual(['49', '青岚'])
  tap(ui.btnTip)
  // The s flag lets the pattern run across line breaks. It asks for a chance of at least 1.00% and
  // below 10%.
  expect(textOf(tips.uiView.uiPanel)).toMatch(/青岚出现的概率提升.*UP英雄出现概率：[1-9]\.\d\d%/s)
  tips.closeUI()
  tap(ui.prizeGrid)
  const prizes = LimitEliteCallRwdMan.getIns()
  press(prizes.uiView.prizeBox2)
  expect(prizes.uiView.prizeBox2.dataSource.state).toBe(2)
  // the tasks of his stars stand on a page of their own
  expect(limitEliteUpStar.srvData!.list.length).toBe(6)
  mainCityMan.openUI()
})

test('stars that the hero has reached pay also when he is used up; nobody is called, and nothing paid, without a place', () => {
  // Counts the tasks marked done, whether or not they were collected. The number must stay at four
  // when the hero is gone.
  const reached = () => limitEliteUpStar.srvData!.list.filter(({ done }) => done).length
  gm('star', '青岚', 8)
  expect(reached()).toBe(4)
  gm('veteran')
  expect(reached()).toBe(4)

  const notice = vi.spyOn(noticeMan, 'showNotice')
  // Fills the bag to its capacity. The tokens that follow would pay for the call, so the lack of a
  // place is what stops it, and their number must not change.
  gm('crowd', bag.hero.capacity)
  gm('gain', '3:100217:10')
  const had = tokens()
  backToCity()
  limitEliteCallMan.openUI()
  pass(16)
  press(limitEliteCallMan.uiView.btnTen)
  expect([notice.mock.lastCall, tokens()]).toEqual([['英雄位置已满，请扩充位置或献祭英雄'], had])
})
