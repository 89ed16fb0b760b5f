import { expect, test } from 'vitest'
import { gain } from '../../../sandbox/server/bag/bag'
import { enterWorld, pass, tap, textOf } from '../../../test/world'
import { GameData } from '../../frame/GameData'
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
  tap(listEquip.getCell(1)!.getChildByName('btnOn')!)
  pass(1500)
  expect([chooser.isOpen, hero.equipDic[1].tid]).toEqual([false, 1002])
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
