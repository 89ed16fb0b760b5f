/*
 * Shows the goods of one shop tab on either of two layouts, beside what the player owns of its
 * currencies. The place given to the constructor picks the tab from ShopStore, and draw reads the
 * goods from there each time, so the screen keeps none of its own. Where the layout has a camp
 * list, choosing a camp scrolls to the top and asks for another draw, which filters by the index
 * of that list.
 */
import { PopupMan, type ScreenView, type Taps } from '../../frame/PopupMan'
import { Screens } from '../../frame/Screens'
import { TplMan } from '../../frame/tpl/TplMan'
import { ItemUtil } from '../../frame/util/ItemUtil'
import type { Goods } from '../../protocol'
import { TplName } from '../../protocol/tables'
import { MoneyCellData } from '../common/cell/MoneyCellData'
import { rowOf } from '../shop/ShopCell'
import { ShopStore } from '../shop/ShopStore'

const LEAVES = '0:8:0',
  STICKS = '3:100071:0'

/** A shop of the temple, which takes leaves: one sells fragments of heroes by their camps, the other everything else. */
export class TempleShopMan<S extends 'TempleShop' | 'TempleShop1'> extends PopupMan<S> {
  private static fragments?: TempleShopMan<'TempleShop'>
  private static others?: TempleShopMan<'TempleShop1'>

  /** @param place the shop's place among all */
  constructor(
    uiClass: S,
    private readonly place: number,
  ) {
    super(uiClass)
  }

  static getIns = () => (TempleShopMan.fragments ??= new TempleShopMan('TempleShop', 7))
  static getIns1 = () => (TempleShopMan.others ??= new TempleShopMan('TempleShop1', 8))

  protected override taps = () => ({}) as Taps<S>

  override draw() {
    const { moneyBox, moneyBox1, campList, propList } = this.fields,
      shop = ShopStore.allShopTabData[this.place],
      goods = (shop && ShopStore.getShowData(shop.id)?.itemList) ?? [],
      camp = campList?.selectedIndex
    // Index 0 lets everything through, as does a layout without a camp list; index 2 keeps the
    // goods whose fragment row has camp 2. The filter makes a new array, so sorting by ascending
    // power leaves the order in the store alone.
    propList.array = goods.filter(entry => !camp || campOf(entry) === camp).sort((a, b) => rowOf(a).power - rowOf(b).power)
    if (moneyBox) moneyBox.dataSource = MoneyCellData.getOwnedData(LEAVES)
    // Beside a second purse this one shows the sticks; alone it shows the leaves.
    moneyBox1.dataSource = MoneyCellData.getOwnedData(moneyBox ? STICKS : LEAVES)
  }

  protected override initUI() {
    const { campList, propList } = this.fields
    if (!campList) return
    campList.array = [0, 1, 2, 3, 4, 5]
    campList.selectHandler = () => {
      propList.scrollTo(0)
      Screens.drawLater(this)
    }
  }

  protected override afterOpen() {
    const { campList } = this.fields
    if (campList) campList.selectedIndex = 0
  }

  /** Only the shop of fragments has camps and two purses. */
  private get fields() {
    type Fields = ScreenView<'TempleShop'>
    return this._ui as unknown as Omit<Fields, 'moneyBox' | 'campList'> & Partial<Pick<Fields, 'moneyBox' | 'campList'>>
  }
}

/** That of the hero whose fragments are sold. */
function campOf(goods: Goods): number | undefined {
  const { tid } = ItemUtil.parseItemStr(rowOf(goods).propStr)
  return TplMan.getTplInfo(TplName.FRAGMENT, tid)?.camp
}
