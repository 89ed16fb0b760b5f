/** Duels: the march has a knife in it. Three and three and two; the fiddle asks, the flute circles, both strike. */
import { bass, drum, fiddle, flute, lute, zither } from '../kit/band'
import { figures, piece } from '../kit/score'

/**
 * Of the eight half beats the first, fourth and seventh are high, which makes the three and three
 * and two: 6 6, 6, 6 6, 6, 6 6,.
 */
const run = figures({ 1: '11, 1,1 1,1, 11,', 2: '22, 2,2 2,2, 22,', 3: '33, 3,3 3,3, 33,', 5: '55, 5,5 5,5, 55,', 6: '66, 6,6 6,6, 66,' })
/**
 * The same grouping in held tones: the holds give lengths of 1.5, 1.5 and 1 beat.
 */
const low = figures({ 1: '1, -1, - 1,', 2: '2, -2, - 2,', 3: '3, -3, - 3,', 5: '5, -5, - 5,', 6: '6, -6, - 6,' })
/**
 * Each name is one bar here. In full, D falls on beats 0 and 1.5 and d on beat 3, in step with the
 * lute's high notes.
 */
const beat = figures({ three: 'D- -D -- d-', full: 'Ds kD sk dk', open: 'D+zs kD sk dk', fill: 'Dd dD dd dddd', stop: 'Dd dD D 0' })
const ask = "6 -5 - 3 | 5 -6 - 0 | 6 -1' - 2' | 6 - - 0",
  press = "~3' -2' - 1' | 2' -1' - 6 | 5 -6 - 5 | 3 - - 0"
/**
 * Its first three bars have the same rhythm as the flute's line above it, so the two strike
 * together; a changed length here needs the same change there.
 */
const both = "~3' -5' - 3' | 2' -1' - 6 | 1' -2' - 1' | 6 - - 0"
const circle = "3' - 5'6' 5' | 2' - - 0 | 5' - 6'1'' 6' | 3' - - 0",
  close = "6' - 1''2'' 1'' | 5' - - 5'6' | 1'' -6' - 5' | 6' - - 0"

/**
 * All parts come to 32 bars, and the lute's figures name the same tones as the bass, bar by bar.
 * The drum's phrases do not end where the sections do: the first stops after seven quiet bars, and
 * the fill that opens the second is the eighth. A loudness lasts through later phrases and rests
 * of its part, so the f: before press would still hold after the 12 bars of rest.
 */
export const bgm_pvp = piece({
  tonic: 174.61,
  pace: 136,
  bar: 4,
  room: 1.2,
  band: {
    fiddle: { by: fiddle, level: 0, side: -0.15, far: 0.3 },
    flute: { by: flute, level: -1, side: 0.25, far: 0.35, echo: 0.08 },
    lute: { by: lute, level: -6, side: 0.55, far: 0.12 },
    zither: { by: zither, level: -3, side: -0.6, far: 0.2, echo: 0.06 },
    bass: { by: bass, level: -7, far: 0.05 },
    drum: { by: drum, level: -4, far: 0.15 },
  },
  score: {
    fiddle: [2, 'mf:', ask, 'f:', press, 8, 4, 'f:', ask, both, 2],
    flute: [
      2,
      8,
      'mf:',
      circle,
      close,
      4,
      "0 0 0 0 | 0 0 3'5' 6' | 0 0 0 0 | 0 0 6'5' 3'",
      "f: 1'' -2'' - 1'' | 6' -5' - 3' | 5' -6' - 5' | 3' - - 0",
      2,
    ],
    lute: [run('mf: 6 6 6 5 6 6 1 2 5 3 p: 3 2 5 3 6 5 1 6 mp: 6 6 5 5 mf: 6 5 6 6 1 2 1 6'), '*6 - - - | 6 0 0 0'],
    zither: [
      "f: !6,+6 -5 - 6 | 0 0 35612' 3'5'",
      8,
      "mp: 3 - - - | 2 - - - | 5 - - - | 3 - - - | 6 - - - | 5 - - - | 1' - - - | 6 - - -",
      "f: !6,+6 -5 - 6 | 0 0 356 1' | !5,+5 -3 - 5 | 0 0 35612' 3'5'",
      "mf: 6,+6 - - 0 | 5,+5 - - 0 | 6,+6 - - 0 | 6,+6 - - 0 | 1+1' - - 0 | 2+2' - - 0 | 1+1' - - 0 | 6,+6 - - 0",
      "0 0 6,12 356 | 1'2'3' 2'1'6 532 16,",
    ],
    bass: [
      low('mf: 6 6 6 5 6 6 1 2 5 3'),
      'mp: 3, - - - | 2, - - - | 5, - - - | 3, - - - | 6, - - - | 5, - - - | 1, - - - | 6, - - -',
      low('mf: 6 6 5 5 6 5 6 6 1 2 1 6'),
      '6, - - - | 6, 0 0 0',
    ],
    drum: [
      beat('f: three fill mf: open full full full open full full fill mp: three three three three three three three'),
      beat('mf: fill open full full fill f: open full full full open full full stop'),
      'mp: D - - - | 0 0 dd dddd',
    ],
  },
})
