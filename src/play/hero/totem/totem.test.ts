/*
 * Plays the totem screen through taps in one simulated world that all tests share. The player's
 * level, bag and totems carry over from test to test, while mocks and open windows are cleared
 * before each. The first two tests go through the requests the screen sends; the last hands a
 * totem message straight to the client.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { gain } from '../../../../sandbox/server/bag/bag'
import { enterWorld, pass, tap, textOf } from '../../../../test/world'
import { GameData } from '../../../frame/GameData'
import { LogicModule } from '../../../frame/LogicModule'
import { Screens } from '../../../frame/Screens'
import { GMMsg, TotemMsg } from '../../../protocol'
import { LevelUpResultMan } from '../../common/LevelUpResultMan'
import { Managers } from '../../Managers'
import { HeroMaterialMan } from '../HeroMaterialMan'
import { HeroUtil } from '../HeroUtil'
import { TotemGradeUp } from './TotemGradeUp'
import { TotemStore } from './TotemStore'
import { TotemTipsMan } from './TotemTipsMan'

const player = enterWorld(),
  { bag, master } = GameData.getIns(),
  { heroMan, noticeMan } = Managers,
  command = (id: string, ...params: string[]) => LogicModule.sendMsg(GMMsg.EXECUTE_REQ, { id, params })

/**
 * Celebrations can come one after another, so time runs on by five steps of 600 before the first
 * search and again after each closing. The loop ends once a settled screen has no standing window
 * with a cover.
 */
function clear() {
  const celebrating = () => Screens.open.find(({ placement, cover }) => placement === 'standing' && cover),
    settle = () => {
      for (let i = 0; i < 5; i++) pass(600)
    }
  for (settle(); celebrating(); settle()) celebrating()!.closeUI()
}

command('level', '60')
beforeEach(() => {
  vi.restoreAllMocks()
  clear()
  heroMan.openTotem()
})

// Each injection fills 10 of 50: four taps give 40/50 and no level window, and the fifth raises
// the level and empties the bar.
test('a totem is infused until it rises, and the heroes of its camp grow', () => {
  const { lab2Name, lab20Prog, btn20LvUp, list20Cost, dot20 } = heroMan.uiView,
    hero = bag.hero.list.find(({ baseTpl }) => baseTpl.camp === 1)!,
    power = HeroUtil.getCP(hero),
    told = vi.spyOn(noticeMan, 'showNotice').mockReturnValue(),
    rise = LevelUpResultMan.getIns()
  // Five items at one an injection are just enough for the five taps below.
  gain(player, '3:100061:5')
  pass(16)
  expect([lab2Name.text, lab20Prog.text, textOf(list20Cost), dot20.visible]).toEqual(['人族图腾Lv.1', '0/50', '5/1 128万/5000', true])
  for (let i = 0; i < 4; i++) tap(btn20LvUp)
  expect([lab20Prog.text, told.mock.lastCall, rise.isOpen]).toEqual(['40/50', ['生命+25,攻击+3,防御+1'], false])
  tap(btn20LvUp)
  clearRise()
  expect([lab2Name.text, lab20Prog.text, told.mock.calls.length]).toEqual(['人族图腾Lv.2', '0/50', 5])
  expect(HeroUtil.getCP(hero)).toBeGreaterThan(power)
  heroMan.uiView.tab2Type.selectedIndex = 1
  tap(heroMan.uiView.ctn21Cur.children[0])
  expect(TotemTipsMan.getIns().uiView.labName.text).toBe(lab2Name.text)

  // The attack before is that of four injections at 3 each, 12; level 2 starts at 15. The text is
  // read before clear() closes the window.
  function clearRise() {
    expect([rise.isOpen, textOf(rise.uiView)]).toEqual([true, expect.stringContaining('攻击: 12 15')])
    clear()
  }
})

test('a totem is graded with chosen heroes; another camp forgets the choice', () => {
  const { tab2Type, btn2Left, btn2Right, btn21GradeUp, box21Hero, lab21HeroNum, list21Cur, ctn21Next } = heroMan.uiView,
    picker = HeroMaterialMan.getIns(),
    success = TotemGradeUp.getIns()
  command('totem', '5', '10', '0')
  gain(player, '3:100062:10')
  // One step left of the totem shown at opening is number 5, the one prepared above.
  tap(btn2Left)
  tap(tab2Type.getChildByName('item1')!)
  expect([lab21HeroNum.text, list21Cur.visible, ctn21Next.visible]).toEqual(['0/1', false, false])
  const choose = () => {
    tap(box21Hero)
    tap(picker.uiView.btnOneKey)
    tap(picker.uiView.btnSelect)
  }
  choose()
  expect(lab21HeroNum.text).toBe('1/1')
  // Going right and back left returns to the same totem, but with 0/1 chosen, so the hero has to
  // be picked again.
  tap(btn2Right)
  tap(btn2Left)
  expect(lab21HeroNum.text).toBe('0/1')
  choose()
  // Counted right before the tap, so that the difference is the one hero paid.
  const heroes = bag.hero.list.length
  tap(btn21GradeUp)
  expect([TotemStore.getTotemData(5)!.grade, bag.hero.list.length, success.isOpen]).toEqual([1, heroes - 1, true])
  expect([success.uiView.boxPrev.visible, textOf(success.uiView.boxCur)]).toEqual([false, '1 魔族图腾1阶 生命: 800 攻击: 90'])
})

test('the top grade, and the top level with and without a full bar, each look different', () => {
  // Grade 10 is the top in both cases, so the last three flags stay the same. Only the injections
  // differ: at 14 the cost is still shown, at 15 the label for the maximum takes its place.
  const { box20Cost, lab20Max, box21UnMax, lab21Max, ctn21Next } = heroMan.uiView,
    become = (injectNum: number) =>
      LogicModule.exeMsg(TotemMsg.ONE_DATA_REC, {
        item: { tid: 1, level: 100, grade: 10, injectNum, totalInjectNum: 5 },
        isLevelUp: false,
      }),
    isSeen = () => [box20Cost.visible, lab20Max.parent!.visible, box21UnMax.visible, lab21Max.parent!.visible, ctn21Next.visible]
  become(14)
  expect(isSeen()).toEqual([true, false, false, true, false])
  become(15)
  expect(isSeen()).toEqual([false, true, false, true, false])
  expect(master.level).toBe(60)
})
