import { bannerPopup, timeLeft } from '../pieces'

const time = (caption: string) => timeLeft('labTime', caption, { x: 30, y: 144 })

export const ActSoulUPUI = bannerPopup('icon/headSoulUp.jpg', 820, [time('活动时间：')])
export const skinshopUI = bannerPopup('icon/headSkin.jpg', 1040, [time('剩余时间：')])
export const skinshop2UI = bannerPopup('icon/headSkin.jpg', 940, [time('剩余时间：')])
