/*
 * Lays a row of rewards and a share button over a picture that fills the page and is clipped to
 * it.
 */
import { box, image, list, view } from '../../engine'
import { goldButton, icon } from '../pieces'

/**
 * imgGot sits on the middle of the list, 150 + 225 = 375 and 584 + 65 = 649, and lets taps through
 * to the icons.
 */
export const shareUI = view({ width: 750, top: 0, bottom: 0 }, [
  box({ width: 750, top: 0, bottom: 0, clip: true }, [image({ skin: 'common/Share_bg.jpg', centerY: 0 })]),
  box({ width: 750, height: 850, centerY: 0 }, [
    list({ var: 'listRwd', x: 150, y: 584, width: 450, height: 130, repeatY: 1, spaceX: 10, runtime: 'uiScript/CenterList' }, icon(130)),
    image({ var: 'imgGot', skin: 'img/baseUI/get.png', x: 375, y: 649, anchorX: 0.5, anchorY: 0.5, mouseEnabled: false }),
    goldButton('分享', { var: 'btnShare', x: 375, y: 778, width: 260 }),
  ]),
])
