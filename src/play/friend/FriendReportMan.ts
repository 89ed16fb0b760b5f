import { BaseMan, type Taps } from '../../frame/BaseMan'
import { single } from '../../frame/single'
import type { PlayerSummary } from '../../protocol'
import { ExplainTipsMan } from '../common/ExplainTipsMan'
import { Managers } from '../Managers'

/** Its rules. */
const TIP = 904

/** Says what is wrong with somebody. */
export class FriendReportMan extends BaseMan<'FriendReport'> {
  static readonly getIns = single(() => new FriendReportMan('FriendReport'))
  private idHex = ''

  showDetail({ _idHex, profile }: PlayerSummary): void {
    this.idHex = _idHex
    this.openUI()
    this._ui.palyerNameLab.text = profile.name
    this._ui.resonRadioGroup.selectedIndex = 0
    this._ui.inputText.text = ''
  }

  protected override taps(): Taps<'FriendReport'> {
    return {
      btnTip: () => ExplainTipsMan.showById(TIP),
      btnSend: () => {
        Managers.friendMan.reportPlayer(this.idHex, this._ui.resonRadioGroup.selectedIndex, `${this._ui.inputText.text}`)
        this.closeUI()
      },
    }
  }

  protected override initUI() {
    this.setLayer(1, 1, 1, 1)
  }
}
