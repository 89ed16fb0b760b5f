import type { FightResult } from './battle'
import type { Packs } from './offer'
import type { PlayTimes } from './system'

export const WorldBossMsg = {
  DATA_REC: '1012.1',
  FB_REC: '1012.2',
  FIGHT_REQ: '1012.3',
  FIGHT_OVER_REC: '1012.4',
  EXCHANGE_DATA_REC: '1012.10',
  EXCHANGE_REQ: '1012.11',
  SHOP_DATA_REC: '1012.20',
} as const satisfies Record<string, keyof WorldBossBodies>

export interface WorldBossBodies {
  '1012.1': { data: { endTime: number; playTimes: PlayTimes } }
  /** The highest level that the player has felled in this week, 0 for none. */
  '1012.2': { data: { best: number } }
  '1012.3': undefined
  /** `level` is the highest that has fallen in this fight. */
  '1012.4': FightResult & { level: number }
  /** What its money becomes, and how often it already has. */
  '1012.10': Packs
  '1012.11': { tid: number }
  '1012.20': Packs
}
