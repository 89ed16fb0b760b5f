/** Side tabs of the bag; the hero screen shares the last one. */
import { sideTabs } from './picture'

export const bag = sideTabs(
  { 'btn_0.png': '道具', 'btn_2.png': '装备', 'btn_3.png': '碎片', 'btn_1.png': '符文', 'mingge.png': '命格', 'btn_5.png': '仙器' },
  80,
  150,
)
