import type { HeroData } from '../../frame/data/HeroData'
import { TplMan } from '../../frame/tpl/TplMan'
import { ItemUtil } from '../../frame/util/ItemUtil'
import type { Item } from '../../frame/util/TplQuery'
import { WealthType } from '../../frame/util/WealthType'
import { ItemType } from '../../protocol'
import { TplName } from '../../protocol/tables'

/** Grade stones, ash, and by camp the props that stand for heroes of five stars. */
export const STONE = 100001,
  ASH = 200014
export const starProp: Record<number, number> = { 1: 100047, 2: 100048, 3: 100049, 4: 100050, 5: 100051 }

/** Sums up what comes back: what is alike counts as one. What heroes wear is listed as copies, and stays as it is with them. */
export class Returns {
  readonly items: Item[] = []

  /** Nothing is listed of what there is none of. */
  add(type: number, tid: number, num = 0): this {
    if (num > 0) ItemUtil.mergeItems(this.items, [{ type, tid, num }])
    return this
  }

  wealth(tid: number, num?: number): this {
    return this.add(ItemType.WEALTH, tid, num)
  }

  prop(tid: number, num?: number): this {
    return this.add(ItemType.PROP, tid, num)
  }

  /** An item string. */
  gift(text?: string): this {
    for (const { type, tid, num } of ItemUtil.splitStr2Arr(text)) this.add(type, tid, num)
    return this
  }

  /** Each for itself. */
  append(items: Record<number, Item>): this {
    this.items.push(...Object.values(items).map(item => ({ ...item })))
    return this
  }
}

/** What heroes give that are sacrificed. */
export function sacrificeReturns(heroes: HeroData[]): Item[] {
  const sum = new Returns(),
    worn = new Returns()
  for (const { level, grade, baseTpl, equipList, talentDic, runeDic } of heroes) {
    const byLevel = TplMan.getTplInfo(TplName.SACRIFICE_LEVEL, level),
      byGrade = TplMan.getTplInfo(TplName.SACRIFICE_GRADE, grade),
      byStar = TplMan.getTplInfo(TplName.SACRIFICE_STAR, baseTpl.star)
    sum.wealth(WealthType.HERO_EXP, byLevel?.exp).wealth(WealthType.M0, byLevel?.m0)
    if (grade) sum.prop(STONE, byGrade?.item).wealth(WealthType.M0, byGrade?.m0)
    sum.prop(ASH, byStar?.item0).prop(STONE, byStar?.item1).wealth(WealthType.HERO_EXP, byStar?.exp)
    sum.prop(starProp[baseTpl.camp], byStar?.item2)
    for (const { tid, num } of equipList) sum.add(ItemType.EQUIP, tid, num)
    for (const { tpl } of Object.values(talentDic)) sum.gift(tpl?.forgetReturn)
    worn.append(runeDic)
  }
  for (const { mingGeDic } of heroes) worn.append(mingGeDic)
  for (const { fairyDic } of heroes) worn.append(fairyDic)
  // a single hero of five stars is half a prop
  const whole = sum.items.map(item => ({ ...item, num: Math.floor(item.num!) })).filter(({ num }) => num)
  return [...whole, ...worn.items]
}
