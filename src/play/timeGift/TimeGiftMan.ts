/*
 * Sells a row of offers on each tab, one after another. The server's count of purchases per tab
 * picks the next offer, and both the drawing and the purchase start from that offer. The chosen
 * tab is kept here and starts at 1. Tapping the button checks for a request under way, then the
 * VIP level, then goes through payment before the request is sent.
 */
import { ItemUtil } from '../../frame/util/ItemUtil'
import { Screens } from '../../frame/Screens'
import { SuperGiftMsg } from '../../protocol'
import { FuncId } from '../../protocol/FuncId'
import { event } from '../activity/event'
import { run } from '../activity/run'
import { GridFactory } from '../common/grid/GridFactory'
import { holdChanged } from '../common/holdBack'
import { Managers } from '../Managers'
import { TopBtnId } from '../mainCity/TopBtnId'
import { rowsOf } from '../offer/rows'
import { DotId } from '../redDot/DotId'

/** Gifts that bring more and grow dearer with each purchase of a day. */
export class TimeGiftMan extends event('TimeGift', {
  funcId: FuncId.VALUE_PACK,
  dots: [DotId.VALUE_PACK],
  button: TopBtnId.SUPER_GIFT,
  data: SuperGiftMsg.SUPER_GIFT_REC,
  read: run('SUPER_GIFT_BASE'),
}) {
  private tab = 1

  protected override taps = () => ({ btnGet: () => this.take() })

  override draw() {
    const { tabList, imgBanner, listTask } = this._ui,
      { tab, offers, next } = this,
      { times } = this.srvData!,
      tabs = rowsOf('SUPER_GIFT_INFO')
    tabList.array = tabs.map(({ id }) => ({ id, isChosen: id === tab, isFree: !times[id] }))
    imgBanner.skin = tabs.find(({ id }) => id === tab)!.banner
    // Once all offers are bought, the last one stays on show with its items marked as sold.
    listTask.array = ItemUtil.splitStr2Arr((next ?? offers.at(-1)!).rwd).map(item => ({ item, isSold: !next }))
    this.showPrice()
  }

  /** The first of each tab costs nothing. */
  protected override get ready(): boolean {
    return Object.values(this.srvData!.times).some(bought => !bought)
  }

  /** All begins anew at midnight. */
  protected override get until(): number | undefined {
    const { end, renews = Infinity } = this.srvData ?? {}
    // Without a record there is no end and so no time to wait for. Without a renewal time,
    // Infinity leaves the end itself as the earlier one.
    return end && Math.min(end, renews)
  }

  protected override initUI() {
    this.setLayer(0)
    this._ui.tabList.clickHandler = ({ id }) => {
      this.tab = id
      Screens.drawLater(this)
    }
  }

  private take() {
    // The offer is held from the moment of the tap, so that the callback can tell whether it is
    // still the next one. If it has changed, take runs again and asks for the new price instead of
    // sending the request at the old one.
    const { tab, next } = this
    // the next one may cost more
    if (this.isUnderWay(SuperGiftMsg.SUPER_GIFT_REQ)) return
    if (next && this.data.master.vip < next.vip) return Managers.noticeMan.showNotice(`VIP${next.vip}方可购买`)
    this.buy({ m1Price: next?.price ? ItemUtil.parseItemStr(next.price).num : 0 }, () => {
      // what was bought before a break in the connection is known only afterwards
      if (this.actOpen && next !== this.next) this.take()
      else this.sendAlone(SuperGiftMsg.SUPER_GIFT_REQ, { tab })
    })
  }

  private get offers() {
    return rowsOf('SUPER_GIFT_SHOP_INFO').filter(({ tab }) => tab === this.tab)
  }

  /** What the day's next purchase brings. */
  private get next() {
    // The count of purchases is the index: after 2 purchases comes offers[2], the third. Past the
    // last row this is undefined, which means sold out. The order of the table's rows is therefore
    // the order of sale.
    return this.offers[this.srvData!.times[this.tab]]
  }

  private showPrice() {
    // Rare offers already bought are passed over. With 2 bought and the next rare one at index 4,
    // the text says 2 more purchases; at index 2 it says this one.
    const { _ui: ui, offers, next } = this,
      bought = this.srvData!.times[this.tab],
      rare = offers.findIndex((offer, i) => i >= bought && offer.rare),
      isPaid = !!next?.price,
      needsVip = !!next && this.data.master.vip < next.vip
    const [price, old] = [next?.price, next?.oldPrice].map(cost => (cost ? ItemUtil.parseItemStr(cost) : undefined))
    ui.limitNumTxt.text = `${bought}/${offers.length}`
    ui.xiyouTile.text = rare < 0 ? '' : rare > bought ? `（${rare - bought}次后可购买稀有道具）` : '（本次可购买稀有道具）'
    ui.vipBuyTip.text = needsVip ? `VIP${next.vip}方可购买` : ''
    ui.boxDiscount.visible = isPaid
    ui.boxOld.visible = ui.btnGet.visible = !!next
    ui.saleOut.visible = !next
    ui.moneyType.visible = ui.saleBtnTxt.visible = isPaid
    ui.saleBtnTxt2.visible = !isPaid
    if (old) {
      GridFactory.addWealthGridByInfo(old, ui.moneyTypeYJ)
      ui.MoneyYJTxt.text = `${old.num}`
    }
    if (price) {
      GridFactory.addWealthGridByInfo(price, ui.moneyType)
      ui.saleBtnTxt.text = `${price.num}购买`
      // The price in tenths of the old one, to one decimal: 33 against 50 gives 66, shown as 6.6.
      // A row with a price must have an old price too, or this throws.
      ui.zhekouTxt.text = `${Math.round((price.num / old!.num) * 100) / 10}`
    }
    holdChanged(next?.price, ui.btnGet)
  }
}
