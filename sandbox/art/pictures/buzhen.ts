/** Arrows between the camps that overcome each other; the tip is on the right, layouts turn them. */
import { azure, gold, jade, lacquer } from '../palette'
import { at } from '../svg'
import { arrow } from '../ui'
import { family } from './picture'

const colours = { blue: azure, green: jade, purple: { light: '#ecc9f7', base: '#a765ca', deep: '#6b3489' }, red: lacquer, yellow: gold }
export const buzhen = family(
  Object.entries(colours),
  ([name]) => `Arrow_${name}.png`,
  ([, colour]) => ({ size: [108, 40], draw: () => at(54, 20, arrow(102, 34, colour)) }),
)
