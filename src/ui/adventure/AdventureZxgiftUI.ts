/*
 * Previews a series of gifts in a grid of four columns, with the time to the next one above it.
 */
import { box, image, list, script } from '../../engine'
import { closeHint, ink, popup, words } from '../pieces'

/**
 * labTime and got lie on the same strip below the icon, so a gift shows either its time or that it
 * can be taken.
 */
const gift = box({ width: 150, height: 180, runtime: 'play/adventure/AdventureZxgiftCell' }, [
  box({ name: 'boxCtn', x: 15, width: 120, height: 120 }),
  image({ name: 'markRwd', skin: 'img/baseUI/yilingqu.png', x: 17, y: 24 }),
  words('', { name: 'labTime', y: 130, width: 150, align: 'center', fontSize: 22 }),
  box({ name: 'got', x: 15, y: 126, width: 120, height: 36 }, [
    image({ skin: 'img/baseUI/bg_time1.png', width: 120, height: 34 }),
    words('可领取', { width: 120, height: 34, align: 'center', valign: 'middle', fontSize: 22, color: '#a9f07e' }),
  ]),
  script('uiScript/ScaleClick'),
])

/**
 * Four gifts of 150 and three gaps of 10 make the list's 630, and 42 remains on both sides of it.
 */
export const AdventureZxgiftUI = popup('礼包预览', { width: 714, height: 560 }, [
  words('下档奖励:', { var: 'refreshTimeTip', x: 230, y: 92, fontSize: 26 }),
  words('', { var: 'refreshTimeLab', x: 356, y: 92, fontSize: 26, color: ink.enough }),
  list({ var: 'listRwd', x: 42, y: 148, width: 630, height: 370, repeatX: 4, spaceX: 10, vScrollBarSkin: ' ' }, gift),
  closeHint,
])
