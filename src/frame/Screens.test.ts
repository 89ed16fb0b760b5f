/*
 * Opens small managers on the real stage and checks which of them are seen, open, tappable or
 * darkened afterwards. The managers in `mans` are shared by the tests, as are the stage and the
 * clock, so `beforeEach` closes them all before a test begins. Opening and closing leave a trail
 * in `news`, `keeps` lets a manager refuse to close, and `seen` reads the order back from the
 * display tree. Time passes through `clock.step` and `stage.step`, so fades and waits run without
 * real delay.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { clock, Image, loader, Panel, Sprite, stage, type TapEvent, view } from '../engine'
import { BaseMan } from './BaseMan'
import { GameCmd } from './GameCmd'
import { LogicModule } from './LogicModule'
import { PopupMan } from './PopupMan'
import { Screens } from './Screens'
import { SoundMan } from './SoundMan'
import { MailMsg } from '../protocol'
import { ui } from '../ui'
import { tapAt } from '../workbench/hand'

// Any name that `ui` lacks falls through to this proxy, so made-up screens get a view too. It is
// 400 by 400 and centred: on the stage of 750 by 1334 it spans x 175 to 575 and y 467 to 867, so
// (300, 600) is inside and (10, 10) beside it.
Object.setPrototypeOf(ui, new Proxy({}, { get: () => view({ width: 400, height: 400, centerX: 0, centerY: 0 }) }))

type Layer = Parameters<BaseMan['setLayer']>
let news: string[] = []
/** Holds its screen back when it is asked to close. */
let keeps: string[] = []

/**
 * Without a `layer` the manager keeps the placement that `BaseMan` gives it; otherwise `initUI`
 * passes the tuple on to `setLayer`.
 */
class Man extends BaseMan<never> {
  override isHome
  protected override taps = () => ({})
  constructor(
    readonly called: string,
    private layer?: Layer,
  ) {
    super(called as never)
    this.isHome = called === 'city'
  }
  protected override initUI() {
    if (this.layer) this.setLayer(...this.layer)
  }
  protected override afterOpen() {
    news.push(`+${this.called}`)
  }
  protected override afterClose() {
    news.push(`-${this.called}`)
  }
  /**
   * A refusal simply returns, so `isOpen` stays true, and that is how `closeOthers` notices it and
   * raises the screen.
   */
  override closeUI() {
    if (!keeps.includes(this.called)) super.closeUI()
  }
}

const mans = {
  city: new Man('city'),
  hero: new Man('hero'),
  bag: new Man('bag'),
  detail: new Man('detail', [0, 1]),
  tower: new Man('tower', [0, 1, 1, 2]),
  tip: new Man('tip', [1, 1, 1, 1]),
  buy: new Man('buy', [1, 1, 2]),
  topBar: new Man('topBar', [1, 2]),
  bottomBar: new Man('bottomBar', [0, 2]),
  msgBox: new Man('msgBox', [1, 2, 2, 1]),
  loading: new Man('loading', [2, 2]),
}
type Name = keyof typeof mans

/** What the player sees, from the back to the front. */
function seen(): string {
  const found: Sprite[] = []
  const walk = (node: Sprite) => {
    // A hidden node hides its whole subtree, so a view in an invisible frame or layer isn't found.
    if (!node.visible) return
    // A parent comes before its children and these in their order, so the index in `found` is the
    // order of drawing.
    found.push(node)
    node.children.forEach(walk)
  }
  walk(stage)
  const views = Object.entries(mans).filter(([, man]) => man.uiView && found.includes(man.uiView))
  return views.sort(([, a], [, b]) => found.indexOf(a.uiView) - found.indexOf(b.uiView)).map(([name]) => name).join(' ') // biome-ignore format: one line reads better
}

beforeEach(() => {
  // Must come before the closing, or a manager held back by the last test would stay open.
  keeps = []
  for (const man of Object.values(mans)) man.closeUI()
  // Emptied last, since the closings above write to it as well.
  news = []
})

// The third entry is needed where a screen is open but hidden: after "+city +hero" the city is
// still open, being home, while just the hero is seen. The bottom bar's place depends on the last
// full screen: with `tower` last, `refresh` puts its layer at index 1, below the full screens,
// else at 2, above them.
test('who lies over whom, who closes whom, and who waits underneath', () => {
  // "+x" opens x, "-x" closes it
  const cases: [steps: string, seen: string, open?: string][] = [
    ['+loading +topBar +bottomBar +city', 'city bottomBar topBar loading'],
    ['+city +hero', 'hero', 'city hero'],
    ['+hero +city', 'city'],
    ['+hero +bag', 'bag'],
    ['+hero +detail +topBar -detail', 'hero topBar'],
    ['+hero +detail +tower +city', 'city'],
    ['+city +tip +detail', 'city detail', 'city detail tip'],
    ['+city +tip +detail +buy -detail', 'city tip buy'],
    ['+city +detail +tip +detail', 'city detail tip'],
    ['+detail +tower +detail', 'tower detail'],
    ['+city +tip +msgBox +buy', 'city tip buy msgBox'],
    ['+tip +buy +hero', 'hero'],
    ['+hero +detail +bottomBar +topBar', 'hero detail bottomBar topBar'],
    ['+hero +detail +tower +bottomBar', 'hero bottomBar detail tower'],
    ['+hero +tower +bottomBar +detail', 'hero tower detail bottomBar'],
    ['+topBar +bottomBar +loading +bag', 'bag bottomBar topBar loading'],
  ]
  for (const [steps, expected, open = expected] of cases) {
    for (const man of Object.values(mans)) man.closeUI()
    for (const step of steps.split(' ')) mans[step.slice(1) as Name][step[0] === '+' ? 'openUI' : 'closeUI']()
    const isOpen = Object.entries(mans).filter(([, man]) => man.isOpen).map(([name]) => name) // biome-ignore format: one line reads better
    expect([steps, seen(), isOpen.sort()]).toEqual([steps, expected, open.split(' ').sort()])
  }
})

test('a screen that holds itself back is raised with its question', () => {
  mans.detail.openUI()
  // `hero` is a main screen and asks `detail` to close. That one stays open, and its layer lies
  // above that of the main screens.
  keeps = ['detail']
  mans.hero.openUI()
  expect(seen()).toBe('hero detail')
})

test('a tap beside a screen closes only the topmost one, and none that has to be answered', () => {
  mans.buy.openUI()
  mans.tip.openUI()
  tapAt(300, 600)
  expect(seen()).toBe('buy tip')
  tapAt(10, 10)
  expect(seen()).toBe('buy')
  // The frame of `tip` may still be fading, but `clearPlace` has switched off its mouse, so this
  // tap reaches the cover of `buy`, which swallows it.
  tapAt(10, 10)
  expect([seen(), news]).toEqual(['buy', ['+buy', '+tip', '-tip']])
})

test.each(['tip', 'detail', 'hero'] as const)(
  '%s shows from its beginning when it opens, and stays where it is when it is only raised',
  name => {
    const man = mans[name]
    man.openUI()
    const panel = man.uiView.addChild(new Panel()).apply({ vScrollBarSkin: '-', width: 100, height: 100 })
    panel.addChild(new Sprite().size(100, 400))
    // Content of 400 in a panel of 100 leaves 300 to scroll, so 50 is within range.
    panel.scroller.value = 50
    // `show` rewinds a view only if its screen isn't open yet, so this opening must leave the
    // scroll value alone.
    man.openUI()
    expect(panel.scroller.value).toBe(50)
    man.closeUI()
    man.openUI()
    expect(panel.scroller.value).toBe(0)
  },
)

test('a screen in a box of another one goes with the box, once', () => {
  const host = stage.addChild(new Sprite()),
    battle = new Man('battle')
  // The last argument is the box. A screen in a box has no frame in `Screens`, so `closeOthers`
  // passes it by when `hero` opens.
  battle.setLayer(0, 0, 0, 0, host)
  battle.openUI()
  mans.hero.openUI()
  expect([battle.isOpen, battle.uiView.parent]).toEqual([true, host])
  host.removeSelf()
  // Puts the empty box back and takes it off again: a second "-battle" in `news` would show that
  // the closed screen still listened.
  stage.addChild(host).removeSelf()
  expect([battle.isOpen, news]).toEqual([false, ['+battle', '+hero', '-battle']])
})

test('an open screen that is opened again goes where it is told by now, without leaving the stage', () => {
  const host = stage.addChild(new Sprite()),
    battle = new Man('battle'),
    gone: unknown[] = []
  const place = (...layer: Layer) => {
    battle.setLayer(...layer)
    battle.openUI()
  }
  mans.city.openUI()
  place(0, 0, 0, 0, host)
  // Moving from one parent to another must not fire this, since leaving the stage is what closes a
  // hosted screen.
  battle.uiView.on('undisplay', null, () => gone.push('undisplay'))
  place(1, 1, 1, 1)
  // Measured at once and again 50 ms later: an open screen that is moved must not grow anew, which
  // would shift its corner.
  const { x, y } = battle.uiView.localToStage(0, 0)
  stage.step(50)
  expect(battle.uiView.localToStage(0, 0)).toEqual({ x, y })
  place(0, 0, 0, 0, host)
  mans.hero.openUI()
  expect([battle.isOpen, gone, Screens.open.includes(battle)]).toEqual([true, [], false])
  // The same layer twice, first without a cover and then with one. `raise` builds a new frame each
  // time, so the tap at (5, 5) finds the new cover and closes the screen.
  place(1, 1, 0)
  place(1, 1, 1)
  stage.input.press(5, 5)
  stage.input.release(5, 5)
  expect(battle.isOpen).toBe(false)
})

test('commands come when the state has changed, and again when an open screen is opened', () => {
  const told: unknown[] = []
  // Reads `isOpen` at the moment of the command, which proves that the state has changed before
  // anyone is told.
  const hear = ({ uiName }: { uiName: string }, name: string) => told.push([name, uiName, mans.bag.isOpen])
  LogicModule.regCmd(GameCmd.OPEN_UI, told, hear)
  LogicModule.regCmd(GameCmd.CLOSE_UI, told, hear)
  mans.bag.openUI()
  mans.bag.openUI()
  mans.bag.closeUI()
  mans.bag.closeUI()
  expect(told).toEqual([
    ['openUI', 'bag', true],
    ['openUI', 'bag', true],
    ['closeUI', 'bag', false],
  ])
})

test('what an answer has opened takes no taps for a moment, also when the next answer opens it once more', () => {
  clock.step(600)
  // The second opening makes a new frame but doesn't call `appear`, so the blindness has to be
  // carried over by `stage.input.replace`.
  for (const _ of [1, 2]) mans.tip.openUI()
  expect(stage.input.isBlind(300, 600)).toBe(true)
  clock.step(250)
  expect(stage.input.isBlind(300, 600)).toBe(false)
})

test('what a closing screen uncovers takes no taps for a moment, unless the player has closed it', () => {
  const blind = () => stage.input.isBlind(300, 600)
  mans.city.openUI()
  mans.buy.openUI()
  // Lets the blindness from opening pass, so that what is measured next comes from the closing
  // alone.
  clock.step(1000)
  mans.buy.closeUI()
  expect(blind()).toBe(true)
  clock.step(250)
  expect(blind()).toBe(false)
  mans.tip.openUI()
  clock.step(1000)
  // This tap on the cover is the player's own, so `uncover` marks nothing and the city takes taps
  // at once.
  tapAt(5, 5)
  expect([mans.tip.isOpen, blind()]).toEqual([false, false])
})

test('a popup keeps what was chosen there when the lost connection drops it', () => {
  const popup = new (class extends PopupMan<never> {
    protected override taps = () => ({})
    protected override afterOpen() {
      this.sendMsg(MailMsg.MAIL_LIST_REQ)
    }
  })('popup' as never)
  LogicModule.connection = { sendMsg: () => false, isUnderWay: () => false, isBehind: true }
  popup.openUI()
  // What the popup sent while opening was no choice of the player, so it doesn't hold the popup
  // back; the message sent after the next opening does.
  popup.closeUI()
  expect(popup.isOpen).toBe(false)
  popup.openUI()
  popup.sendMsg(MailMsg.MAIL_LIST_REQ)
  popup.closeUI()
  expect(popup.isOpen).toBe(true)
  // `closeOthers` sets `droppedAt` to -Infinity before it asks, so going on to another main screen
  // closes the popup after all.
  mans.hero.openUI()
  expect(popup.isOpen).toBe(false)
  LogicModule.connection = undefined
})

test('clicks inside reach the manager with the button as their target', () => {
  const clicks: unknown[] = [],
    button = new Sprite().apply({ x: 10, y: 10, width: 50, height: 50, mouseEnabled: true })
  Object.assign(mans.tip, { onClick: ({ target }: TapEvent) => clicks.push(target) })
  mans.tip.openUI()
  // Fills the button but isn't enabled for the mouse, so the button itself must be the target.
  button.addChild(new Sprite().apply({ width: 50, height: 50 }))
  const { x, y } = mans.tip.uiView.addChild(button).localToStage(5, 5)
  stage.input.press(x, y)
  stage.input.release(x, y)
  expect(clicks).toEqual([button])
})

test('what answers a tap is heard, once, though its screen closes at that; a ground is not', () => {
  const sounds = vi.spyOn(SoundMan, 'playSound').mockReturnValue(),
    { tip } = mans,
    place = (x: number) => tip.uiView.addChild(new Sprite().apply({ x, width: 50, height: 50, mouseEnabled: true }))
  tip.openUI()
  const ground = place(100),
    closes = place(200).on('click', tip, tip.closeUI),
    { y } = ground.localToStage(0, 5),
    heardAt = (node: Sprite) => {
      sounds.mockClear()
      tapAt(node.localToStage(5, 0).x, y)
      return sounds.mock.calls.length
    }
  // The order matters: the ground is tapped while `tip` is open, and the second tap closes it.
  expect([heardAt(ground), heardAt(closes), tip.isOpen]).toEqual([0, 1, false])
})

test('what a page covers wholly is hidden, as long as it does, and stays on the stage', () => {
  const solid = vi.spyOn(Image.prototype, 'isSolid', 'get').mockReturnValue(false),
    ground = new Image().apply({ width: 750, height: 1334 }),
    inBox = new Man('inBox'),
    gone = vi.fn()
  for (const name of ['hero', 'bottomBar', 'tip', 'detail'] as const) mans[name].openUI()
  // Index 0, because `coversDisplay` follows first children only. The offsets centre the picture:
  // (400 - 750) / 2 = -175 and (400 - 1334) / 2 = -467.
  mans.detail.uiView.addChildAt(ground, 0).pos(-175, -467)
  inBox.setLayer(0, 0, 0, 0, mans.hero.uiView.addChild(new Sprite()))
  inBox.openUI()
  mans.hero.uiView.on('undisplay', null, gone)
  const { tower } = mans,
    after = (change: () => unknown) => {
      change()
      stage.step(16)
      return [seen(), inBox.uiView.isShown]
    }
  // The cases build on each other. Shaken by 10 px, the ground leaves gaps of at most 10, within
  // `SHAKE`; at x 200 its left edge is at 375, far beyond 40. On a stage 1624 high its 1334 are
  // too short.
  const all = 'hero detail bottomBar',
    cases: [what: string, change: () => unknown, seen: string][] = [
      ['its picture is still to come', () => {}, all],
      ['it is there', () => solid.mockReturnValue(true), 'detail bottomBar'],
      ['it shakes', () => ground.pos(-165, -477), 'detail bottomBar'],
      ['it slides in from the side', () => ground.pos(200, -467), all],
      ['it fades in', () => ground.pos(-175, -467).apply({ alpha: 0.5 }), all],
      ['the phone is longer', () => stage.size(750, 1624) && ground.apply({ alpha: 1 }), all],
      ['and shorter again', () => stage.size(750, 1334), 'detail bottomBar'],
      ['a page lies over it that one sees through', () => tower.openUI(), 'detail tower'],
      ['that one takes the ground', () => tower.uiView.addChildAt(ground, 0), 'tower'],
      ['it closes', () => tower.closeUI(), all],
    ]
  for (const [what, change, expected] of cases) expect([what, ...after(change)]).toEqual([what, expected, expected === all])
  expect([gone.mock.calls, inBox.isOpen]).toEqual([[], true])
  solid.mockRestore()
})

test('the display waits for the pictures of a page, but not for long', () => {
  vi.stubGlobal('fetch', () => new Promise(() => {}))
  loader.load('late.png')
  mans.hero.openUI()
  stage.step(16)
  expect(stage.awaited).toBe(1)
  // 16 + 800 ms is past `PATIENCE`, so the page stops waiting although the picture hasn't come.
  stage.step(800)
  expect(stage.awaited).toBe(0)
  loader.cancel('late.png')
  mans.bag.openUI()
  stage.step(16)
  expect(stage.awaited).toBe(0)
})

test('only the topmost cover darkens what lies behind', () => {
  const { tip, buy, msgBox } = mans,
    dark = () => {
      // Longer than `FADE_MS`, so each alpha has reached its end.
      stage.step(200)
      return [tip, buy, msgBox].map(({ uiView, isOpen }) => (isOpen ? uiView.parent!.parent!.children[0].alpha : undefined))
    }
  tip.openUI()
  buy.openUI()
  expect(dark()).toEqual([0, 1, undefined])
  msgBox.openUI()
  // Brings `tip` above `buy`, yet `msgBox` stands in a higher layer and keeps the dark. Once that
  // closes, `tip` gets it.
  tip.openUI()
  expect(dark()).toEqual([0, 0, 1])
  msgBox.closeUI()
  expect(dark()).toEqual([1, 0, undefined])
  tip.closeUI()
  expect(dark()).toEqual([undefined, 1, undefined])
})
