/*
 * Shows the appraised pieces in a celebration, in a centred list whose script is EffectShowList.
 */
import { box, list } from '../../engine'
import { celebration, ink, words } from '../pieces'

/**
 * The icon of 120 is inset by 15 to sit in the middle of the 150 wide name.
 */
const piece = box({ width: 150, height: 165, runtime: 'play/common/grid/GridCell' }, [
  box({ name: 'boxCtn', x: 15, width: 120, height: 120 }),
  words('', { name: 'labName', y: 124, width: 150, align: 'center', color: ink.light }),
])

export const EquipRefineResultUI = celebration(
  'img/Refine/jdwc.png',
  395,
  [list({ var: 'listRwd', centerX: 0, centerY: 16, vScrollBarSkin: ' ', runtime: 'uiScript/EffectShowList' }, piece)],
  'imgTitle',
)
