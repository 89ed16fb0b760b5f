/*
 * Shows the contents of one pack and lets the player order it. The pack must be stored before the
 * screen opens, because filling and buying read it, while stock and refusal come from the manager
 * of the draw.
 */
import type { Taps } from '../../frame/PopupMan'
import { single } from '../../frame/single'
import { ItemUtil } from '../../frame/util/ItemUtil'
import type { Row } from '../../protocol/tables'
import { EventPopMan } from '../activity/EventPopMan'
import { Managers } from '../Managers'

/** What lies in a pack of the lucky draw. */
export class ActLuckyBagAwardMan extends EventPopMan<'ActLuckyBagAward'> {
  static readonly getIns = single(() => new ActLuckyBagAwardMan('ActLuckyBagAward'))
  private pack!: Row<'ACT_LUCKYBAG_PRIZE'>

  show(pack: Row<'ACT_LUCKYBAG_PRIZE'>): void {
    this.pack = pack
    this.openUI()
  }

  protected override get event() {
    return Managers.actLuckyBagMan
  }

  protected override fill() {
    const { listCell, srvLimitTip, btnSure } = this._ui
    listCell.array = ItemUtil.splitStr2Arr(this.pack.rwd)
    // Rounded down, since a rest smaller than a pack can't be sold: 50 tickets left at 20 a pack
    // give 2.
    srvLimitTip.text = `全服剩余购买次数：${Math.floor(this.event.left / this.pack.tickets)}`
    btnSure.gray = !!this.event.refusalOf(this.pack)
  }

  protected override taps(): Taps<'ActLuckyBagAward'> {
    return {
      btnCancel: () => this.closeUI(),
      // the server says why not
      btnSure: () => {
        Managers.payMan.payOrderReq(this.pack.payItemId)
        this.closeUI()
      },
    }
  }
}
