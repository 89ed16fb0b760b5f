/** Short sounds are layers: each begins at its time and has its level in decibels. */
import { strongest } from './loudness'
import { perform } from './play'
import { reverb } from './room'
import { type Player, read } from './score'
import { arch, clamp, decay, draw, filter, gain, glide, noise, rate, tone, type Wave } from './wave'
import { random } from '../../random'

export type Layer = [at: number, wave: Wave, decibels?: number]
interface Effect {
  seconds: number
  loud: number // LUFS at its loudest
  room?: number // seconds of reverberation
  layers: () => Layer[]
}
export type Effects = Record<string, Effect>

export function mix(layers: Layer[], seconds = Math.max(...layers.map(([at, wave]) => at + wave.length / rate))): Wave {
  const sum = new Float32Array(Math.ceil(seconds * rate))
  for (const [at, wave, decibels = 0] of layers) {
    const start = Math.round(at * rate),
      level = gain(decibels)
    for (let i = 0; i < wave.length && start + i < sum.length; i++) sum[start + i] += wave[i] * level
  }
  return sum
}

/** Renders an effect: in its room, cut to its length, brought to its loudness. */
export function render({ seconds, loud, room = 0.5, layers }: Effect): Wave {
  const floor = filter('high'),
    dry = mix(layers(), seconds + room).map(x => floor(x, 85))
  const hall = reverb([dry, dry], room, 0.45),
    end = Math.round(seconds * rate)
  const fade = (i: number) => clamp((end - i) / rate / Math.min(0.25, seconds / 3)) ** 1.5
  let wave = dry.map((x, i) => (x + 0.18 * (hall[0][i] + hall[1][i])) * fade(i)).subarray(0, end)
  for (let round = 0; round < 3; round++) {
    const level = gain(loud - strongest(wave))
    wave = wave.map(x => soften(x * level))
  }
  return wave
}
/** Bends peaks above a half, so that blows are dense and nothing is above 0.85. */
const soften = (x: number) => (Math.abs(x) < 0.5 ? x : Math.sign(x) * (0.5 + 0.35 * Math.tanh((Math.abs(x) - 0.5) / 0.35)))

/** Air that rushes: noise whose colour moves from one frequency to another. It is heard from the first moment and swells within `up`. */
export function gust(seconds: number, from: number, to: number, sharpness = 1.5, up = 0.02, seed = 1): Wave {
  const hiss = noise(seed),
    pass = filter('band')
  const power = (t: number) => Math.sqrt(sharpness) * Math.min(arch(t, seconds, 0.002, seconds - up), 0.12 + 0.88 * arch(t, seconds, up, 1))
  return draw(seconds, t => power(t) * pass(hiss(), glide(t, from, to, seconds), sharpness))
}

/** Many small grains at random times; they come thick at first and thin out. */
export function grains(seconds: number, count: number, grain: (next: () => number) => Wave, seed = 1): Wave {
  const next = random(seed)
  const one = (share: number): Layer => [seconds * share ** 1.6 * (0.9 + 0.1 * next()), grain(next), -9 * share - 6 * next()]
  return mix(Array.from({ length: count }, (_, i) => one(i / count)))
}

/** A tone that slides. */
export function slide(seconds: number, from: number, to: number, harmonics = [1], up = 0.005): Wave {
  const read = tone(harmonics)
  let phase = 0
  return draw(seconds, t => read((phase += glide(t, from, to, seconds) / rate)) * arch(t, seconds, up, seconds - up))
}

/** A deep noise that rolls and dies away. */
export function rumble(seconds: number, frequency: number, seed = 1): Wave {
  const hiss = noise(seed),
    roll = noise(seed + 9),
    pass = filter('low'),
    slow = filter('low')
  const power = (t: number) => (1 + 28 * Math.abs(slow(roll(), 9))) * decay(t, seconds * 1.3) * Math.min(1, t / 0.003)
  return draw(seconds, t => power(t) * pass(hiss(), frequency, 1.2))
}

/** A few notes in the notation of the scores. */
export function tune(by: Player, text: string, tonic: number, pace: number, force = 0.75): Wave {
  const bar = text.split(' ').length,
    next = random(1)
  const notes = read([text], bar).notes.flatMap(sign => perform({ ...sign, force }, { tonic, bar }, beat => (beat * 60) / pace, next))
  return mix(by(notes).map(({ at, wave }) => [at, wave]))
}
