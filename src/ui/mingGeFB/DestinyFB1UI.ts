/*
 * Builds the popup shown before a fight: a picture with the model over it, the recommended power,
 * the conditions for stars, the rewards, and a button to fight or to sweep.
 */
import { box, image, label } from '../../engine'
import { blueButton, closeButton, goldButton, ink, popup, scrollTitle, words } from '../pieces'
import { rewardCells } from '../tower/pieces'
import { challenges } from './pieces'

/**
 * btnFight and btnSweep lie on the same point, so one must be hidden. boxModel comes late to be
 * drawn over the picture; 195 + 290 / 2 = 340 centres it in the 680 wide popup.
 */
export const DestinyFB1UI = popup('', { width: 680, height: 956 }, [
  scrollTitle('', 'labNum'),
  image({ skin: 'common/hs_bg3.png', x: 40, y: 88, width: 600, height: 309 }),
  image({ skin: 'img/baseUI/Icon_7.png', x: 190, y: 408, width: 300 }),
  words('推荐战力：', { x: 60, y: 418, fontSize: 26, color: ink.accent }),
  label({ var: 'labRecCP', x: 320, y: 408, height: 48, valign: 'middle', fontSize: 32, font: 'cp_num', runtime: 'uiScript/BMLabel' }),
  image({ skin: 'img/baseUI/bg5.png', x: 40, y: 466, width: 600, height: 186 }),
  words('三星条件', { y: 478, width: 680, align: 'center', fontSize: 26, color: ink.accent }),
  ...challenges({ x: 110, y: 514, width: 460, line: 42, color: '#683f12' }),
  words('', { var: 'prizeTip', y: 664, width: 680, align: 'center', fontSize: 26, color: ink.accent }),
  rewardCells('listRwd', { x: 56, y: 702, width: 568 }),
  goldButton('挑战', { var: 'btnFight', x: 340, y: 874 }),
  blueButton('扫荡', { var: 'btnSweep', x: 340, y: 874 }),
  box({ var: 'boxModel', x: 195, y: 90, width: 290, height: 290 }),
  closeButton(),
])
