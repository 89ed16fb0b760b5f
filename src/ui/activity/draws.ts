import { bannerPopup, timeLeft } from '../pieces'

export const ActLuckyBagUI = bannerPopup('icon/headLuckyBag.jpg', 1030, [timeLeft('labTime', '开奖倒计时：', { centerX: 0, y: 204 })])
export const LuckFishUI = bannerPopup('icon/headKoi.jpg', 1000, [timeLeft('labTime', '活动时间：', { x: 30, y: 144 })])
