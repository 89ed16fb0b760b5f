import type { HtmlText, Panel } from '../../engine'
import { ColorDef } from '../../frame/def/ColorDef'
import { TplMan } from '../../frame/tpl/TplMan'
import { StrUtil } from '../../frame/util/StrUtil'
import { type Row, TplName } from '../../protocol/tables'
import { BaseCell } from '../common/BaseCell'
import { GridFactory } from '../common/grid/GridFactory'

interface Skill {
  tid: number
  baseTpl?: Row<'SKILL'>
  /** False for a skill that doesn't work yet, which is grey. */
  enabled?: boolean
}

/** A skill with what is to be known of it, as far as the layout has places for that. */
export class SkillCell2 extends BaseCell<Skill> {
  protected override fill({ tid, baseTpl = TplMan.getTplInfo(TplName.SKILL, tid) ?? undefined, enabled = true }: Skill): void {
    const { name = '', level = 0, type = 0, desc = '' } = baseTpl ?? {},
      panel = this.part<Panel>('panelDesc'),
      labDesc = this.part<HtmlText>('labDesc')
    this.gray = !enabled
    GridFactory.addSkillGrid({ tid }, this.part('boxCtn')!)
    this.set('labName', { text: name })
    this.set('labNameLv', { text: baseTpl ? `${name} ${level}级` : '' })
    this.set('colorName', { text: name, color: ColorDef.getSkillLevel(level - 1) })
    this.set('labType', { text: !baseTpl ? '' : type === 1 ? '主动' : '被动' })
    if (labDesc) labDesc.innerHTML = StrUtil.str2Html(desc)
    if (panel) panel.scroller.value = 0
  }
}
