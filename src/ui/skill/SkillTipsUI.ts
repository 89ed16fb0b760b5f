/*
 * Lays out a skill's tip: icon and type on top, then description, cooldown, buffs and level gains.
 */
import { box, html, image } from '../../engine'
import { tip, words } from '../pieces'

/**
 * Shared by texts and dividing lines, so both end at the same right edge.
 */
const WIDTH = 546

/**
 * From labDesc down the blocks carry no y of their own.
 */
export const SkillTipsUI = tip([
  box({ var: 'boxHeroCtn', x: 33, y: 33, width: 102, height: 102 }),
  words('类型:', { x: 164, y: 92, fontSize: 26, color: '#8e8475' }),
  words('', { var: 'labType', x: 232, y: 92, fontSize: 26, color: '#ded5c3' }),
  html({ var: 'labDesc', x: 24, width: WIDTH, fontSize: 26, leading: 8 }),
  html({ var: 'htmlCD', x: 24, width: WIDTH, fontSize: 24, color: '#ded5c3' }),
  box({ var: 'boxBuff', x: 24, width: WIDTH }, [image({ var: 'lineImg', skin: 'img/baseUI/line.png', width: WIDTH })]),
  box({ var: 'boxLvUp', x: 24, width: WIDTH }, [
    image({ skin: 'img/baseUI/line.png', width: WIDTH }),
    html({ var: 'htmlLvUp', y: 24, width: WIDTH, fontSize: 24, color: '#8e8475' }),
  ]),
])
