import type { Label } from '../../../engine'
import { ColorDef } from '../../../frame/def/ColorDef'
import { ItemUtil } from '../../../frame/util/ItemUtil'
import { StrUtil } from '../../../frame/util/StrUtil'
import type { Item } from '../../../frame/util/TplQuery'
import { PropGetInfoMan } from '../../prop/PropGetInfoMan'
import { ItemCell } from '../grid/GridCell'

/** Px on either side of the amounts on their ground. */
const MARGIN = 5

/** A cost against what the player owns; while that is short, a button leads to where there is more. */
export class CostCell extends ItemCell<string | Item> {
  private item!: Item
  /** The layout's own colour of the amounts. */
  private color?: string

  override built(): void {
    this.part('btnAdd')?.on('click', this, this.showWays)
  }

  protected override fill(cost: string | Item): void {
    const item = typeof cost === 'string' ? ItemUtil.parseItemStr(cost) : cost
    if (!item) return
    this.item = item
    this.showItem(item, 0)
    const { type = 0, tid, num = 0 } = item,
      owned = ItemUtil.getNumByType(type, tid)
    this.showAmounts(`${StrUtil.num2Str(owned)}/${StrUtil.num2Str(num)}`, owned >= num)
    this.set('btnAdd', { visible: owned < num })
  }

  private showAmounts(text: string, enough: boolean) {
    const ground = this.part('imgCostBg'),
      label = this.part<Label>('labCost')!
    this.color ??= label.color
    label.apply({ text, color: enough ? this.color : ColorDef.getRed(this.color) })
    if (!ground) return
    label.x = MARGIN
    ground.width = label.textWidth + MARGIN * 2
  }

  private showWays() {
    PropGetInfoMan.getIns().showGetInfoDetail(this.item.tid, this.item.type!)
  }
}
