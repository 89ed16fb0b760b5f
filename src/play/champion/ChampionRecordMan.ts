/*
 * Lists the player's matches of the season out of ChampionStore, or shows the empty box when there
 * are none or his data has not come; it sends no request itself.
 */
import { PopupMan, type Taps } from '../../frame/PopupMan'
import { single } from '../../frame/single'
import { ChampionStore } from './ChampionStore'

/** The player's matches of the season. */
export class ChampionRecordMan extends PopupMan<'ChampionRecord'> {
  static readonly getIns = single(() => new ChampionRecordMan('ChampionRecord'))

  protected override taps(): Taps<'ChampionRecord'> {
    return {}
  }

  override draw() {
    const { records = [] } = ChampionStore.own ?? {}
    this._ui.recordList.array = records
    this._ui.noAnythingBox.visible = !records.length
  }
}
