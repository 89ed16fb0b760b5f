import type { Packs } from './offer'

export const WorldBossMsg = {
  EXCHANGE_DATA_REC: '1012.10',
  EXCHANGE_REQ: '1012.11',
  SHOP_DATA_REC: '1012.20',
} as const satisfies Record<string, keyof WorldBossBodies>

export interface WorldBossBodies {
  /** What its money becomes, and how often it already has. */
  '1012.10': Packs
  '1012.11': { tid: number }
  '1012.20': Packs
}
