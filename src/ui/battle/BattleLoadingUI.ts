/*
 * Builds the loading screen before a fight, with name, text and bar as fields to fill.
 */
import { image, text } from '../../engine'
import { filling, line, loading, plate } from './loading'

export const BattleLoadingUI = loading(
  'common/loading1.jpg',
  text({ ...plate, var: 'labName' }),
  text({ ...line, var: 'labDesc' }),
  image({ ...filling, var: 'progBar', runtime: 'uiScript/ProgBar' }),
  '战斗资源准备中',
)
