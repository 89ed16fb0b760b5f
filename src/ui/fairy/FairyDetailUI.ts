/*
 * Lays out the tip that describes one fairy: its score and hero at the top, then attributes,
 * skills, a row of actions and a closing note on the paper. The blocks after `tipPaper` give no y,
 * so their vertical places are not settled by the numbers here.
 */
import { box, html } from '../../engine'
import { attributeLines, handles, ink, section, skillLines, tip, tipPaper, words } from '../pieces'

/**
 * The column that the blocks on the paper share. Contents inset by 12 are 522 wide, as 12 + 522 +
 * 12 = 546.
 */
const part = { x: 24, width: 546 }

export const FairyDetailUI = tip([
  words('(仙器)', { var: 'labType', y: 38 }),
  words('评分:', { x: 164, y: 80, color: ink.light }),
  words('', { var: 'labCP', x: 226, y: 80, color: '#ffd76a' }),
  words('', { var: 'labHeroTip', x: 164, y: 112, color: ink.light }),
  words('', { var: 'labHeroName', x: 226, y: 112, color: '#a9f07e' }),
  tipPaper,
  section('基础属性', { ...part, var: 'boxAttr' }, [attributeLines({ var: 'listAttr', x: 12, y: 46, width: 522, repeatX: 2 })]),
  section('仙器技能', { ...part, var: 'boxSkill' }, [
    words('', { var: 'skillTip', y: 46, width: 546, align: 'center', fontSize: 22, color: '#8a8278' }),
    skillLines({ var: 'listSkill', y: 74, width: 546 }),
  ]),
  handles('boxOprate', { btnLevelUp: '升星', btnResolve: '分解', btnOn: '穿戴', btnOff: '卸下', btnExchange: '更换' }, 'btnLevelUp'),
  box({ ...part, var: 'boxTip' }, [html({ var: 'labDesc', x: 12, width: 522, fontSize: 22, align: 'center' })]),
])
