/*
 * Draws one milestone of luck as its prize, with state 1 lighting the dot and state 2 greying the
 * prize and marking it as taken.
 */
import { ItemUtil } from '../../frame/util/ItemUtil'
import { ChestCell, type Milestone } from '../common/ChestCell'
import { GridFactory } from '../common/grid/GridFactory'

/** What so much luck brings, in place of a chest. */
export class TreasureBoxCell extends ChestCell {
  /**
   * The grid gets num 0 because numLab shows the amount.
   */
  protected override fill({ num, rwd, state }: Milestone): void {
    const item = ItemUtil.parseItemStr(rwd)
    GridFactory.addItemGrid({ ...item, num: 0 }, this.part('propGrid')!).mouseEnabled = false
    this.set('propGrid', { gray: state === 2 })
    this.set('got', { visible: state === 2 })
    this.set('dot', { visible: state === 1 })
    this.set('numLab', { text: `${item.num}` })
    this.set('luckyVal', { text: `${num}` })
  }
}
