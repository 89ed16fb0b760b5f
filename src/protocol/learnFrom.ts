export const LearnFromMsg = {
  DATA_REC: '34.1',
  FIGHT_REQ: '34.2',
  FIGHT_REC: '34.3',
} as const satisfies Record<string, keyof LearnFromBodies>

export interface LearnFromBodies {
  /** So far neither side has a use for it. */
  '34.1': undefined
  /** A fight against another player, for practice. */
  '34.2': { _idHex: string; srvCode: string }
  '34.3': { win: boolean }
}
