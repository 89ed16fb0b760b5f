import { clock } from '../../engine'
import { BaseMan } from '../../frame/BaseMan'
import { type CmdName, GameCmd, heroCmds } from '../../frame/GameCmd'
import { ItemUtil } from '../../frame/util/ItemUtil'
import { TimeUtil } from '../../frame/util/TimeUtil'
import { WealthType } from '../../frame/util/WealthType'
import { ItemType, MasterMsg, type MsgId, type Received, SystemMsg } from '../../protocol'
import { Managers, Popups } from '../Managers'
import { GonggaoMan } from '../notice/GonggaoMan'
import { PropGetInfoMan } from '../prop/PropGetInfoMan'
import { RedDotMan } from '../redDot/RedDotMan'
import { Bulletin } from './Bulletin'
import { MsgBoxMan } from './MsgBoxMan'

const messages = [
  MasterMsg.INIT_COMPLETE_REC,
  SystemMsg.SERVER_STATUS_REC,
  SystemMsg.NOTICE_REC,
  SystemMsg.BULLETIN_REC,
  SystemMsg.MINI_REWARD_REC,
  SystemMsg.SHORTAGE_REC,
  SystemMsg.CROSS_TIME_REC,
] as const

/** What the registered red-dot checks look at: whatever happens to heroes, and what improves them. */
const dotCmds: CmdName[] = [
  ...heroCmds,
  GameCmd.ITEM_CHANGE_NUM,
  GameCmd.WALLET_CHANGE,
  GameCmd.LEVEL_CHANGE,
  GameCmd.FUNC_OPEN,
  GameCmd.POSITION_CHANGE,
  GameCmd.TOTEM_CHANGE,
]

const periods: { command: 'crossDay' | 'crossWeek' | 'crossMonth'; endOf(ms: number): number }[] = [
  { command: GameCmd.CROSS_DAY, endOf: TimeUtil.getDayEndTimeStamp },
  { command: GameCmd.CROSS_WEEK, endOf: TimeUtil.getWeekEndTimeStamp },
  { command: GameCmd.CROSS_MONTH, endOf: monthEnd },
]

/** What belongs to no single feature: the server's notices, the turn of the day, and when red dots are checked. */
export class CommonMan extends BaseMan<never> {
  /** All data of the player are there, and none is being sent anew. */
  private isComplete = false
  /** When the present day, week and month end. */
  private ends?: number[]
  private readonly bulletin = new Bulletin()

  protected override getMsgs(): MsgId[] {
    return [...messages]
  }

  protected override getCmds(): CmdName[] {
    return [GameCmd.SERVER_CONNECTED, ...dotCmds]
  }

  protected override exeMsg(...[body, id]: Received<(typeof messages)[number]>) {
    switch (id) {
      case MasterMsg.INIT_COMPLETE_REC:
        this.isComplete = true
        return RedDotMan.checkLater()
      case SystemMsg.SERVER_STATUS_REC:
        return body.testEnded ? GonggaoMan.getIns().openUI() : undefined
      case SystemMsg.NOTICE_REC:
        return Managers.noticeMan.announce(body.text)
      case SystemMsg.MINI_REWARD_REC:
        return this.showRewards(body.rwd)
      case SystemMsg.BULLETIN_REC:
        return this.bulletin.show(body.text)
      case SystemMsg.SHORTAGE_REC:
        return this.offerMore(body.type, body.tid)
      case SystemMsg.CROSS_TIME_REC:
        this.data.serverTime = body.timestamp
        return this.checkTime()
    }
  }

  protected override exeCmd(_: unknown, name: CmdName) {
    if (name === GameCmd.SERVER_CONNECTED) {
      this.isComplete = false
      this.checkTime()
      clock.loop(1000, this, this.checkTime)
    } else if (this.isComplete) RedDotMan.checkLater()
  }

  /** The player lacks something: offers him a way to more of it. */
  private offerMore(type: number, tid: number): void {
    if (type !== ItemType.WEALTH || tid > WealthType.M1) PropGetInfoMan.getIns().showGetInfoDetail(tid, type)
    else if (tid === WealthType.M0) MsgBoxMan.show('金币不够，是否前往获取', sure => sure && Popups.GoldMan.getIns().openUI())
    else MsgBoxMan.show('元宝不够，是否前往充值', sure => sure && this.openPay())
  }

  private openPay() {
    Managers.mainCityMan.openUI()
    Managers.payMan.openUI()
  }

  private checkTime() {
    const now = TimeUtil.getTimeStamp(),
      over = periods.filter((_, i) => this.ends && this.ends[i] <= now)
    // a clock that is set back a little must not bring the same midnight twice
    if (over.length || !this.ends) this.ends = periods.map(({ endOf }) => endOf(now))
    for (const { command } of over) this.sendCmd(command)
  }

  private showRewards(rwd: string) {
    for (const { baseTpl, num } of ItemUtil.splitStr2Arr(rwd)) Managers.noticeMan.showNotice(`${baseTpl?.name}×${num}`)
  }
}

function monthEnd(ms: number): number {
  const date = new Date(ms)
  return new Date(date.getFullYear(), date.getMonth() + 1, 1).getTime()
}
