/** Plucked strings (Karplus and Strong): a wave that runs round a string and loses a little of its brightness each time. */
import type { Note, Player } from './score'
import { clamp, decay, draw, filter, noise, rate, type Wave } from './wave'

interface Wire {
  ring: number // seconds until a middle string is silent
  shine: number // the same for its overtones at 3 kHz
  pick: number // where it is plucked, as a share of its length
  nail: number // 0 is a soft finger, 1 a hard nail
  hold: number // seconds that it may sound on after its note
  body: [frequency: number, level: number][]
}

/** How much of the wave passes the bridge at each turn (g), and how far it is smoothed (s). */
function losses(pitch: number, { ring, shine }: Wire) {
  const seconds = ring * Math.min(1.6, Math.sqrt(330 / pitch)),
    w = (2 * Math.PI * 3000) / rate
  const g = decay(1 / pitch, seconds),
    high = decay(1 / pitch, Math.min(shine, seconds)) / g
  const q = Math.min(0.25, (1 - high * high) / (2 - 2 * Math.cos(w)))
  return { seconds, g, s: (1 - Math.sqrt(1 - 4 * q)) / 2 }
}

/** The pitch of a pressed string: it may start lower, is sharp for a moment after the pluck, and trembles when held. */
function press({ pitch, from = pitch, force, length }: Note, t: number) {
  const bend = Math.log2(from / pitch) * (1 - clamp((t - 0.07) / 0.11)),
    sharp = 0.006 * force * Math.exp(-t / 0.06)
  const tremble = length > 0.7 ? 0.009 * clamp((t - 0.35) / 0.5) * (1 - Math.cos(2 * Math.PI * 5.1 * (t - 0.35))) * 0.5 : 0
  return pitch * 2 ** (bend + sharp + tremble)
}

function pluck(note: Note, string: Wire, seed: number): Wave {
  const { seconds, g, s } = losses(note.pitch, string),
    turn = rate / (note.from ?? note.pitch),
    first = Math.ceil(turn) + 3
  const out = new Float32Array(Math.round(Math.min(seconds, note.length + string.hold) * rate) + first),
    hiss = noise(seed)
  const fall = 1.6 - 0.8 * string.nail * (0.4 + 0.6 * note.force),
    most = Math.min(60, Math.floor(turn / 2.2))
  for (let k = 1; k <= most; k++) {
    const level = Math.sin(Math.PI * k * string.pick) / k ** fall
    for (let i = 0; i < first; i++) out[i] += level * Math.sin((2 * Math.PI * k * i) / turn)
  }
  const w = (2 * Math.PI) / turn,
    late = Math.atan2(s * Math.sin(w), 1 - s + s * Math.cos(w)) / w
  let last = 0,
    length = turn,
    drift = 0
  for (let n = first; n < out.length; n++) {
    if ((n - first) % 32 === 0) drift = (rate / press(note, (n + 32) / rate) - length) / 32
    const back = n - (length += drift) + late,
      i = Math.floor(back),
      f = back - i
    const a = out[i - 1] ?? 0,
      b = out[i],
      c = out[i + 1],
      d = out[i + 2]
    const x = b + f * (c - a / 3 - b / 2 - d / 6 + f * ((a + c) / 2 - b + f * ((d - a) / 6 + (b - c) / 2)))
    out[n] = g * ((1 - s) * x + s * last)
    last = x
  }
  const wood = string.body.map(([frequency, level]) => ({ frequency, level, pass: filter('band') })),
    click = filter('band')
  const end = out.length / rate
  return draw(end, (t, i) => {
    const nail = t < 0.04 ? click(hiss() * Math.exp(-t / 0.004), 2400, 0.8) * string.nail * 0.5 : 0
    let x = out[i] * 0.7 + nail
    for (const { frequency, level, pass } of wood) x += level * pass(out[i] + nail, frequency, 1.4)
    return x * note.force ** 1.4 * clamp((end - t) / Math.min(0.06, end * 0.12)) * 0.5
  })
}

/** A string struck again falls silent first, as on the instrument. */
export const strings =
  (string: Wire): Player =>
  notes =>
    notes.map((note, i) => {
      const again = notes.find((other, j) => j > i && other.pitch === note.pitch && other.at > note.at + 0.02)
      const hold = again ? Math.min(string.hold, Math.max(0.02, again.at - note.at - note.length)) : string.hold
      return { at: note.at, wave: pluck(note, { ...string, hold }, i + 1) }
    })
