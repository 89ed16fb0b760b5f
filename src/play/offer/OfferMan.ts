import { clock, type Label, type Sprite } from '../../engine'
import type { Hears, ScreenName } from '../../frame/BaseMan'
import { DataMan } from '../../frame/DataMan'
import { CdTimer } from '../../frame/util/CdTimer'
import { TimeUtil } from '../../frame/util/TimeUtil'
import { WealthType } from '../../frame/util/WealthType'
import type { MsgId, MsgOf, Offer } from '../../protocol'
import { awaitNext } from '../common/awaitNext'
import { HubPageMan } from '../common/HubPageMan'
import { MsgBoxMan } from '../common/MsgBoxMan'
import { Managers } from '../Managers'
import { entries } from '../mainCity/entries'
import type { TopBtnId } from '../mainCity/TopBtnId'
import { DotId } from '../redDot/DotId'
import { RedDotMan } from '../redDot/RedDotMan'

/** What an offer costs: money where it has a `payItemId`, else ingots, or nothing. */
export interface Price {
  price?: number
  payItemId?: number
  m1Price?: number
}
export const priceOf = ({ price, payItemId, m1Price }: Price) => (m1Price && !payItemId ? `${m1Price}元宝` : price ? `${price}元` : '免费')

/** Where an offer belongs, and the message that brings its record: as it is, or as `read` makes it; without a record the offer is closed. */
export type OfferRules<R extends Offer> = {
  /** Its own red dot, and those of the entries above it, up to a button of the city or of a bar. */
  dots: readonly number[]
  /** Its button in the city, with the time left. */
  button?: TopBtnId
  /** It is a popup, and no page of a hub. */
  popup?: true
  /** Its sign in the holder of events, of which it is a page. */
  sign?: string
} & ({ data?: MsgOf<R>; read?: undefined } | { data: MsgId; read(body: never): R | undefined })

/** The dots that lie on buttons of the city. */
const inCity = new Set<number>(entries.map(([, , dotId = 0]) => dotId))

/**
 * The base of all that is offered for a time, or anew every day: funds, packs, gifts, cards, events. It is there while its function
 * is open and its record says so: tab, city button, red dots and countdown follow by themselves.
 */
export abstract class OfferMan<S extends ScreenName, R extends Offer = Offer> extends HubPageMan<S> {
  /** The server's record, kept whole. */
  srvData?: R
  /** The moment that is counted down to. */
  private counted?: number
  /** Until then, by the engine's clock, the next run may still follow. */
  private patience = 0

  constructor(uiClass: S, funcId: number) {
    super(uiClass, funcId)
    this.hangSign()
  }

  /** A getter: it is asked while the base is built. */
  protected abstract get rules(): OfferRules<R>
  /** Whether something waits that costs nothing. It is asked after every message, and reads the record alone, never the tables. */
  protected abstract get ready(): boolean

  get actOpen(): boolean {
    const { srvData } = this
    return !!srvData && (isAhead(srvData.end ?? Infinity) || clock.now < this.patience) && super.tabVisibleCheck()
  }

  override tabVisibleCheck(): boolean {
    return this.actOpen
  }

  override checkOpen(): boolean {
    if (!super.checkOpen()) return false
    if (!this.actOpen) Managers.noticeMan.showNotice('活动已结束或暂未开启')
    return this.actOpen
  }

  override createUI(): void {
    if (this._ui) return
    super.createUI()
    ;(this._ui as Sprite).on('display', this, this.count)
  }

  protected override hears(): Hears {
    const { data, read } = this.rules as { data?: MsgId; read?(body: unknown): R | undefined }
    return data ? { [data]: (body: R) => this.receive(read ? read(body) : body) } : {}
  }

  protected override initUI() {
    if (this.rules.popup) this.setLayer(1, 1, 1, 1)
  }

  /** Subclasses that have more to tell call it too. */
  protected override tell() {
    const { dots, button } = this.rules,
      { actOpen, until } = this,
      isReady = actOpen && this.ready
    for (const dot of dots) RedDotMan.setDot(dot, this, isReady)
    if (dots.some(dot => inCity.has(dot))) RedDotMan.setDot(DotId.CITY_ENTER, this, isReady)
    if (button) Managers.mainCityMan.holdUntil(button, this, !actOpen ? 0 : until && isAhead(until) ? until : Infinity)
    if (until !== this.counted) this.count()
    if (!actOpen && !this.hub) this.closeUI()
  }

  /** When it closes, or begins anew. When that moment has come, it is asked again. */
  protected get until(): number | undefined {
    return this.srvData?.end || this.srvData?.renews
  }

  /** Takes a new record. While the screen is open there is always one to show: the last, as one that has ended. */
  protected receive(srvData?: R): void {
    this.patience = 0
    this.srvData = srvData ?? (this.isOpen && this.srvData ? { ...this.srvData, end: 0 } : undefined)
  }

  /** Orders what costs money, asks before ingots are spent, and does at once what costs nothing. */
  protected buy(price: Price, ask: () => unknown): void {
    const { payItemId, m1Price } = price
    if (payItemId) Managers.payMan.payOrderReq(payItemId)
    else if (!m1Price) ask()
    else
      MsgBoxMan.confirm(
        () => `是否花费${priceOf(price)}购买礼包`,
        () => WealthType.isEnough(WealthType.M1, m1Price) && ask(),
        '',
        // others may cost the same
        () => JSON.stringify(price),
      )
  }

  /** Writes the time left, every second while the screen is open. */
  protected showTime(text: string): void {
    ;(this._ui as { labTime?: Label }).labTime?.apply({ text })
  }

  private hangSign() {
    const { sign, dots } = this.rules
    if (sign) Managers.limitTimeMan.join(this, sign, dots[0])
  }

  private count() {
    const { until } = this
    this.counted = until
    if (until) CdTimer.start(until - TimeUtil.getTimeStamp(), this, this.tick)
    else CdTimer.stop(this, this.tick)
  }

  private tick(ms: number, isEnd: boolean) {
    if (this._ui?.onStage) this.showTime(TimeUtil.getLeftStr(ms))
    if (!isEnd) return
    const patience = awaitNext()
    // news may have come a moment before
    if (this.until === this.counted) this.patience = patience
    DataMan.dataChanged()
  }
}

const isAhead = (moment: number) => moment > TimeUtil.getTimeStamp()
