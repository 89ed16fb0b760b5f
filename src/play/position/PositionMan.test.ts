/*
 * Plays the line-up screens through taps, drags and messages, and checks what stands in the
 * fields, what is kept and what the player is told. The world is entered once, and line-ups, open
 * screens and the championship period carry over from test to test, so their order counts: the
 * second test goes on with the screen that the first leaves open and unsaved. Helpers turn a view
 * into text, and take and drag act as a finger would.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { answerLate, atLevel, enterWorld, pass, tap, textOf } from '../../../test/world'
import { type HtmlText, type Sprite, stage } from '../../engine'
import { GameData } from '../../frame/GameData'
import { LogicModule } from '../../frame/LogicModule'
import { Screens } from '../../frame/Screens'
import { type BattleScript, type LineUp, BattleMsg } from '../../protocol'
import { FuncId } from '../../protocol/FuncId'
import { middleOf } from '../../workbench/hand'
import { MsgBoxMan } from '../common/MsgBoxMan'
import { ChampionStore } from '../champion/ChampionStore'
import { Managers } from '../Managers'
import { FormationMan } from './FormationMan'
import { PositionCampMan } from './PositionCampMan'
import type { PositionPanelMan } from './PositionPanelMan'
import { PositionStore } from './PositionStore'
import { RaceTowerPositionMan } from './RaceTowerPositionMan'
import { TotemFBPositionMan } from './TotemFBPositionMan'

enterWorld()
const { positionMan, noticeMan, heroMan } = Managers,
  { bag, master } = GameData.getIns(),
  told = vi.spyOn(noticeMan, 'showNotice'),
  lastTold = () => told.mock.lastCall?.[0]

type View = PositionPanelMan['uiView']
const viewOf = (man: { uiView: unknown }) => man.uiView as View,
  nameOf = (_idHex: string) => bag.hero.getItem(_idHex)!.baseTpl.name,
  fields = (view: View) => ([1, 2, 3, 4, 5, 6, 7, 8, 9] as const).map(pos => view[`imgPos${pos}`])
/** Who stands in the fields 1 to 9; a closed one is shown by "x". */
const standing = (view: View) =>
  fields(view)
    .map(field => {
      const [icon] = field.children as (Sprite & { info?: { baseTpl: { name: string } } })[]
      return icon?.info?.baseTpl.name ?? (field.skin.includes('bg_Position') ? 'x' : '-')
    })
    .join(' ')
/**
 * Two copies of a hero differ by star. Without one the first match counts, which in the base order
 * of heroSort is the copy with more stars.
 */
const cellOf = (view: View, name: string, star?: number) => {
  const index = view.listHero.array!.findIndex(({ heroData: { baseTpl } }) => baseTpl.name === name && (!star || baseTpl.star === star))
  view.listHero.scrollTo(index)
  return view.listHero.getCell(index)!
}
/**
 * Waits as long as the icon flies, FLIGHT_MS: before it lands, takeOnHero and takeOffHero do
 * nothing.
 */
const take = (view: View, name: string, star?: number) => {
  tap(cellOf(view, name, star))
  pass(250)
}
/**
 * Goes through the stage's input so that lift and take of PositionGrid run; a direct moveHero
 * would pass by their check for closed fields.
 */
function drag(from: Sprite, to: Sprite) {
  const a = middleOf(from),
    b = middleOf(to)
  stage.input.press(a.x, a.y)
  stage.input.move(a.x + 20, a.y)
  stage.input.move(b.x, b.y)
  stage.input.release(b.x, b.y)
}

beforeEach(() => {
  atLevel(50)
  told.mockClear()
})

test('heroes come by taps, leave by taps, and change places by drags', () => {
  positionMan.openUI()
  const view = viewOf(positionMan),
    [first, second, , , , , seventh, eighth] = fields(view),
    power = () => Number(view.labCP.text)
  expect(standing(view)).toBe('青岚 赤羽 小满 白团 灵芽 - - - -')

  // while one is on his way, another tap does nothing
  const whole = power()
  tap(first)
  tap(second)
  expect(standing(view)).toBe('- 赤羽 小满 白团 灵芽 - - - -')
  pass(250)
  const less = power()
  // takeOnHero changes the line-up at once but redraws just the list; the field and the power
  // follow when the icon lands, hence the same text and number until then.
  tap(cellOf(view, '玄烛', 12))
  expect([standing(view), power()]).toEqual(['- 赤羽 小满 白团 灵芽 - - - -', less])
  pass(250)
  expect([standing(view), less < whole, whole < power()]).toEqual(['- 赤羽 小满 白团 灵芽 - - 玄烛 -', true, true])
  take(view, '沧澜')
  expect(lastTold()).toBe('上阵人数已满')
  // Five stand already. Tapping a placed hero sends that hero away, so the next refusal is about
  // the second 玄烛 and not about room.
  take(view, '小满')
  take(view, '玄烛', 8)
  expect(lastTold()).toBe('不能同时上阵两个相同的英雄')

  drag(second, first)
  expect(standing(view)).toBe('赤羽 - - 白团 灵芽 - - 玄烛 -')
  drag(first, eighth)
  expect(standing(view)).toBe('玄烛 - - 白团 灵芽 - - 赤羽 -')
  drag(first, view.btnForm)
  expect([standing(view), first.children[0].visible]).toEqual(['玄烛 - - 白团 灵芽 - - 赤羽 -', true])

  // a formation in which each hero finds the column that suits him
  tap(view.btnForm)
  const { listFormation, btnSure } = FormationMan.getIns().uiView
  tap(listFormation.getCell(1)!)
  tap(btnSure)
  const cross = 'x 白团 x 玄烛 灵芽 - x 赤羽 x'
  expect(standing(view)).toBe(cross)
  // The seventh field is closed in this formation, so take leaves everything as it was.
  drag(second, seventh)
  expect(standing(view)).toBe(cross)
})

test('what was changed on several tabs is asked about once, whoever closes the screen', () => {
  const { tabMain, btnSave, btnOneKey, btnClose } = positionMan.uiView,
    box = () => Screens.open.find(screen => screen instanceof MsgBoxMan)!,
    saved = (funcId: FuncId) => PositionStore.getHeroIdHexArr(funcId).map(nameOf).join(' ')
  tap(tabMain.getChildByName('item3')!)
  expect([lastTold(), tabMain.selectedIndex]).toEqual(['主角等级68级开放', 0])
  tap(tabMain.getChildByName('item1')!)
  tap(btnOneKey)
  // Opening another main screen asks this one to close. Two tabs have changes, and one answer
  // saves both; the screen stays open, since a yes saves without closing.
  heroMan.openUI()
  expect([positionMan.isOpen, textOf(box().uiView)]).toEqual([
    true,
    expect.stringContaining('检测到您的阵容设置发生了更改，是否需要保存？'),
  ])
  const { cp } = master
  tap(box().uiView.btnSure)
  expect([positionMan.isOpen, saved(FuncId.ADVENTURE_BOSS), saved(FuncId.ARENA_DEFENSE)]).toEqual([
    true,
    '赤羽 白团 灵芽 玄烛',
    '玄烛 沧澜 云将军 狐十七 月弦',
  ])
  expect(master.cp).toBeGreaterThan(cp)

  // a function without a line-up of its own has followed that of the story
  tap(tabMain.getChildByName('item2')!)
  // The championship tab was shown first so that an untouched copy of it exists when the story is
  // saved; follow drops that copy, and the close asks nothing.
  tap(tabMain.getChildByName('item0')!)
  const [, second, , , , sixth] = fields(viewOf(positionMan))
  drag(second, sixth)
  tap(btnSave)
  tap(btnClose)
  expect(positionMan.isOpen).toBe(false)
  positionMan.openUI()

  // the championship is being fought: its line-up is left as it is, without a word
  tap(tabMain.getChildByName('item2')!)
  tap(btnOneKey)
  // The period stays so from here on. isFixed exempts the championship's line-up alone, so changes
  // on the arena tab are still asked about below.
  ChampionStore.period = ChampionStore.P2
  tap(btnClose)
  expect([positionMan.isOpen, saved(FuncId.CHAMPION)]).toEqual([false, ''])

  // an empty one is not saved, and given up by the other answer
  positionMan.openByFuncId(FuncId.ARENA_DEFENSE)
  for (const field of fields(viewOf(positionMan)))
    if (field.children.length) {
      tap(field)
      pass(250)
    }
  tap(btnSave)
  expect([tabMain.selectedIndex, lastTold()]).toEqual([1, '至少需要上阵一个英雄'])
  tap(btnClose)
  tap(box().uiView.btnCancel)
  expect([positionMan.isOpen, saved(FuncId.ARENA_DEFENSE)]).toEqual([false, '玄烛 沧澜 云将军 狐十七 月弦'])
})

test('who is put back before the answer to a save stays in the line-up', () => {
  positionMan.openUI()
  const view = viewOf(positionMan),
    field = fields(view).find(({ children }) => children.length)!,
    whole = standing(view),
    name = whole.split(' ')[fields(view).indexOf(field)]
  tap(field)
  pass(250)
  // The answer comes 300 after the save, 50 after the returning hero's icon has landed. What was
  // saved lacks this hero, but follow keeps the copy of the saved tab as the player has made it.
  answerLate(300)
  tap(positionMan.uiView.btnSave)
  take(view, name)
  pass(300)
  answerLate(0)
  expect(standing(view)).toBe(whole)
  // The kept line-up still lacks the hero, so without this second save the close would ask.
  tap(positionMan.uiView.btnSave)
  tap(positionMan.uiView.btnClose)
  expect(positionMan.isOpen).toBe(false)
})

test('a fight begins once its rule is met', () => {
  const totem = TotemFBPositionMan.getIns(),
    tower = RaceTowerPositionMan.getIns2(),
    fight = vi.fn(),
    need = (man: typeof totem) => {
      const { labNeed } = man.uiView
      return labNeed.visible && `${labNeed.text} ${labNeed.color === '#398f00'}`
    }
  // showTotemFB takes the number before the camp, 2 of camp 3; showRace below takes the camp
  // first, 3 of camp 4.
  totem.showTotemFB(FuncId.TOTEM_FB_C3, fight, 2, 3)
  expect(need(totem)).toBe('本关需上阵2位妖系英雄 false')
  tap(totem.uiView.btnBattle)
  expect([lastTold(), fight.mock.calls.length]).toEqual(['本关需上阵2位妖系英雄', 0])
  take(viewOf(totem), '狐十七')
  expect(need(totem)).toBe('本关需上阵2位妖系英雄 true')
  tap(totem.uiView.btnBattle)
  expect([totem.isOpen, fight.mock.calls.length, PositionStore.getHeroIdHexArr(FuncId.TOTEM_FB_C3).length]).toEqual([false, 1, 5])
  totem.showTotemFB(FuncId.TOTEM_FB_C3, fight, 0, 0)
  expect(need(totem)).toBe(false)
  totem.closeUI()

  // the first floor begins without a line-up, with the heroes of its camp
  tower.showRace(FuncId.TOWER_SHEN, fight, 4, 3, 1)
  const view = viewOf(tower)
  expect([standing(view), need(tower), view.listHero.array!.length]).toEqual(['x - x - - - x - x', '至少上阵3神族英雄 false', 4])
  tap(view.btnBattle)
  expect(lastTold()).toBe('至少需要上阵一个英雄')
  take(view, '沧澜')
  tap(view.btnBattle)
  expect(lastTold()).toBe('至少需要上阵3个种族英雄')
  // nobody who serves another hero
  tap(view.btnOneKey)
  expect(PositionStore.getHeroIdHexArr(FuncId.TOWER_SHEN)).toEqual([])
  tap(view.btnBattle)
  expect(PositionStore.getHeroIdHexArr(FuncId.TOWER_SHEN).map(nameOf)).toEqual(['沧澜', '云将军', '赤羽'])
  tower.showRace(FuncId.TOWER, fight, 0, 0, 999)
  expect(need(tower)).toBe('从列表中选择英雄 true')
  expect(fight.mock.calls.length).toBe(2)

  // opened once more, it is too late for the fight that comes
  totem.showTotemFB(FuncId.TOTEM_FB_C3, fight, 0, 0)
  tap(totem.uiView.btnForm)
  expect(FormationMan.getIns().isOpen).toBe(true)
  // The calls build on each other: TOTEM_FB closes the totem screen though it was opened for
  // TOTEM_FB_C3, as fightId is what counts; TOWER_REN leaves the tower screen open, and TOWER
  // closes it.
  const comes = (funcId: FuncId) => {
    LogicModule.exeMsg(BattleMsg.BATTLE_PLAY_REC, { funcId, play: {} as BattleScript })
    return [totem.isOpen, tower.isOpen]
  }
  expect([comes(FuncId.TOTEM_FB), comes(FuncId.TOWER_REN), comes(FuncId.TOWER)]).toEqual([
    [false, true],
    [false, true],
    [false, false],
  ])
  expect(FormationMan.getIns().isOpen).toBe(false)
})

test('the server takes no line-up that breaks a rule', () => {
  // place gives heroes the fields 2, 4, 5, 6 and 8 in turn, which are open in formation 2; a sixth
  // gets field 1, which is closed. Calling it once for a and once for b puts both in field 2.
  const [a, b, c, d, e, f] = ['青岚', '赤羽', '小满', '白团', '灵芽', '沧澜'].map(
      name => bag.hero.list.find(hero => hero.baseTpl.name === name)!,
    ),
    twins = bag.hero.list.filter(({ baseTpl }) => baseTpl.name === '玄烛'),
    funcId = FuncId.EXPEDITION,
    place = (...heroes: (typeof a)[]) => heroes.map(({ idHex = '' }, i) => ({ _idHex: idHex, pos: [2, 4, 5, 6, 8, 1][i] })),
    broken: Partial<LineUp>[] = [
      { grids: [] },
      { grids: place(a, b, c, d, e, f) },
      { grids: place(twins[0], twins[1]) },
      { grids: [{ _idHex: 'gone', pos: 2 }] },
      { grids: [{ _idHex: a.idHex!, pos: 1 }] },
      { grids: [...place(a), ...place(b)] },
      { tid: 77 },
      { funcId: 77 },
    ]
  // Each case replaces part of a valid request. The store must have nothing for this function yet,
  // so the valid request comes after the loop. lineUp stands on both sides to name the case in a
  // failure.
  for (const lineUp of broken) {
    LogicModule.sendMsg(BattleMsg.POSITION_SET_REQ, { funcId, tid: 2, grids: place(a), ...lineUp })
    expect([lineUp, PositionStore.getPosData(funcId), PositionStore.getPosData(77 as FuncId)]).toEqual([lineUp, undefined, undefined])
  }
  LogicModule.sendMsg(BattleMsg.POSITION_SET_REQ, { funcId, tid: 2, grids: place(a, b, c, d, e) })
  expect(PositionStore.getPosData(funcId)?.grids.length).toBe(5)
})

// Two of camp 1 earn 5% and three of camp 3 the other 8%, together 13%; four of camp 2 earn the
// 12% of the row for 4 alone. Four heroes of four camps earn nothing, as the mixed bonus needs
// five.
test('camps earn what exactly so many heroes earn', () => {
  const man = PositionCampMan.getIns()
  for (const [camps, total, first] of [
    [[3, 3, 3, 1, 1], '总加成效果：生命+13% 攻击+13%', '上阵2个人族英雄 攻击+5% 生命+5%'],
    [[2, 2, 2, 2], '总加成效果：生命+12% 攻击+12%', '上阵4个仙族英雄 攻击+12% 生命+12%'],
    [[1, 2, 3, 4, 5], '总加成效果：生命+15% 攻击+15%', '上阵5个不同种族英雄 攻击+15% 生命+15%'],
    [[1, 2, 3, 4], '未激活阵营光环', undefined],
  ] as const) {
    man.show([...camps])
    const plain = (html: string) =>
        html
          .replace(/&nbsp;/g, ' ')
          .replace(/ +/g, ' ')
          .trim(),
      { htmlAttrTotal, listCamp } = man.uiView,
      lines = listCamp.array!.flatMap((_, i) => {
        listCamp.scrollTo(i)
        const { innerHTML } = listCamp.getCell(i)!.getChildByName<HtmlText>('htmlAttr')!
        // Green marks an earned line. The list runs from camp 1 to 5 and then the mixed one, so
        // the first green line belongs to the lowest camp that earns.
        return innerHTML.split('<br>').filter(line => line.includes('#398f00'))
      })
    expect([plain(textOf(htmlAttrTotal)), lines[0] && plain(lines[0].replace(/<[^>]*>/g, ''))]).toEqual([total, first])
  }
})
