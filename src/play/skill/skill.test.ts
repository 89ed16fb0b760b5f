/*
 * Builds skill cells from small layouts and compares the texts, colours and greyness they end up
 * with. useRows supplies two skills for the lookups, and the path in each case picks the class by
 * the name that layouts use. A helper flattens a cell's parts to strings, so that one comparison
 * covers them.
 */
import { expect, test } from 'vitest'
import { useRows } from '../../../test/rows'
import { StageConfig } from '../../boot/StageConfig'
import { box, build, html, type HtmlText, type Label, type LayoutNode, label, panel, type Sprite } from '../../engine'
import type { BaseCell } from '../common/BaseCell'

StageConfig.init()
useRows({
  SKILL: [
    { id: 112, name: '万剑归宗', level: 2, type: 1, desc: '伤害', icon: 'skill5' },
    { id: 131, name: '御风', level: 1, type: 2, desc: '', icon: 'skill4' },
  ],
})

/** Texts in their order, with the colours that the cell chooses. */
const look = (part: Sprite): string[] => {
  const { text, innerHTML, color } = part as Label & HtmlText,
    own = innerHTML === undefined ? text : innerHTML.replace(/<.*?>/g, '')
  // #111111 is the colour that the test layouts start with, so only a colour that the cell has set
  // is added. An empty text stays '' without a colour, while parts without text are undefined and
  // drop out.
  return [own && color !== '#111111' ? `${own} ${color}` : own, ...part.children.flatMap(look)].filter(shown => shown !== undefined)
}

test('a skill with what the layout has places for', () => {
  const word = (name: string) => label({ name, color: '#111111' }),
    desc = html({ name: 'labDesc', width: 200, color: '#111111' }),
    details = [...['labName', 'labNameLv', 'labType'].map(word), panel({ name: 'panelDesc' }, [desc])]
  // Skill 0 has no row: its cases expect empty texts rather than those of the skill shown before.
  const cases: [path: string, parts: LayoutNode[], data: unknown, gray: boolean, ...shown: string[]][] = [
    ['SkillCell2', details, { tid: 112 }, false, '万剑归宗', '万剑归宗 2级', '主动', '伤害'],
    ['SkillCell2', details, { tid: 131, enabled: false }, true, '御风', '御风 1级', '被动', ''],
    ['SkillCell2', details, { tid: 0 }, false, '', '', '', ''],
    ['SkillCell3', [word('colorName'), desc], { tid: 112 }, false, '万剑归宗 #873aa7', '伤害'],
    ['SkillLabelCell', [word('labNameLv')], 112, false, '[万剑归宗2级] #873aa7'],
    ['SkillLabelCell', [word('colorName')], { tid: 131 }, false, '[御风] #683f12'],
    ['SkillLabelCell', [word('labNameLv')], 0, false, ''],
  ]
  for (const [path, parts, data, gray, ...shown] of cases) {
    const ctn = box({ name: 'boxCtn', width: 90, height: 92 }),
      cell = build(box({ runtime: `play/skill/${path}` }, [...parts, ctn])) as BaseCell<unknown>
    // first something else: no part may keep what it showed
    for (const other of cases) if (other[0] === path) cell.dataSource = other[2]
    cell.dataSource = data
    // Only the cell's own places count, not what the grid puts into boxCtn.
    const texts = cell.children.filter(({ name }) => name !== 'boxCtn').flatMap(look)
    expect([path, data, cell.gray, ...texts]).toEqual([path, data, gray, ...shown])
  }
})
