import { PopupMan, type Taps } from '../../frame/PopupMan'
import { single } from '../../frame/single'
import type { Equip } from '../../frame/util/EquipParser'

/** Chooses a material for a refined piece. */
export class JLDZMaterialMan extends PopupMan<'JLDZMaterial'> {
  static readonly getIns = single(() => new JLDZMaterialMan('JLDZMaterial'))
  private pieces: Equip[] = []
  private chosen?: string
  private take!: (idHex?: string) => void

  /** `take` gets the stack that the player takes one from, if any. */
  show(pieces: Equip[], chosen: string | undefined, take: (idHex?: string) => void): void {
    Object.assign(this, { pieces, chosen, take })
    this.openUI()
  }

  /** Some may have been used up meanwhile. */
  override draw() {
    this.pieces = this.pieces.filter(({ _idHex }) => this.data.bag.equip.getItem(_idHex))
    this._ui.listCell.array = this.pieces.map(piece => ({ piece, selected: piece._idHex === this.chosen }))
    this._ui.listCell.visible = this.pieces.length > 0
    this._ui.boxNone.visible = !this.pieces.length
  }

  protected override initUI() {
    this._ui.listCell.clickHandler = ({ piece, selected }) => {
      this.chosen = selected ? undefined : piece._idHex
      this.draw()
    }
  }

  protected override taps(): Taps<'JLDZMaterial'> {
    return {
      btnSelect: () => {
        this.take(this.chosen)
        this.closeUI()
      },
    }
  }
}
