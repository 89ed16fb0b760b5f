/** Wordless voices of heroes: each camp has its own throat or instrument, its home tone and five calls. */
import { bell, fiddle, flute, lute, organ } from '../kit/band'
import { tune, type Effects } from '../kit/effect'
import type { Player } from '../kit/score'
import { wind } from '../kit/winds'

/**
 * Makes the calls of the camps from three sung vowels and some instruments. The vowels share these
 * overtone levels, where hummed falls off faster: its second overtone is about 0.23 against 0.42
 * in chest. The table of camps is then flattened into one effect for each camp and call, in which
 * all players of the camp perform the same text together.
 */
const chest = Array.from({ length: 24 }, (_, k) => 1 / (k + 1) ** 1.25),
  hummed = chest.map((level, k) => level / (k + 1) ** 0.9)
/** A singer: the vowel lies in the throat. */
const singer = (throat: [number, number][]) => wind({ soft: hummed, loud: chest, air: 0.05, speak: 0.06, tremble: 28, throat })
const ah = singer([
  [700, 0.9],
  [1150, 0.6],
  [2700, 0.3],
])
const oh = singer([
  [430, 1],
  [820, 0.6],
  [2600, 0.15],
])
const mm = singer([
  [260, 1.2],
  [1000, 0.12],
  [2200, 0.08],
])

interface Camp {
  tonic: number
  /**
   * The octave is a factor on the tonic, not a count of octaves: the human lute with 2 plays from
   * 392 Hz, one octave above the voice.
   */
  by: [player: Player, decibels: number, octave: number][]
  /**
   * The order matters, since the place gives the number in the effect's name and the third call is
   * made shorter and stronger.
   */
  calls: [greet: string, ready: string, strike: string, power: string, rest: string]
}
const camps: Record<string, Camp> = {
  human: {
    tonic: 196,
    by: [
      [ah, 0, 1],
      [lute, -8, 2],
    ],
    calls: ['5 6 -', "~1' 6 5", '~6 3', "5 1' 2' -", '3 2 1 -'],
  },
  immortal: {
    tonic: 392,
    by: [
      [flute, 0, 1],
      [mm, -5, 1],
    ],
    calls: ['~5 3 -', "6 1' 6", "~2' 6", "3 6 1'2' -", '6 5 3 -'],
  },
  spirit: {
    tonic: 293.66,
    by: [
      [oh, 0, 1],
      [lute, -3, 1],
    ],
    calls: ["3 1' 6", "65 6 1'", "~3' 1'", "6 1'6 3' -", "1' 6 32 -"],
  },
  god: {
    tonic: 146.83,
    by: [
      [oh, 0, 1],
      [bell, -6, 2],
      [organ, -10, 1],
    ],
    calls: ['1 5 -', '5 6 5', '~5 1', "1 5 1' -", '5 2 1 -'],
  },
  demon: {
    tonic: 130.81,
    by: [
      [oh, 0, 1],
      [fiddle, -4, 1],
      [lute, -8, 1],
    ],
    calls: ['6 5 -', '3 2 3', '~3 6,', '6, 3 2 -', '2 1 6, -'],
  },
}

export const voices: Effects = Object.fromEntries(
  Object.entries(camps).flatMap(([camp, { tonic, by, calls }]) =>
    calls.map((call, i) => [
      `voice_${camp}_${i + 1}`,
      {
        seconds: i === 2 ? 0.6 : 1.15,
        loud: -16,
        room: 0.7,
        // At pace 240 a beat lasts 0.25 s. The longest calls have four groups and take 1 s of
        // 1.15; the third calls have two and take 0.5 s of 0.6. A longer text would run into the
        // cut.
        layers: () => by.map(([player, decibels, octave]) => [0, tune(player, call, tonic * octave, 240, i === 2 ? 0.9 : 0.7), decibels]),
      },
    ]),
  ),
)
