import { image, view } from '../../engine'
import { closeButton, timeLeft } from '../pieces'
import { eventPage } from './bare'

export const ActPersonUI = eventPage('icon/hengfu10015.jpg')
export const ExchangeUI = eventPage('img/Activity/exchange.jpg')

export const TimeGiftUI = view({ width: 750, top: 0, bottom: 0, centerX: 0 }, [
  image({ skin: 'common/lilian1.jpg', runtime: 'uiScript/BgScaleImage' }),
  image({ var: 'imgBanner', skin: 'icon/gift1.jpg', y: 310 }),
  timeLeft('labTime', '购买倒计时：', { x: 24, y: 520 }),
  closeButton({ x: 706, y: 156 }),
])
