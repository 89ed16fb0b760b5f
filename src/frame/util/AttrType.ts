import { ResMan } from '../ResMan'
import { ResType } from '../ResType'

/** One attribute and its value. Values of percent types are hundredths of a percent. */
export interface Attr {
  type: number
  value: number
}
/** Values by attribute. */
export type AttrMap = Record<number, number>

/** Name, picture, combat power for each unit of the value, and whether it is a percentage. */
type Row = [name: string, icon: number | undefined, cp: number, isPercent: boolean]
const rows: Record<number, Row> = {
  0: ['当前生命', undefined, 0, false],
  1: ['生命', 11, 0.4, false],
  2: ['速度', 10, 6.4, false],
  3: ['攻击', 13, 2, false],
  4: ['防御', 12, 8 / 3, false],
  5: ['命中', 4, 2.4, true],
  6: ['闪避', 2, 2.4, true],
  7: ['暴击率', 9, 2.1, true],
  8: ['抗暴', 5, 1.4, true],
  9: ['暴伤', 8, 2, true],
  10: ['控制', 7, 2.1, true],
  11: ['抗控', 6, 1.4, true],
  12: ['治疗', 1, 1.8, true],
  13: ['受疗', 0, 1.2, true],
  14: ['伤害加成', 14, 3.6, true],
  15: ['伤害减免', 3, 2.4, true],
  16: ['物伤', 13, 3.6, true],
  17: ['物免', 3, 1.8, true],
  18: ['法伤', 13, 3.6, true],
  19: ['法免', 3, 1.8, true],
  1001: ['生命', 11, 0, true],
  1002: ['速度', 10, 0, true],
  1003: ['攻击', 13, 0, true],
  1004: ['防御', 12, 0, true],
}
/** The per types scale the base type of the same place. */
const perTypes = [1001, 1002, 1003, 1004],
  baseTypes = [1, 2, 3, 4]
/** A debt of critical rate counts as none. */
const mustPositiveType = [7]
/** What players look for first: attack, health, defence, speed, each with its bonus; then all others as they are numbered. */
const order = [3, 1003, 1, 1001, 4, 1004, 2, 1002]

const rowOf = (type: number | string): Row | undefined => rows[parseInt(String(type), 10)]
const place = (type: number) => (order.includes(type) ? order.indexOf(type) : order.length + type)
/** What is no number, as after a separator too many, adds nothing. */
function add(map: AttrMap, type: number, value: number) {
  if (!Number.isNaN(value)) map[type] = (map[type] || 0) + value
}

/**
 * The attributes that decide fights, under the numbers that server, tables and client share. A set of them comes as a text
 * such as "1:100#3:25", as a list, or as a map.
 */
export const AttrType = {
  HP_CUR: 0,
  HP: 1,
  SPD: 2,
  ATK: 3,
  DEF: 4,
  HIT: 5,
  EVA: 6,
  CRT: 7,
  /** Resistance to what stands before. */
  CRT_R: 8,
  /** Damage of critical hits. */
  CRT_P: 9,
  CTR: 10,
  CTR_R: 11,
  HEAL: 12,
  /** Healing received. */
  HEAL_P: 13,
  DMG_P: 14,
  DMG_R: 15,
  PHY_P: 16,
  PHY_R: 17,
  MAG_P: 18,
  MAG_R: 19,
  HP_PER: 1001,
  SPD_PER: 1002,
  ATK_PER: 1003,
  DEF_PER: 1004,

  toName: (type: number | string): string => rowOf(type)?.[0] ?? '未知',

  toSkin(type: number | string): string | undefined {
    const icon = rowOf(type)?.[1]
    return icon === undefined ? undefined : ResMan.getUrl(ResType.IMAGE, `herocut/Att_${icon}.png`)
  },

  toStr(type: number | string, value: number): string {
    const whole = Math.floor(value)
    return rowOf(type)?.[3] ? `${whole / 100}%` : `${whole}`
  },

  toNameValueStr: ({ type, value }: Attr, separator = ':'): string => AttrType.toName(type) + separator + AttrType.toStr(type, value),

  getPerType: (type: number | string): number | undefined => perTypes[baseTypes.indexOf(parseInt(String(type), 10))],
  getBaseType: (type: number | string): number | undefined => baseTypes[perTypes.indexOf(parseInt(String(type), 10))],
  isPerType: (type: number | string): boolean => AttrType.getBaseType(type) !== undefined,
  isBaseType: (type: number | string): boolean => !AttrType.isPerType(type),

  toCP: (type: number | string, value: number): number => value * (rowOf(type)?.[2] ?? 0),
  attrArr2CP: (list: Attr[]): number => list.reduce((cp, { type, value }) => cp + (AttrType.toCP(type, value) || 0), 0),
  attrDic2CP: (map: AttrMap): number => AttrType.attrArr2CP(AttrType.attrDic2Arr(map)),
  attrStr2CP: (text: string): number => AttrType.attrArr2CP(AttrType.splitStr2Arr(text)),

  splitStr2Arr(text: string | undefined, entrySeparator = '#', pairSeparator = ':'): Attr[] {
    if (!text) return []
    return text.split(entrySeparator).map(entry => {
      const [type, value] = entry.split(pairSeparator)
      return { type: parseInt(type, 10), value: parseFloat(value) }
    })
  },

  /** Adds up what comes several times. */
  splitStr2Dic(text: string | undefined, entrySeparator = '#', pairSeparator = ':'): AttrMap {
    const map: AttrMap = {}
    AttrType.mergeArr2Dic(map, AttrType.splitStr2Arr(text, entrySeparator, pairSeparator))
    return map
  },

  attrDic2Arr: (map: AttrMap): Attr[] => Object.entries(map).map(([type, value]) => ({ type: parseInt(type, 10), value })),
  attrArr2Dic: (list: Attr[]): AttrMap => Object.fromEntries(list.map(({ type, value }) => [type, value])),

  /** These attributes in this order, with 0 for those that the map lacks. */
  filterAttrByType: (types: number[], map: AttrMap): Attr[] => types.map(type => ({ type, value: map[type] || 0 })),

  /** The merging operations add to their target. */
  mergeDic2Dic(target: AttrMap, source: AttrMap) {
    AttrType.mergeArr2Dic(target, AttrType.attrDic2Arr(source))
  },
  mergeArr2Dic(target: AttrMap, list: Attr[]) {
    for (const { type, value } of list) add(target, type, value)
  },
  mergeArr2Arr(target: Attr[], list: Attr[]) {
    for (const { type, value } of list) {
      const same = target.find(attr => Number(attr.type) === Number(type))
      if (same) same.value += value || 0
      else if (!Number.isNaN(value)) target.push({ type, value })
    }
  },

  getBaseAttr: (map: AttrMap): AttrMap => pick(map, AttrType.isBaseType),
  getPerAttr: (map: AttrMap): AttrMap => pick(map, AttrType.isPerType),

  /** Applies the bonuses to what they scale. */
  calcPerAttr(map: AttrMap): AttrMap {
    const scaled = AttrType.getBaseAttr(map)
    for (const type of baseTypes)
      if (type in scaled) scaled[type] = (scaled[type] * (10000 + (map[AttrType.getPerType(type)!] || 0))) / 10000
    return scaled
  },

  positiveAttr(map: AttrMap | undefined) {
    for (const type of mustPositiveType) if (map && map[type] < 0) map[type] = 0
  },

  /** Brings a list into the order in which players read it. */
  sort: (list: Attr[]): Attr[] => list.sort((a, b) => place(a.type) - place(b.type)),
} as const

const pick = (map: AttrMap, wanted: (type: string) => boolean): AttrMap =>
  Object.fromEntries(Object.entries(map).filter(([type]) => wanted(type)))
