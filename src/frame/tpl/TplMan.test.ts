/*
 * Loads a small template file built in memory, whole or damaged, and checks what the loader
 * reports and when. Both outcomes land in `heard`: the TEMPLATES_PARSED command adds 'parsed', the
 * failure callback adds 'failed'. Each test starts with a new loader and an empty `heard`, and
 * steers the slicing through a mocked `performance.now` and a faked `setTimeout`.
 */
import { deflateSync, inflateSync } from 'node:zlib'
import { afterAll, beforeEach, expect, test, vi } from 'vitest'
import { writeTemplates } from '../../../sandbox/templates/write'
import { TplName, tables } from '../../protocol/tables'
import { GameCmd } from '../GameCmd'
import { Logger } from '../Logger'
import { LogicModule } from '../LogicModule'
import { single } from '../single'
import { TplMan } from './TplMan'

const file = writeTemplates({
  GLOBAL: [
    { id: 901, value: '50#120' },
    { id: 4005, value: '0.7' },
  ],
  FRAGMENT: [{ id: 1, cost: 30, star: 3, camp: 0, mergeHeroId: 0, mergeRule: 1, sacrificeItem: '' }],
})
const heard: string[] = []
const hear = () => heard.push('parsed')
/**
 * A loader can be initialised only once, since registering a table name twice throws; so its
 * accessor is replaced by one that makes a new instance.
 */
const beginAnew = () => Object.assign(TplMan, { getIns: single(() => new TplMan()) })
const load = (data: Uint8Array) => TplMan.getIns().init(data, () => heard.push('failed'))

vi.useFakeTimers({ toFake: ['setTimeout'] })
afterAll(() => void vi.useRealTimers())
beforeEach(() => {
  vi.restoreAllMocks()
  vi.spyOn(Logger, 'log').mockReturnValue()
  // The clock stands still, so no slice runs out and a load ends in one pass, unless a test sets
  // its own clock.
  vi.spyOn(performance, 'now').mockReturnValue(0)
  beginAnew()
  LogicModule.getIns().init()
  LogicModule.regCmd(GameCmd.TEMPLATES_PARSED, null, hear)
  heard.length = 0
})

test('a small file is read before `init` returns, and all tables answer', () => {
  expect(TplMan.getTplInfo(TplName.GLOBAL)).toBeNull()
  load(file)
  expect(heard).toEqual(['parsed'])
  expect([TplMan.getGlobalValue(901), TplMan.getGlobalValue(901, 1), TplMan.getGlobalValue(4005, 2)]).toEqual([50, '50#120', 0.7])
  expect(TplMan.getTplInfo(TplName.PROP)).toEqual([])
  expect(Object.values(tables).every(({ name }) => TplMan.getTplInfo(name))).toBe(true)
  expect(() => load(file)).toThrow('模板表解析注册重复，名称：冒险等级')
})

test('when tables take long, there is a pause after each, and those that are read answer already', () => {
  let time = 0
  // Each look at the clock adds 21 ms, more than the 20 of a slice, so every pass stops after a
  // single table.
  vi.spyOn(performance, 'now').mockImplementation(() => (time += 21))
  load(file)
  let pauses = 0
  for (; !heard.length; pauses++) {
    expect(TplMan.getIns().time_len).toHaveLength(pauses + 1)
    vi.advanceTimersByTime(1)
  }
  // No pause follows the last table, hence one fewer than there are tables.
  expect(pauses).toBe(Object.keys(tables).length - 1)
  vi.runAllTimers()
  expect(heard).toEqual(['parsed'])
})

test('a file that is empty, damaged or cut is told once, and never as parsed', () => {
  const data = inflateSync(file),
    head = data.indexOf(Buffer.from(TplName.FRAGMENT)),
    changed = (at: number, ...bytes: number[]) =>
      Buffer.concat([data.subarray(0, at), Buffer.from(bytes), data.subarray(at + bytes.length)])
  const flipped = Buffer.from(file)
  flipped[file.length - 1] ^= 1
  // Behind the table's name stand four bytes of row count, then at +4 the two-byte length of the
  // first row and at +6 that of its first cell. A leading 0x80 or 0xff makes a signed value
  // negative.
  const rowCount = head + Buffer.byteLength(TplName.FRAGMENT)
  for (const [what, damaged] of Object.entries({
    'no bytes': Buffer.alloc(0),
    'an error page': Buffer.from('<html>404</html>'),
    'a cut stream': file.subarray(0, -9),
    'a changed stream': flipped,
    'a stream of nothing': deflateSync(Buffer.alloc(0)),
    'a table cut short': deflateSync(data.subarray(0, rowCount + 9)),
    'too many rows': deflateSync(changed(rowCount, 0x7f)),
    'a negative count': deflateSync(changed(rowCount, 0xff)),
    'a row of negative length': deflateSync(changed(rowCount + 4, 0x80)),
    'a cell longer than its row': deflateSync(changed(rowCount + 6, 0, 99)),
  })) {
    beginAnew()
    heard.length = 0
    load(damaged)
    expect(heard, what).toEqual(['failed'])
  }
})

test('damage that is only met later is told as well', () => {
  let time = 0
  vi.spyOn(performance, 'now').mockImplementation(() => (time += 21))
  // The cut is made before compressing, so inflating succeeds and only the last table, some pauses
  // later, runs out of bytes.
  load(deflateSync(inflateSync(file).subarray(0, -1)))
  expect(heard).toEqual([])
  vi.runAllTimers()
  expect(heard).toEqual(['failed'])
})
