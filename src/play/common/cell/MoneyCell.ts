import type { Label } from '../../../engine'
import { ColorDef } from '../../../frame/def/ColorDef'
import { ItemUtil } from '../../../frame/util/ItemUtil'
import { StrUtil } from '../../../frame/util/StrUtil'
import { BaseCell } from '../BaseCell'
import { GridFactory } from '../grid/GridFactory'
import type { Money } from './MoneyCellData'

/**
 * An amount of something with its picture. A cost is held against what the player owns: "3/10", red while that is short.
 * With a label "hasValue" only the owned part turns red. Parts in a "midBox" are lined up, so that all of them together can be centred.
 */
export class MoneyCell extends BaseCell<Money> {
  /** The layout's own colour of the amount. */
  private color?: string
  /** While it moves its parts, and until it has them all. */
  private isMoving = true

  override built(): void {
    this.lineUp()
  }

  /** A text grows when its font arrives. */
  protected override contentChanged(): void {
    super.contentChanged()
    if (!this.isMoving) this.lineUp()
  }

  protected override fill(money: Money): void {
    if (!money.item) return
    const boxType = this.part('moneyType')
    if (boxType) GridFactory.addWealthGridByInfo(money.item, boxType)
    this.showAmount(money)
    this.lineUp()
  }

  private showAmount({ item: { type = 0, tid, num = 0 }, isCost }: Money) {
    const value = this.part<Label>('moneyValue')!,
      hasValue = this.part<Label>('hasValue'),
      owned = isCost ? ItemUtil.getNumByType(type, tid) : num,
      before = isCost ? StrUtil.num2Str(owned) : '',
      after = (isCost ? '/' : '') + StrUtil.num2Str(num)
    this.color ??= value.color
    const color = owned < num ? ColorDef.getRed(this.color) : this.color
    value.apply(hasValue ? { text: after } : { text: before + after, color })
    hasValue?.apply({ text: before, color })
  }

  /** Lets each part begin where the one before ends. */
  private lineUp() {
    const row = this.part('midBox')?.children ?? ['hasValue', 'moneyValue'].map(name => this.part(name))
    if (!row[0]) return
    let { x } = row[0]
    this.isMoving = true
    for (const part of row) {
      part!.x = x
      x += part!.width
    }
    this.isMoving = false
  }
}
