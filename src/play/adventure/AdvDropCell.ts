/*
 * Draws one row of drops: its line of text, and its items, handed to the list nested in the cell.
 */
import type { List } from '../../engine'
import type { Item } from '../../frame/util/TplQuery'
import { BaseCell } from '../common/BaseCell'

export interface StageDrops {
  desc: string
  drops: Item[]
}

export class AdvDropCell extends BaseCell<StageDrops> {
  protected override fill({ desc, drops }: StageDrops): void {
    this.set('labDesc', { text: desc })
    this.part<List>('listRwd')!.array = drops
  }
}
