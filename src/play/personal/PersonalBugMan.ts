import { PopupMan, type Taps } from '../../frame/PopupMan'
import { single } from '../../frame/single'

/** Asks for suggestions and faults. Nobody hears them yet, and nothing leads here. */
export class PersonalBugMan extends PopupMan<'PersonalBug'> {
  static readonly getIns = single(() => new PersonalBugMan('PersonalBug'))

  protected override taps(): Taps<'PersonalBug'> {
    return { btnSure: () => this.closeUI() }
  }
}
