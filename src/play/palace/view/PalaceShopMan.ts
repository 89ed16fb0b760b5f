/*
 * Sells the goods of a maze cell. PalaceShopMan turns each of them into a Goods with its table row
 * and a buy function, and PalaceShopCell draws it and calls that function on a tap. Buying and
 * leaving both go through act: with a place it buys, without one the player goes on.
 */
import type { Taps } from '../../../frame/PopupMan'
import { single } from '../../../frame/single'
import { TplMan } from '../../../frame/tpl/TplMan'
import { ItemUtil } from '../../../frame/util/ItemUtil'
import { StrUtil } from '../../../frame/util/StrUtil'
import type { PalaceCell } from '../../../protocol'
import { type Row, TplName } from '../../../protocol/tables'
import { papers } from '../../../ui/pieces'
import { BaseCell } from '../../common/BaseCell'
import { MoneyCellData } from '../../common/cell/MoneyCellData'
import { GridFactory } from '../../common/grid/GridFactory'
import { CellPopupMan } from './CellPopupMan'

/** The money that is worth something in the maze alone. */
const JADE = '0:14:0'

interface Goods {
  row: Row<'PALACE_SHOP_CONF'>
  sold: boolean
  buy: () => void
}

/** The market, open until the player goes on or has bought everything. */
export class PalaceShopMan extends CellPopupMan<'PalaceShop'> {
  static readonly getIns = single(() => new PalaceShopMan('PalaceShop'))

  protected override taps(): Taps<'PalaceShop'> {
    return {
      giveUpBtn: () => {
        this.act()
        this.closeUI()
      },
    }
  }

  protected override fill({ goods = [] }: PalaceCell) {
    this._ui.moneyBox.dataSource = MoneyCellData.getOwnedData(JADE)
    // The place is counted before goods without a table row drop out. If the second of three has
    // no row, two are listed, and they still buy places 0 and 2.
    this._ui.itemList.array = goods.flatMap(({ id, sold }, place): Goods[] => {
      const row = TplMan.getTplInfo(TplName.PALACE_SHOP_CONF, id)
      return row ? [{ row, sold, buy: () => this.act(place) }] : []
    })
  }
}

export class PalaceShopCell extends BaseCell<Goods> {
  override built(): void {
    // The data is read at the tap, so one listener serves whatever goods the cell holds by then.
    this.part('btnBuy')!.on('click', this, () => this.dataSource.buy())
  }

  protected override fill({ row, sold }: Goods): void {
    const item = ItemUtil.parseItemStr(row.item),
      price = ItemUtil.parseItemStr(row.cost)
    GridFactory.addItemGrid(item, this.part('itemIcon')!).gray = sold
    GridFactory.addWealthGridByInfo(price, this.part('cellMoneyIcon')!).mouseEnabled = false
    this.set('itemName', { text: item.baseTpl.name })
    // The discount counts tenths of the full price: 8 shows "8折", and 10 shows no badge.
    this.set('discount', { visible: row.discount < 10 && !sold })
    this.set('discountLabel', { text: `${row.discount}折` })
    this.set('sellout', { visible: sold })
    this.set('paper', { skin: papers[sold ? 2 : 0] })
    this.set('btnBuy', { gray: sold })
    this.set('cellMoneyNum', { text: StrUtil.num2Str(price.num) })
  }
}
