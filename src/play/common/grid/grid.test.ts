/*
 * Checks the item icons and the cells built around them by what ends up on the stage. The tests
 * make icons through GridFactory or cells from small layouts, then flatten the visible nodes with
 * `look()` into picture names and texts, in drawing order. They share one set of table rows, one
 * bag and one wallet; the hooks reset the goods and clear the stage between tests.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { useRows } from '../../../../test/rows'
import { StageConfig } from '../../../boot/StageConfig'
import { box, build, faults, Image, image, Label, type LayoutNode, label, Sprite, stage, type TapEvent } from '../../../engine'
import { HeroData } from '../../../frame/data/HeroData'
import { GameData } from '../../../frame/GameData'
import { ItemUtil } from '../../../frame/util/ItemUtil'
import type { Item } from '../../../frame/util/TplQuery'
import { TplMan } from '../../../frame/tpl/TplMan'
import { ItemType } from '../../../protocol'
import { TplName } from '../../../protocol/tables'
import { ItemTips } from '../../Managers'
import { PropGetInfoMan } from '../../prop/PropGetInfoMan'
import type { BaseCell } from '../BaseCell'
import { MoneyCellData } from '../cell/MoneyCellData'
import { GridFactory } from './GridFactory'
import { tapAt } from '../../../workbench/hand'

StageConfig.init()
// Expected names, pictures and qualities below come from these rows. Tid 404 has no row here and
// stands for an unknown item.
useRows({
  PROP: [
    { id: 100048, name: '灵胎', icon: 'item10051', quality: 4, type: 11 },
    { id: 100089, name: '化形符', icon: 'item10089', quality: 4, type: 7 },
    { id: 100210, name: '回退符', icon: 'item10011', quality: 4 },
    { id: 200003, name: '铜钱', icon: 'wealth10003', quality: 2 },
    { id: 301001, name: '青岚碎片', icon: 'shard1001', quality: 4 },
  ],
  UPSTARPROP: [{ id: 100048, star: 2, camp: 2 }],
  SKIN_ACTIVE_ITEM: [{ id: 100089, tag: 1 }],
  FRAGMENT: [{ id: 301001, cost: 50 }],
  HERO: [
    { id: 100110, protoId: 1001, name: '青岚', icon: 'head1001', quality: 5, camp: 2, star: 10 },
    { id: 52, protoId: 0, name: '5星仙族英雄', icon: 'camp2', quality: 4, camp: 2, star: 5 },
  ],
  EQUIP: [{ id: 1001, name: '青竹剑', icon: 'equip1001', quality: 1 }],
  FAIRY_FRAGMENT: [{ id: 5, name: '遮天伞碎片', icon: 1005, quality: 5 }],
  MING_GE: [
    { id: 14, name: '苍龙', icon: 'mingge1004', quality: 4, type: 1 },
    { id: 100037, name: '小灵魄', icon: 'item10005', quality: 1, type: 0 },
  ],
  SKILL: [{ id: 112, icon: 'skill5', level: 2 }],
})
const { bag, master } = GameData.getIns()

beforeEach(() => {
  // there are no pictures here
  vi.spyOn(faults, 'report').mockReturnValue()
  // Costs are compared with the bag and the wallet, so goods left by one test would change the
  // colours in the next.
  bag.prop.list = []
  master.wallet.m0 = 0
})
afterEach(() => {
  vi.restoreAllMocks()
  // The loop runs over a copy, because a disposed child leaves the list that is being walked.
  for (const child of stage.children.slice()) child.dispose()
})

/** Everything that shows something, in drawing order: pictures by their names, and texts. */
const look = (node: Sprite): string[] =>
  node.visible
    ? [
        node instanceof Image ? (node.skin.match(/(\w+)\.\w+$/)?.[1] ?? '') : node instanceof Label ? node.text : '',
        ...node.children.flatMap(look),
      ].filter(Boolean)
    : []
/**
 * A box on the stage for one icon, square unless a height is given.
 */
const holder = (width: number, height = width) => stage.addChild(new Sprite()).size(width, height)
test('what the icon of each kind shows', () => {
  // Each case is an item as type:tid:count, then what must be visible: the ground by quality, the
  // icon, and the count or marks. 125000 is shortened to 12.5万, a prop counts even a single piece
  // but not 0, and the hero's 10 stars become one star2.
  const cases: [item: string, ...shown: string[]][] = [
    ['0:0:125000', 'bg_qua2', 'wealth10003', '12.5万'],
    ['3:100210:1', 'bg_qua4', 'item10011', '1'],
    ['3:100210:0', 'bg_qua4', 'item10011'],
    ['4:301001:3', 'bg_qua4', 'shard1001', '3'],
    // what exists one by one tells no count of one
    ['2:1001:1', 'bg_qua1', 'equip1001'],
    ['2:1001:2', 'bg_qua1', 'equip1001', '2'],
    ['8:5:30', 'bg_qua5', 'fairy1005', '30'],
    ['1:100110:1', 'bg_qua5', 'head1001', 'camp_hero2', '60', 'star2'],
    ['3:404:1', '1'],
  ]
  for (const [text, ...shown] of cases) {
    // Every item gets level 60, yet only the hero's case expects to see it.
    const grid = GridFactory.getItemGrid({ ...ItemUtil.parseItemStr(text), ...{ level: 60 } })
    expect([text, ...look(grid)]).toEqual([text, ...shown])
  }
  // souls carry a badge that grows with their level, what they eat has none
  const badges = [undefined, 5, 6, 9, 10].map(level => {
    // The first two entries, ground and icon, are skipped, so the badge's picture and text are
    // left.
    const [, , ...badge] = look(GridFactory.getItemGrid({ type: ItemType.MING_GE, tid: 14, level } as Item))
    return badge.join(' ')
  })
  // 5 and 6, and 9 and 10, lie on either side of the steps between the pictures. A missing level
  // is shown as 1.
  expect(badges).toEqual(['star0 1', 'star0 5', 'star1 6', 'star1 9', 'star2 10'])
  expect(look(GridFactory.getItemGrid({ type: ItemType.MING_GE, tid: 100037, num: 3 }))).toEqual(['bg_qua1', 'item10005', '3'])
  // No level is passed in: the 2 that appears is the one in the SKILL row.
  const skill = GridFactory.addSkillGrid({ tid: 112 }, holder(90))
  skill.showLevel = true
  expect(look(skill)).toEqual(['skill5', 'Progress5bg', '2'])
  expect(look(GridFactory.addWealthGrid(0, holder(44)))).toEqual(['wealth10003'])
})

test('marks of an icon go with the item that had them', () => {
  const grid = GridFactory.addItemGrid({ type: ItemType.PROP, tid: 100048 }, holder(120)),
    cases: [tid: number, ...shown: string[]][] = [[100048, 'star0', 'star0', 'camp2'], [100089, 'pifu1'], [100210]]
  // One grid takes the three items in turn. 100048 brings two stars and a camp, 100089 has to
  // clear them for its skin mark, and 100210 has to clear that too.
  for (const [tid, ...shown] of cases) {
    // The row is handed over with the info, since this path doesn't go through the factory again.
    grid.info = { type: ItemType.PROP, tid, baseTpl: TplMan.getTplInfo(TplName.PROP, tid)! }
    expect([tid, ...look(grid).slice(2)]).toEqual([tid, ...shown])
  }
})

test('a box holds one icon, which fits it and keeps its place under what lies on top', () => {
  const ctn = holder(60, 90)
  // The second call passes another prop and must give back the same node, because a new one would
  // lose the finger that is pressing it. A hero needs another kind of grid, so there the old one
  // is disposed and replaced.
  const first = GridFactory.addItemGrid({ type: ItemType.PROP, tid: 100210 }, ctn)
  // a finger may be on it
  expect(GridFactory.addItemGrid({ type: ItemType.PROP, tid: 404 }, ctn)).toBe(first)
  const dot = ctn.addChild(new Sprite())
  const item = { type: ItemType.HERO, tid: 100110 }
  const second = GridFactory.addItemGrid(item, ctn)
  // The factory writes the row into the very object that was passed in.
  expect(item).toMatchObject({ baseTpl: { name: '青岚' } })
  // The box is 60 by 90, so the icon shrinks from 120 to 60 and stands (90 - 60) / 2 = 15 down. It
  // takes the old icon's place in the order, below the dot.
  expect([first.destroyed, ctn.children.map(c => c === second), second.x, second.y, second.width]).toEqual([true, [true, false], 0, 15, 60])
  GridFactory.removeGrid(ctn)
  // A second removal finds no icon and must leave the dot alone.
  GridFactory.removeGrid(ctn)
  expect(ctn.children).toEqual([dot])
  // A box without a size has nothing to fit to, so the icon keeps its 120.
  expect(GridFactory.addItemGrid(item, stage.addChild(new Sprite())).width).toBe(120)
})

test('an icon that has a tip keeps the tap; one told so, and a hero who is no prize, or nobody, leaves it to the cell', () => {
  // A click that bubbles up from the icon is told apart from one on the cell itself, so an icon
  // that opens its tip but lets the tap through would add an extra entry.
  const heard: unknown[] = [],
    cell = holder(120).on('click', null, ({ target }: TapEvent) => heard.push(target === cell ? 'cell' : 'icon')),
    prop = { type: ItemType.PROP, tid: 100210 },
    hero = { type: ItemType.HERO, tid: 100110 },
    prize = { ...hero, num: 1 }
  for (const type of [ItemType.PROP, ItemType.HERO]) ItemTips[type] = (item, from) => heard.push([item, from])
  // A count is what makes a hero a prize. Tid 52 has protoId 0 and so is nobody in particular, and
  // a HeroData is no prize although it was made from one.
  const cases: [info: Item, props: object, heard: unknown][] = [
    [prop, {}, [prop, 2]],
    [prop, { canOprate: false }, 'cell'],
    [prop, { mouseEnabled: false }, 'cell'],
    [prize, {}, [prize, 2]],
    [{ ...prize, tid: 52 }, {}, 'cell'],
    [hero, {}, 'cell'],
    [new HeroData(prize), {}, 'cell'],
  ]
  for (const [info, props, expected] of cases) {
    const grid = cell.addChild(Object.assign(GridFactory.getItemGrid(info), props))
    tapAt(60, 60)
    // `splice(0)` empties the record as it is read, so that each case starts with none.
    expect([info, props, ...heard.splice(0)]).toEqual([info, props, expected])
    grid.dispose()
  }
  for (const type of [ItemType.PROP, ItemType.HERO]) delete ItemTips[type]
})

/**
 * Builds a cell through its layout, with the class named by its path as `runtime`, and puts it on
 * the stage.
 */
const cellOf = (runtime: string, parts: LayoutNode[]) =>
  stage.addChild(build(box({ runtime, width: 300, height: 60 }, parts)) as BaseCell<unknown>)
const text = (name: string, props = {}) => label({ name, color: '#111111', ...props })

test('a reward shows its count once: in the label or on the icon', () => {
  const icon = box({ name: 'boxCtn', width: 120, height: 120 }),
    reward = ItemUtil.parseItemStr('3:100210:5')
  // The two cells differ in their labels: without `labNum` the icon has to show the 5, with it the
  // label does. A count shown in both places would appear twice in the second list.
  const bare = cellOf('play/common/grid/GridCell', [icon]),
    labelled = cellOf('play/common/grid/GridCell', [icon, text('labNum'), text('labName')])
  for (const cell of [bare, labelled]) cell.dataSource = reward
  // nothing new leaves everything as it was
  labelled.dataSource = undefined
  expect([look(bare), look(labelled)]).toEqual([
    ['bg_qua4', 'item10011', '5'],
    ['bg_qua4', 'item10011', '5', '回退符'],
  ])
  // The reward is shared by both cells, so hiding the count on an icon must not change the item
  // itself.
  expect(reward.num).toBe(5)
})

test('a cost is red while it is short, and its plus button tells where there is more', () => {
  const showWays = vi.spyOn(PropGetInfoMan.prototype, 'showGetInfoDetail').mockReturnValue()
  const ground = image({ name: 'imgCostBg', x: 50, height: 40 }, [text('labCost')])
  const cell = cellOf('play/common/cell/CostCell', [ground, image({ name: 'btnAdd', x: 200, width: 40, height: 40 })])
  const [imgCostBg, btnAdd] = cell.children as [Sprite, Sprite],
    labCost = imgCostBg.children[0] as Label
  // Having exactly the price is enough: 5/5 keeps the label's own colour and hides the button. The
  // empty cost in the last case leaves the 0/5 of the case before.
  const cases: [owned: number, cost: unknown, text: string, color: string, add: boolean][] = [
    [3, '3:100210:5', '3/5', '#db1b0d', true],
    [5, { type: 3, tid: 100210, num: 5 }, '5/5', '#111111', false],
    [0, '3:100210:5', '0/5', '#db1b0d', true],
    [0, '', '0/5', '#db1b0d', true],
  ]
  for (const [num, cost, shown, color, add] of cases) {
    bag.prop.list = [{ type: 3, tid: 100210, num }] as typeof bag.prop.list
    cell.dataSource = cost
    // The ground is fitted to the text, with 10 to spare.
    expect([labCost.text, labCost.color, btnAdd.visible, imgCostBg.width]).toEqual([shown, color, add, labCost.textWidth + 10])
  }
  // The middle of the button, which spans 200 to 240 across and 0 to 40 down. The last case left
  // it visible, still for prop 100210.
  tapAt(220, 20)
  expect(showWays.mock.calls).toEqual([[100210, 3]])
})

test('an amount alone, and a cost against what there is', () => {
  const value = text('moneyValue', { x: 50 }),
    has = text('hasValue', { x: 10 })
  // With a single label, owned and price share it as 3/10. With two, the owned part moves into
  // `hasValue`, which stays empty when the amount is no cost.
  const cases: [parts: LayoutNode[], isCost: boolean, owned: number, ...shown: string[]][] = [
    [[value], false, 0, '10 #111111'],
    [[value], true, 3, '3/10 #db1b0d'],
    [[value], true, 10, '10/10 #111111'],
    [[has, value], true, 3, '3 #db1b0d', '/10 #111111'],
    [[has, value], false, 3, ' #111111', '10 #111111'],
    [[box({ name: 'midBox' }, [value, has])], true, 3, '/10 #111111', '3 #db1b0d'],
  ]
  for (const [parts, isCost, owned, ...shown] of cases) {
    const cell = cellOf('play/common/cell/MoneyCell', parts)
    master.wallet.m0 = owned
    cell.dataSource = MoneyCellData.getWealthTypeData(0, 10, isCost)
    // Labels are read in child order, so the case with `midBox` lists the price first.
    const labels = (cell.getChildByName('midBox') ?? cell).children as Label[]
    expect(labels.map(l => `${l.text} ${l.color}`)).toEqual(shown)
    // The second child starts where the first one ends, whatever x the layout gave it.
    if (labels[1]) expect(labels[1].x).toBe(labels[0].x + labels[0].width)
  }
})
