/*
 * Shows a single shop as a screen of its own, with its goods, the tries left and one button for
 * the next refresh. Drawing takes the state from ShopStore, while taps only send requests:
 * refreshes go through ShopMan, whose handler puts the shop lists that come back into the same
 * store. Purchases come in from the cells by way of buy.
 */
import { BaseMan, type Taps } from '../../frame/BaseMan'
import { SoundMan } from '../../frame/SoundMan'
import { CdTimer } from '../../frame/util/CdTimer'
import { ItemUtil } from '../../frame/util/ItemUtil'
import { TimeUtil } from '../../frame/util/TimeUtil'
import { ShopMsg } from '../../protocol'
import { FuncId } from '../../protocol/FuncId'
import { GridFactory } from '../common/grid/GridFactory'
import { holdChanged } from '../common/holdBack'
import { Managers } from '../Managers'
import { infoOf, ShopStore } from './ShopStore'

/** The place of the merchant's shop among all shops. */
const PLACE = 5

/** The wandering merchant: a few goods at a time, which a refresh replaces. */
export class ShopElfMan extends BaseMan<'ShopElf'> {
  constructor() {
    super('ShopElf')
  }

  buy(idHex: string): void {
    // One piece per request; the merchant's goods skip the popup that asks for a count.
    this.sendAlone(ShopMsg.SHOP_BUY_ASK, { mallId: this.id, idHex, count: 1 })
  }

  override checkOpen(): boolean {
    return Managers.funcMan.checkFuncOpen(FuncId.SHOPELF)
  }

  protected override initUI() {
    ShopStore.decodeTpl()
  }

  protected override taps(): Taps<'ShopElf'> {
    return {
      // The 1 takes a free refresh, the 2 pays for one.
      btnFreeRefresh: () => Managers.shopMan.refreshShopDataById(this.id, 1),
      btnMoneyRefresh: () => Managers.shopMan.refreshShopDataById(this.id, 2),
    }
  }

  protected override afterOpen() {
    Managers.bottomBarMan.selectEnter(0)
    SoundMan.playSound('se_ui_cbg_open.wav')
  }

  override draw() {
    const mall = ShopStore.getShowData(this.id)
    // Until the store holds this shop's data there is nothing to draw, and the reads below rely on
    // it.
    if (!mall) return
    const { propList, freeRefreshCdLab, refreshTimesLab, btnFreeRefresh, btnMoneyRefresh, refreshMoneyIcon, refreshMoneyNum } = this._ui,
      { moneyTimesMax, freeTimesMax, refreshMoneyType } = infoOf(this.id),
      { free, ms } = ShopStore.refreshOf(mall),
      price = ItemUtil.parseItemStr(refreshMoneyType)
    propList.array = mall.itemList
    // Shows what is left, not what is used: 1 paid refresh out of 5 gives 4/5.
    refreshTimesLab.text = `${moneyTimesMax - mall.payTimes}/${moneyTimesMax}`
    btnFreeRefresh.apply({ visible: free > 0, label: `刷新(${free}/${freeTimesMax})` })
    // The paid button appears only when no free refresh is left, so the two are never on show
    // together.
    btnMoneyRefresh.visible = !free
    // The key changes when free refreshes run out or come back, and when the first goods get
    // another id, as after a refresh. With an empty list the id is simply undefined.
    holdChanged(`${free > 0} ${mall.itemList[0]?._idHex}`, btnFreeRefresh, btnMoneyRefresh)
    refreshMoneyNum.text = `${price.num}刷新`
    GridFactory.addWealthGridByInfo(price, refreshMoneyIcon)
    // a refresh that falls due is counted by the server
    CdTimer.showLeft(freeRefreshCdLab, TimeUtil.getTimeStamp() + ms, () => ShopStore.getShowData(this.id))
  }

  private get id(): number {
    // PLACE is an index into the tab table, not a shop id; reordering that table would turn this
    // screen into another shop.
    return ShopStore.allShopTabData[PLACE].id
  }
}
