/*
 * Offers a gift once the amount paid reaches the price in the first row of COM_SER_REPAY. Reading
 * the record adds done, which then decides the button's label, what a tap does and whether a gift
 * is ready.
 */
import { ItemUtil } from '../../frame/util/ItemUtil'
import { CombinedSerMsg } from '../../protocol'
import { FuncId } from '../../protocol/FuncId'
import { event } from '../activity/event'
import { TopBtnId } from '../mainCity/TopBtnId'
import { Managers } from '../Managers'
import { rowsOf } from '../offer/rows'
import { DotId } from '../redDot/DotId'

/** A gift for those who pay on a day. */
export class ComSerRepayMan extends event('ComSerRepay', {
  funcId: FuncId.COMSER_REPAY,
  dots: [DotId.COMSER_REPAY_ENTER, DotId.COMSER_ENTER],
  button: TopBtnId.COMSER,
  data: CombinedSerMsg.REPAY_DATA_REC,
  // the gift's price is looked up once, since it decides what waits
  read: record => ({ ...record, done: record.paid >= rowsOf('COM_SER_REPAY')[0].rmb }),
}) {
  protected override taps = () => ({
    btnGet: () => {
      // Until enough is paid the same button leads to payment; once the gift is taken, draw
      // disables it.
      if (this.srvData!.done) this.sendMsg(CombinedSerMsg.REPAY_PRIZE_REQ)
      else Managers.payMan.openUI()
    },
  })

  override draw() {
    const { listRwd, btnGet } = this._ui,
      { done, got } = this.srvData!
    listRwd.array = ItemUtil.splitStr2Arr(rowsOf('COM_SER_REPAY')[0].rwd)
    // Asks for got first, because done stays true on a taken gift.
    btnGet.apply({ label: got ? '已领取' : done ? '领取' : '前往', disabled: got })
  }

  protected override get ready(): boolean {
    const { done, got } = this.srvData!
    return done && !got
  }
}
