/*
 * Shows the gains of idle fighting on a celebration screen: the level with its progress, the time
 * spent and a grid of rewards.
 */
import { box, image, label, list } from '../../engine'
import { celebration, ink, outlined, words } from '../pieces'

/**
 * Five cells of 134 fill the list's 670 exactly, which is why the list has no spaceX. Two rows
 * with their gap take 156 + 10 + 156 = 322 of its 330.
 */
const reward = box({ width: 134, height: 156, runtime: 'play/common/grid/GridCell' }, [
  box({ name: 'boxCtn', x: 12, width: 110, height: 110 }),
  words('', { name: 'labName', y: 116, width: 134, align: 'center', fontSize: 20, color: ink.light }),
])

/**
 * The fill lies 5 inside its track on all sides, 410 by 18 within 420 by 28, and labExp covers the
 * track's full area after it, so the numbers stay readable over the fill.
 */
export const AdvProfitUI = celebration(
  'common/Title_6.png',
  590,
  [
    label({ ...outlined, var: 'labLv', x: 110, y: 76, fontSize: 28 }),
    image({ skin: 'img/baseUI/Progress4bg.png', x: 210, y: 78, width: 420, height: 28 }),
    image({ var: 'pbExp', skin: 'img/baseUI/Progress4.png', x: 215, y: 83, width: 410, height: 18, runtime: 'uiScript/ProgBar' }),
    label({ ...outlined, var: 'labExp', x: 210, y: 78, width: 420, height: 28, align: 'center', valign: 'middle', fontSize: 20 }),
    words('挂机收益:', { x: 235, y: 124, fontSize: 28, color: ink.light }),
    words('', { var: 'labTime', x: 370, y: 124, fontSize: 28, color: '#9be36a' }),
    list(
      {
        var: 'listRwd',
        x: 40,
        y: 180,
        width: 670,
        height: 330,
        repeatX: 5,
        spaceY: 10,
        vScrollBarSkin: ' ',
        runtime: 'uiScript/EffectShowList',
      },
      reward,
    ),
    words('VIP可获额外收益加成', { y: 536, width: 750, align: 'center', fontSize: 22, color: '#ffe6a3' }),
  ],
  'backImage',
)
