/*
 * Lays out a popup with two pictures of steps and the rewards below; only the first picture has a
 * `var` and a script for taps.
 */
import { image, script } from '../../engine'
import { closeButton, ink, popup, rewards, words } from '../pieces'

export const WeChatUI = popup('关注豪礼', { width: 750, height: 1070 }, [
  image({ var: 'imgStep1', skin: 'img/wechat/step1.png', x: 50, y: 90 }, [script('uiScript/ScaleClick')]),
  image({ skin: 'img/wechat/step2.png', x: 50, y: 440 }),
  words('关注即可获得', { y: 792, width: 750, align: 'center', fontSize: 28, color: ink.accent }),
  rewards('rwdList', { x: 87, y: 855, width: 576 }),
  closeButton(),
])
