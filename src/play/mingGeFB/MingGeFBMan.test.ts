/*
 * Plays the destiny dungeon through its screens: taps on the map, the mission popup, the line-up
 * panel and the result, with time moved on by hand. The tests share one world and one set of
 * screens, so beforeEach sets level and tries, clears the notice spy and opens the map afresh.
 * Each test then sets its own progress with the floors command, where 5000 is the function id of
 * the dungeon.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { answerLate, enterWorld, gm, pass, tap, textOf } from '../../../test/world'
import { type HtmlText, type Image, Sprite } from '../../engine'
import { GameData } from '../../frame/GameData'
import { LogicModule } from '../../frame/LogicModule'
import { Screens } from '../../frame/Screens'
import { BattleMsg, MingGePrayMsg, MingGeFBMsg } from '../../protocol'
import { PositionStore } from '../position/PositionStore'
import { RewardPreviewMan } from '../common/RewardPreviewMan'
import { LevelUpMan } from '../master/LevelUpMan'
import { Managers } from '../Managers'
import { DotId } from '../redDot/DotId'
import { RedDotMan } from '../redDot/RedDotMan'
import { DestinyBZMan } from './DestinyBZMan'
import { DestinyFB1Man } from './DestinyFB1Man'
import { DestinyVictoryMan } from './DestinyVictoryMan'
import { MingGeFBData } from './MingGeFBData'

enterWorld()
const { mingGeFBMan: map, battleMan, comRwdMan, noticeMan } = Managers,
  detail = DestinyFB1Man.getIns(),
  panel = DestinyBZMan.getIns(),
  victory = DestinyVictoryMan.getIns(),
  notice = vi.spyOn(noticeMan, 'showNotice')
/**
 * Tells by the skin whether a star is lit, so this path must match what starSkin gives for a met
 * condition.
 */
const lit = (...stars: Image[]) => stars.map(({ skin }) => skin === 'img/Destiny/star.png')
const earned = () => lit(detail.uiView.imgStar1, detail.uiView.imgStar2, detail.uiView.imgStar3)
/**
 * Looks the box up anew at each call, and throws if no MsgBox is open.
 */
const box = () =>
  Screens.open.find(screen => screen.uiView.name === 'MsgBox')!.uiView as never as Record<'btnSure' | 'btnCancel', never> & {
    htmlDesc: HtmlText
  }
/** Fights the mission that shows, with the line-up of the panel, and reads the result. */
function fight() {
  tap(detail.uiView.btnFight)
  tap(panel.uiView.btnBattle)
  expect([detail.isOpen, battleMan.funcId, battleMan.uiView.btnSkip.visible]).toEqual([false, 5000, false])
  // The skip button is hidden in this fight, so the result is asked for by message instead of
  // playing the battle out.
  LogicModule.sendMsg(BattleMsg.BATTLE_RESULT_REQ, { funcId: 5000, skip: false })
  pass(16)
}

beforeEach(() => {
  gm('level', 60)
  // The new level may have raised this popup, which has no part in the tests.
  LevelUpMan.getIns().closeUI()
  gm('tries')
  notice.mockClear()
  detail.closeUI()
  map.openUI()
  pass(16)
})

test('a mission from no star to three: fought for what is missing, then swept', () => {
  // With two missions cleared the third is the next one: box3 opens it, while box4 is still closed
  // and brings just the notice.
  gm('floors', 5000, 2)
  pass(16)
  const { box3, box4 } = map.uiView
  tap(box4)
  expect([detail.isOpen, notice.mock.lastCall]).toEqual([false, ['请通关前置关卡']])
  tap(box3)
  const { labNum, prizeTip, listRwd, btnFight, btnSweep } = detail.uiView
  expect([labNum.text, prizeTip.text, earned(), listRwd.array!.every(({ first }) => first), btnSweep.visible]).toEqual([
    '第3关',
    '首通奖励',
    [false, false, false],
    true,
    false,
  ])
  expect(textOf(detail.uiView.labChallenge3)).toBe('至少上阵2名人族英雄')
  fight()
  expect(textOf(battleMan.boxSlot)).toContain('至少上阵2名人族英雄')
  // Long enough for both new stars, due after 700 and 1050 ms, to be lit before their skins are
  // read.
  pass(3000)
  expect([victory.isOpen, ...[0, 1, 2].map(i => lit(victory.uiView[`battleChal${i as 0}`].getChildByName<Image>('star')!)[0])]).toEqual([
    true,
    true,
    true,
    false,
  ])
  tap(victory.uiView.btnSure)
  pass(16)
  // The two cleared missions count 3 stars each and this one 2, which makes 8 of 30.
  expect([battleMan.isOpen, map.isOpen, textOf(map.uiView.labStarNum)]).toEqual([false, true, '8/30'])
  // the popup of a mission with a star offers less, and the fight again
  tap(box3)
  expect([prizeTip.text, earned(), btnFight.visible]).toEqual(['通关奖励', [true, true, false], true])
  // the line-up of the mode is another one than that of the story
  const people = GameData.getIns().bag.hero.list.filter(({ baseTpl }) => baseTpl.camp === 1)
  // The Map keeps one hero for each protoId, so these are two different heroes of camp 1, as the
  // third condition asks.
  const kinds = [...new Map(people.map(hero => [hero.baseTpl.protoId, hero])).values()].slice(0, 2)
  const others = [...GameData.getIns().bag.hero.list]
    .sort((a, b) => b.baseTpl.star - a.baseTpl.star)
    .filter(({ baseTpl }) => baseTpl.camp !== 1)
  // The two come first, so that cutting the team to five cannot drop them.
  const team = [...kinds, ...new Map(others.map(hero => [hero.baseTpl.protoId, hero])).values()].slice(0, 5)
  LogicModule.sendMsg(BattleMsg.POSITION_SET_REQ, {
    ...PositionStore.clonePosData(5000, []),
    grids: team.map(({ idHex }, i) => ({ _idHex: idHex!, pos: i + 1 })),
  })
  fight()
  tap(victory.uiView.btnReturn)
  pass(16)
  tap(box3)
  expect([earned(), btnFight.visible, btnSweep.visible]).toEqual([[true, true, true], false, true])
})

test('victories and sweeps take a try; then one is bought, or the sweep paid', () => {
  gm('floors', 5000, 2)
  pass(16)
  const { box1, box3, leftTimes } = map.uiView,
    { btnSweep, btnFight } = detail.uiView
  // The count is 1 after the first sweep, so the loop starts from two tries and uses them up.
  for (const left of [1, 0]) {
    tap(box1)
    tap(btnSweep)
    expect([comRwdMan.isOpen, detail.isOpen]).toEqual([true, false])
    comRwdMan.closeUI()
    pass(16)
    expect(textOf(leftTimes)).toBe(`${left}`)
  }
  // Without a try left, the fight button asks to buy one before any line-up is shown.
  tap(box3)
  tap(btnFight)
  expect(textOf(box().htmlDesc)).toBe('是否花费50元宝购买一次挑战次数？（今日还可购买4次）')
  tap(box().btnSure)
  pass(16)
  // Buying adds the try but does not go on to the fight: the popup stays, and the line-up panel is
  // still closed.
  expect([textOf(leftTimes), detail.isOpen, panel.isOpen]).toEqual(['1', true, false])
  detail.closeUI()
  // The wallet is read after that purchase, so the difference covers the two sweeps below: the
  // first uses the bought try, the second is paid with 50.
  const { wallet } = GameData.getIns().master,
    before = wallet.m1
  tap(box1)
  tap(btnSweep)
  comRwdMan.closeUI()
  pass(16)
  tap(box1)
  tap(btnSweep)
  tap(box().btnSure)
  comRwdMan.closeUI()
  expect(before - wallet.m1).toBe(50)
})

test('a fight shows what its own mission asks for, whichever was looked at before it came', () => {
  gm('floors', 5000, 2)
  pass(16)
  tap(map.uiView.box3)
  tap(detail.uiView.btnFight)
  answerLate()
  tap(panel.uiView.btnBattle)
  panel.closeUI()
  // Opening mission 1 changes missionIndex while the battle of mission 3 is still on its way, so
  // the aims have to come from the battle's own data.
  tap(map.uiView.box1)
  pass(400)
  answerLate(0)
  expect([battleMan.funcId, textOf(battleMan.boxSlot)]).toEqual([5000, expect.stringContaining('至少上阵2名人族英雄')])
  battleMan.skip()
  tap(victory.uiView.btnSure)
})

test('stars open chests, each once', () => {
  // a free prayer would light the entry too
  LogicModule.sendMsg(MingGePrayMsg.PRAY_REQ)
  gm('floors', 5000, 4)
  pass(16)
  const { boxChest0, boxChest1 } = map.uiView,
    dot = new Sprite()
  RedDotMan.regDot(DotId.MING_GE_FB_ENTER, dot)
  // Four cleared missions earn 12 stars, which reach the first chest but not the second or third.
  expect([MingGeFBData.chestsOf(1).map(({ state }) => state), dot.visible]).toEqual([[1, 0, 0], true])
  tap(boxChest1)
  expect(RewardPreviewMan.getIns().isOpen).toBe(true)
  RewardPreviewMan.getIns().closeUI()
  tap(boxChest0)
  expect(comRwdMan.isOpen).toBe(true)
  comRwdMan.closeUI()
  pass(16)
  tap(boxChest0)
  // Sent past the panel, these ask for a chest that is already open and one out of reach; neither
  // may bring a reward.
  LogicModule.sendMsg(MingGeFBMsg.GET_CHEST_REQ, { chapter: 1, index: 0 })
  LogicModule.sendMsg(MingGeFBMsg.GET_CHEST_REQ, { chapter: 1, index: 1 })
  expect([comRwdMan.isOpen, notice.mock.lastCall, MingGeFBData.chestsOf(1)[0].state, dot.visible]).toEqual([
    false,
    ['奖励已领取'],
    2,
    false,
  ])
})
