/*
 * Fills its list with all payment tasks of the event page that was handed to `show`.
 */
import { single } from '../../../frame/single'
import { ThemedPopupMan } from './ThemedPopupMan'

/** All tasks for payments. */
export class ActivityRechargeTaskMan extends ThemedPopupMan<'ActivityRechargeTask'> {
  static readonly getIns = single(() => new ActivityRechargeTaskMan('ActivityRechargeTask'))

  override draw() {
    this._ui.listTask.array = this.event.recharges
  }
}
