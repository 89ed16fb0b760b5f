/** What moves on single screens. The middle is the origin, or the foot of what stands. */
import { alpha, azure, gold, jade } from '../palette'
import { rays } from '../scene'
import { edge, ellipse, linear, path, radial } from '../svg'
import { artifact } from '../treasures'
import { hold, piece, scene, spin, stream, sway } from './moves'
import { bang, disc, glow, sparks } from './pieces'

/** Light that rises from a disc of signs, where heroes are called. */
export const summoning = () =>
  scene([
    disc('#ffb04a', 210),
    {
      parts: [
        piece('beam', 0, 0, path('M-130,0 L-180,-430 H180 L130,0 Q0,46 -130,0Z', linear([alpha('#ffe9a0', 0), alpha('#fff6d2', 0.55)]))),
      ],
      tracks: [sway('beam', 3600, 'a.55 w1.08')],
    },
    stream('spark', sparks(), 14, { ms: 3600, area: [-170, -40, 340, 70], by: [0, -360], size: [0.7, 1.6], turn: 60 }),
  ])
/** The light on the tower's top. */
export const towerTop = () =>
  scene([
    { parts: [piece('rays', 0, 0, rays(150, '#bfe9ff'))], tracks: [spin('rays', 20000)] },
    {
      parts: [
        piece(
          'pearl',
          0,
          0,
          glow(60, '#7fd0f0') + ellipse(0, 0, 17, 17, radial(['#ffffff', '#d9f4ff', '#6fbfe0'], 0.4, 0.35, 0.7), edge(azure.deep, 3)),
        ),
      ],
      tracks: [sway('pearl', 3000, 'y-10 w1.06 h1.06')],
    },
    stream('spark', sparks(azure.light), 7, { ms: 2800, area: [-80, 0, 160, 40], by: [0, -110], size: [0.5, 1.1] }),
  ])
/** The luck of a reforged rune: light that runs along its bar. */
export const luck = () =>
  scene([
    { parts: [piece('halo', 0, 0, glow(120, '#ffb04a', 0.85))], tracks: [hold('halo', 'w1.9 h.5')] },
    stream('spark', sparks(), 10, { ms: 1700, area: [-200, -10, 380, 24], by: [30, -46], size: [0.6, 1.3], turn: 50 }),
  ])
/** A chain of light between two servers that play together. */
export const link = () => {
  const bead = ellipse(0, 0, 26, 15, 'none', edge(azure.deep, 13)) + ellipse(0, 0, 26, 15, 'none', edge(azure.light, 6))
  return scene([
    { parts: [piece('halo', 0, 0, glow(70, azure.base, 0.8))], tracks: [hold('halo', 'w1.5 h.45')] },
    { parts: [-70, -24, 24, 70].map((x, i) => piece(`link${i}`, x, 0, bead)) },
    stream('spark', sparks(azure.light), 6, { ms: 1400, area: [-100, -4, 40, 8], by: [170, 0], size: [0.7, 1.1] }),
  ])
}
/** Streams of light that are drawn to the treasure. */
export const streaming = () => {
  const wisp = path('M0,-46 Q7,0 0,30 Q-7,0 0,-46Z', linear([alpha('#fff6d2', 0), '#fff6d2']), '')
  return scene([
    { parts: [piece('halo', 0, 0, glow(150, jade.light, 0.55))], tracks: [sway('halo', 4000, 'w1.15 h1.15 a.7')] },
    stream('wisp', [wisp], 12, { ms: 2600, area: [-150, -230, 300, 60], by: [0, 230], size: [0.7, 1.4] }),
    stream('spark', sparks(jade.light), 8, { ms: 3200, area: [-160, -60, 320, 120], by: [0, -50], size: [0.6, 1.2] }),
  ])
}
/** The treasure bursts with light. */
export const burstOfTreasure = () => scene([bang(gold.base, 200)])
/** A beast soul of a rare kind is found. */
export const rareSoul = () => scene([bang('#ffb04a', 230)])

/** An artifact afloat: above its dais on its own screen, about its middle; alone and small in battle. */
export const artifactOnScreen = (name: string) => {
  const { dais, thing } = artifact(name)
  return scene([
    { parts: [piece('dais', 0, 130, dais), piece('thing', 0, 96, thing)], tracks: [sway('thing', 3200, 'y-16')] },
    stream('spark', sparks(), 8, { ms: 3000, area: [-110, 60, 220, 40], by: [0, -220], size: [0.6, 1.2] }),
  ])
}
export const artifactInBattle = (name: string) =>
  scene(
    [
      {
        parts: [piece('halo', 0, 0, glow(150, '#ffe9a0', 0.7)), piece('thing', 0, 130, artifact(name).thing)],
        tracks: [sway('thing', 2800, 'y-14'), sway('halo', 2800, 'a.6')],
      },
    ],
    0.45,
  )
