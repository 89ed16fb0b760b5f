/*
 * Fills its list with the rewards of the event page that was handed to `show`.
 */
import { single } from '../../../frame/single'
import { ThemedPopupMan } from './ThemedPopupMan'

/** The rewards for what is gathered. */
export class ActivityAwardMan extends ThemedPopupMan<'ActivityAward'> {
  static readonly getIns = single(() => new ActivityAwardMan('ActivityAward'))

  override draw() {
    this._ui.listCell.array = this.event.rewards
  }
}
