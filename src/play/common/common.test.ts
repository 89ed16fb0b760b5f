/*
 * Builds small layouts in memory, gives the shared cells their data, and compares what they then
 * show or tell. Layout nodes are plain descriptions that `build` turns into sprites, so one
 * description serves many cells. The later tests drive the stage's input and the engine's clock by
 * hand, so holding a button or pulsing needs no real waiting. Stage and clock are shared by the
 * tests.
 */
import { afterEach, expect, test } from 'vitest'
import {
  type Button,
  box,
  build,
  button,
  clock,
  image,
  type Label,
  label,
  type LayoutNode,
  list,
  registerClass,
  type Sprite,
  stage,
} from '../../engine'
import * as runtimes from '../../runtimes'
import type { ProgBar } from '../../uiScript/ProgBar'
import { textOf } from '../../workbench/hand'
import type { SubAndAdd } from '../shop/SubAndAdd'
import { AttrCell } from './AttrCell'
import type { BaseCell } from './BaseCell'
import type { ExpandList } from './ExpandList'
import { ProgCirBox } from './item/ProgCirBox'
import { ProgBarBox } from './ProgBarBox'
import { PulseAni } from './PulseAni'
import { papers } from '../../ui/pieces'

// The export names are the paths that layouts give as `runtime`, so this has to come before the
// first `build`.
for (const [path, type] of Object.entries(runtimes)) registerClass(path, type)
afterEach(() => {
  // Walks a copy, so that disposing of a child cannot upset the loop.
  for (const child of stage.children.slice()) child.dispose()
})

const part = (name: string) => image({ name, width: 40, height: 40 })
/** What a cell shows: the texts and pictures of its visible parts by name. */
const look = (cell: Sprite) =>
  Object.fromEntries(cell.children.filter(c => c.visible).map(c => [c.name, (c as Label).text ?? (c as Button).skin]))

test('what the shared cells show', () => {
  const chest = [part('close'), part('got')],
    rank = [part('tag'), label({ name: 'num' })]
  const attr = [part('imgType'), label({ name: 'labType' }), label({ name: 'labValue' }), label({ name: 'labNextValue' })]
  const bar = [image({ name: 'pro', runtime: 'uiScript/ProgBar' }), label({ name: 'lab' })]
  const ring = [part('pro'), label({ name: 'lab' })]
  // The list has neither a text nor a skin, so `look` gives undefined for it, as `asks` expects.
  const quest = [
      ...['paper', 'btnGet', 'btnGo', 'imgGot'].map(part),
      ...['labDesc', 'labNum'].map(name => label({ name })),
      list({ name: 'listRwd' }, box({ width: 10, height: 10 })),
    ],
    asked = { desc: '登录', of: 5, rewards: '' },
    asks = { labDesc: '登录', listRwd: undefined }
  const atk = { imgType: 'img/herocut/Att_13.png' }
  // Path, parts, data and expected look. A part missing from the look must be hidden, as `btnGo`
  // is in state 1. Values are traced too: 750 of type 7 reads 7.5%, and a quest at 7 of 5 reads
  // 5/5.
  const cases: [string, LayoutNode[], unknown, object][] = [
    ['common/AttrCell', attr, AttrCell.getAttrData(3, 120), { ...atk, labType: '攻击:', labValue: '120', labNextValue: '' }],
    [
      'common/AttrCell1',
      attr,
      { type: 3, value: 1, gap: '+', nextValue: 5 },
      { ...atk, labType: '攻击', labValue: '+1', labNextValue: '5' },
    ],
    ['common/AttrCell1', attr.slice(2, 3), { type: 7, value: 750 }, { labValue: '7.5%' }],
    ['common/AttrCell2', [label({ name: 'labAttr' })], { type: 1, value: 1000 }, { labAttr: '生命:1000' }],
    ['common/cell/CampCell', [part('imgCamp')], 0, { imgCamp: 'icon/camp0.png' }],
    ['common/Chest', chest, 0, { close: '' }],
    ['common/Chest', chest, 2, { close: '', got: '' }],
    ['common/Chest', [part('close'), part('open')], 1, { close: '' }],
    ['common/Chest', [part('close'), part('open')], 2, { open: '' }],
    ['common/QuestCell', quest, { ...asked, now: 3, state: 0 }, { ...asks, paper: papers[0], labNum: '3/5', btnGo: '' }],
    ['common/QuestCell', quest, { ...asked, now: 7, state: 1 }, { ...asks, paper: papers[1], labNum: '5/5', btnGet: '' }],
    ['common/QuestCell', quest, { ...asked, now: 5, state: 2 }, { ...asks, paper: papers[2], labNum: '5/5', imgGot: '' }],
    ['common/ProgBarBox', bar, ProgBarBox.getProgBarData(120, 100), { pro: '', lab: '120/100' }],
    ['common/ProgBarBox', bar, ProgBarBox.getProgBarData(120, 100, false), { pro: '', lab: '100/100' }],
    ['common/item/ProgCirBox', ring, ProgCirBox.getProgBarData(29, 100), { pro: '', lab: '29%' }],
    ['common/item/ProgCirBox', ring, { now: 7, max: 5, percent: false }, { pro: '', lab: '7' }],
    ['rank/RankIndexCell', rank, -5, { num: '未上榜' }],
    ['rank/RankIndexCell', rank, 3, { tag: 'img/baseUI/Medal_3.png' }],
    ['rank/RankIndexCell', rank, 4, { num: '4' }],
  ]
  for (const [path, parts, data, expected] of cases) {
    const cell = build(box({ runtime: `play/${path}` }, parts)) as BaseCell<unknown>
    // first something else: no part may keep what it showed
    for (const other of cases) if (other[0] === path) cell.dataSource = other[2]
    cell.dataSource = data
    // Path and data stand on both sides only so that a failure names its case.
    expect([path, data, look(cell)]).toEqual([path, data, expected])
  }
  const filled = build(box({ runtime: 'play/common/ProgBarBox' }, bar)) as ProgBarBox
  filled.dataSource = ProgBarBox.getProgBarData(120, 100)
  // The bar gets the plain ratio, 120 / 100, uncapped.
  expect(filled.getChildByName<ProgBar>('pro')!.value).toBe(1.2)
  // Setting `now` alone must renew the text, without new data.
  filled.now = 50
  expect(look(filled).lab).toBe('50/100')
})

test('a cell finds its parts wherever they stand, the nearest first, and leaves those of a cell inside alone', () => {
  const lab = label({ name: 'labAttr', text: 'old' }),
    inner = box({ runtime: 'play/common/AttrCell2' }, [lab]),
    cell = build(box({ runtime: 'play/common/AttrCell2' }, [inner, box({}, [box({}, [lab]), lab])])) as BaseCell<unknown>
  // Of three labels only the one a single box deep is filled. The one two boxes deep and the one
  // in the inner cell stay "old".
  cell.dataSource = { type: 1, value: 5 }
  expect(textOf(cell)).toBe('old old 生命:5')
  cell.dataSource = null
  expect(textOf(cell)).toBe('old old')
})

test('cells with heights of their own', () => {
  const servers = Array.from({ length: 30 }, () => ({ size: 80 }))
  const row = box({ width: 400, height: 80 })
  const all = stage.addChild(
    build(list({ runtime: 'play/common/ExpandList', width: 400, height: 400, spaceY: 5, vScrollBarSkin: ' ' }, row)) as ExpandList<{
      size: number
    }>,
  )
  all.array = servers
  // The row is changed in place, so the list learns of it only through `refreshExpand`. Row 2 then
  // begins at 85 + 230 + 5 = 320 and ends just at the lower edge, 400.
  servers[1].size = 230
  all.refreshExpand()
  expect(all.children.map(c => [c.y, c.height])).toEqual([
    [0, 80],
    [85, 230],
    [320, 80],
  ])
  // Thirty rows with gaps, less the last gap, plus the 150 that row 1 grew, less the height in
  // view.
  expect(all.scroller.max).toBe(30 * 85 - 5 + 150 - 400)
  all.scrollTo(2)
  // Row 1 ends at 315, above the view, so it has no cell any more.
  expect([all.scroller.value, all.getCell(1), all.getCell(2)?.y]).toEqual([320, null, 320])
  servers[1].size = 80
  all.refreshExpand()
  // With all rows equal again, row 3 begins at 3 * 85.
  expect(all.getCell(3)?.y).toBe(255)
})

test('a count is told at once and after each change, and stays within what there is', () => {
  const parts = [button({ name: 'btnSub', width: 50, height: 50 }), button({ name: 'btnAdd', x: 350, width: 50, height: 50 })]
  const bar = image({ name: 'progressBack', x: 100, width: 200, height: 50 })
  const knob = image({ name: 'progress', anchorX: 0.5, width: 40, height: 50 })
  const stepper = stage.addChild(build(box({ runtime: 'play/shop/SubAndAdd' }, [...parts, bar, knob])) as SubAndAdd)
  const told: number[] = []
  const start = (nowNum: number, maxNum: number) =>
    (stepper.dataSource = {
      nowNum,
      maxNum,
      caller: stepper,
      // `caller` becomes `this`, so the count is read from the stepper itself.
      callBack(this: SubAndAdd) {
        told.push(this.nowNum)
      },
    } as never)
  const tap = (x: number, toX = x) => {
    stage.input.press(x, 20)
    stage.input.move(toX, 20)
    stage.input.release(toX, 20)
  }
  start(1, 10)
  // At 1 the minus button changes nothing and tells nothing. Plus gives 2, and the middle of the
  // bar, 100 of its 200 px, gives 5 of 10.
  for (const x of [20, 370, 200]) tap(x)
  expect([told.splice(0), stepper.getChildByName('progress')!.x]).toEqual([[1, 2, 5], 200])
  // Dragging to 290 is 190 of 200 px, or 9.5, which counts as 10; plus then has nothing to add.
  tap(200, 290)
  tap(370)
  expect(told.splice(0)).toEqual([10])
  // while it is held
  stage.input.press(20, 20)
  clock.step(400)
  for (let i = 0; i < 3; i++) clock.step(60)
  stage.input.release(20, 20)
  // Time goes on after the release to show that the counting has ended: only 9 to 5 are told.
  clock.step(1000)
  expect(told.splice(0)).toEqual([9, 8, 7, 6, 5])
  // With a maximum of 0 the 1 asked for becomes 0, and plus cannot raise it.
  start(1, 0)
  tap(370)
  expect(told).toEqual([0])
})

test('what pulses does so whenever it is on the stage, until it is stopped', () => {
  const sign = build(part('sign')),
    pulses = () => {
      // Looks twice, since a single moment might find the zoom at 1 in the middle of pulsing.
      const zooms = [300, 300].map(ms => {
        clock.step(ms)
        return sign.zoom
      })
      return zooms.some(zoom => zoom > 1)
    }
  PulseAni.start(sign)
  expect(pulses()).toBe(false)
  stage.addChild(sign)
  expect(pulses()).toBe(true)
  // Leaving the stage must also put the zoom back to 1. Coming back resumes the pulse without
  // another `start`.
  sign.removeSelf()
  expect([pulses(), sign.zoom]).toEqual([false, 1])
  stage.addChild(sign)
  expect(pulses()).toBe(true)
  PulseAni.stop(sign)
  expect([pulses(), sign.zoom]).toEqual([false, 1])
})
