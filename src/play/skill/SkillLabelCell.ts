import { ColorDef } from '../../frame/def/ColorDef'
import { TplMan } from '../../frame/tpl/TplMan'
import { TplName } from '../../protocol/tables'
import { BaseCell } from '../common/BaseCell'

/** A skill as one of several words in a line, in the colour of its level. */
export class SkillLabelCell extends BaseCell<number | { tid: number }> {
  protected override fill(skill: number | { tid: number }): void {
    const tpl = TplMan.getTplInfo(TplName.SKILL, typeof skill === 'object' ? skill.tid : skill),
      color = ColorDef.getSkillLevel((tpl?.level ?? 1) - 1)
    this.set('labNameLv', { color, text: tpl ? `[${tpl.name}${tpl.level}级]` : '' })
    this.set('colorName', { color, text: tpl ? `[${tpl.name}]` : '' })
  }
}
