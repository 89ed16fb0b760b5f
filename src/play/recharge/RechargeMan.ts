/*
 * Tells the hub which managers supply its pages, in a fixed order, and pairs a page with its red
 * dot where it has one; the others stand alone.
 */
import { HubMan } from '../common/HubMan'
import { Managers } from '../Managers'
import { DotId } from '../redDot/DotId'

/** Gathers the pages on which players pay. */
export class RechargeMan extends HubMan<'Recharge'> {
  constructor() {
    super('Recharge')
  }

  protected override signs() {
    const { payMan, vipMan, dailyGiftMan, privilegeShopMan, svipMan } = Managers
    return [
      [payMan],
      [vipMan, DotId.VIP_ENTER],
      [dailyGiftMan, DotId.DAILY_GIFT_ENTER],
      [privilegeShopMan],
      [svipMan, DotId.SVIP_ENTER],
    ] as const
  }
}
