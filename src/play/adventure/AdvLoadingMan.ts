/*
 * Covers the screen with the first hero of the adventure's team until a battle round changes, or
 * for three seconds at most if none does.
 */
import { clock } from '../../engine'
import { BaseMan, type Hears } from '../../frame/BaseMan'
import { GameCmd } from '../../frame/GameCmd'
import { single } from '../../frame/single'
import { UIRole } from '../common/UIRole'
import { PositionStore } from '../position/PositionStore'

const MOST_MS = 3000

/** Covers the first opening of the adventure until its idle fight begins. */
export class AdvLoadingMan extends BaseMan<'AdvLoading'> {
  static readonly getIns = single(() => new AdvLoadingMan('AdvLoading'))
  protected override taps = () => ({})

  protected override hears(): Hears {
    return { [GameCmd.BATTLE_ROUND_CHANGE]: () => this.closeUI() }
  }

  protected override initUI() {
    this.setLayer(2, 2)
  }

  /**
   * Without a hero in the team the box just stays empty.
   */
  protected override afterOpen() {
    const [hero] = PositionStore.getAdvHeroDataArr()
    if (hero) UIRole.addUIRole(hero.skin || hero.baseTpl.model, this._ui.boxModel, hero.baseTpl.star)
    clock.once(MOST_MS, this, this.closeUI)
  }

  /**
   * Drops a timer still running, which would otherwise close the next opening too early.
   */
  protected override afterClose() {
    clock.clearAll(this)
  }
}
