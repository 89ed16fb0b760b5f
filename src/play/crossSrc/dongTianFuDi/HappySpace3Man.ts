import type { Taps } from '../../../frame/PopupMan'
import { single } from '../../../frame/single'
import { DomainPopMan } from './DomainPopMan'
import { showGuard } from './guard'

/** A stronghold without an owner, and its guard. */
export class HappySpace3Man extends DomainPopMan<'HappySpace3'> {
  static readonly getIns = single(() => new HappySpace3Man('HappySpace3'))

  protected override taps(): Taps<'HappySpace3'> {
    // strongholds can't be fought for yet
    return { btnFight: () => {} }
  }

  override draw() {
    showGuard(this._ui)
  }
}
