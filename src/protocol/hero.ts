import type { EquipRecord, HeroBg, HeroRecord, ItemRecord, MingGeRecord, RuneRecord } from './items'

/** What happens to the player's heroes. */
export const HeroMsg = {
  UPDATE_BASE_REC: '5.1',
  LEVEL_UP_REQ: '5.3',
  GRADE_UP_REQ: '5.5',
  STAR_UP_REQ: '5.7',
  STAR_UP_REC: '5.8',
  EQUIP_ON_REQ: '5.11',
  EQUIP_ON_REC: '5.12',
  EQUIP_OFF_REQ: '5.13',
  EQUIP_OFF_REC: '5.14',
  RUNE_ON_REQ: '5.21',
  RUNE_ON_REC: '5.22',
  RUNE_OFF_REQ: '5.23',
  RUNE_OFF_REC: '5.24',
  RUNE_DECOMPOSE_REQ: '5.25',
  RUNE_REFORGE_REQ: '5.26',
  RUNE_REFORGE_REC: '5.27',
  RUNE_SAVE_REQ: '5.28',
  RUNE_TUPO_REQ: '5.31',
  RUNE_TUPO_REC: '5.32',
  RUNE_LEVEL_UP_REQ: '5.33',
  RUNE_LEVEL_UP_REC: '5.34',
  MING_GE_TAKE_ON_REQ: '5.101',
  MING_GE_TAKE_ON_REC: '5.102',
  MING_GE_TAKE_OFF_REQ: '5.103',
  MING_GE_TAKE_OFF_REC: '5.104',
  MING_GE_LEVEL_UP_REQ: '5.105',
  MING_GE_LEVEL_UP_REC: '5.106',
  MING_GE_RANDOM_ATTR_REQ: '5.107',
  MING_GE_RANDOM_ATTR_REC: '5.108',
  MING_GE_RANDOM_ATTR_SAVE_REQ: '5.109',
  MING_GE_RANDOM_ATTR_SAVE_REC: '5.110',
  MING_GE_BUY_REQ: '5.111',
  HERO_REBORN_REQ: '5.200',
  HERO_REBORN_REC: '5.201',
  HERO_REBORN_DATA_REC: '5.202',
  HERO_BACK_REQ: '5.210',
  HERO_BACK_REC: '5.211',
  FAIRY_ON_REQ: '5.301',
  FAIRY_ON_REC: '5.302',
  FAIRY_OFF_REQ: '5.303',
  FAIRY_OFF_REC: '5.304',
  FAIRY_LEVELUP_REQ: '5.311',
  FAIRY_LEVELUP_REC: '5.312',
  FAIRY_DECOMPOSE_REQ: '5.321',
  FAIRY_FORGE_REQ: '5.401',
  FAIRY_FORGE_REC: '5.402',
  FAIRYFARG_DECOMPOSE_REQ: '5.411',
  FETTER_ON_REQ: '5.501',
  FETTER_ON_REC: '5.502',
  FETTER_OFF_REQ: '5.503',
  FETTER_OFF_REC: '5.504',
  HERO_DISPLAY_REQ: '5.1001',
  HERO_DISPLAY_REC: '5.1002',
  HERO_DISPLAY_DATA_REQ: '5.1003',
  HERO_DISPLAY_DATA_REC: '5.1004',
} as const satisfies Record<string, keyof HeroBodies>

/** Heroes chosen for a cost: `type` and `limit` are the first two numbers of its entry. */
export interface Materials {
  type: number
  limit: number
  _idHexList: string[]
}

/** A slot of a hero. */
export interface Slot {
  heroIdHex: string
  pos: number
}
/** Units of a stack that something else eats. */
export interface Food {
  /** As text. */
  tid: string
  type: number
  num: number
}
/** Something changed that a hero wears, or, without a hero, that lies in the bag. */
type Changed<T> = Partial<Slot> & T

export interface HeroBodies {
  /** What has changed of these. It answers "5.3" and "5.5"; a request that is refused is not answered. */
  '5.1': { _idHex: string; tid?: number; level?: number; grade?: number }
  /** The level to reach, up to five above the present one. */
  '5.3': { _idHex: string; level: number }
  '5.5': { _idHex: string }
  /** Heroes by the entries of the cost that ask for them; `dogCost` has the props that stand for heroes, each with the place of its entry. */
  '5.7': { _idHex: string; cs: { options: Materials[] }; dogCost: { index: number; _idHex: string; num: number }[] }
  '5.8': { _idHex: string; tidOld: number; tidNew: number }
  '5.11': { heroIdHex: string; equipIdHexList: string[] }
  '5.12': { heroIdHex: string; equipList: EquipRecord[] }
  '5.13': { heroIdHex: string; posList: number[] }
  '5.14': { heroIdHex: string; posList: number[] }
  '5.21': Slot & { runeIdHex: string }
  '5.22': Slot & { rune: RuneRecord }
  '5.23': Slot
  '5.24': Slot
  '5.25': { runeIdHex: string }
  /** With the lucky item it brings the same luck as at the end of the count, which it leaves as it is. */
  '5.26': Changed<{ runeIdHex: string; useLuckyItem: boolean }>
  /** It answers "5.26" and "5.28"; without `temp` the roll is saved. */
  '5.27': Changed<{ rune: RuneRecord }>
  '5.28': Changed<{ runeIdHex: string }>
  /** The two secondary runes. */
  '5.31': Changed<{ runeIdHex: string; runeList: string[] }>
  '5.32': Changed<{ rune: RuneRecord }>
  /** Runes by their ids; of those that stack so many of a template. */
  '5.33': Changed<{ runeIdHex: string; runeList: string[]; consume: { items: Food[] } }>
  '5.34': Changed<{ rune: RuneRecord }>
  '5.101': Slot & { birthChartIdHex: string }
  '5.102': Slot & { birthChart: MingGeRecord }
  '5.103': Slot
  '5.104': Slot
  '5.105': Changed<{ birthChartIdHex: string; consumeIds: string[]; consume: { items: Food[] } }>
  /** Each tells the whole soul as it is now. A request that is refused is not answered. */
  '5.106': Changed<{ birthChart: MingGeRecord }>
  /** `lockPos`: the attributes that stay. */
  '5.107': Changed<{ birthChartIdHex: string; lockPos?: number[] }>
  '5.108': Changed<{ birthChart: MingGeRecord }>
  '5.109': Changed<{ birthChartIdHex: string }>
  '5.110': Changed<{ birthChart: MingGeRecord }>
  /** The row of the shop. */
  '5.111': { id: number }
  '5.200': { _idHex: string }
  '5.201': { hero: HeroRecord }
  /** How often heroes were reborn today, and what the next time costs, unless it is free until then, in ms. */
  '5.202': { times: number; cost: string; freeUntil: number }
  '5.210': { _idHex: string; tarStar: number }
  '5.211': { hero: HeroRecord }
  '5.301': Slot & { fairyIdHex: string }
  '5.302': Slot & { fairy: ItemRecord }
  '5.303': Slot
  '5.304': Slot
  '5.311': Changed<{ fairyIdHex: string }>
  '5.312': Changed<{ fairy?: ItemRecord }>
  '5.321': { fairyIdHex: string }
  /** The fairy to make, by its template, then the one made. */
  '5.401': { tid: number }
  '5.402': { fairy: ItemRecord }
  '5.411': { fairyFragIdHex: string; num: number }
  '5.501': Slot & { fetterHeroIdHex: string }
  '5.502': Slot & { fetter: { heroIdHex: string; tid: number } }
  '5.503': Slot
  '5.504': Slot
  /** The server keeps a display of a hero, to be shown to others under an id of its own. */
  '5.1001': { heroIdHex: string }
  '5.1002': { heroIdHex: string; displayIdHex: string }
  '5.1003': { displayIdHex: string }
  '5.1004': { displayIdHex: string; hero: HeroRecord; heroBg: HeroBg }
}
