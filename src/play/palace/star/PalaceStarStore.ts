import type { HeroData } from '../../../frame/data/HeroData'
import { TplMan } from '../../../frame/tpl/TplMan'
import { type Attr, AttrType } from '../../../frame/util/AttrType'
import { ItemUtil } from '../../../frame/util/ItemUtil'
import type { Bodies } from '../../../protocol'
import { type Row, TplName } from '../../../protocol/tables'

/** Stars of a constellation, and constellations of a chart. */
export const STARS = 10,
  CONSTELLATIONS = 7

/** What lit stars give all heroes of their profession. */
export interface StarAttr extends Attr {
  isLit: boolean
}

let lights: Record<number, number> = {}
/** The sums by profession: every computation of attributes asks for one. */
let sums: Record<number, Attr[] | undefined> = {}

/** The player's star charts. */
export const PalaceStarStore = {
  /** How many stars are lit in the chart of a profession. */
  getLights: (job: number): number => lights[job] ?? 0,

  setAll({ data }: Bodies['32.2']): void {
    lights = data
    sums = {}
  },
  setOne({ job, lights: count }: Bodies['32.4']): void {
    PalaceStarStore.setAll({ data: { ...lights, [job]: count } })
  },

  /** What the chart gives a hero, by his profession. */
  getPalaceStarAttr: ({ baseTpl }: HeroData): Attr[] => PalaceStarStore.getTotal(baseTpl.job),
  getTotal: (job: number): Attr[] => (sums[job] ??= sumOf(job)),

  /** How far somebody has come with a chart, by the lights he has made on it. */
  getStarLevelObjForOther(_job: number, lightTime: number): { starType: number; starLevel: number } | undefined {
    const starType = Math.ceil(lightTime / STARS)
    return lightTime > 0 ? { starType, starLevel: lightTime - STARS * (starType - 1) } : undefined
  },

  /** A constellation of a profession, from 1 on, and how many of its stars are lit. */
  getRow: (job: number, n: number): Row<'PALACE_STAR_BASE_CONF'> | null => TplMan.getTplInfo(TplName.PALACE_STAR_BASE_CONF, job * 1000 + n),
  getLitOf: (job: number, n: number): number => Math.min(STARS, Math.max(0, PalaceStarStore.getLights(job) - STARS * (n - 1))),
  getStarAttrs: (job: number, n: number): StarAttr[] =>
    AttrType.splitStr2Arr(PalaceStarStore.getRow(job, n)?.attr).map((attr, i) => ({
      ...attr,
      isLit: i < PalaceStarStore.getLitOf(job, n),
    })),

  /** What the next star costs; nothing when all are lit. */
  getNext: (job: number): Row<'PALACE_STAR_CONF'> | null => TplMan.getTplInfo(TplName.PALACE_STAR_CONF, PalaceStarStore.getLights(job) + 1),
  canLight(job: number): boolean {
    const next = PalaceStarStore.getNext(job)
    return !!next && ItemUtil.checkEnough(`${next.cost1}#${next.cost2}`)
  },
}

function sumOf(job: number): Attr[] {
  const total = {}
  for (let n = 1; n <= CONSTELLATIONS; n++)
    for (const { type, value, isLit } of PalaceStarStore.getStarAttrs(job, n)) if (isLit) AttrType.mergeDic2Dic(total, { [type]: value })
  return AttrType.attrDic2Arr(total)
}
