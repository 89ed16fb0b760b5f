export const PersonalMsg = {
  ACTIVE_TJ_REC: '98.80',
  ACTIVE_SKIN_REC: '98.92',
  CHANGE_SKIN_REQ: '98.93',
  CHANGE_SKIN_REC: '98.94',
  DECORATE_DATA_REC: '98.100',
} as const satisfies Record<string, keyof PersonalBodies>

/** Something that a player may wear until then, in ms of server time; -1 for ever. */
export interface Owned {
  tid: number
  expireTime: number
}

export interface PersonalBodies {
  /** A hero that the player has never had before. */
  '98.80': { tid: number }
  '98.92': { skin: Owned }
  '98.93': { heroIdHex: string; skin: number }
  /** 0 takes the skin off. */
  '98.94': { heroIdHex: string; skin: number }
  /** `heroIntroduction`: every hero that the player has ever had, by template id. */
  '98.100': { show: { heroIntroduction: number[]; skins: Owned[] } }
}
