export const TalentMsg = {
  FORGET_REC: '19.6',
  UPDATE_REC: '19.8',
} as const satisfies Record<string, keyof TalentBodies>

export interface TalentBodies {
  '19.6': { heroIdHex: string; pos: number }
  /** A talent learned or raised. */
  '19.8': { heroIdHex: string; talent: { tid: number; pos: number } }
}
