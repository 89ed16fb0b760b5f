/*
 * Lists the ways to use one prop, taken from the `useInfo` of its table row. `show` only keeps the
 * item and opens the popup; `draw` fills it.
 */
import { PopupMan } from '../../frame/PopupMan'
import { QualityType } from '../../frame/def/QualityType'
import { single } from '../../frame/single'
import type { Item } from '../../frame/util/TplQuery'
import { ItemType } from '../../protocol'
import { type Row, TplName } from '../../protocol/tables'
import { GridFactory } from '../common/grid/GridFactory'
import { heightOf, waysOf } from './ways'

/** Shows where a prop can be used, and leads there. */
export class BagPropUseMan extends PopupMan<'BagPropUse'> {
  static readonly getIns = single(() => new BagPropUseMan('BagPropUse'))
  private item!: Item
  /**
   * No taps of its own: the button in each cell does the action and closes this popup.
   */
  protected override taps = () => ({})

  show(propId: number): void {
    this.item = { type: ItemType.PROP, tid: propId }
    this.openUI()
  }

  override draw() {
    const { _ui: ui } = this
    GridFactory.addItemGrid(this.item, ui.boxCtn).mouseEnabled = false
    // For an id without a row, name and text stay empty and `waysOf` gets undefined.
    const { name = '', quality = 0, desc = '', useInfo } = (this.item.baseTpl ?? {}) as Partial<Row<'PROP'>>
    ui.labName.apply({ text: name, color: QualityType.toColor(quality) })
    ui.labDesc.innerHTML = desc
    ui.listCell.array = waysOf(TplName.PROP_USE_INFO, useInfo)
    // Must follow the filling of the list, from which the height is taken.
    ui.height = heightOf(ui.listCell)
  }
}
