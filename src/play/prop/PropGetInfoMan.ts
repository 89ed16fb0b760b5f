/*
 * Lists the ways to get one item or currency. `showGetInfoDetail` keeps the item and opens the
 * popup; `draw` fills it, and a cell that is tapped closes it again.
 */
import { PopupMan } from '../../frame/PopupMan'
import { QualityType } from '../../frame/def/QualityType'
import { single } from '../../frame/single'
import { StrUtil } from '../../frame/util/StrUtil'
import type { Item, ItemTpl } from '../../frame/util/TplQuery'
import { GridFactory } from '../common/grid/GridFactory'
import { heightOf, waysTo } from './ways'

/** Shows where there is more of an item or currency, and leads there. */
export class PropGetInfoMan extends PopupMan<'PropGetInfo'> {
  static readonly getIns = single(() => new PropGetInfoMan('PropGetInfo'))
  private item!: Item
  protected override taps = () => ({})

  showGetInfoDetail(tid: number, type: number): void {
    this.item = { tid, type }
    this.openUI()
  }

  override draw() {
    const { boxCtn, labName, htmlDesc, propGetList } = this._ui
    GridFactory.addItemGrid(this.item, boxCtn).mouseEnabled = false
    // An item without a table row is drawn with an empty name and text and quality 0.
    const { name = '', quality = 0, desc = '' } = (this.item.baseTpl ?? {}) as Partial<ItemTpl & { desc: string }>
    labName.apply({ text: name, color: QualityType.toColor(quality) })
    htmlDesc.innerHTML = StrUtil.str2Html(desc)
    const ways = waysTo(this.item)
    // Open ways stand first, so if the first is closed none is recommended.
    if (ways[0]?.open) ways[0].isRecommend = true
    propGetList.array = ways
    // Taken from the list, so it has to come after the array is set.
    this._ui.height = heightOf(propGetList)
  }
}
