import type { Label, Sprite } from '../../../engine'
import { ItemUtil } from '../../../frame/util/ItemUtil'
import { GridFactory } from '../../common/grid/GridFactory'

/** Fills boxes with what a minute earns, one thing each; those left over hide. */
export function showIncome(boxes: readonly Sprite[], sources: string): void {
  const items = ItemUtil.splitStr2Arr(sources)
  for (const [i, box] of boxes.entries()) {
    const item = items[i]
    box.visible = !!item
    if (!item) continue
    GridFactory.addWealthGridByInfo(item, box.getChildByName('moneyType')!)
    box.getChildByName<Label>('moneyValue')!.text = `${Math.round(item.num ?? 0)}/分`
  }
}
