/** What plays about the heroes of a battle: the signs of their camps, their states, skills and bullets. The feet or the point of impact is the origin. */
import { bullets, burst, circle, fire, heal, holy, ice, lightning, poison, shield, slash, water, wind } from '../effects'
import { camps } from '../hero/hero'
import type { Family } from '../models'
import { cel } from '../paint'
import { alpha, gold, lacquer, shade, tint } from '../palette'
import { at, each, edge, ellipse, linear, path, stroke } from '../svg'
import { say, star } from '../ui'
import type { Animation, Figure, Run } from '../press/animation'
import { cycle, hold, type Layer, piece, scene, spin, type Stream, stream, sway } from './moves'
import { disc, sparks } from './pieces'

/** The size of effects beside the small heroes of a battle, and beside the large ones of the windows. */
export const IN_BATTLE = 0.65
export const ON_SCREEN = 1.5

// --- high ranks ---

/** The sign of the camp turns under the feet. */
export function campGround(camp: number, scale: number): Figure {
  const { name, colour } = camps[camp - 1]
  const sign = say(0, 0, name, { size: 74, title: true, align: 'middle', colour: '#fff8e0', outline: shade(colour, 0.6) })
  return scene(
    [disc(colour, 98), { parts: [piece('sign', 0, 0, ellipse(0, 0, 46, 46, alpha(shade(colour, 0.3), 0.6)) + sign, 'disc')] }],
    scale,
  )
}
/** Small things that rise or fall at both sides of a figure; the face between them stays free. */
const beside = (name: string, arts: string[], count: number, top: number, look: Omit<Stream, 'area'>): Layer[] =>
  [-140, 82].map((x, i) => stream(`${name}${i}.`, arts, Math.ceil(count / 2), { ...look, area: [x, top, 58, 50], seed: i + 1 }))
/** Light in the colour of the camp rises about the figure. */
export const campLight = (camp: number, scale: number): Figure =>
  scene(beside('spark', sparks(camps[camp - 1].colour), 10, -60, { ms: 2600, by: [0, -200], size: [0.6, 1.3], turn: 40 }), scale)

// --- states, looping ---

const still = (name: string, art: string, by: string, ms = 2200): Layer => ({
  parts: [piece(name, 0, 0, art)],
  tracks: [sway(name, ms, by)],
})
const rising = (arts: string[], count: number, by = -150, ms = 2000): Layer[] =>
  beside('bit', arts, count, by < 0 ? -40 : -190, { ms, by: [0, by], size: [0.7, 1.2] })
const arrow = (colour: string, turn: number) =>
  at(0, 0, cel('M0,-30 L26,0 H12 V24 H-12 V0 H-26Z', colour, path('M-30,-34 H0 V34 H-30Z', alpha('#ffffff', 0.35))), 0.8, turn)
const flame =
  path('M-16,0 C-30,-26 -8,-34 -4,-62 C10,-40 30,-26 16,0Z', linear(['#ffd75a', '#ff8a2c', '#d9482a']), edge(lacquer.dark, 3)) +
  path('M-7,0 C-12,-14 0,-20 2,-34 C10,-20 14,-10 7,0Z', '#fff0a0')
const bubble = (colour: string) =>
  ellipse(0, 0, 11, 11, alpha(tint(colour, 0.5), 0.7), edge(shade(colour, 0.4), 3)) + ellipse(-4, -4, 3, 2.4, '#ffffffcc')
const drop = (colour: string) => path('M0,-15 C11,0 11,12 0,12 C-11,12 -11,0 0,-15Z', colour, edge(shade(colour, 0.55), 3))
const cross = path('M-6,-16 H6 V-6 H16 V6 H6 V16 H-6 V6 H-16 V-6 H-6Z', '#c9f59a', edge('#2f6a2a', 3))
/** Stars that run round above the head. */
const dizzy = (): Layer => {
  const round = Array.from({ length: 9 }, (_, i) => {
    const a = (i * Math.PI) / 4,
      near = 1 + 0.2 * Math.sin(a)
    return `${i / 8} x${(70 * Math.cos(a)).toFixed(1)} y${(16 * Math.sin(a)).toFixed(1)} w${near.toFixed(2)} h${near.toFixed(2)}`
  })
  return {
    parts: [0, 1, 2, 3].map(i => piece(`star${i}`, 0, -60, star(0, 0, 17))),
    tracks: [0, 1, 2, 3].map(i => cycle(`star${i}`, 1800, i / 4 + 0.02, round.join(' | '))),
  }
}
/** Beside the head. */
const ASIDE: [x: number, y: number] = [74, -208]
/** A bubble without words, and a vein that swells. */
const mute =
  path('M-34,-4 C-34,-34 34,-34 34,-4 C34,18 12,22 2,21 L-16,36 L-13,19 C-26,16 -34,8 -34,-4Z', '#f6f0ff', edge('#4a2a66', 5)) +
  stroke('M-13,-15 L13,9 M13,-15 L-13,9', '#8a4ab8', 9)
const vein = 'M-8,-28 Q-8,-8 -28,-8 M8,-28 Q8,-8 28,-8 M-8,28 Q-8,8 -28,8 M8,28 Q8,8 28,8'
const anger = stroke(vein, '#fff3dc', 20) + stroke(vein, '#d9352c', 12)
/** By the name that a buff's row gives. */
const states: Record<string, () => Layer[]> = {
  shield: () => [still('ball', shield(0.4), 'a.7')],
  guard: () => [
    {
      parts: [
        piece('ring', 0, -60),
        piece(
          'turning',
          0,
          0,
          ellipse(0, 0, 100, 100, 'none', edge(gold.dark, 13)) +
            ellipse(0, 0, 100, 100, 'none', edge(gold.light, 7)) +
            each([0, 90, 180, 270], turn => at(0, 0, star(0, -100, 18), 1, turn)),
          'ring',
        ),
      ],
      tracks: [hold('ring', 'h.32'), spin('turning', 5000)],
    },
  ],
  up: () => rising([arrow('#f7a93a', 0)], 6),
  down: () => rising([arrow('#8a5ac0', 180)], 6, 150),
  heal: () => rising([cross], 6),
  poison: () => rising([bubble('#7fae4a'), bubble('#8a5ab8')], 8),
  bleed: () => rising([drop('#d9352c')], 6, 120, 1300),
  burn: () => [
    {
      parts: [-58, 58, -30, 32, 0].map((x, i) => piece(`flame${i}`, x, i < 2 ? -6 : 8, flame)),
      tracks: [0, 1, 2, 3, 4].map(i => sway(`flame${i}`, 500 + i * 90, 'h1.35 w.92')),
    },
    ...rising([ellipse(0, 0, 6, 6, '#ffd86a')], 6, -130, 1300),
  ],
  freeze: () => [still('ice', ice(0.45), 'a.85'), ...rising(sparks('#7fcdf0'), 4, -60)],
  stun: () => [dizzy()],
  silence: () => [still('mute', at(...ASIDE, mute), 'y-6')],
  taunt: () => [still('anger', at(...ASIDE, anger), 'w1.08 h1.08', 900)],
}
/** Over or under a whole side; those that end in "_1" lie over the heroes. */
const teamStates: Record<string, () => Layer[]> = {
  light_1: () => [stream('spark', sparks(), 16, { ms: 2800, area: [-210, -150, 420, 260], by: [0, -150], size: [0.8, 1.6] })],
  array: () => [disc('#ffb04a', 230)],
}

// --- skills, once ---

const families: Record<Family, [colour: string, ms: number, draw: (t: number) => string]> = {
  sword: ['#4fc3e0', 360, t => slash('#4fc3e0', t)],
  heavy: ['#ff8a3c', 420, t => burst('#ff8a3c', t, 1.4)],
  arrow: ['#cfe8ee', 320, t => burst('#7fc4d0', t)],
  fire: ['#ff7a2c', 700, t => fire(t)],
  ice: ['#7fcdf0', 800, t => ice(t)],
  thunder: ['#8f7bff', 560, t => lightning(t)],
  wind: ['#7fdcb4', 640, t => wind(t)],
  water: ['#4fb4dc', 720, t => water(t)],
  heal: ['#7fd65a', 1000, t => heal(t)],
  shield: ['#5fc0e8', 900, t => shield(t)],
  curse: ['#8a5ab8', 900, t => poison(t)],
  bell: ['#ffd86a', 900, t => holy(t)],
}
export const run = (ms: number, draw: (t: number) => string, frames = 12): Run => ({ frames, ms, draw, scale: IN_BATTLE })
/** The same on each line of a side, one after the other. */
const wide = (draw: (t: number) => string) => (t: number) =>
  each(
    [
      [-70, -165, 0],
      [90, 0, 0.15],
      [-60, 165, 0.3],
    ],
    ([x, y, late]) => {
      const own = (t - late) / 0.7
      return own > 0 && own < 1 ? at(x, y, draw(own)) : ''
    },
  )

const named = <T>(prefix: string, table: Record<string, T>, make: (row: T) => () => Animation) =>
  Object.entries(table).map(([name, row]) => [prefix + name, make(row)] as const)
/**
 * "skill/FAMILY_1" strikes one hero and "skill/FAMILY_all_1" a side; "skill/FAMILY" is the circle below.
 * A name that ends in 1 is shown over the heroes, any other under them.
 */
export const battleAnimations: Record<string, () => Animation> = Object.fromEntries([
  ...named('state/state_', { ...states, ...teamStates }, layers => () => scene(layers(), IN_BATTLE)),
  ...Object.entries(families).flatMap(([name, [colour, ms, draw]]) => [
    [`skill/${name}_1`, () => run(ms, draw)] as const,
    [`skill/${name}_all_1`, () => run(ms * 1.4, wide(draw), 14)] as const,
    [`skill/${name}`, () => run(900, t => circle(colour, t))] as const,
  ]),
  ['skill/hit_1', () => run(320, t => burst('#ff8a3c', t), 8)],
  ...named('bullet/', bullets, draw => () => run(400, draw, 8)),
])
