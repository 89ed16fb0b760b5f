/*
 * Shows how long idle fighting has run, four rates of gain and the rewards waiting to be taken.
 * Each rate gets an index that places it in two columns, filled from left to right and then down.
 */
import { box, image, list } from '../../engine'
import { blueButton, closeButton, goldButton, icon, ink, popup, words } from '../pieces'

/** What a minute brings: the currency and its rate. */
const rate = <const B extends string, const L extends string>(field: B, value: L, i: number) =>
  box({ x: 46 + (i % 2) * 300, y: 146 + Math.floor(i / 2) * 58, width: 288, height: 50 }, [
    image({ skin: 'img/baseUI/di_num.png', width: 288, height: 48 }),
    box({ var: field, x: 8, y: 1, width: 46, height: 46 }),
    words('', { var: value, x: 70, width: 200, height: 46, valign: 'middle', fontSize: 26, color: ink.dark }),
  ])

/**
 * Index 3 gives x 46 + 300 = 346 and y 146 + 58 = 204. A fifth rate would start at 262 and run
 * into the panel at 272. Five icons of 110 with four gaps of 10 fill the list's 590 exactly.
 */
export const AdvHangUpUI = popup('挂机时间', { width: 680, height: 960 }, [
  words('', { var: 'labTime', y: 86, width: 680, align: 'center', fontSize: 36, color: ink.dark }),
  rate('boxExp', 'labExp', 0),
  rate('boxHeroExp', 'labHeroExp', 1),
  rate('boxM0', 'labM0', 2),
  rate('boxM2', 'labM2', 3),
  image({ skin: 'img/baseUI/bg5.png', x: 30, y: 272, width: 620, height: 350 }),
  words('挂机奖励', { y: 286, width: 680, align: 'center', fontSize: 28, color: ink.accent }),
  list({ var: 'listRwd', x: 45, y: 330, width: 590, height: 280, repeatX: 5, spaceX: 10, spaceY: 10, vScrollBarSkin: ' ' }, icon(110)),
  blueButton('掉落信息', { var: 'btnDrop', x: 196, y: 880 }),
  goldButton('领取奖励', { var: 'btnGet', x: 484, y: 880 }),
  closeButton(),
])
