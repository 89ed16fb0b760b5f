import type { BattleScript } from './battle'

export const PrefaceMsg = {
  PLAY_REQ: '5000.1',
  PLAY_REC: '5000.2',
} as const satisfies Record<string, keyof PrefaceBodies>

export interface PrefaceBodies {
  '5000.1': undefined
  /** The opening story's battle; without one the story goes on past it. */
  '5000.2': { play: BattleScript | null }
}
