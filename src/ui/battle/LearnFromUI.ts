import { box, image, view } from '../../engine'
import { closeButton } from '../pieces'

/** The stage of a sparring battle, which its button skips. */
export const LearnFromUI = view({ width: 750, height: 1334, centerX: 0, centerY: 0 }, [
  // the fight's own ground is shorter than long phones
  image({ skin: 'common/battle_bg7.jpg', runtime: 'uiScript/BgScaleImage' }),
  box({ var: 'boxPlatform', width: 750, height: 1334, centerX: 0, centerY: 0 }),
  // below the top bar
  closeButton({ x: 702, y: 146 }),
])
