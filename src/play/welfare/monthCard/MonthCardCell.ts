/*
 * Draws one month card and sends its two taps on: to the payment screen while it is being filled,
 * or to the server for the day's pay once it is active. `active` switches between the two halves,
 * so one of them is shown at a time.
 */
import { LogicModule } from '../../../frame/LogicModule'
import { type Body, RechargeMsg } from '../../../protocol'
import type { Row } from '../../../protocol/tables'
import type { ProgBar } from '../../../uiScript/ProgBar'
import { BaseCell } from '../../common/BaseCell'
import { Managers } from '../../Managers'

type MonthCard = Body<'24.20'>['list'][number] & { tpl: Row<'MONTH_CARD'> }

/** A card with what it still takes, or with the days on which it has paid. */
export class MonthCardCell extends BaseCell<MonthCard> {
  override built(): void {
    this.part('btnGo')!.on('click', this, () => Managers.payMan.openUI())
    // The tid is read at the tap, not when the handler is set, so it belongs to the card shown
    // then.
    this.part('btnGet')!.on('click', this, () => LogicModule.sendMsg(RechargeMsg.MONTH_CARD_GET_RWD_REQ, { tid: this.dataSource.tid }))
  }

  protected override fill({ active, gotToday, gotTime, paid, tpl: { rmb, m1 } }: MonthCard): void {
    this.set('labM1', { text: `${m1}` })
    this.set('labRMB', { text: `${rmb}元` })
    // The bar takes a share, not a sum: 6 paid of 30 gives 0.2.
    this.part<ProgBar>('progBar')!.value = paid / rmb
    this.set('labProg', { text: `当前充值：${paid}/${rmb}` })
    this.set('labGetDays', { text: `${gotTime}` })
    this.set('progBox', { visible: !active })
    this.set('btnGo', { visible: !active })
    this.set('getDaysBox', { visible: active })
    this.set('btnGet', { visible: active, gray: gotToday })
  }
}
