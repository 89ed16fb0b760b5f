/*
 * Gives an appraised piece its camp mark: it supplies the shared roll of `CampRollMan` with the
 * cost, the button, the request and the reply.
 */
import type { Hears } from '../../frame/BaseMan'
import { single } from '../../frame/single'
import { ForgeMsg } from '../../protocol'
import { CampRollMan } from './CampRollMan'

/** Marks an appraised piece for a camp. */
export class EquipMarkMan extends CampRollMan<'EquipMark'> {
  static readonly getIns = single(() => new EquipMarkMan('EquipMark'))
  protected override readonly kind = 2

  protected override get cost(): string {
    return this.equip.baseTpl.markCost
  }

  protected override hears(): Hears {
    // Spreads the base class's replies first, so that they stay heard beside this one.
    return { ...super.hears(), [ForgeMsg.EQUIP_MARK_REC]: body => this.finish(body) }
  }

  protected override taps() {
    return this.rolls('btnMark', ForgeMsg.EQUIP_MARK_REQ)
  }
}
