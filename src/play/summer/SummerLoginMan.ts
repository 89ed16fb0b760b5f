/*
 * Turns the login record of the carnival into a day count and two lists of days, one for gifts
 * taken and one for gifts bought. DaysMan works from the settings given here, and both tabs draw
 * on the same table. The day follows the clock rather than a message, so readiness is looked at
 * again when the day ends.
 */
import { TimeUtil } from '../../frame/util/TimeUtil'
import { SummerMsg, type SummerLogin } from '../../protocol'
import { FuncId } from '../../protocol/FuncId'
import { run } from '../activity/run'
import { TopBtnId } from '../mainCity/TopBtnId'
import { DaysMan } from '../offer/DaysMan'
import { DotId } from '../redDot/DotId'
import { RedDotMan } from '../redDot/RedDotMan'

/**
 * Object keys are strings; without Number, got.includes(day) would find no match. A map with keys
 * 1 and 3 gives [1, 3].
 */
const daysIn = (map: Record<number, boolean>) => Object.keys(map).map(Number)

/** A gift on each day of the summer carnival, and something for sale. */
export class SummerLoginMan extends DaysMan.of('SummerLogin', {
  funcId: FuncId.SUMMER_HOLIDAY_CARNIVAL,
  dots: [DotId.SUMMERGIFT_LOGIN_ENTER, DotId.SUMMERGIFT_LOGIN_GET, DotId.SUMMERGIFT_ENTER],
  button: TopBtnId.SUMMERGIFT,
  data: SummerMsg.LOGIN_DATA_REC,
  read: ({ data }: { data: SummerLogin }) => {
    const record = run('SUMMER_DROP_BASE')(data)
    if (!record) return undefined
    const begin = TimeUtil.getActTimeByStr(record.tpl.startTime).getTime()
    return {
      ...record,
      got: daysIn(record.gotMap),
      bought: daysIn(record.buyMap),
      // nobody tells of a new day
      get day() {
        // A getter, because the record stays while time passes. 36 hours after the start gives
        // 1.5, rounded up to day 2. Spreading this object into another would freeze the day.
        return Math.ceil((TimeUtil.getTimeStamp() - begin) / TimeUtil.ONEDAYMILLISECONDS)
      },
    }
  },
  tabs: [
    { table: 'SUMMER_LOGIN', claim: SummerMsg.LOGIN_SIGN_REQ },
    {
      table: 'SUMMER_LOGIN',
      sold: true,
      row: ({ day, addRwd, addPrice, payItemId }) => ({ day, rwd: addRwd, price: addPrice, payItemId }),
    },
  ],
}) {
  /** Whether today's gift waits. */
  protected override get ready(): boolean {
    const { day, got } = this.srvData!
    // On day 8 nothing waits, even if earlier days were left untaken.
    return day <= 7 && !got.includes(day)
  }

  protected override tell() {
    super.tell()
    this.lookAgainAt(TimeUtil.getDayEndTimeStamp(TimeUtil.getTimeStamp()))
  }

  /** On both tabs. */
  protected override get leadsOn(): boolean {
    return true
  }

  protected override initUI() {
    super.initUI()
    RedDotMan.regDot(DotId.SUMMERGIFT_LOGIN_GET, this._ui.dotGet)
    RedDotMan.regDot(DotId.SUMMERGIFT_LOGIN_BUY, this._ui.dotBuy)
  }
}
