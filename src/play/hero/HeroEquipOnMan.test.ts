/*
 * Plays through choosing equipment for a slot, with answers that come at once, late or not at all.
 * The tests share one hero and build on each other: the first leaves slot 1 empty, the second
 * fills it, and the third starts from that piece.
 */
import { expect, test } from 'vitest'
import { gain } from '../../../sandbox/server/bag/bag'
import { answerLate, enterWorld, loseAnswer, pass, tap, textOf } from '../../../test/world'
import { GameData } from '../../frame/GameData'
import { EquipDetailMan } from '../equip/EquipDetailMan'
import { HeroDetailMan } from './HeroDetailMan'
import { HeroEquipOnMan } from './HeroEquipOnMan'

const player = enterWorld(),
  { list } = GameData.getIns().bag.hero

test('a slot offers the best piece first; the worn one stands on top and comes off', () => {
  const hero = list.find(({ baseTpl }) => baseTpl.name === '青岚')!,
    detail = HeroDetailMan.getIns(),
    chooser = HeroEquipOnMan.getIns()
  gain(player, '2:1002:1#2:1003:1')
  detail.openByHero(hero.idHex)
  const { imgEquip1 } = detail.uiView
  tap(imgEquip1)
  const { listEquip, boxCur, noAnythingBox } = chooser.uiView,
    rows = () => listEquip.array!.map(({ equip, dot }) => [equip.tid, dot])
  expect([boxCur.visible, rows()]).toEqual([
    false,
    [
      [1003, true],
      [1002, true],
      [1001, true],
    ],
  ])
  // Takes the second best, 1002, so that 1003 stays behind as a better one.
  tap(listEquip.getCell(1)!.getChildByName('btnOn')!)
  pass(1500)
  expect([chooser.isOpen, hero.equipDic[1].tid]).toEqual([false, 1002])
  // The worn 1002 is missing from the list, and only 1003 beats it. Over an empty slot every piece
  // had a dot, as the score to beat is -1 there.
  chooser.show(hero.equipDic[1], 1, hero)
  expect([boxCur.visible, textOf(boxCur), rows()]).toEqual([
    true,
    expect.stringContaining('卸下'),
    [
      [1003, true],
      [1001, false],
    ],
  ])
  tap(boxCur.getChildByName('btnOff')!)
  expect([chooser.isOpen, hero.equipDic[1], noAnythingBox.visible]).toEqual([false, undefined, false])
})

test('who looks into a slot before another piece has come there sees that one when it comes', () => {
  const hero = list.find(({ baseTpl }) => baseTpl.name === '青岚')!,
    { imgEquip1 } = HeroDetailMan.getIns().uiView,
    chooser = HeroEquipOnMan.getIns(),
    tip = EquipDetailMan.getIns(),
    take = (index: number) => tap(chooser.uiView.listEquip.getCell(index)!.getChildByName('btnOn')!)
  tap(imgEquip1)
  take(0)
  pass(1500)
  const before = hero.equipDic[1].baseTpl.name
  tap(imgEquip1)
  tap(tip.uiView.btnExchange)
  // From here the answer takes a while: the tip first shows the old piece and must change by
  // itself.
  answerLate()
  take(0)
  tap(imgEquip1)
  const seen = [tip.uiView.labName.text]
  pass(200)
  answerLate(0)
  seen.push(tip.uiView.labName.text)
  expect([tip.isOpen, seen]).toEqual([true, [before, hero.equipDic[1].baseTpl.name]])
  // Were both names the same, the comparison above would prove nothing.
  expect(new Set(seen).size).toBe(2)
})

test('whoever goes on to the next slot before the answer for the last one may choose there', () => {
  const hero = list.find(({ baseTpl }) => baseTpl.name === '青岚')!,
    { imgEquip2 } = HeroDetailMan.getIns().uiView,
    chooser = HeroEquipOnMan.getIns()
  EquipDetailMan.getIns().closeUI()
  chooser.show(hero.equipDic[1], 1, hero)
  answerLate()
  tap(chooser.uiView.listEquip.getCell(0)!.getChildByName('btnOn')!)
  // The chooser now stands for slot 2, while the answer still to come changes slot 1. It closes
  // only when the piece in its own slot changes.
  tap(imgEquip2)
  pass(200)
  answerLate(0)
  pass(16)
  expect(chooser.isOpen).toBe(true)
  // nor does a connection that comes back close it: nothing else is worn
  chooser.show(hero.equipDic[1], 1, hero)
  loseAnswer(player, () => {})
  pass(16)
  expect([chooser.isOpen, !!hero.equipDic[1]]).toEqual([true, true])
})
