import type { FightResult } from './battle'
import type { PlayTimes } from './system'

/** The destiny dungeon. */
export const MingGeFBMsg = {
  DATA_REQ: '26.1',
  DATA_REC: '26.2',
  BATTLE_REQ: '26.3',
  BATTLE_RESULT_REC: '26.4',
  PART_DATA_REC: '26.5',
  CHAPTER_DATA_REC: '26.6',
  GET_CHEST_REQ: '26.7',
} as const satisfies Record<string, keyof MingGeFBBodies>

export interface Chapter {
  /** Which conditions the player has ever met, by mission. */
  met: Record<number, boolean[]>
  /** The chests that are open, 0 to 2. */
  chests: number[]
}

export interface MingGeFBBodies {
  '26.1': undefined
  '26.2': { data: { chapters: Record<number, Chapter>; playTimes?: PlayTimes } }
  /** A fight, or a sweep where all stars are earned. */
  '26.3': { combatNum: number }
  /** After a sweep without a reward: it has come before. `met`: the conditions met in this fight. */
  '26.4': FightResult & { mop: boolean; met: boolean[] }
  '26.5': { playTimes?: PlayTimes }
  '26.6': { id: number; chapter: Chapter }
  '26.7': { chapter: number; index: number }
}
