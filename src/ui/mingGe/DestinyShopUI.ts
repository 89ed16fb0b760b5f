/*
 * Fills the shared soul popup with goods, each with a name, a slot and a button that carries its
 * price, and puts an amount below the list.
 */
import { box } from '../../engine'
import { goldButton, ink, row, words } from '../pieces'
import { soulTabs } from './soulTabs'

/**
 * The foot of 56 ends the ground at 150 + 644 = 794, which frees the line at 798 for the amount.
 */
export const DestinyShopUI = soulTabs(
  '兽魂商店',
  3,
  row({ width: 196, height: 264, runtime: 'play/mingGe/MGShopCell' }, [
    words('', { name: 'labName', y: 14, width: 196, align: 'center', color: ink.dark }),
    box({ name: 'boxCtn', x: 38, y: 52, width: 120, height: 120 }),
    goldButton('', { name: 'btnBuy', x: 98, y: 218, width: 164, height: 64 }, [
      box({ name: 'boxCost', x: 24, y: 10, width: 42, height: 42 }),
      words('', { name: 'labCost', x: 70, width: 80, height: 58, valign: 'middle', fontSize: 28, color: ink.gold }),
    ]),
  ]),
  56,
  [
    box({ var: 'boxCost', x: 270, y: 798, width: 44, height: 44 }),
    words('', { var: 'labCost', x: 322, y: 798, height: 44, valign: 'middle', fontSize: 28, color: ink.dark }),
  ],
)
