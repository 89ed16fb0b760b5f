/** Names, places, looks and sounds of a player. What changes his profile is answered by "2.31". */
export const PersonalMsg = {
  RENAME_REQ: '98.10',
  CHANGE_AREA_REQ: '98.20',
  CONFIG_REQ: '98.30',
  CONFIG_REC: '98.31',
  CHANGE_HEAD_REQ: '98.40',
  CHANGE_AVATAR_REQ: '98.50',
  CHANGE_FRAME_REQ: '98.60',
  ACTIVE_FRAME_REQ: '98.61',
  ACTIVE_FRAME_REC: '98.62',
  CHANGE_TITLE_REQ: '98.70',
  ACTIVE_TITLE_REQ: '98.71',
  ACTIVE_TITLE_REC: '98.72',
  ACTIVE_TJ_REC: '98.80',
  ACTIVE_SKIN_REC: '98.92',
  CHANGE_SKIN_REQ: '98.93',
  CHANGE_SKIN_REC: '98.94',
  DECORATE_DATA_REC: '98.100',
  DELETE_REC: '98.1000',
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

/** What a player must have to show a head or a figure: a hero, a VIP level, or one of some skins. */
export function isUnlocked(
  { needType, needValue }: { needType: number; needValue: number | string },
  { hero, vip, skin }: { hero: (id: number) => boolean; vip: number; skin: (id: number) => boolean },
): boolean {
  if (needType === 1) return hero(Number(needValue))
  if (needType === 2) return vip >= Number(needValue)
  return `${needValue}`.split('#').some(id => skin(Number(id)))
}

/** What the player wants to hear. */
export interface Sounds {
  music: boolean
  soundEffects: boolean
  voice: boolean
}

export interface PersonalBodies {
  '98.10': { name: string }
  /** Codes of the tables. */
  '98.20': { province: number; city: number }
  '98.30': Sounds
  '98.31': { config: Sounds }
  '98.40': { headIcon: number }
  '98.50': { avatarId: number }
  '98.60': { headFrame: number }
  '98.70': { titleId: number }
  /** Props unlock frames and titles: these requests say nothing. */
  '98.61': undefined
  '98.71': undefined
  /** Out of a prop: new, or owned for longer than before. */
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
  /** Ids of what the player doesn't own any more. */
  '98.1000': Partial<Record<keyof Decorations, number[]>>
}
