/*
 * Checks the texts that players read: coloured fragments, filled gaps, shortened amounts, numerals
 * and durations, and the rows that items find. Small sets of template rows stand in the table
 * readers before each test. Markup is judged by running it through the engine's own parser, so the
 * tests hold to what is seen and not to how the markup is written.
 */
import { beforeEach, expect, test } from 'vitest'
import type { Run } from '../../engine/text/lines'
import { parseHtml } from '../../engine/text/markup'
import { ItemType } from '../../protocol'
import { type TplKey, tables } from '../../protocol/tables'
import type { Table } from '../../protocol/tables/table'
import { TplMan } from '../tpl/TplMan'
import { TplReader } from '../tpl/TplReader'
import { StrUtil } from './StrUtil'
import { type Item, TplQuery } from './TplQuery'

const rows = {
  HTML_TEXT_TYPE: [
    { id: 2210, colour: '#683f12' },
    { id: 2208, colour: '#cd6213' },
  ],
  MASK_WORD: [
    { id: 1, content: '客服' },
    { id: 2, content: '' },
  ],
  EXPLAINTIP: [{ id: 7, text: '花费{}元宝\n得到{ds}' }],
  PROP: [
    { id: 200004, name: '元宝', icon: 'm1', quality: 4 },
    { id: 55, name: '哪吒碎片', quality: 3 },
  ],
  FRAGMENT: [{ id: 55, cost: 30 }],
  MING_GE: [{ id: 9, name: '青龙', quality: 2 }],
  MING_GE_QUALITY: [{ id: 2, name: '乙' }],
}

beforeEach(() => {
  for (const [key, list] of Object.entries(rows)) {
    // A new reader for each table, filled directly: the rows skip the parsing of `init` and are
    // found under their id, as its default store would put them.
    const reader = new TplReader(tables[key as TplKey] as Table)
    for (const row of list) reader.datas[row.id] = row
    TplMan.getIns().tplInsDic[tables[key as TplKey].name] = reader
  }
})
/** What players see of a fragment, one entry for each colour and link. */
function seen(html: string) {
  const runs: Run[] = []
  // Neighbouring runs of one colour and link are joined, so it does not matter where the parser
  // cuts. Each run is copied first, since its text grows here.
  for (const run of parseHtml(html)) {
    const last = runs.at(-1)
    if (last && last.color === run.color && last.link === run.link) last.text += run.text
    else runs.push({ ...run })
  }
  return runs
}

test('a chat text shows its links in their colours and hands their payload over unchanged; all else is plain text', () => {
  // The payload holds a bracket, a tag and an entity, which would break it if it were read or
  // escaped as markup.
  const payload = '{"type":3,"name":"a>b<br>&amp;"}'
  // Neither `<f00#` without a text nor the link without its closing bracket is complete, so both
  // stay as they were typed.
  expect(seen(StrUtil.str2Html(`<b>看\n<link${payload} 2208 [元宝×5]>，<f00#急><link12 9 `, 2210, 'chat'))).toEqual([
    { text: '<b>看\n', color: '#683f12' },
    { text: '[元宝×5]', color: '#cd6213', link: payload },
    { text: '，<f00#急><link12 9 ', color: '#683f12' },
  ])
})

test('a text of the tables may colour single words', () => {
  expect(seen(StrUtil.str2Html('造成<c0392b#{}%>伤害\n<b>'))).toEqual([
    { text: '造成', color: '#683f12' },
    { text: '{}%', color: '#c0392b' },
    { text: '伤害\n<b>', color: '#683f12' },
  ])
  // The colour named in the text gives way to a lighter one on a dark ground.
  expect(seen(StrUtil.str2Html('造成<c0392b#{}%>', StrUtil.ON_DARK))[1].color).toBe('#ff9a85')
})

test('texts with gaps are filled in order, and gaps without a value stay', () => {
  // "$&" would insert the match itself if it were handed to String.replace as a plain replacement.
  // {ds} stays here because the three values are used up; the row below shows it filled.
  expect(StrUtil.replaceDS('{}、{d}、{s}、{ds}、{x}', [1, '$&', '三'])).toBe('1、$&、三、{ds}、{x}')
  expect(seen(StrUtil.replaceDS(StrUtil.getHtmlExplainTipById(7), [5, '神器']))).toEqual([
    { text: '花费5元宝\n得到神器', color: '#683f12' },
  ])
})

test('amounts, numerals and durations', () => {
  // Amounts are cut, not rounded: 199,999 is 19.9万, as 20万 would promise more than there is.
  const amounts: [number, string][] = [
    [0, '0'],
    [99_999.9, '99999'],
    [100_000, '10万'],
    [199_999, '19.9万'],
    [1_000_000, '100万'],
    [99_999_999, '9999.9万'],
    [123_456_789, '1.2亿'],
  ]
  for (const [n, text] of amounts) expect(StrUtil.num2Str(n)).toBe(text)
  // Ten and twelve go without a leading 一, but 110 has it after the hundred; two empty places in
  // 2005 give a single 零.
  const numerals: [number, string][] = [
    [1, '一'],
    [10, '十'],
    [12, '十二'],
    [20, '二十'],
    [101, '一百零一'],
    [110, '一百一十'],
    [2005, '二千零五'],
  ]
  for (const [n, text] of numerals) expect(StrUtil.num2Chinese(n)).toBe(text)
  // Only the largest unit is told, cut to a whole number, and a negative age counts as 0.
  const ages: [number, string][] = [
    [-5, '0秒'],
    [59_999, '59秒'],
    [3_600_000, '1小时'],
    [86_400_000 * 3.9, '3天'],
  ]
  for (const [ms, text] of ages) expect(StrUtil.time2Str1(ms)).toBe(text)
  // A minus is a sign at the start of a number and a separator between two: "-40" stays negative,
  // "4-6" gives 4 and 6.
  expect(['12#13|1.5', '-40#.5', '4-6', '', undefined].map(StrUtil.splitToNumArr)).toEqual([[12, 13, 1.5], [-40, 0.5], [4, 6], [], []])
})

test('masked words are found, and an empty row masks nothing', () => {
  // Every text contains the empty string, so the empty row would mask everything if it were
  // searched for.
  expect(['小客服1', '客 服'].map(StrUtil.illegalWordCheck)).toEqual([true, false])
})

test('every item finds its rows', () => {
  const query = (item: Item, type?: number) => {
    TplQuery.queryItem(item, type)
    return [item.baseTpl?.name, item.qualityTpl?.name, item.fragTpl?.cost]
  }
  expect(query({ type: ItemType.WEALTH, tid: 1 })).toEqual(['元宝', undefined, undefined])
  // A fragment draws on two tables under one id: the name comes from PROP, the cost from FRAGMENT.
  expect(query({ type: ItemType.FRAGMENT, tid: 55 })).toEqual(['哪吒碎片', undefined, 30])
  expect(query({ tid: 9 }, ItemType.MING_GE)).toEqual(['青龙', '乙', undefined])
  // An id without a row leaves the fields undefined and does not throw.
  expect(query({ type: ItemType.PROP, tid: 404 })).toEqual([undefined, undefined, undefined])
  // The mark between two items has no colour of its own, and the separator at the end adds no
  // third item.
  expect(seen(StrUtil.getHtmlByItemStr('0:1:100#4:55:3#'))).toEqual([
    { text: '元宝×100', color: '#cd6213' },
    { text: '、' },
    { text: '哪吒碎片×3', color: '#873aa7' },
  ])
})
