import type { Button, Label, List } from '../../engine'
import type { ScreenName, Taps } from '../../frame/BaseMan'
import { Screens } from '../../frame/Screens'
import { ItemUtil } from '../../frame/util/ItemUtil'
import type { Asks, Days } from '../../protocol'
import type { TplKey } from '../../protocol/tables'
import type { CheckTab } from '../../uiScript/CheckTab'
import type { Item } from '../../frame/util/TplQuery'
import { holdChanged } from '../common/holdBack'
import type { DayCell } from './DayCell'
import { OfferMan, type OfferRules, type Price, priceOf } from './OfferMan'
import { readRow, type RowsOf, rowsOf } from './rows'

interface DayRow extends Price {
  day: number
  rwd: string
}
interface Day extends DayRow {
  isTaken: boolean
  /** The day has come. */
  isOpen: boolean
}

/** What a tab shows of the days: gifts, or what is `sold` on them. `claim` asks for what money doesn't buy, `caption` stands on the button that takes a gift. */
type DayTab = { [K in TplKey]: RowsOf<K, DayRow> }[TplKey] & { sold?: true; claim?: Asks<{ day: number }>; caption?: string }
export type DayRules = OfferRules<Days> & { tabs: readonly DayTab[] }

/** The base of screens made with `sevenDays`: a gift or an offer for each of seven days, from that day on. */
export abstract class DaysMan<S extends ScreenName> extends OfferMan<S, Days> {
  /** The day whose rewards are shown; 0 lets the next drawing choose the first one that was not taken. */
  private chosen = 0
  protected abstract override get rules(): DayRules

  static of<S extends ScreenName>(uiClass: S, rules: DayRules & { funcId: number }) {
    return class extends DaysMan<S> {
      constructor() {
        super(uiClass, rules.funcId)
      }

      protected override get rules() {
        return rules
      }
    }
  }

  override draw() {
    const { boxDays, labDay, listRwd, btnGet } = this.fields,
      days = this.days()
    this.chosen ||= (days.find(({ isTaken }) => !isTaken) ?? days.at(-1)!).day
    for (const { day, rwd, isTaken, isOpen } of days)
      boxDays.getChildByName<DayCell>(`box${day}`)!.dataSource = {
        rwd,
        isTaken,
        isChosen: btnGet ? day === this.chosen : isOpen && !isTaken,
        press: () => this.choose(day),
      }
    const { day, rwd, isTaken, isOpen, ...price } = days.find(({ day }) => day === this.chosen)!,
      { sold, caption = '领取' } = this.tab,
      [taken, open] = sold ? ['已购买', priceOf(price)] : ['已领取', caption]
    labDay?.apply({ text: `第${day}天${isOpen ? '' : sold ? '可购买' : '可领取'}` })
    if (listRwd) listRwd.array = ItemUtil.splitStr2Arr(rwd)
    btnGet?.apply({ label: isTaken ? taken : open, disabled: isTaken || !isOpen })
    // a purchase may lead on to the next day, which has a price of its own
    if (btnGet && sold) holdChanged(day, btnGet)
  }

  /** A gift waits, of today or of a day before. */
  protected override get ready(): boolean {
    const { day, got } = this.srvData!
    return this.rules.tabs.some(({ sold }) => !sold) && got.length < Math.min(day, 7)
  }

  /** When the chosen day was taken, the next one is shown. */
  protected override receive(srvData?: Days) {
    const { isTaken } = this
    super.receive(srvData)
    if (!isTaken && this.isTaken && this.leadsOn) this.chosen = 0
  }

  /** Of what is sold the day stays, or a second tap would buy that of another one. */
  protected get leadsOn(): boolean {
    return !this.tab.sold
  }

  /** Whether the chosen day was. */
  private get isTaken(): boolean {
    return !!this._ui && !!this.srvData && this.days().some(({ day, isTaken }) => isTaken && day === this.chosen)
  }

  protected override initUI() {
    super.initUI()
    const { tabType } = this.fields
    if (tabType) tabType.selectHandler = () => this.choose(0)
  }

  protected override afterOpen() {
    this.fields.tabType?.apply({ selectedIndex: 0 })
    this.chosen = 0
  }

  protected override taps(): Taps<S> {
    return (this.fields.btnGet ? { btnGet: () => this.take() } : {}) as Taps<S>
  }

  /** The days of a tab. */
  protected days(tab: DayTab = this.tab): Day[] {
    const { day: today, got, bought = [] } = this.srvData!
    return rowsOf(tab.table).map(row => {
      const gift = readRow(tab as RowsOf<TplKey, DayRow>, row)
      return { ...gift, isTaken: (tab.sold ? bought : got).includes(gift.day), isOpen: gift.day <= today }
    })
  }

  private get tab(): DayTab {
    return this.rules.tabs[this.fields.tabType?.selectedIndex ?? 0]
  }

  /** Without a button a tap on a day takes what there is on it. */
  protected choose(day: number) {
    this.chosen = day
    if (day && !this.fields.btnGet) this.take()
    Screens.drawLater(this)
  }

  private take() {
    const { sold, claim } = this.tab,
      gift = this.days().find(({ day }) => day === this.chosen)
    // the next one shows in a moment
    if (!gift) return
    const ask = () => claim && this.sendMsg(claim, { day: gift.day })
    if (sold) this.buy(gift, ask)
    else ask()
  }

  private get fields() {
    return this._ui as unknown as { boxDays: DayCell; labDay?: Label; listRwd?: List<Item>; btnGet?: Button; tabType?: CheckTab }
  }
}
