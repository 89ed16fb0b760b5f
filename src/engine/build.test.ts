import { expect, test } from 'vitest'
import { box, buildView, button, type Image, image, label, list, script, Sprite, tab, view } from '.'

test('a layout becomes a view of its own each time, with a field for every var', () => {
  const days = (name: string, color: string) => box({ name }, [box({ name: 'box1' }, [label({ name: 'lab', text: color })])])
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
  expect((one as unknown as Sprite).getChildByName('box1')).toBe(null)
  expect((one.imgPlain as Image).children).toHaveLength(0)
})

test('a class or a behaviour that nobody knows is a fault of the layout', () => {
  expect(() => buildView(view({}, [list({ runtime: 'uiScript/Nothing' }, box({}))]))).toThrow('uiScript/Nothing')
  expect(() => buildView(view({}, [box({}, [script('uiScript/Nothing')])]))).toThrow('uiScript/Nothing')
})
