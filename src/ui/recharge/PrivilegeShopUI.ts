/*
 * Lists offers for sale, one row template repeated down the full height of the view. A row has
 * room for two ways to pay, side by side, and for a time and a sold mark in the same corner.
 */
import { box, image, list, view } from '../../engine'
import { blueButton, goldButton, icon, ink, row, words } from '../pieces'

/**
 * With x as the middle, 482 and 626 leave a gap of 6 between the buttons: one ends at 551, the
 * other begins at 557.
 */
const button = { y: 130, width: 138, height: 66, labelSize: 28 }

/**
 * `boxTime` and `imgSold` overlap the buttons, so what is shown together has to be chosen per row.
 * The left padding of 40 on `btnM1` keeps its caption clear of the money picture.
 */
const privilege = row({ width: 710, height: 196, runtime: 'play/recharge/privilegeShop/PrivilegeShopCell' }, [
  image({ name: 'imgQua', x: 18, y: 30, width: 126, height: 126 }),
  image({ name: 'imgIcon', x: 26, y: 38 }),
  words('', { name: 'labName', x: 162, y: 14, width: 250, fontSize: 28, color: ink.dark }),
  words('', { name: 'labLimit', x: 540, y: 18, width: 146, align: 'right', fontSize: 22, color: ink.accent }),
  words('', { name: 'labDesc', x: 162, y: 54, width: 520, fontSize: 22 }),
  list({ name: 'listRwd', x: 162, y: 92, width: 250, height: 80, repeatY: 1, spaceX: 5, hScrollBarSkin: ' ' }, icon(80)),
  goldButton('', { ...button, name: 'btnRMB', x: 626 }),
  blueButton('', { ...button, name: 'btnM1', x: 482, labelPadding: '0,0,6,40' }, [
    box({ name: 'moneyType', x: 18, y: 9, width: 44, height: 44 }),
  ]),
  box({ name: 'boxTime', x: 484, y: 112, width: 206, height: 36 }, [
    image({ skin: 'img/baseUI/time.png', width: 206 }),
    words('', { name: 'labLeftTime', x: 42, width: 150, height: 35, align: 'center', valign: 'middle', fontSize: 22, color: '#a9f07e' }),
  ]),
  image({ name: 'imgSold', skin: 'img/baseUI/sell.png', x: 590, y: 130, anchorX: 0.5, anchorY: 0.5 }),
])

export const PrivilegeShopUI = view({ width: 750, top: 0, bottom: 0 }, [
  list({ var: 'listCell', x: 20, width: 710, top: 2, bottom: 2, spaceY: 3, vScrollBarSkin: ' ', elasticEnabled: true }, privilege),
])
