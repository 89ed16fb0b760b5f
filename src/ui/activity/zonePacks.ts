import { closeButton, popup, timeLeft } from '../pieces'

const packs = (caption: string) =>
  popup('全服限购', { width: 750, height: 1150 }, [timeLeft('labTime', caption, { centerX: 0, y: 56 }), closeButton()])

export const ActZoneLimitUI = packs('全服超值礼包倒计时：')
export const ZoneLimitUI = packs('开服超值礼包倒计时：')
