/*
 * Fills the popup's list with the championship's prize table on opening; nothing here depends on
 * the season or the player, so there is no drawing to repeat.
 */
import { PopupMan, type Taps } from '../../frame/PopupMan'
import { single } from '../../frame/single'
import { TplMan } from '../../frame/tpl/TplMan'
import { TplName } from '../../protocol/tables'

/** What places of the championship bring. */
export class ChampionRwdMan extends PopupMan<'ChampionRwd'> {
  static readonly getIns = single(() => new ChampionRwdMan('ChampionRwd'))

  protected override taps(): Taps<'ChampionRwd'> {
    return {}
  }

  protected override afterOpen() {
    this._ui.prizeList.array = TplMan.getTplInfo(TplName.CHAMPION_PRIZE)!
  }
}
