/**
 * Pieces are written in numbered notation: 1 2 3 5 6 are the five tones of the mode, 1 is the tonic.
 *   3 5 6 1'   one note a beat; ' is an octave up, , an octave down
 *   56 3--5    notes of one beat share it evenly; - holds the note before, 0 rests
 *   1,+5,      together
 *   ~6  *6  !6 pressed up from the tone below, rolled, stressed
 *   mp: f:     soft, loud, from here on
 * Bars are parted by |. Drums are written with the letters of their set.
 */
import type { Wave } from './wave'

export interface Note {
  at: number // seconds
  length: number
  pitch: number // Hz
  from?: number // pitch at the beginning, when it is pressed up
  force: number // 0 to 1
  name: string // as it is written
}
/** An instrument turns a row of notes into sounds. */
export type Player = (notes: Note[]) => { at: number; wave: Wave }[]

/** Where an instrument sits. */
export interface Seat {
  by: Player
  level: number // how loud it is beside the others while it plays: 0 leads, -6 goes with it, -12 stays behind
  side?: number // -1 left, 1 right
  wide?: boolean // sounds on both sides, a little different
  far?: number // share that goes into the room
  echo?: number // share that goes into the echo
}
export interface Piece<Name extends string = string> {
  tonic: number // Hz of 1
  pace: number // beats a minute
  bar: number // beats
  sway?: number // how much the pace gives way at the joints of four bars
  room: number // seconds of reverberation
  band: Record<Name, Seat>
  score: Record<NoInfer<Name>, (string | number)[]> // phrases; a number is so many bars of rest
}
/** A piece whose score and band have the same names. */
export const piece = <Name extends string>(piece: Piece<Name>): Piece => piece

/** Accompaniment: a table of figures, written as their names one after the other; a loudness may stand between. */
export const figures = (table: Record<string, string>) => (names: string) =>
  names
    .split(' ')
    .map(name => (name.endsWith(':') ? name : table[name]))
    .join(' | ')

const steps: Record<string, number> = { 1: 0, 2: 2, 3: 4, 5: 7, 6: 9 }
const forces: Record<string, number> = { 'pp:': 0.35, 'p:': 0.47, 'mp:': 0.6, 'mf:': 0.72, 'f:': 0.85, 'ff:': 1 }
const symbol = /([~*!]*)([\dA-Za-z-])([',]*)(\+?)/g

/** A note on paper: times are in beats, tones in semitones from the tonic. */
export interface Sign {
  at: number
  length: number
  name: string
  tone: number
  marks: string
  force: number
  order: number // among notes that are struck together
}

/** Reads the phrases of a part. */
export function read(phrases: (string | number)[], bar: number): { notes: Sign[]; beats: number } {
  const notes: Sign[] = []
  let at = 0,
    force = forces['mf:'],
    held: Sign[] = []
  const beat = (text: string) => {
    const signs = [...text.matchAll(symbol)],
      shares = signs.filter(sign => !sign[4]).length
    if (signs.map(sign => sign[0]).join('') !== text) throw new Error(`"${text}" is no beat`)
    let joined = false
    for (const [, marks, name, octaves, more] of signs) {
      if (!joined && name !== '-') held = []
      if (name === '-') for (const note of held) note.length += 1 / shares
      else if (name !== '0') {
        const tone = steps[name] + 12 * [...octaves].reduce((sum, sign) => sum + (sign === "'" ? 1 : -1), 0)
        if (/\d/.test(name) && !(name in steps)) throw new Error(`${name} in "${text}" is not in the mode`)
        const note = { at, length: 1 / shares, name, tone, marks, force, order: held.length }
        notes.push(note)
        held.push(note)
      }
      joined = more === '+'
      if (!joined) at += 1 / shares
    }
  }
  for (const phrase of phrases) {
    if (typeof phrase === 'number') {
      at += phrase * bar
      continue
    }
    for (const text of phrase.split('|')) {
      const from = at,
        beats = text.trim().split(/\s+/)
      for (const word of beats) word in forces ? (force = forces[word]) : beat(word)
      at = Math.round(at * 1e6) / 1e6
      if (at !== from && at !== from + bar) throw new Error(`"${text.trim()}" has ${at - from} beats instead of ${bar}`)
    }
  }
  return { notes, beats: at }
}
