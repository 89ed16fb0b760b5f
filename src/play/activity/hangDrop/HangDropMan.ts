/*
 * Shows how long tokens still drop, how many the player has and which dear goods they buy, and
 * leads to the shop. A run has two ends here: that of the drops, from the row of the event, and
 * the later one of the shop, from the record. The record comes whole or as a change to one item,
 * and both go through `receive`, which works out the lowest price for the red dot anew.
 */
import { TimeUtil } from '../../../frame/util/TimeUtil'
import { ItemUtil } from '../../../frame/util/ItemUtil'
import type { Hears } from '../../../frame/BaseMan'
import { type Body, HangDropMsg, ItemType } from '../../../protocol'
import { FuncId } from '../../../protocol/FuncId'
import { DotId } from '../../redDot/DotId'
import { endOf, putIn, type Run, run } from '../run'
import { TokenMan } from './TokenMan'
import { HangDropShopMan } from './TokenShopMan'

/** Idle fights drop scales. Their shop is open for some days more. */
export class HangDropMan extends TokenMan<'ActHangDrop', Run<Body<'1001.1'>, 'ACT_HANG_DROP'>> {
  protected override readonly trade = { table: 'ACT_HANG_DROP_SHOP', buy: HangDropMsg.BUY_REQ, dot: DotId.ACT_HANG_DROP_BUY } as const
  protected override readonly shop = HangDropShopMan
  protected override readonly tokenId = 100214

  constructor() {
    super('ActHangDrop', FuncId.ACT_HANG_DROP)
  }

  /**
   * Counted in the bag at each call, because the record does not bring the number.
   */
  override get owned(): number {
    return ItemUtil.getNumByType(ItemType.PROP, this.tokenId)
  }

  protected override get rules() {
    return {
      dots: [DotId.ACT_HANG_DROP_TAB, DotId.ACT_HANG_DROP_BUY, DotId.ACT_LIMIT_TIME],
      sign: 'icon/activity1059.png',
      data: HangDropMsg.DATA_REC,
      read: run('ACT_HANG_DROP'),
    } as const
  }

  protected override hears(): Hears {
    return {
      ...super.hears(),
      // Changes one item and keeps the rest of the record. Before the first full record there is
      // nothing to change, so the message is dropped.
      [HangDropMsg.UPDATE_NUM_REC]: ({ item }) => this.srvData && this.receive({ ...this.srvData, items: putIn(this.srvData.items, item) }),
    }
  }

  /** While scales drop until that ends, then until the shop closes. */
  protected override get until(): number | undefined {
    const dropEnd = this.srvData && endOf(this.srvData.tpl)
    return dropEnd && dropEnd > TimeUtil.getTimeStamp() ? dropEnd : super.until
  }

  override draw() {
    super.draw()
    this._ui.labEnd.text = this.until === this.srvData!.end ? '商店关闭：' : '结束时间：'
  }

  protected override get examples(): string {
    return this.dearGoods
  }
}
