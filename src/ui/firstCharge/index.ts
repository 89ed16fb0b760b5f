/*
 * Lays out the first-purchase offer: a hero above a scroll, two tabs, a row of prizes for each,
 * the sum paid so far and one button to collect. The scroll starts 288 below the top of the view,
 * so the close button gets its own place at its corner instead of the default one.
 * `scroll.slice(0, 3)` takes the paper and both rollers but leaves out the title plate, since the
 * title stands beside the hero.
 */
import { box, image, list, script, tab, view } from '../../engine'
import { closeButton, goldButton, icon, outlined, row, scroll, title, wordTab, words } from '../pieces'

/** A day's prizes, four of them. */
const prize = row({ width: 214, height: 292, runtime: 'play/firstCharge/FirstChargeCell' }, [
  words('', { name: 'tipLab', y: 14, width: 214, align: 'center', fontSize: 26 }),
  list({ name: 'prizeList', x: 14, y: 60, width: 186, height: 206, repeatX: 2, spaceX: 6, spaceY: 10 }, icon(90)),
  image({ name: 'imgGot', skin: 'img/baseUI/get.png', x: 107, y: 160, anchorX: 0.5, anchorY: 0.5 }),
])
/**
 * Both rows have the same place, so they lie on top of each other and one is meant to show at a
 * time. Three prizes of 214 and two gaps of 8 fill the width exactly: 642 + 16 = 658.
 */
const line = <const B extends string, const L extends string>(name: B, prizes: L) =>
  box({ var: name, x: 46, y: 424, width: 658, height: 292 }, [list({ var: prizes, width: 658, height: 292, repeatX: 3, spaceX: 8 }, prize)])

/** A hero looks over the paper. */
export const FirstUI = view({ width: 750, height: 920, centerX: 0, centerY: 0 }, [
  image({ skin: 'common/bg_ViFa2.png', anchorX: 0.5, anchorY: 0.5, x: 500, y: 150 }, [script('uiScript/Revolve')]),
  image({ skin: 'common/heroPic5.png', x: 300, width: 400, height: 300 }),
  title('首充豪礼', { x: 40, y: 150, width: 330, height: 110, fontSize: 76 }),
  box({ x: 18, width: 714, top: 288, bottom: 0 }, scroll.slice(0, 3)),
  tab({ var: 'tabType', x: 60, y: 360, space: 10, runtime: 'uiScript/CheckTab' }, [
    wordTab(0, '首充赠礼', 300, 'dotPrize1', 'btnItem0'),
    wordTab(1, '100元赠礼', 300, 'dotPrize2', 'btnItem1'),
  ]),
  line('box0', 'prizeList0'),
  line('box1', 'prizeList1'),
  image({ skin: 'img/baseUI/toast.png', x: 225, y: 730, width: 300, height: 50 }),
  words('已累充:', { ...outlined, x: 280, y: 730, height: 50, valign: 'middle' }),
  words('', { ...outlined, var: 'payNumLab', x: 376, y: 730, height: 50, valign: 'middle', fontSize: 30 }),
  goldButton('领取', { var: 'btnGet', x: 375, y: 832, width: 260 }),
  closeButton({ x: 710, y: 300 }),
])
