import type { HeroBodies } from './hero'

/** The event in which heroes fall back to fewer stars. */
export const ActHeroBackMsg = {
  BACK_REQ: '1013.2',
  BACK_REC: '1013.3',
} as const satisfies Record<string, keyof ActHeroBackBodies>

export interface ActHeroBackBodies {
  /** The same as "5.210" and "5.211". */
  '1013.2': HeroBodies['5.210']
  '1013.3': HeroBodies['5.211']
}
