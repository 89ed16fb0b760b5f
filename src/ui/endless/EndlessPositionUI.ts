/*
 * Passes the endless mode's hero cell to the shared layout shown before a fight. The tick mask
 * covers the portrait's square, so it must follow boxCtn.
 */
import { box, image, script } from '../../engine'
import { beforeFight } from '../position/pieces'

export const EndlessPositionUI = beforeFight(
  box({ width: 132, height: 132, runtime: 'play/endless/EndlessPositionCell' }, [
    script('uiScript/ScaleClick'),
    box({ name: 'boxCtn', x: 6, y: 6, width: 120, height: 120 }),
    image({ name: 'imgMask', skin: 'img/baseUI/mask.png', x: 6, y: 6, width: 120, height: 120 }, [
      image({ skin: 'img/baseUI/gou.png', x: 28, y: 30 }),
    ]),
    image({ name: 'imgHire', skin: 'img/end/Hire.png', x: 2, y: 86 }),
  ]),
)
