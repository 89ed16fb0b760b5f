/*
 * Keeps the sign-in page in step with the server. Each record goes through the common offer
 * handling and is then put into SignData, where the cells look up their state. The list itself
 * holds just the table rows.
 */
import type { Taps } from '../../../frame/BaseMan'
import { type Body, SignMsg } from '../../../protocol'
import { FuncId } from '../../../protocol/FuncId'
import { ExplainTipsMan } from '../../common/ExplainTipsMan'
import { OfferMan } from '../../offer/OfferMan'
import { rowsOf } from '../../offer/rows'
import { DotId } from '../../redDot/DotId'
import { SignData } from './SignData'

/** Its explanation text. */
const RULES = 1402

/** A prize for each of thirty days. */
export class SignMan extends OfferMan<'Sign', Body<'16.3'>> {
  constructor() {
    super('Sign', FuncId.SIGN)
  }

  protected override get rules() {
    return { dots: [DotId.SIGN_ENTER, DotId.WELFARE_ENTER], data: SignMsg.SIGN_DATA_REC } as const
  }

  /**
   * Only today's prize counts here; missed days, which cost ingots, do not.
   */
  protected override get ready(): boolean {
    const { day, got } = this.srvData!
    return !got.includes(day)
  }

  protected override receive(srvData: Body<'16.3'>) {
    super.receive(srvData)
    SignData.record = srvData
  }

  protected override taps(): Taps<'Sign'> {
    return { btnSignTips: () => ExplainTipsMan.showById(RULES) }
  }

  /** Today's row is in sight. */
  protected override afterOpen() {
    this.draw()
    // Days count from 1 and list rows from 0, so day 5 scrolls to index 4.
    this._ui.signList.scrollTo(this.srvData!.day - 1)
  }

  override draw() {
    this._ui.signList.array = rowsOf('ACTIVITY_SIGN')
  }
}
