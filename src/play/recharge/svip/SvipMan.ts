/*
 * Sells a one-time privilege and then hands out its prize, both through the same button. The
 * server's message replaces the pair of flags whole; `draw` reads them for the button and `tell`
 * for the red dots. A tap sends a request and leaves the flags alone, so the screen changes when
 * the server answers.
 */
import type { Hears, Taps } from '../../../frame/BaseMan'
import { TplMan } from '../../../frame/tpl/TplMan'
import { ItemUtil } from '../../../frame/util/ItemUtil'
import { RechargeMsg } from '../../../protocol'
import { FuncId } from '../../../protocol/FuncId'
import { TplName } from '../../../protocol/tables'
import { HubPageMan } from '../../common/HubPageMan'
import { Managers } from '../../Managers'
import { DotId } from '../../redDot/DotId'
import { RedDotMan } from '../../redDot/RedDotMan'

/** The super privilege: bought once, then its prize is taken. */
export class SvipMan extends HubPageMan<'Svip'> {
  private svip = { bought: false, got: false }

  constructor() {
    super('Svip', FuncId.SUPER_PRIVILEGE)
  }

  protected override hears(): Hears {
    return { [RechargeMsg.SVIP_DATA_REC]: svip => (this.svip = svip) }
  }

  protected override taps(): Taps<'Svip'> {
    return {
      btnBuy: () => {
        if (this.svip.bought) this.sendMsg(RechargeMsg.SVIP_PRIZE_REQ)
        else Managers.payMan.payOrderReq(this.row.payItemId)
      },
    }
  }

  override draw() {
    const { bought, got } = this.svip
    this._ui.prizeList.array = ItemUtil.splitStr2Arr(this.row.rwd)
    // `got` is tested first because a prize that was taken was also bought, and would otherwise
    // still read as claimable.
    this._ui.btnBuy.apply({ label: got ? '已领取' : bought ? '领取' : '立即购买', disabled: got })
  }

  protected override tell() {
    const { bought, got } = this.svip
    // The dots burn between purchase and claim: bought without got.
    for (const dot of [DotId.SVIP_ENTER, DotId.RECHARGE_ENTER, DotId.CITY_ENTER]) RedDotMan.setDot(dot, this, bought && !got)
  }

  private get row() {
    return TplMan.getTplInfo(TplName.SVIP)![0]
  }
}
