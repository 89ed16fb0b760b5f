import type { HeroData } from '../../frame/data/HeroData'
import { BaseCell } from '../common/BaseCell'
import { GridFactory } from '../common/grid/GridFactory'

/** A skill of a hero, or of one that might be. */
export class SkillCell extends BaseCell<{ tid: number; heroData?: HeroData }> {
  /** The skills that a hero shows, of those that its template names: the first is its plain attack. */
  static getSkills(skill: string, heroData?: HeroData): { tid: number; heroData?: HeroData }[] {
    const [, ...ids] = skill.split('#').map(Number)
    return ids.map(tid => ({ tid, heroData }))
  }

  protected override fill(skill: { tid: number }): void {
    GridFactory.addSkillGrid(skill, this.part('boxCtn')!).showLevel = true
  }
}
