import { RechargeMsg, SevenDayMsg } from '../../protocol'
import { FuncId } from '../../protocol/FuncId'
import { TopBtnId } from '../mainCity/TopBtnId'
import { DaysMan } from '../offer/DaysMan'
import { PackPageMan } from '../offer/PackPageMan'
import { QuestPageMan } from '../offer/QuestPageMan'
import { DotId } from '../redDot/DotId'
import { RedDotMan } from '../redDot/RedDotMan'

export const TowerFundMan = QuestPageMan.of('ActivityTower', {
  funcId: FuncId.TOWER_FUND,
  dots: [DotId.TOWER_FUND_ENTER, DotId.WELFARE_ENTER],
  table: 'TOWER_FUND',
  data: RechargeMsg.TOWER_FUND_REC,
  claim: RechargeMsg.TOWER_FUND_PRIZE_REQ,
})

export const WeekLimitShopMan = PackPageMan.of('WelWeek', {
  funcId: FuncId.WEEK_LIMIT_MALL,
  dots: [DotId.WEEk_LIMIT_ENTER, DotId.WELFARE_ENTER],
  table: 'WEEK_LIMIT_SHOP',
  data: RechargeMsg.WEEK_LIMIT_SHOP_REC,
  claim: RechargeMsg.WEEK_LIMIT_SHOP_BUY_REQ,
})

export class SevenDayMan extends DaysMan.of('SevenDay', {
  funcId: FuncId.SEVEN_DAY_LOGIN,
  dots: [DotId.SEVEN_DAY],
  button: TopBtnId.SEVEN_DAY,
  popup: true,
  data: SevenDayMsg.DATA_REC,
  tabs: [
    { table: 'SEVEN_DAY', claim: SevenDayMsg.GET_RWD_REQ },
    {
      table: 'SEVEN_DAY',
      claim: SevenDayMsg.GET_EXT_RWD_REQ,
      sold: true,
      row: ({ day, addRwd, m1Price }) => ({ day, rwd: addRwd, m1Price }),
    },
  ],
}) {
  protected override initUI() {
    super.initUI()
    RedDotMan.regDot(DotId.SEVEN_DAY, this._ui.dotGet)
  }
}
