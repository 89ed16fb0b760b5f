import { box, image, list, script } from '../../engine'
import { ink, pictureButton, popup, words } from '../frames'

const reward = box({ width: 140, height: 130, runtime: 'play/common/grid/GridCell' }, [
  box({ name: 'boxCtn', x: 10, y: 5, width: 120, height: 120 }),
])

export const WeChatUI = popup('关注豪礼', { width: 750, height: 1070 }, [
  image({ var: 'imgStep1', skin: 'img/wechat/step1.png', x: 50, y: 90 }, [script('uiScript/ScaleClick')]),
  image({ skin: 'img/wechat/step2.png', x: 50, y: 440 }),
  words('关注即可获得', { y: 792, width: 750, align: 'center', fontSize: 28, color: ink.accent }),
  list({ var: 'rwdList', x: 95, y: 850, width: 560, repeatX: 4, runtime: 'uiScript/CenterList' }, reward),
  pictureButton('img/baseUI/close.png', { var: 'btnClose', x: 722, y: 18 }),
])
