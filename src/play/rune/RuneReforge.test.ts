/*
 * Plays through the reforge popup in a simulated world, from tapping its buttons to reading its
 * labels and the bag. The tests share one player, one hero and one worn rune, and run in order: a
 * later test starts with the ticks, counts and items that the earlier ones left. Time moves by
 * pass, and answers are delayed or lost on purpose to see what a tap does while a roll is under
 * way.
 */
import { expect, test } from 'vitest'
import { answerLate, enterWorld, gm, loseAnswer, pass, tap, textOf } from '../../../test/world'
import { GameData } from '../../frame/GameData'
import { TplMan } from '../../frame/tpl/TplMan'
import type { Item } from '../../frame/util/TplQuery'
import { reducePrice } from '../../protocol'
import { TplName } from '../../protocol/tables'
import { middleOf, tapAt } from '../../workbench/hand'
import { Managers } from '../Managers'
import { LevelUpMan } from '../master/LevelUpMan'
import { RuneReforgeMan } from './RuneReforgeMan'

/**
 * The rune is looked up on the hero at each call of worn, so the tests read its present state. The
 * hero found must wear one in place 2.
 */
const player = enterWorld(),
  { bag } = GameData.getIns(),
  reforge = RuneReforgeMan.getIns(),
  hero = bag.hero.list.find(({ runeDic }) => runeDic[2])!,
  worn = () => hero.runeDic[2]
Managers.comRwdMan.show = () => {}
const levelOf = (skill: number) => TplMan.getTplInfo(TplName.SKILL, skill)!.level

test('a roll lies beside the rune until it is saved, and luck comes with patience or with an item', () => {
  gm('gain', '0:0:900000')
  reforge.show(worn(), 2, hero)
  const { btnReforge, btnSave, btnProp, lab1Random, list1Random, labLuckDesc, labLuckTimes, boxLuckEffect, listCost } = reforge.uiView,
    { attrIds } = worn()
  expect([labLuckDesc.text, labLuckTimes.text, btnSave.visible, list1Random.array!.length]).toEqual([
    '再重铸25次可进行幸运重铸',
    '0/25',
    false,
    2,
  ])
  tap(btnReforge)
  pass(16)
  const { temp } = worn()
  expect([worn().attrIds, temp!.attrIds.length, btnSave.visible, lab1Random.visible, labLuckTimes.text]).toEqual([
    attrIds,
    2,
    true,
    false,
    '1/25',
  ])
  tap(btnSave)
  pass(16)
  // Saving moves the roll into the rune itself and clears temp, so the random placeholders show
  // again.
  expect([worn().attrIds, worn().temp, btnSave.visible, lab1Random.visible]).toEqual([temp!.attrIds, undefined, false, true])

  // without the item it stays off; with it the count stays
  tap(btnProp)
  expect(btnProp.selected).toBe(false)
  gm('gain', '3:100025:10')
  tap(btnProp)
  expect(btnProp.selected).toBe(true)
  tap(btnReforge)
  pass(16)
  // The lucky roll takes all ten items and unticks the button. The count stays at 1 of 25, since
  // luck came from the item and not from patience.
  expect([worn().temp!.skillIds.some(id => levelOf(id) > 2), labLuckTimes.text, bag.prop.getNum(100025), btnProp.selected]).toEqual([
    true,
    '1/25',
    0,
    false,
  ])
  // ticked while a roll is under way, it is for the next one
  gm('gain', '3:100025:10')
  pass(1000)
  answerLate()
  tap(btnReforge)
  tap(btnProp)
  pass(300)
  answerLate(0)
  // The request went out before the tick, so it took no items, and its answer leaves the tick
  // alone.
  expect([btnProp.selected, bag.prop.getNum(100025)]).toEqual([true, 10])
  pass(1000)
  tap(btnReforge)
  expect([btnProp.selected, bag.prop.getNum(100025)]).toEqual([false, 0])
  // an impatient thumb doesn't wipe out what luck has brought
  const lucky = worn().temp
  tap(btnReforge)
  // The same object is still there, so the second tap brought no new roll: the button is held
  // after rare skills have come.
  expect(worn().temp).toBe(lucky)
  pass(1000)
  gm('luck')
  expect([labLuckDesc.text, labLuckTimes.visible, boxLuckEffect.visible]).toEqual(['本次重铸必得稀有高级技能', false, true])
  tap(btnReforge)
  pass(16)
  expect([worn().temp!.skillIds.some(id => levelOf(id) > 2), labLuckTimes.text]).toEqual([true, '0/25'])

  const { height } = reforge.uiView
  gm('level', 25)
  LevelUpMan.getIns().closeUI()
  gm('eventWeek', 4)
  // The factor 0.7 gives the label 7 and a price of 7000. The popup grows by 60 to make room for
  // the time left, as this rune has luck to show.
  expect([textOf(reforge.uiView.discountTipBox), (listCost.array![0] as Item).num, reforge.uiView.height - height]).toEqual([
    '限时7折',
    7000,
    60,
  ])
  pass(1000)
  const { m0 } = GameData.getIns().master.wallet
  tap(btnReforge)
  pass(16)
  expect(m0 - GameData.getIns().master.wallet.m0).toBe(7000)
  expect(reforge.uiView.discountCdTime.text).toMatch(/天|:/)
})

test('a roll that is still under way is not saved before anybody has seen it', () => {
  gm('gain', '0:0:900000')
  reforge.show(worn(), 2, hero)
  const { btnReforge, btnSave } = reforge.uiView,
    { attrIds } = worn()
  pass(1000)
  answerLate()
  for (const button of [btnReforge, btnSave]) tap(button)
  pass(400)
  answerLate(0)
  // The tap on save came while the roll was under way and was dropped: the attributes are the old
  // ones and the roll still waits.
  expect([worn().attrIds, !!worn().temp]).toEqual([attrIds, true])

  // nor does a thumb save it, or roll once more, that taps on in its place
  tap(btnSave)
  // The offsets aim at the side of each button where the other one may come to lie once the
  // buttons move. Of two taps 300 ms apart only the first may count: after a reforge the roll is
  // still unsaved, after a save there is no new one.
  for (const [button, right] of [
    [btnReforge, 90],
    [btnSave, -90],
  ] as const) {
    pass(1000)
    const { x, y } = middleOf(button)
    for (const _ of [1, 2]) {
      tapAt(x + right, y)
      pass(300)
    }
    expect(!!worn().temp).toBe(button === btnReforge)
  }
})

test('a lost roll uses up luck once, and is not saved before it is back', () => {
  gm('gain', '3:100025:20')
  const { btnReforge, btnSave, btnProp } = reforge.uiView
  pass(1000)
  tap(btnProp)
  loseAnswer(player, () => tap(btnReforge))
  pass(16)
  // Of the 20 items the lost roll took 10. The tick is gone although no answer came, because
  // reconnecting clears it.
  expect([bag.prop.getNum(100025), btnProp.selected]).toEqual([10, false])
  // ticked again, it is for the next roll, whatever is saved before
  tap(btnProp)
  tap(btnSave)
  // An answer without a roll, as saving brings, doesn't clear the tick.
  expect([worn().temp, btnProp.selected]).toEqual([undefined, true])

  // until all data are back, the roll that shows is not the one that would be saved
  pass(1000)
  answerLate()
  loseAnswer(player, () => tap(btnReforge))
  tap(btnSave)
  pass(400)
  answerLate(0)
  expect(!!worn().temp).toBe(true)
})

test('what a reduced price is', () => {
  // Each amount is rounded down: 15 becomes 10.5 and then 10, 7 becomes 4.9 and then 4.
  expect(reducePrice('0:0:100#3:100025:15#3:7:7', 0.7)).toBe('0:0:70#3:100025:10#3:7:4')
})
