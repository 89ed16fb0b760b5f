/*
 * Feeds GuestPositionMan with the heroes for hire and the health that palaceMan keeps for them.
 */
import { HeroData } from '../../../frame/data/HeroData'
import { single } from '../../../frame/single'
import { Managers } from '../../Managers'
import { GuestPositionMan } from '../../trial/GuestPositionMan'

/** The line-up for the guards of the maze; the fight begins elsewhere. */
export class PalacePositionMan extends GuestPositionMan<'ExpeditionPosition'> {
  static readonly getIns = single(() => new PalacePositionMan('ExpeditionPosition'))

  protected override get guests() {
    return Managers.palaceMan.getCanHireHeros().map(hero => new HeroData(hero))
  }

  protected override get health() {
    return Managers.palaceMan.getHeroHPExtend()
  }

  protected override initUI() {
    // The label is set after the base class has run, so that this text is the one that stays.
    super.initUI()
    this._ui.btnBattle.label = '保存布阵'
  }
}
