/*
 * Sets up the weekly pack screen for one event. `rules` tells the base which messages, tables, red
 * dot and button to use, and `show` puts the packs it is given into this screen's own list.
 */
import { ActZoneLimitMsg } from '../../protocol'
import { FuncId } from '../../protocol/FuncId'
import { run } from '../activity/run'
import { TopBtnId } from '../mainCity/TopBtnId'
import { DotId } from '../redDot/DotId'
import type { ZonePack } from '../zoneLimit/ZonePackCell'
import { ZonePackMan, type ZoneRules } from '../zoneLimit/ZonePackMan'

/** Packs that the whole server buys in some weeks. */
export class ActZoneLimitMan extends ZonePackMan<'ActZoneLimit'> {
  constructor() {
    super('ActZoneLimit', FuncId.CYCLY_ZONE_LIMIT)
  }

  /**
   * A getter sits on the prototype, so it can answer even while the base constructor runs, when a
   * field of this class would still be undefined.
   */
  protected override get rules(): ZoneRules {
    return {
      dots: [DotId.ACT_ZONE_LIMIT],
      button: TopBtnId.ACTZONELIMIT,
      popup: true,
      data: ActZoneLimitMsg.MYDATA_REC,
      read: run('ACT_ZONELIMIT_BASE'),
      all: ActZoneLimitMsg.SRVDATA_REC,
      claim: ActZoneLimitMsg.PRIZE_REQ,
      buy: ActZoneLimitMsg.PRIZE_M1_REQ,
      goods: 'ACT_ZONELIMIT_GOODS',
      prizes: 'ACT_ZONELIMIT_PRIZE',
    }
  }

  protected override show(packs: ZonePack[]) {
    this._ui.giftList.array = packs
  }
}
