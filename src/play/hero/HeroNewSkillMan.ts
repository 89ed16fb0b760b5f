/*
 * Hands the row of a learned skill to the inherited celebrate, and fill puts its icon, name and
 * description into the view; the icon takes no mouse input, and the description is turned into
 * HTML first.
 */
import { single } from '../../frame/single'
import { StrUtil } from '../../frame/util/StrUtil'
import type { Row } from '../../protocol/tables'
import { CelebrationMan } from '../common/CelebrationMan'
import { GridFactory } from '../common/grid/GridFactory'

/** Presents a skill that a hero has just learned. */
export class HeroNewSkillMan extends CelebrationMan<'HeroNewSkill', Row<'SKILL'>> {
  static readonly getIns = single(() => new HeroNewSkillMan('HeroNewSkill'))

  show(skill: Row<'SKILL'>): void {
    this.celebrate(skill)
  }

  protected override fill({ id, name, desc }: Row<'SKILL'>) {
    GridFactory.addSkillGrid({ tid: id }, this._ui.imgCtn).mouseEnabled = false
    this._ui.labName.text = name
    this._ui.labDesc.innerHTML = StrUtil.str2Html(desc, StrUtil.ON_DARK)
  }
}
