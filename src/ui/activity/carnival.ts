import { image, view } from '../../engine'
import { closeButton, timeLeft, title } from '../pieces'

export const ActivityQRMBUI = view({ width: 750, top: 0, bottom: 0, centerX: 0 }, [
  image({ skin: 'common/bg_Activity.jpg', runtime: 'uiScript/BgScaleImage' }),
  title('七日历练', { x: 30, y: 96, width: 300, fontSize: 60 }),
  timeLeft('labTime', '剩余时间：', { x: 380, y: 130 }),
  closeButton({ x: 706, y: 148 }),
])
