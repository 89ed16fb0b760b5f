/*
 * Turns the victories of others in a stage into rows for RecordCell, or shows the empty box when
 * there are none.
 */
import type { List, Sprite } from '../../engine'
import type { StageClear } from '../../protocol'
import type { FuncId } from '../../protocol/FuncId'
import type { FightRecord } from './RecordCell'

/** Fills a popup made with `records` with others' victories in a stage. */
export function showClears(
  ui: { towerList: List<FightRecord>; noAnythingBox: Sprite },
  clears: StageClear[],
  caption: string,
  funcId?: FuncId,
): void {
  ui.noAnythingBox.visible = !clears.length
  // Only an entry without a nonzero `index` gets the 'low' mark.
  ui.towerList.array = clears.map(({ owner, power, replayIdHex, index }) => ({
    owner,
    caption,
    value: power,
    best: index ? undefined : 'low',
    replayIdHex,
    funcId,
  }))
}
