/*
 * Plays through skins against the sandbox server, with taps, messages and time driven by the
 * tests. One player, one hero and one screen instance serve both tests, so what the first leaves
 * is there for the second; it ends with the hero back in its original look. Notices are caught by
 * a spy instead of shown.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { gain } from '../../../sandbox/server/bag/bag'
import { enterWorld, pass, tap, textOf } from '../../../test/world'
import { GameData } from '../../frame/GameData'
import { LogicModule } from '../../frame/LogicModule'
import { Screens } from '../../frame/Screens'
import type { Item } from '../../frame/util/TplQuery'
import { FuncId } from '../../protocol/FuncId'
import { GMMsg, BattleMsg, SystemMsg, PersonalMsg } from '../../protocol'
import { HeroDetailMan } from '../hero/HeroDetailMan'
import { HeroUtil } from '../hero/HeroUtil'
import { ItemTips, Managers } from '../Managers'
import { LihuiMan } from './LihuiMan'
import { LihuitipsMan } from './LihuitipsMan'
import { SkinGetMan } from './SkinGetMan'

const player = enterWorld(),
  { bag, master } = GameData.getIns(),
  command = (id: string, ...params: string[]) => LogicModule.sendMsg(GMMsg.EXECUTE_REQ, { id, params }),
  hero = bag.hero.list.find(({ baseTpl }) => baseTpl.name === '沧澜')!,
  looks = LihuiMan.getIns(),
  told = vi.spyOn(Managers.noticeMan, 'showNotice').mockReturnValue()

/**
 * Lets time run on until no celebration is left. Each settle passes 5 × 600 = 3000 ms, in which
 * another may open, so the check is repeated after each close.
 */
function clear() {
  const settle = () => {
      for (let i = 0; i < 5; i++) pass(600)
    },
    celebrating = () => Screens.open.find(({ placement, cover }) => placement === 'standing' && cover)
  for (settle(); celebrating(); settle()) celebrating()!.closeUI()
}

beforeEach(() => told.mockClear())

LogicModule.sendMsg(BattleMsg.POSITION_SET_REQ, { funcId: FuncId.ADVENTURE_BOSS, tid: 1, grids: [{ _idHex: hero.idHex!, pos: 1 }] })

test('a prop gives a skin for thirty days, the hero wears it everywhere, and it ends', () => {
  const tips = LihuitipsMan.getIns(),
    power = HeroUtil.getCP(hero),
    { cp } = master
  HeroDetailMan.getIns().openByHero(hero.idHex)
  tap(HeroDetailMan.getIns().uiView.btnSkin)
  const { listSkinCard, btnUse, labTime, labAttr, skinName } = looks.uiView
  expect([skinName.text, labTime.text, labAttr.text, btnUse.gray]).toEqual(['本来面目', '永久', '无', true])
  tap(listSkinCard.getCell(1)!)
  expect([labTime.text, labAttr.text]).toEqual(['未获得', '生命+5% 攻击+3%'])
  tap(btnUse)
  // The skin isn't got yet, so the tap only tells how to get it, and the hero keeps skin 0.
  expect([told.mock.calls, hero.skin]).toEqual([[['拥有沧澜后，使用化形符激活']], 0])
  gain(player, '3:100090:1')
  ItemTips[3]!(bag.prop.list.find(({ tid }) => tid === 100090) as Item, 0)
  expect(tips.uiView.labName.text).toBe('沧溟君真身(30天)')
  tap(tips.uiView.btnUse)
  expect([SkinGetMan.getIns().isOpen, SkinGetMan.getIns().uiView.nameIcon.text]).toEqual([true, '沧溟君真身'])
  clear()
  // Closing the celebrations took at least 3000 ms off the thirty days, so the last hour is no
  // longer full.
  expect(labTime.text).toBe('29天23小时')
  // it adds to the hero, worn or not
  expect([HeroUtil.getCP(hero) > power, master.cp > cp]).toEqual([true, true])
  tap(btnUse)
  expect([hero.skin, btnUse.gray]).toEqual([2012, true])
  // 31 days are one more than the skin lasts. A heartbeat and a minute follow before the result is
  // checked.
  for (let day = 0; day < 31; day++) command('day')
  LogicModule.sendMsg(SystemMsg.HEART_BEAT_REQ)
  pass(60_000)
  expect([hero.skin, labTime.text, HeroUtil.getCP(hero), master.cp]).toEqual([0, '未获得', power, cp])
})

test('a skin for ever never ends, and only the hero that it belongs to can wear it', () => {
  command('skin', '九绫', '0')
  clear()
  const fox = bag.hero.list.find(({ baseTpl }) => baseTpl.name === '狐十七')!
  looks.show(fox)
  expect(textOf(looks.uiView.listSkinCard)).toBe('本来面目 九绫真身')
  // Sent past the screen, which lists only a hero's own looks. The first request names a hero that
  // the skin doesn't belong to and must leave it at 0.
  LogicModule.sendMsg(PersonalMsg.CHANGE_SKIN_REQ, { heroIdHex: hero.idHex!, skin: 2007 })
  LogicModule.sendMsg(PersonalMsg.CHANGE_SKIN_REQ, { heroIdHex: fox.idHex!, skin: 2007 })
  expect([hero.skin, fox.skin]).toEqual([0, 2007])
})
