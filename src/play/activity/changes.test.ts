/*
 * Tests two ways in which a hero becomes another or a lesser one: the exchange of a five-star
 * hero, and the fall from nine stars to five. Both go through the real buttons, pickers and
 * popups, and then compare heroes, locks and items in the bag. Player, bag and the spy on notices
 * are shared. The second test sets no week before it opens its screen and so relies on week 4, in
 * which the first one ends.
 */
import { expect, test, vi } from 'vitest'
import { join } from '../../../sandbox/server/hero/company'
import { enlist } from '../../../sandbox/server/hero/hero'
import { samples } from '../../../sandbox/templates'
import { enterWorld, gm, pass, press, tap, textOf } from '../../../test/world'
import type { HeroData } from '../../frame/data/HeroData'
import { GameData } from '../../frame/GameData'
import { Screens } from '../../frame/Screens'
import { ItemUtil } from '../../frame/util/ItemUtil'
import { ActivityMsg } from '../../protocol'
import { HeroMaterialMan } from '../hero/HeroMaterialMan'
import { raising } from '../hero/raising'
import { Managers } from '../Managers'
import { LevelUpMan } from '../master/LevelUpMan'
import { Heroback1 } from '../sacrifice/Heroback1'
import { Heroback2 } from '../sacrifice/Heroback2'

const player = enterWorld(),
  { actHeroBackMan, actTimeChangeMan, heroBackShopMan, noticeMan } = Managers,
  { bag } = GameData.getIns(),
  told = vi.spyOn(noticeMan, 'showNotice')
gm('level', 100)
LevelUpMan.getIns().closeUI()

/**
 * Looks up the hero's row by name and stars, lets him join, and returns the last hero of the bag,
 * which is the new one as long as nobody else joins in between. A name and number of stars without
 * a row make it throw.
 */
function enter(name: string, stars: number, level = 100, grade = 5): HeroData {
  enlist(player, [join(samples.HERO!.find(row => row.name === name && row.star === stars)!.id, level, grade)])
  return bag.hero.list.at(-1)!
}

test('an offer for a god waits through a new login, keeps him locked, and ends with the event', () => {
  gm('eventWeek', 3)
  // One exchange takes 10 of these 20, which leaves the 10 expected below.
  gm('gain', '3:100218:20')
  const hero = enter('赤羽', 5)
  actTimeChangeMan.openUI()
  pass(200)
  const ui = actTimeChangeMan.uiView
  press(ui.btnAddHero)
  const picker = HeroMaterialMan.getIns().uiView
  tap(picker.listCell.getCell(picker.listCell.array!.findIndex(entry => entry?.heroData === hero))!)
  tap(picker.btnSelect)
  tap(ui.btnChange)
  const other = ui.nameLab1.text
  expect([hero.lock!.limitChange, other === '赤羽', ui.btnChange.visible, bag.prop.getNum(100218)]).toEqual([true, false, false, 10])
  // The lock has to hold outside the event's screen as well: raising the hero is refused with a
  // notice.
  raising.ask(raising.begin(hero))
  expect(told.mock.lastCall).toEqual(['该英雄被限时置换活动锁定'])

  actTimeChangeMan.closeUI()
  // After a new login the offer has to come from the server's record, as the screen was closed in
  // between. Both names must be the same as before.
  player.enter()
  actTimeChangeMan.openUI()
  pass(1500)
  expect([ui.nameLab0.text, ui.nameLab1.text]).toEqual(['赤羽', other])
  tap(ui.btnChangeSave)
  // The exchange keeps the idHex, so the hero is found by it again, now with the other name, still
  // five stars and no lock.
  const changed = bag.hero.getItem(hero.idHex)!
  expect([changed.baseTpl.name, changed.baseTpl.star, changed.lock!.limitChange]).toEqual([other, 5, false])

  // whoever never decides keeps his hero
  actTimeChangeMan.sendMsg(ActivityMsg.TIMECHANGE_HERO_REQ, { heroIdHex: hero.idHex! })
  expect(bag.hero.getItem(hero.idHex)!.lock!.limitChange).toBe(true)
  // The event ends while the second offer is undecided: the hero keeps his name and the lock is
  // lifted.
  gm('eventWeek', 4)
  const kept = bag.hero.getItem(hero.idHex)!
  expect([kept.baseTpl.name, kept.lock!.limitChange]).toEqual([other, false])
})

test('a hero falls from nine stars to five, and the bag gains what was listed; one who rises to ten is no longer chosen, and none falls after the event', () => {
  const hero = enter('玄烛', 9, 180, 6),
    riser = enter('赤羽', 9)
  actHeroBackMan.openUI()
  pass(200)
  const ui = actHeroBackMan.uiView,
    picker = Heroback2.getIns(),
    popup = Heroback1.getIns()
  press(ui.btnBackTo)
  expect(told.mock.lastCall).toEqual(['请选择一个英雄'])
  tap(ui.btnPropAdd)
  expect(heroBackShopMan.isOpen).toBe(true)
  heroBackShopMan.closeUI()
  gm('gain', '3:100210:4')
  // Puts a hero into the empty place by way of the picker. He is found by identity and not by
  // name, so another hero of the same name cannot be taken for him.
  function choose(hero: HeroData) {
    press(ui.btnAddHero)
    const { list0Hero, btnSure } = picker.uiView
    tap(list0Hero.getCell(list0Hero.array!.findIndex(entry => entry?.heroData === hero))!)
    tap(btnSure)
    pass(200)
    expect([ui.btnAddHero.visible, ui.labHeroName.text]).toEqual([false, hero.baseTpl.name])
  }
  choose(riser)
  // Ten stars are too many for the fall, so the chosen hero has to leave his place at once,
  // without a tap.
  gm('star', '赤羽', 10)
  expect([riser.baseTpl.star, ui.btnAddHero.visible]).toEqual([10, true])
  choose(hero)
  expect(ui.moveTipImg.visible).toBe(false)
  tap(ui.btnBackTo)
  pass(200)
  expect(textOf(popup.uiView.htmlDesc)).toContain('恢复为5星')
  // The first entry of the list is left out of the comparison. The others are counted before the
  // player confirms, so that only what the fall brings is measured.
  const [, ...listed] = popup.uiView.listItem.array!,
    owned = () => listed.map(({ type, tid }) => ItemUtil.getNumByType(type!, tid)),
    before = owned()
  tap(popup.uiView.btnSure)
  // The question is a general message box, so it is found among the open screens by the name of
  // its layout.
  const question = Screens.open.find(({ uiView }) => uiView.name === 'MsgBox')!
  tap((question.uiView as unknown as { btnSure: never }).btnSure)
  expect([hero.baseTpl.star, ui.btnAddHero.visible]).toEqual([5, true])
  // he is one more of his copies now
  expect(owned().map((num, i) => num - before[i])).toEqual(listed.map(({ tid, num }) => num! + Number(tid === hero.tid)))

  // Both popups are opened directly, to see that the end of the event closes them too.
  popup.show(enter('玄烛', 9).idHex!, 1)
  picker.show('', 6, 9)
  expect([popup.isOpen, picker.isOpen]).toEqual([true, true])
  gm('eventWeek', 1)
  pass(1500)
  expect([popup.isOpen, picker.isOpen]).toEqual([false, false])
})
