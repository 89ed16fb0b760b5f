import { html, image, panel, view } from '../../engine'
import { ink, title } from '../frames'

/** As high as its text; see the manager. */
export const ExplainTipsUI = view({ width: 640, height: 300, centerX: 0, centerY: 0 }, [
  image({ skin: 'img/baseUI/paper_5.png', left: 0, right: 0, top: 0, bottom: 0 }),
  image({ skin: 'img/baseUI/rise_2.png', x: 150, y: -20 }),
  title('说明', { x: 170, y: -14, width: 300, height: 62, fontSize: 42 }),
  panel({ var: 'panelTip', x: 54, y: 88, width: 532, height: 160, vScrollBarSkin: ' ' }, [
    html({ var: 'htmlTip', width: 532, fontSize: 26, leading: 10, color: ink.body }),
  ]),
])
