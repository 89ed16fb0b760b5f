import type { List } from '../../engine'
import type { FairyFrag } from '../../frame/data/Bag'
import { GameData } from '../../frame/GameData'
import { ItemUtil } from '../../frame/util/ItemUtil'
import { ItemType } from '../../protocol'
import type { Row } from '../../protocol/tables'
import { ItemCell } from '../common/grid/GridCell'
import { ItemTips } from '../Managers'

/** A fairy, by the first and the last of its rows. */
export interface FairyKind {
  id: number
  tpl: Row<'FAIRY'>
  maxTpl: Row<'FAIRY'>
}

/** A fairy as far as it can be raised, and the fragments that it is made of, with what the player has of them. */
export class BagFairyFargCell extends ItemCell<FairyKind> {
  override built(): void {
    this.listFrag.clickHandler = fragment => ItemTips[fragment.type]?.(fragment, 0)
  }

  protected override fill({ tpl, maxTpl }: FairyKind): void {
    const { fairyFrag } = GameData.getIns().bag
    this.showItem({ type: ItemType.FAIRY, tid: maxTpl.id })
    this.listFrag.array = ItemUtil.splitStr2Arr(tpl.make).map(
      // what the player has none of
      item => fairyFrag.getTidItem(item.tid) ?? ({ ...item, num: 0 } as unknown as FairyFrag),
    )
  }

  private get listFrag(): List<FairyFrag> {
    return this.part<List<FairyFrag>>('listFrag')!
  }
}
