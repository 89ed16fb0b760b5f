/*
 * Lays out the popup in which a formation is picked from a single row and confirmed with the
 * button below. Each cell of the row is driven by `FormationCell`. Its parts carry a `name`
 * because they recur in every cell, while what stands here once carries a `var`.
 */
import { box, image, list, script } from '../../engine'
import { closeButton, goldButton, ink, popup, words } from '../pieces'

/**
 * A cell takes 132 and a gap of 2, so four of them need 534 of the 606. A fifth begins at 536 and
 * is cut off by the edge until the row is scrolled.
 */
export const FormationUI = popup('阵法切换', { width: 690, height: 514 }, [
  image({ skin: 'img/baseUI/bg5.png', x: 34, y: 72, width: 622, height: 230 }),
  list(
    { var: 'listFormation', x: 42, y: 82, width: 606, height: 210, repeatY: 1, spaceX: 2, hScrollBarSkin: ' ', elasticEnabled: true },
    box({ width: 132, height: 210, runtime: 'play/position/FormationCell' }, [
      script('uiScript/ScaleClick'),
      image({ name: 'imgIcon', x: 10, y: 16, width: 112, height: 112 }),
      image({ name: 'selectBox', skin: 'img/Sanctuary/mask.png', y: 6, width: 132, height: 132 }),
      image({ name: 'imgCur', skin: 'img/baseUI/gou.png', x: 78, y: 88, width: 50, height: 44 }),
      words('', { name: 'labName', y: 156, width: 132, align: 'center', fontSize: 26, color: ink.dark }),
    ]),
  ),
  words('点击图标选中阵法', { y: 318, width: 690, align: 'center' }),
  words('九宫阵可站任意位置，其余阵法定下前后排，换人不乱阵', { y: 352, width: 690, align: 'center', fontSize: 22 }),
  goldButton('确定', { var: 'btnSure', x: 345, y: 432 }),
  closeButton(),
])
