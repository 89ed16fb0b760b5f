import { box, image, type Props } from '../../engine'
import { ink, pictureButton, title, words } from '../pieces'

/** How many sweeps are left, on a strip that the sky needs, and the button for more. */
export const sweepsLeft = (caption: string, place: Props) =>
  box({ width: 300, height: 52, ...place }, [
    image({ skin: 'img/baseUI/gai_die.png', width: 262, height: 48 }),
    words(caption, { x: 20, height: 46, valign: 'middle', color: ink.light }),
    words('', { var: 'leftTimes', x: 190, height: 46, valign: 'middle', fontSize: 30, color: '#a9f07e' }),
    pictureButton('img/baseUI/strip_1.png', { var: 'btnBuy', x: 268, y: 24 }),
  ])

/** The tower's name at the upper edge. */
export const towerName = (caption = '') =>
  box({ x: 225, y: 110, width: 300, height: 78 }, [
    image({ skin: 'img/baseUI/rise_2.png', width: 300 }),
    title(caption, { var: 'titleName', width: 300, height: 66, fontSize: 40 }),
  ])
