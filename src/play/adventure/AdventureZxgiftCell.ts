import { ItemUtil } from '../../frame/util/ItemUtil'
import { BaseCell } from '../common/BaseCell'
import { GridFactory } from '../common/grid/GridFactory'
import type { OnlineGift } from './AdventureZxgiftMan'

/** A gift: taken, to be taken by a tap, or still to come. */
export class AdventureZxgiftCell extends BaseCell<OnlineGift> {
  protected override fill({ row, state }: OnlineGift): void {
    GridFactory.addItemGrid(ItemUtil.parseItemStr(row.rwd), this.part('boxCtn')!).mouseEnabled = false
    this.set('markRwd', { visible: state === 0 })
    this.set('got', { visible: state === 1 })
    this.set('labTime', { visible: state !== 1, text: `在线${row.time / 60}分钟` })
  }
}
