/*
 * Lays out the tip of a hero fragment. Type and purpose are fixed words without a field; only the
 * description and the buttons vary.
 */
import { html } from '../../engine'
import { handles, ink, tip, words } from '../pieces'

export const FragTipUI = tip([
  words('类型:英雄碎片', { x: 164, y: 80, color: ink.light }),
  words('作用:英雄合成', { x: 164, y: 112, color: ink.light }),
  html({ var: 'htmlDesc', x: 32, width: 530 }),
  handles('boxHandle', { btnGet: '来源', btnDetail: '详情', btnMerge: '合成' }, 'btnMerge'),
])
