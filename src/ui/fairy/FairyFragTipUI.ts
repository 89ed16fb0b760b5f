/*
 * Lays out the tip for a fairy's fragments, with a description, a preview of the skill and the
 * actions; the description's x of 36 and width of 522 match a 546 column at 24, inset by 12.
 */
import { html } from '../../engine'
import { handles, ink, section, skillLine, tip, tipPaper, words } from '../pieces'

export const FairyFragTipUI = tip([
  words('类型:仙器碎片', { x: 164, y: 80, color: ink.light }),
  tipPaper,
  html({ var: 'htmlDesc', x: 36, width: 522, fontSize: 24 }),
  section('仙器技能预览', { var: 'boxPreview', x: 24, width: 546 }, [skillLine({ var: 'boxSkill', y: 42, width: 546 })]),
  handles('boxHandle', { btnGet: '来源', btnResolve: '分解', btnMerge: '合成' }, 'btnMerge'),
])
