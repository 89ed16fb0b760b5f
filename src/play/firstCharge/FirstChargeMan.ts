/*
 * Runs the first recharge offer: two lines of prizes, one of which is shown at a time. Records
 * from the server go through `receive`, which works out for each line whether a prize is due;
 * `tell` then passes that on to the red dots and asks for the popup, and `afterOpen` uses it to
 * pick the line to show. `draw` reads only the record, the paid sum and the chosen line. Line
 * types count from 1, while dots, lists, tabs and `waiting` count from 0.
 */
import type { Hears, Taps } from '../../frame/BaseMan'
import { TplMan } from '../../frame/tpl/TplMan'
import { type ChargeLine, FirstChargeMsg, type Offer } from '../../protocol'
import { FuncId } from '../../protocol/FuncId'
import { type Row, TplName } from '../../protocol/tables'
import { Managers } from '../Managers'
import { TopBtnId } from '../mainCity/TopBtnId'
import { OfferMan } from '../offer/OfferMan'
import { DotId } from '../redDot/DotId'
import { RedDotMan } from '../redDot/RedDotMan'

type Line = ChargeLine['type']
interface FirstCharge extends Offer {
  map: { [L in Line]: ChargeLine }
}

/** Where the notebook remembers that the popup was seen. */
const SEEN = 'firstChargeOpen'
const prizeDots = [DotId.FIRSTCHARGE_PRIZE1, DotId.FIRSTCHARGE_PRIZE2]
const prizesOf = (type: number): Row<'FIRSTCHARGE_PRIZE'>[] => TplMan.getTplInfo(TplName.FIRSTCHARGE_PRIZE, null, { type }) ?? []

/** What the first payments bring: two lines of prizes, a day each. The popup opens once by itself. */
export class FirstChargeMan extends OfferMan<'First', FirstCharge> {
  private nowType: Line = 1
  /** Whether a prize of each line waits. */
  private waiting = [false, false]

  constructor() {
    super('First', FuncId.SUPER_FIRST_CHARGE)
  }

  /**
   * One line that isn't over is enough to keep the offer open. The base check has to stand first,
   * as the record is read here without a test of its own.
   */
  override get actOpen(): boolean {
    return super.actOpen && Object.values(this.srvData!.map).some(({ over }) => !over)
  }

  override checkOpen(): boolean {
    return Managers.funcMan.checkFuncOpen(this.funcId, false)
  }

  protected override get rules() {
    return {
      dots: [DotId.FIRSTCHARGE_ENTER],
      button: TopBtnId.FIRSTCHARGE,
      popup: true,
      data: FirstChargeMsg.DATA_REC,
      read: ({ firstCharge }: { firstCharge: FirstCharge }) => firstCharge,
    } as const
  }

  protected override get ready(): boolean {
    return this.waiting.includes(true)
  }

  protected override hears(): Hears {
    return {
      ...super.hears(),
      // News of one line is merged into a copy of the record and takes the same way as a full one,
      // so `waiting` is worked out anew. Before the first full record it is dropped.
      [FirstChargeMsg.DATA_ONE_REC]: ({ data }) =>
        this.srvData && this.receive({ ...this.srvData, map: { ...this.srvData.map, [data.type]: data } }),
    }
  }

  protected override receive(record: FirstCharge) {
    super.receive(record)
    // A line waits when it is paid for and some untaken prize is due. On login day 1 with the
    // first prize taken, the prize of day 2 fails `2 <= 1`, so the line doesn't wait.
    this.waiting = ([1, 2] as const).map(type => {
      const { active, gotMap, loginDays } = record.map[type]
      return active && prizesOf(type).some(prize => !gotMap[prize.id] && prize.loginDays <= loginDays)
    })
  }

  protected override tell() {
    const { master } = this.data
    super.tell()
    for (const [i, dot] of prizeDots.entries()) RedDotMan.setDot(dot, this, this.actOpen && this.waiting[i])
    // Asked for each time until the note is there. `afterOpen` writes it, not this line, so a
    // popup that never came up is asked for again.
    if (this.actOpen && master.readNoteBook(SEEN) !== 1) Managers.mainCityMan.openAtReturn(this)
  }

  protected override initUI() {
    const { dotPrize1, dotPrize2 } = this._ui
    super.initUI()
    for (const [i, dot] of [dotPrize1, dotPrize2].entries()) RedDotMan.regDot(prizeDots[i], dot)
  }

  protected override afterOpen() {
    const [first, second] = this.waiting
    // The second line wins when it has a prize due, or when it is paid for and the first has none
    // due. With both paid and only the first waiting, the first is shown.
    this.nowType = second || (!first && this.srvData?.map[2].active) ? 2 : 1
    if (this.data.master.readNoteBook(SEEN) !== 1) this.data.master.writeNoteBook(SEEN, 1)
  }

  protected override taps(): Taps<'First'> {
    return { btnItem0: () => this.choose(1), btnItem1: () => this.choose(2), btnGet: () => this.take() }
  }

  override draw() {
    const { box0, box1, prizeList0, prizeList1, tabType, btnGet, payNumLab } = this._ui,
      sum = Math.floor(this.data.master.payData.sum || 0)
    tabType.selectedIndex = this.nowType - 1
    box0.visible = this.nowType === 1
    box1.visible = this.nowType === 2
    payNumLab.apply({ text: `${sum}`, color: sum ? '#fedd3b' : '#c5b5a7' })
    // Sum and tabs can be drawn without a record; lists and button label can't.
    if (!this.srvData) return
    for (const [i, list] of [prizeList0, prizeList1].entries()) {
      const { type, gotMap } = this.srvData.map[(i + 1) as Line]
      list.array = prizesOf(type).map(row => ({ ...row, got: !!gotMap[row.id] }))
    }
    btnGet.label = this.srvData.map[this.nowType].active ? '领取' : '前往充值'
  }

  private choose(type: Line) {
    this.nowType = type
    this.draw()
  }

  /** The server knows whether the day of the next prize has come. */
  private take() {
    // Takes the first untaken row in table order, without comparing days, so a tap before its day
    // still sends a request and gets an answer.
    const { active, gotMap } = this.srvData!.map[this.nowType],
      next = prizesOf(this.nowType).find(({ id }) => !gotMap[id])
    if (active && next) this.sendMsg(FirstChargeMsg.PRIZE_ONE_REQ, { tid: next.id })
    else if (active) Managers.noticeMan.showNotice('奖励已全部领取')
    else {
      this.closeUI()
      Managers.payMan.openUI()
    }
  }
}
