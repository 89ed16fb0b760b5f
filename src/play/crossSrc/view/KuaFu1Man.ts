/*
 * Runs the screen that lists the modes of the CROSS_SRC_BASE table. The table fills the list, and
 * a tap on a row opens the manager that belongs to its id. A button leads on to the screen of the
 * servers, which reads the crossSrv data that is stored here.
 */
import { BaseMan, type Hears, type Taps } from '../../../frame/BaseMan'
import { TplMan } from '../../../frame/tpl/TplMan'
import { CrossSrvMsg } from '../../../protocol'
import { FuncId } from '../../../protocol/FuncId'
import { TplName } from '../../../protocol/tables'
import { Managers } from '../../Managers'

/** The modes by their ids. */
const modes: Record<number, 'skyBattleMan' | 'dongTianFuDiMainMan'> = { 1: 'skyBattleMan', 2: 'dongTianFuDiMainMan' }

/** The modes that several servers play together. */
export class KuaFu1Man extends BaseMan<'KuaFu1'> {
  constructor() {
    super('KuaFu1')
  }

  override checkOpen() {
    return Managers.funcMan.checkFuncOpen(FuncId.CORSSSER_ENTER)
  }

  protected override hears(): Hears {
    return { [CrossSrvMsg.CROSSSRV_DATA_REC]: data => (this.data.crossSrv.crossSrvData = data) }
  }

  protected override taps(): Taps<'KuaFu1'> {
    return { btnKuaFu: () => Managers.kuaFu2Man.openUI() }
  }

  protected override initUI() {
    this.setLayer(0)
    // A row whose id is not in modes does nothing when tapped.
    this._ui.listCell.clickHandler = ({ id }) => modes[id] && Managers[modes[id]].openUI()
  }

  override draw() {
    this._ui.listCell.array = TplMan.getTplInfo(TplName.CROSS_SRC_BASE)
  }
}
