import type { HeroData } from '../../frame/data/HeroData'
import { TplMan } from '../../frame/tpl/TplMan'
import type { Item } from '../../frame/util/TplQuery'
import { WealthType } from '../../frame/util/WealthType'
import { ItemType } from '../../protocol'
import { GlobalId } from '../../protocol/GlobalId'
import { type Row, TplName } from '../../protocol/tables'
import { Returns, STONE, starProp } from './returns'

/** Stars that a line may have, and how deep heroes may be made of heroes, should the tables lead back to themselves. */
const MOST = 20
/** From more stars on a hero that was used up comes back as what it was made of. */
const PLAIN = 5

type Hero = Row<'HERO'>

/** What a hero gives back that falls to so many stars: first itself as it will be, then all that stands in the stars above. */
export function backReturns(hero: HeroData, star: number): Item[] {
  const { baseTpl, level, grade, talentDic } = hero,
    [lower] = TplMan.getTplInfo(TplName.HERO, null, { protoId: baseTpl.protoId, star }) ?? [],
    // who has no more stars than that has spent nothing above them
    target = lower?.star < baseTpl.star ? lower : baseTpl,
    back = new Returns()
  for (const row of starsBetween(target, baseTpl)) addStar(back, row)
  back.append(hero.fairyDic).append(hero.mingGeDic)
  for (const [pos, id] of GlobalId.TALENT_STARS.entries())
    if (target.star < TplMan.getGlobalValue(id)) back.gift(talentDic[pos]?.tpl?.forgetReturn)
  back.append(hero.runeDic).append(hero.equipDic)
  addRest(back, target, { star: baseTpl.star, level, grade })
  return [{ type: ItemType.HERO, tid: target.id, baseTpl: target, num: 1, level: Math.min(level, target.maxLevel) } as Item, ...back.items]
}

/** The rows of a line from one up to another, without that. */
function starsBetween(from: Hero, to: Hero): Hero[] {
  const rows: Hero[] = []
  for (let row: Hero | null = from; row && row !== to && rows.length < MOST; row = TplMan.getTplInfo(TplName.HERO, row.nextStarId))
    rows.push(row)
  return rows
}

/** The heroes that leaving a star has used up. Those of more stars are made of others in their turn. */
function addStar(back: Returns, { cost1 }: Hero, depth = 0): void {
  for (const entry of cost1.split('#')) {
    const [type, tid, num] = entry.split(':').map(Number),
      used = type === ItemType.HERO && TplMan.getTplInfo(TplName.HERO, tid)
    if (!used || depth > MOST) continue
    if (!used.protoId) addAny(back, used, num)
    else if (used.star <= PLAIN) back.add(ItemType.HERO, tid, num)
    else {
      const lower = TplMan.getTplInfo(TplName.HERO, used.preStarId)
      for (let i = 0; lower && i < num; i++) addStar(back.add(ItemType.HERO, lower.id, 1), lower, depth + 1)
    }
  }
}

/** For anybody of a star come props: one that stands for him, or as many of fewer stars as he is worth. */
function addAny(back: Returns, { star, camp }: Hero, num: number): void {
  const propOf = (of: number) => TplMan.getTplInfo(TplName.UPSTARPROP, null, { star: of, camp })?.[0]?.id,
    whole = propOf(star),
    worth = TplMan.getTplInfo(TplName.HERO_BACK_NUM, star)
  if (whole) back.prop(whole, num)
  else
    for (const [column, count] of Object.entries(worth ?? {})) {
      const prop = column.startsWith('star') && propOf(Number(column.slice(4)))
      if (prop) back.prop(prop, num * count)
    }
}

/** What was paid for stars, levels and grades that the fallen hero can't have. */
function addRest(back: Returns, target: Hero, { star, level, grade }: { star: number; level: number; grade: number }): void {
  const [stars, keptStars] = [star, target.star].map(id => TplMan.getTplInfo(TplName.HERO_BACK_STAR, id)),
    [levels, keptLevels] = [level, target.maxLevel].map(id => TplMan.getTplInfo(TplName.HERO_BACK_LEVEL, id)),
    [grades, keptGrades] = [grade, target.maxGrade].map(id => TplMan.getTplInfo(TplName.HERO_BACK_GRADE, id))
  // nothing is listed of a difference below 1
  if (stars && keptStars) back.prop(STONE, stars.cost1 - keptStars.cost1).prop(starProp[target.camp], stars.cost2 - keptStars.cost2)
  if (levels && keptLevels)
    back.wealth(WealthType.HERO_EXP, levels.cost1 - keptLevels.cost1).wealth(WealthType.M0, levels.cost2 - keptLevels.cost2)
  if (grades && keptGrades) back.prop(STONE, grades.cost1 - keptGrades.cost1).wealth(WealthType.M0, grades.m0 - keptGrades.m0)
}
