/*
 * Plays fingers against one shared stage and checks what they come to mean: a tap, a scroll, a
 * throw, a drop or nothing. Named nodes write their clicks into the log `seen`, the stage adds its
 * own presses, releases and clicks, and the tests compare that log or the scrollers' values with
 * what they expect. The tests step the clock by hand, since double clicks and blind spots depend
 * on the ms that have passed.
 */
import { afterEach, beforeEach, expect, test } from 'vitest'
import { clock, Scroller, Sprite, stage, type TapEvent } from '.'
import { tapAt } from '../workbench/hand'

let seen: string[]
beforeEach(() => {
  seen = []
  for (const type of ['press', 'release', 'click']) stage.on(type, seen, () => seen.push(`stage ${type}`))
})
afterEach(() => {
  // The stage and its input outlive a test. Children and listeners go here, but the input still
  // remembers its last click, so a test that depends on timing has to tap afresh or step the
  // clock.
  stage.removeChildren()
  stage.offAll()
})

/** A node of 100 x 100 that reports its clicks when it has a name. */
function node(name: string, props: object, ...children: Sprite[]): Sprite {
  const sprite = new Sprite()
  for (const child of children) sprite.addChild(child)
  if (name)
    sprite.on('click', seen, (event: TapEvent) => seen.push(`${name}${event.target === sprite ? '' : ' through ' + event.target.name}`))
  return sprite.apply({ name, width: 100, height: 100, ...props })
}
/** Who has heard a tap. */
function hearers(x: number, y: number) {
  tapAt(x, y)
  // Taking everything out of the log lets the next call report its own tap alone. The filter goes
  // by words, so any entry with "press" or "release" in it is dropped, whoever wrote it.
  return seen.splice(0).filter(s => !/press|release/.test(s))
}

test('who gets a tap', () => {
  const caption = node('', {}),
    inside = node('', { x: 200 }, node('button', {}))
  // behind everything lies a model that takes taps on the whole stage
  const cases: [string, Sprite, string[]][] = [
    ['a button, never its caption', node('button', {}, caption), ['button', 'stage click']],
    ['a neutral picture', node('', {}), ['model', 'stage click']],
    ['a box that holds something tappable', inside.apply({ x: 0, width: 300 }), ['button', 'stage click']],
    ['an empty spot of such a box', node('', {}, node('button', { x: 50 })), ['stage click']],
    ['the same, passing through', node('', { mouseThrough: true }, node('button', { x: 50 }), node('', {})), ['model', 'stage click']],
    ['the same inside a popup that takes taps', node('popup', {}, node('', {}, node('button', { x: 50 }))), ['popup', 'stage click']],
    ['a child outside its parent', node('', { x: 200 }, node('button', { x: -200 })), ['button', 'stage click']],
    ['a node that is off', node('off', { mouseEnabled: false }, node('inner', {})), ['model', 'stage click']],
    ['a disabled button', node('dead', { disabled: true }, node('inner', {})), []],
    ['a grey one', node('grey', { gray: true }), ['grey', 'stage click']],
    ['a hidden one', node('hidden', { visible: false }), ['model', 'stage click']],
  ]
  stage.addChild(node('model', { width: 750, height: 1334 }))
  for (const [what, sprite, expected] of cases) {
    stage.addChild(sprite)
    // The case's name stands on both sides so that a failure tells which case it was.
    expect([what, hearers(10, 10)]).toEqual([what, expected])
    sprite.removeSelf()
  }
})

test('a finger beside a small control means the control, as far as a finger is broad', () => {
  // A small control reaches out by half of what it lacks to 88 px, on each axis by itself. At 40
  // px that is 24: minus starts at x 200, so 178 (22 away) still means it and 174 (26 away)
  // doesn't. The broad one is 200 wide and gains nothing sideways, but its height of 60 gives it
  // 14 px above and below.
  const control = (name: string, props: object) => node(name, { width: 40, height: 40, isControl: true, ...props }),
    // both stand on a row that takes taps itself, and over their right part lies a popup
    minus = control('minus', { x: 200, y: 30 }),
    plus = control('plus', { x: 260, y: 30 }),
    broad = control('broad', { x: 400, y: 30, width: 200, height: 60 }),
    row = node('row', { width: 750 }, minus, plus, broad),
    popup = stage.addChild(node('popup', { x: 0, y: 200, width: 750, height: 300 }))
  stage.addChildAt(row, 0)
  popup.addChild(control('dead', { x: 100, disabled: true }))
  const cases: [string, number, number, string][] = [
    ['on it', 210, 40, 'minus'],
    ['beside it', 178, 40, 'minus'],
    ['above it', 215, 8, 'minus'],
    ['farther away', 174, 40, 'row'],
    ['between two, nearer to one', 247, 40, 'minus'],
    ['between two, nearer to the other', 253, 40, 'plus'],
    ['beside a broad one', 395, 50, 'row'],
    ['above a broad one', 500, 20, 'broad'],
    ['beside one that is dead', 145, 210, 'popup'],
  ]
  for (const [what, x, y, expected] of cases) expect([what, hearers(x, y)[0].split(' ')[0]]).toEqual([what, expected])
  // what lies over a control keeps the finger from it
  popup.pos(0, 72)
  // Minus ends at y 70, so a finger at 74 would be within its reach. The search runs from front to
  // back, though, and ends at the popup, which now starts at 72.
  expect(hearers(220, 74)).toEqual(['popup', 'stage click'])
})

test('events climb to the stage unless stopped, also where nothing is hit', () => {
  const stopper = stage.addChild(node('', {}))
  stopper.on('press', null, (event: TapEvent) => event.stop())
  stopper.addChild(node('inner', { width: 50, height: 50 }))
  stage.input.press(10, 10)
  stage.input.release(10, 10)
  // No "stage press": the press was stopped on its way up. Each event is stopped by itself, so the
  // release and the click still arrive.
  expect(seen.splice(0)).toEqual(['stage release', 'inner', 'stage click'])
  stage.input.press(500, 500)
  stage.input.release(503, 500)
  expect(seen.splice(0)).toEqual(['stage press', 'stage release', 'stage click'])
  const closing = stage.addChild(node('closing', { x: 200 }))
  closing.on('click', null, () => closing.removeSelf())
  expect(hearers(210, 10)).toEqual(['closing', 'stage click'])
})

test('a thumb that taps again at once means what it has just tapped, whatever lies there now', () => {
  const cover = node('cover', { width: 750, height: 1334 }),
    again = () => [stage.input.isBlind(20, 20), stage.input.isBlind(300, 20)],
    cases: [string, (button: Sprite) => unknown, boolean][] = [
      ['it is still there', () => {}, false],
      ['it has closed', button => button.parent!.apply({ mouseEnabled: false }), true],
      ['it has gone for good', button => button.dispose(), true],
      ['a popup has opened over it', () => stage.addChild(cover), true],
      ['it has moved', button => button.pos(200, 0), false],
    ]
  for (const [what, change, isBlind] of cases) {
    const button = node('button', {})
    stage.addChild(node('', { width: 400 }, button))
    button.on('doubleClick', null, () => change(button))
    for (const _ of [1, 2]) tapAt(10, 10)
    // The first point is 14 px from the last tap, where the thumb rule holds. The second is 290 px
    // away, where only shifted nodes count, and there are none.
    expect([what, ...again()]).toEqual([what, isBlind, false])
    clock.step(300)
    expect([what, ...again()]).toEqual([what, false, false])
    stage.removeChildren()
  }
  // a third tap means no more than the second one
  stage.addChild(node('button', {}))
  for (const _ of [1, 2]) tapAt(10, 10)
  stage.addChild(cover)
  expect(again()).toEqual([true, false])
  // an answer came late, and nobody has seen yet what it has opened
  clock.step(500)
  expect(again()).toEqual([false, false])
  // This goes on the list of opened nodes, which counts only within 88 px of the last tap and for
  // 400 ms. That is why the far point stays clear, and why a step of exactly 400 ends it.
  stage.input.surprise(cover)
  // a toast beside it changes nothing
  stage.input.surprise(node('toast', {}))
  expect(again()).toEqual([true, false])
  clock.step(400)
  expect(again()).toEqual([false, false])
  stage.removeChildren()
})

test('a drag over a button scrolls along the gesture and clicks nothing', () => {
  const [inner, outer] = [new Scroller('x'), new Scroller('y')]
  const button = node('button', {}),
    row = node('', { mouseThrough: true }, button),
    page = node('', {}, row)
  row.scroller = inner
  page.scroller = outer
  stage.addChild(page)
  inner.measure(100, 300)
  outer.measure(100, 300)
  // Five moves of 8 px make 40, but the gesture counts as a scroll only beyond 16 px, so the third
  // move is the first to scroll: 3 x 8 = 24.
  const drag = (x: number, y: number, isBlind = false) => {
    stage.input.press(50, 50, isBlind)
    for (let i = 1; i <= 5; i++) {
      clock.step(16)
      stage.input.move(50 + (x * i) / 5, 50 + (y * i) / 5)
    }
    clock.step(200)
    stage.input.release(50 + x, 50 + y)
    return [inner.value, outer.value].map(Math.round)
  }
  let letGo = 0
  button.on('letGo', null, () => letGo++)
  expect(drag(0, -40)).toEqual([0, 24])
  expect(drag(-40, 0)).toEqual([24, 24])
  inner.measure(100, 100)
  // With nothing to scroll along x, no scroller is chosen. The finger has still moved too far for
  // a click, and the button is let go at the release instead of at the start of a scroll.
  expect(drag(-40, 0)).toEqual([0, 24])
  expect([letGo, seen.includes('button')]).toEqual([3, false])
  // a finger that can't have seen what lies there scrolls too, and does nothing else
  seen = []
  // A blind press has no target, so not even the stage hears of it, and the count of `letGo` stays
  // at 3.
  expect([...drag(0, -40, true), ...drag(0, 0, true), letGo, ...seen]).toEqual([0, 48, 0, 48, 3])
  // A blind finger takes hold of a scroller only once it scrolls, so one that lies still leaves
  // the tween running to its end.
  outer.tweenTo(100)
  drag(0, 0, true)
  clock.step(100)
  expect(outer.value).toBe(100)
})

test('a tap that begins on a button at rest is none, though that has woken by its end', () => {
  const button = stage.addChild(node('button', { disabled: true }))
  stage.input.press(10, 10)
  button.disabled = false
  stage.input.release(10, 10)
  // `seen` is the very array that `hearers` empties, so a click left by the first tap would turn
  // up in the second half.
  expect([seen, hearers(10, 10)]).toEqual([[], ['button', 'stage click']])
})

test('a throw goes as far however often the screen reports the finger', () => {
  const thrown = [1, 4].map(reports => {
    const scroller = new Scroller('y')
    scroller.measure(100, 9000)
    scroller.grab()
    for (let frame = 0; frame < 6; frame++) {
      clock.step(16)
      // Both runs drag 32 px per frame, as one report or as four of 8 px at the same instant. That
      // makes 192 px in all; what lies beyond comes from the throw.
      for (let i = 0; i < reports; i++) scroller.drag(-32 / reports)
    }
    scroller.release()
    clock.step(2000)
    return scroller.value
  })
  expect(thrown[0]).toBeGreaterThan(500)
  expect(Math.abs(thrown[1] - thrown[0])).toBeLessThan(100)
})

test('a drop reaches the node under the finger first, then the carrier; no click follows', () => {
  const slot = stage.addChild(node('', { x: 300, name: 'slot' })),
    icon = stage.addChild(node('icon', { x: 0 }))
  slot.on('release', null, () => seen.push('slot release'))
  icon.on('press', null, () => stage.input.drag(icon, taker => seen.push(`dropped on ${taker?.name}`)))
  stage.input.press(20, 20)
  stage.input.move(340, 20)
  // The finger took hold 20 px from the icon's corner on both axes and keeps that distance: 340 -
  // 20 = 320.
  expect([icon.x, icon.y]).toEqual([320, 0])
  stage.input.release(340, 20)
  expect(seen.splice(0)).toEqual(['stage press', 'slot release', 'stage release', 'dropped on slot'])
  // and can be lifted again
  expect(hearers(340, 20)).toEqual(['dropped on slot'])
})

test('what an answer opens or moves takes no taps for a moment, but in the place where the player taps on; what he opens himself does', () => {
  const button = stage.addChild(node('button', {})),
    popup = node('popup', { width: 750, height: 1334 }),
    blind = () => [stage.input.isBlind(10, 10), stage.input.isBlind(600, 600)]
  button.on('click', null, () => stage.input.shift(stage.addChild(popup)))
  tapAt(10, 10)
  // The shift came within 50 ms of the player's own click, so it wasn't noted. Only the far point
  // is checked, as the near one is blind by the thumb rule: the popup covers the button just
  // tapped.
  expect(blind()[1]).toBe(false)
  clock.step(600)
  stage.input.shift(popup)
  expect(blind()).toEqual([false, true])
  clock.step(250)
  expect(blind()).toEqual([false, false])
  // nor a tap that has begun before
  popup.on('click', null, () => seen.push('popup click'))
  const meant = [false, true].map(isShifted => {
    stage.input.press(600, 600)
    clock.step(80)
    // The shift is later than the press and the popup holds the target, so the release makes no
    // click of it.
    if (isShifted) stage.input.shift(popup)
    stage.input.release(600, 600)
    clock.step(600)
    return seen.splice(0).includes('popup click')
  })
  expect(meant).toEqual([true, false])
})
