/*
 * Shows heroes on the card in an entered test world and reads the view back. Own heroes come from
 * the bag by name and stars; a copy with its own power and attributes plays somebody else's hero.
 * Card, popup and attribute detail are single instances that the tests share, so they are closed
 * before each test.
 */
import { beforeEach, expect, test } from 'vitest'
import { enterWorld, tap, textOf } from '../../../test/world'
import { HeroData } from '../../frame/data/HeroData'
import { GameData } from '../../frame/GameData'
import type { HeroRecord } from '../../protocol'
import { HeroAttrDetailMan } from './HeroAttrDetailMan'
import { HeroAttrMan } from './HeroAttrMan'
import { HeroObserveMan } from './HeroObserveMan'
import { HeroUtil } from './HeroUtil'

enterWorld()
const { list } = GameData.getIns().bag.hero,
  card = HeroObserveMan.getIns(),
  popup = HeroAttrMan.getIns(),
  find = (name: string, stars: number) => list.find(({ baseTpl: row }) => row.name === name && row.star === stars)!,
  heroBg = {
    heroIdHex: '',
    guildSkillJob: 1,
    guildSkillLevel: 3,
    guildSkillLightTime: 2,
    totemCamp: 2,
    totemLevel: 7,
    totemGrade: 1,
    starChartLightTime: 9,
  },
  foreign = (raw?: Record<number, number>) =>
    new HeroData({ ...find('玄烛', 12).origin, power: 4321, attr: raw && ({ total: { raw } } as HeroRecord['attr']) })

beforeEach(() => {
  for (const man of [card, popup, HeroAttrDetailMan.getIns()]) man.closeUI()
})

test('an own hero shows what is reckoned here, and leaves nothing to the next one', () => {
  const strong = find('玄烛', 12)
  card.show(strong)
  const { labCP, labTalent, boxTalent0, boxTalent1, imgEquip1, boxFairy1, btnAttr } = card.uiView,
    slots = () => [labTalent, boxTalent0, boxTalent1].map(({ visible }) => visible),
    icons = () => [imgEquip1, boxFairy1].map(({ children, mouseEnabled }) => [children.length, mouseEnabled])
  // Each pair holds the number of icons in a slot and whether the slot itself takes a tap, which
  // putOwn allows only where something is worn.
  expect([labCP.text, slots(), icons()]).toEqual([
    `${HeroUtil.getCP(strong)}`,
    [false, true, true],
    [
      [1, true],
      [1, true],
    ],
  ])
  tap(btnAttr)
  expect(HeroAttrDetailMan.getIns().isOpen).toBe(true)
  card.show(find('沧澜', 10))
  expect([slots(), icons()]).toEqual([
    [false, true, false],
    [
      [0, false],
      [0, false],
    ],
  ])
  // Five stars reach neither talent threshold, so the label stands alone; ten stars opened one box
  // and twelve both.
  card.show(find('青岚', 5))
  expect(slots()).toEqual([true, false, false])
})

test("somebody else's hero shows what the server says; without attributes there is no list of them", () => {
  card.show(foreign(), heroBg)
  tap(card.uiView.btnAttr)
  expect([card.uiView.labCP.text, textOf(card.uiView.listAttr), popup.isOpen]).toEqual(['4321', '', false])
  card.show(foreign({ 1: 500, 3: 60, 9: 2500, 6: 0, 5: -500, 7: -300 }), heroBg)
  expect(textOf(card.uiView.listAttr)).toBe('攻击 60 生命 500 防御 0 速度 0')
  tap(card.uiView.btnAttr)
  expect(textOf(popup.uiView.listSpecial)).toContain('暴击率 0% 暴伤 175%')
  expect(textOf(popup.uiView.listSpecial)).toContain('命中 95%')
  // Totem level 7 and grade 1 appear as heroBg gives them, while guild skill level 3 with light
  // time 2 is told as Lv.14.
  expect(textOf(popup.uiView.boxBonus)).toBe('加成项 仙盟技能等级-战士 Lv.14 仙之图腾等级 Lv.7(1阶) 星宿图-战士 Lv.1(9阶)')
  // of whose player nothing is told
  card.show(foreign(), 'stranger')
  expect([card.uiView.labCP.text, card.uiView.btnAttr.visible]).toEqual(['4321', false])
  // The card is still open from the stranger, so it must be closed first to prove that a null
  // owner opens nothing.
  card.closeUI()
  card.show(find('青岚', 5), null)
  expect(card.isOpen).toBe(false)
})
