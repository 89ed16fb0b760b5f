import type { OwnRune } from '../../frame/data/RuneBag'
import { BaseCell } from '../common/BaseCell'
import { GridFactory } from '../common/grid/GridFactory'

interface Choice {
  rune: OwnRune
  selected: boolean
}

/** A rune that can be merged, ticked when it is among the chosen. */
export class ForgeRuneSelectedCell extends BaseCell<Choice> {
  protected override fill({ rune, selected }: Choice): void {
    GridFactory.addItemGrid(rune, this.part('boxCtn')!).mouseEnabled = false
    this.set('imgSelect', { visible: selected })
  }
}
