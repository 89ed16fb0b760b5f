import { html, panel, view } from '../../engine'
import { closeHint, ink, scroll, scrollTitle } from '../pieces'

/** As high as its text; see the manager. */
export const ExplainTipsUI = view({ width: 640, height: 300, centerX: 0, centerY: 0 }, [
  ...scroll,
  scrollTitle('说明'),
  panel({ var: 'panelTip', x: 54, y: 88, width: 532, height: 160, vScrollBarSkin: ' ' }, [
    html({ var: 'htmlTip', width: 532, fontSize: 26, leading: 10, color: ink.body }),
  ]),
  closeHint,
])
