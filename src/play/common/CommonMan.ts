import { clock } from '../../engine'
import { DataMan, type Hears } from '../../frame/DataMan'
import { GameCmd } from '../../frame/GameCmd'
import { ItemUtil } from '../../frame/util/ItemUtil'
import { TimeUtil } from '../../frame/util/TimeUtil'
import type { Item } from '../../frame/util/TplQuery'
import { WealthType } from '../../frame/util/WealthType'
import { ItemType, MasterMsg, SystemMsg } from '../../protocol'
import { Managers, Popups } from '../Managers'
import { GonggaoMan } from '../notice/GonggaoMan'
import { PropGetInfoMan } from '../prop/PropGetInfoMan'
import { waysTo } from '../prop/ways'
import { Bulletin } from './Bulletin'
import { MsgBoxMan } from './MsgBoxMan'

const periods: { command: 'crossDay' | 'crossWeek' | 'crossMonth'; endOf(ms: number): number }[] = [
  { command: GameCmd.CROSS_DAY, endOf: TimeUtil.getDayEndTimeStamp },
  { command: GameCmd.CROSS_WEEK, endOf: TimeUtil.getWeekEndTimeStamp },
  { command: GameCmd.CROSS_MONTH, endOf: TimeUtil.getMonthEndTimeStamp },
]

/** By so many ms a clock that is right may be set back. */
const SLACK = 60_000

/** What belongs to no single feature: the server's notices, the turn of the day, and whether all data are there. */
export class CommonMan extends DataMan {
  /** When the present day, week and month end. */
  private ends?: number[]
  private readonly bulletin = new Bulletin()

  protected override hears(): Hears {
    const { data } = this
    return {
      [GameCmd.SERVER_CONNECTED]: () => {
        data.isArriving = true
        this.checkTime()
        clock.loop(1000, this, this.checkTime)
      },
      [MasterMsg.INIT_COMPLETE_REC]: () => (data.isArriving = false),
      [SystemMsg.SERVER_STATUS_REC]: ({ testEnded }) => testEnded && GonggaoMan.getIns().openUI(),
      [SystemMsg.NOTICE_REC]: ({ text }) => Managers.noticeMan.announce(text),
      [SystemMsg.BULLETIN_REC]: ({ text }) => this.bulletin.show(text),
      [SystemMsg.MINI_REWARD_REC]: ({ rwd }) => this.showRewards(rwd),
      [SystemMsg.SHORTAGE_REC]: ({ type, tid }) => this.offerMore({ type, tid }),
      [SystemMsg.CROSS_TIME_REC]: ({ timestamp }) => {
        data.serverTime = timestamp
        // a server that hasn't told its zone may have a midnight of its own
        if (!this.checkTime() && this.ends![0] - timestamp < 23 * TimeUtil.ONEHOURMILLISECONDS) this.sendCmd(GameCmd.CROSS_DAY)
      },
    }
  }

  /** The player lacks something: offers him a way to more of it, if there is one. */
  offerMore(item: Item): void {
    const { type = 0, tid } = item,
      isMoney = type === ItemType.WEALTH
    if (isMoney && tid === WealthType.M0) MsgBoxMan.show('金币不够，是否前往获取', sure => sure && Popups.GoldMan.getIns().openUI())
    else if (isMoney && tid === WealthType.M1) MsgBoxMan.show('元宝不够，是否前往充值', sure => sure && this.openPay())
    else if (waysTo(item).length) PropGetInfoMan.getIns().showGetInfoDetail(tid, type)
    else Managers.noticeMan.showNotice(`${item.baseTpl?.name ?? '道具'}不足`)
  }

  private openPay() {
    Managers.mainCityMan.openUI()
    Managers.payMan.openUI()
  }

  /** Tells what has ended since it was last called, and whether anything has. */
  private checkTime(): boolean {
    const now = TimeUtil.getTimeStamp(),
      over = periods.filter((_, i) => this.ends && this.ends[i] <= now)
    // a clock that is set back a little must not bring the same midnight twice; one that was far ahead must not hide the next
    const wasAhead = this.ends && this.ends[0] > TimeUtil.getDayEndTimeStamp(now + SLACK)
    if (over.length || !this.ends || wasAhead) this.ends = periods.map(({ endOf }) => endOf(now))
    for (const { command } of over) this.sendCmd(command)
    if (over.length) DataMan.dataChanged()
    return over.length > 0
  }

  private showRewards(rwd: string) {
    for (const { baseTpl, num } of ItemUtil.splitStr2Arr(rwd)) Managers.noticeMan.showNotice(`${baseTpl?.name}×${num}`)
  }
}
