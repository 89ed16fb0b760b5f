/*
 * Shows a hero before and after it gained a star. A star is a template of its own, so the two
 * copies differ in tid, while level and grade stay those of the hero in the bag. The skills of
 * both templates are then compared place by place to find what has risen.
 */
import type { HeroData } from '../../frame/data/HeroData'
import { single } from '../../frame/single'
import { CelebrationMan } from '../common/CelebrationMan'
import { GridFactory } from '../common/grid/GridFactory'
import { SkillCell } from '../skill/SkillCell'
import { HeroUtil } from './HeroUtil'

/** Celebrates a hero's new star: what it is worth now, and which skills have risen. */
export class HeroUpStarSuccMan extends CelebrationMan<'HeroUpStarSucc', [before: HeroData, after: HeroData]> {
  static readonly getIns = single(() => new HeroUpStarSuccMan('HeroUpStarSucc'))

  show(idHex: string, oldTid: number, newTid: number): void {
    const hero = this.data.bag.hero.getItem(idHex)
    if (hero) this.celebrate([hero.as({ tid: oldTid }), hero.as({ tid: newTid })])
  }

  protected override fill([before, after]: [HeroData, HeroData]) {
    // Skills 11, 12 becoming 11, 13, 14 leave two entries: 13 with old 12, and 14 with no old one.
    // That makes isOne false, and the list is shown instead of the pair.
    const { _ui: ui } = this,
      skillsNow = SkillCell.getSkills(before.baseTpl.skill),
      risen = SkillCell.getSkills(after.baseTpl.skill).flatMap(({ tid }, i) =>
        tid === skillsNow[i]?.tid ? [] : { tid, old: skillsNow[i]?.tid },
      ),
      // a new skill has nothing to be compared with
      isOne = risen.length === 1 && !!risen[0].old
    GridFactory.addItemGrid(before, ui.oldCtn)
    GridFactory.addItemGrid(after, ui.newCtn)
    ui.oldCP.text = HeroUtil.getCP(before)
    ui.newCP.text = HeroUtil.getCP(after)
    ui.listAttr.array = HeroUtil.compareMainAttrs(before, after)
    ui.nullSkill.visible = !risen.length
    ui.boxSkill.visible = isOne
    ui.listSkill.visible = !isOne
    ui.listSkill.array = risen.map(({ tid }) => ({ tid, heroData: after }))
    if (!isOne) return
    GridFactory.addSkillGrid({ tid: risen[0].old }, ui.oldSkill).showLevel = true
    GridFactory.addSkillGrid({ tid: risen[0].tid }, ui.newSkill).showLevel = true
  }
}
