import { bannerPopup, closeButton, costAsk, popup, timeLeft } from '../pieces'

export const GoldenEggUI = bannerPopup('icon/headEgg.jpg', 1000, [timeLeft('labTime', '活动时间：', { x: 30, y: 144 })])
export const SecretBox1UI = popup('乾坤宝匣', { width: 750, height: 1000 }, [
  timeLeft('labTime', '剩余时间：', { centerX: 0, bottom: 60 }),
  closeButton(),
])

export const GoldenEggBuyUI = costAsk('次数购买', [])
