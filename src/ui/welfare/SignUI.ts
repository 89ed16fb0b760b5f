/*
 * Shows a scrolling grid of days, five to a line, over a background picture with a help button
 * above.
 */
import { box, image, list, view } from '../../engine'
import { pictureButton } from '../pieces'

/**
 * Later children lie over earlier ones, so mask and marks cover the prize. gotImg and againImg
 * share one place and are alternatives.
 */
const day = box({ width: 144, height: 144, runtime: 'play/welfare/sign/SignCell' }, [
  box({ name: 'prizeGrid', x: 12, y: 12, width: 120, height: 120 }, [image({ skin: 'img/grid/bg_qua0.png' })]),
  image({ name: 'gotMask', skin: 'img/baseUI/gai_die.png', x: 12, y: 12, width: 120, height: 120 }),
  image({ name: 'gotImg', skin: 'img/Welfare/mark_0.png', x: 17, y: 35 }),
  image({ name: 'againImg', skin: 'img/Welfare/mark_1.png', x: 17, y: 35 }),
  image({ name: 'upEffect', skin: 'img/Welfare/Sign_get.png', width: 144, height: 144 }),
])

/**
 * Five cells of 144 fill the width of 720 exactly, so a wider cell needs another repeatX.
 */
export const SignUI = view({ width: 750, top: 0, bottom: 0 }, [
  image({ skin: 'common/pic3.jpg' }),
  pictureButton('img/baseUI/Q_mark.png', { var: 'btnSignTips', x: 707, y: 102 }),
  list({ var: 'signList', x: 15, width: 720, top: 146, bottom: 4, repeatX: 5, vScrollBarSkin: ' ', elasticEnabled: true }, day),
])
