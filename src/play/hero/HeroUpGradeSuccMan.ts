/*
 * Shows a hero before and after a change of grade. Both are copies of the one hero in the bag and
 * differ in grade alone, so nothing else accounts for a difference in power, level cap or
 * attributes. The pair goes through celebrate and reaches fill as its argument.
 */
import type { HeroData } from '../../frame/data/HeroData'
import { single } from '../../frame/single'
import { CelebrationMan } from '../common/CelebrationMan'
import { GridFactory } from '../common/grid/GridFactory'
import { HeroNewSkillMan } from './HeroNewSkillMan'
import { HeroUtil } from './HeroUtil'

/** Celebrates a hero's new grade, then the skill that came with it. */
export class HeroUpGradeSuccMan extends CelebrationMan<'HeroUpGradeSucc', [before: HeroData, after: HeroData]> {
  static readonly getIns = single(() => new HeroUpGradeSuccMan('HeroUpGradeSucc'))

  show(idHex: string, oldGrade: number, newGrade: number): void {
    const hero = this.data.bag.hero.getItem(idHex)
    if (!hero) return
    const before = hero.as({ grade: oldGrade }),
      after = hero.as({ grade: newGrade }),
      skill = HeroUtil.getNewSkill(before, after)
    this.celebrate([before, after])
    if (skill) HeroNewSkillMan.getIns().show(skill)
  }

  protected override fill([before, after]: [HeroData, HeroData]) {
    const { _ui: ui } = this,
      { maxGrade } = after.baseTpl
    GridFactory.addItemGrid(after, ui.boxCtn)
    ui.listMaxGrade.repeatX = maxGrade
    ui.listGrade.repeatX = after.grade
    // Both rows take the x that centres the longer one, so they start at the same edge: a width of
    // 600 and a row of 200 give 200.
    ui.listMaxGrade.x = ui.listGrade.x = (ui.width - ui.listMaxGrade.width) / 2
    ui.labOldCP.text = HeroUtil.getCP(before)
    ui.labNewCP.text = HeroUtil.getCP(after)
    ui.labOldLv.text = HeroUtil.getLevelCap(before)
    ui.labNewLv.text = HeroUtil.getLevelCap(after)
    ui.listAttr.array = HeroUtil.compareMainAttrs(before, after)
  }
}
