/*
 * Lays out a duel's result as two equal columns, with the VS picture between them, inside the
 * shared duel frame.
 */
import { box, image } from '../../engine'
import { duelResult } from '../battle/duelResult'
import { ink, words } from '../pieces'

/**
 * Starts at 90 for side 0 and at 420 for side 1, so the gap from 330 to 420 has its middle at 375,
 * where VS stands. The index also ends each field name, as in points1.
 */
const side = <const N extends 0 | 1>(i: N) =>
  box({ x: 90 + i * 330, y: 250, width: 240, height: 180 }, [
    box({ var: `playerHead${i}`, x: 70, width: 100, height: 100 }),
    words('', { var: `playerName${i}`, y: 106, width: 240, align: 'center', color: ink.light }),
    image({ skin: 'icon/wealth10008.png', x: 34, y: 142, width: 36, height: 36 }),
    words('', { var: `points${i}`, x: 76, y: 142, width: 70, height: 36, valign: 'middle', fontSize: 28, color: ink.light }),
    image({ var: `upOrDownTag${i}`, skin: 'img/Arena/aow.png', x: 150, y: 144, width: 26, height: 30 }),
    words('', { var: `upOrDownPoints${i}`, x: 180, y: 142, height: 36, valign: 'middle', fontSize: 26, color: '#ffe27a' }),
  ])

export const ArenaVitOrFaUI = duelResult('演武场', [
  side(0),
  side(1),
  image({ skin: 'img/champion/VS.png', x: 375, y: 300, anchorX: 0.5, anchorY: 0.5 }),
])
