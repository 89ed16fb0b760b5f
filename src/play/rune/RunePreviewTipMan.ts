/*
 * Fills a tip for a rune given as an item, with its name, its type and formatted texts about its
 * attributes and skills, all read from the rune's template.
 */
import { single } from '../../frame/single'
import { StrUtil } from '../../frame/util/StrUtil'
import type { Item } from '../../frame/util/TplQuery'
import type { Row } from '../../protocol/tables'
import { GridFactory } from '../common/grid/GridFactory'
import { TipMan } from '../common/TipMan'

/** What a rune can have that a synthesis may give. */
export class RunePreviewTipMan extends TipMan<'RunePreviewTip'> {
  static readonly getIns = single(() => new RunePreviewTipMan('RunePreviewTip'))
  protected override taps = () => ({})

  show(rune: Item): void {
    this.openUI()
    const { _ui: ui } = this
    GridFactory.addItemGrid(rune, ui.boxCtn).mouseEnabled = false
    // The cast isn't checked at run time: the item has to be a rune, since other templates need
    // not have these columns.
    const { name, typeDesc, attrDesc, skillDesc } = rune.baseTpl as Row<'RUNE'>
    ui.labName.text = name
    ui.labTypeDesc.text = `类型：${typeDesc}`
    ui.attrDesc.innerHTML = StrUtil.str2Html(attrDesc)
    ui.skillDesc.innerHTML = StrUtil.str2Html(skillDesc)
    this.stack(170, 14, ui.boxAttr, ui.boxSkill)
  }
}
