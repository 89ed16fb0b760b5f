/*
 * Fits a record that holds one card without an id into the list form that WeekCardMan works on.
 * `read` builds that list and looks up the end of the event, and `take` replaces the base's way of
 * claiming.
 */
import { GameData } from '../../frame/GameData'
import { TimeUtil } from '../../frame/util/TimeUtil'
import { type Body, RechargeMsg } from '../../protocol'
import { FuncId } from '../../protocol/FuncId'
import { endOf } from '../activity/run'
import { TopBtnId } from '../mainCity/TopBtnId'
import { rowsOf } from '../offer/rows'
import { DotId } from '../redDot/DotId'
import { type Cards, WeekCardMan } from './WeekCardMan'

/** Its record names no run: that of the present day tells the end. */
function read({ runeCard: { isOpen, ...card } }: Body<'1300.1'>): Cards | undefined {
  // Days count from 1: half a day after the opening gives 1, two and a half days give 3.
  const day = Math.floor((TimeUtil.getTimeStamp() - GameData.getIns().openSrvTime) / TimeUtil.ONEDAYMILLISECONDS) + 1,
    row = rowsOf('TIME_ACT_BASE').find(
      ({ funcId, startDay, endDay }) => funcId === FuncId.RUNE_WEEK_CARD && startDay <= day && day <= endDay,
    )
  return isOpen ? { end: row && endOf(row), ...card, list: [{ ...card, tid: 0 }] } : undefined
}

/** The week card of those who reforge runes. */
export class RuneReforgeGiftMan extends WeekCardMan.of('RuneReforgeGift', {
  funcId: FuncId.RUNE_WEEK_CARD,
  dots: [DotId.RUNEREFORGE_GIFT_ENTER],
  button: TopBtnId.RUNEREFORGECARD,
  data: RechargeMsg.RUNE_REFORGE_GIFT_REC,
  read,
  table: 'TIME_ACT_RUNEWEEk',
  tip: 152,
}) {
  /**
   * These rules have no `claim`, which the base would send, and this request carries no tid.
   */
  protected override take() {
    this.sendMsg(RechargeMsg.RUNE_REFORGE_GIFT_REQ)
  }
}
