/*
 * Plays through the fairy screens in a simulated world: wearing and taking off, raising by stars,
 * and decomposing fairies and fragments. Buttons are tapped and time is passed by hand, then both
 * the screens and the player's data are compared. The tests share one world and run in order, so
 * what one leaves behind is the start of the next.
 */
import { expect, test } from 'vitest'
import { answerLate, enterWorld, gm, pass, tap, textOf } from '../../../test/world'
import type { Sprite } from '../../engine'
import { GameData } from '../../frame/GameData'
import { LogicModule } from '../../frame/LogicModule'
import { ItemType, HeroMsg } from '../../protocol'
import { GridFactory } from '../common/grid/GridFactory'
import { HeroFairyOnMan } from '../hero/fairy/HeroFairyOnMan'
import { HeroUtil } from '../hero/HeroUtil'
import { ItemTips, Managers } from '../Managers'
import { PropGetInfoMan } from '../prop/PropGetInfoMan'
import { FairyCostume1Man } from './FairyCostume1Man'
import { FairyCostume2Man } from './FairyCostume2Man'
import { FairyCostumeMan } from './FairyCostumeMan'
import { FairyDetailMan } from './FairyDetailMan'
import { FairyFragTipMan } from './FairyFragTipMan'

// Comes before the lines below, which already search the player's heroes while the module loads.
enterWorld()
/**
 * `other` has many stars but nothing in slot 2, so that a fairy can be put there later on.
 */
const { bag, master } = GameData.getIns(),
  hero = bag.hero.list.find(({ fairyDic }) => fairyDic[2])!,
  other = bag.hero.list.find(({ baseTpl, fairyDic }) => baseTpl.star > 9 && !fairyDic[2])!,
  detail = FairyDetailMan.getIns(),
  raise = FairyCostumeMan.getIns(),
  picker = HeroFairyOnMan.getIns()
// rewards would lie over what is pressed
Managers.comRwdMan.show = () => {}
/**
 * A hidden box counts as having no buttons, whatever its children say.
 */
const buttons = (box: Sprite) => (box.visible ? box.children.filter(({ visible }) => visible).map(textOf) : [])
/**
 * Searches the bag only, so a worn fairy isn't found. Despite the `!` the result may be undefined,
 * which some checks below expect.
 */
const fairyOf = (tid: number) => bag.fairy.list.find(fairy => fairy.tid === tid)!

test('a hero wears his own fairy: its skill works, and his power rises; taken off, it lies in the bag again', () => {
  // The power with the fairy on: it must drop once the fairy is off, and be exactly this again
  // when the same one is back.
  const before = HeroUtil.getCP(hero)
  detail.show(hero.fairyDic[2], 1, hero, 2)
  expect([buttons(detail.uiView.boxOprate), textOf(detail.uiView.skillTip), detail.uiView.boxTip.visible]).toEqual([
    ['升星', '卸下', '更换'],
    '(4星可解锁2级技能)',
    false,
  ])
  expect(detail.uiView.listSkill.getCell(0)!.gray).toBe(false)
  tap(detail.uiView.btnOff)
  expect([detail.isOpen, hero.fairyDic[2], fairyOf(303).num, HeroUtil.getCP(hero) < before]).toEqual([false, undefined, 1, true])

  gm('gain', '7:100:1')
  picker.show(2, hero.idHex!)
  const { listCell, labTitleName } = picker.uiView
  expect([labTitleName.text, listCell.array!.map(({ item, isDot }) => [item.tid, isDot])]).toEqual([
    '专属仙器选择',
    [
      [303, true],
      [300, true],
      [100, false],
    ],
  ])
  tap(listCell.getCell(0)!.children.find(({ name }) => name === 'btnSelect')!)
  expect([picker.isOpen, hero.fairyDic[2].tid, HeroUtil.getCP(hero)]).toEqual([false, 303, before])

  // with somebody else it is only worth its attributes
  LogicModule.sendMsg(HeroMsg.FAIRY_ON_REQ, { heroIdHex: other.idHex!, fairyIdHex: fairyOf(300)._idHex, pos: 2 })
  // The skill is grey and the description shows, because this hero isn't the owner; the tip names
  // star 2 as the one that unlocks the skill.
  detail.show(other.fairyDic[2], 1, other, 2)
  expect([detail.uiView.listSkill.getCell(0)!.gray, textOf(detail.uiView.skillTip), detail.uiView.boxTip.visible]).toEqual([
    true,
    '(2星可解锁1级技能)',
    true,
  ])
  detail.closeUI()
  // neither what doesn't fit, nor into a closed slot
  const weak = bag.hero.list.find(({ baseTpl }) => baseTpl.star === 3)!
  for (const [{ idHex }, tid, pos] of [
    [hero, 200, 2],
    [weak, 200, 1],
  ] as const)
    LogicModule.sendMsg(HeroMsg.FAIRY_ON_REQ, { heroIdHex: idHex!, fairyIdHex: fairyOf(tid)._idHex, pos })
  expect([hero.fairyDic[2].tid, weak.fairyDic[1]]).toEqual([303, undefined])
})

test('a star costs what the present one says, up to the last, worn or in the bag', () => {
  // Relies on the test above, which leaves fairy 303 in slot 2 again.
  const { _idHex } = hero.fairyDic[2],
    power = HeroUtil.getCP(hero)
  raise.show(_idHex, hero.idHex, 2)
  const { btnLevelUp, box1, boxCostAndBtn, costMaxLvTip } = raise.uiView
  expect(textOf(box1)).toContain('(4星激活)')
  gm('pay', '8:3:120')
  // there are no fragments: the player is told where to find some
  tap(btnLevelUp)
  expect([hero.fairyDic[2].tid, PropGetInfoMan.getIns().isOpen]).toEqual([303, true])
  PropGetInfoMan.getIns().closeUI()
  gm('gain', '8:3:270#0:0:1200000')
  tap(btnLevelUp)
  pass(16)
  // the next star costs more, which an impatient thumb doesn't know yet
  tap(btnLevelUp)
  // The first star took 120 of the 270 fragments. The 150 left would have paid for the next one
  // too, so star 304 shows that the quick second tap did nothing.
  expect([hero.fairyDic[2].tid, bag.fairyFrag.getNum(3), HeroUtil.getCP(hero) > power]).toEqual([304, 150, true])
  pass(1000)
  tap(btnLevelUp)
  pass(1000)
  expect([hero.fairyDic[2].tid, bag.fairyFrag.getNum(3), boxCostAndBtn.visible, costMaxLvTip.visible]).toEqual([305, 0, false, true])

  gm('gain', '8:2:30#0:0:100000')
  // No hero and no slot this time: the fairy is raised while it lies in the bag.
  raise.show(fairyOf(200)._idHex)
  pass(1000)
  tap(btnLevelUp)
  pass(16)
  expect([!!fairyOf(201), boxCostAndBtn.visible]).toEqual([true, true])
  // what is decomposed can't be raised any more
  LogicModule.sendMsg(HeroMsg.FAIRY_DECOMPOSE_REQ, { fairyIdHex: fairyOf(201)._idHex })
  pass(16)
  expect([raise.isOpen, fairyOf(201), bag.fairyFrag.getNum(2)]).toEqual([false, undefined, 60])
})

test('a precious fairy is not decomposed in haste, fragments by their count', () => {
  gm('gain', '7:203:1#7:202:1#8:3:60')
  const confirm = FairyCostume2Man.getIns()
  confirm.show(fairyOf(203))
  const { btnSure, resolveTip, labDesc } = confirm.uiView,
    labels = [3, 2, 1, 0].map(() => {
      const { label, disabled } = btnSure
      pass(1000)
      return [label, disabled]
    })
  expect(labels).toEqual([
    ['分解(3)', true],
    ['分解(2)', true],
    ['分解(1)', true],
    ['分解', false],
  ])
  confirm.closeUI()
  // Closed in the middle of the countdown, which must not reach the next fairy: 202 can be
  // decomposed at once.
  confirm.show(fairyOf(203))
  pass(1000)
  confirm.closeUI()
  confirm.show(fairyOf(202))
  expect([btnSure.label, btnSure.disabled, resolveTip.visible, labDesc.text]).toEqual(['分解', false, false, '(通用型仙器)'])
  answerLate()
  // The popup is opened again while the answer is still on its way; when the fairy is gone, it has
  // to close by itself.
  tap(btnSure)
  // asked once more before it is gone
  confirm.show(fairyOf(202))
  pass(200)
  answerLate(0)
  expect([confirm.isOpen, fairyOf(202)]).toEqual([false, undefined])

  // `num` and `m0` are plain numbers kept from before, while `fragments` is read again afterwards
  // to see what was spent.
  const fragments = bag.fairyFrag.getTidItem(3)!,
    { num } = fragments,
    { m0 } = master.wallet,
    tip = FairyFragTipMan.getIns(),
    count = FairyCostume1Man.getIns()
  ItemTips[ItemType.FAIRYFRAG]!(fragments, 0)
  expect([buttons(tip.uiView.boxHandle), textOf(tip.uiView.boxSkill)]).toEqual([['来源', '分解', '合成'], expect.stringContaining('2级')])
  tap(tip.uiView.btnResolve)
  tap(count.uiView.subAdd.getChildByName('btnAdd')!)
  expect(textOf(count.uiView.backList)).toBe('2000')
  tap(count.uiView.btnSure)
  // One press on the plus button makes it two fragments, which bring 1000 each.
  expect([count.isOpen, num - fragments.num, master.wallet.m0 - m0]).toEqual([false, 2, 2000])
  // shown as a reward, nothing can be done to it
  tap(GridFactory.addItemGrid({ type: ItemType.FAIRYFRAG, tid: 2, num: 5 }, Managers.mainCityMan.uiView))
  expect([tip.isOpen, tip.uiView.boxHandle.visible, tip.uiView.boxPreview.visible]).toEqual([true, false, false])
})
