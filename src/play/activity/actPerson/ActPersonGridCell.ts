import { ItemUtil } from '../../../frame/util/ItemUtil'
import { BaseCell } from '../../common/BaseCell'
import { GridFactory } from '../../common/grid/GridFactory'

/** A place in a pack: what was chosen for it, or a plus sign. */
export class ActPersonGridCell extends BaseCell<{ rwd?: string }> {
  protected override fill({ rwd }: { rwd?: string }): void {
    const boxCtn = this.part('boxCtn')!
    this.set('imgAdd', { visible: !rwd })
    boxCtn.visible = !!rwd
    // a tap opens the choice again
    if (rwd) GridFactory.addItemGrid(ItemUtil.parseItemStr(rwd), boxCtn).mouseEnabled = false
  }
}
