/*
 * Shows what a treasure hunt has brought in: the time spent, three kinds of income side by side,
 * the prizes in a scrolling list and a button to collect them.
 */
import { image, list } from '../../engine'
import { closeButton, goldButton, icon, ink, popup, scrollTitle, words } from '../pieces'
import { income } from './pieces'

/**
 * A line over the full width of the popup, so its words are centred without a computed x.
 */
const line = { width: 680, align: 'center' } as const

/**
 * Four prizes fill a row exactly: 4 x 120 + 3 x 20 = 540, the width of the list.
 */
export const HappySpace4UI = popup('', { width: 680, height: 850 }, [
  scrollTitle('收益', 'titleTxt'),
  words('寻宝时间', { ...line, y: 82, fontSize: 26, color: ink.accent }),
  words('', { ...line, var: 'timesLab', y: 116, fontSize: 36, color: ink.enough }),
  income({ var: 'rwd1', x: 54, y: 176 }),
  income({ var: 'rwd2', x: 250, y: 176 }),
  income({ var: 'rwd3', x: 446, y: 176 }),
  words('寻宝有几率获得黄色神装', { ...line, var: 'desTitle', y: 240, fontSize: 22 }),
  image({ skin: 'img/baseUI/bg5.png', x: 40, y: 280, width: 600, height: 410 }),
  words('寻宝奖励', { ...line, var: 'getRwdTitle', y: 294, fontSize: 26, color: ink.accent }),
  list({ var: 'prizeList', x: 70, y: 338, width: 540, height: 340, repeatX: 4, spaceX: 20, spaceY: 14, vScrollBarSkin: ' ' }, icon(120)),
  goldButton('领取奖励', { var: 'btnGet', x: 340, y: 754, width: 240 }),
  closeButton(),
])
