import { clock } from '../../../engine'
import { single } from '../../../frame/single'
import { type PalaceCell, PalaceMsg } from '../../../protocol'
import { CellPopupMan } from './CellPopupMan'
import { talismanOf } from './talismans'
import type { PalaceBuffChooseCell } from './TalismanCell'

/** For which the chosen card shines. */
const FLARE_MS = 500

/** One of three talismans of a beaten guard. Only a choice leads on. */
export class PalaceBuffChooseMan extends CellPopupMan<'PalaceBuffChoose'> {
  static readonly getIns = single(() => new PalaceBuffChooseMan('PalaceBuffChoose'))
  override cover = 2
  protected override readonly isLoot = true
  protected override taps = () => ({})
  /** The card has been chosen, and shines. */
  private isChosen = false

  protected override initUI() {
    this._ui.list.clickHandler = ({ row }, index) => this.choose(row.id, index)
  }

  protected override afterOpen() {
    this.isChosen = false
  }

  protected override fill({ offers }: PalaceCell) {
    if (!this.isChosen) this._ui.list.array = offers?.flatMap(talismanOf) ?? []
  }

  private choose(tid: number, index: number) {
    if (this.isChosen) return
    this.isChosen = true
    this._ui.list.getCell<PalaceBuffChooseCell>(index)!.flare()
    clock.once(FLARE_MS, this, this.ask, [tid])
  }

  /** The answer closes the popup. Where none comes, another tap asks again. */
  private ask(tid: number) {
    const { x, offers } = this.cell ?? {}
    this.isChosen = false
    if (this.isOpen && offers) this.sendMsg(PalaceMsg.PALACE_GET_RWD_REQ, { x: x!, index: offers.indexOf(tid) })
  }
}
