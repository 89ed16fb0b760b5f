/*
 * Previews rewards in a popup: one prize list above a single confirm button.
 */
import { blueButton, popup, rewards } from '../pieces'

export const PreviewAwdWinUI = popup('奖励预览', { width: 680, height: 366 }, [
  rewards('prizeList', { x: 50, y: 100, width: 580 }),
  blueButton('确定', { var: 'btnSure', x: 340, y: 284 }),
])
