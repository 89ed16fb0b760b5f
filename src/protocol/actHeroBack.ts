import type { HeroBodies } from './hero'
import type { Act, Packs } from './offer'

/** The event in which heroes fall back to fewer stars. */
export const ActHeroBackMsg = {
  DATA_REC: '1013.1',
  BACK_REQ: '1013.2',
  BACK_REC: '1013.3',
} as const satisfies Record<string, keyof ActHeroBackBodies>

export interface ActHeroBackBodies {
  /** With the packs of its shop. */
  '1013.1': Act & Packs
  /** The same as "5.210" and "5.211". */
  '1013.2': HeroBodies['5.210']
  '1013.3': HeroBodies['5.211']
}
