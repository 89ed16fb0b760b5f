/*
 * Checks the scripts of this folder on the engine's real stage: layouts are built by runtime path,
 * taps come from a simulated hand, and time passes when a test steps the stage. Pictures and
 * network are replaced, so sizes come from a small atlas and nothing is loaded. The stage, its
 * clock and the loader are shared by all tests, which is why the hook after each test has to empty
 * and reset them. Many tests run a table of cases and put the case's name into the comparison, so
 * a failure tells which one broke.
 */
import { TextureSource } from 'pixi.js'
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import {
  type Button,
  box,
  build,
  button,
  clock,
  image,
  type LayoutNode,
  type List,
  list,
  loader,
  registerClass,
  type Sprite,
  script,
  stage,
  tab,
} from '../engine'
import { SoundMan } from '../frame/SoundMan'
import * as runtimes from '../runtimes'
import type { BgScaleImage } from './BgScaleImage'
import type { CheckList } from './CheckList'
import type { CheckTab } from './CheckTab'
import type { CustomProgBar } from './CustomProgBar'
import type { EffectShowList } from './EffectShowList'
import { tapAt } from '../workbench/hand'

// Layouts name their classes by path, so these must be registered before the first build.
for (const [path, type] of Object.entries(runtimes)) registerClass(path, type)

beforeEach(() => {
  // Gives the natural sizes that a picture has before it is decoded; the background test depends
  // on 750 by 1625.
  loader.atlas = { atlases: {}, pictures: { 'bar.png': { size: [100, 10] }, 'bg.png': { size: [750, 1625] } } }
  loader.decode = async () => new TextureSource({ width: 100, height: 10 })
  vi.stubGlobal('fetch', async () => new Response(''))
})
afterEach(() => {
  // Works on a copy, because disposing a child takes it out of the list being walked.
  for (const child of stage.children.slice()) child.dispose()
  stage.fitWindow(750, 1334)
  // A minute of stage time lets tweens and timers that a test left behind run out before the next
  // one.
  stage.step(60_000)
})

/**
 * The cast is unchecked: the caller's type has to match the runtime in the node.
 */
const make = <T extends Sprite>(node: LayoutNode) => stage.addChild(build(node) as T)
/**
 * The number in the name is what a tab bar takes as the item's index.
 */
const item = (i: number, props = {}) => button({ name: `item${i}`, width: 100, height: 50, ...props })
const xs = (node: Sprite) => node.children.map(c => c.x)
test('a tab bar selects by tap and by code, and asks only the player', () => {
  // Places follow the order of listing, indices follow the names. The plain image is no item and
  // takes no room, so item2 stands at 100 + 10 = 110 and item1 at 220.
  const bar = make<CheckTab>(tab({ runtime: 'uiScript/CheckTab', selectedIndex: 1, space: 10 }, [item(0), image({}), item(2), item(1)]))
  const calls: unknown[] = []
  // item1 is listed last
  expect(xs(bar)).toEqual([0, 0, 110, 220])
  bar.selectHandler = i => calls.push(i)
  bar.checkHandler = i => {
    calls.push(`may ${i}`)
    return i !== 0
  }
  bar.on('click', null, () => calls.push('click'))
  const selected = () => bar.children.filter(c => (c as Button).selected).map(c => c.name)
  // Each step starts from the selection the one before left, so their order matters. A tap on the
  // selected item or a refused one still clicks, and a change is reported before the click.
  const steps: [string, () => unknown, unknown[], string[]][] = [
    ['as the layout says', () => {}, [], ['item1']],
    ['the selected one again', () => tapAt(250, 10), ['click'], ['item1']],
    ['refused', () => tapAt(50, 10), ['may 0', 'click'], ['item1']],
    ['allowed', () => tapAt(150, 10), ['may 2', 2, 'click'], ['item2']],
    ['code is not asked', () => (bar.selectedIndex = 0), [0], ['item0']],
    ['the same by code', () => (bar.selectedIndex = 0), [], ['item0']],
    ['as if anew', () => bar.turnTo(0), [0], ['item0']],
  ]
  for (const [what, step, expected, names] of steps) {
    step()
    // splice empties the log, so a step is compared with its own calls alone.
    expect([what, calls.splice(0), selected()]).toEqual([what, expected, names])
  }
})

test('how the items of a tab bar are lined up', () => {
  // The second item is anchored at its middle, so its x is 100 + 50 = 150 in a row. Downwards its
  // y is 50 - 10 + 25 = 65.
  const items = [item(0), item(1, { anchorX: 0.5, anchorY: 0.5 })]
  // Items with a place of their own keep it, and in a ManTab the space of 5 changes nothing
  // either.
  const byHand = [item(0, { x: 7 }), item(1, { x: 300 })]
  const cases: [string, LayoutNode, number[][]][] = [
    [
      'side by side',
      tab({}, items),
      [
        [0, 0],
        [150, 0],
      ],
    ],
    [
      'down',
      tab({ direction: 'vertical', space: -10 }, items),
      [
        [0, 0],
        [0, 65],
      ],
    ],
    [
      'placed by hand',
      tab({}, byHand),
      [
        [7, 0],
        [300, 0],
      ],
    ],
    [
      'by hand in a hub',
      tab({ runtime: 'uiScript/ManTab', space: 5 }, byHand),
      [
        [7, 0],
        [300, 0],
      ],
    ],
  ]
  for (const [what, node, places] of cases) expect([what, build(node).children.map(c => [c.x, c.y])]).toEqual([what, places])
})

test('few cells stand in the middle or on the right, many as usual', () => {
  const props = { width: 500, height: 100, hScrollBarSkin: ' ' },
    cell = box({ width: 100, height: 100 })
  // Two cells leave 500 - 200 = 300 px: half goes before them in a CenterList, all of it in a
  // RightList. Six cells are wider than the list, so the indent stops at 0, and only the five in
  // sight exist as children.
  const cases: [string, number, number[]][] = [
    ['CenterList', 2, [150, 250]],
    ['RightList', 2, [300, 400]],
    ['CenterList', 6, [0, 100, 200, 300, 400]],
    ['RightList', 6, [0, 100, 200, 300, 400]],
  ]
  for (const [name, count, expected] of cases) {
    const row = make<CheckList<number>>(list({ runtime: `uiScript/${name}`, ...props }, cell))
    row.array = Array(count).fill(0)
    expect([name, xs(row)]).toEqual([name, expected])
  }
  const asking = make<CheckList<number>>(list({ runtime: 'uiScript/CheckList', selectEnable: true, ...props }, cell))
  asking.array = [0, 1]
  // The handler allows index 1 alone, so the first tap leaves the selection at -1.
  asking.checkHandler = i => i === 1
  tapAt(50, 50)
  expect(asking.selectedIndex).toBe(-1)
  tapAt(150, 50)
  expect(asking.selectedIndex).toBe(1)
})

test('a press shrinks about the centre, changes nothing that is measured, and is always undone', () => {
  // Both boxes have the script, so the test also shows that pressing the outer one leaves the
  // inner one at full size.
  const inner = box({ width: 20, height: 20 }, [script('uiScript/ScaleClick')])
  const b = make(box({ x: 100, y: 100, width: 100, height: 50, anchorX: 1 }, [inner, script('uiScript/ScaleClick')]))
  const measured = () => {
    const from = b.localToStage(0, 0),
      to = b.localToStage(100, 50)
    // Rounding hides tiny errors, and adding 0 turns -0 into 0, which toEqual tells apart.
    return [b.x, b.y, b.width, b.scaleX, from.x, from.y, to.x, to.y].map(n => Number(n.toFixed(6)) + 0)
  }
  const before = measured(),
    clicks: string[] = []
  b.on('click', null, () => clicks.push('click'))
  // Asks the drawn view rather than the sprite, since the shrinking shows there while the measured
  // corners stay.
  const corner = () => b.view.toGlobal({ x: 0, y: 0 })
  // at the very edge, where the shrunken picture no longer is
  stage.input.press(99, 149)
  // Longer than the tween of 80 ms, so the size is final.
  stage.step(100)
  expect([b.zoom, b.children[0].zoom, measured()]).toEqual([0.9, 1, before])
  // At 0.9 a width of 100 loses 5 px on each side and a height of 50 loses 2.5, hence 5 and 102.5.
  expect([corner().x, corner().y]).toEqual([5, 102.5].map(n => expect.closeTo(n)))
  stage.input.release(99, 149)
  stage.step(100)
  expect([b.zoom, clicks, corner().x]).toEqual([1, ['click'], 0])
  b.disabled = true
  stage.input.press(50, 140)
  stage.step(100)
  expect(b.zoom).toBe(1)
  b.disabled = false
  stage.input.press(50, 140)
  // Disposed while pressed and still shrinking; the step after it must pass without an error.
  b.dispose()
  stage.step(100)
})

test('a click sounds by its own name or as usual', () => {
  // Replaced so that nothing plays and the names can be compared.
  const play = vi.spyOn(SoundMan, 'playSound').mockReturnValue()
  make(image({ width: 100, height: 100 }, [script('uiScript/ClickSound')]))
  make(image({ width: 100, height: 100, x: 100 }, [script('uiScript/ClickSound', { soundName: 'se_icon_click.wav' })]))
  tapAt(50, 50)
  tapAt(150, 50)
  expect(play.mock.calls).toEqual([['se_button_click.wav'], ['se_icon_click.wav']])
})

test('how far a bar is filled', async () => {
  const bar = make<CustomProgBar>(image({ runtime: 'uiScript/CustomProgBar', skin: 'bar.png', width: 200 }))
  // Decoding is a promise and doesn't follow the stage's clock, so real time has to pass.
  await new Promise(resolve => setTimeout(resolve, 5))
  // The milestone at 15 has no place and is skipped, so 15 lies halfway between 10 and 20: 50 +
  // 100 × 0.5 = 100 px. Below the first one the bar starts from 0 at 0 px, which puts 5 at 25.
  const milestones = [{ num: 10, x: 50 }, { num: 15 }, { num: 20, x: 150 }, { num: 100, x: 200 }]
  const cases: [number, object[], number][] = [
    [0.5, [], 100],
    [-0.1, [], 0],
    [1.2, [], 200],
    [Number.NaN, [], 0],
    [5, milestones, 25],
    [10, milestones, 50],
    [15, milestones, 100],
    [20, milestones, 150],
    [500, milestones, 200],
  ]
  for (const [value, data, px] of cases) {
    Object.assign(bar, { value, data })
    // The value is read back as it was set, even where the drawing is limited; toEqual takes NaN
    // as equal to NaN.
    expect([value, bar.view.children[0].width, bar.value]).toEqual([value, px, value])
  }
})

test('a list reveals its cells one after another and tells once when all are there', () => {
  const rewards = make<EffectShowList<number>>(list({ runtime: 'uiScript/EffectShowList', repeatX: 5 }, box({ width: 100, height: 100 })))
  // The extra 0.01 ms keeps rounding from leaving a tween just short of its last frame.
  const done = vi.fn(),
    frames = (count: number) => stage.step((count * 1000) / 60 + 0.01)
  const alphas = () => rewards.children.map(c => Math.round(c.alpha * 100) / 100)
  // Must come before the array, because the effect is used up by the next refresh. The first cell
  // runs from frame 5 to 20, the second from 8 to 23, and done follows at 5 + 3 + 15 = 23.
  rewards.showEffect(rewards, done, 15, 3, 5, 'alpha')
  rewards.array = [1, 2]
  frames(5)
  expect(alphas()).toEqual([0, 0])
  frames(15)
  expect([alphas()[0], alphas()[1] < 1, done.mock.calls.length]).toEqual([1, true, 0])
  frames(3)
  expect([alphas(), done.mock.contexts]).toEqual([[1, 1], [rewards]])
  rewards.showEffect(rewards, done, 15, 3, 5, 'scale')
  rewards.array = [1, 2, 3]
  // Cancels the timer as well as the tweens, so the count of calls stays at 1 however long the
  // test waits.
  rewards.hideEffect()
  frames(100)
  expect([rewards.children.map(c => c.zoom), done.mock.calls.length]).toEqual([[1, 1, 1], 1])
  rewards.showEffect(rewards, done, 15, 3, 5, 'scale')
  // With no cells the wait is still 5 + 15 = 20 frames, and done is called.
  rewards.array = []
  frames(20)
  // A later refresh finds no effect waiting, so it neither hides the cells nor calls done again.
  rewards.refresh()
  frames(100)
  expect(done).toHaveBeenCalledTimes(2)
})

test('what moves by itself moves on the stage only', () => {
  const light = make(image({ width: 10, height: 10 }, [script('uiScript/Revolve')]))
  const arrow = make(image({ y: 50 }, [script('uiScript/Movement', { speed: 600, distance: 4 })]))
  // A full bob takes 2 × 600 ms. Starting from a multiple of 1200 makes the phase known, whatever
  // the clock showed before.
  const start = clock.now - (clock.now % 1200)
  // Ends half a bob after such a multiple, where the shift is the whole distance: 50 + 4 = 54.
  stage.step(start + 1200 + 600 - clock.now)
  expect([arrow.y, light.rotation > 0]).toEqual([54, true])
  // Moves the owner in the middle of a bob. When the shift is back at 0, y is 54 + 100 - 4 = 150,
  // so the new place is kept.
  arrow.y += 100
  stage.step(600)
  expect(arrow.y).toBe(150)
  stage.step(300)
  light.removeSelf()
  // Leaving the stage in mid-bob takes the shift back, so y is 150 again and stays there.
  arrow.removeSelf()
  const rest = light.rotation
  stage.step(300)
  expect([arrow.y, light.rotation]).toEqual([150, rest])
})

test('a background covers the stage in any shape, and hides what lies behind once it is there, whatever its file is called', async () => {
  const page = make(
    box({ width: 750, height: 1334, centerX: 0, centerY: 0 }, [
      image({ runtime: 'uiScript/BgScaleImage', skin: 'bg.png', width: 225, height: 488 }),
    ]),
  )
  const bg = page.children[0] as BgScaleImage
  // One shape for each way to cover. A stage of 750 by 1800 needs a scale of 1800 / 1625, about
  // 1.11, which makes the picture about 831 wide; one of 1400 by 1334 is decided by its width.
  for (const [width, height] of [
    [750, 1334],
    [750, 1800],
    [1400, 1334],
  ]) {
    stage.fitWindow(width, height)
    const from = bg.localToStage(0, 0),
      to = bg.localToStage(bg.width, bg.height)
    expect([width, from.x <= 0, from.y <= 0, to.x >= width, to.y >= height]).toEqual([width, true, true, true, true])
    // The picture keeps its own proportions, not the 225 by 488 of the layout.
    expect(bg.width / bg.height).toBeCloseTo(750 / 1625)
  }
  // The size is known from the atlas, but until the picture is decoded nothing behind it may count
  // as hidden.
  expect(bg.isSolid).toBe(false)
  await vi.waitFor(() => expect(bg.isSolid).toBe(true), 10_000)
})

test('what lies over the end of a list shows while that goes on', () => {
  // The arrow must come after the list, because the script searches the siblings before its owner.
  const page = stage.addChild(
      build(
        box({ width: 100, height: 200 }, [
          list({ name: 'list', width: 100, height: 200, vScrollBarSkin: ' ' }, box({ width: 100, height: 90 })),
          image({ name: 'arrow' }, [script('uiScript/MoreAhead')]),
        ]),
      ),
    ),
    rows = page.getChildByName<List>('list')!,
    isSeen = (count: number, value = 0) => {
      rows.array = Array(count).fill({})
      // A step before and after scrolling lets the list take in its new rows and the arrow look
      // again, which it does once a frame.
      stage.step(16)
      rows.scroller.value = value
      stage.step(16)
      return page.getChildByName('arrow')!.visible
    }
  // Two rows take 180 of 200 px and leave nothing to scroll. Five take 450, so the arrow shows
  // until 999, far past the end, brings the list to its last row.
  expect([isSeen(2), isSeen(5), isSeen(5, 999), isSeen(0)]).toEqual([false, true, false, false])
})
