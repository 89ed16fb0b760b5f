/** Side tabs and round buttons of the artifacts. */
import { azure, jade } from '../palette'
import { entry, type Pictures, sideTabs } from './picture'

export const artifact: Pictures = {
  ...sideTabs({ 'tab0.png': '升级', 'tab1.png': '技能', 'tab2.png': '精炼' }, 80, 150),
  'seal.png': entry('token', '圣印'),
  'redo.png': entry('crystal', '重铸', azure.base),
  'show.png': entry('tripod', '总览', jade.deep),
}
