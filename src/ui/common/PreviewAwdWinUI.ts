import { box, list } from '../../engine'
import { blueButton, popup } from '../frames'

const reward = box({ width: 144, height: 144, runtime: 'play/common/grid/GridCell' }, [
  box({ name: 'boxCtn', x: 12, y: 12, width: 120, height: 120 }),
])

export const PreviewAwdWinUI = popup('奖励预览', { width: 680, height: 360 }, [
  list(
    { var: 'prizeList', x: 50, y: 88, width: 580, height: 144, repeatY: 1, hScrollBarSkin: ' ', runtime: 'uiScript/CenterList' },
    reward,
  ),
  blueButton('确定', { var: 'btnSure', x: 340, y: 284 }),
])
