import { box, image, script } from '../../engine'
import { heroHealth } from '../pieces'
import { beforeFight } from '../position/pieces'

/** A hero to choose from: his own or hired, with what is left of his health. */
const choice = box({ width: 132, height: 144, runtime: 'play/expedition/ExpeditionPositionCell' }, [
  script('uiScript/ScaleClick'),
  ...heroHealth(120, { x: 6, y: 6 }),
  image({ name: 'imgMask', skin: 'img/baseUI/mask.png', x: 6, y: 6, width: 120, height: 120 }, [
    image({ skin: 'img/baseUI/gou.png', x: 28, y: 30 }),
  ]),
  image({ name: 'imgHire', skin: 'img/Expedition/Hire.png', x: 2, y: 86 }),
])

export const ExpeditionPositionUI = beforeFight(choice)
