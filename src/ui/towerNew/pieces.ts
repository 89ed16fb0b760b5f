import { box, image } from '../../engine'
import { title } from '../pieces'

/** The tower's name at the upper edge. */
export const towerName = (caption = '') =>
  box({ x: 225, y: 110, width: 300, height: 78 }, [
    image({ skin: 'img/baseUI/rise_2.png', width: 300 }),
    title(caption, { var: 'titleName', width: 300, height: 66, fontSize: 40 }),
  ])
