/*
 * Exercises the real city screen on a simulated stage: fingers are played in through the stage
 * input, time moves by the clock, and the views are then read. One screen is built once and
 * shared, so scroll position, player level and folded columns carry over from test to test.
 * Notices are caught in a fresh array before each test instead of being shown. The tests cover
 * scrolling, the placing of signs, locks, and the buttons and countdowns of activities.
 */
import { beforeAll, beforeEach, expect, test, vi } from 'vitest'
import { places, strips } from '../../../sandbox/art/pictures/city'
import { useRows } from '../../../test/rows'
import { clock, type Sprite, stage } from '../../engine'
import type { ScreenView } from '../../frame/BaseMan'
import { GameCmd } from '../../frame/GameCmd'
import { GameData } from '../../frame/GameData'
import { LogicModule } from '../../frame/LogicModule'
import { FuncId } from '../../protocol/FuncId'
import { Managers } from '../Managers'
import '../registry'
import { activities } from './entries'
import { middleOf, tap } from '../../workbench/hand'
import '../../../test/stage'
import { TopBtnId } from './TopBtnId'

const HIGH = 1334,
  TALL = 1624
const { master, crossSrv } = GameData.getIns()
let ui: ScreenView<'MainCity'>, notices: string[]

beforeAll(() => {
  // Level 10 and world level 0, set below, keep both functions closed at first: one lacks five
  // levels, the other three world levels.
  useRows({
    FUNC_OPEN: [
      { id: FuncId.ARENA, level: 15, vip: 0, worldLevel: 0 },
      { id: FuncId.CORSSSER_ENTER, level: 0, vip: 0, worldLevel: 3 },
    ],
  })
  Object.assign(master, { level: 10, vip: 0 })
  crossSrv.worldLevel = 0
  Managers.init()
  for (const man of [Managers.topBarMan, Managers.bottomBarMan, Managers.mainCityMan]) man.openUI()
  // The values above were written straight into the data, so the changes have to be announced by
  // hand.
  for (const name of [GameCmd.LEVEL_CHANGE, GameCmd.VIP_CHANGE, GameCmd.WORLDLEVEL_CHANGE]) LogicModule.sendCmd(name, true)
  ui = Managers.mainCityMan.uiView
})
beforeEach(() => {
  notices = []
  // Restoring comes before the new spy, since the other order would remove it again at once.
  vi.restoreAllMocks()
  vi.spyOn(Managers.noticeMan, 'showNotice').mockImplementation(text => void notices.push(text))
  stage.size(750, HIGH)
})

/** A slow finger, so that nothing glides on. */
function drag(x: number, y: number, way: number) {
  stage.input.press(x, y)
  // For a way of 100 the finger moves to x + 20, 40, 60, 80 and 100, with 50 ms before each move.
  for (let i = 1; i <= 5; i++) {
    clock.step(50)
    stage.input.move(x + (way * i) / 5, y)
  }
  clock.step(200)
  stage.input.release(x + way, y)
}
/** Whether a rectangle of a node lies within the screen. */
const edges = (sprite: Sprite) => {
  // Maps two opposite corners to the stage, so the offsets and scales of all parents count; this
  // suffices as long as nothing is rotated.
  const from = sprite.localToStage(0, 0),
    to = sprite.localToStage(sprite.width, sprite.height)
  return { left: from.x, top: from.y, right: to.x, bottom: to.y }
}
const overlap = (a: Sprite, b: Sprite) => {
  const [p, q] = [edges(a), edges(b)]
  // Strict comparisons let neighbours touch: a right edge at 100 and a left edge at 100 are no
  // overlap.
  return p.left < q.right && q.left < p.right && p.top < q.bottom && q.top < p.bottom
}

test('a drag over a building slides each layer by its own way, covers the screen at both ends and opens nothing', () => {
  const layers = [ui.boxLayer5, ui.boxLayer4, ui.boxLayer3, ui.boxLayer2, ui.boxLayer1],
    xs = () => layers.map(layer => Math.round(layer.localToStage(0, 0).x)),
    open = vi.spyOn(Managers.kuaFu1Man, 'openUI'),
    { x, y } = middleOf(ui.boxCrossSrv)
  // From far to near, the layers move by fixed shares of the nearest one: 75 / 375 is a fifth.
  // After the drag the nearest stands at -275, so the farthest has to be at -55.
  expect(xs()).toEqual([-75, -100, -175, -300, -375])
  drag(x, y, 100)
  // the nearest layer stays under the finger, but for the trembling that starts the drag
  expect(xs()).toEqual([-55, -73, -128, -220, -275])
  // Both ways are longer than the city can slide, so the layers must stop with their left edges at
  // 0, then with their right edges at 750.
  for (const [way, side] of [
    [2000, 'left'],
    [-4000, 'right'],
  ] as const) {
    drag(300, 900, way)
    expect(layers.map(layer => Math.round(edges(layer)[side]))).toEqual(layers.map(() => (side === 'left' ? 0 : 750)))
  }
  // This building is still closed, so a drag taken for a tap would show up as a notice rather than
  // as an opened screen; both lists have to be empty.
  expect([open.mock.calls, notices]).toEqual([[], []])
  // Back to the position from which the test began, as the screen is shared.
  ui.scroller!.value = 375
})

test('a sign hangs on its building, and the pictures of the layers lie where they were cut from', () => {
  // Pairs layers and strips by position, so the order of this list has to follow the order of the
  // keys in `strips`.
  expect([ui.boxLayer4, ui.boxLayer3, ui.boxLayer2, ui.boxLayer1].map(layer => layer.children[0].y)).toEqual(
    Object.values(strips).map(([y]) => y),
  )
  for (const { file, x, y } of places) {
    // Builds the name of the sign from that of the picture: `arena` gives `btnArena`. The cast
    // only satisfies the type checker.
    const sign = ui[`btn${file[0].toUpperCase()}${file.slice(1)}` as 'btnArena']
    expect([file, sign.x, sign.y]).toEqual([file, x, y + 36])
  }
})

test('a closed building says what opens it, and leads to its feature from then on', () => {
  const arena = vi.spyOn(Managers.arena, 'openUI').mockReturnValue()
  ui.scroller!.value = 600
  // The arena's text names a player level, while the other function asks for no level and falls
  // back to the text with the world level.
  expect([ui.suoArenaLab.text, ui.suoCrossSrvLab.text, ui.suoArena.visible, ui.suoTower.visible]).toEqual([
    '15级开启',
    '世界等级3级开启',
    true,
    false,
  ])
  tap(ui.btnArena)
  // The tap asks for the reason, so a notice appears, worded differently from the label on the
  // lock.
  expect([notices, arena.mock.calls.length]).toEqual([['主角等级15级开放'], 0])
  master.level = 15
  LogicModule.sendCmd(GameCmd.LEVEL_CHANGE)
  tap(ui.btnArena)
  tap(ui.boxArena)
  // Two calls, one from the sign and one from the building: both lead to the same entry.
  expect([ui.suoArena.visible, arena.mock.calls.length]).toEqual([false, 2])
})

test('an activity button stays until its last owner lets go of it', () => {
  const owners = ['drop', 'login', 'shop'],
    hold = (owner: string, on: boolean) => {
      Managers.mainCityMan.setTopBtnOpen(TopBtnId.SUMMERGIFT, owner, on)
      return ui.btnSummerGift.visible
    }
  // `login` lets go of a button it never held, which must not take it from `drop`.
  expect(owners.map(owner => hold(owner, owner !== 'login'))).toEqual([true, true, true])
  // After `drop` has let go, `shop` still holds the button, and the repeated release by `login`
  // changes nothing; only the last release hides it.
  expect(owners.map(owner => hold(owner, false))).toEqual([true, true, false])
})

test('however many activity buttons there are, none covers another one or leaves the screen', () => {
  const ids = Object.values(TopBtnId),
    buttons = ids.map(id => ui[activities[id][0]]),
    social = [ui.btnFriend, ui.btnAchievement, ui.btnExpand, ui.btnMail, ui.btnChat, ui.mainTaskBox]
  for (const id of ids) Managers.mainCityMan.setTopBtnOpen(id, 'test', true)
  // what needs more than one column folds until the player wants to see it
  expect(ui.btnFirstCharge.visible).toBe(false)
  tap(ui.btnFold2)
  for (const high of [HIGH, TALL]) {
    stage.size(750, high)
    const all = [...buttons, ...social]
    // Each button is compared just with those after it, so every pair is checked once and none
    // with itself.
    for (const [i, a] of all.entries()) {
      const { left, right, top } = edges(a)
      expect([left >= 0, right <= 750, top >= 100]).toEqual([true, true, true])
      expect(
        all
          .slice(i + 1)
          .filter(b => overlap(a, b))
          .map(b => b.name),
      ).toEqual([])
    }
  }
  tap(ui.btnFold2)
  // Folding hides the first button but not the second, and the fold button carries a dot
  // meanwhile.
  expect([ui.btnFirstCharge.visible, ui.btnTreasure.visible, ui.boxDotFold2.visible]).toEqual([false, true, true])
  tap(ui.btnFold2)
  expect([ui.btnFirstCharge.visible, ui.boxDotFold2.visible]).toEqual([true, false])
  // Lets go under the same owner name that held them; another name would leave the buttons on for
  // the next test.
  for (const id of ids) Managers.mainCityMan.setTopBtnOpen(id, 'test', false)
})

test('a countdown shows below its button as long as there is one', () => {
  Managers.mainCityMan.showRuneGiftCdTime('12天23小时')
  expect([ui.cdRuneGift.visible, ui.cdRuneGiftLab.text, ui.cdRuneGiftLab.textWidth <= ui.cdRuneGift.width]).toEqual([
    true,
    '12天23小时',
    true,
  ])
  Managers.mainCityMan.showRuneGiftCdTime('')
  expect(ui.cdRuneGift.visible).toBe(false)
})
