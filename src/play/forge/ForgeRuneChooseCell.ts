/*
 * Draws a rune with its radio button and flips the choice on a tap. The Choice object belongs to
 * ForgeRuneChoseMan and is changed in place, so the popup counts and confirms what the cells have
 * set without being handed anything back.
 */
import type { Radio } from '../../engine'
import type { OwnRune } from '../../frame/data/RuneBag'
import { BaseCell } from '../common/BaseCell'
import { GridFactory } from '../common/grid/GridFactory'
import { ForgeRuneChoseMan } from './ForgeRuneChoseMan'

export interface Choice {
  runeData: OwnRune
  selected: boolean
}

/** A rune to pick for a synthesis. */
export class ForgeRuneChooseCell extends BaseCell<Choice> {
  override built(): void {
    this.part('chooseRadio')!.mouseEnabled = false
    this.on('click', this, this.toggle)
  }

  protected override fill({ runeData, selected }: Choice): void {
    GridFactory.addItemGrid(runeData, this.part('runeGrid')!).mouseEnabled = false
    this.part<Radio>('chooseRadio')!.selected = selected
  }

  private toggle() {
    const choice = this.dataSource,
      man = ForgeRuneChoseMan.getIns()
    // Only adding is checked, against kind and number; taking a rune out must work even when the
    // limit is reached. checkSelect() has already told the player why when it returns false.
    if (!choice.selected && !man.checkSelect(choice.runeData)) return
    choice.selected = !choice.selected
    this.fill(choice)
    man.refrshChooseNum()
  }
}
