import type { Row } from '../../protocol/tables'
import { BaseCell } from '../common/BaseCell'
import { GridFactory } from '../common/grid/GridFactory'
import { HeroTJStore } from './HeroTJStore'

/** A hero as the handbook shows it: as far as it can be raised. */
export interface HandbookEntry {
  type: number
  tid: number
  baseTpl: Row<'HERO'>
  level: number
  grade: number
}

/** A hero of the handbook, grey until the player has had it. */
export class HeroTJCell extends BaseCell<HandbookEntry> {
  protected override fill(entry: HandbookEntry): void {
    GridFactory.addItemGrid(entry, this.part('boxCtn')!).gray = !HeroTJStore.isGotProto(entry.baseTpl.protoId)
  }
}
