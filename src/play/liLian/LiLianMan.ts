/*
 * Lists the trials from one table, which also supplies their red dots and the screens they lead
 * to.
 */
import { BaseMan, type Hears } from '../../frame/BaseMan'
import { TplMan } from '../../frame/tpl/TplMan'
import { MasterMsg } from '../../protocol'
import { TplName } from '../../protocol/tables'
import { actions, open } from '../action/GameAction'
import { Managers } from '../Managers'
import { DotId } from '../redDot/DotId'
import { RedDotMan } from '../redDot/RedDotMan'

/** The gate that leads to every trial. */
export class LiLianMan extends BaseMan<'LiLian'> {
  protected override taps = () => ({})

  constructor() {
    super('LiLian')
  }

  protected override hears(): Hears {
    return {
      [MasterMsg.INIT_COMPLETE_REC]: () => {
        // Gathers each trial's dot under the one at the entrance; without a table there is nothing
        // to gather.
        for (const { dotId } of TplMan.getTplInfo(TplName.LI_LIAN) ?? []) RedDotMan.collect(DotId.LI_LIAN_ENTER, dotId)
      },
    }
  }

  protected override initUI() {
    // The check comes first, so a closed trial leads nowhere. Of several actions under an id, the
    // last is opened.
    this._ui.listCell.clickHandler = ({ funcId, actionId }) => Managers.funcMan.checkFuncOpen(funcId) && open(actions[actionId].at(-1)!)
  }

  protected override afterOpen() {
    Managers.bottomBarMan.selectEnter(3)
  }

  override draw() {
    this._ui.listCell.array = TplMan.getTplInfo(TplName.LI_LIAN)
  }
}
