/** Battles: a band on the march. The lute drives, the flute leads, and the theme of the game comes in the middle in long notes. */
import { bass, drum, flute, lute, organ, zither } from '../kit/band'
import { figures, piece } from '../kit/score'

/**
 * Each figure is eight notes of half a beat. Figure 6 gives 6, 6, 1 6, 2 6, 1 6, so the low tone
 * returns on the second half of each beat while the upper one moves.
 */
const run = figures({ 1: '1,1, 51, 61, 51,', 2: '2,2, 62, 12, 62,', 3: '3,3, 53, 63, 53,', 5: '5,5, 65, 15, 65,', 6: '6,6, 16, 26, 16,' })
/**
 * In D+zs the sign before + takes no share of the beat, so D and z sound together and s follows
 * half a beat later. The names open, light and walk fill two bars, the others one. A name that is
 * not in the table becomes an empty bar of no beats, and read lets it pass.
 */
const beat = figures({
  open: 'D+zs ks dk ks | Ds kD dk ks',
  light: 'Ds s kd s | Ds s kd ds',
  walk: 'Ds ks dk ks | Ds kD dk ks',
  push: 'Ds kD dk ks',
  roll: 'Dd dd Dd dddd',
  stop: 'Dd dd D 0',
})
/**
 * The hold in 6 -5 stretches 6 to a beat and a half and leaves half a beat for 5.
 */
const march = "6 -5 6 1' | 6 -5 3 0 | 5 -3 5 6 | 3 - - 0",
  reply = "6 -5 6 1' | 2' -1' 6 0 | 5 -6 1' 2' | 6 - - 0"
/**
 * The closing 56 fills what was a rest in the march and leads up into the 1' that opens the end.
 */
const again = "~6 -5 6 1' | 6 -5 35 3 | ~5 -3 5 6 | 3 - - 56",
  end = "1' -6 1' 2' | ~3' -2' 1' 0 | 2' -1' 65 3 | 6 - - 0"
const call = "2 5 - 65 | 3 - - 0 | 3 6 - 1'6 | 5 - - 0",
  top = "5 1' - 2'1' | 6 - 5 3 | 5 -6 1' 5 | 6 - - 0"

/**
 * Every part has to add up to 32 bars, here 2, 8, 8, 4, 8 and 2, because read checks single bars
 * but not the sum. A change of harmony touches several parts: in bars 11 to 18 the lute's figures,
 * the bass and the organ's lower tone all go 5 1 6 5 1 6 5 6.
 */
export const bgm_pve = piece({
  tonic: 261.63,
  pace: 126,
  bar: 4,
  room: 1.3,
  band: {
    flute: { by: flute, level: 0, side: 0.1, far: 0.3, echo: 0.06 },
    lute: { by: lute, level: -6, side: -0.6, far: 0.15 },
    zither: { by: zither, level: -3, side: 0.55, far: 0.2, echo: 0.08 },
    organ: { by: organ, level: -13, wide: true, far: 0.4 },
    bass: { by: bass, level: -7, far: 0.05 },
    drum: { by: drum, level: -5, far: 0.15 },
  },
  score: {
    flute: [2, 'mf:', march, reply, 8, 4, 'f:', again, end, 2],
    lute: [run('mp: 6 6 6 5 5 3 6 2 5 6 p: 5 1 6 5 1 6 5 6 mp: 6 6 5 5 mf: 6 3 5 3 6 1 2 6'), '*6, - - - | 6, 0 0 0'],
    zither: [
      "mf: !6,+6 - - 0 | 0 0 12356 1'2'",
      8,
      'mf:',
      call,
      top,
      "f: !6,+6 -5 6 0 | 0 0 56 1' | !5,+5 -3 5 0 | 0 0 12356 1'2'",
      "mf: 6,+6 - - 0 | 3,+3 - - 0 | 5,+5 - - 0 | 3,+3 - - 0 | 6,+6 - - 0 | 1+1' - - 0 | 2+2' - - 0 | 6,+6 - - 0",
      "0 0 6,12 356 | 1'2' 1'6 53 21",
    ],
    organ: [
      2,
      8,
      'mp: 5,+2 - - - | 1,+5, - - - | 6,+3 - - - | 5,+2 - - - | 1,+5, - - - | 6,+3 - - - | 5,+2 - - - | 6,+3 - - -',
      4,
      'p: 6,+3 - - - | 3,+6, - - - | 5,+2 - - - | 3,+6, - - - | 6,+3 - - - | 1+5 - - - | 2+6 - - - | 6,+3 - - -',
      2,
    ],
    bass: [
      'mf: 6,, - 0 6,, | 6,, - 0 5,,',
      '6,, - 0 6,, | 5,, - 0 5,, | 5,, - 0 5,, | 3,, - 0 5,, | 6,, - 0 6,, | 2,, - 0 2,, | 5,, - 0 5,, | 6,, - - 0',
      'mp: 5,, - - - | 1,, - - - | 6,, - - - | 5,, - - - | 1,, - - - | 6,, - - - | 5,, - - - | 6,, - - -',
      'mf: 6,, - 0 6,, | 6,, - 0 6,, | 5,, - 0 5,, | 5,, - 0 5,,',
      '6,, - 0 6,, | 3,, - 0 3,, | 5,, - 0 5,, | 3,, - 0 5,, | 6,, - 0 6,, | 1, - 0 1, | 2, - 0 2, | 6,, - - 0',
      '6,, - - - | 6,, 0 0 0',
    ],
    drum: [
      beat('mf: light open walk walk push roll mp: light light light light mf: walk push roll open walk open push stop'),
      'mp: D - - - | 0 0 dd dd',
    ],
  },
})
