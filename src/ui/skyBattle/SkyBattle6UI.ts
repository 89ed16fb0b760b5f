/*
 * Lays out the ladder's result of a duel, handing the player's head, name and new rank to the
 * shared result screen.
 */
import { box, image } from '../../engine'
import { duelResult } from '../battle/duelResult'
import { ink, words } from '../pieces'

/**
 * Spread first in each text, so the gain can replace the color with yellow.
 */
const line = { y: 390, height: 36, valign: 'middle', fontSize: 28, color: ink.light } as const

export const SkyBattle6UI = duelResult('天梯争霸', [
  box({ var: 'playerHead0', x: 325, y: 246, width: 100, height: 100 }),
  words('', { var: 'playerName0', y: 352, width: 750, align: 'center', fontSize: 26, color: ink.light }),
  words('排名:', { ...line, x: 290 }),
  words('', { ...line, var: 'points0', x: 362, width: 90 }),
  image({ var: 'upTag0', skin: 'img/Arena/aow.png', x: 456, y: 392, width: 26, height: 30 }),
  words('', { ...line, var: 'upPoints0', x: 488, color: '#ffe27a' }),
])
