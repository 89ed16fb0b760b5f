/*
 * Takes souls through their popups in the test world: looking at them, wearing them, feeding them
 * and rolling their random attributes. The tests build on each other, with one hero and one bag:
 * souls gained in the first are worn in the second and eaten in the third. Taps send requests
 * whose effects are then read from the shared data, so a test run alone would miss what the ones
 * before it left behind.
 */
import { expect, test, vi } from 'vitest'
import { answerLate, enterWorld, gm, pass, tap, textOf } from '../../../test/world'
import type { Sprite } from '../../engine'
import { GameData } from '../../frame/GameData'
import { LogicModule } from '../../frame/LogicModule'
import { Screens } from '../../frame/Screens'
import { AttrType } from '../../frame/util/AttrType'
import { ItemType, HeroMsg } from '../../protocol'
import { MsgBoxMan } from '../common/MsgBoxMan'
import { HeroUtil } from '../hero/HeroUtil'
import { ItemTips, Managers } from '../Managers'
import { BagPropTipsMan } from '../prop/BagPropTipsMan'
import { DestinyAttrMan } from './DestinyAttrMan'
import { DestinyLevelUpMan } from './DestinyLevelUpMan'
import { DestinyRandomAttrMan } from './DestinyRandomAttrMan'
import { DestinyTipsMan } from './DestinyTipsMan'
import { MingGeChooseMan } from './MingGeChooseMan'
import { MingGeUtil } from './MingGeUtil'

// high enough for souls
enterWorld().role.level = 60
/**
 * The hero is picked by having a soul in slot 1, and the same object is watched throughout, which
 * works because changes are made to it in place.
 */
const { bag } = GameData.getIns(),
  hero = bag.hero.list.find(({ mingGeDic }) => mingGeDic[1])!,
  tips = DestinyTipsMan.getIns(),
  choose = MingGeChooseMan.getIns(),
  feed = DestinyLevelUpMan.getIns(),
  random = DestinyRandomAttrMan.getIns()
// Keeps the reward popup from opening over the screens after each gain.
Managers.comRwdMan.show = () => {}
/**
 * Expects the soul to be in the bag, so the gain must come first.
 */
const soulOf = (tid: number) => bag.mingGe.getTidItem(tid)!
/**
 * Joins the texts of the visible buttons in their order; a hidden box gives the same empty text as
 * one without buttons.
 */
const buttons = (box: Sprite) =>
  box.visible
    ? box.children
        .filter(({ visible }) => visible)
        .map(textOf)
        .join(' ')
    : ''
/**
 * Searches direct children only, so deeper parts need nested calls.
 */
const part = (cell: Sprite, name: string) => cell.children.find(child => child.name === name)!

test('a soul says what it gives, and offers what can be done with it', () => {
  // One each of 11, 14 and 54, and five of the food 100037; later tests count on these amounts.
  gm('gain', '6:11:1#6:14:1#6:54:1#6:100037:5')
  // Builds the screen ahead of the first show, so that its parts can be taken out here.
  tips.createUI()
  const { boxHandle, boxMax, boxType1, boxType2, labRandomDesc, labLevel } = tips.uiView,
    cases: [soul: number, from: number, buttons: string][] = [
      [11, 0, '吞噬 穿戴'],
      [14, 0, '洗炼 吞噬 穿戴'],
      [14, 2, ''],
    ]
  // Soul 14 can be rolled anew and 11 can't, hence the extra button; opened with 2 as its origin,
  // even 14 offers nothing.
  for (const [tid, from, shown] of cases) {
    tips.show(soulOf(tid), from)
    expect([tid, from, buttons(boxHandle)]).toEqual([tid, from, shown])
  }
  // The loop ended with soul 14, so these texts are about it.
  expect([textOf(boxMax), textOf(labRandomDesc), labLevel.text]).toEqual([
    expect.stringContaining('(兽魂10级激活)'),
    '从3种属性中随机获得2种属性',
    '方位：东方',
  ])
  // the highest level is reached, one below it not
  for (const [pos, shown] of [
    [1, '洗炼 卸下 替换'],
    [2, '洗炼 吞噬 卸下 替换'],
  ] as const) {
    tips.show(hero.mingGeDic[pos], 1, hero.idHex, pos)
    expect(buttons(boxHandle)).toBe(shown)
  }
  tips.show(hero.mingGeDic[3], 1, hero.idHex, 3)
  expect([boxType1.visible, boxMax.visible, boxType2.visible]).toEqual([true, false, true])
  // Food goes through the same entry for souls but ends up in the popup for props.
  ItemTips[ItemType.MING_GE]!(soulOf(100037), 0)
  expect(BagPropTipsMan.getIns().isOpen).toBe(true)
  BagPropTipsMan.getIns().closeUI()
  tips.closeUI()
})

test('souls are worn where they fit, and the totals say what the hero has of them', () => {
  // Kept to show that taking a soul off and putting it back changes nothing in the end.
  const before = HeroUtil.getCP(hero)
  choose.show(1, null, hero.idHex!, 1)
  const { boxCur, listMG } = choose.uiView
  // The better soul 14 leads; 54 belongs to another place and food can't be worn, so neither is
  // listed.
  expect([boxCur.visible, listMG.array!.map(({ mingGe }) => mingGe.tid)]).toEqual([true, [14, 11]])
  tap(part(boxCur, 'btnHandle'))
  // The soul taken off joins the one gained before, which makes two of tid 14 in the bag.
  expect([choose.isOpen, hero.mingGeDic[1], bag.mingGe.list.filter(({ tid }) => tid === 14).length]).toEqual([false, undefined, 2])
  choose.show(1, null, hero.idHex!, 1)
  expect(boxCur.visible).toBe(false)
  tap(part(listMG.getCell(0)!, 'btnHandle'))
  // Of the two, the one at level 10 sorts first, so the tap puts the old soul back and the hero's
  // strength returns to what it was.
  expect([choose.isOpen, hero.mingGeDic[1].level, HeroUtil.getCP(hero)]).toEqual([false, 10, before])
  // a soul of another place, and food
  for (const tid of [54, 100037])
    LogicModule.sendMsg(HeroMsg.MING_GE_TAKE_ON_REQ, { heroIdHex: hero.idHex!, pos: 1, birthChartIdHex: soulOf(tid)._idHex })
  // Both requests were turned down, so the slot keeps its soul.
  expect(hero.mingGeDic[1].tid).toBe(14)

  const totals = DestinyAttrMan.getIns(),
    plain = bag.hero.list.find(({ mingGeDic }) => !mingGeDic[1])!
  totals.show(plain)
  // A hero without souls has no totals to show, so the popup doesn't open.
  expect(totals.isOpen).toBe(false)
  totals.show(hero)
  const { listAttr, listSuit, listSkill } = totals.uiView,
    sums = AttrType.attrArr2Dic([...listAttr.array!]),
    all = MingGeUtil.getHeroMingGeAttr(hero)
  // The first suit is complete, while the second has two of its four souls.
  expect([textOf(listSuit), listSkill.array!.length]).toEqual([expect.stringMatching(/四灵初聚\(已激活\).*四象归位\(2\/4\)/), 2])
  // percentages stand in no suit and no skill of his
  expect([sums[1003], sums[1001]]).toEqual([all[1003], all[1001]])
  totals.closeUI()
})

test('a soul devours others: food first, then the plainest', () => {
  feed.show(hero.mingGeDic[4]._idHex, hero.idHex, 4)
  const { listSelect0, listSelect, btnQuick, btnSure, labLevel, labProg } = feed.uiView,
    chosen = () => [listSelect0, listSelect].map(list => list.array!.filter(({ chosen }) => chosen).length)
  // The five foods have their own list, and the other one runs from the plainest soul up, the
  // reverse of the choice for wearing.
  expect([listSelect0.array!.length, listSelect.array!.map(({ item }) => item.tid), labProg.text]).toEqual([5, [11, 14, 54], '0/1600'])
  tap(btnQuick)
  // The five foods and soul 11 are chosen, and the bar already counts their 550 although nothing
  // has been sent.
  expect([chosen(), labProg.text]).toEqual([[5, 1], '550/1600'])
  gm('gain', '0:1:1')
  // An unrelated gain must not throw away the choice.
  expect(chosen()).toEqual([5, 1])
  tap(btnSure)
  pass(16)
  // Now the 550 are real, and the foods and soul 11 are gone from the bag.
  expect([hero.mingGeDic[4].exp, listSelect0.array!.length, bag.mingGe.getTidItem(11)]).toEqual([550, 0, undefined])
  gm('gain', '6:100038:73')
  // Nine taps, one for each step from level 1 to 10.
  for (let level = 1; level < 10; level++) tap(btnQuick)
  expect([labLevel.text, labProg.text]).toEqual(['等级：10级', 'max'])
  const ask = vi.spyOn(MsgBoxMan, 'show')
  tap(btnSure)
  // The chosen food is worth more than the soul can still take, so the popup asks before sending.
  expect(ask.mock.lastCall![0]).toBe('本次吞噬会溢出经验，溢出的部分将会被浪费，是否继续？')
  tap((Screens.open.find(screen => screen instanceof MsgBoxMan) as MsgBoxMan).uiView.btnSure)
  pass(16)
  // The experience stops at 72000 and the surplus is lost, as the question warned.
  expect([hero.mingGeDic[4].level, hero.mingGeDic[4].exp, feed.uiView.boxMaxLv.visible]).toEqual([10, 72000, true])
  feed.closeUI()
})

test('what is locked stays, and stays locked, while the others are rolled anew', () => {
  // Pays for the rolls and locks below.
  gm('gain', '0:0:900000#0:7:900#0:1:900')
  const soul = hero.mingGeDic[2],
    [first, second] = Object.values(soul.randomAttrs!)
  random.show(soul, hero.idHex, 2)
  const { listAttr0, btnRandom, btnSave, boxLockCost, labLock } = random.uiView,
    lock = (index: number) => part(part(listAttr0.getCell(index)!, 'boxAttr'), 'cbLock'),
    fee = () => boxLockCost.visible && labLock.text
  // Without a lock there is no fee, and without a roll nothing to save.
  expect([fee(), btnSave.visible]).toEqual([false, false])
  tap(lock(0))
  const one = fee()
  tap(lock(1))
  const two = fee()
  // nothing is left to roll
  tap(btnRandom)
  // With both attributes locked no request goes out, so the count of rolls is still unset.
  expect(soul.randomNum).toBeUndefined()
  tap(lock(1))
  // One lock costs 50 and two 120; opening the second brings the fee back to 50.
  expect([one, two, fee()]).toEqual(['50', '120', '50'])
  const { m1 } = GameData.getIns().master.wallet
  tap(btnRandom)
  pass(16)
  // The roll took the fee of 50, and the locked first attribute appears unchanged among the rolled
  // ones.
  expect([m1 - GameData.getIns().master.wallet.m1, soul.randomNum, soul.randomAttrsTemp![1], btnSave.visible]).toEqual([50, 1, first, true])
  const rolled = soul.randomAttrsTemp![2]
  // one at its best stays as good, and becomes another one
  expect([soul.randomAttrs![2], Math.floor(rolled / 10), rolled === second]).toEqual([second, 4, false])
  tap(btnSave)
  pass(16)
  // Saving moves the rolled attribute into place, yet the lock and its fee stay for the next roll.
  expect([soul.randomAttrs![2], btnSave.visible, fee(), listAttr0.array![0].lock]).toEqual([rolled, false, '50', true])
  random.show(soul, hero.idHex, 2)
  // Showing the soul again starts without locks.
  expect([fee(), listAttr0.array![0].lock]).toEqual([false, false])

  // saved at once, it would take the place of the old ones unseen
  pass(1000)
  tap(btnRandom)
  pass(1000)
  const { randomAttrs } = soul
  // Holds answers back, so the tap on save comes while the roll before it is still unanswered.
  answerLate()
  for (const button of [btnRandom, btnSave]) tap(button)
  pass(400)
  answerLate(0)
  // Three rolls were made, one with a lock and two without, but the attributes are those from
  // before the last: the early save did nothing.
  expect([soul.randomNum, soul.randomAttrs]).toEqual([3, randomAttrs])
})
