/*
 * Builds the popup in which a blessing is picked before the next fight. The upper part shows the
 * player's line-up through one hero cell, the lower part lists the blessings, and a countdown at
 * the bottom announces an automatic choice. The cells find their parts by name, while the popup
 * exposes its own by var.
 */
import { box, html, image, list } from '../../engine'
import { goldButton, ink, outlined, popup, row, words } from '../pieces'

/**
 * The dead mark covers the same 100 by 100 square as boxCtn and has to come after it to lie on
 * top; the health bar at y 108 stays uncovered.
 */
const hero = box({ width: 108, height: 134, runtime: 'play/endless/EndlessBuffHeroCell' }, [
  box({ name: 'boxCtn', x: 4, width: 100, height: 100 }),
  image({ skin: 'img/baseUI/Progress3bg.png', y: 108 }),
  image({ name: 'progHP', skin: 'img/baseUI/Progress3.png', x: 3, y: 111, runtime: 'uiScript/ProgBar' }),
  image({ name: 'imgDead', skin: 'img/baseUI/gai_die.png', x: 4, width: 100, height: 100 }, [
    words('已阵亡', { ...outlined, width: 100, height: 98, align: 'center', valign: 'middle', fontSize: 24 }),
  ]),
])
/**
 * Three of these rows with their gaps of 4 take 374 pixels, so from y 330 the list ends at 704,
 * just above the countdown at 714.
 */
const blessing = row({ width: 622, height: 122, runtime: 'play/endless/EndlessBuffCell' }, [
  box({ name: 'ctn', x: 24, y: 22, width: 76, height: 76 }, [image({ name: 'icon', width: 76, height: 76 })]),
  words('', { name: 'labDesc', x: 118, y: 12, width: 260, height: 96, valign: 'middle', wordWrap: true, fontSize: 26, color: ink.dark }),
  goldButton('选择并挑战', { name: 'btnChose', x: 502, y: 61, width: 200, height: 72, labelSize: 28 }),
])

export const EndlessBuffUI = popup('增益选择', { width: 690, height: 792 }, [
  html({ var: 'targetLevel', y: 74, width: 690, align: 'center', fontSize: 30, color: ink.accent }),
  words('我的阵容', { x: 40, y: 122, fontSize: 26, color: ink.accent }),
  words('', { var: 'labForm', x: 430, y: 122, width: 150, align: 'right', fontSize: 24 }),
  image({ var: 'imgForm', skin: 'icon/form1.png', x: 596, y: 110, width: 50, height: 50 }),
  image({ skin: 'img/baseUI/bg5.png', x: 34, y: 164, width: 622, height: 154 }),
  list({ var: 'listHero', x: 42, y: 174, width: 606, height: 134, repeatY: 1, spaceX: 12, runtime: 'uiScript/CenterList' }, hero),
  list({ var: 'listBuff', x: 34, y: 330, repeatX: 1, spaceY: 4 }, blessing),
  words('60', { var: 'cdTimeLab', x: 160, y: 714, width: 60, align: 'right', fontSize: 26, color: ink.enough }),
  words('秒后即将自动选择Buff', { x: 226, y: 716 }),
])
