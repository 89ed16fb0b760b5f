/*
 * Pins down how attribute sets are named, read from text, merged, scaled, rated and ordered. The
 * expectations rest on the fixed table of attributes, so no template rows have to be loaded first.
 * Sets pass between text, list and map, and the merging operations change their first argument.
 */
import { expect, test } from 'vitest'
import { AttrType } from './AttrType'

const { ATK, CRT, DEF, DEF_PER, HP, HP_PER, SPD } = AttrType

test('names, pictures and values as players see them', () => {
  expect([0, '1003', 99].map(AttrType.toName)).toEqual(['当前生命', '攻击', '未知'])
  expect([0, HP_PER, 13, 99].map(AttrType.toSkin)).toEqual([undefined, 'img/herocut/Att_11.png', 'img/herocut/Att_0.png', undefined])
  // Values are floored before the percent sign is put on, so -1.5 gives -2, and 1505 hundredths
  // give 15.05%.
  const values: [number | string, number, string][] = [
    [HP, 1234.9, '1234'],
    [HP, -1.5, '-2'],
    [CRT, 1500, '15%'],
    ['7', 1505, '15.05%'],
    [CRT, 1510, '15.1%'],
    [CRT, -50, '-0.5%'],
    [HP_PER, 5, '0.05%'],
  ]
  for (const [type, value, text] of values) expect(AttrType.toStr(type, value)).toBe(text)
  expect(AttrType.toNameValueStr({ type: ATK, value: 25 })).toBe('攻击:25')
})

test('a set as a text, also with a separator too many, which must not spoil any sum', () => {
  expect(AttrType.splitStr2Arr('')).toEqual([])
  expect(AttrType.splitStr2Arr('1:100#3:2.5#')).toEqual([
    { type: HP, value: 100 },
    { type: ATK, value: 2.5 },
    { type: NaN, value: NaN },
  ])
  // 100 × 0.4 + 25 × 2 = 90; the entry after the last separator is NaN and counts as 0.
  expect(AttrType.attrStr2CP('1:100#3:25#')).toBe(90)
  expect(AttrType.splitStr2Dic('1:100#1:50#3:0#3:50#')).toEqual({ [HP]: 150, [ATK]: 50 })
  const map = { [HP]: 1 },
    list = [{ type: HP, value: 10 }]
  AttrType.mergeArr2Dic(map, AttrType.splitStr2Arr('1:2#'))
  AttrType.mergeArr2Arr(list, AttrType.splitStr2Arr('1:5#3:7#'))
  expect([map, list]).toEqual([
    { [HP]: 3 },
    [
      { type: HP, value: 15 },
      { type: ATK, value: 7 },
    ],
  ])
  // A bonus has no combat power of its own, and 3 defence give 3 × 8 / 3 = 8.
  expect([AttrType.toCP(HP_PER, 500), AttrType.toCP(DEF, 3), AttrType.attrDic2CP(map)]).toEqual([0, 8, 1.2000000000000002])
})

test('merged attributes are copies: templates stay as they are', () => {
  const template = [{ type: HP, value: 10 }],
    total: typeof template = []
  AttrType.mergeArr2Arr(total, template)
  // The second merge adds to the object that the first one put into the total; were that the
  // template's own, the template would read 20 too.
  AttrType.mergeArr2Arr(total, template)
  expect([total[0].value, template[0].value]).toEqual([20, 10])
})

test('bonuses, debts and the order for players', () => {
  // 1000 × (10000 + 500) / 10000 = 1050. The bonuses themselves drop out of the result.
  expect(AttrType.calcPerAttr({ [HP]: 1000, [DEF]: 7, [HP_PER]: 500, [DEF_PER]: 0, [CRT]: 3 })).toEqual({ [HP]: 1050, [DEF]: 7, [CRT]: 3 })
  const map = { [CRT]: -300, [HP]: -1 }
  AttrType.positiveAttr(map)
  AttrType.positiveAttr(undefined)
  expect(map).toEqual({ [CRT]: 0, [HP]: -1 })
  expect(AttrType.filterAttrByType([ATK, HP], { [HP]: 500 })).toEqual([
    { type: ATK, value: 0 },
    { type: HP, value: 500 },
  ])
  const types = [CRT, SPD, HP_PER, 999, HP, ATK].map(type => ({ type, value: 1 }))
  // A type outside the fixed order ranks at 8 plus its number: 7 gives 15, 999 gives 1007.
  expect(AttrType.sort(types).map(a => a.type)).toEqual([ATK, HP, HP_PER, SPD, CRT, 999])
})
