/*
 * Hands hub seven pictures as a sample; the first and third also name a dot.
 */
import { hub } from '../frames'

export const HubPiecesUI = hub([
  ['icon/activity1011.png', 'dotArena'],
  ['icon/activity1002.png'],
  ['icon/activity1008.png', 'dotExpedition'],
  ['icon/activity1010.png'],
  ['icon/activity1015.png'],
  ['icon/activity1012.png'],
  ['icon/activity1009.png'],
])
