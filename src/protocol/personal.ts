export const PersonalMsg = {
  ADD_FRAME_REC: '98.62',
  ADD_TITLE_REC: '98.72',
  ACTIVE_TJ_REC: '98.80',
  ACTIVE_SKIN_REC: '98.92',
  CHANGE_SKIN_REQ: '98.93',
  CHANGE_SKIN_REC: '98.94',
  DECORATE_DATA_REC: '98.100',
} as const satisfies Record<string, keyof PersonalBodies>

/** A skin, a head frame or a title of the player's. */
export interface Owned {
  tid: number
  /** In ms of server time, -1 for ever. */
  expireTime: number
}

/** Every decoration that the player owns. */
export interface Decorations {
  skins: Owned[]
  frames: Owned[]
  titles: Owned[]
}

export interface PersonalBodies {
  /** New, or owned for longer than before. */
  '98.62': { frame: Owned }
  '98.72': { title: Owned }
  /** A hero that the player has never had before. */
  '98.80': { tid: number }
  '98.92': { skin: Owned }
  '98.93': { heroIdHex: string; skin: number }
  /** 0 takes the skin off. */
  '98.94': { heroIdHex: string; skin: number }
  /** `heroIntroduction`: every hero that the player has ever had, by template id. */
  '98.100': { show: Decorations & { heroIntroduction: number[] } }
}
