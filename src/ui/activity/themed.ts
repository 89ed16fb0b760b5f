import { image } from '../../engine'
import { closeButton, popup, timeLeft } from '../pieces'

const time = timeLeft('labTime', '剩余时间：', { centerX: 0, y: 60 })
const name = (skin: string) => image({ skin, centerX: 0, y: -60 })

export const ActivityMHMMUI = popup('', { width: 750, height: 1014 }, [name('img/Activity/name.png'), time, closeButton()])
export const ActivityMJTXUI = popup('', { width: 740, height: 1100 }, [name('img/Activity/MJTX_name.png'), time, closeButton()])
export const ActivityMXRZUI = popup('', { width: 750, height: 926 }, [name('img/Activity/MXRZ_name.png'), time, closeButton()])
