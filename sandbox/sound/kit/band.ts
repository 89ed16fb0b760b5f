/** The instruments that pieces and effects are played on. */
import { strings } from './strings'
import { drums, struck, type Struck } from './struck'
import { reeds, wind } from './winds'

const box: [number, number][] = [
  [210, 0.5],
  [430, 0.35],
  [900, 0.18],
]
/** A zither with wire strings, the voice of the game. */
export const zither = strings({ ring: 7, shine: 1.3, pick: 0.13, nail: 0.7, hold: 3.2, body: box })
/** A short bright lute for quick figures. */
export const lute = strings({
  ring: 1.5,
  shine: 0.4,
  pick: 0.09,
  nail: 0.9,
  hold: 0.25,
  body: [
    [330, 0.6],
    [760, 0.4],
    [1500, 0.2],
  ],
})
/** A deep soft string for the ground. */
export const bass = strings({
  ring: 3,
  shine: 0.2,
  pick: 0.24,
  nail: 0.1,
  hold: 0.3,
  body: [
    [110, 0.6],
    [220, 0.4],
  ],
})

export const flute = wind({
  soft: [1, 0.16, 0.1, 0.02],
  loud: [1, 0.5, 0.34, 0.12, 0.08, 0.04],
  air: 0.16,
  speak: 0.035,
  tremble: 16,
  throat: [],
})
const bow = Array.from({ length: 18 }, (_, k) => 1 / (k + 1) ** 1.1)
/** A bowed string. */
export const fiddle = wind({
  soft: [1, 0.6, 0.4, 0.25, 0.12, 0.06],
  loud: bow,
  air: 0.03,
  speak: 0.05,
  tremble: 20,
  throat: [
    [520, 0.7],
    [1150, 0.5],
    [2500, 0.25],
  ],
})
/** A mouth organ, for chords. */
export const organ = reeds([1, 0.42, 0.3, 0.14, 0.1, 0.05, 0.03], 0.7, 1.1)

export const bronze: Struck = {
  tones: [
    [0.5, 0.22, 3.4],
    [1, 0.8, 2.8],
    [1.003, 0.3, 2.6],
    [1.19, 0.2, 1.6],
    [2.01, 0.42, 1.5],
    [2.74, 0.3, 1],
    [3.01, 0.2, 0.8],
    [4.1, 0.18, 0.5],
    [5.4, 0.12, 0.3],
  ],
  blow: [0.2, 3000, 0.03],
}
export const glass: Struck = {
  tones: [
    [1, 0.8, 1.8],
    [1.002, 0.25, 1.7],
    [2.76, 0.2, 0.7],
    [5.4, 0.08, 0.25],
  ],
  blow: [0.06, 5000, 0.015],
}
export const bell = struck(bronze)
export const chime = struck(glass)

export const skin: Struck = {
  tones: [
    [1, 1, 0.9],
    [1.59, 0.4, 0.4],
    [2.14, 0.25, 0.28],
    [2.65, 0.15, 0.2],
  ],
  blow: [0.5, 700, 0.05],
  drop: 0.25,
}
export const wood: Struck = {
  tones: [
    [1, 1, 0.09],
    [2.6, 0.4, 0.05],
  ],
  blow: [0.25, 2400, 0.02],
}
const sand: Struck = { tones: [[1, 0, 0.05]], blow: [0.5, 6500, 0.07] }
const brass: Struck = {
  tones: [
    [1, 0.1, 0.9],
    [1.47, 0.1, 1.1],
    [2.09, 0.1, 0.9],
    [2.56, 0.1, 0.8],
    [3.39, 0.08, 0.6],
  ],
  blow: [0.6, 7000, 0.9],
}
/** D big drum, d small drum, k wood, s sand, z cymbal. */
export const drum = drums({ D: [skin, 62], d: [skin, 118], k: [wood, 820], s: [sand, 1], z: [brass, 1700] })
