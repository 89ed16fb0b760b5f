import { box, image, list, script, view } from '../../engine'
import { title } from '../pieces'

/** A figure in its new look, before light that turns. */
export const SkinGetUI = view({ width: 750, top: 0, bottom: 0, centerX: 0 }, [
  image({ skin: 'common/hero_bg.jpg', runtime: 'uiScript/BgScaleImage' }),
  box({ var: 'shakeBox', width: 750, height: 1100, centerY: 0 }, [
    image({ skin: 'common/bg_ViFa2.png', x: 375, y: 520, anchorX: 0.5, anchorY: 0.5, scaleX: 1.6, scaleY: 1.6 }, [
      script('uiScript/Revolve'),
    ]),
    title('获得新皮肤', { y: 10, width: 750, height: 90, fontSize: 64 }),
    box({ var: 'modelScaleBox', x: 175, y: 206, width: 400, height: 580 }, [box({ var: 'boxModel', width: 400, height: 580 })]),
    image({ skin: 'img/herocut/plate.png', x: 70, y: 210, width: 64, height: 330 }, [
      image({ var: 'heroTypeIcon', x: 12, y: 28, width: 40, height: 40 }),
      title('', { var: 'nameIcon', x: 10, y: 70, width: 44, height: 250, fontSize: 38, wordWrap: true, leading: -6 }),
    ]),
    image({ var: 'heroPoint', x: 82, y: 552 }),
    image({ skin: 'img/herocut/plate.png', x: 666, y: 210, width: 54, height: 390 }, [
      title('', { var: 'characterLab', x: 12, y: 64, width: 30, height: 310, fontSize: 26, wordWrap: true, leading: -2 }),
    ]),
    list(
      { var: 'starList', y: 850, width: 750, height: 60, repeatY: 1, runtime: 'uiScript/CenterList' },
      image({ skin: 'img/baseUI/star0.png', width: 60, height: 60 }),
    ),
    image({ skin: 'img/Palace/word.png', centerX: 0, y: 990 }),
  ]),
])
