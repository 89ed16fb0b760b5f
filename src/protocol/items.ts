/** The kind of an item: the first number of an item string, the `type` of every item record. */
export const ItemType = {
  /** A currency or counter; its template id is a `WealthType`. */
  WEALTH: 0,
  HERO: 1,
  EQUIP: 2,
  PROP: 3,
  FRAGMENT: 4,
  RUNE: 5,
  /** Destiny souls. */
  MING_GE: 6,
  FAIRY: 7,
  FAIRYFRAG: 8,
} as const

/** What a prop is for, where rules ask: the `type` of its row. */
export const PropType = {
  /** A gift pack of which the player chooses what he gets. */
  CHOICE: 5,
  SKIN: 7,
  FRAME: 8,
  TITLE: 9,
  /** Stands for a hero among the materials of a star. */
  UP_STAR: 11,
} as const

/** So many of an item, as results of fights and tasks tell what they brought. */
export interface ItemCount {
  type: number
  tid: number
  num: number
}

/** An item that exists: an entry of the bag, or something that a hero wears. */
export interface ItemRecord {
  _idHex: string
  tid: number
  num: number
}

export interface PropRecord extends ItemRecord {
  /** In ms of server time; absent or 0 for a prop that lasts. */
  expireTime?: number
}

export interface EquipRecord extends ItemRecord {
  /** The camp it is marked for, 0 for none. */
  campMark: number
}

export interface RuneRecord extends ItemRecord {
  attrIds: number[]
  /** For the activations at levels 5, 10 and 15. */
  levelAttrIds?: number[]
  skillIds: number[]
  exp?: number
  /** The last reforge while it is not saved. */
  temp?: { attrIds: number[]; skillIds: number[] }
}

export interface MingGeRecord extends ItemRecord {
  level?: number
  exp?: number
  randomAttrs?: Record<number, number>
  /** The last roll while it is not saved. */
  randomAttrsTemp?: Record<number, number>
  randomNum?: number
}

/** What keeps a hero from being used up. */
export interface HeroLock {
  manual: boolean
  heroReplace: boolean
  limitChange: boolean
  /** The hero serves as another one's fetter. */
  fetter: boolean
}

/** A hero as the server sends it; maps are keyed by slot. */
export interface HeroRecord extends ItemRecord {
  level: number
  grade: number
  /** 0 for none. */
  skin: number
  lock: HeroLock
  equip: { equipMap: Record<number, EquipRecord> }
  talent: { list: { tid: number; pos: number }[] }
  rune: { map: Record<number, RuneRecord> }
  birthChart: { map: Record<number, MingGeRecord> }
  fairy?: { fairyMap: Record<number, ItemRecord> }
  fetter?: { map: Record<number, { heroIdHex: string; tid: number }> }
  /** Attributes and combat power, with heroes of other players and of fights only. */
  attr?: Record<'self' | 'artifact' | 'scene' | 'camp' | 'total', { raw: Record<number, number> }>
  power?: number
}

/** What the card of another player's hero shows beside the hero itself, and counts in its attributes. */
export interface HeroBg {
  heroIdHex: string
  guildSkillJob: number
  guildSkillLevel: number
  guildSkillLightTime: number
  totemCamp: number
  totemLevel: number
  totemGrade: number
  starChartLightTime: number
}

/** A price, as an item string, while only a part of it is taken. */
export const reducePrice = (cost: string, part: number): string => cost.replace(/\d+(?=#|$)/g, num => `${Math.floor(Number(num) * part)}`)
