import { image, view } from '../../engine'
import { bannerPopup, closeButton, timeLeft } from '../pieces'

const time = timeLeft('labTime', '活动倒计时：', { centerX: 0, bottom: 140 })

export const RuneReforgeGiftUI = bannerPopup('icon/headReforge.jpg', 640, [time])
export const SoulGiftUI = bannerPopup('icon/headSoul.jpg', 900, [time])
export const TotemGiftUI = view({ width: 750, height: 925, centerX: 0, centerY: 0 }, [
  image({ skin: 'common/bg_totemgift.png' }),
  time,
  closeButton({ right: 0, top: 190 }),
])
