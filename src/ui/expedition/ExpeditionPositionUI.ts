import { box, image, script } from '../../engine'
import { outlined, words } from '../pieces'
import { beforeFight } from '../position/pieces'

/** A hero to choose from: his own or hired, with what is left of his health. */
const choice = box({ width: 132, height: 144, runtime: 'play/expedition/ExpeditionPositionCell' }, [
  script('uiScript/ScaleClick'),
  box({ name: 'boxCtn', x: 6, y: 6, width: 120, height: 120 }),
  image({ name: 'imgMask', skin: 'img/baseUI/mask.png', x: 6, y: 6, width: 120, height: 120 }, [
    image({ skin: 'img/baseUI/gou.png', x: 28, y: 30 }),
  ]),
  image({ name: 'imgDead', skin: 'img/baseUI/gai_die.png', x: 6, y: 6, width: 120, height: 120 }, [
    words('已阵亡', { ...outlined, width: 120, height: 118, align: 'center', valign: 'middle', fontSize: 26 }),
  ]),
  image({ name: 'imgHire', skin: 'img/Expedition/Hire.png', x: 2, y: 86 }),
  image({ skin: 'img/baseUI/Progress3bg.png', x: 11, y: 128 }),
  image({ name: 'progHP', skin: 'img/baseUI/Progress3.png', x: 14, y: 131, runtime: 'uiScript/ProgBar' }),
])

export const ExpeditionPositionUI = beforeFight(choice)
