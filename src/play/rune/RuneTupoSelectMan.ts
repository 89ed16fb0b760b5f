import { PopupMan, type Taps } from '../../frame/PopupMan'
import type { OwnRune } from '../../frame/data/RuneBag'
import { single } from '../../frame/single'
import { Managers } from '../Managers'
import { RuneUtil } from './RuneUtil'

/** A rune that another one could break through with. */
export interface Partner {
  rune: OwnRune
  selected: boolean
}

/** Chooses a rune that another one breaks through with, and that is used up: the poorest come first. */
export class RuneTupoSelectMan extends PopupMan<'RuneTupoSelect'> {
  static readonly getIns = single(() => new RuneTupoSelectMan('RuneTupoSelect'))
  /** Those that have a place already. */
  private taken: string[] = []
  private chosen = ''
  private answer!: (idHex: string) => void

  show(taken: string[], chosen: string, answer: (idHex: string) => void): void {
    Object.assign(this, { taken, chosen, answer })
    this.openUI()
  }

  override draw() {
    const { listCell, noAnythingBox } = this._ui
    listCell.array = this.data.bag.rune.list
      .filter(({ tid, _idHex }) => tid === RuneUtil.LAST_PLAIN_RUNE && !this.taken.includes(_idHex))
      .sort(RuneUtil.poorestFirst)
      .map((rune): Partner => ({ rune, selected: rune._idHex === this.chosen }))
    noAnythingBox.visible = !listCell.array.length
  }

  protected override initUI() {
    this._ui.listCell.clickHandler = ({ rune, selected }) => {
      this.chosen = selected ? '' : rune._idHex
      this.draw()
    }
  }

  protected override taps(): Taps<'RuneTupoSelect'> {
    return { btnSelect: () => this.select() }
  }

  private select() {
    const { chosen, answer } = this
    if (!this._ui.listCell.array!.some(({ selected }) => selected)) return Managers.noticeMan.showNotice('请选择玺印')
    this.closeUI()
    answer(chosen)
  }
}
