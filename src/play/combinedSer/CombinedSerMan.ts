/*
 * Joins the events of merged servers under one hub, pairing each event's manager with the dot of
 * its entry.
 */
import { HubMan } from '../common/HubMan'
import { Managers } from '../Managers'
import { DotId } from '../redDot/DotId'

/** What goes on after servers were joined. */
export class CombinedSerMan extends HubMan<'CombinedSer'> {
  constructor() {
    super('CombinedSer')
  }

  protected override signs() {
    // The const assertion keeps each pair a tuple of manager and dot id.
    return [
      [Managers.comSerTarget, DotId.COMSER_TARGET_ENTER],
      [Managers.comSerRepay, DotId.COMSER_REPAY_ENTER],
      [Managers.comSerTask, DotId.COMSER_TASK_ENTER],
      [Managers.comSerShop, DotId.COMSER_SHOP_ENTER],
      [Managers.comSerSign, DotId.COMSER_SIGN_ENTER],
    ] as const
  }
}
