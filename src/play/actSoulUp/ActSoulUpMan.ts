import type { Hears, Taps } from '../../frame/BaseMan'
import { ItemUtil } from '../../frame/util/ItemUtil'
import { type Body, SoulUpMsg } from '../../protocol'
import { FuncId } from '../../protocol/FuncId'
import { event } from '../activity/event'
import { run } from '../activity/run'
import { Managers } from '../Managers'
import { TopBtnId } from '../mainCity/TopBtnId'
import { MingGePrayMan } from '../mingGe/MingGePrayMan'
import { isWaiting } from '../offer/quests'
import { findRow, rowsOf } from '../offer/rows'
import { DotId } from '../redDot/DotId'
import { RedDotMan } from '../redDot/RedDotMan'
import { ActSoulUpRwdMan } from './ActSoulUpRwdMan'

/** Prayers bring rare souls more often, and a part of their price comes back. */
export class ActSoulUpMan extends event('ActSoulUP', {
  funcId: FuncId.SOUL_CALL_UP,
  dots: [DotId.SOUL_UP_PARY, DotId.SOUL_UP],
  button: TopBtnId.SOUL_UP,
  popup: true,
  data: SoulUpMsg.DATA_REC,
  read: run('ACT_SOULUP_BASE'),
}) {
  /** So many times as often as else the rarest souls come now. */
  get rate(): number {
    return this.actOpen ? this.srvData!.tpl.rate : 1
  }

  /** Leads to the prayers, which no popup covers then. Those that go on by themselves don't stop. */
  goPray(): void {
    ActSoulUpRwdMan.getIns().closeUI()
    this.closeUI()
    MingGePrayMan.getIns().openUI()
  }

  override draw() {
    this._ui.rwdList.array = ItemUtil.totalOf(rowsOf('ACT_SOULUP_PRIZE').map(({ rwd }) => rwd))
    this._ui.labBackM0.text = `${this.srvData!.m0}`
  }

  protected override hears(): Hears {
    return { ...super.hears(), [SoulUpMsg.TIMES_REC]: (news: Body<'1020.4'>) => this.prayed(news) }
  }

  protected override taps(): Taps<'ActSoulUP'> {
    return {
      btnPary: () => this.goPray(),
      btnRwd: () => ActSoulUpRwdMan.getIns().openUI(),
      btnShop: () => Managers.actSoulUpShopMan.openUI(),
    }
  }

  protected override initUI() {
    super.initUI()
    RedDotMan.regDot(DotId.MING_GE_PRAY1, this._ui.dotPary)
    RedDotMan.regDot(DotId.SOUL_UP_PARY, this._ui.dotRwd)
  }

  protected override get ready(): boolean {
    return this.srvData!.list.some(isWaiting)
  }

  /** A prayer more: what it counts for follows. */
  private prayed({ times, m0 }: Body<'1020.4'>) {
    const { srvData } = this
    if (!srvData) return
    const list = srvData.list.map(task => {
      const num = findRow('ACT_SOULUP_PRIZE', task.tid)?.times ?? Infinity
      return { ...task, num: Math.min(times, num), done: times >= num }
    })
    this.receive({ ...srvData, times, m0, list })
  }
}
