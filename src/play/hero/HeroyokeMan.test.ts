/*
 * Plays the choice of a deputy through the real popups: open a hero's details, tap a slot, pick
 * from the list, put on or take off. The tests share one world and its heroes, so the first one
 * ends by freeing the deputy it has bound. Notices are caught by a spy instead of being shown.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { enterWorld, pass, tap, textOf } from '../../../test/world'
import type { HeroData } from '../../frame/data/HeroData'
import { GameData } from '../../frame/GameData'
import { Managers } from '../Managers'
import { HeroDetailMan } from './HeroDetailMan'
import { HeroyokeMan } from './HeroyokeMan'

enterWorld()
const { list } = GameData.getIns().bag.hero,
  detail = HeroDetailMan.getIns(),
  chooser = HeroyokeMan.getIns(),
  find = (name: string, stars: number) => list.find(({ baseTpl: row }) => row.name === name && row.star === stars)!,
  told = vi.spyOn(Managers.noticeMan, 'showNotice').mockReturnValue(),
  offered = () =>
    chooser.uiView.listHero.array!.map(choice => `${choice!.heroData!.baseTpl.name}${choice!.heroData!.baseTpl.star}`).join(' ')

function openSlot(hero: HeroData, pos: 1 | 2) {
  detail.openByHero(hero.idHex)
  tap(detail.uiView.tabType.getChildByName('item4')!)
  tap(detail.uiView[`box4Fetter${pos}`])
}

// Both tests look at the notices as a whole, one by their count and one by the full list, so none
// may remain from before.
beforeEach(() => told.mockClear())

test('a deputy is bound, its bonus shows, it is locked everywhere else, and free again afterwards', () => {
  const hero = find('玄烛', 12),
    deputy = find('玄烛', 8)
  openSlot(hero, 1)
  // the weakest first
  expect(offered()).toBe('玄烛5 玄烛5 玄烛5 夜罗5 玄烛8')
  tap(chooser.uiView.btnOn)
  expect(told.mock.lastCall).toEqual(['请选择英雄'])
  tap(chooser.uiView.listHero.getCell(4)!)
  expect(textOf(chooser.uiView.listAttr)).toBe('生命: 6400 攻击: 720')
  tap(chooser.uiView.btnOn)
  // The binding is looked at only after this time has passed.
  pass(1500)
  expect([hero.fetterDic[1].heroIdHex, deputy.isFetterHero, textOf(detail.uiView.list4Attr)]).toEqual([
    deputy.idHex,
    true,
    '生命: 6400 攻击: 720',
  ])
  // the present one is offered as free, although it is locked
  tap(detail.uiView.box4Fetter1)
  tap(chooser.uiView.listHero.getCell(4)!)
  // The one notice is the earlier request to choose somebody; tapping the bound deputy adds none.
  expect([chooser.uiView.listHero.array!.map(choice => choice!.lock), told.mock.calls.length]).toEqual([[0, 0, 0, 0, 0], 1])
  tap(chooser.uiView.btnOff)
  expect([hero.isFetter, deputy.isFetterHero, detail.uiView.noAnythingBox.visible]).toEqual([false, false, true])
})

test('the second slot takes one line only, and who is locked says why', () => {
  openSlot(find('玄烛', 12), 2)
  expect(offered()).toBe('狐十七7')
  tap(chooser.uiView.listHero.getCell(0)!)
  tap(chooser.uiView.btnOff)
  expect(told.mock.calls).toEqual([['该英雄已被手动锁定'], ['暂无英雄可卸下']])
  // Taking off with nothing bound and nobody picked leaves the popup open. It has to be closed
  // here, or isOpen below would say nothing about the refused slot.
  chooser.closeUI()
  openSlot(find('沧澜', 10), 2)
  expect([chooser.isOpen, told.mock.lastCall]).toEqual([false, ['英雄12星解锁']])
})
