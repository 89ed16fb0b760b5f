import { image, view } from '../../engine'
import { pictureButton } from '../frames'

export const WeChat1UI = view({ width: 700, height: 700, centerX: 0, centerY: 0 }, [
  image({ skin: 'img/wechat/account.png' }),
  pictureButton('img/baseUI/close.png', { var: 'btnClose', x: 672, y: 28 }),
])
