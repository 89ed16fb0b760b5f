/** What the bars and the buttons of the city share. */
import { image, type Props } from '../../engine'
import { ink } from '../frames'

/** Text on painted ground. */
export const outlined = { color: ink.light, stroke: 4, strokeColor: '#361d15' }

/** Hidden until its dot is on. */
export const redDot = <const V extends string>(name: V, place: Props) =>
  image({ ...place, var: name, name: 'dot', skin: 'img/baseUI/dian0.png', visible: false })
