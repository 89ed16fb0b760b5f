import { PopupMan, type ScreenName } from '../../../frame/PopupMan'
import type { PalaceCell } from '../../../protocol'
import { Managers } from '../../Managers'

/** The base of popups that act on a cell of the maze. Each shows it as it is now, and closes when it can't be taken any more. */
export abstract class CellPopupMan<S extends ScreenName> extends PopupMan<S> {
  /** Whether it is for a cell whose guard is beaten. */
  protected readonly isLoot: boolean = false
  private x = 0

  show({ x }: PalaceCell): void {
    this.x = x
    this.openUI()
  }

  override draw() {
    const { cell } = this
    if (cell?.state === 1 && !!cell.offers === this.isLoot) this.fill(cell)
    else this.closeUI()
  }

  protected abstract fill(cell: PalaceCell): void

  protected get cell(): PalaceCell | undefined {
    return Managers.palaceMan.run?.cells[this.x]
  }

  /** Sends what the player has decided. */
  protected act(y = -1): void {
    Managers.palaceMan.callAction(this.uiClass!, this.x, y)
  }
}
