/** Friends: side tabs, and the signs of men and women. */
import { azure, gold, lacquer } from '../palette'
import { edge, ellipse, linear, stroke } from '../svg'
import { type Picture, type Pictures, sideTabs } from './picture'

/** A ring with an arrow up or a cross below it, on a round ground. */
const sign = (colours: [string, string], mark: string): Picture => ({
  size: [44, 44],
  draw: () => ellipse(22, 22, 20, 20, linear(colours), edge(gold.deep, 2.5)) + stroke(mark, '#fffdf1', 4),
})

export const friend: Pictures = {
  ...sideTabs({ 'tab0.png': '好友', 'tab1.png': '礼物', 'tab2.png': '申请', 'tab3.png': '黑名单' }, 80, 150),
  'sex0.png': sign([azure.light, azure.deep], 'M25,20 L32,12 M25,12 H32 V19 M24,26 A7,7 0 1 1 23.9,25.9'),
  'sex1.png': sign([lacquer.light, lacquer.deep], 'M22,24 V35 M17,30 H27 M28,17 A6,6 0 1 1 27.9,16.9'),
}
