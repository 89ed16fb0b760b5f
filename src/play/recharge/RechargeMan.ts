import { TabContainerMan } from '../../frame/TabContainerMan'
import { Managers } from '../Managers'
import { DotId } from '../redDot/DotId'
import { RedDotMan } from '../redDot/RedDotMan'

/** Gathers the pages on which players pay. */
export class RechargeMan extends TabContainerMan<'Recharge'> {
  protected override taps = () => ({})

  constructor() {
    super('Recharge')
  }

  protected override get tabMain() {
    return this._ui.tabMain
  }

  protected override get ctnSub() {
    return this._ui.ctnSub
  }

  /** The daily gifts (2) and the privilege shop (3) are still to come. */
  protected override regSubMans() {
    this.regSubMan(Managers.payMan, 0)
    this.regSubMan(Managers.vipMan, 1)
    this.regSubMan(Managers.svipMan, 4)
  }

  protected override initUI() {
    const { dotVip, dotDailyGift, dotSvip } = this._ui
    this.setLayer(0)
    RedDotMan.regDot(DotId.VIP_ENTER, dotVip)
    RedDotMan.regDot(DotId.DAILY_GIFT_ENTER, dotDailyGift)
    RedDotMan.regDot(DotId.SVIP_ENTER, dotSvip)
  }
}
