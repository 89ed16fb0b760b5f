/*
 * Asks the server for a new name after checking it here. Opening notes the present name and shows
 * either the cost or the hint that it is free; the popup then waits for a profile whose name
 * differs from the noted one.
 */
import { GameCmd } from '../../frame/GameCmd'
import { type Hears, PopupMan, type Taps } from '../../frame/PopupMan'
import { single } from '../../frame/single'
import { StrUtil } from '../../frame/util/StrUtil'
import { WealthType } from '../../frame/util/WealthType'
import { PersonalMsg } from '../../protocol'
import { GridFactory } from '../common/grid/GridFactory'
import { Managers } from '../Managers'

/** Changes the player's name: free once, then for ingots. It closes when he has got it. */
export class PersonalRenameMan extends PopupMan<'PersonalRename'> {
  static readonly getIns = single(() => new PersonalRenameMan('PersonalRename'))

  /** The name that he has had so far. */
  private old = ''

  protected override hears(): Hears {
    // The profile changes for other reasons too, such as a new head, so the name itself is
    // compared.
    return { [GameCmd.PROFILE_CHANGE]: () => this.data.master.name !== this.old && this.closeUI() }
  }

  protected override taps(): Taps<'PersonalRename'> {
    return { btnSure: () => this.renameReq(this._ui.input.text), btnCancel: () => this.closeUI() }
  }

  protected override initUI() {
    GridFactory.addWealthGrid(WealthType.M1, this._ui.boxCost)
  }

  protected override afterOpen() {
    // A modifyNameTime of 0, or none at all, means that the first change is still to come.
    const { input, boxCost, labNum, labTip } = this._ui,
      isFree = !(this.data.master.profile.modifyNameTime > 0)
    this.old = this.data.master.name
    input.text = ''
    boxCost.visible = labNum.visible = !isFree
    labTip.visible = isFree
  }

  private renameReq(name: string) {
    const refusal = StrUtil.getNameRefusal(name)
    if (refusal) Managers.noticeMan.showNotice(refusal)
    else this.sendAlone(PersonalMsg.RENAME_REQ, { name })
  }
}
