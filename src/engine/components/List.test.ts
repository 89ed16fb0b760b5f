/*
 * Drives lists and panels by the calls and gestures that screens use, and compares places, scroll
 * values and a log of what the cells were told. Test cells write to that shared log when they are
 * filled, clicked or leave the stage. Reading it through `told` empties it, so an expectation
 * covers what has happened since the last reading. The stage is shared as well and is emptied
 * after each test.
 */
import { afterEach, beforeEach, expect, test } from 'vitest'
import { box, build, image, type LayoutNode, type List, list, type Panel, panel, registerClass, Sprite, stage, type TapEvent } from '..'
import { tapAt } from '../../workbench/hand'

/** Everything that was told to the cells: the element's text for each filling, "gone" when one left the stage. */
let news: string[] = []

class Cell extends Sprite {
  private element: unknown
  get dataSource(): unknown {
    return this.element
  }
  set dataSource(value: unknown) {
    this.element = value
    news.push(String(value))
    // This runs at every filling of a reused cell, yet the tests expect one "gone" or "click" per
    // event. They rely on `on` not adding the same method of the same caller twice.
    this.on('undisplay', this, this.gone).on('click', this, this.clicked)
  }
  private gone() {
    news.push('gone')
  }
  private clicked() {
    news.push(`click ${this.element}`)
  }
}
registerClass('test/Cell', Cell)

beforeEach(() => void (news = []))
afterEach(() => {
  for (const child of stage.children.slice()) child.dispose()
})

const cell = box({ runtime: 'test/Cell', width: 100, height: 100 })
/** A list on the stage; its cells are 100 x 100. */
function make<T = number>(props: Parameters<typeof list>[0], template: LayoutNode = cell): List<T> {
  return stage.addChild(build(list(props, template)) as List<T>)
}
const upTo = (count: number) => Array.from({ length: count }, (_, i) => i)
const places = (l: List) => l.children.map(c => [c.x, c.y])
const shown = (l: List) => l.children.map(c => (c as Cell).dataSource)
const told = () => news.splice(0)
/**
 * The finger rests for 100 ms before it lifts, so the expected values are the plain distance: 100
 * px to the left give a scroll value of 100.
 */
function drag(x: number, y: number, toX: number, toY: number) {
  stage.input.press(x, y)
  for (let i = 1; i <= 4; i++) {
    stage.step(16)
    stage.input.move(x + ((toX - x) * i) / 4, y + ((toY - y) * i) / 4)
  }
  stage.step(100)
  stage.input.release(toX, toY)
}

// Width 250 holds floor(250 / 100) = 2 cells, so the third starts a new row. With gaps, (210 + 10)
// / 110 gives 2 again, and the height is 2 * 105 - 5 = 205, without a gap after the last row. A
// gap of -40 leaves 60 from cell to cell, and the width is 3 * 60 + 40 = 220. A scrolling list
// without a size is as large as its repeats, even with one element in it.
test('where the cells stand', () => {
  const cases: [string, Parameters<typeof list>[0], number, number[][], number[]][] = [
    [
      'as many across as the width holds',
      { width: 250 },
      3,
      [
        [0, 0],
        [100, 0],
        [0, 100],
      ],
      [250, 200],
    ],
    [
      'gaps count between cells only',
      { width: 210, spaceX: 10, spaceY: 5 },
      3,
      [
        [0, 0],
        [110, 0],
        [0, 105],
      ],
      [210, 205],
    ],
    [
      'overlapping',
      { repeatX: 3, spaceX: -40 },
      3,
      [
        [0, 0],
        [60, 0],
        [120, 0],
      ],
      [220, 100],
    ],
    [
      'one row',
      { repeatY: 1, spaceX: 10 },
      3,
      [
        [0, 0],
        [110, 0],
        [220, 0],
      ],
      [320, 100],
    ],
    [
      'sideways lists fill from top to bottom',
      { hScrollBarSkin: ' ', width: 200, height: 200 },
      3,
      [
        [0, 0],
        [0, 100],
        [100, 0],
      ],
      [200, 200],
    ],
    ['a scrolling list without a size', { vScrollBarSkin: ' ', repeatX: 2, repeatY: 2 }, 1, [[0, 0]], [200, 200]],
    ['no data', { width: 250 }, 0, [], [250, 0]],
  ]
  for (const [what, props, count, expected, size] of cases) {
    const l = make(props)
    l.array = upTo(count)
    expect([what, places(l), [l.width, l.height]]).toEqual([what, expected, size])
  }
  // The pivot is added to the place, so the upper left corners still stand at 0 and 100.
  const anchored = make({ repeatX: 2 }, image({ width: 100, height: 100, anchorX: 0.5, anchorY: 0.5 }))
  expect(places(anchored)).toEqual([
    [50, 50],
    [150, 50],
  ])
})

test('without data a bare template shows as often as wanted, a cell with a class not at all', () => {
  const pips = make({ repeatX: 6 }, image({ width: 20, height: 20 }))
  expect([pips.array, pips.children.length]).toEqual([null, 6])
  pips.repeatX = 0
  expect(pips.children).toHaveLength(0)
  const stars = make({ width: 60 }, image({ width: 20.2, height: 20 }))
  expect(stars.children).toHaveLength(2)
  // Five cells fit exactly here; the 0.001 that `room` adds keeps a rounding error in this
  // division from losing the fifth.
  stars.width = 5 * 20.2
  expect(stars.children).toHaveLength(5)
  stars.array = []
  expect(stars.children).toHaveLength(0)
  stars.array = null
  expect(stars.children).toHaveLength(5)
  expect(make({ repeatX: 6 }).children).toHaveLength(0)
})

test('everything is right in the call that gives the data, also off the stage', () => {
  const l = build(list({ width: 100, height: 500, vScrollBarSkin: ' ' }, cell)) as List
  // There is nothing to scroll before the data come, and this early call must not disturb the
  // later ones.
  l.scrollTo(3)
  l.array = upTo(100)
  l.scrollTo(40)
  expect(l.getCell<Cell>(40)?.dataSource).toBe(40)
  expect(l.getCell(40)?.localToStage(0, 0)).toEqual({ x: 0, y: 0 })
  // Rows 40 to 44 fill the 500 px. Row 45 isn't asked about, because a list may keep one line more
  // than it needs.
  expect([l.getCell(39), l.getCell(46)]).toEqual([null, null])
  l.scrollTo(99)
  // Row 99 starts at 9900, but the scroller stops at 100 * 100 - 500 = 9500.
  expect([l.scroller.value, l.scroller.atEnd]).toEqual([9500, true])
  l.array = upTo(10)
  expect([l.scroller.value, l.getCell<Cell>(9)?.dataSource]).toEqual([500, 9])
  l.tweenTo(2)
  stage.step(1000)
  expect(l.scroller.value).toBe(200)
})

test('500 rows have a screenful of cells, which are filled only for new rows and keep their order', () => {
  const l = make({ width: 100, height: 1000, vScrollBarSkin: ' ' })
  l.array = upTo(500)
  expect(told()).toEqual(upTo(10).map(String))
  const seen = new Set(l.children)
  for (let y = 1; y <= 3000; y += 7) {
    l.scroller.value = y
    for (const c of l.children) seen.add(c)
    const first = Math.floor(y / 100),
      last = Math.floor((y + 999) / 100)
    expect(shown(l)).toEqual(upTo(500).slice(shown(l)[0] as number, (shown(l).at(-1) as number) + 1))
    expect([l.getCell(first), l.getCell(last)]).not.toContain(null)
    // The rows in sight number `last - first + 1`; the one more is the line that `inSight` lets
    // stay.
    expect(l.children.length).toBeLessThanOrEqual(last - first + 2)
  }
  // A window of 1000 px touches at most 11 rows of 100, and cells that leave at the top serve
  // again at the bottom.
  expect(seen.size).toBe(11)
  // The last step is y 2997, whose lower edge lies in row 39. Rows 10 to 39 were thus filled once
  // each, and rows still in sight were not filled again.
  expect(told()).toEqual(upTo(40).slice(10).map(String))
  l.scroller.value = 0
  expect(shown(l).slice(0, 10)).toEqual(upTo(10))
})

test('a list that goes on below says so, before its cells', () => {
  const l = make({ width: 100, height: 300, vScrollBarSkin: ' ' })
  const front = () => {
    // The last child of the view is drawn on top; if it is visible and belongs to no cell, it is
    // the sign.
    const top = l.view.children.at(-1)!
    return top.visible && !l.children.some(c => c.view === top)
  }
  const told = [3, 9, 2, 9].map(count => {
    l.array = upTo(count)
    return front()
  })
  l.scroller.value = 250
  told.push(front())
  l.scrollTo(8)
  expect([...told, front()]).toEqual([false, true, false, true, true, false])
  // One other child lies behind the cells, so cell i is child i + 1 of the view, also after cells
  // have been reused.
  expect(l.children.map(c => l.view.children.indexOf(c.view))).toEqual(l.children.map((_, i) => i + 1))
})

test('new data reuse the cells, the same data fill them again; nothing else moves', () => {
  const l = make({ width: 100, height: 300, vScrollBarSkin: ' ' }),
    data = upTo(9)
  l.array = data
  l.scroller.value = 200
  const cells = l.children.slice()
  told()
  l.array = data
  expect(told()).toEqual(['2', '3', '4'])
  // The list holds the array itself, so a change inside it shows after `refresh`. Row 8 is out of
  // sight and therefore tells nothing.
  data[3] = 33
  l.refresh(3)
  l.refresh(8)
  expect(told()).toEqual(['33'])
  l.refresh()
  expect([told(), l.scroller.value, l.children]).toEqual([['2', '33', '4'], 200, cells])
  // Two of the three cells serve the new elements without leaving the stage, hence a single
  // "gone". An undefined element is handed over like any other.
  l.array = [0, undefined] as never
  expect([told(), l.scroller.value]).toEqual([['0', 'undefined', 'gone'], 0])
  l.array = []
  expect([told(), l.children.length]).toEqual([['gone', 'gone'], 0])
  l.array = [7]
  tapAt(50, 50)
  expect(told()).toEqual(['7', 'click 7'])
})

test('rows that have moved up take no tap for a moment, though all come anew; those above them do', () => {
  const rows = (...ids: string[]) => ids.map(_idHex => ({ _idHex })),
    l = make<{ _idHex: string }>({ width: 100, height: 300 })
  l.array = rows('a', 'b', 'c')
  stage.step(1000)
  // The objects are new, but equal `_idHex` values make them the same element. Index 1 is the
  // first that differs, "c" where "b" was, so blindness starts with the second row.
  l.array = rows('a', 'c')
  expect([50, 150].map(y => stage.input.isBlind(50, y))).toEqual([false, true])
})

test('a selection by tap or code', () => {
  const mark = image({ name: 'selectBox', width: 100, height: 100 })
  const l = make({ repeatX: 3, selectedIndex: 0 }, box({ runtime: 'test/Cell', width: 100, height: 100 }, [mark]))
  const marked = () => l.children.map(c => c.getChildByName('selectBox')!.visible)
  const calls: unknown[] = []
  l.array = [5, 6, 7]
  expect([l.selectedItem, marked()]).toEqual([5, [true, false, false]])
  l.selectHandler = index => calls.push(index)
  l.clickHandler = (element, index) => calls.push(`tap ${index} of ${l.selectedItem}: ${element}`)
  // The steps run in order on one list. In the last, index 1 no longer exists in an array of one,
  // and the `array` setter resets it without calling `selectHandler`.
  const steps: [string, () => void, unknown[], number][] = [
    ['the same index does nothing', () => (l.selectedIndex = 0), [], 0],
    ['a tap selects before it is told', () => tapAt(150, 50), [1, 'tap 1 of 6: 6'], 1],
    ['a tap on the selected cell is only told', () => tapAt(150, 50), ['tap 1 of 6: 6'], 1],
    ['none, then the same again', () => [-1, 1].map(i => (l.selectedIndex = i)), [-1, 1], 1],
    ['other data keep an index that exists', () => (l.array = [8, 9]), [], 1],
    ['one that is gone is dropped in silence', () => (l.array = [8]), [], -1],
  ]
  for (const [what, step, expected, index] of steps) {
    step()
    expect([what, calls.splice(0), l.selectedIndex, marked()]).toEqual([what, expected, index, marked().map((_, i) => i === index)])
  }
})

test('cells take taps only where somebody waits for them', () => {
  const l = make({ width: 200 }, box({ width: 100, height: 100 }, [image({ name: 'selectBox' })])),
    taps: number[] = []
  l.array = [0, 1]
  // Nobody uses a selection in this list, so `mark` leaves the box visible as the layout made it.
  expect([stage.input.find(50, 50), l.children[0].getChildByName('selectBox')!.visible]).toEqual([stage, true])
  l.clickHandler = (_, index) => taps.push(index)
  tapAt(150, 50)
  expect(taps).toEqual([1])
  l.children[0].on('click', null, (event: TapEvent) => event.stop())
  tapAt(50, 50)
  expect(taps).toEqual([1])
})

test('a sideways list in the rows of a list in a panel: the gesture decides who moves', () => {
  const row = box({ width: 300, height: 100 }, [list({ name: 'inner', width: 300, height: 100, hScrollBarSkin: ' ' }, cell)])
  const page = stage.addChild(
    build(panel({ width: 300, height: 400, vScrollBarSkin: ' ' }, [list({ y: 300, width: 300, height: 200, vScrollBarSkin: ' ' }, row)])),
  ) as Panel
  const outer = page.children[0] as List
  outer.array = upTo(9)
  const inner = () => outer.children.map(c => c.children[0] as List)
  for (const l of inner()) l.array = upTo(9)
  // The content is 300 + 200 = 500 long, so 100 is the page's end and the outer list now lies
  // between y 200 and 400 on the stage.
  page.scroller.value = 100
  const values = () => [page, outer, inner()[0]].map(p => Math.round(p.scroller.value))
  drag(200, 250, 100, 250)
  expect(values()).toEqual([100, 0, 100])
  drag(200, 390, 200, 310)
  expect(values()).toEqual([100, 80, 100])
  // one that has nothing to scroll leaves the gesture to the next one out
  outer.array = [0]
  // A single row of 100 fits into 200, so the page takes the 80 px and goes from 100 to 20.
  drag(200, 250, 200, 330)
  expect(values()).toEqual([20, 0, 100])
  outer.array = upTo(9)
  // nobody was clicked on the way
  expect(told().filter(t => t.startsWith('click'))).toEqual([])
  outer.scrollTo(5)
  // Cells are rewound when they get another row, or row 5 would open where row 0 had been scrolled
  // to.
  expect(inner().map(l => l.scroller.value)).toEqual([0, 0])
})

test('a panel measures what it holds and clips only when that is too long', () => {
  const page = build(
    panel({ width: 100, height: 100, vScrollBarSkin: ' ' }, [box({ name: 'a', width: 10, height: 80 }), box({ y: 80, height: 40 })]),
  ) as Panel
  const box1 = page.getChildByName('a')!
  // The second box ends at 80 + 40 = 120, which is 20 more than the panel's height.
  expect([page.scroller.max, page.clip]).toEqual([20, true])
  page.scroller.value = 20
  expect(box1.toParent(0, 0)).toEqual({ x: 0, y: -20 })
  box1.height = 200
  expect(page.scroller.max).toBe(100)
  box1.visible = false
  page.refresh()
  // The hidden box no longer counts, so 120 is the length again. Its own `y` stays 0, because
  // scrolling isn't written into the children's places.
  expect([page.scroller.max, box1.y]).toEqual([20, 0])
  page.height = 200
  expect([page.scroller.value, page.clip]).toEqual([0, false])
})
