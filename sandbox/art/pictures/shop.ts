/** The shops: side tabs, and the mark of scrolls that a hero has learned from. */
import { jade } from '../palette'
import { cornerTag } from '../ui'
import { type Pictures, sideTabs } from './picture'

export const shop: Pictures = {
  ...sideTabs({ 'tab0.png': '元宝', 'tab1.png': '灵尘', 'tab2.png': '积分', 'tab3.png': '技能' }, 80, 150),
  'learned.png': { size: [72, 72], draw: () => cornerTag('已学', 70, jade.deep) },
}
