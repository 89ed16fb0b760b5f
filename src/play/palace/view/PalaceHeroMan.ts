import { PopupMan } from '../../../frame/PopupMan'
import { single } from '../../../frame/single'
import { Managers } from '../../Managers'

/** All who take part in the run, with what is left of their health. */
export class PalaceHeroMan extends PopupMan<'PalaceHero'> {
  static readonly getIns = single(() => new PalaceHeroMan('PalaceHero'))
  protected override taps = () => ({})

  override draw() {
    this._ui.listHero.array = Managers.palaceMan.heroes('stone')
  }
}
