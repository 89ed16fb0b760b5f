/*
 * Lays out the popup for buying more attempts, with amount, stepper, total price and the purchases
 * left today.
 */
import { box, image } from '../../engine'
import { blueButton, closeButton, goldButton, ink, popup, stepper, words } from '../pieces'

/**
 * Spread before a text's own values, which is how the last line lowers the font size from 26 to 22
 * and keeps height and alignment.
 */
const row = { height: 44, valign: 'middle', fontSize: 26 } as const

export const SkyBattleBuyUI = popup('次数购买', { width: 680, height: 470 }, [
  image({ skin: 'img/baseUI/bg3.png', x: 44, y: 84, width: 592, height: 230 }),
  words('购买数量:', { ...row, x: 80, y: 100 }),
  words('', { ...row, var: 'buyNumNum', x: 202, y: 100, color: ink.dark }),
  stepper('subAndAdd', { x: 80, y: 156 }),
  words('总价:', { ...row, x: 80, y: 222 }),
  box({ var: 'buyPriceType', x: 152, y: 222, width: 44, height: 44 }),
  words('', { ...row, var: 'buyPricePrice', x: 204, y: 222, color: ink.dark }),
  words('今日剩余购买次数:', { ...row, x: 80, y: 264, fontSize: 22 }),
  words('', { ...row, var: 'buyTimes', x: 272, y: 264, fontSize: 22, color: ink.dark }),
  blueButton('取消', { var: 'btnCancel', x: 200, y: 372 }),
  goldButton('确定', { var: 'btnBuy', x: 480, y: 372 }),
  closeButton(),
])
