/*
 * Plays the two help popups, endless and expedition, against the sandbox server with one player
 * for the whole file. Messages and taps go in, and the lists, the visible buttons and the stored
 * hire are checked. The tests lean on their order: the first leaves the endless popup open for the
 * second, and the fifth goes on in the expedition popup that the fourth left open with three
 * heroes hired.
 */
import { expect, test, vi } from 'vitest'
import { itemsOf } from '../../../sandbox/server/bag/bag'
import { fighter } from '../../../sandbox/server/battle/fighter'
import { friendsOf } from '../../../sandbox/server/friend/friend'
import { totemsOf } from '../../../sandbox/server/hero/totems'
import { atLevel, enterWorld, meetOther, pass, tap, textOf } from '../../../test/world'
import type { Sprite } from '../../engine'
import { LogicModule } from '../../frame/LogicModule'
import { Screens } from '../../frame/Screens'
import { FriendMsg, EndlessMsg, type Bodies, type HeroRecord, ItemType } from '../../protocol'
import { FuncId } from '../../protocol/FuncId'
import { MsgBoxMan } from '../common/MsgBoxMan'
import { EndlessAidMan } from '../endless/EndlessAidMan'
import { EndlessData } from '../endless/EndlessData'
import { EndlessPositionMan } from '../endless/EndlessPositionMan'
import { ExpeditionAidMan } from '../expedition/ExpeditionAidMan'
import { HeroUtil } from '../hero/HeroUtil'
import { Managers } from '../Managers'
import type { Offer } from './AidMan'

type Popup = EndlessAidMan | ExpeditionAidMan
const player = enterWorld(),
  { expeditionMan, endlessMan } = Managers,
  endless = EndlessAidMan.getIns(),
  expedition = ExpeditionAidMan.getIns()
atLevel(50)

/**
 * Throws when no message box is open, so each use also proves that a question was asked.
 */
const answer = (button: 'btnSure' | 'btnCancel') => {
  tap((Screens.open.find(screen => screen instanceof MsgBoxMan) as MsgBoxMan).uiView[button])
  pass(16)
}
const cellOf = (man: Popup, index: number) => man.uiView.listAidMe.getCell(index)!
const press = (cell: Sprite, name: string) => {
  tap(cell.getChildByName(name)!)
  pass(16)
}
/** Which of a cell's parts show. */
const shown = (cell: Sprite) =>
  ['btnSelect', 'btnCancel', 'btnHire', 'btnSent', 'labOverflow'].filter(name => cell.getChildByName(name)?.visible)
const offers = (man: Popup) => man.uiView.listAidMe.array as Offer[]

test('the hired come first, then those within the limit, then the strongest; exactly 120 per cent is within it', () => {
  endless.openUI()
  // Own heroes fall back to 100, so the best is 100 and the limit 1.2 × 100 = 120: b at 120 is
  // within it, c at 121 is over.
  const [{ item }] = offers(endless),
    power = { own: 100, a: 90, b: 120, c: 121, d: 500, e: 90 },
    cp = vi.spyOn(HeroUtil, 'getCP').mockImplementation(({ idHex }) => power[idHex as 'a'] ?? power.own)
  endless.checkHireHero = idHex => idHex === 'd'
  LogicModule.exeMsg(FriendMsg.AID_ME_HERO_LIST_REC, {
    funcId: FuncId.ENDLESS,
    items: ['a', 'b', 'c', 'd', 'e'].map(_idHex => ({ ...item, hero: { ...item.hero, _idHex } })),
  })
  // d is over the limit at 500 but leads because he is hired. a and e tie at 90 and keep the order
  // of the message.
  expect(offers(endless).map(({ heroData, overflow, hire }) => `${heroData.idHex}${overflow}${hire}`)).toEqual([
    'd11',
    'b00',
    'a00',
    'e00',
    'c10',
  ])
  pass(16)
  expect([0, 1, 4].map(i => shown(cellOf(endless, i)))).toEqual([['btnCancel'], ['btnSelect'], ['labOverflow']])
  cp.mockRestore()
  // The popup is shared with the later tests, which need its real answer again.
  endless.checkHireHero = EndlessData.checkHireHero
})

test('a hero whom only a newer client knows hides no other one', () => {
  const [{ item }] = offers(endless),
    stranger = { ...item, hero: { ...item.hero, _idHex: 'f', tid: 9 } }
  // The stranger comes first in the message, so the list must drop him and still go on to the
  // next.
  LogicModule.exeMsg(FriendMsg.AID_ME_HERO_LIST_REC, { funcId: FuncId.ENDLESS, items: [stranger, item] })
  expect(offers(endless).map(offer => offer.item)).toEqual([item])
  endless.closeUI()
})

test("a friend's hero is measured as the player's own, whatever his owner has added: who can be chosen is hired", () => {
  const { other, ask } = meetOther(player, '阿青'),
    [hero] = itemsOf(other.role, ItemType.HERO) as HeroRecord[],
    best = Math.max(...(itemsOf(player.role, ItemType.HERO) as HeroRecord[]).map(own => fighter(own, player.role).power!))
  friendsOf(player.role).push(other.role._idHex)
  for (const totem of totemsOf(other.role)) totem.level = 50
  // Raised until his power with his owner's totems is over the limit; the `overflow: 0` expected
  // below then holds only if the popup measures him without them.
  while (fighter(hero, other.role).power! <= 1.2 * best) hero.level++
  ask(FriendMsg.MY_AID_HERO_SUBMIT_REQ, { funcId: FuncId.ENDLESS, heroIdHex: hero._idHex })
  endless.openUI()
  pass(16)
  expect(offers(endless)[0]).toMatchObject({ overflow: 0, heroData: { idHex: hero._idHex } })
  press(cellOf(endless, 0), 'btnSelect')
  expect(EndlessData.checkHireHero(hero._idHex)).toBe(true)
  pass(1100)
  // The hero is sent home and the friend removed, so that the next test starts without a hire and
  // without this offer.
  press(cellOf(endless, 0), 'btnCancel')
  endless.closeUI()
  friendsOf(player.role).pop()
})

test("one friend's hero helps in the endless trial: he stands first, is placed and fights", () => {
  endless.openUI()
  press(cellOf(endless, 0), 'btnSelect')
  press(cellOf(endless, 1), 'btnSelect')
  // the second takes the place of the first, where they stand
  expect([0, 1, 2].map(i => shown(cellOf(endless, i)))).toEqual([['btnSelect'], ['btnCancel'], ['btnSelect']])
  // A hire redraws the cells but does not sort the list again, so the second hero is still at
  // index 1.
  const { idHex } = offers(endless)[1].heroData
  endless.closeUI()
  player.enter()
  expect(EndlessData.getHireHero()?.idHex).toBe(idHex)

  const panel = EndlessPositionMan.getIns()
  endlessMan.openUI()
  tap(endlessMan.uiView.btnBattle)
  expect(panel.uiView.listHero.array![0]).toMatchObject({ hire: 1, heroData: { idHex } })
  tap(panel.uiView.btnOneKey)
  tap(panel.uiView.btnBattle)
  let fought: string[] = []
  // Registered before the request goes out, so that the answer is caught even when it comes at
  // once.
  LogicModule.regMsg(EndlessMsg.BATTLE_REC, {}, ({ play }: Bodies['14.8']) => {
    fought = play.a.hs.map(({ _idHex }) => _idHex)
  })
  LogicModule.sendMsg(EndlessMsg.BATTLE_REQ, { stage: 1, buff: EndlessData.run!.options![0] })
  expect(fought).toContain(idHex)
  LogicModule.sendMsg(EndlessMsg.QUIT_CHALLENGE_REQ)

  // Opening asks for the list anew, and now the hired hero sorts to the top.
  endless.openUI()
  expect(offers(endless)[0]).toMatchObject({ hire: 1, heroData: { idHex } })
  pass(1000)
  press(cellOf(endless, 0), 'btnCancel')
  expect([EndlessData.getHireHero(), shown(cellOf(endless, 0))]).toEqual([undefined, ['btnSelect']])
  endless.closeUI()
})

test('the expedition takes three a day, asks before each, and says when that was all', () => {
  expedition.openUI()
  const count = () => textOf(expedition.uiView.labHireNum)
  press(cellOf(expedition, 0), 'btnSelect')
  answer('btnCancel')
  expect(count()).toBe('0/3')
  // Places stay as they are between hires, so the three indexes mean three different heroes.
  for (const i of [0, 1, 2]) {
    press(cellOf(expedition, i), 'btnSelect')
    answer('btnSure')
  }
  const notice = vi.spyOn(Managers.noticeMan, 'showNotice')
  press(cellOf(expedition, 3), 'btnSelect')
  expect(notice).toHaveBeenCalledWith('今日雇佣次数已用完')
  // A hired hero shows `btnHire` alone here, where the endless cell shows `btnCancel`.
  expect([count(), shown(cellOf(expedition, 2)), shown(cellOf(expedition, 3))]).toEqual(['3/3', ['btnHire'], ['btnSelect']])
  expect(expeditionMan.getCanHireHeros()).toHaveLength(3)
})

test('an own hero is lent: he stands first from now on, and the dots go out', () => {
  const { tabType, listMyAid, dotMyAid } = expedition.uiView,
    first = () => listMyAid.getCell(0)!
  tabType.selectedIndex = 1
  pass(16)
  expect([dotMyAid.visible, shown(first())]).toEqual([true, ['btnSelect']])
  press(listMyAid.getCell(2)!, 'btnSelect')
  answer('btnSure')
  // Lending does not move him: the first cell still shows another hero until the popup is opened
  // again and `afterOpen` sorts the loans.
  expect([dotMyAid.visible, shown(first()), shown(listMyAid.getCell(2)!)]).toEqual([false, ['btnSelect'], ['btnSent']])
  expedition.closeUI()
  expedition.openUI()
  // Opening turns back to the first tab, so the second must be chosen again.
  expedition.uiView.tabType.selectedIndex = 1
  pass(16)
  expect(shown(first())).toEqual(['btnSent'])
  // the other trial has a loan of its own
  expect(endless.uiView.dotMyAid.visible).toBe(true)
  expedition.closeUI()
})
