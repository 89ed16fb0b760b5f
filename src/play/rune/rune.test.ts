/*
 * Drives the rune popups and requests in a simulated game world and checks what the screens show
 * and what the bag and hero hold afterwards. The tests share one world and one hero with a rune in
 * slot 1, so they depend on their order. The dot test leaves two runes of kind 5 in the bag, and
 * the wearing test counts on exactly those two. Popups are opened directly through their managers,
 * while changes go through taps, cheat commands or request messages.
 */
import { expect, test } from 'vitest'
import { enterWorld, gm, tap, textOf } from '../../../test/world'
import type { Sprite } from '../../engine'
import type { OwnRune } from '../../frame/data/RuneBag'
import { GameData } from '../../frame/GameData'
import { LogicModule } from '../../frame/LogicModule'
import { RuneBag } from '../../frame/data/RuneBag'
import { ItemType, HeroMsg } from '../../protocol'
import { HeroUtil } from '../hero/HeroUtil'
import { ItemTips, Managers } from '../Managers'
import { RuneChooseMan } from './RuneChooseMan'
import { RuneDetailMan } from './RuneDetailMan'
import { RunePreviewTipMan } from './RunePreviewTipMan'
import { RuneTipMan } from './RuneTipMan'

// Has to come before the constants below, which look for a hero with a rune in slot 1 as soon as
// they are evaluated.
enterWorld()
const { bag } = GameData.getIns(),
  hero = bag.hero.list.find(({ runeDic }) => runeDic[1])!,
  detail = RuneDetailMan.getIns(),
  choose = RuneChooseMan.getIns()
// rewards would lie over what is pressed
Managers.comRwdMan.show = () => {}
/**
 * Makes a rune that is not in the bag, with one attribute and no skills, so that only `tid`
 * differs between the cases.
 */
const rune = (tid: number): OwnRune => RuneBag.toRune({ _idHex: 'r', tid, num: 1, attrIds: [11], skillIds: [] })
/**
 * Joins the texts of the visible children in child order. A hidden box gives an empty string,
 * which is how "no buttons" is written in the cases.
 */
const buttons = (box: Sprite) =>
  box.visible
    ? box.children
        .filter(({ visible }) => visible)
        .map(textOf)
        .join(' ')
    : ''

test('every kind of rune has buttons of its own', () => {
  // `inBag` is expected for an opening from 0 and `worn` for one from 1. An opening from 2 must
  // show no buttons for any of these kinds.
  const cases: [tid: number, inBag: string, worn: string, reforge: boolean][] = [
    [4, '合成 重铸 分解 穿戴', '合成 重铸 卸下 替换', true],
    [5, '突破 重铸 分解 穿戴', '突破 重铸 卸下 替换', true],
    [24, '强化 重铸 穿戴', '强化 重铸 卸下 替换', false],
    [25, '重铸 穿戴', '重铸 卸下 替换', true],
    [101, '', '', true],
  ]
  for (const [tid, inBag, worn, reforge] of cases) {
    const shown = [0, 1, 2].map(from => {
      detail.show(rune(tid), from, 1, hero)
      return buttons(detail.uiView.boxHandle)
    })
    // The grey state is read after the third opening, the one without buttons. The leading `tid`
    // only makes a failed comparison name its case.
    expect([tid, ...shown, !detail.uiView.btnReforge.gray]).toEqual([tid, inBag, worn, '', reforge])
  }
  // the grey one still tells why not
  detail.show(rune(24), 0)
  tap(detail.uiView.btnReforge)
  expect(detail.isOpen).toBe(true)
  detail.closeUI()
})

test('the dot asks for two more of them, and for what it costs', () => {
  const dot = () => {
    detail.show(bag.rune.getTidItem(5)!, 0)
    return detail.uiView.dotTupo.visible
  }
  // Three are owned and the dot is still off, because the 100025 items are missing. Once 20 of
  // them are gained it shows. Paying one rune leaves two, the shown one and a single other, so it
  // goes off again.
  expect([bag.rune.getNum(5), dot()]).toEqual([3, false])
  gm('gain', '3:100025:20')
  expect(dot()).toBe(true)
  gm('pay', '5:5:1')
  expect(dot()).toBe(false)
  // a worn one counts those in the bag
  detail.show(rune(5), 1, 1, hero)
  // The worn rune is not among the two in the bag, so both of those count as the two more that are
  // needed.
  expect(detail.uiView.dotTupo.visible).toBe(true)
  detail.closeUI()
})

test('a rune is taken off, another one put on, a third taken apart', () => {
  const before = HeroUtil.getCP(hero)
  detail.show(hero.runeDic[1], 1, 1, hero)
  expect(textOf(detail.uiView.boxLevel)).toContain('？？？ 15级激活')
  tap(detail.uiView.btnRuneOff)
  // Taking the rune off empties the slot, puts the rune of kind 20 into the bag and lowers the
  // combat value, which is compared with `before` again further down.
  expect([detail.isOpen, hero.runeDic[1], bag.rune.getNum(20), HeroUtil.getCP(hero) < before]).toEqual([false, undefined, 1, true])

  choose.show(1, hero.idHex!)
  const { listRune } = choose.uiView
  expect([listRune.array!.map(({ tid }) => tid), choose.uiView.noAnythingBox.visible]).toEqual([[20, 5, 5], false])
  // Cell 0 holds the rune of kind 20 just taken off, so selecting it must bring back exactly the
  // earlier combat value.
  tap(listRune.getCell(0)!.children.find(({ name }) => name === 'btnSelect')!)
  expect([choose.isOpen, hero.runeDic[1].tid, HeroUtil.getCP(hero)]).toEqual([false, 20, before])
  // the second one goes into the first slot, and what was there to the bag
  const [plain] = bag.rune.list.filter(({ tid }) => tid === 5)
  LogicModule.sendMsg(HeroMsg.RUNE_ON_REQ, { heroIdHex: hero.idHex!, pos: 1, runeIdHex: plain._idHex })
  expect([hero.runeDic[1]._idHex, bag.rune.getNum(20), bag.rune.getNum(5)]).toEqual([plain._idHex, 1, 1])
  // food is nothing to wear
  LogicModule.sendMsg(HeroMsg.RUNE_ON_REQ, { heroIdHex: hero.idHex!, pos: 1, runeIdHex: bag.rune.getTidItem(101)!._idHex })
  expect(hero.runeDic[1]._idHex).toBe(plain._idHex)

  LogicModule.sendMsg(HeroMsg.RUNE_DECOMPOSE_REQ, { runeIdHex: bag.rune.getTidItem(20)!._idHex })
  LogicModule.sendMsg(HeroMsg.RUNE_DECOMPOSE_REQ, { runeIdHex: bag.rune.getTidItem(5)!._idHex })
  // Only the plain rune is taken apart: the first request leaves the one of kind 20 in the bag,
  // the second brings kind 5 from 1 to 0.
  expect([bag.rune.getNum(20), bag.rune.getNum(5)]).toEqual([1, 0])
})

test('a rune that nobody has rolled is known by its kind, one to be made by what it can have', () => {
  // food has nothing of its own
  ItemTips[ItemType.RUNE]!(bag.rune.getTidItem(101)!, 0)
  expect(textOf(RuneTipMan.getIns().uiView)).toContain('小经验印')
  // The second argument decides what opens for the same bare `tid`: 2 gives the tip with the
  // kind's description, 3 the preview popup.
  ItemTips[ItemType.RUNE]!({ type: ItemType.RUNE, tid: 3 }, 2)
  expect(textOf(RuneTipMan.getIns().uiView)).toContain('类型：玺印 作用：提升英雄属性')
  ItemTips[ItemType.RUNE]!({ type: ItemType.RUNE, tid: 3 }, 3)
  expect(RunePreviewTipMan.getIns().isOpen).toBe(true)
})
