import type { HtmlText, List } from '../../engine'
import { ColorDef } from '../../frame/def/ColorDef'
import { TplMan } from '../../frame/tpl/TplMan'
import type { Attr } from '../../frame/util/AttrType'
import { StrUtil } from '../../frame/util/StrUtil'
import { type Row, TplName } from '../../protocol/tables'
import { BaseCell } from '../common/BaseCell'
import { GridFactory } from '../common/grid/GridFactory'
import { FairyCostumeMan } from './FairyCostumeMan'
import { FairyUtil } from './FairyUtil'

interface Star {
  /** Missing where the fairy can't have more stars. */
  tpl?: Row<'FAIRY'>
  /** The star that the fairy has. */
  level: number
}

/** What a fairy gives with so many stars. A skill is grey until its star is reached. */
export class FairyStarCell extends BaseCell<Star> {
  protected override fill({ tpl, level }: Star): void {
    const skill = tpl && FairyCostumeMan.getSkill({ baseTpl: tpl }),
      isActive = !!skill?.enabled && skill.level <= level,
      row = skill && TplMan.getTplInfo(TplName.SKILL, skill.skill)
    this.set('maxLvTip', { visible: !tpl })
    this.set('boxAttr', { visible: !!tpl })
    this.set('boxSkill', { visible: !!row })
    if (tpl) this.part<List<Attr>>('listAttr')!.array = FairyUtil.getBaseAttr({ baseTpl: tpl })
    if (!row) return
    GridFactory.addSkillGrid({ tid: row.id }, this.part('boxCtn')!).gray = !isActive
    this.set('labName', { text: `${row.name} ${row.level}级` })
    this.set('labEnabled', {
      text: isActive ? '已激活' : `(${skill.level}星激活)`,
      color: isActive ? ColorDef.NORMAL_GREEN : ColorDef.NORMAL_BASE3,
    })
    this.part<HtmlText>('labDesc')!.innerHTML = StrUtil.str2Html(row.desc)
  }
}
