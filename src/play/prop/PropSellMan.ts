/*
 * Asks for a number, shows what it would bring, and sends the sale.
 */
import type { Prop } from '../../frame/data/Bag'
import { single } from '../../frame/single'
import { ItemUtil } from '../../frame/util/ItemUtil'
import { BagMsg } from '../../protocol'
import { MoneyCellData } from '../common/cell/MoneyCellData'
import { CountMan } from '../common/CountMan'

/** Asks how many of a prop to sell. */
export class PropSellMan extends CountMan<'PropSell'> {
  static readonly getIns = single(() => new PropSellMan('PropSell'))
  private prop!: Prop

  show(prop: Prop): void {
    this.prop = prop
    // The 1 makes the question start at one piece instead of the whole stock.
    this.ask(prop, prop.num, 1)
  }

  protected override showGain(num: number) {
    const price = ItemUtil.parseItemStr(this.prop.baseTpl.sellItem)
    // The price is for one piece: at 5000 each, three show 15000.
    this._ui.boxGain.dataSource = MoneyCellData.getTypeData({ ...price, num: price.num * num })
  }

  protected override use(num: number) {
    // Names the very entry of the bag by `_idHex`, not just its kind.
    this.sendMsg(BagMsg.PROP_SELL_REQ, { _idHex: this.prop._idHex, num })
  }
}
