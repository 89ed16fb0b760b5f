import { box, html, image, list, panel } from '../../engine'
import { closeButton, goldButton, ink, popup, words } from '../pieces'

const way = box({ width: 560, height: 116, runtime: 'play/prop/PropGetInfoCell' }, [
  image({ skin: 'img/baseUI/bg3.png', width: 560, height: 116 }),
  image({ name: 'recommendTag', skin: 'img/daily/tj.png', x: 308, y: 22 }),
  words('', { name: 'title', x: 28, y: 20, width: 270, height: 36, fontSize: 28, color: ink.dark }),
  words('', { name: 'info', x: 28, y: 62, width: 340, height: 30, fontSize: 22 }),
  words('', { name: 'openLab', x: 370, width: 166, height: 112, align: 'right', valign: 'middle', fontSize: 22, color: ink.accent }),
  goldButton('前往', { name: 'gotoBtn', x: 462, y: 58, width: 150, height: 64, labelSize: 28 }),
])

/** As high as its ways; see the manager. */
export const PropGetInfoUI = popup('获取途径', { width: 640, height: 760 }, [
  box({ var: 'boxCtn', x: 40, y: 92, width: 120, height: 120 }),
  words('', { var: 'labName', x: 184, y: 98, width: 400, fontSize: 30 }),
  panel({ var: 'htmlPan', x: 184, y: 144, width: 400, height: 68, vScrollBarSkin: ' ' }, [
    html({ var: 'htmlDesc', width: 400, fontSize: 22, leading: 6 }),
  ]),
  list({ var: 'propGetList', x: 40, y: 236, width: 560, height: 470, spaceY: 8, vScrollBarSkin: ' ' }, way),
  closeButton(),
])
