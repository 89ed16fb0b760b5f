/*
 * Declares the welfare funds, limited shops and seven-day offers, mostly as settings for three
 * shared kinds of screen: quest pages, pack pages and day pages. The settings name the function
 * id, the dots to light, the table to read and the messages that bring data or claim a prize. A
 * `row` function reshapes table rows that do not have the form the page expects. Classes are
 * written out where a screen needs more than settings, such as tabs or an extra button.
 */
import { Screens } from '../../frame/Screens'
import { TimeUtil } from '../../frame/util/TimeUtil'
import { RechargeMsg, SevenDayMsg, SevenDayPackMsg } from '../../protocol'
import { FuncId } from '../../protocol/FuncId'
import { ExplainTipsMan } from '../common/ExplainTipsMan'
import { TopBtnId } from '../mainCity/TopBtnId'
import { DaysMan } from '../offer/DaysMan'
import { PackPageMan } from '../offer/PackPageMan'
import { QuestPageMan } from '../offer/QuestPageMan'
import { DotId } from '../redDot/DotId'
import { RedDotMan } from '../redDot/RedDotMan'

/** The explanation text of the fund for quick fights. */
const QUICK_FIGHT_RULES = 1401

/** The steps of these two lead nowhere. */
export const GrowFundMan = QuestPageMan.of('GrowFund', {
  funcId: FuncId.GROW_FUND,
  dots: [DotId.GROW_FUND_ENTER, DotId.WELFARE_ENTER],
  table: 'GROW_FUND',
  // Keeps the row and overwrites its `actionId` with 0, so that a step has no place to lead to.
  row: row => ({ ...row, actionId: 0 }),
  data: RechargeMsg.GROW_FUND_DATA_REC,
  claim: RechargeMsg.GROW_FUND_GET_RWD_REQ,
})

export const LoginFundMan = QuestPageMan.of('LoginFund', {
  funcId: FuncId.LOGIN_FUND,
  dots: [DotId.LOGIN_FUND_ENTER, DotId.WELFARE_ENTER],
  table: 'LOGIN_FUND',
  // This table has no text or prize list, so both are made here. Day 3 with sums 100 and 200 gives
  // the prize `0:1:100#0:1:200`; the base sum must come first, since `FundCell` shows the two by
  // position.
  row: ({ id, day, baseM1, extraM1 }) => ({
    id,
    info: `累计登录${day}天`,
    kind: 0,
    num: day,
    rwd: `0:1:${baseM1}#0:1:${extraM1}`,
    actionId: 0,
  }),
  data: RechargeMsg.LOGIN_FUND_DATA_REC,
  claim: RechargeMsg.LOGIN_FUND_GET_RWD_REQ,
})

export const TowerFundMan = QuestPageMan.of('ActivityTower', {
  funcId: FuncId.TOWER_FUND,
  dots: [DotId.TOWER_FUND_ENTER, DotId.WELFARE_ENTER],
  table: 'TOWER_FUND',
  data: RechargeMsg.TOWER_FUND_REC,
  claim: RechargeMsg.TOWER_FUND_PRIZE_REQ,
})

/** The towers of the camps, a tab each. */
export class RaceTowerFundMan extends QuestPageMan.of('RaceTowerFund', {
  funcId: FuncId.RACETOWER_FUND,
  dots: [DotId.RACETOWER_FUND_ENTER, DotId.WELFARE_ENTER],
  table: 'RACETOWER_FUND',
  data: RechargeMsg.RACETOWER_FUND_REC,
  claim: RechargeMsg.RACETOWER_FUND_PRIZE_REQ,
}) {
  override draw() {
    const { dot1, dot2, dot3, dot4, dot5 } = this._ui
    super.draw()
    // Looks at all five towers and not just the chosen one, so a prize behind another tab still
    // shows its dot. Tabs count from 0 and types from 1: `dot1` stands for type 1.
    for (const [i, dot] of [dot1, dot2, dot3, dot4, dot5].entries()) dot.visible = this.questsFor(i + 1).some(({ state }) => state === 1)
  }

  protected override initUI() {
    const { tabType, listCell } = this._ui
    super.initUI()
    // Another tower has another list, so it starts from the top again and does not keep the old
    // scroll position.
    tabType.selectHandler = () => {
      listCell.scrollTo(0)
      Screens.drawLater(this)
    }
  }

  /** Those of the tower that is chosen. */
  protected override get listed() {
    // The selected index 0 is the tower of type 1.
    return this.questsFor(this._ui.tabType.selectedIndex + 1)
  }

  private questsFor(type: number) {
    return this.quests(row => row.type === type)
  }
}

/**
 * A class of its own just for the explanation button; everything else comes from the settings.
 */
export class QuickFightMan extends QuestPageMan.of('ActivityQuick', {
  funcId: FuncId.QUICKFIGHT_FUND,
  dots: [DotId.QUICKFIGHT_FUND_ENTER, DotId.WELFARE_ENTER],
  table: 'QUICKFIGHT_FUND',
  data: RechargeMsg.QUICKFIGHT_FUND_REC,
  claim: RechargeMsg.QUICKFIGHT_FUND_PRIZE_REQ,
}) {
  protected override taps() {
    // The inherited taps are spread in first; without them the page would lose the handlers it
    // already has.
    return { ...super.taps(), btnTips: () => ExplainTipsMan.showById(QUICK_FIGHT_RULES) }
  }
}

/**
 * Names no messages of its own, but a time of renewal: the end of the day, to which the screen
 * counts down. At 23:44 it shows 16 minutes, and at midnight a full day again.
 */
export const DailyChargeMan = QuestPageMan.of('WelDaily', {
  funcId: FuncId.DAILY_CHARGE,
  dots: [DotId.DAILY_CHARGE_ENTER, DotId.WELFARE_ENTER],
  table: 'DAILY_CHARGE',
  renews: TimeUtil.getDayEndTimeStamp,
})

export const WelPayGiftMan = QuestPageMan.of('WelPayGift', {
  funcId: FuncId.ACCUMULATE_PAY_GIFT,
  dots: [DotId.WELPAY_GIFT_ENTER, DotId.WELFARE_ENTER],
  table: 'WELPAY_GIFT',
  data: RechargeMsg.WELPAY_GIFT_DATA_REC,
  claim: RechargeMsg.WELPAY_GIFT_PRIZE_REQ,
})

/**
 * For a pack page the `claim` message is the one that buys.
 */
export const WeekLimitShopMan = PackPageMan.of('WelWeek', {
  funcId: FuncId.WEEK_LIMIT_MALL,
  dots: [DotId.WEEk_LIMIT_ENTER, DotId.WELFARE_ENTER],
  table: 'WEEK_LIMIT_SHOP',
  data: RechargeMsg.WEEK_LIMIT_SHOP_REC,
  claim: RechargeMsg.WEEK_LIMIT_SHOP_BUY_REQ,
})

export const MonthLimitShopMan = PackPageMan.of('WelMonth', {
  funcId: FuncId.MONTH_LIMIT_MALL,
  dots: [DotId.MONTH_LIMIT_ENTER, DotId.WELFARE_ENTER],
  table: 'MONTH_LIMIT_SHOP',
  data: RechargeMsg.MONTH_LIMIT_SHOP_REC,
  claim: RechargeMsg.MONTH_LIMIT_SHOP_BUY_REQ,
})

/** A page among the events. */
export const WelWeekEndMallMan = PackPageMan.of('WelZhoumo', {
  funcId: FuncId.WEEKEND_LIMIT_MALL,
  dots: [DotId.WEEK_END_MALL, DotId.ACT_LIMIT_TIME],
  sign: 'icon/activity1070.png',
  table: 'WEEK_END_MALL',
  data: RechargeMsg.WEL_WEEK_END_WALL_REC,
  claim: RechargeMsg.WEL_WEEK_END_WALL_REQ,
})

/**
 * Both tabs read the same table but different columns: the first gives the day's prize, the second
 * sells an extra one. Each has its own claim message, so the two are taken apart from each other.
 */
export class SevenDayMan extends DaysMan.of('SevenDay', {
  funcId: FuncId.SEVEN_DAY_LOGIN,
  dots: [DotId.SEVEN_DAY],
  button: TopBtnId.SEVEN_DAY,
  popup: true,
  data: SevenDayMsg.DATA_REC,
  tabs: [
    { table: 'SEVEN_DAY', claim: SevenDayMsg.GET_RWD_REQ, caption: '领取奖励' },
    {
      table: 'SEVEN_DAY',
      claim: SevenDayMsg.GET_EXT_RWD_REQ,
      sold: true,
      // Puts `addRwd` in the place of `rwd`, so the page shows the extra prize without knowing of
      // a second column. The price must be passed on too, since fields not named here are dropped.
      row: ({ day, addRwd, m1Price }) => ({ day, rwd: addRwd, m1Price }),
    },
  ],
}) {
  protected override initUI() {
    super.initUI()
    // The offer's dot also goes on a mark inside the screen, which exists once the UI is there.
    RedDotMan.regDot(DotId.SEVEN_DAY, this._ui.dotGet)
  }
}

/** What is sold on the first seven days, and then on seven more. */
export const SevenDay1Man = DaysMan.of('SevenDay1', {
  funcId: FuncId.SEVEN_DAY_LOGIN_TWO,
  dots: [DotId.SEVEN_DAY1],
  button: TopBtnId.SEVEN_DAY1,
  popup: true,
  data: SevenDayPackMsg.DATA_REC,
  tabs: [{ table: 'SEVEN_DAY1', sold: true }],
})
/**
 * Shares its function id with the first seven days, but has its own message, table, dot and
 * button, so the two can be shown or hidden separately.
 */
export const SevenDay2Man = DaysMan.of('SevenDay2', {
  funcId: FuncId.SEVEN_DAY_LOGIN_TWO,
  dots: [DotId.SEVEN_DAY2],
  button: TopBtnId.SEVEN_DAY2,
  popup: true,
  data: SevenDayPackMsg.SRV_DATA_REC,
  tabs: [{ table: 'ACT_SEVENDAY_GOODS', sold: true }],
})
