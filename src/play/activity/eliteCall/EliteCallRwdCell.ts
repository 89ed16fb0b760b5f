import { ItemUtil } from '../../../frame/util/ItemUtil'
import { ChestCell, type Milestone } from '../../common/ChestCell'
import { GridFactory } from '../../common/grid/GridFactory'
import { PulseAni } from '../../common/PulseAni'

/** What so many calls pay, in place of a chest. What can be taken swells. */
export class EliteCallRwdCell extends ChestCell {
  protected override fill({ num, rwd, state }: Milestone): void {
    const grid = this.part('grid')!
    GridFactory.addItemGrid(ItemUtil.parseItemStr(rwd), grid).mouseEnabled = false
    PulseAni[state === 1 ? 'start' : 'stop'](grid)
    this.set('num', { text: `${num}` })
    this.set('dot', { visible: state === 1 })
    for (const name of ['maskImg', 'got']) this.set(name, { visible: state === 2 })
  }
}
