/*
 * Lists the rewards for numbers of cleared floors and lets the player claim them. The rows are
 * built anew from the table and TowerData at each draw, so a claim shows only once TowerData knows
 * of it.
 */
import { PopupMan, type Taps } from '../../frame/PopupMan'
import { single } from '../../frame/single'
import { TowerMsg } from '../../protocol'
import type { Quest } from '../common/QuestCell'
import { clearRewards } from './clearRewards'
import { TowerData } from './TowerData'

/** What numbers of cleared floors of the tower bring. */
export class TowerTGRwdMan extends PopupMan<'TowerTGRwd'> {
  static readonly getIns = single(() => new TowerTGRwdMan('TowerTGRwd'))

  protected override taps(): Taps<'TowerTGRwd'> {
    return {}
  }

  override draw() {
    this._ui.listCell.array = this.rewards()
  }

  /** On the first one that was not taken. */
  protected override afterOpen() {
    this.draw()
    this._ui.listCell.scrollTo(this.rewards().findIndex(({ state }) => state < 2))
  }

  private rewards(): Quest[] {
    const passed = TowerData.getPassLevel()
    return clearRewards().map(({ id, rwd }) => {
      // Taken is tested first, since a taken reward also lies within the cleared floors. With 12
      // cleared, an untaken reward for 10 gives 1 and one for 15 gives 0.
      const state = TowerData.tgRwdGot(id) ? 2 : id <= passed ? 1 : 0
      return {
        desc: `通关${id}关`,
        now: passed,
        of: id,
        rewards: rwd,
        state,
        press: () => (state ? this.sendMsg(TowerMsg.GET_TG_RWD_REQ, { id }) : this.closeUI()),
      }
    })
  }
}
