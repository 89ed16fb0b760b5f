/*
 * Lays out the window for buying a chosen amount of one item: the item on top, then amount,
 * stepper and total, then cancel and confirm. Empty texts and boxes are reached by their var and
 * filled at run time.
 */
import { box, image } from '../../engine'
import { blueButton, closeButton, goldButton, ink, popup, stepper, words } from '../pieces'

/**
 * The height equals that of the 44 square money icons, so text centred in a row lines up with the
 * icon beside it. The const assertion keeps 'middle' a literal type.
 */
const row = { height: 44, valign: 'middle', fontSize: 26 } as const

export const ShopBuyUI = popup('购买', { width: 687, height: 574 }, [
  box({ var: 'propIcon', x: 52, y: 88, width: 116, height: 116 }),
  words('', { var: 'propName', x: 192, y: 94, width: 440, fontSize: 30 }),
  box({ var: 'propMoneyIcon', x: 190, y: 148, width: 44, height: 44 }),
  words('', { ...row, var: 'propMoneyNum', x: 242, y: 148, color: ink.dark }),
  words('', { ...row, var: 'propLimitInfo', x: 432, y: 148, width: 200, align: 'right', color: ink.accent }),
  image({ skin: 'img/baseUI/bg3.png', x: 48, y: 222, width: 591, height: 194 }),
  words('购买数量:', { ...row, var: 'buyNumTip', x: 84, y: 234 }),
  words('', { ...row, var: 'buyNumNum', x: 206, y: 234, color: ink.dark }),
  stepper('subAndAdd', { x: 84, y: 290 }),
  words('总价:', { ...row, var: 'buyPriceTip', x: 84, y: 356 }),
  box({ var: 'buyPriceType', x: 156, y: 356, width: 44, height: 44 }),
  words('', { ...row, var: 'buyPricePrice', x: 208, y: 356, color: ink.dark }),
  blueButton('取消', { var: 'btnCancel', x: 200, y: 474 }),
  goldButton('确定', { var: 'btnBuy', x: 487, y: 474 }),
  closeButton(),
])
