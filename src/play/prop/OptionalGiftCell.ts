import type { CheckBox } from '../../engine'
import type { ItemObj } from '../../frame/util/ItemUtil'
import { ItemCell } from '../common/grid/GridCell'

export interface Choice {
  /** Its place in the gift pack's list. */
  index: number
  item: ItemObj
  select: boolean
  selectFun(index: number, selected: boolean): void
}

/** A reward that can be chosen by a tap anywhere but on its icon. */
export class OptionalGiftCell extends ItemCell<Choice> {
  override built(): void {
    this.on('click', this, this.toggle)
  }

  /** Shows whether it is chosen. */
  udpateSelect(): void {
    const { select } = this.dataSource,
      cbSelect = this.part<CheckBox>('cbSelect')
    this.set('imgSelect', { visible: select })
    if (cbSelect) cbSelect.selected = select
  }

  protected override fill({ item }: Choice): void {
    this.showItem(item, item.num)
    this.udpateSelect()
  }

  private toggle() {
    const { index, select, selectFun } = this.dataSource
    if (select) this.dataSource.select = false
    selectFun(index, !select)
  }
}
