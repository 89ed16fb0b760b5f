/** The room that the music sounds in: echo, reverberation, and a limit for the loudest moments. */
import { decay, filter, gain, rate, type Wave } from './wave'

export type Stereo = [left: Wave, right: Wave]
export const stereo = (length: number): Stereo => [new Float32Array(length), new Float32Array(length)]

/** Adds one sound to another. */
export const blend = (to: Stereo, from: Stereo, level = 1) =>
  to.forEach((side, s) => {
    for (let i = 0; i < side.length; i++) side[i] += from[s][i] * level
  })

/** Runs an effect twice round a loop and keeps the second round, so that the end's echo is heard in the beginning. */
const around = ([left, right]: Stereo, step: (l: number, r: number, out: Float64Array) => void): Stereo => {
  const length = left.length,
    result = stereo(length),
    out = new Float64Array(2)
  for (let i = 0; i < 2 * length; i++) {
    const n = i % length
    step(left[n], right[n], out)
    result[0][n] = out[0]
    result[1][n] = out[1]
  }
  return result
}

const delay = (length: number) => {
  const line = new Float32Array(Math.max(1, Math.round(length)))
  let at = 0
  return {
    read: () => line[at],
    write: (x: number) => {
      line[at] = x
      at = (at + 1) % line.length
    },
  }
}

/** An echo that goes from side to side, darker each time. */
export function echo(sound: Stereo, seconds: number, again: number): Stereo {
  const lines = [delay(seconds * rate), delay(seconds * rate)]
  const dark = [filter('low'), filter('low')],
    thin = [filter('high'), filter('high')]
  return around(sound, (l, r, out) => {
    out[0] = lines[0].read()
    out[1] = lines[1].read()
    lines[0].write(thin[0](dark[0]((l + r) * 0.5 + out[1] * again, 3200), 250))
    lines[1].write(thin[1](dark[1](out[0] * again, 3200), 250))
  })
}

/** Lifts the highs a little. */
export function brighten(sound: Stereo): Stereo {
  const high = [filter('high'), filter('high')]
  return around(sound, (l, r, out) => {
    out[0] = l + 0.6 * high[0](l, 3500)
    out[1] = r + 0.6 * high[1](r, 3500)
  })
}

const walls = [1423, 1637, 1879, 2099, 2341, 2633, 2909, 3217],
  grains = [142, 379, 107, 277, 613, 451]
/** Reverberation: eight delays that feed each other, after a few short ones that blur the attack. */
export function reverb(sound: Stereo, seconds: number, size = 1): Stereo {
  const lines = walls.map(wall => delay(wall * size)),
    keep = walls.map(wall => decay((wall * size) / rate, seconds))
  const blur = [0, 1].map(side => grains.map(grain => delay(grain + side * 23))),
    thin = [filter('high'), filter('high')]
  const dull = new Float64Array(8),
    tap = new Float64Array(8),
    early = [delay(0.018 * rate), delay(0.023 * rate)]
  const enter = (x: number, side: number) => {
    let y = thin[side](early[side].read(), 180)
    early[side].write(x)
    for (const grain of blur[side]) {
      const old = grain.read(),
        fresh = y + 0.6 * old
      grain.write(fresh)
      y = old - 0.6 * fresh
    }
    return y
  }
  return around(sound, (l, r, out) => {
    const into = [enter(l, 0), enter(r, 1)]
    let sum = 0
    for (let i = 0; i < 8; i++) {
      dull[i] += 0.62 * (lines[i].read() - dull[i])
      sum += tap[i] = dull[i] * keep[i]
    }
    out[0] = out[1] = 0
    for (let i = 0; i < 8; i++) {
      lines[i].write(into[i % 2] + tap[i] - sum / 4)
      out[i % 2] += (i & 2 ? -1 : 1) * tap[i] * 0.5
    }
  })
}

/** Turns the loudest moments down, so that no sample is above the given level. */
export function limit(sound: Stereo, decibels: number): Stereo {
  const top = gain(decibels),
    length = sound[0].length,
    reach = 220,
    least = new Float32Array(length).fill(1)
  for (let i = 0; i < length; i++) {
    const loud = Math.max(Math.abs(sound[0][i]), Math.abs(sound[1][i]))
    if (loud > top)
      for (let n = i - reach; n <= i + reach; n++) least[(n + length) % length] = Math.min(least[(n + length) % length], top / loud)
  }
  let sum = 0
  for (let n = -reach; n <= reach; n++) sum += least[(n + length) % length]
  const turned = new Float32Array(length)
  for (let i = 0; i < length; i++) {
    turned[i] = sum / (2 * reach + 1)
    sum += least[(i + reach + 1) % length] - least[(i - reach + length) % length]
  }
  return sound.map(side => side.map((x, i) => x * turned[i])) as Stereo
}
