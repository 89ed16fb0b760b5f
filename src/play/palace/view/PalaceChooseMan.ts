import type { Taps } from '../../../frame/PopupMan'
import { single } from '../../../frame/single'
import { CellPopupMan } from './CellPopupMan'

/** Asks for the difficulty of the run. Only a choice leads on. */
export class PalaceChooseMan extends CellPopupMan<'PalaceChoose'> {
  static readonly getIns = single(() => new PalaceChooseMan('PalaceChoose'))
  override cover = 2

  protected override taps(): Taps<'PalaceChoose'> {
    return { easeBtn: () => this.choose(1), hardBtn: () => this.choose(2) }
  }

  protected override fill() {}

  private choose(difficulty: 1 | 2) {
    this.act(difficulty)
    this.closeUI()
  }
}
