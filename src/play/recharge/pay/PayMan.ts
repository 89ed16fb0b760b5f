import type { Hears, Taps } from '../../../frame/BaseMan'
import { TplMan } from '../../../frame/tpl/TplMan'
import { type Body, PayOrderMsg, RechargeMsg } from '../../../protocol'
import { FuncId } from '../../../protocol/FuncId'
import { TplName } from '../../../protocol/tables'
import { HubPageMan } from '../../common/HubPageMan'
import { Managers } from '../../Managers'
import { PlatformSdk } from '../../platform/PlatformSdk'
import { showVip } from '../showVip'

/** Everything that is paid for with real money goes through here; the page sells ingots. The server grants what was paid for. */
export class PayMan extends HubPageMan<'Pay'> {
  /** The tiers bought before: only the first purchase brings more. */
  private bought: number[] = []

  constructor() {
    super('Pay', FuncId.PAY)
  }

  /** Lets the player pay for one item of the payment system. An offer without an id sells nothing. */
  payOrderReq(payItemId: number): void {
    if (payItemId) this.sendAlone(PayOrderMsg.ORDER_REQ, { payItemId })
  }

  protected override hears(): Hears {
    return {
      [PayOrderMsg.ORDER_REC]: reply => this.pay(reply),
      [RechargeMsg.PAY_DATA_REC]: ({ bought }) => (this.bought = bought),
    }
  }

  protected override taps(): Taps<'Pay'> {
    return {}
  }

  override draw() {
    const tiers = TplMan.getTplInfo(TplName.PAY) ?? []
    showVip(this._ui)
    this._ui.listCell.array = tiers.map(tier => ({ ...tier, isFirst: !this.bought.includes(tier.id) })).sort((a, b) => a.id - b.id)
  }

  private pay({ order, note }: Body<'100000.2'>) {
    if (order) PlatformSdk.pay(order)
    else if (note) Managers.noticeMan.showNotice(note)
  }
}
