/*
 * Plays the temple against the sandbox server: calling heroes, changing one into another, and the
 * shops. The world is entered once, so charms, leaves and heroes left by one test are what the
 * next one starts with. A listener keeps the latest proposed change, from which a later test
 * learns who the hero is about to become.
 */
import { expect, test, vi } from 'vitest'
import { enlist } from '../../../sandbox/server/hero/hero'
import { join } from '../../../sandbox/server/hero/company'
import { samples } from '../../../sandbox/templates'
import { answerLate, atLevel, enterWorld, gm, pass, tap, textOf } from '../../../test/world'
import { GameData } from '../../frame/GameData'
import { LogicModule } from '../../frame/LogicModule'
import { TempleMsg, GMMsg, BattleMsg, type Bodies } from '../../protocol'
import { FuncId } from '../../protocol/FuncId'
import { middleOf, tapAt } from '../../workbench/hand'
import { HeroMaterialMan } from '../hero/HeroMaterialMan'
import { raising } from '../hero/raising'
import { Managers } from '../Managers'
import { PositionStore } from '../position/PositionStore'
import { ExchangeBuyMan } from '../shop/ExchangeBuyMan'
import { TempleRewardMan } from './TempleRewardMan'
import { TempleRwdMan } from './TempleRwdMan'
import { TempleShopMan } from './TempleShopMan'

const player = enterWorld(),
  { templeMan } = Managers,
  { bag, master } = GameData.getIns(),
  rewards = TempleRwdMan.getIns()
atLevel(40)
let lastChange: Bodies['13.5']['change']
LogicModule.regMsg(TempleMsg.TEMPLE_CHANGEDATA_REC, {}, ({ change }: Bodies['13.5']) => {
  lastChange = change
})

test('a card is chosen and its fortune told; the odds are those of the card', () => {
  templeMan.openTabUi(0)
  pass(16)
  const { btnCallType2, btnCall, btnGaiLv, callSpineClickBox, money0, money1, backCallType2, backCallType0 } = templeMan.uiView
  // The first card is chosen at the start, with 10 calls in hand and no leaves yet.
  expect([backCallType0.visible, textOf(money0), textOf(money1)]).toEqual([true, '10', '0'])
  tap(btnCallType2)
  expect([backCallType0.visible, backCallType2.visible]).toEqual([false, true])
  // A fixed roll makes the called hero predictable: five stars, and of camp 3 for this card.
  vi.spyOn(Math, 'random').mockReturnValue(0)
  const heroes = bag.hero.list.length
  tap(btnCall)
  // The call is paid and its 10 leaves are credited at once, while the rewards wait until the
  // animation has been tapped away.
  expect([callSpineClickBox.visible, rewards.isOpen, textOf(money0), master.wallet.leaf]).toEqual([true, false, '9', 10])
  tap(callSpineClickBox)
  expect([callSpineClickBox.visible, rewards.isOpen]).toEqual([false, true])
  const { camp, star } = bag.hero.list.at(-1)!.baseTpl
  expect([bag.hero.list.length - heroes, camp, star]).toEqual([1, 3, 5])
  // Noted before the tap closes the popup, so that the next tap can land on the same spot.
  const { x, y } = middleOf(rewards.uiView.btnAgain)
  tap(rewards.uiView.btnAgain)
  expect([rewards.isOpen, textOf(money0)]).toEqual([false, '8'])
  // whoever taps on in one place sees this one before he pays for the next
  tapAt(x, y)
  // The second tap only ends the animation. The button under the finger is disabled at first, so
  // tapping on can't pay for another call at once.
  expect([rewards.isOpen, rewards.uiView.btnAgain.disabled]).toEqual([true, true])
  tap(rewards.uiView.btnSure)
  // who doesn't wait for the end hears it all the same
  tap(btnCall)
  templeMan.closeUI()
  expect([rewards.isOpen, textOf(money0)]).toEqual([true, '7'])
  rewards.closeUI()
  templeMan.openTabUi(0)
  tap(btnCallType2)

  tap(btnGaiLv)
  const { tabType, tip0, tip1, heroList0 } = TempleRewardMan.getIns().uiView
  // The odds open on the tab of the chosen card, not on the first one.
  expect([tabType.selectedIndex, tip0.text, tip1.text]).toEqual([
    2,
    '5星英雄(英雄掉落概率为3%,碎片掉落概率9%)',
    '4星英雄(英雄掉落概率为88%)',
  ])
  // The list holds heroes and fragments together: 3% and 9% make 12. The shares are added as
  // floating-point numbers, hence the comparison by closeness.
  expect(heroList0.array!.reduce((sum, { gl }) => sum + Number(gl), 0)).toBeCloseTo(12)
  TempleRewardMan.getIns().closeUI()
  templeMan.closeUI()
})

test('a hero becomes another one if the player wants him; until then nobody touches him', () => {
  templeMan.openTabUi(1)
  pass(16)
  const ui = templeMan.uiView,
    picker = HeroMaterialMan.getIns(),
    hero = bag.hero.list.find(({ baseTpl }) => baseTpl.name === '松翁')!,
    choose = () => {
      tap(ui.btnAddHero)
      const { listCell, btnSelect } = picker.uiView
      // The hero is found by identity, not by name, and the list may have empty entries.
      tap(listCell.getCell(listCell.array!.findIndex(entry => entry?.heroData === hero))!)
      tap(btnSelect)
    }
  expect(ui.changeNullAni1.visible).toBe(true)
  choose()
  // The 20 charms at hand are just what one change of this hero costs.
  expect([ui.nameLab0.text, textOf(ui.changeBtnMoney)]).toEqual(['松翁', '消耗: 20 /20'])
  tap(ui.btnChange)
  const other = ui.nameLab1.text
  // The proposal is only shown so far: the hero keeps his name but is locked, and the button for
  // asking makes way for the choice.
  expect([ui.nameLab0.text, other === '松翁', hero.lock!.heroReplace, ui.btnChange.visible]).toEqual(['松翁', false, true, false])

  // it waits through a new login
  templeMan.closeUI()
  player.enter()
  templeMan.openTabUi(1)
  // the buttons rest where another one was pressed just now
  pass(1100)
  expect([ui.nameLab1.text, ui.btnChangeSave.visible]).toEqual([other, true])
  tap(ui.btnChangeCancel)
  // Turning the proposal down frees the hero unchanged. The lock is read through the bag by id,
  // not from the object held since before the new login.
  expect([hero.baseTpl.name, bag.hero.getItem(hero.idHex)!.lock!.heroReplace, ui.btnChange.visible]).toEqual(['松翁', false, true])

  // The first request took all 20 charms, so the second needs 20 more.
  LogicModule.sendMsg(GMMsg.EXECUTE_REQ, { id: 'gain', params: ['3:100072:20'] })
  Managers.comRwdMan.closeUI()
  LogicModule.sendMsg(TempleMsg.TEMPLE_CHANGE_ASK, { heroIdHex: hero.idHex! })
  pass(16)
  pass(1100)
  const next = ui.nameLab1.text
  tap(ui.btnChangeSave)
  // The change keeps the hero's id, so he is found under it although his template is now the
  // proposed one.
  const changed = bag.hero.getItem(hero.idHex)!
  expect([changed.baseTpl.name, changed.baseTpl.camp, changed.baseTpl.star, changed.level]).toEqual([next, 2, 5, 30])
})

test('whoever waits for his change gains no star, which he would lose; nobody stands beside another of his new line', () => {
  const told = vi.spyOn(Managers.noticeMan, 'showNotice'),
    enter = (tid: number) => {
      // Puts the hero straight into the server's company; the newcomer is then the last in the
      // bag.
      enlist(player, [join(tid, 100, 5)])
      return bag.hero.list.at(-1)!
    },
    hero = enter(samples.HERO!.find(({ name, star }) => name === '松翁' && star === 5)!.id),
    { idHex = '' } = hero
  gm('gain', '3:100072:20')
  Managers.comRwdMan.closeUI()
  gm('material', '松翁')
  const cost = raising.begin(hero)
  for (const [i, { costItem }] of cost.slots.entries()) {
    const fitting = cost.getCanSelectHero(i).map(({ idHex }) => idHex!)
    // Each slot gets exactly as many fitting heroes as it asks for, so that missing material can't
    // be the reason for a refusal.
    cost.setSelectHero(i, fitting.slice(0, costItem.num), [])
  }
  // Answers are held back, so the star is asked for before the client has heard of the lock, and
  // the server has to refuse it.
  answerLate()
  LogicModule.sendMsg(TempleMsg.TEMPLE_CHANGE_ASK, { heroIdHex: idHex })
  raising.ask(cost)
  pass(200)
  expect([hero.baseTpl.star, told.mock.calls]).toEqual([5, [['该英雄被知命观置换锁定']]])
  raising.ask(cost)
  // A repeated request is refused as well, with one more notice.
  expect(told.mock.calls.length).toBe(2)
  answerLate(0)

  const { tid } = lastChange!,
    twin = enter(tid),
    grids = [idHex, twin.idHex!].map((_idHex, i) => ({ _idHex, pos: i + 1 }))
  LogicModule.sendMsg(BattleMsg.POSITION_SET_REQ, { funcId: FuncId.TOWER, tid: 1, grids })
  // Both may stand in the line while the change is unsaved, as they are still different heroes.
  expect(PositionStore.getHeroIdHexArr(FuncId.TOWER)).toEqual([idHex, twin.idHex])
  LogicModule.sendMsg(TempleMsg.TEMPLE_CHANGEDATA_SAVE, { save: true })
  // Saving would put the same hero there twice, so the changed one leaves the line and the twin
  // stays.
  expect([bag.hero.getItem(idHex)!.tid, PositionStore.getHeroIdHexArr(FuncId.TOWER)]).toEqual([tid, [twin.idHex]])
})

test('its shops take leaves; fragments are found by the camps of their heroes', () => {
  const { btnShop, btnShop1, btnChangePropBuy } = templeMan.uiView,
    shop = TempleShopMan.getIns(),
    names = () => shop.uiView.propList.array!.length
  tap(btnShop)
  const all = names()
  tap(shop.uiView.campList.getCell(2)!)
  // One camp narrows the 15 goods to 3. The 30 leaves come from the three calls of the first test,
  // 10 for each.
  expect([all, names(), textOf(shop.uiView.moneyBox)]).toEqual([15, 3, '30'])
  shop.closeUI()
  tap(btnShop1)
  expect(textOf(TempleShopMan.getIns1().uiView.moneyBox1)).toBe('30')
  TempleShopMan.getIns1().closeUI()
  tap(btnChangePropBuy)
  expect(ExchangeBuyMan.getIns().isOpen).toBe(true)
  ExchangeBuyMan.getIns().closeUI()
})

test('gods, demons, those who are held and those without a price stay what they are', () => {
  // Enough charms for any price in the list below, so a price of 0 means a refusal and not an
  // empty bag.
  LogicModule.sendMsg(GMMsg.EXECUTE_REQ, { id: 'gain', params: ['3:100072:100'] })
  // The number beside each name is what the request may take: 5 charms for the one hero who can
  // change, nothing for the others.
  for (const [name, price] of Object.entries({ 赤羽: 0, 夜罗: 0, 青岚: 0, 鹿鸣: 5, 小满: 0 })) {
    const { idHex = '' } = bag.hero.list.find(({ baseTpl }) => baseTpl.name === name)!,
      charms = bag.prop.getNum(100072)
    // Sent directly, as the question is what the server refuses, whatever the picker would offer.
    LogicModule.sendMsg(TempleMsg.TEMPLE_CHANGE_ASK, { heroIdHex: idHex })
    expect([name, charms - bag.prop.getNum(100072)]).toEqual([name, price])
    // Drops the proposal where there is one, so that no change is left waiting.
    LogicModule.sendMsg(TempleMsg.TEMPLE_CHANGEDATA_SAVE, { save: false })
  }
})
