/** How fights begin and end. The middle of the words is the origin. */
import { gold, lacquer, shade } from '../palette'
import { rays } from '../scene'
import { at, stroke } from '../svg'
import { brush, ribbon } from '../ui'
import { act, type Layer, piece, scene, spin, stream } from './moves'
import { bang, glow, sparks } from './pieces'

/** Letters that are struck onto their ribbon one after the other, and stay. */
const struck = (words: string, size: number, metal: string[], rim: string, ground: string, ms: number) =>
  scene([
    { parts: [piece('ground', 0, 14, ground)], tracks: [act('ground', ms, '0 w.1 h.6 a0 | .3 w1.06 | .4 | 1')] },
    ...[...words].map((word, i): Layer => {
      // The stops of a letter lie 0.22 later than those of the one before: of two letters the
      // first drops at 0.25 and rests at 0.5, the second at 0.47 and 0.72. Three letters fit
      // before the closing stop at 1; a fourth would rest at 1.16.
      const from = 0.25 + i * 0.22,
        name = `word${i}`
      // The row is spread about its middle, 1.15 sizes from letter to letter: at size 112 two of
      // them stand at -64.4 and 64.4.
      return {
        parts: [piece(name, (i - (words.length - 1) / 2) * size * 1.15, -8, brush(word, size, metal, rim))],
        tracks: [act(name, ms, `0 a0 w2.4 h2.4 | ${from} a0 w2.4 h2.4 | ${from + 0.17} w.9 h.9 | ${from + 0.25} | 1`)],
      }
    }),
  ])
export const victory = () => struck('胜利', 112, ['#fff6c4', '#f7c653', '#d4622a'], '#5a1715', ribbon(), 800)
export const defeat = () =>
  struck('失败', 96, ['#f4f7f8', '#b9c6cc', '#71858f'], '#28323c', ribbon({ light: '#8493a0', base: '#56636f', deep: '#343e49' }), 900)

/** The flash as the last letter strikes. */
export const flash = () => scene([bang(gold.base, 260, 0.42)])
export const twinkles = () =>
  scene([stream('spark', sparks(), 12, { ms: 2000, area: [-210, -40, 420, 90], by: [0, -26], size: [0.7, 1.7], turn: 40 })])
export const turningLight = () => scene([{ parts: [piece('light', 0, 0, rays(250))], tracks: [spin('light', 14000)] }])

/** The call to a fight: swords cross behind the words, then all clears. */
export function challenge() {
  const ms = 1300,
    line = 'M-150,0 H96',
    guard = 'M96,-26 V26 M96,0 H140'
  // A wide dark stroke under a narrower light one leaves a rim, 4.5 on either side of the blade
  // for 22 under 13. The point is at the left end, so a turn of 32 lifts it to the upper left and
  // 148 mirrors that.
  const sword = (turn: number) =>
    at(
      0,
      0,
      stroke(line, shade(gold.base, 0.6), 22) + stroke(line, '#e9f2f4', 13) + stroke(guard, gold.dark, 20) + stroke(guard, gold.base, 11),
      1,
      turn,
    )
  // `enter` gives the stops before .8; the way out is shared, so all layers clear together from
  // 1040 of the 1300 ms.
  const layer = (name: string, art: string, enter: string): Layer => ({
    parts: [piece(name, 0, 0, art)],
    tracks: [act(name, ms, `${enter} | .8 | 1 a0 w1.2 h1.2`)],
  })
  return scene([
    layer('halo', glow(220, lacquer.light, 0.8), '0 a0 w.3 h.3 | .3'),
    layer('left', sword(32), '0 x300 y200 a0 | .2'),
    layer('right', sword(148), '0 x-300 y200 a0 | .2'),
    layer('words', brush('战斗开始', 104), '0 a0 w2.6 h2.6 | .18 a0 w2.6 h2.6 | .34 w.92 h.92 | .4'),
  ])
}
