/*
 * Lays out the tip of a rune: power, base attributes, attributes that come with levels, skills,
 * and buttons for what can be done with it.
 */
import { attributeLines, blueButton, handles, redDot, section, skillLines, tip, tipPaper, words } from '../pieces'

/**
 * The sections share this column and set no `y`, so their heights are not fixed here.
 */
const part = { x: 24, width: 546 }
/** An attribute that comes with a level. */
const level = <const S extends 0 | 1 | 2>(index: S) =>
  [
    words('', { var: `labAttr${index}`, x: 60, y: 48 + index * 34 }),
    words(`${index * 5 + 5}级激活`, { var: `labLv${index}`, x: 300, y: 48 + index * 34, width: 190, align: 'right' }),
  ] as const

/**
 * The level lines are numbered from 0: they stand at 48, 82 and 116 and are captioned with levels
 * 5, 10 and 15.
 */
export const RuneDetailUI = tip([
  words('', { var: 'labCP', x: 164, y: 84, color: '#ffd76a' }),
  tipPaper,
  section('基础属性', { ...part, var: 'boxAttr' }, [attributeLines({ var: 'listAttr', x: 12, y: 46, width: 522, repeatX: 2 })]),
  section('等级属性', { ...part, var: 'boxLevel' }, [...level(0), ...level(1), ...level(2)]),
  section('玺印技能', { ...part, var: 'boxSkill' }, [
    skillLines({ var: 'listSkill', y: 42, width: 546 }),
    blueButton('技能预览', { var: 'btnPreview', x: 478, y: 20, width: 128, height: 46, labelSize: 20 }),
  ]),
  handles(
    'boxHandle',
    {
      btnMerge: '合成',
      btnTupo: '突破',
      btnUp: '强化',
      btnReforge: '重铸',
      btnDecompose: '分解',
      btnRuneOff: '卸下',
      btnRuneOn: '穿戴',
      btnReplace: '替换',
    },
    ['btnTupo', 'btnUp'],
  ),
  redDot('dotTupo', {}),
])
