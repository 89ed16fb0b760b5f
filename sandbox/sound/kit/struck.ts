/** Struck things: bells, stones, drums and wood. Each is a handful of tones that die away, and the noise of the blow. */
import type { Player } from './score'
import { clamp, decay, draw, filter, noise, type Wave } from './wave'

export interface Struck {
  tones: [ratio: number, level: number, seconds: number][]
  blow: [level: number, frequency: number, seconds: number]
  drop?: number // how far a skin's pitch falls after the blow, as a share
}

export function strike({ tones, blow: [level, frequency, seconds], drop = 0 }: Struck, pitch: number, force = 1, seed = 1): Wave {
  const hiss = noise(seed),
    stick = filter('band'),
    end = Math.max(seconds, ...tones.map(t => t[2])) * (0.5 + 0.4 * force)
  return draw(end, t => {
    const turns = pitch * (t + drop * 0.05 * (1 - Math.exp(-t / 0.05)))
    let x = 0
    for (const [ratio, loud, ring] of tones)
      x += loud * Math.sin(2 * Math.PI * ratio * turns) * decay(t, ring) * force ** (ratio > 2 ? 1.6 : 1)
    if (t < seconds) x += level * force * stick(hiss(), frequency, 0.9) * decay(t, seconds)
    return 0.5 * force * x * Math.min(1, t / 0.0008) * clamp((end - t) / 0.05)
  })
}

export const struck =
  (kind: Struck): Player =>
  notes =>
    notes.map(({ at, pitch, force }, i) => ({ at, wave: strike(kind, pitch, force, i + 1) }))

/** Drums are written with letters; each has its own thing to strike, and its pitch. */
export const drums =
  (set: Record<string, [kind: Struck, pitch: number]>): Player =>
  notes =>
    notes.map(({ at, name, force }, i) => ({ at, wave: strike(...set[name], force, i + 1) }))
