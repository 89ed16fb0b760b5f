/*
 * Shows one entry of the log as the markup that tellFind builds.
 */
import { QualityType } from '../../frame/def/QualityType'
import type { TreasureLog } from '../../protocol'
import { BaseCell } from '../common/BaseCell'
import { tellFind } from '../common/tellFind'

/** Somebody's prize. */
export class TreasureLogCell extends BaseCell<TreasureLog> {
  /**
   * Set as innerHTML, so names must arrive escaped.
   */
  protected override fill(log: TreasureLog): void {
    this.set('log', { innerHTML: tellFind(log, QualityType.toColor2) })
  }
}
