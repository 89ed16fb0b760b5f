/*
 * Feeds hand-made row blocks to the table reader and checks the entries it builds. The first row
 * of a block holds the column titles, by which cells find their fields; the rows behind it become
 * entries, found by key, in groups or through a filter. The real table definitions supply the
 * conversions, so their defaults and derived fields are tested here too.
 */
import { expect, test } from 'vitest'
import { tables } from '../../protocol/tables'
import type { Table } from '../../protocol/tables/table'
import { TplReader } from './TplReader'

/** Row blocks as they stand in the template file. */
function blocks(...rows: string[][]): Uint8Array {
  // The length goes in front as two bytes, high one first; `Buffer.from` keeps the low eight bits
  // of each number, so 300 becomes 1, 44. Cells are wrapped first, then the row around them.
  const sized = (bytes: Buffer) => Buffer.concat([Buffer.from([bytes.length >> 8, bytes.length]), bytes])
  return Buffer.concat(rows.map(cells => sized(Buffer.concat(cells.map(cell => sized(Buffer.from(cell)))))))
}
function read(table: object, ...rows: string[][]): TplReader {
  const reader = new TplReader(table as Table)
  reader.init(blocks(...rows))
  return reader
}

test('cells become what their column says', () => {
  const { HERO, BUFF, FAIRY, VIP, PROP, GUIDE } = tables
  // The row has no numeric key, so its entry is fetched under NaN.
  const one = (table: object, cells: Record<string, string>) => {
    const titles = Object.keys(cells)
    return read(table, ['first', ...titles], ['x', ...Object.values(cells)]).getInfo(Number.NaN)
  }
  // The last number lies beyond 2^53, where doubles skip odd values: the text ends in 7, the
  // nearest double in 8.
  for (const [cell, number] of [
    ['2.9', 2],
    [' -7级', -7],
    ['', Number.NaN],
    ['无', Number.NaN],
    ['12345678901234567', 12345678901234568],
  ] as const)
    expect(one(HERO, { 星级: cell }), cell).toMatchObject({ star: number })
  expect(one(BUFF, { 挂载位置: '' })).toMatchObject({ effectPos: 0, show: Number.NaN, icon: undefined })
  expect(read(VIP, ['等级', '挂机金币系数'], ['3', '0.35']).getInfo(3)).toMatchObject({ level: 3, hangM0Ext: 0.35 })
  // A '0' means no cost. The separator belongs to the first part: it stays when the second is
  // missing, and goes when the first is.
  for (const [given, any, cost1] of [
    ['1:5:1', '1:52:4', '1:5:1#1:52:4'],
    ['1:5:1', '0', '1:5:1#'],
    ['0', '1:52:4', '1:52:4'],
    ['0', '0', ''],
  ])
    expect(one(HERO, { 消耗指定英雄: given, 消耗狗粮: any })).toMatchObject({ cost1 })
  expect(one(HERO, { 英雄名: '青岚_五星', 状态特效位置: '' })).toMatchObject({ name: '青岚', buffEffPos: '0#0|0#-50|0#-100' })
  expect(one(FAIRY, { 碎片合成道具消耗: '8:1:60#8:2:9' })).toMatchObject({ makeArr: ['8:1:60', '8:2:9'] })
  expect(one(FAIRY, { 碎片合成道具消耗: '' })).toMatchObject({ make: '', makeArr: undefined })
  expect(one(PROP, { 类型说明: '材料' })).toMatchObject({ typeDesc: '材料', useDesc: '材料' })
  expect(one(GUIDE, { 引导响应区域: '1,2' })).toMatchObject({ targetRect: '1,2', gameActionIds: '1,2' })
})

test('rows are found by key: whole numbers first, then the others as they came; a later row takes the place of an earlier one', () => {
  // Of two columns with the same title the later one counts. An empty key drops the row, 'a'
  // becomes NaN, and the row that ends early has an undefined value. The second -1 keeps the place
  // of the first.
  const rows = read(
    tables.GLOBAL,
    ['id', 'value', 'value'],
    ['10', '', 'ten'],
    ['-1', '', 'minus'],
    ['3', '', 'three'],
    ['', '', 'skipped'],
    ['a', '', 'none'],
    ['2'],
    ['-1', '', '负一𠀀'],
  )
  expect(rows.getInfo()).toEqual([
    { id: 2, value: undefined },
    { id: 3, value: 'three' },
    { id: 10, value: 'ten' },
    { id: -1, value: '负一𠀀' },
    { id: Number.NaN, value: 'none' },
  ])
  expect(rows.getInfo('10')).toBe(rows.getInfo(10))
  expect([rows.getInfo(4), rows.getInfo('constructor')]).toEqual([null, null])
})

test('groups: skins by id and by hero, destiny-soul experience by quality and level', () => {
  // A group keeps the order of the file, 9 before 4, while the full list puts whole-number keys in
  // rising order and the groups behind them.
  const skins = read(tables.SKIN, ['ID', '英雄原型ID'], ['9', '5'], ['4', '5'], ['7', '6']),
    [four, seven, nine] = [4, 7, 9].map(id => skins.getInfo(id))
  expect(skins.getInfo('proto_5')).toEqual([nine, four])
  expect(skins.getInfo()).toEqual([four, seven, nine, [nine, four], [seven]])
  const exp = read(
    tables.MING_GE_LEVEL_UP_EXP,
    ['ID', '品质', '等级', '升级所需总经验'],
    ['1', '2', '1', '50'],
    ['2', '2', '2', '90'],
    ['3', '1', '1', '20'],
  )
  expect(exp.getInfo(2)).toMatchObject({ 1: { exp: 50 }, 2: { exp: 90 } })
  expect(exp.getInfo()).toHaveLength(2)
})

test('a filter compares numbers and texts by value, and nothing with what is missing', () => {
  // a table without named columns holds texts
  const rows = read({ name: 'any' }, ['id', 'camp'], ['1', '5'], ['2', ' 5 '], ['3', ''], ['4', 'five'], ['5'])
  const numbers = read(tables.SIDE_INSTANCE, ['ID'], ['x'], ['7'])
  // The results agree with `==`: the number 5 matches ' 5 ' but the text '5' does not, 0 matches
  // the empty cell, and null matches only the row without one.
  for (const [filter, found] of [
    [{ camp: 5 }, '12'],
    [{ camp: '5' }, '1'],
    [{ camp: 0 }, '3'],
    [{ camp: null }, '5'],
    [{ camp: 5, id: 2 }, '2'],
    [{ other: undefined }, '12345'],
    [{}, '12345'],
  ] as const)
    expect((rows.getInfo(null, filter) as { id: string }[]).map(({ id }) => id).join(''), JSON.stringify(filter)).toBe(found)
  // NaN equals nothing, not even the NaN that 'x' became.
  expect(numbers.getInfo(null, { id: Number.NaN })).toEqual([])
  expect(numbers.getInfo(null, { id: '7' })).toHaveLength(1)
})
