/*
 * Builds the templates into a temporary folder, reads them back through TplMan, and then holds the
 * sample rows against each other, against the pictures and against the sources in src/play. Much
 * of it goes through `rows` and `ids`, which look into a table without knowing its columns. The
 * cross-checks gather what does not fit and compare that with an empty list, so that one failure
 * names all the misfits.
 */
import { readdirSync, readFileSync, statSync } from 'node:fs'
import { join } from 'node:path'
import { expect, test, vi } from 'vitest'
import { tempFolder } from '../../test/folder'
import { Logger } from '../../src/frame/Logger'
import { TplMan } from '../../src/frame/tpl/TplMan'
import { type Samples, type TplKey, tables } from '../../src/protocol/tables'
import { icon } from '../art/pictures/icon'
import { buildTemplates, samples } from '.'
import { monsters } from '../server/battle/sides'
import { guardsAt } from './battle'
import { writeTemplates } from './write'

const folder = tempFolder()
type Row = Record<string, string | number>
const rows = (key: TplKey) => (samples[key] ?? []) as Row[]
/**
 * The first column is taken for the id, whatever its name, and turned into text because references
 * are cut out of text cells. Rows that share an id count once.
 */
const ids = (key: TplKey) => new Set(rows(key).map(row => `${Object.values(row)[0]}`))

test('what is written is read back as it stands in the source; a second build touches nothing', () => {
  const files = Object.values(buildTemplates(folder)).map(name => join(folder, name)),
    times = () => files.map(file => statSync(file).mtimeMs),
    before = times()
  buildTemplates(folder)
  expect(times()).toEqual(before)
  expect(readFileSync(files[2], 'utf8').split('#')).toHaveLength(9)

  vi.spyOn(Logger, 'log').mockReturnValue()
  // however busy the machine is, all is read at once
  vi.spyOn(performance, 'now').mockReturnValue(0)
  // The lookups below follow without waiting, so all tables must be in when this returns. An error
  // is thrown on instead of being lost in the callback.
  TplMan.getIns().init(readFileSync(files[0]), error => {
    throw error
  })
  for (const key of Object.keys(samples) as TplKey[]) {
    if ('store' in tables[key]) continue
    expect(TplMan.getTplInfo(tables[key].name), key).toHaveLength(ids(key).size)
    for (const row of rows(key)) expect(TplMan.getTplInfo(tables[key].name, Object.values(row)[0]), key).toMatchObject(row)
  }
})

test('what rows refer to exists: items, stars, skills, ways and pictures', () => {
  // The place in this list is the number that an item begins with: 3:100022:5 is looked up in
  // PROP. Place 0 only keeps the others in line, for items of kind 0 are not looked up.
  const kinds = (['HERO', 'HERO', 'EQUIP', 'PROP', 'FRAGMENT', 'RUNE', 'MING_GE', 'FAIRY', 'FAIRY_FRAGMENT'] as const).map(ids),
    lost: string[] = []
  for (const key of Object.keys(samples) as TplKey[])
    for (const [field, cell] of rows(key).flatMap(row => Object.entries(row))) {
      // three conditions of a mission look like an item
      if (field === 'challenge') continue
      // The whole cell has to be triples joined by #, so pairs such as 1:25#3:3 are not taken for
      // items. A # at the end leaves an empty piece, which is filtered out.
      const items = /^\d+:\d+:\d+#?(\d+:\d+:\d+#?)*$/.test(`${cell}`) ? `${cell}`.split('#').filter(Boolean) : []
      for (const [kind, id] of items.map(item => item.split(':')))
        if (kind !== '0' && !kinds[Number(kind)].has(id)) lost.push(`${key}.${field} ${cell}`)
    }
  // A cell may name several ids joined by #; an empty one or 0 refers to nothing. A column that a
  // row lacks becomes the text "undefined" and is reported, so a misspelt field shows up.
  const refer = (key: TplKey, field: string, to: Set<string>) => {
    for (const row of rows(key))
      for (const id of `${row[field]}`.split('#'))
        if (id && id !== '0' && !to.has(id)) lost.push(`${key} ${Object.values(row)[0]}: ${field} ${id}`)
  }
  refer('HERO', 'skill', ids('SKILL'))
  refer('HERO', 'nextStarId', ids('HERO'))
  refer('SKILL', 'showBuff', ids('BUFF'))
  refer('COME_STRONGER', 'ids', ids('HERO'))
  refer('EQUIP', 'refineId', ids('EQUIP'))
  refer('EQUIP', 'makeId', ids('EQUIP'))
  refer('RUNE', 'nextLevelId', ids('RUNE'))
  refer('PROP', 'useInfo', ids('PROP_USE_INFO'))
  refer('ARTIFACT_BASE', 'task', ids('TASK_DATA'))
  for (const key of ['HERO', 'PROP', 'RUNE', 'FAIRY'] as const) refer(key, 'getInfo', ids('PROPGETINFO'))
  const pictures = (prefix: string) =>
    new Set(Object.keys(icon).flatMap(file => (file.startsWith(prefix) ? [file.slice(prefix.length).replace('.png', '')] : [])))
  for (const [key, prefix] of Object.entries({ HEAD: 'head', HEAD_FRAME: 'headbox', TITLE: 'title', BUFF: 'buff', FUNC_OPEN: 'func' }))
    refer(key as TplKey, 'icon', pictures(prefix))
  for (const key of ['HERO', 'SKIN', 'SKILL', 'PROP', 'EQUIP', 'RUNE', 'MING_GE', 'FAIRY'] as const) refer(key, 'icon', pictures(''))
  expect(lost).toEqual([])
})

test('no two props look alike, but for grades of one thing', () => {
  const names = new Map<string, string>(),
    alike = rows('PROP').flatMap(({ icon: file, name }) => {
      // The drawing itself is the key, not the file name. The first prop to show it stands for all
      // later ones, and passes because it is compared with its own name.
      const look = icon[`${file}.png`].draw(0),
        other = names.get(look) ?? `${name}`
      names.set(look, other)
      return other.slice(-2) === `${name}`.slice(-2) ? [] : `${other} ${name}`
    })
  expect(alike).toEqual([])
})

test('there is a text behind every "?"', () => {
  const texts = ids('EXPLAINTIP'),
    files = readdirSync('src/play', { recursive: true, encoding: 'utf8' }).filter(file => /(?<!test)\.ts$/.test(file)),
    lost = files.flatMap(file => {
      const code = readFileSync(join('src/play', file), 'utf8'),
        // a number, or the name of one or several above it
        named = (name: string) => new RegExp(`\\b${name} = \\[?([\\d, ]+)`).exec(code)?.[1] ?? name,
        asked = [...code.matchAll(/ExplainTipsMan\.showById\((\w+)/g)].flatMap(([, id]) => named(id).match(/\d+/g) ?? [])
      return asked.filter(id => !texts.has(id)).map(id => `${file}: ${id}`)
    })
  expect(lost).toEqual([])
})

test('the writer refuses what could not be read back', () => {
  const values = (value: string): Samples => ({ GLOBAL: [{ id: 1, value }] })
  // The sign takes three bytes in UTF-8: 10920 of them make 32760, and two bytes of length and
  // three for the cell of the id bring the row to 32765. Two more signs give 32771.
  expect(() => writeTemplates(values('长'.repeat(10920)))).not.toThrow()
  expect(() => writeTemplates(values('长'.repeat(10922)))).toThrow('32771 bytes, 32767 fit')
  expect(() => writeTemplates({ HERO_LEVEL: [{ level: 1, m0: 1.5, heroExp: 0 }] })).toThrow('"m0" 1.5 would be read as 1')
  // NaN equals itself in the strict comparison, so it gets past the check of what is read back and
  // is stopped by the one for an empty first cell.
  expect(() => writeTemplates({ HERO_LEVEL: [{ level: Number.NaN, m0: 1, heroExp: 0 }] })).toThrow('the row would be skipped')
})

test('guards are as strong as it is said', () => {
  const powerOf = (sideId: number) => monsters(sideId, { name: '' }).heros.reduce((sum, { hero }) => sum + hero.power!, 0),
    odd: string[] = []
  const check = (table: string, rows: { id: number; side: number; told: number }[]) => {
    for (const { id, side, told } of rows)
      if (Math.abs(powerOf(side) / told - 1) > 0.08) odd.push(`${table} ${id}: ${powerOf(side)} for ${told}`)
  }
  const { ADVENTURE, TOWER, RACE_TOWER_TYPE_1, MING_GE_FB_MISSION, TOTEM_FB_LEVEL, RECK_LESS_TASK_LEVEL } = samples
  for (const [table, rows] of Object.entries({ TOWER, RACE_TOWER_TYPE_1, MING_GE_FB_MISSION, TOTEM_FB_LEVEL }))
    check(
      table,
      rows!.map(({ id, battleId, recCP }) => ({ id, side: battleId, told: recCP })),
    )
  check(
    'RECK_LESS_TASK_LEVEL',
    RECK_LESS_TASK_LEVEL!.map(({ id, fightId, power }) => ({ id, side: fightId, told: power })),
  )
  // These rows tell no power, so it is worked out here. The second argument rises by one every
  // four stages: 2 for stage 3, 3 for stage 4, and 5 from stage 12 on.
  check(
    'ADVENTURE',
    ADVENTURE!.map(({ id, monsterSideId }) => ({ id, side: monsterSideId, told: guardsAt(id, Math.min(5, 2 + (id >> 2))) })),
  )
  expect(odd).toEqual([])
})

test('whatever a price asks for can be had', () => {
  const prices = /cost|price|money|make|^value|luckyProp/i,
    returned = /back|return/i,
    // points that no table pays: of the temple, of the arena, of the treasure hunt, of the ladder
    earned = ['0:8', '0:11', '0:13', '0:18']
  // Items are kept as kind and id without the amount: a `cost` of 3:100061:4 asks for 3:100061.
  // Columns that are not prices count as giving, those named for a return as neither. Heroes and
  // amounts of 0 are passed over.
  const asked = new Map(samples.RUNE_FORGE!.map(({ id }) => [`5:${id}`, 'RUNE_FORGE'])),
    given = new Set(earned)
  // heroes are drawn
  for (const key of Object.keys(samples) as TplKey[])
    for (const [field, cell] of rows(key).flatMap(row => Object.entries(row)))
      for (const [, item] of returned.test(field) ? [] : `${cell}`.matchAll(/(?:^|#)((?!1:)\d:\d+):[1-9]/g))
        if (prices.test(field)) asked.set(item, `${key}.${field}`)
        else given.add(item)
  expect([...asked].filter(([item]) => !given.has(item))).toEqual([])
})
