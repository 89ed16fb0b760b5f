/*
 * Plays the raising of a star through the hero detail screen: a hero is opened on its star tab,
 * the picker changes what is put in, and a tap on the button asks for the star. The results are
 * read from the hero, the bag and the success screen after time has been passed by hand. Detail,
 * picker and success screen are single instances used by all the tests.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { gain } from '../../../sandbox/server/bag/bag'
import { answerLate, atLevel, enterWorld, pass, tap, textOf } from '../../../test/world'
import type { HeroData } from '../../frame/data/HeroData'
import { GameData } from '../../frame/GameData'
import { LogicModule } from '../../frame/LogicModule'
import { GMMsg, BagMsg } from '../../protocol'
import { Managers } from '../Managers'
import { PropGetInfoMan } from '../prop/PropGetInfoMan'
import { HeroDetailMan } from './HeroDetailMan'
import { HeroMaterialMan } from './HeroMaterialMan'
import { HeroUpStarSuccMan } from './HeroUpStarSuccMan'
import { HeroUtil } from './HeroUtil'

const player = enterWorld(),
  { bag } = GameData.getIns(),
  detail = HeroDetailMan.getIns(),
  picker = HeroMaterialMan.getIns(),
  success = HeroUpStarSuccMan.getIns(),
  all = (name: string, stars: number) => bag.hero.list.filter(({ baseTpl: row }) => row.name === name && row.star === stars),
  command = (id: string, ...params: string[]) => LogicModule.sendMsg(GMMsg.EXECUTE_REQ, { id, params })

function openStars(hero: HeroData) {
  detail.openByHero(hero.idHex)
  tap(detail.uiView.tabType.getChildByName('item1')!)
}

/** First the power floats up. */
function settle() {
  // Five steps of 600 let 3000 pass in all.
  for (let i = 0; i < 5; i++) pass(600)
}

// Takes the spy off showNotice again, so that no test sees the notices or the silenced method of
// another.
beforeEach(() => void vi.restoreAllMocks())

test('a new player raises his first star with one tap, and the hero stays shown', () => {
  const [hero, ...spare] = all('小满', 3)
  openStars(hero)
  const { btn1UpStar, imgDotUpStar, list1Cost1, labName } = detail.uiView
  expect([imgDotUpStar.visible, textOf(list1Cost1)]).toEqual([true, '小满 1/1 3星人族英雄 2/2'])
  tap(btn1UpStar)
  // the second tap of an impatient thumb would ask for the next star
  tap(btn1UpStar)
  expect(PropGetInfoMan.getIns().isOpen).toBe(false)
  settle()
  expect([hero.baseTpl.star, success.isOpen]).toEqual([4, true])
  expect(textOf(success.uiView)).toContain('无技能提升')
  // None of the other copies is left in the bag: they went into the star.
  expect(spare.filter(({ idHex }) => bag.hero.getItem(idHex))).toEqual([])
  tap(success.uiView)
  // The same hero object has risen, and the page already asks for the cost of the next star, with
  // nothing put in yet.
  expect([detail.heroData, labName.text, textOf(list1Cost1)]).toEqual([hero, '小满', '小满 0/1 4星人族英雄 0/2'])
})

test('what each star brings', () => {
  // The gains are the texts of the boxes joined in a fixed order. The leading "2 3" of 狐十七 is the
  // level of the rising skill before and after.
  const cases: [name: string, stars: number, gains: string][] = [
    ['白团', 3, '等级上限: 60 80'],
    ['鹿鸣', 4, '等级上限: 80 100 速度提升: 10'],
    ['青岚', 5, '等级上限: 100 140 所有技能: 1级 2级 攻血成长: 40%/50%'],
    ['狐十七', 7, '2 3 等级上限: 160 180 攻击成长: 40% 血量成长: 50%'],
    ['云将军', 9, '2 3 等级上限: 200 250 攻血成长: 40%/50% 开放新的天赋栏'],
    ['沧澜', 10, '等级上限: 250 270 攻血成长: 20%/30%'],
  ]
  for (const [name, stars, gains] of cases) {
    openStars(all(name, stars)[0])
    const { box1SkillOne, box1Lv, box1SkillAll, box1Desc1, box1Desc2, lab1NewTalent } = detail.uiView,
      shown = [box1SkillOne, box1Lv, box1SkillAll, box1Desc1, box1Desc2, lab1NewTalent].map(textOf).filter(Boolean)
    expect([name, shown.join(' ')]).toEqual([name, gains])
  }
})

test('the player changes what is put in; what is held stays out, and what is short leads to more', () => {
  const [hero] = all('青岚', 5),
    told = vi.spyOn(Managers.noticeMan, 'showNotice').mockReturnValue(),
    { btn1UpStar, list1Cost1 } = detail.uiView,
    put = () => textOf(list1Cost1)
  command('material', '青岚')
  openStars(hero)
  // any heroes of five stars are the player's own choice
  expect(put()).toBe('青岚 1/1 5星仙族英雄 0/4')
  // With 0 of 4 put in, the tap is answered by a notice and the star stays at five.
  tap(btn1UpStar)
  expect([told.mock.lastCall, hero.baseTpl.star]).toEqual([['请选满5星仙族英雄'], 5])
  // The three items come up as three choices of their own, the ones ending in ":0" to ":2" below.
  gain(player, '3:100048:3')
  openStars(hero)
  tap(list1Cost1.getCell(1)!)
  const { listCell, labNum, btnOneKey, btnSelect } = picker.uiView
  // the copy stands in the other slot, and 松翁 fits as well as those who have just come
  expect(listCell.array!.map(choice => choice?.heroData?.baseTpl.name ?? choice?.propData?.key.slice(-2))).toEqual([
    '松翁',
    '青岚',
    '青岚',
    '青岚',
    '青岚',
    ':0',
    ':1',
    ':2',
  ])
  tap(btnOneKey)
  expect(labNum.text).toBe('4/4')
  // The first choice was not among the four picked by the button, so this tap would make a fifth
  // and is refused.
  tap(listCell.getCell(0)!)
  expect(told.mock.lastCall).toEqual(['已选满'])
  // The order matters: index 1 is taken out first, which makes room for index 6, one of the three
  // items. The count stays at four, and two of the items are left after the star.
  for (const index of [1, 6]) tap(listCell.getCell(index)!)
  expect(labNum.text).toBe('4/4')
  tap(btnSelect)
  expect(put()).toBe('青岚 1/1 5星仙族英雄 4/4')
  tap(btn1UpStar)
  settle()
  expect([hero.baseTpl.star, bag.prop.getNum(100048), success.isOpen]).toEqual([6, 2, true])
  expect(HeroUtil.canUpStar(hero)).toBe(false)
  tap(success.uiView)
  settle()
  // Removes the remaining items from the bag, after which the last cell of the picker opens
  // PropGetInfoMan.
  LogicModule.exeMsg(BagMsg.DELETE_REC, {
    type: 3,
    _idHexList: bag.prop.list.filter(({ tid }) => tid === 100048).map(({ _idHex }) => _idHex),
  })
  pass(16)
  tap(list1Cost1.getCell(0)!)
  tap(listCell.getCell(listCell.array!.length - 1)!)
  expect(PropGetInfoMan.getIns().isOpen).toBe(true)
})

test('a star asked for again with other heroes, before the server has answered, uses up only those of the first tap', () => {
  const [hero] = all('沧澜', 10),
    { btn1UpStar, list1Cost1 } = detail.uiView
  function put(slot: number, ...taps: number[]) {
    tap(list1Cost1.getCell(slot)!)
    for (const index of taps) tap(picker.uiView.listCell.getCell(index)!)
    tap(picker.uiView.btnSelect)
  }
  atLevel(200)
  for (const _ of [1, 2, 3]) command('material', '沧澜')
  Managers.mainCityMan.openUI()
  openStars(hero)
  const heroes = bag.hero.list.length
  // From here on the answer is held back, so that the second request below goes out while the
  // first is still pending.
  answerLate(3000)
  put(1, 0)
  tap(btn1UpStar)
  // Changes the choice in both slots before the second tap, so that the two requests do not name
  // the same heroes.
  for (const slot of [0, 1]) put(slot, 0, 1)
  tap(btn1UpStar)
  pass(6000)
  answerLate(0)
  // One star gained and two heroes gone is the price of a single request; a second one carried out
  // would show in both numbers.
  expect([hero.baseTpl.star, heroes - bag.hero.list.length]).toEqual([11, 2])
})
