/*
 * Draws one trade of the exchange list and passes a tap on its button to the function that came
 * with the row, so the cell itself knows no messages.
 */
import { ItemUtil } from '../../frame/util/ItemUtil'
import { BaseCell } from '../common/BaseCell'
import { GridFactory } from '../common/grid/GridFactory'

interface Trade {
  cost: string
  rwd: string
  left: number
  press(): unknown
}

/** What is given, what it becomes, and how often it still can. */
export class ActWBExChangeCell extends BaseCell<Trade> {
  override built(): void {
    // The row is looked up at the tap, so a cell that was given another row presses that one.
    this.part('btnGet')!.on('click', this, () => this.dataSource.press())
  }

  protected override fill({ cost, rwd, left }: Trade): void {
    for (const [name, item] of Object.entries({ box0: cost, box1: rwd }))
      GridFactory.addItemGrid(ItemUtil.parseItemStr(item), this.part(name)!)
    this.set('leftLab', { text: `${left}` })
    this.set('btnGet', { disabled: !left })
  }
}
