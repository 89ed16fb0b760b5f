import type { Label } from '../../engine'
import { BaseMan, type Hears, type Taps } from '../../frame/BaseMan'
import { Screens } from '../../frame/Screens'
import { CdTimer } from '../../frame/util/CdTimer'
import { ItemUtil } from '../../frame/util/ItemUtil'
import { StrUtil } from '../../frame/util/StrUtil'
import { TimeUtil } from '../../frame/util/TimeUtil'
import { type Mall, ShopMsg } from '../../protocol'
import { FuncId } from '../../protocol/FuncId'
import type { Row } from '../../protocol/tables'
import { ExplainTipsMan } from '../common/ExplainTipsMan'
import { GridFactory } from '../common/grid/GridFactory'
import { holdChanged } from '../common/holdBack'
import { Managers } from '../Managers'
import { PropGetInfoMan } from '../prop/PropGetInfoMan'
import { BuyDetailMan } from './BuyDetailMan'
import { isSoldOut, type OfferedGoods, rowOf } from './ShopCell'
import { infoOf, ShopStore } from './ShopStore'

const RULES = 102
/** From the lower edge: the goods end above the refreshes where a shop has any. */
const ROOM = 134,
  EDGE = 10
/** There too, the time until the next refresh: above the tries, or alone beside the button. */
const ABOVE = 66,
  ALONE = 44

/** The shops of the city, and whatever is sold for currencies of the game elsewhere. */
export class ShopMan extends BaseMan<'Shop'> {
  private tabIndex0 = 0
  private tabIndex1 = 0

  constructor() {
    super('Shop')
  }

  /** Opens on the tabs that were shown last. */
  override openUI(): void {
    this.openTabUi(-1, -1)
  }

  /**
   * Opens on a shop; a negative number keeps the tab that was shown last.
   * @param tab1 the shop within the points shop
   * @param layer 1 to open above full screens
   */
  openTabUi(tab0 = 0, tab1 = 0, layer = 0): void {
    if (tab0 >= 0) this.tabIndex0 = tab0
    if (tab1 >= 0) this.tabIndex1 = tab1
    this.setLayer(layer)
    super.openUI()
  }

  /** Whether the player may buy this now; if not, the screen says why. */
  canShowDetail(goods: OfferedGoods): boolean {
    const { limitVip, moneyType } = rowOf(goods),
      { tid, type } = ItemUtil.parseItemStr(moneyType)
    if (this.data.master.vip < limitVip) Managers.noticeMan.showNotice(`vip${limitVip}以上可买`)
    else if (isSoldOut(goods)) Managers.noticeMan.showNotice('已经卖完了')
    else if (!ItemUtil.checkEnough(moneyType)) PropGetInfoMan.getIns().showGetInfoDetail(tid, type)
    else return true
    return false
  }

  /** Asks how many the player wants of something, if he may have it. */
  onShopClick(goods: OfferedGoods): void {
    if (this.canShowDetail(goods)) BuyDetailMan.getIns().showBuyDetail(goods)
  }

  /** @param refreshType 0 only asks for the data, 1 takes a free refresh, 2 pays for one */
  refreshShopDataById(mallID: number, refreshType: 0 | 1 | 2, errorType: 0 | 1 = 0): void {
    this.sendAlone(ShopMsg.SHOP_LIST_ASK, { mallID, refreshType, errorType })
  }

  /** The shop on show. */
  getNowShopId(): number {
    const { id, typeArr } = ShopStore.allShopTabData[this.tabIndex0] ?? { id: 0 }
    return typeArr?.[this.tabIndex1]?.id ?? id
  }

  override checkOpen(): boolean {
    return Managers.funcMan.checkFuncOpen(FuncId.SHOP)
  }

  protected override hears(): Hears {
    const keep = (reply: { mallDetail: Mall }) => {
      const { mallDetail } = reply
      ShopStore.checkShopDataRec(mallDetail.id, reply)
      ShopStore.setShowData(mallDetail.id, mallDetail)
    }
    return {
      [ShopMsg.SHOP_LIST_REC]: keep,
      [ShopMsg.SHOP_DATA_REC]({ data }) {
        ShopStore.decodeTpl()
        for (const mallDetail of data?.list ?? []) keep({ mallDetail })
      },
    }
  }

  protected override taps(): Taps<'Shop'> {
    return {
      btnHelp: () => ExplainTipsMan.showById(RULES),
      btnFreeRefresh: () => this.refreshShopDataById(this.getNowShopId(), 1),
      btnMoneyRefresh: () => this.refreshShopDataById(this.getNowShopId(), 2),
    }
  }

  protected override initUI() {
    const { tabType, jiFenTab } = this._ui
    ShopStore.decodeTpl()
    tabType.selectHandler = tab => this.choose(tab, this.tabIndex1)
    jiFenTab.selectHandler = tab => this.choose(this.tabIndex0, tab)
  }

  protected override afterOpen() {
    this._ui.tabType.selectedIndex = this.tabIndex0
    this._ui.jiFenTab.selectedIndex = this.tabIndex1
    this.choose(this.tabIndex0, this.tabIndex1)
  }

  /** Another shop shows from its top. */
  private choose(tab0: number, tab1: number) {
    this.tabIndex0 = tab0
    this.tabIndex1 = tab1
    for (const list of [this._ui.propList, this._ui.jiFenList]) list.scrollTo(0)
    Screens.drawLater(this)
  }

  override draw() {
    const { propCtn, jiFenPropCtn, propList, jiFenList, noAnythingBox, moneyNum, moneyIcon, btnHelp } = this._ui,
      id = this.getNowShopId(),
      info = infoOf(id),
      mall = ShopStore.getShowData(id),
      hasShops = !!ShopStore.allShopTabData[this.tabIndex0]?.typeArr,
      goods = mall ? this.goodsFor(mall) : []
    propCtn.visible = !hasShops
    jiFenPropCtn.visible = hasShops
    ;(hasShops ? jiFenList : propList).array = goods
    noAnythingBox.visible = !!mall && !goods.length
    moneyNum.text = StrUtil.num2Str(ItemUtil.getNumByItemStr(info.showMoney))
    GridFactory.addWealthGridByInfo(ItemUtil.parseItemStr(info.showMoney), moneyIcon)
    btnHelp.visible = !!info.refreshAuto
    this.showRefresh(info, mall)
  }

  /** What the player's level admits, in the designers' order. */
  private goodsFor({ itemList }: Mall): OfferedGoods[] {
    const { level } = this.data.master
    return itemList
      .map(goods => ({ ...goods, tpl: rowOf(goods) }))
      .filter(({ tpl }) => !(level < tpl.minLv || level > tpl.maxLv))
      .sort((a, b) => a.tpl.power - b.tpl.power)
  }

  /** Time and tries left, and the button for the next refresh: the free one first. */
  private showRefresh({ freeTime, freeTimesMax, moneyTimesMax, refreshMoneyType }: Row<'SHOPINFO'>, mall?: Mall) {
    const { boxGoods, refreshTime, refreshTimeLab, refreshTimes, refreshTimesLab, btnFreeRefresh, btnMoneyRefresh, btnMoneyBox } = this._ui,
      { free, ms } = mall ? ShopStore.refreshOf(mall) : { free: 0, ms: 0 }
    refreshTime.visible = !!mall && !!freeTime
    refreshTimes.visible = !!mall && moneyTimesMax > 0
    refreshTime.bottom = refreshTimes.visible ? ABOVE : ALONE
    btnFreeRefresh.visible = !!mall && freeTimesMax > 0 && (free > 0 || !moneyTimesMax)
    btnMoneyRefresh.visible = !!mall && moneyTimesMax > 0 && !free
    holdChanged(`${free > 0} ${mall?.itemList[0]?._idHex}`, btnFreeRefresh, btnMoneyRefresh)
    boxGoods.bottom = freeTimesMax || moneyTimesMax ? ROOM : EDGE
    btnFreeRefresh.label = `免费刷新(${free}/${freeTimesMax})`
    if (mall) refreshTimesLab.text = `${moneyTimesMax - mall.payTimes}/${moneyTimesMax}`
    if (moneyTimesMax) {
      const price = ItemUtil.parseItemStr(refreshMoneyType)
      btnMoneyBox.getChildByName<Label>('btnMoneyTip')!.text = `${price.num}重置`
      GridFactory.addWealthGridByInfo(price, btnMoneyBox.getChildByName('btnMoneyIcon')!)
    }
    refreshTimeLab.text = '00:00:00'
    CdTimer.showLeft(refreshTimeLab, ms && TimeUtil.getTimeStamp() + ms, () => Screens.drawLater(this))
  }
}
