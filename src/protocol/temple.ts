export const TempleMsg = {
  TEMPLE_CALL_ASK: '13.1',
  TEMPLE_CALL_REC: '13.2',
  TEMPLE_CHANGEDATA_ASK: '13.3',
  TEMPLE_CHANGE_ASK: '13.4',
  TEMPLE_CHANGEDATA_REC: '13.5',
  TEMPLE_CHANGEDATA_SAVE: '13.6',
} as const satisfies Record<string, keyof TempleBodies>

export interface TempleBodies {
  /** A fortune by the camps it is about: human, immortal, spirit, or gods and demons; then what it brought, the prize first. */
  '13.1': { type: number }
  '13.2': { type: number; items: string }
  '13.3': undefined
  '13.4': { heroIdHex: string }
  /** Whom a hero can become, until the player has decided; left out when nobody waits. */
  '13.5': { change?: { heroIdHex: string; tid: number } }
  /** The player's decision: whether the hero becomes the other one. */
  '13.6': { save: boolean }
}
