/*
 * Joins the server's state of the two month cards with their table rows and hands each to its box.
 * The boxes draw themselves and handle their own buttons, which is why this screen has no taps.
 */
import type { Taps } from '../../../frame/BaseMan'
import { type Body, RechargeMsg } from '../../../protocol'
import { FuncId } from '../../../protocol/FuncId'
import { OfferMan } from '../../offer/OfferMan'
import { findRow } from '../../offer/rows'
import { DotId } from '../../redDot/DotId'

/** Two cards, which payments fill, and which then pay every day for a month. */
export class MonthCardMan extends OfferMan<'MonthCard', Body<'24.20'>> {
  static readonly MONTHCARDTYPE1 = 1
  static readonly MONTHCARDTYPE2 = 2

  constructor() {
    super('MonthCard', FuncId.MONTH_CARD)
  }

  protected override get rules() {
    return { dots: [DotId.MONTH_CARD_ENTER, DotId.WELFARE_ENTER], data: RechargeMsg.MONTH_CARD_DATA_REC } as const
  }

  protected override get ready(): boolean {
    // A card still being filled does not count as waiting; an active one does until its pay for
    // today is taken.
    return this.srvData!.list.some(({ active, gotToday }) => active && !gotToday)
  }

  protected override taps(): Taps<'MonthCard'> {
    return {}
  }

  override draw() {
    const { box1, box2 } = this._ui
    for (const [type, box] of [
      [MonthCardMan.MONTHCARDTYPE1, box1],
      [MonthCardMan.MONTHCARDTYPE2, box2],
    ] as const)
      box.dataSource = { ...this.srvData!.list.find(({ tid }) => tid === type)!, tpl: findRow('MONTH_CARD', type)! }
  }
}
