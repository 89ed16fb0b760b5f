/*
 * Fits the common pack popup to a new server's offer: `rules` names the messages and tables that
 * `ZonePackMan` works with, and `show` spreads the packs it builds over three boxes. There is no
 * `buy` request among the rules, so nothing here is sold for ingots.
 */
import { RechargeMsg } from '../../protocol'
import { FuncId } from '../../protocol/FuncId'
import { TopBtnId } from '../mainCity/TopBtnId'
import { DotId } from '../redDot/DotId'
import type { ZonePack } from './ZonePackCell'
import { ZonePackMan, type ZoneRules } from './ZonePackMan'

/** Three packs that the whole server buys while it is new. */
export class ZoneLimitMan extends ZonePackMan<'ZoneLimit'> {
  constructor() {
    super('ZoneLimit', FuncId.ZONE_LIMIT)
  }

  protected override get rules(): ZoneRules {
    return {
      dots: [DotId.ZONE_LIMIT],
      button: TopBtnId.ZONELIMIT,
      popup: true,
      data: RechargeMsg.ZONE_LIMIT_MY_REC,
      all: RechargeMsg.ZONE_LIMIT_SRV_REC,
      claim: RechargeMsg.ZONE_LIMIT_PRIZE_REQ,
      goods: 'ZONE_LIMIT',
      prizes: 'ZONE_LIMIT_PRIZE',
    }
  }

  protected override show(packs: ZonePack[]) {
    const { box0, box1, box2 } = this._ui
    // Matched by position; with fewer packs the last boxes get undefined.
    for (const [i, box] of [box0, box1, box2].entries()) box.dataSource = packs[i]
  }
}
