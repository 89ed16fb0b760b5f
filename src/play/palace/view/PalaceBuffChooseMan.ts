import { clock } from '../../../engine'
import { single } from '../../../frame/single'
import { type PalaceCell, PalaceMsg } from '../../../protocol'
import { CellPopupMan } from './CellPopupMan'
import { talismanOf } from './talismans'
import type { PalaceBuffChooseCell } from './TalismanCell'

/** For which the chosen card shines. */
const FLARE_MS = 500,
  /** For which a tap can only mean the victory that has closed: nobody has read the cards. */
  UNREAD_MS = 700

/** One of three talismans of a beaten guard. Only a choice leads on. */
export class PalaceBuffChooseMan extends CellPopupMan<'PalaceBuffChoose'> {
  static readonly getIns = single(() => new PalaceBuffChooseMan('PalaceBuffChoose'))
  override cover = 2
  protected override readonly isLoot = true
  protected override taps = () => ({})
  /** The card has been chosen, and shines. */
  private isChosen = false
  private opened = 0

  protected override afterOpen() {
    this.isChosen = false
    this.opened = clock.now
  }

  protected override fill({ offers }: PalaceCell) {
    if (!this.isChosen)
      this._ui.list.array = (offers ?? []).flatMap(talismanOf).map(it => ({ ...it, choose: card => this.choose(it.row.id, card) }))
  }

  private choose(tid: number, card: PalaceBuffChooseCell) {
    if (this.isChosen || clock.now - this.opened < UNREAD_MS) return
    this.isChosen = true
    card.flare()
    clock.once(FLARE_MS, this, this.ask, [tid])
  }

  /** The answer closes the popup. Where none comes, another tap asks again. */
  private ask(tid: number) {
    const { x, offers } = this.cell ?? {}
    this.isChosen = false
    if (this.isOpen && offers) this.sendMsg(PalaceMsg.PALACE_GET_RWD_REQ, { x: x!, index: offers.indexOf(tid) })
  }
}
