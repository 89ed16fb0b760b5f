import { TplMan } from '../../frame/tpl/TplMan'
import { ItemUtil } from '../../frame/util/ItemUtil'
import { TplName } from '../../protocol/tables'
import { BaseCell } from '../common/BaseCell'
import { GridFactory } from '../common/grid/GridFactory'

/** A lit prize stands out by its size too. */
const LIT = 1.14

/** A prize on the plate, by its row. */
export class TreasurePropCell extends BaseCell<number> {
  set isLit(isLit: boolean) {
    this.set('selectBox', { visible: isLit })
    this.scale(isLit ? LIT : 1)
  }

  protected override fill(id: number): void {
    const { item, special } = TplMan.getTplInfo(TplName.TREASURE_PROP, id)!
    GridFactory.addItemGrid(ItemUtil.parseItemStr(item), this.part('propGrid')!)
    this.set('specialBack', { visible: !!special })
    this.set('specialTag', { visible: !!special })
  }
}
