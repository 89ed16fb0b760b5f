/*
 * Makes three holder pages with `hub`; an entry pairs a picture with the field name of its red
 * dot, and the first page starts without entries.
 */
import { hub } from '../pieces'

/** Pages hang their signs here. */
export const LimitTimeUI = hub([])

export const SummerGiftUI = hub([
  ['icon/activity1047.png', 'dotLogin'],
  ['icon/activity1048.png', 'dotDrop'],
  ['icon/activity1049.png', 'dotShop'],
])

export const CombinedSerUI = hub([
  ['icon/activity1044.png', 'dotTarget'],
  ['icon/activity1043.png', 'dotRepay'],
  ['icon/activity1045.png', 'dotTask'],
  ['icon/activity1046.png', 'dotShop'],
  ['icon/activity1042.png', 'dotSign'],
])
