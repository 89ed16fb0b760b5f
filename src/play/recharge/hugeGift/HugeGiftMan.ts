import type { Hears, Taps } from '../../../frame/BaseMan'
import { ItemUtil } from '../../../frame/util/ItemUtil'
import { StrUtil } from '../../../frame/util/StrUtil'
import { TimeUtil } from '../../../frame/util/TimeUtil'
import { type Body, RechargeMsg } from '../../../protocol'
import { FuncId } from '../../../protocol/FuncId'
import { holdChanged } from '../../common/holdBack'
import { Managers } from '../../Managers'
import { TopBtnId } from '../../mainCity/TopBtnId'
import { OfferMan, priceOf } from '../../offer/OfferMan'
import { findRow } from '../../offer/rows'

/** Packs that pop up when the player has reached something, each for some hours. One shows at a time, the one that goes first before the others. */
export class HugeGiftMan extends OfferMan<'Gift', Body<'24.120'>> {
  protected readonly ready = false
  /** The pack that shows, else the first, and one that the player has not seen yet. */
  private shownId?: number
  private newId?: number

  constructor() {
    super('Gift', FuncId.HUGE_GIFT_PACK)
  }

  override get actOpen(): boolean {
    return super.actOpen && this.packs.length > 0
  }

  protected override get rules() {
    return { dots: [], button: TopBtnId.HUGEGIFT, popup: true, data: RechargeMsg.HUGE_GIFT_DATA_REC } as const
  }

  protected override receive({ items }: Body<'24.120'>) {
    super.receive({ items: items.filter(({ tid }) => findRow('HUGE_GIFT', tid)).sort((a, b) => a.end - b.end) })
  }

  protected override get until(): number | undefined {
    return this.packs[0]?.end
  }

  protected override hears(): Hears {
    return {
      ...super.hears(),
      [RechargeMsg.HUGE_GIFT_OPEN_REC]: ({ tid }) => {
        this.newId = tid
        Managers.mainCityMan.openAtReturn(this, () => !!this.newId)
      },
    }
  }

  protected override taps(): Taps<'Gift'> {
    return {
      btnBuy: () => Managers.payMan.payOrderReq(findRow('HUGE_GIFT', this.shown.tid)!.payItemId),
      btnLeft: () => this.turn(-1),
      btnRight: () => this.turn(1),
    }
  }

  override draw() {
    const { packs, shown } = this
    if (!shown) return
    const { tipLab, superTipLab, listRwd, limitBuyLab, btnBuy, btnLeft, btnRight } = this._ui,
      row = findRow('HUGE_GIFT', shown.tid)!,
      at = packs.indexOf(shown)
    tipLab.innerHTML = StrUtil.str2Html(row.desc)
    superTipLab.text = `${row.ratio}%`
    listRwd.array = ItemUtil.splitStr2Arr(row.rwd)
    limitBuyLab.text = `${shown.purchaseNum}/${row.limitNum}`
    btnBuy.label = priceOf(row)
    holdChanged(shown.tid, btnBuy)
    btnLeft.visible = at > 0
    btnRight.visible = at < packs.length - 1
    this.showTime()
  }

  /** The pack that shows may end later than the first, which the city counts. */
  protected override showTime() {
    const { shown } = this
    if (shown) this._ui.cdTimeLab.text = TimeUtil.getLeftStr(shown.end - TimeUtil.getTimeStamp())
  }

  protected override afterOpen() {
    this.shownId = this.newId
    this.newId = undefined
  }

  /** What is left, the first to go before the others. */
  private get packs() {
    return this.srvData?.items.filter(({ end }) => end > TimeUtil.getTimeStamp()) ?? []
  }

  private get shown() {
    const { packs } = this
    return packs.find(({ tid }) => tid === this.shownId) ?? packs[0]
  }

  private turn(step: number) {
    const { packs, shown } = this
    this.shownId = packs[packs.indexOf(shown) + step]?.tid
    this.draw()
  }
}
