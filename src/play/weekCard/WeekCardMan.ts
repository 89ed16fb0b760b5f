import type { Button, Image, Label, List } from '../../engine'
import type { Hears, ScreenName, Taps } from '../../frame/BaseMan'
import { ItemUtil } from '../../frame/util/ItemUtil'
import type { Item } from '../../frame/util/TplQuery'
import type { Asks, Card, MsgId, MsgOf, Offer } from '../../protocol'
import type { Row, TableOf } from '../../protocol/tables'
import { putIn } from '../activity/run'
import { ExplainTipsMan } from '../common/ExplainTipsMan'
import { Managers } from '../Managers'
import { OfferMan, type OfferRules } from '../offer/OfferMan'
import { rowsOf } from '../offer/rows'

/** The cards of an event, in the order of their rows. */
export type Cards = Offer & { list: Card[] }

type CardRules = Omit<OfferRules<Cards>, 'data' | 'read'> & {
  funcId: number
  data: MsgId
  read(body: never): Cards | undefined
  /** Brings one card anew. */
  news?: MsgOf<{ item: Card }>
  /** Takes the prize of today. */
  claim?: Asks<{ tid: number }>
  table: TableOf<Row<'TIME_ACT_RUNEWEEk'>>
  /** The picture at the head of the screen, where several share that. */
  banner?: string
  /** The text behind "?". */
  tip?: number
}

/** The base of week cards: bought once, each pays a prize a day while its event goes on. */
export abstract class WeekCardMan<S extends ScreenName> extends OfferMan<S, Cards> {
  protected abstract override get rules(): CardRules & OfferRules<Cards>

  static of<S extends ScreenName>(uiClass: S, rules: CardRules) {
    return class extends WeekCardMan<S> {
      constructor() {
        super(uiClass, rules.funcId)
      }

      protected override get rules() {
        return { ...rules, popup: true } as never
      }
    }
  }

  override draw() {
    const { prizeList, btnBuy, labelTimeTile, labTime } = this.fields,
      [{ active, gotTime }] = this.srvData!.list
    this.showCard(0, prizeList, btnBuy)
    labelTimeTile.text = active ? '已领取:' : '活动倒计时:'
    if (active) labTime.text = `${gotTime}天`
  }

  protected override initUI() {
    const { banner } = this.rules
    super.initUI()
    if (banner) this.fields.imgBanner.skin = banner
  }

  protected override get ready(): boolean {
    return this.srvData!.list.some(({ active, gotToday }) => active && !gotToday)
  }

  protected override hears(): Hears {
    const { news } = this.rules
    return { ...super.hears(), ...(news && { [news]: ({ item }: { item: Card }) => this.renew(item) }) }
  }

  protected override taps(): Taps<S> {
    return { btnBuy: () => this.press(0), btnTips: () => ExplainTipsMan.showById(this.rules.tip!) } as unknown as Taps<S>
  }

  /** Once the card is bought, the days on which it has paid stand there. */
  protected override showTime(text: string) {
    if (!this.srvData?.list[0].active) super.showTime(text)
  }

  /** Shows what a card brings: all of it while it is for sale, then what there is each day. */
  protected showCard(index: number, prizes: List<Item>, button: Button): void {
    const { rwd, dayRwd, price } = this.tplOf(index),
      { active, gotToday } = this.srvData!.list[index]
    prizes.array = ItemUtil.splitStr2Arr(active ? dayRwd : rwd)
    button.apply({ label: !active ? `${price}元` : gotToday ? '已领取' : '领取', disabled: active && gotToday })
  }

  /** Buys a card, or takes today's prize. */
  protected press(index: number): void {
    const card = this.srvData!.list[index],
      { payItemId } = this.tplOf(index)
    if (card.active) this.take(card)
    else if (payItemId) Managers.payMan.payOrderReq(payItemId)
  }

  protected take({ tid }: Card): void {
    this.sendMsg(this.rules.claim!, { tid })
  }

  /** News of an only card need not name it. */
  private renew(item: Card) {
    const { srvData } = this
    if (!srvData) return
    const [first, ...others] = srvData.list
    this.receive({ ...srvData, list: others.length ? putIn(srvData.list, item) : [{ ...item, tid: first.tid }] })
  }

  private tplOf(index: number) {
    return rowsOf(this.rules.table)[index]
  }

  private get fields() {
    return this._ui as unknown as { imgBanner: Image; prizeList: List<Item>; btnBuy: Button; labelTimeTile: Label; labTime: Label }
  }
}
