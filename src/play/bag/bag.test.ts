/*
 * Plays the bag through its screens against the sandbox server: items are granted or taken by
 * request, and the tests read dots, lists and labels afterwards. One player serves the whole file,
 * so his items and what he has looked at carry over, and the order of the tests matters.
 */
import { expect, test } from 'vitest'
import { itemsOf } from '../../../sandbox/server/bag/bag'
import { enterWorld, pass, tap, textOf } from '../../../test/world'
import type { Sprite } from '../../engine'
import { LogicModule } from '../../frame/LogicModule'
import { TplMan } from '../../frame/tpl/TplMan'
import { ItemType, GMMsg, ForgeMsg } from '../../protocol'
import { TplName } from '../../protocol/tables'
import { GameAction } from '../action/GameAction'
import { Managers } from '../Managers'
import { BagPropTipsMan } from '../prop/BagPropTipsMan'

const { role } = enterWorld(),
  { bagMan, bottomBarMan, comRwdMan, mainCityMan } = Managers,
  entry = bottomBarMan.uiView.dotBag
/**
 * Items are written as type:tid:num, several of them joined by #.
 */
const gm = (id: string, items: string) => {
  LogicModule.sendMsg(GMMsg.EXECUTE_REQ, { id, params: [items] })
  comRwdMan.closeUI()
  // The bag draws later, not at once, so time has to pass before a test reads it.
  pass(16)
}
const tab = (index: number) => bagMan.uiView.tabType.getChildByName(`item${index}`)!

test('what the server grants is there at once, and a tap tells what can be done with it', () => {
  // a new player can make a fairy, and looks at it first
  bagMan.openByType(ItemType.FAIRYFRAG)
  // Opening the fairies has put out their dot, so the way into the bag is dark before anything is
  // granted.
  bagMan.openByType(ItemType.PROP)
  const { listProp, listEquip, dotProp, btnEquSell } = bagMan.uiView,
    before = listProp.array!.length
  expect([entry.visible, btnEquSell.visible]).toEqual([false, false])
  gm('gain', '3:100041:2')
  // Two pieces of one prop make one entry, so the list grows by 1 and not by 2.
  expect([entry.visible, dotProp.visible, listProp.array!.length - before, listProp.array![0].tid]).toEqual([true, true, 1, 100041])
  tap(listProp.getCell(0)!)
  const tip = BagPropTipsMan.getIns()
  expect([tip.isOpen, tip.uiView.boxHandle.visible]).toEqual([true, true])
  tip.closeUI()
  tap(tab(1))
  expect([listProp.visible, listEquip.visible, btnEquSell.visible]).toEqual([false, true, true])
  mainCityMan.openUI()
  GameAction.do(51)
  expect(bagMan.uiView.tabType.selectedIndex).toBe(2)
  gm('pay', '3:100041:2')
  expect(entry.visible).toBe(false)
})

test('fragments of heroes are in the order of their camps, those for any hero come last', () => {
  const rows = TplMan.getTplInfo(TplName.FRAGMENT)!.filter(({ star }) => star === 5)
  gm('gain', rows.map(({ id }) => `4:${id}:1`).join('#'))
  bagMan.openByType(ItemType.FRAGMENT)
  const camps = bagMan.uiView.listFrag.array!.flatMap(({ tid }) => {
    const row = rows.find(({ id }) => id === tid)
    // Fragments without a hero row count as camp 6, which puts them last when sorted; what the
    // player had besides the granted rows is left out.
    return row ? (TplMan.getTplInfo(TplName.HERO, row.mergeHeroId)?.camp ?? 6) : []
  })
  // Five different values prove that the order was really put to the test.
  expect([new Set(camps).size, camps]).toEqual([5, camps.toSorted()])
})

test('a fairy that can be made has a dot until the player has seen it, and again when its fragments were gone and are back', () => {
  const { dotFairy, tabFairy, listFairyFarg } = bagMan.uiView
  mainCityMan.openUI()
  gm('gain', '8:1:60')
  expect([entry.visible, dotFairy.visible]).toEqual([true, true])
  bagMan.openByType(ItemType.FAIRYFRAG)
  // Looking at the fairies puts the dots out, but the fairy can still be made.
  expect([entry.visible, dotFairy.visible, bagMan.isFairyFragOK(100)]).toEqual([false, false, true])
  // Paying makes the fairy incomplete again, so it counts as new once its fragments are back.
  gm('pay', '8:1:60')
  mainCityMan.openUI()
  expect(bagMan.isFairyFragOK(100)).toBe(false)
  // One short of the 60 needed: the dot stays dark until the last fragment comes.
  gm('gain', '8:1:59')
  expect(entry.visible).toBe(false)
  gm('gain', '8:1:1')
  expect(entry.visible).toBe(true)
  bagMan.openUI()
  tap(tabFairy.getChildByName('item3')!)
  // Fragments the player has none of are listed too, with a 0.
  expect((listFairyFarg.children as Sprite[]).slice(0, 2).map(textOf)).toEqual(['紫金葫芦 60', '芭蕉扇 0'])
})

test('the best pieces become nothing at the forge, whatever a request says', () => {
  gm('gain', '2:1005:3')
  // Read from the server's items, not from the client's bag, since the server must refuse the
  // request.
  const owned = () => itemsOf(role, ItemType.EQUIP).map(({ tid, num }) => `${tid}×${num}`),
    before = owned()
  LogicModule.sendMsg(ForgeMsg.FORGE_EQU, { tid: 0, num: 1 })
  expect(owned()).toEqual(before)
})
