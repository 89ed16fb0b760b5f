/*
 * Lays out a tip for the totem with three rich text lines under a caption.
 */
import { html } from '../../engine'
import { tip, words } from '../pieces'

/**
 * No y is set; whoever fills the lines places them.
 */
const attribute = <const V extends string>(name: V) => html({ var: name, x: 24, width: 546, fontSize: 26, color: '#ded5c3' })

export const TotemTipsUI = tip([
  words('类型:图腾被动', { x: 164, y: 92, fontSize: 26, color: '#8e8475' }),
  attribute('htmlAttr0'),
  attribute('htmlAttr1'),
  attribute('htmlAttr2'),
])
