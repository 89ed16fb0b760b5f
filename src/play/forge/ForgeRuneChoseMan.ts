import { PopupMan, type Taps } from '../../frame/PopupMan'
import type { OwnRune } from '../../frame/data/RuneBag'
import { single } from '../../frame/single'
import { TplMan } from '../../frame/tpl/TplMan'
import { GlobalId } from '../../protocol/GlobalId'
import { Managers } from '../Managers'
import type { Choice } from './ForgeRuneChooseCell'

/** Picks several runes of one kind for a synthesis. */
export class ForgeRuneChoseMan extends PopupMan<'ForgeRuneChose'> {
  static readonly getIns = single(() => new ForgeRuneChoseMan('ForgeRuneChose'))
  private choices: Choice[] = []

  /** `list`: the runes that are chosen already, by their ids. */
  openList(list: readonly string[] = []): void {
    this.choices = Managers.forgeMan.mergeable.map(runeData => ({ runeData, selected: list.includes(runeData._idHex) }))
    this.openUI()
  }

  /** Some may have been used up meanwhile. */
  override draw() {
    this.choices = this.choices.filter(({ runeData }) => this.data.bag.rune.getItem(runeData._idHex))
    this._ui.propList.array = this.choices
    this._ui.noAnythingBox.visible = !this.choices.length
    this.refrshChooseNum()
  }

  /** Whether a rune may be chosen too; if not, the player hears why. */
  checkSelect(rune: OwnRune): boolean {
    return Managers.forgeMan.fits(rune, this.selected)
  }

  refrshChooseNum(): void {
    this._ui.chooseNumLab.text = `(已选择:${this.selected.length}/${TplMan.getGlobalValue(GlobalId.FORGE_RUNES)})`
  }

  protected override taps(): Taps<'ForgeRuneChose'> {
    return {
      btnSure: () => {
        Managers.forgeMan.setShowList(this.selected.map(({ _idHex }) => _idHex))
        this.closeUI()
      },
    }
  }

  private get selected(): OwnRune[] {
    return this.choices.flatMap(({ runeData, selected }) => (selected ? runeData : []))
  }
}
