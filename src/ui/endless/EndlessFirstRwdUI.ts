/*
 * Builds the popup that hands out a first-clear reward: a line for the level, a strip of rewards
 * and the button that claims them.
 */
import { box } from '../../engine'
import { closeButton, goldButton, ink, popup, rewards, words } from '../pieces'

export const EndlessFirstRwdUI = popup('奖励', { width: 690, height: 412 }, [
  words('', { var: 'labLevel', y: 82, width: 690, align: 'center', fontSize: 28, color: ink.dark }),
  box({ x: 40, y: 134, width: 610, height: 130 }, [rewards('listRwd', { width: 610 })]),
  goldButton('领取', { var: 'btnGet', x: 345, y: 326 }),
  closeButton(),
])
