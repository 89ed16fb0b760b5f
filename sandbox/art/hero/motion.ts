/** The motions that all heroes and beasts share: a few key poses, and the player blends those between. */
import type { MoveInfo, PoseInfo, TrackInfo } from '../../../src/protocol/assets'
import { standing } from './hero'

const letters = { r: 'turn', x: 'x', y: 'y', w: 'sx', h: 'sy', a: 'alpha' } as const
/** "x30 y-6 r15": shifted and turned; w and h scale, a is the opacity. */
export const move = (text: string): MoveInfo =>
  Object.fromEntries(text.split(' ').map(word => [letters[word[0] as keyof typeof letters], Number(word.slice(1))]))
/** "torso r-13 y4, head r7": the torso turns by -13 degrees and sinks by 4, the head turns by 7. */
const pose = (text: string): PoseInfo =>
  Object.fromEntries(text.split(', ').map(entry => [entry.split(' ', 1)[0], move(entry.slice(entry.indexOf(' ') + 1))]))

const strike = pose(
  'root x30 y6, torso r15, head r-8, armFront r-56, foreFront r-24, weapon r170, armBack r46, foreBack r20, legFront r-26, legBack r30, hairBack r12, back r14 w1.1',
)
const raised = pose(
  'root y-36, torso r-6, head r-4, armFront r-128, foreFront r-34, weapon r168, armBack r60, foreBack r34, legFront r10, legBack r22, hairBack r7 w1.12, back w1.2 h.92',
)

export const motions: Record<'idle' | 'atk' | 'hit' | 'skill', TrackInfo> = {
  idle: {
    ms: 1600,
    keys: [
      [0, standing],
      [
        0.5,
        pose(
          'torso y4 h.95, head r3 y2, armFront r-11, foreFront r-66, weapon r96, armBack r18, foreBack r-18, hairBack r3, back r-3 w1.07',
        ),
      ],
      [1, standing],
    ],
  },
  atk: {
    ms: 700,
    keys: [
      [0, standing],
      [
        0.3,
        pose(
          'root x-10 y4, torso r-13, head r7, armFront r-108, foreFront r-60, weapon r136, armBack r-8, foreBack r-40, legFront r-12, legBack r14, hairBack r-6, back r-8',
        ),
      ],
      [0.45, strike],
      [0.65, strike],
      [1, standing],
    ],
  },
  hit: {
    ms: 420,
    keys: [
      [0, standing],
      [
        0.3,
        pose(
          'root x-16 y3, torso r-18, head r-10, armFront r-58, foreFront r-52, weapon r106, armBack r52, foreBack r30, legFront r-20, legBack r6, hairBack r18, back r12',
        ),
      ],
      [1, standing],
    ],
  },
  skill: {
    ms: 1300,
    keys: [
      [0, standing],
      [
        0.2,
        pose(
          'root y14, torso r6 h.93, head r4 y3, armFront r6, foreFront r-62, weapon r126, armBack r30, foreBack r-50, legFront h.87, legBack h.87',
        ),
      ],
      [0.42, raised],
      [0.6, raised],
      [0.7, strike],
      [0.85, strike],
      [1, standing],
    ],
  },
}
