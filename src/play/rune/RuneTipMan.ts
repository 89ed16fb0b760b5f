/*
 * Fills a tip for a kind of rune with its name, type, use and description, read from the template
 * of the item it is given; it needs no rune that the player owns.
 */
import { single } from '../../frame/single'
import type { Item } from '../../frame/util/TplQuery'
import type { Row } from '../../protocol/tables'
import { GridFactory } from '../common/grid/GridFactory'
import { TipMan } from '../common/TipMan'

/** What there is to know about a kind of rune. */
export class RuneTipMan extends TipMan<'RuneTip'> {
  static readonly getIns = single(() => new RuneTipMan('RuneTip'))
  protected override taps = () => ({})

  show(rune: Item): void {
    this.openUI()
    const { boxCtn, labName, labTypeDesc, labUseDesc, htmlDesc } = this._ui
    GridFactory.addItemGrid(rune, boxCtn).mouseEnabled = false
    // Only a rune's item fits here, as the cast is not checked at run time.
    const { name, typeDesc, useDesc, desc } = rune.baseTpl as Row<'RUNE'>
    labName.text = name
    labTypeDesc.text = `类型：${typeDesc}`
    labUseDesc.text = `作用：${useDesc}`
    this.describe(htmlDesc, desc)
    this.stack(170, 10, htmlDesc)
  }
}
