import type { HeroRecord } from './items'

/** The event in which heroes fall back to fewer stars. */
export const ActHeroBackMsg = {
  BACK_REC: '1013.3',
} as const satisfies Record<string, keyof ActHeroBackBodies>

export interface ActHeroBackBodies {
  /** The same as "5.211". */
  '1013.3': { hero: HeroRecord }
}
