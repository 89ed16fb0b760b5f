/** Sounds that are held: flute, voice and mouth organ. A line of notes is one breath, so the tone glides from note to note. */
import type { Note, Player } from './score'
import { arch, clamp, draw, filter, noise, rate, tone, type Wave } from './wave'

interface Wind {
  soft: number[] // harmonics of a quiet tone
  loud: number[] // and of a strong one
  air: number // breath that is heard beside the tone
  speak: number // seconds until the tone stands; it slides to the next note in a third of that
  tremble: number // vibrato in cents
  throat: [frequency: number, level: number][] // vowels
}

function sing(line: Note[], { soft, loud, air, speak, tremble, throat }: Wind, seed: number): Wave {
  const start = line[0].at,
    last = line[line.length - 1],
    hiss = noise(seed),
    quiet = tone(soft),
    strong = tone(loud)
  const near = filter('band'),
    far = filter('band')
  const mouth = throat.map(([frequency, level]) => ({ frequency, level, pass: filter('band') }))
  let i = 0,
    breath = 0,
    phase = 0,
    height = Math.log2(line[0].from ?? line[0].pitch) - 0.04
  return draw(last.at + last.length - start + 0.3, t => {
    while (line[i + 1] && line[i + 1].at - start <= t) i++
    const { at, length, force, pitch, from } = line[i],
      age = t + start - at,
      share = age / length
    const tongue = i && age < 0.03 ? 0.55 : 1,
      tired = line[i + 1] ? 0 : 0.45 * share * share
    const swell = 0.8 + 0.3 * Math.sin(Math.PI * Math.min(1, share * 0.8 + 0.2))
    const goal = age < length ? force * tongue * (swell - tired) : 0
    breath += (goal - breath) / (rate * (goal > breath ? speak : 0.05))
    height += (Math.log2(from && age < 0.07 ? from : pitch) - height) / (rate * speak * 0.35)
    const wave = (tremble / 1200) * clamp((age - 0.25) / 0.5) * Math.sin(32 * t + 0.8 * Math.sin(0.9 * t))
    const frequency = 2 ** (height + wave)
    phase += frequency / rate
    const push = clamp(breath * (1 + 0.6 * wave * 12)),
      wind = hiss() * air * (breath + (age < 0.05 && goal ? 0.25 : 0))
    const body = (1 - push) * quiet(phase) + push * strong(phase)
    const x = body * breath + near(wind, pitch, 5) * 1.6 + far(wind, pitch * 2.9, 1.2) * 0.7
    return 0.5 * (mouth.length ? mouth.reduce((sum, { frequency, level, pass }) => sum + level * pass(x, frequency, 5), x * 0.12) : x)
  })
}

/** Notes that follow each other without a rest belong to one breath. */
export const wind =
  (kind: Wind): Player =>
  notes => {
    const lines: Note[][] = []
    for (const note of notes) {
      const line = lines.at(-1),
        before = line?.at(-1)
      if (before && note.at - before.at - before.length < 0.03) line!.push(note)
      else lines.push([note])
    }
    return lines.map((line, i) => ({ at: line[0].at, wave: sing(line, kind, i + 1) }))
  }

/** A soft chord tone of several reeds that are not quite in tune. */
export const reeds =
  (harmonics: number[], up: number, down: number): Player =>
  notes => {
    const read = tone(harmonics)
    return notes.map(({ at, length, pitch, force }, n) => {
      const next = noise(n + Math.round(pitch)),
        seconds = length + down
      const set = [-5, 0.5, 6].map(cents => ({ step: (pitch * 2 ** ((cents + next()) / 1200)) / rate, phase: next() }))
      return {
        at,
        wave: draw(seconds, t => {
          let x = 0
          for (const reed of set) x += read((reed.phase += reed.step))
          return x * 0.2 * force * arch(t, seconds, up, down)
        }),
      }
    })
  }
