/** Discounts of the wandering merchant, from one tenth of the price to nine. */
import { lacquer } from '../palette'
import { at } from '../svg'
import { rosette, say } from '../ui'
import { numbered } from './picture'

export const ShopElf = numbered('discount_#.png', [1, 2, 3, 4, 5, 6, 7, 8, 9], n => ({
  size: [76, 76],
  draw: () =>
    at(
      38,
      38,
      rosette(35, n < 5 ? '#e0802f' : lacquer.light) +
        say(0, 0, `${n}折`, { size: 27, align: 'middle', colour: '#fff8d8', outline: lacquer.dark, width: 5 }),
    ),
}))
