/*
 * Builds the celebration that shows rewards as a centred list, each cell an item box with its name
 * below. The cells take no mouse input, so a tap on one is not held back by it.
 */
import { box, list } from '../../engine'
import { celebration, ink, words } from '../pieces'

// a tap anywhere closes the celebration
const reward = box({ width: 150, height: 165, mouseEnabled: false, runtime: 'play/common/grid/GridCell' }, [
  box({ name: 'boxCtn', x: 15, width: 120, height: 120 }),
  words('', { name: 'labName', y: 124, width: 150, align: 'center', color: ink.light }),
])

export const ComRwdUI = celebration('common/Title_3.png', 395, [
  list({ var: 'listRwd', centerX: 0, centerY: 16, vScrollBarSkin: ' ', runtime: 'uiScript/EffectShowList' }, reward),
])
