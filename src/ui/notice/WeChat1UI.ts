/*
 * Centres one picture on the screen, with a button to close it.
 */
import { image, view } from '../../engine'
import { closeButton } from '../pieces'

export const WeChat1UI = view({ width: 700, height: 700, centerX: 0, centerY: 0 }, [
  image({ skin: 'img/wechat/account.png' }),
  closeButton({ x: 672, y: 28 }),
])
