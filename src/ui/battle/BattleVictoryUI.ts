/*
 * Lays out the window for a won battle: effects around a panel, rewards in a list, two buttons and
 * a closing countdown. `var` makes a node a field of the screen, while `name` marks a part within
 * a repeated cell.
 */
import { box, image, list, view } from '../../engine'
import { blueButton, goldButton, ink, pictureButton, title, words } from '../pieces'

const effects = <const V extends string>(field: V) => box({ var: field, width: 750, height: 150, mouseEnabled: false })
const reward = box({ width: 150, height: 164, runtime: 'play/common/grid/GridCell' }, [
  box({ name: 'boxCtn', x: 15, width: 120, height: 120 }),
  words('', { name: 'labName', y: 126, width: 150, align: 'center', fontSize: 22, color: ink.light }),
])

/**
 * Later children are painted over earlier ones, so `box4` lies behind the panel and the other
 * effects before it. The list gets 708 - 240 - 140 = 328, two rows of 164.
 */
export const BattleVictoryUI = view({ width: 750, height: 708, centerX: 0, centerY: 0 }, [
  effects('box4'),
  image({ skin: 'common/bg_ViFa.png', top: 96, bottom: 0, width: 750 }),
  effects('box2'),
  effects('box3'),
  effects('box1'),
  title('', { var: 'labTitle', y: 186, width: 750, height: 44, fontSize: 32 }),
  pictureButton('img/baseUI/Hurt.png', { var: 'btnStatis', x: 690, y: 190 }),
  list({ var: 'listRwd', top: 240, bottom: 140, width: 750, repeatX: 5, vScrollBarSkin: ' ', runtime: 'uiScript/CenterList' }, reward),
  blueButton('确定', { var: 'btnSure', x: 200, bottom: 56 }),
  goldButton('挑战下一层', { var: 'btnReturn', x: 530, bottom: 56, width: 240 }),
  words('10秒后关闭', { var: 'labCD', bottom: 18, width: 750, align: 'center', fontSize: 22, color: ink.light }),
])
