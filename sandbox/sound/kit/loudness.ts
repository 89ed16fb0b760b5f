/** Loudness as broadcasting measures it (ITU-R BS.1770). */
import type { Stereo } from './room'
import { rate, type Wave } from './wave'

/** The ear's view of a sound: highs count more, the lowest lows do not count. */
function heard(wave: Wave): Wave {
  const stage = (frequency: number, q: number, high: number, band: number, low: number) => {
    const k = Math.tan((Math.PI * frequency) / rate),
      a0 = 1 + k / q + k * k
    const b = [high + (band * k) / q + low * k * k, 2 * (low * k * k - high), high - (band * k) / q + low * k * k]
    const a = [2 * (k * k - 1), 1 - k / q + k * k]
    let x1 = 0,
      x2 = 0,
      y1 = 0,
      y2 = 0
    return (x: number) => {
      const y = (b[0] * x + b[1] * x1 + b[2] * x2 - a[0] * y1 - a[1] * y2) / a0
      x2 = x1
      x1 = x
      y2 = y1
      y1 = y
      return y
    }
  }
  const lift = stage(1681.97, 0.7072, 1.5849, 1.2587, 1),
    cut = stage(38.135, 0.5003, 1, 0, 0)
  return wave.map(x => cut(lift(x)))
}

/** The power of every 0.4 s, one each 0.1 s. */
function blocks(sound: Wave[]): number[] {
  const step = rate / 10,
    sides = sound.map(heard),
    tenths: number[] = []
  for (let at = 0; at < sound[0].length; at += step)
    tenths.push(sides.reduce((sum, side) => side.subarray(at, at + step).reduce((all, x) => all + x * x, sum), 0) / step)
  return tenths.map((_, i) => [0, 1, 2, 3].reduce((sum, n) => sum + (tenths[i + n] ?? 0), 0) / 4)
}
const lufs = (power: number) => -0.691 + 10 * Math.log10(power + 1e-12)
const mean = (powers: number[]) => powers.reduce((a, b) => a + b, 0) / Math.max(1, powers.length)

/** Of a whole piece, without its silences. */
export function loudness(sound: Stereo): number {
  const full = blocks(sound).slice(0, -3),
    parts = full.filter(power => lufs(power) > -70),
    floor = lufs(mean(parts)) - 10
  return lufs(mean(parts.filter(power => lufs(power) > floor)))
}

/** Of a short sound at its loudest. */
export const strongest = (wave: Wave): number => lufs(Math.max(...blocks([wave])))
