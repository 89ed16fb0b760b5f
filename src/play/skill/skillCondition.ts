import type { HeroData } from '../../frame/data/HeroData'
import { TplMan } from '../../frame/tpl/TplMan'
import { TplName } from '../../protocol/tables'

/** Stars that a line may have, should it lead back to itself. */
const MOST_STARS = 20

/** What makes a skill of a hero rise, or opens it. Nothing is said of a hero whose grade the tables don't know. */
export function conditionOf({ baseTpl, grade }: HeroData, skill: number): string {
  const grades = TplMan.getTplInfo(TplName.HERO_GRADE, baseTpl.protoId) ?? {},
    place = baseTpl.skill.split('#').indexOf(`${skill}`)
  if (!grades[grade]) return ''
  if (grades[grade].skillNum <= place) {
    const opening = Object.values(grades).find(({ skillNum }) => skillNum > place)
    return `激活条件：英雄达到${opening?.grade ?? 0}阶后自动解锁`
  }
  let next = TplMan.getTplInfo(TplName.HERO, baseTpl.nextStarId)
  for (let steps = 0; next && steps < MOST_STARS; steps++) {
    if (Number(next.skill.split('#')[place]) > skill) return `升级条件：英雄达到${next.star}星后自动升级`
    next = TplMan.getTplInfo(TplName.HERO, next.nextStarId)
  }
  return '技能已满级'
}
