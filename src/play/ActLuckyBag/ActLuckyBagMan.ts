import type { Hears, Taps } from '../../frame/BaseMan'
import { ItemUtil } from '../../frame/util/ItemUtil'
import { TimeUtil } from '../../frame/util/TimeUtil'
import { ActivityMsg, type Body, type LuckyNumber } from '../../protocol'
import { FuncId } from '../../protocol/FuncId'
import type { Row } from '../../protocol/tables'
import { event } from '../activity/event'
import { ActLuckyBagNumMan } from '../activity/NumbersMan'
import { run } from '../activity/run'
import { ExplainTipsMan } from '../common/ExplainTipsMan'
import { TopBtnId } from '../mainCity/TopBtnId'
import { priceOf } from '../offer/OfferMan'
import { rowsOf } from '../offer/rows'
import { DotId } from '../redDot/DotId'
import { ActLuckyBagAwardMan } from './ActLuckyBagAwardMan'
import { ActLuckyBagPlayerMan } from './ActLuckyBagPlayerMan'

/** The explanation text. */
const RULES = 1541
/** Packs are sold until so many ms before the draw. */
const PAUSE = 5 * 60_000
/** The status of a number. */
const WON = 2
/** The packs, from left to right. */
const PLACES = [0, 1, 2] as const

/** Packs bring tickets of a draw for the whole server, each day anew. */
export class ActLuckyBagMan extends event('ActLuckyBag', {
  funcId: FuncId.ACT_LUCKY_BAG,
  dots: [DotId.LUCKY_BAG_NUM_ENTER, DotId.LUCKY_BAG_ENTER],
  button: TopBtnId.LUCKYBAG,
  popup: true,
  data: ActivityMsg.LUCKYBAG_MYDATA_REC,
  read: run('ACT_LUCKYBAG_BASE'),
}) {
  /** What the whole server has bought and won. */
  shared: Body<typeof ActivityMsg.LUCKYBAG_SRVDATA_REC> = { sold: 0, drawTime: 0, slots: [], wins: [] }
  /** The draw whose results the player has seen. */
  private seen = 0

  /** The player's own, first those that have won. */
  get numbers(): LuckyNumber[] {
    return [...(this.srvData?.nums ?? [])].sort((a, b) => Number(b.status === WON) - Number(a.status === WON))
  }

  /** The player has looked at his numbers. */
  look(): void {
    if (this.ready) this.seen = this.shared.drawTime
  }

  /** Why a pack can't be bought now, if so. */
  refusalOf({ id, limitNum, tickets }: Row<'ACT_LUCKYBAG_PRIZE'>): string {
    const bought = this.srvData!.items.find(({ tid }) => tid === id)?.purchaseNum ?? 0
    if (TimeUtil.getTimeStamp() >= this.closing) return '停止出售'
    return bought >= limitNum || this.left < tickets ? '已售完' : ''
  }

  /** Tickets that are left for the whole server. */
  get left(): number {
    return Math.max(0, this.srvData!.tpl.tickets - this.shared.sold)
  }

  override draw() {
    const { _ui: ui, left } = this,
      { sold, wins } = this.shared,
      packs = rowsOf('ACT_LUCKYBAG_PRIZE'),
      slot = rowsOf('ACT_LUCKYBAG_NUM').find(({ num }) => num > sold)
    for (const i of PLACES) {
      const refusal = this.refusalOf(packs[i])
      ui[`buyQuanLab${i}`].text = `${packs[i].tickets}`
      ui[`zheLab${i}`].text = `${packs[i].discount}折`
      ui[`btn${i}`].apply({ label: refusal || priceOf(packs[i]), gray: !!refusal })
    }
    ui.limitNumLab.text = `每日每种礼包限购${packs[0].limitNum}次`
    ui.previewList.array = ItemUtil.splitStr2Arr(this.srvData!.tpl.rwd)
    ui.quanBox.visible = !wins.length
    ui.numBox.visible = !!wins.length
    ui.numList.array = wins.map(number => ({ number, status: 0 }))
    ui.quanLeftLab.text = `${left}`
    ui.playerNumTipLab.visible = !slot
    ui.playerNumTipBox.visible = !!slot
    if (slot) {
      ui.quanBuyNum.text = `${slot.num - sold}`
      ui.quanPlayerNum.text = `${slot.id}`
    }
    ui.dotNum.visible = this.ready
  }

  protected override hears(): Hears {
    return { ...super.hears(), [ActivityMsg.LUCKYBAG_SRVDATA_REC]: (shared: typeof this.shared) => void (this.shared = shared) }
  }

  protected override taps(): Taps<'ActLuckyBag'> {
    const show = (i: number) => () => ActLuckyBagAwardMan.getIns().show(rowsOf('ACT_LUCKYBAG_PRIZE')[i])
    return {
      btnTips: () => ExplainTipsMan.showById(RULES),
      btnBox0: show(0),
      btnBox1: show(1),
      btnBox2: show(2),
      btn0: show(0),
      btn1: show(1),
      btn2: show(2),
      btnPrize: () => ActLuckyBagPlayerMan.getIns().openUI(),
      btnQuan: () => ActLuckyBagNumMan.getIns().openUI(),
    }
  }

  protected override tell() {
    super.tell()
    this.lookAgainAt(this.closing)
  }

  /** Results that the player has not seen yet. */
  protected override get ready(): boolean {
    const { wins, drawTime } = this.shared
    return !!wins.length && !!this.numbers.length && this.seen !== drawTime
  }

  /** It counts down to the draw, and after that to the end. */
  protected override get until(): number | undefined {
    return this.actOpen && !this.isDrawn ? this.shared.drawTime : super.until
  }

  protected override showTime(text: string) {
    super.showTime(this.isDrawn ? '已开奖' : text)
  }

  private get isDrawn(): boolean {
    return TimeUtil.getTimeStamp() >= this.shared.drawTime
  }

  private get closing(): number {
    return this.shared.drawTime - PAUSE
  }
}
