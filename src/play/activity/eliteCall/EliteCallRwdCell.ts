import { ItemUtil } from '../../../frame/util/ItemUtil'
import { ChestCell, type Milestone } from '../../common/ChestCell'
import { GridFactory } from '../../common/grid/GridFactory'

/** What so many calls pay, in place of a chest. */
export class EliteCallRwdCell extends ChestCell {
  protected override fill({ num, rwd, state }: Milestone): void {
    GridFactory.addItemGrid(ItemUtil.parseItemStr(rwd), this.part('grid')!).mouseEnabled = false
    this.set('num', { text: `${num}` })
    this.set('dot', { visible: state === 1 })
    for (const name of ['maskImg', 'got']) this.set(name, { visible: state === 2 })
  }
}
