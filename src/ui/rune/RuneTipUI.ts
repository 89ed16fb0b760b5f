/*
 * Lays out three tips: one describes a rune, one lists the attributes and skills that could appear
 * on it, and one is a fixed sample without any `var` to fill.
 */
import { html, image, view } from '../../engine'
import { ink, section, tip, tipPaper, words } from '../pieces'

/**
 * Shared by two tips, so both are filled through `labTypeDesc`.
 */
const type = words('', { var: 'labTypeDesc', x: 164, y: 84, width: 410, color: ink.light })

/**
 * `htmlDesc` has no `y` and needs to be placed at runtime.
 */
export const RuneTipUI = tip([
  type,
  words('', { var: 'labUseDesc', x: 164, y: 116, width: 410, color: ink.light }),
  html({ var: 'htmlDesc', x: 32, width: 530, fontSize: 24 }),
])

/**
 * Two type parameters keep the names of both the section and its text as literal types.
 */
const possible = <const B extends string, const H extends string>(name: B, caption: string, desc: H) =>
  section(caption, { var: name, x: 24, width: 546 }, [html({ var: desc, x: 12, y: 48, width: 522, fontSize: 24, leading: 6 })])

export const RunePreviewTipUI = tip([
  type,
  tipPaper,
  possible('boxAttr', '可出现属性', 'attrDesc'),
  possible('boxSkill', '可出现的技能', 'skillDesc'),
])

/** How a skill would look in a tip. */
export const RunetipsUI = view({ width: 594, height: 300, centerX: 0, centerY: 0 }, [
  image({ skin: 'img/baseUI/tips_1.png', left: 0, right: 0, top: 0, bottom: 0 }),
  image({ skin: 'icon/skill4.png', x: 30, y: 30, width: 90, height: 92 }),
  words('初级敏捷  Lv.1', { x: 140, y: 36, fontSize: 32, color: ink.light }),
  words('类型:', { x: 140, y: 86, color: ink.light }),
  words('被动技能', { x: 200, y: 86, color: '#a9f07e' }),
  words('无冷却时间', { x: 32, y: 150, color: '#ded5c3' }),
  words('技能已满级', { x: 32, y: 200, color: '#ffd76a' }),
])
