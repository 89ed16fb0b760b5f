import type { ScreenName } from '../../frame/BaseMan'
import { PopupMan, type Taps } from '../../frame/PopupMan'
import type { ItemObj } from '../../frame/util/ItemUtil'
import { Managers } from '../Managers'
import type { Choice } from './OptionalGiftCell'

/** The base of popups in which the player chooses so many different things out of a list. */
export abstract class ChoiceMan<S extends ScreenName> extends PopupMan<S> {
  protected choices: Choice[] = []
  /** How many he gets. */
  protected maxNum = 0

  protected offer(items: ItemObj[], maxNum: number, chosen: readonly number[] = []): void {
    const selectFun = (index: number, selected: boolean) => this.select(index, selected)
    this.maxNum = maxNum
    this.choices = items.map((item, index) => ({ index, item, select: chosen.includes(index), selectFun }))
    this.openUI()
  }

  /** All are chosen, and the player is sure. */
  protected abstract take(indexes: number[]): void

  protected override taps(): Taps<S> {
    return { btnSure: () => this.confirm() } as unknown as Taps<S>
  }

  protected get chosen(): number[] {
    return this.choices.filter(({ select }) => select).map(({ index }) => index)
  }

  private select(index: number, selected: boolean) {
    const isFull = selected && this.chosen.length >= this.maxNum
    // a single choice moves
    if (isFull && this.maxNum === 1) for (const choice of this.choices) choice.select = false
    if (isFull && this.maxNum > 1) return Managers.noticeMan.showNotice(`最多选择${this.maxNum}种奖励`)
    this.choices[index].select = selected
    this.draw()
  }

  private confirm() {
    const { chosen, maxNum } = this
    if (chosen.length !== maxNum) return Managers.noticeMan.showNotice(`可选择${maxNum}种奖励`)
    this.take(chosen)
    this.closeUI()
  }
}
