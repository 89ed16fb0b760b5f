/** Sounds of skills: two for each family. The first is the plain blow, the second the great one. */
import { bell, bronze, chime, flute, glass, organ, skin, wood, zither } from '../kit/band'
import { grains, gust, rumble, slide, tune, type Effects, type Layer } from '../kit/effect'
import { strike, type Struck } from '../kit/struck'
import type { Wave } from '../kit/wave'

/**
 * Describes each skill sound as a length, a loudness and a function that builds its layers of
 * rushing air, struck bodies, grains and short tunes. The waves are made only when layers is
 * called, as render does before it mixes, adds the room, cuts and fades. Since render brings the
 * mix to loud, the decibels of the layers only balance them against each other.
 */
const D = 293.66,
  low = [1, 0.7, 0.5, 0.4, 0.3, 0.25, 0.2]
const blade: Struck = {
  tones: [
    [1, 0.7, 0.5],
    [1.47, 0.6, 0.6],
    [2.09, 0.5, 0.45],
    [2.56, 0.4, 0.4],
    [3.4, 0.3, 0.25],
  ],
  blow: [0.7, 5200, 0.03],
}
const stone: Struck = {
  tones: [
    [1, 0.8, 0.16],
    [1.7, 0.6, 0.1],
    [2.9, 0.4, 0.06],
  ],
  blow: [1.6, 1500, 0.09],
}
const cord: Struck = {
  tones: [
    [1, 0.6, 0.16],
    [2, 0.6, 0.13],
    [3, 0.5, 0.1],
    [4, 0.4, 0.08],
    [5, 0.3, 0.06],
  ],
  blow: [0.6, 2800, 0.015],
  drop: 0.4,
}
const plate: Struck = {
  tones: [
    [1, 0.6, 1.1],
    [1.52, 0.4, 0.9],
    [2.41, 0.45, 0.8],
    [3.3, 0.3, 0.6],
    [4.6, 0.2, 0.4],
  ],
  blow: [0.8, 2600, 0.04],
}

/**
 * Reversing a typed array works in place, so the slice leaves the given wave as it was.
 */
const back = (wave: Wave) => wave.slice().reverse()
/**
 * The draws come from the random source that grains also uses for times and levels, so one draw
 * more or less changes all later grains. With draws of 0.5 a bubble lasts 0.032 s and slides from
 * 1150 to 2300 Hz.
 */
const bubble = (next: () => number) => slide(0.012 + 0.04 * next(), 500 + 1300 * next(), 1100 + 2400 * next(), [1], 0.002)
/**
 * Each spark draws its own seed, because gust would otherwise fall back on seed 1 for all of them.
 */
const spark = (next: () => number) => gust(0.003 + 0.008 * next(), 2200 + 5000 * next(), 1800, 1.2, 0.0005, Math.round(next() * 999))
const shard = (next: () => number) => strike(glass, 1800 + 3600 * next(), 0.4 + 0.4 * next())
const rubble = (next: () => number) => strike(stone, 300 + 600 * next(), 0.5)
/**
 * Release, flight and hit of one arrow. The air runs from 0.015 to 0.285 s, so it still sounds
 * when the hit falls at 0.27 s. The volley of three uses high 1, 1.12 and 1.24, and its last hit
 * lies at 0.22 + 0.27 = 0.49 s.
 */
const shot = (at: number, high: number, seed = 1): Layer[] => [
  [at, strike(cord, 165 * high, 0.9), -2],
  [at + 0.015, gust(0.27, 5200 * high, 2100, 4, 0.05, seed), 5],
  [at + 0.27, strike(stone, 420 * high, 0.8), -3],
]

export const skills: Effects = {
  se_sword_1: {
    seconds: 0.55,
    loud: -16,
    layers: () => [
      [0, gust(0.2, 1400, 6000, 1.4, 0.05), 2],
      [0.07, strike(blade, 2350, 0.7), -7],
    ],
  },
  se_sword_2: {
    seconds: 0.85,
    loud: -15,
    layers: () => [
      [0, gust(0.16, 1800, 5200, 1.4, 0.03), 2],
      [0.13, gust(0.26, 5600, 1200, 1.2, 0.04, 2), 2],
      [0.14, strike(blade, 1720, 0.9), -5],
      [0.14, strike(blade, 2610, 0.7), -10],
    ],
  },
  se_heavy_1: {
    seconds: 0.6,
    loud: -15,
    layers: () => [
      [0, strike(skin, 104, 1), -6],
      [0, strike(stone, 230, 1), 4],
      [0.01, rumble(0.4, 600), -2],
    ],
  },
  se_heavy_2: {
    seconds: 1.1,
    loud: -14,
    layers: () => [
      [0, strike(skin, 88, 1), -5],
      [0, strike(stone, 170, 1), 4],
      [0.01, rumble(0.9, 520, 3)],
      [0.1, grains(0.75, 18, rubble, 4), -3],
    ],
  },
  se_arrow_1: { seconds: 0.5, loud: -17, layers: () => shot(0, 1) },
  se_arrow_2: { seconds: 0.9, loud: -16, layers: () => [0, 0.1, 0.22].flatMap((at, i) => shot(at, 1 + 0.12 * i, i + 1)) },
  se_fire_1: {
    seconds: 0.9,
    loud: -16,
    // grains raises the share of each grain to the power of 1.6, so about half of the 45 sparks
    // begin in the first 0.26 s. It also lowers each by up to 15 dB, which the 8 dB here partly
    // make up for.
    layers: () => [
      [0, rumble(0.85, 1300, 2)],
      [0, gust(0.7, 900, 500, 0.6, 0.06), -7],
      [0.02, grains(0.8, 45, spark, 3), 8],
    ],
  },
  se_fire_2: {
    seconds: 1.18,
    loud: -14,
    // The first gust swells for 0.28 s, so it is near its height when the blow falls at 0.27 s;
    // the two must move together.
    layers: () => [
      [0, gust(0.32, 400, 1900, 0.9, 0.28), 3],
      [0.27, strike(skin, 82, 1)],
      [0.27, rumble(0.9, 1500, 5), 3],
      [0.28, gust(0.7, 1800, 400, 0.6, 0.02, 6), -3],
      [0.32, grains(0.8, 70, spark, 7), 9],
    ],
  },
  se_ice_1: {
    seconds: 0.9,
    loud: -18,
    layers: () => [
      [0, gust(0.3, 5000, 8000, 1, 0.02), -12],
      [0, grains(0.3, 9, shard, 2)],
      [0, tune(chime, "6'3''", D * 2, 300, 0.7), -4],
    ],
  },
  se_ice_2: {
    seconds: 1.15,
    loud: -16,
    layers: () => [
      [0, gust(0.28, 2600, 7600, 1.6, 0.2), -2],
      [0.22, gust(0.14, 6000, 2600, 0.8, 0.004, 3), 2],
      [0.22, grains(0.65, 34, shard, 5), 2],
      [0.22, strike(stone, 330, 0.8), -2],
    ],
  },
  se_thunder_1: {
    seconds: 1.1,
    loud: -15,
    layers: () => [
      [0, gust(0.09, 5200, 900, 0.6, 0.002), 7],
      [0.05, gust(0.14, 3600, 700, 0.6, 0.002, 2), 6],
      [0.02, rumble(1, 420, 4), 2],
    ],
  },
  se_thunder_2: {
    seconds: 1.19,
    loud: -14,
    // Layers need not stand in order of time, since mix adds each at its own start.
    layers: () => [
      [0, grains(0.16, 16, spark, 2), 12],
      [0.12, gust(0.1, 6400, 1500, 0.5, 0.002, 3), 9],
      [0.17, gust(0.2, 3000, 500, 0.5, 0.002, 5), 8],
      [0.12, strike(skin, 80, 1), -2],
      [0.13, rumble(1, 380, 8), 3],
    ],
  },
  se_wind_1: {
    seconds: 0.8,
    loud: -18,
    layers: () => [
      [0, gust(0.4, 500, 1500, 2.2, 0.25)],
      [0.22, gust(0.55, 1500, 420, 2.2, 0.15, 2)],
    ],
  },
  se_wind_2: {
    seconds: 1.18,
    loud: -17,
    // Each of the four rounds rises, then falls, and seeds 1 to 8 are used once each. The last
    // fall starts at 0.7 s and ends at 1.14 s, just inside the length.
    layers: () =>
      [0, 0.17, 0.34, 0.5].flatMap((at, i) => [
        [at, gust(0.42, 420 + 120 * i, 1500 + 260 * i, 3.2, 0.22, i + 1)],
        [at + 0.2, gust(0.44, 1600, 380, 1.6, 0.1, i + 5), -5],
      ]),
  },
  se_water_1: {
    seconds: 0.8,
    loud: -17,
    layers: () => [
      [0, gust(0.34, 3200, 800, 0.6, 0.012), 3],
      [0.02, grains(0.65, 46, bubble, 3), -3],
    ],
  },
  se_water_2: {
    seconds: 1.18,
    loud: -16,
    layers: () => [
      [0, gust(0.5, 450, 1700, 0.7, 0.3), 4],
      [0.32, gust(0.7, 3400, 600, 0.6, 0.03, 2), 5],
      [0, grains(1, 90, bubble, 6), -3],
    ],
  },
  se_heal_1: {
    seconds: 1.1,
    loud: -18,
    room: 0.9,
    layers: () => [
      [0, tune(chime, "51' 2'5'", D * 2, 200, 0.6)],
      [0, tune(organ, "5+2' -", D, 160, 0.5), -12],
    ],
  },
  se_heal_2: {
    seconds: 1.19,
    loud: -17,
    room: 1,
    layers: () => [
      [0, tune(zither, "1356 1'3'5'", D, 190, 0.6)],
      [0.1, tune(flute, "5 1' 0", D * 2, 190, 0.45), -8],
      [0.5, tune(chime, "1''+5''", D, 60, 0.6), -5],
    ],
  },
  se_shield_1: {
    seconds: 0.9,
    loud: -17,
    layers: () => [
      [0, strike(stone, 260, 0.8), -2],
      [0, strike(plate, 440, 0.8)],
      [0, gust(0.5, 700, 2800, 2, 0.1), -8],
    ],
  },
  se_shield_2: {
    seconds: 1.18,
    loud: -16,
    room: 0.9,
    layers: () => [
      [0, strike(skin, 98, 0.9), -2],
      [0, strike(plate, 294, 1)],
      [0.07, strike(plate, 660, 0.7), -5],
      [0, gust(0.9, 500, 3600, 2, 0.3), -5],
    ],
  },
  se_curse_1: {
    seconds: 1,
    loud: -18,
    room: 0.9,
    // The slides cross, as the one that starts higher ends lower: they are 19 Hz apart at first,
    // meet on the way and end 11 Hz apart, so their beating slows and quickens again.
    layers: () => [
      [0, slide(0.9, 330, 196, low)],
      [0, slide(0.9, 349, 185, low), -2],
      [0, gust(0.9, 1400, 350, 4, 0.2)],
    ],
  },
  se_curse_2: {
    seconds: 1.19,
    loud: -17,
    room: 1,
    // The reversed bell swells towards its own onset. At 44.1 kHz its 20000 samples last 0.4535 s,
    // so it breaks off just as the blow and the slides come in at 0.45 s. Changing the cut moves
    // that peak away from them.
    layers: () => [
      [0, strike(stone, 180, 0.7), -6],
      [0, back(strike(bronze, 311, 0.8).subarray(0, 20000)), 2],
      [0.45, strike(skin, 82, 1)],
      [0.45, slide(0.7, 233, 110, low, 0.01), -3],
      [0.45, slide(0.7, 247, 104, low, 0.01), -5],
      [0.45, gust(0.6, 2400, 400, 3, 0.01), 0],
    ],
  },
  se_bell_1: {
    seconds: 1.19,
    loud: -17,
    room: 1,
    layers: () => [
      [0, tune(bell, '3', D, 60, 0.9)],
      [0, strike(wood, 400, 0.6), -8],
    ],
  },
  se_bell_2: {
    seconds: 1.19,
    loud: -16,
    room: 1,
    layers: () => [
      [0, tune(bell, '6,', D, 60, 1)],
      [0.015, tune(bell, '3', D, 60, 0.8), -5],
      [0, strike(skin, 92, 0.8), -8],
      [0.14, tune(chime, "6'3''", D, 240, 0.5), -10],
    ],
  },
}
