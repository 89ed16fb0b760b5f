/*
 * Adds a free gift and a button for buying several packs at once to the common pack page. The
 * server's data arrives in `receive`, which derives `ready` from it, and `draw` reads the same
 * `srvData`. Taps only send requests or orders; the page changes when new data comes.
 */
import type { Body } from '../../../protocol'
import { RechargeMsg } from '../../../protocol'
import { AllBuyType } from '../../../protocol/AllBuyType'
import { FuncId } from '../../../protocol/FuncId'
import { Managers } from '../../Managers'
import { PackPageMan } from '../../offer/PackPageMan'
import { rowsOf } from '../../offer/rows'
import { DotId } from '../../redDot/DotId'
import { RedDotMan } from '../../redDot/RedDotMan'

/** Small packs for money, which are there again every day, and a gift that costs nothing. */
export class DailyGiftMan extends PackPageMan.of('DailyGift', {
  funcId: FuncId.DAILY_GIFT,
  dots: [DotId.DAILY_GIFT_ENTER, DotId.RECHARGE_ENTER],
  table: 'DAILY_GIFT',
  // The two reward columns are joined with `#` into one list, the doubled reward first.
  row: row => ({ ...row, rwd: `${row.rateRwd}#${row.otherRwd}`, m1Price: 0 }),
  data: RechargeMsg.DAILY_GIFT_DATA_REC,
}) {
  /**
   * `declare` narrows the type without creating a field, which could otherwise overwrite what the
   * base class has set.
   */
  declare srvData?: Body<'24.10'>

  override draw() {
    const { listCell, boxAll, btnGetRwd } = this._ui,
      { items, got } = this.srvData!,
      together = rowsOf('DAILY_GIFT').filter(({ allBuyType }) => allBuyType === AllBuyType.TOGETHER)
    super.draw()
    btnGetRwd.gray = got
    // One purchase among these packs, or one of them missing from `items`, is enough to hide the
    // box.
    boxAll.visible = together.every(({ id }) => items.some(({ tid, purchaseNum }) => tid === id && !purchaseNum))
    // The list makes room for the box: at a height of 80 it ends 84 above the bottom, without the
    // box 2.
    listCell.bottom = boxAll.visible ? boxAll.height + 4 : 2
  }

  protected override receive(srvData: Body<'24.10'>) {
    super.receive(srvData)
    this.ready = !srvData.got
  }

  protected override initUI() {
    super.initUI()
    RedDotMan.regDot(DotId.DAILY_GIFT_ENTER, this._ui.dotRwd)
  }

  protected override taps() {
    return {
      ...super.taps(),
      btnGetRwd: () => this.sendMsg(RechargeMsg.DAILY_GIFT_GET_RWD_REQ),
      // The joint purchase is a table row of its own with its own `payItemId`. The table must
      // contain it, or the tap throws.
      btnBuy: () => Managers.payMan.payOrderReq(rowsOf('DAILY_GIFT').find(({ allBuyType }) => allBuyType === AllBuyType.ALL)!.payItemId),
    }
  }
}
