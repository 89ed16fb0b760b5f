/*
 * Builds small layouts with the real builder and looks at the finished nodes: which fields, names
 * and properties arrive, and which layouts are refused. The last test puts a screen on the shared
 * stage and moves the shared clock by hand, asking the input which spots are blind. The exact
 * steps matter there, and the screen is disposed of at the end so that it doesn't stay for later
 * tests.
 */
import { expect, test } from 'vitest'
import { box, buildView, button, clock, type Image, image, label, list, script, Sprite, stage, tab, type View, view } from '.'
import { tapAt } from '../workbench/hand'

test('a layout becomes a view of its own each time, with a field for every var', () => {
  const days = (name: string, color: string) => box({ name }, [box({ name: 'box1' }, [label({ name: 'lab', text: color })])])
  // The root's `runtime` is never looked up, because `buildView` makes a `View` whatever it says;
  // an unknown one on a child would throw.
  const layout = view({ width: 640, height: 1136, runtime: 'nowhere' }, [
    days('week1', 'red'),
    days('week2', 'blue'),
    tab({ var: 'tabType', selectedIndex: 1 }, [button({ name: 'item0' }), button({ name: 'item1', var: 'btnSecond' })]),
    image({ var: 'imgPlain', label: 'no caption' }),
    list({ var: 'listAll' }, box({ width: 10, height: 10 })),
  ])
  const [one, two] = [buildView(layout), buildView(layout)] as unknown as Record<string, Sprite>[]
  expect([one.width, one.height, Object.keys(one).filter(key => one[key] instanceof Sprite)]).toEqual([
    640,
    1136,
    ['btnSecond', 'tabType', 'imgPlain', 'listAll'],
  ])
  expect(one.btnSecond).not.toBe(two.btnSecond)
  // the items were there when the selection came
  expect(one.btnSecond).toMatchObject({ selected: true })
  const inside = (week: string) => (one as unknown as Sprite).getChildByName(week)?.getChildByName('box1')?.getChildByName('lab')
  expect([inside('week1'), inside('week2')]).toMatchObject([{ text: 'red' }, { text: 'blue' }])
  // `box1` exists twice further down, so null shows that the search stops at the direct children.
  expect((one as unknown as Sprite).getChildByName('box1')).toBe(null)
  expect((one.imgPlain as Image).children).toHaveLength(0)
})

test('a class or a behaviour that nobody knows is a fault of the layout', () => {
  expect(() => buildView(view({}, [list({ runtime: 'uiScript/Nothing' }, box({}))]))).toThrow('uiScript/Nothing')
  expect(() => buildView(view({}, [box({}, [script('uiScript/Nothing')])]))).toThrow('uiScript/Nothing')
})

test('what comes into sight by itself on a screen takes no tap for a moment; what was only drawn anew does', () => {
  const screen = stage.addChild(
      buildView(view({ width: 750, height: 1334 }, [box({ var: 'boxEnd', visible: false }, [button({ width: 100, height: 100 })])])),
    ) as View & { boxEnd: Sprite },
    blind = () => stage.input.isBlind(30, 30)
  clock.step(1000)
  screen.boxEnd.visible = true
  expect(blind()).toBe(true)
  clock.step(250)
  expect(blind()).toBe(false)
  screen.boxEnd.visible = false
  screen.boxEnd.visible = true
  expect(blind()).toBe(false)
  screen.boxEnd.visible = false
  // a thumb that taps on in one place hasn't seen it either
  tapAt(30, 30)
  // The tap makes the blind time longer: 360 ms after showing it still holds and 400 ms end it,
  // where 250 ms were enough before.
  clock.step(60)
  screen.boxEnd.visible = true
  clock.step(360)
  expect(blind()).toBe(true)
  clock.step(40)
  expect(blind()).toBe(false)
  screen.dispose()
})
