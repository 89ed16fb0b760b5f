/** Plays scores: gives the notes a hand and a breath, puts the parts beside each other and the whole into its room. */
import { loudness } from './loudness'
import { blend, brighten, echo, limit, reverb, stereo, type Stereo } from './room'
import { type Note, type Piece, read, type Seat, type Sign } from './score'
import { gain, rate, type Wave } from './wave'
import { random } from '../../random'

const scale = [0, 2, 4, 7, 9],
  rolls = 13
/** The tone below in the mode. */
function below(tone: number): number {
  const octave = 12 * Math.floor(tone / 12),
    step = scale.indexOf(tone - octave)
  return octave + (step ? scale[step - 1] : scale[4] - 12)
}

type Key = Pick<Piece, 'tonic' | 'bar'>
/** One written note as it is played: in time, with the weight of the bar and the rise and fall of a phrase. */
export function perform(sign: Sign, { tonic, bar }: Key, time: (beat: number) => number, next: () => number): Note[] {
  const { at, length, name, tone, marks, force, order } = sign,
    pitch = (height: number) => tonic * 2 ** (height / 12)
  const place = at % bar,
    weight = place === 0 ? 1.06 : place % 1 ? 0.92 : 1,
    arch = 0.93 + 0.1 * Math.sin((Math.PI * at) / (4 * bar)) ** 2
  const start = time(at) + 0.012 * order + 0.004 * next(),
    seconds = time(at + length) - start
  const strength = Math.min(1, force * weight * arch * (marks.includes('!') ? 1.25 : 1) * (0.95 + 0.1 * next()))
  const note = { at: start, length: seconds, name, pitch: pitch(tone), force: strength }
  if (marks.includes('~')) return [{ ...note, from: pitch(below(tone)) }]
  if (!marks.includes('*')) return [note]
  const times = Math.max(2, Math.round(seconds * rolls)),
    each = seconds / times
  return Array.from({ length: times }, (_, i) => ({
    ...note,
    at: start + i * each,
    length: each,
    force: strength * (0.62 + 0.3 * Math.sin((Math.PI * (i + 1)) / times) + 0.06 * next()),
  }))
}

/** Adds a sound to a loop, from the left (-1) to the right (1); what does not fit goes on at the beginning. */
function add([left, right]: Stereo, { at, wave }: { at: number; wave: Wave }, side: number) {
  const start = Math.round(at * rate),
    turn = ((side + 1) * Math.PI) / 4,
    l = Math.cos(turn),
    r = Math.sin(turn)
  for (let i = 0; i < wave.length; i++) {
    const n = (start + i) % left.length
    left[n] += wave[i] * l
    right[n] += wave[i] * r
  }
}

/** One part alone. */
function voice({ by, side = 0, wide }: Seat, notes: Note[], length: number): Stereo {
  const sound = stereo(length),
    twin = () => notes.map(note => ({ ...note, at: note.at + 0.009, pitch: note.pitch * 1.0012 }))
  for (const one of by(notes)) add(sound, one, wide ? -0.8 : side)
  if (wide) for (const one of by(twin())) add(sound, one, 0.8)
  return sound
}

/** Plays a piece as a loop: what sounds on after its end is heard in its beginning. */
export function play(piece: Piece): Stereo {
  const { pace, bar, sway = 0, room, band, score } = piece
  const parts = Object.entries(score).map(([name, phrases]) => ({ name, ...read(phrases, bar) }))
  const [{ name, beats }] = parts,
    odd = parts.find(part => part.beats !== beats),
    turn = (2 * Math.PI) / (4 * bar)
  if (odd) throw new Error(`${odd.name} has ${odd.beats / bar} bars, ${name} has ${beats / bar}`)
  const time = (beat: number) => (60 / pace) * (beat + (sway / turn) * Math.sin(turn * beat)),
    length = Math.round(time(beats) * rate)
  const all = stereo(length),
    far = stereo(length),
    back = stereo(length),
    next = random(1)
  for (const { name, notes } of parts) {
    const seat = band[name],
      played = notes.flatMap(sign => perform(sign, piece, time, next))
    const sound = voice(seat, played, length),
      level = gain(seat.level - 20 - loudness(sound))
    blend(all, sound, level)
    blend(far, sound, level * (seat.far ?? 0.2))
    blend(back, sound, level * (seat.echo ?? 0))
  }
  const answer = echo(back, 45 / pace, 0.35)
  blend(far, answer, 0.4)
  blend(all, answer)
  blend(all, reverb(far, room))
  return settle(brighten(all))
}

/** All music is equally loud; its highest peaks stay below full scale. */
function settle(sound: Stereo): Stereo {
  const even = stereo(sound[0].length)
  blend(even, sound, gain(-18 - loudness(sound)))
  return limit(even, -2)
}
