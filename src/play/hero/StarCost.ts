import type { HeroData } from '../../frame/data/HeroData'
import { GameData } from '../../frame/GameData'
import { TplMan } from '../../frame/tpl/TplMan'
import { type ItemObj, ItemUtil } from '../../frame/util/ItemUtil'
import { type Bodies, ItemType } from '../../protocol'
import { type Row, TplName } from '../../protocol/tables'
import type { PropUnit } from './HeroMaterialMan'
import { heroAttr } from './heroAttr'
import { heroChecks } from './heroChecks'
import { heroLocks } from './heroLocks'

/** An entry of the cost. Where it asks for heroes, it knows how many are chosen, and how many could be. */
export interface StarSlot {
  costStr: string
  costItem: ItemObj
  selectedNum?: number
  canSelectNum?: number
}

/** Props of this type may stand for heroes as materials. */
const UP_STAR_PROP = 11
/** Heroes of so few stars are put in without asking. */
const COMMON_STAR = 3

const { bag } = GameData.getIns()

/** What the next star of a hero costs, and what the player has put in. Who has gone or is held by something drops out by itself. */
export class StarCost {
  private readonly entries: { costStr: string; costItem: ItemObj }[]
  /** The chosen heroes and units of props, by slot. */
  private heroIds: string[][] = []
  private unitKeys: string[][] = []

  constructor(
    readonly hero: HeroData,
    /** Which star it is about. */
    readonly tid = hero.tid,
  ) {
    this.entries = hero.baseTpl.cost1
      .split('#')
      .filter(Boolean)
      .map(costStr => ({ costStr, costItem: readCost(costStr) }))
  }

  get slots(): StarSlot[] {
    return this.entries.map((entry, index) =>
      entry.costItem.type === ItemType.HERO
        ? {
            ...entry,
            selectedNum: this.getSelectedHero(index).length + this.getSelectedProp(index).length,
            canSelectNum: this.getCanSelectHero(index).filter(isFree).length + this.getCanSelectProp(index).length,
          }
        : entry,
    )
  }

  /** Who fits a slot and is in no other one; those that something holds come last. */
  getCanSelectHero(index: number): HeroData[] {
    const elsewhere = this.heroIds.flatMap((ids, i) => (i === index ? [] : ids)),
      others = bag.hero.list.filter(({ idHex }) => idHex !== this.hero.idHex && !elsewhere.includes(idHex!)),
      fitting = heroChecks.getTargetHeroArr(this.entries[index].costItem.tid, others)
    return [...fitting.filter(isFree), ...fitting.filter(hero => !isFree(hero))]
  }

  /** The units of props that may stand in a slot and are in no other one: in none that asks for a given hero. */
  getCanSelectProp(index: number): PropUnit[] {
    const wanted = this.entries[index].costItem.baseTpl as Row<'HERO'> | undefined,
      elsewhere = this.unitKeys.flatMap((keys, i) => (i === index ? [] : keys))
    if (!wanted || wanted.protoId) return []
    return bag.prop.list.flatMap(({ _idHex, tid, num, baseTpl }) => {
      const otherTpl = baseTpl.type === UP_STAR_PROP && TplMan.getTplInfo(TplName.UPSTARPROP, tid)
      if (!otherTpl || otherTpl.star !== wanted.star || (wanted.camp && otherTpl.camp && wanted.camp !== otherTpl.camp)) return []
      return Array.from({ length: num }, (_, i) => ({ key: `${_idHex}:${i}`, type: ItemType.PROP, tid, num: 1, baseTpl, otherTpl })).filter(
        ({ key }) => !elsewhere.includes(key),
      )
    })
  }

  getSelectedHero(index: number): HeroData[] {
    return this.getCanSelectHero(index).filter(hero => isFree(hero) && this.heroIds[index]?.includes(hero.idHex!))
  }

  getSelectedProp(index: number): PropUnit[] {
    return this.getCanSelectProp(index).filter(({ key }) => this.unitKeys[index]?.includes(key))
  }

  /** Puts in the weakest of those whom the player would hardly choose otherwise. */
  setDefaultUpStarHero(): void {
    this.heroIds = []
    this.unitKeys = []
    for (const [index, { costItem }] of this.entries.entries()) {
      const { protoId, star } = (costItem.baseTpl ?? {}) as Partial<Row<'HERO'>>
      if (protoId || star === COMMON_STAR) this.setSelectHero(index, this.weakest(index), [])
    }
  }

  setSelectHero(index: number, heroIds: string[], unitKeys: string[]): void {
    this.heroIds[index] = heroIds
    this.unitKeys[index] = unitKeys
  }

  /** Nothing while a slot is short. */
  get request(): Bodies['5.7'] | undefined {
    if (this.slots.some(({ costItem, selectedNum = costItem.num }) => selectedNum < costItem.num)) return undefined
    const asked = this.entries.flatMap(({ costStr, costItem }, index) => {
        const [type, limit] = costStr.split(':').map(Number)
        return costItem.type === ItemType.HERO ? { index, type, limit } : []
      }),
      options = asked.map(({ index, type, limit }) => ({ type, limit, _idHexList: this.getSelectedHero(index).map(hero => hero.idHex!) })),
      dogCost = asked.flatMap(({ index }) => countUnits(this.getSelectedProp(index)).map(unit => ({ index, ...unit })))
    return { _idHex: this.hero.idHex!, cs: { options }, dogCost }
  }

  /** Whether there is enough for all slots at once. Those that ask for given heroes choose first, then those that ask for a camp. */
  get isPayable(): boolean {
    const trial = new StarCost(this.hero),
      byNeed = [...trial.entries.entries()].sort(([, a], [, b]) => choosiness(b.costItem) - choosiness(a.costItem))
    return byNeed.every(([index, { costItem }]) => {
      const { type, tid, num } = costItem
      if (type !== ItemType.HERO) return ItemUtil.getNumByType(type, tid) >= num
      const heroes = trial.getCanSelectHero(index).filter(isFree).slice(0, num),
        units = trial.getCanSelectProp(index).slice(0, num - heroes.length)
      trial.setSelectHero(
        index,
        heroes.map(({ idHex }) => idHex!),
        units.map(({ key }) => key),
      )
      return heroes.length + units.length === num
    })
  }

  private weakest(index: number): string[] {
    return this.getCanSelectHero(index)
      .filter(isFree)
      .map(hero => ({ idHex: hero.idHex!, power: heroAttr.getCP(hero) }))
      .sort((a, b) => a.power - b.power)
      .slice(0, this.entries[index].costItem.num)
      .map(({ idHex }) => idHex)
  }
}

/** Nobody is used up whom a lock or a main line-up holds. */
const isFree = (hero: HeroData) => !heroLocks.checkLock(hero)

/** Kind 11 asks for stars, kind 12 for stars and a camp: 53 is five stars of the third. Both mean the row that stands for such heroes. */
function readCost(costStr: string): ItemObj {
  const [kind, limit, num] = costStr.split(':').map(Number)
  if (kind !== 11 && kind !== 12) return ItemUtil.parseItemStr(costStr)
  const [star, camp] = kind === 11 ? [limit, 0] : [Math.floor(limit / 10), limit % 10],
    [row] = TplMan.getTplInfo(TplName.HERO, null, { protoId: 0, star, camp }) ?? []
  return { type: ItemType.HERO, tid: row?.id, num, baseTpl: row }
}

function choosiness({ baseTpl }: ItemObj): number {
  const { protoId = 0, camp = 0 } = (baseTpl ?? {}) as Partial<Row<'HERO'>>
  return protoId ? 2 : camp ? 1 : 0
}

/** Units of the same prop are asked for together. */
function countUnits(units: PropUnit[]): { _idHex: string; num: number }[] {
  const counts = new Map<string, number>()
  for (const { key } of units) {
    const [idHex] = key.split(':')
    counts.set(idHex, (counts.get(idHex) ?? 0) + 1)
  }
  return [...counts].map(([_idHex, num]) => ({ _idHex, num }))
}
