import { ItemUtil } from '../../frame/util/ItemUtil'
import { BaseCell } from '../common/BaseCell'
import { GridFactory } from '../common/grid/GridFactory'
import { tapChest } from '../trial/tapChest'

/** What so much luck brings; the states are those of `Chest`. */
export interface LuckChest {
  luck: number
  rwd: string
  state: number
  claim(): void
}

/** A chest on the bar of luck, which shows what is in it. */
export class TreasureBoxCell extends BaseCell<LuckChest> {
  override built(): void {
    this.on('click', this, () => {
      const { state, rwd, claim } = this.dataSource
      tapChest(state, rwd, claim)
    })
  }

  protected override fill({ luck, rwd, state }: LuckChest): void {
    const item = ItemUtil.parseItemStr(rwd)
    GridFactory.addItemGrid({ ...item, num: 0 }, this.part('propGrid')!).mouseEnabled = false
    this.set('propGrid', { gray: state === 2 })
    this.set('got', { visible: state === 2 })
    this.set('dot', { visible: state === 1 })
    this.set('numLab', { text: `${item.num}` })
    this.set('luckyVal', { text: `${luck}` })
  }
}
