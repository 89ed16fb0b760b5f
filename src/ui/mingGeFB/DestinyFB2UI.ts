import { box, image, view } from '../../engine'
import { ink } from '../pieces'
import { challenges } from './pieces'

/** Lies over a fight, between the top bar and the artifacts. */
export const DestinyFB2UI = view({ width: 750, height: 230, mouseEnabled: false }, [
  box({ x: 130, y: 104, width: 490, height: 112 }, [
    image({ skin: 'img/Destiny/wenzidi.png', width: 490, height: 112 }),
    ...challenges({ x: 70, y: 5, width: 350, line: 34, color: ink.light }),
  ]),
])
