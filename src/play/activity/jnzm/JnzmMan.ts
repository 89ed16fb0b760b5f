import { ItemType, TaskEventMsg } from '../../../protocol'
import { FuncId } from '../../../protocol/FuncId'
import { GridFactory } from '../../common/grid/GridFactory'
import { TopBtnId } from '../../mainCity/TopBtnId'
import { DotId } from '../../redDot/DotId'
import { ThemedMan } from './ThemedMan'

const BAG = 100219

/** Brocade bags are gathered until secrets open. */
export class JnzmMan extends ThemedMan.of('ActivityMHMM', {
  funcId: FuncId.ACT_JNZM,
  dots: [DotId.ACT_JNZM],
  rwdDot: DotId.ACT_JNZM_RWD,
  button: TopBtnId.JNZM,
  data: TaskEventMsg.JNZM_DATA_REC,
  claim: TaskEventMsg.JNZM_GET_RWD_REQ,
  tasks: 'ACT_JNZM_TASK',
  rewards: 'ACT_JNZM_RWD',
  prop: BAG,
  tip: 1512,
}) {
  override draw() {
    super.draw()
    this._ui.itemNum.text = `${this.gathered}`
  }

  protected override initUI() {
    super.initUI()
    GridFactory.addWealthGridByInfo({ type: ItemType.PROP, tid: BAG }, this._ui.boxItem)
  }
}
