import { ItemType, TaskEventMsg } from '../../../protocol'
import { FuncId } from '../../../protocol/FuncId'
import { GridFactory } from '../../common/grid/GridFactory'
import { TopBtnId } from '../../mainCity/TopBtnId'
import { DotId } from '../../redDot/DotId'
import { ThemedMan } from './ThemedMan'

const DEW = 100220

/** Dew is gathered in a wonderland, until its treasures open. */
export class YyxjMan extends ThemedMan.of('ActivityMJTX', {
  funcId: FuncId.ACT_YYXJ,
  dots: [DotId.ACT_YYXJ],
  rwdDot: DotId.ACT_YYXJ_RWD,
  button: TopBtnId.YYXJ,
  data: TaskEventMsg.YYXJ_DATA_REC,
  claim: TaskEventMsg.YYXJ_GET_RWD_REQ,
  tasks: 'ACT_YYXJ_TASK',
  rewards: 'ACT_YYXJ_RWD',
  prop: DEW,
  tip: 1513,
}) {
  override draw() {
    super.draw()
    this._ui.itemNum.text = `${this.gathered}`
  }

  protected override initUI() {
    super.initUI()
    GridFactory.addWealthGridByInfo({ type: ItemType.PROP, tid: DEW }, this._ui.boxItem)
  }
}
