import { box, html, image, label, script, view } from '../../engine'
import { closeButton, goldButton, ink, pictureButton, rewards, scroll, title, words } from '../pieces'

/** A hero looks over the paper. */
export const GiftUI = view({ width: 750, height: 1000, centerX: 0, centerY: 0 }, [
  image({ skin: 'common/bg_ViFa2.png', anchorX: 0.5, anchorY: 0.5, x: 470, y: 150 }, [script('uiScript/Revolve')]),
  image({ skin: 'common/heroPic4.png', x: 270, y: 0, width: 400, height: 300 }, [script('uiScript/Movement', { speed: 2000 })]),
  box({ x: 18, width: 714, top: 288, bottom: 0 }, scroll.slice(0, 3)),
  image({ skin: 'common/bg_ViFaNname.png', x: 75, y: 220 }),
  title('钜惠礼包', { x: 175, y: 236, width: 400, height: 76, fontSize: 54 }),
  html({ var: 'tipLab', x: 60, y: 384, width: 630, fontSize: 26, align: 'center' }),
  label({ var: 'superTipLab', font: 'gift_num', x: 60, y: 432, width: 630, height: 76, align: 'center', runtime: 'uiScript/BMLabel' }),
  rewards('listRwd', { x: 87, y: 540, width: 576 }),
  words('限购:', { x: 300, y: 690, width: 76, align: 'right' }),
  words('', { var: 'limitBuyLab', x: 384, y: 690, color: ink.dark }),
  goldButton('', { var: 'btnBuy', x: 375, y: 796, width: 260 }),
  words('', { var: 'cdTimeLab', x: 130, y: 868, width: 240, align: 'right', fontSize: 26, color: ink.enough }),
  words('后礼包消失', { x: 378, y: 868, fontSize: 26 }),
  pictureButton('img/baseUI/arrow_3.png', { var: 'btnLeft', x: 52, y: 600, scaleX: -1 }),
  pictureButton('img/baseUI/arrow_3.png', { var: 'btnRight', x: 698, y: 600 }),
  closeButton({ x: 710, y: 300 }),
])
