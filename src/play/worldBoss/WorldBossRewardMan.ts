/*
 * Lists each level with its prize group in a window of its own; the cells look up the prizes
 * themselves.
 */
import { PopupMan } from '../../frame/PopupMan'
import { single } from '../../frame/single'
import { WorldBossStore } from './WorldBossStore'

/** What each level pays. */
export class WorldBossRewardMan extends PopupMan<'WorldBossReward'> {
  static readonly getIns = single(() => new WorldBossRewardMan('WorldBossReward'))
  protected override taps = () => ({})

  protected override afterOpen() {
    // The rows come from tables alone, so they are set on opening.
    this._ui.listPrize.array = WorldBossStore.levels.map(({ id, prizeGroup }) => ({ level: id, prizeGroup }))
  }
}
