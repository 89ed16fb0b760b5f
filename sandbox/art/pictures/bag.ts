/** Side tabs of the bag, the last one of which the hero screen shares, and the mark of props that run out. */
import { azure } from '../palette'
import { cornerTag } from '../ui'
import { type Pictures, sideTabs } from './picture'

export const bag: Pictures = {
  ...sideTabs(
    { 'btn_0.png': '道具', 'btn_2.png': '装备', 'btn_3.png': '碎片', 'btn_1.png': '玺印', 'mingge.png': '兽魂', 'btn_5.png': '仙器' },
    80,
    150,
  ),
  'limited.png': { size: [64, 64], draw: () => cornerTag('限', 62, azure.deep) },
}
