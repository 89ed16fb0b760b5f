/*
 * Draws one row of the trial table, with its picture, rewards and lock all following from whether
 * its function is open.
 */
import type { List } from '../../engine'
import { ItemUtil } from '../../frame/util/ItemUtil'
import type { Row } from '../../protocol/tables'
import { BaseCell } from '../common/BaseCell'
import { Managers } from '../Managers'
import { RedDotMan } from '../redDot/RedDotMan'

/** A trial with its rewards; one that is closed is grey, and says what opens it. */
export class LiLianCell extends BaseCell<Row<'LI_LIAN'>> {
  protected override fill({ pic, rwd, desc, funcId, dotId }: Row<'LI_LIAN'>): void {
    const isOpen = Managers.funcMan.checkFuncOpen(funcId, false)
    this.set('imgBg', { skin: `img/lilian/${pic}.png`, gray: !isOpen })
    this.set('boxLock', { visible: !isOpen })
    this.set('labLock', { text: Managers.funcMan.getOpenTip(funcId) })
    this.part<List>('listRwd')!.array = ItemUtil.splitStr2Arr(rwd)
    this.set('labDesc', { text: desc })
    // Done at every fill, so a cell that is given another row ties its dot to that row's dotId.
    RedDotMan.regDot(dotId, this.part('imgDot')!)
  }
}
