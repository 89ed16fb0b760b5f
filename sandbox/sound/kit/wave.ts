/** A sound is a row of samples from -1 to 1; these are the small tools that all instruments share. */
import { random } from '../../random'

export type Wave = Float32Array
export const rate = 44100

/** Draws a sound sample by sample; t is the time in seconds. */
export function draw(seconds: number, sample: (t: number, i: number) => number): Wave {
  const wave = new Float32Array(Math.round(seconds * rate))
  for (let i = 0; i < wave.length; i++) wave[i] = sample(i / rate, i)
  return wave
}

export const gain = (decibels: number) => 10 ** (decibels / 20)
export const clamp = (x: number, low = 0, high = 1) => Math.max(low, Math.min(high, x))
/** Falls from 1 to a thousandth (-60 dB) within the given time. */
export const decay = (t: number, seconds: number) => Math.exp((-6.908 * t) / seconds)
/** Moves from one value to another between two times, by equal ratios. */
export const glide = (t: number, from: number, to: number, seconds: number) => from * (to / from) ** clamp(t / seconds)
/** Rises within `up`, stays, and is silent again at the end. */
export const arch = (t: number, seconds: number, up: number, down: number) =>
  Math.sin((Math.PI / 2) * clamp(Math.min(t / up, (seconds - t) / down))) ** 2

export function noise(seed: number): () => number {
  const next = random(seed)
  return () => next() * 2 - 1
}

/** A filter whose frequency may move from sample to sample. */
export function filter(kind: 'low' | 'band' | 'high') {
  let a = 0,
    b = 0,
    g = 0,
    tuned = 0
  return (x: number, frequency: number, sharpness = 0.7) => {
    if (frequency !== tuned) g = Math.tan((Math.PI * Math.min((tuned = frequency), rate * 0.47)) / rate)
    const k = 1 / sharpness,
      band = (a + g * (x - b)) / (1 + g * (g + k)),
      low = b + g * band
    a = 2 * band - a
    b = 2 * low - b
    return kind === 'low' ? low : kind === 'band' ? k * band : x - k * band - low
  }
}

/** One turn of a tone, from the strength of its harmonics; read it with a phase that counts turns. */
export function tone(harmonics: number[]) {
  const size = 2048,
    turn = new Float32Array(size + 1),
    sum = Math.hypot(...harmonics)
  harmonics.forEach((level, k) => {
    for (let i = 0; i <= size; i++) turn[i] += (level / sum) * Math.sin((2 * Math.PI * (k + 1) * i) / size)
  })
  return (phase: number) => {
    const at = (phase - Math.floor(phase)) * size,
      i = at | 0
    return turn[i] + (at - i) * (turn[i + 1] - turn[i])
  }
}
