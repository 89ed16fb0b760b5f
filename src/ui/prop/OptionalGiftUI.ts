/*
 * Lays out two popups for choosing a reward from a gift. In the first, a cell shows its state by a
 * tick over the icon and a radio mark below the name. Both refuse the mouse, so the tick does not
 * keep clicks from the icon, and the radio mark cannot be switched by itself.
 */
import { box, checkBox, image, list, script } from '../../engine'
import { closeButton, goldButton, icon, ink, popup, words } from '../pieces'

/** The icon tells about the reward; all below it chooses. */
const choice = box({ width: 148, height: 224, runtime: 'play/bag/OptionalGiftCell' }, [
  script('uiScript/ScaleClick'),
  box({ name: 'boxCtn', x: 14, width: 120, height: 120 }),
  box({ name: 'imgSelect', x: 14, width: 120, height: 120, mouseEnabled: false }, [
    image({ skin: 'img/baseUI/mask.png', width: 120, height: 120 }),
    image({ skin: 'img/baseUI/gou.png', centerX: 0, centerY: 0 }),
  ]),
  words('', { name: 'labName', y: 128, width: 148, align: 'center', fontSize: 22 }),
  box({ name: 'boxSelect', x: 34, y: 160, width: 80, height: 52, mouseEnabled: false }, [
    checkBox({ name: 'cbSelect', skin: 'img/baseUI/radio1.png', stateNum: 2, centerX: 0, centerY: 0 }),
  ]),
])

/**
 * Four cells of 148 fill the width of 592 exactly, so there is no `spaceX`; two rows of 224 with
 * the gap of 8 fill the height of 456.
 */
export const OptionalGiftUI = popup('自选礼包', { width: 680, height: 732 }, [
  list({ var: 'listCell', x: 44, y: 90, width: 592, height: 456, repeatX: 4, spaceY: 8, vScrollBarSkin: ' ' }, choice),
  words('', { var: 'labDesc', y: 566, width: 680, align: 'center', fontSize: 26, color: ink.dark }),
  goldButton('领取奖励', { var: 'btnSure', x: 340, y: 650 }),
  closeButton(),
])

/**
 * Its cells are plain icons without marks. Four of 120 with three gaps of 37 take 591 of the 592;
 * a wider gap would push the fourth out.
 */
export const BagZXbagUI = popup('自选礼包', { width: 680, height: 574 }, [
  list({ var: 'listItem', x: 44, y: 90, width: 592, height: 280, repeatX: 4, spaceX: 37, spaceY: 16, vScrollBarSkin: ' ' }, icon(120)),
  words('请从以上奖励选择1个', { y: 400, width: 680, align: 'center', fontSize: 26, color: ink.dark }),
  goldButton('领取奖励', { var: 'btnSure', x: 340, y: 490 }),
  closeButton(),
])
