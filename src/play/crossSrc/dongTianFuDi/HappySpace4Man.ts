import type { Hears, Taps } from '../../../frame/PopupMan'
import { single } from '../../../frame/single'
import { CdTimer } from '../../../frame/util/CdTimer'
import { TimeUtil } from '../../../frame/util/TimeUtil'
import { type Bodies, DongTianFuDiMsg } from '../../../protocol'
import type { Row } from '../../../protocol/tables'
import { Managers } from '../../Managers'
import { DomainPopMan } from './DomainPopMan'
import { showIncome } from './income'

/** What the player's domain has earned, to be claimed. */
export class HappySpace4Man extends DomainPopMan<'HappySpace4'> {
  static readonly getIns = single(() => new HappySpace4Man('HappySpace4'))
  private config!: Row<'DONGTAIFUDI_SELF'>
  private reward?: Bodies['40000.42']['reward']

  show(config: Row<'DONGTAIFUDI_SELF'>): void {
    this.config = config
    this.reward = undefined
    this.openUI()
  }

  protected override hears(): Hears {
    return { [DongTianFuDiMsg.SELF_LOOK_RWD_REC]: ({ reward }) => (this.reward = reward) }
  }

  protected override taps(): Taps<'HappySpace4'> {
    return {
      btnGet: () => {
        this.sendMsg(DongTianFuDiMsg.SELF_GET_RWD_REQ)
        this.closeUI()
      },
    }
  }

  protected override afterOpen() {
    this.sendMsg(DongTianFuDiMsg.SELF_LOOK_RWD_REQ)
  }

  protected override afterClose() {
    CdTimer.stop(this, this.showTime)
  }

  override draw() {
    const { rwd1, rwd2, rwd3, prizeList } = this._ui,
      { sources, maxLimitTime } = this.config,
      most = maxLimitTime * 1000,
      { elapsed } = Managers.dongTianFuDiSelfMan
    showIncome([rwd1, rwd2, rwd3], sources)
    prizeList.array = this.reward?.items ?? []
    if (elapsed < most) CdTimer.start(most, this, this.showTime, 2, '[hh]:[mm]:[ss]', elapsed)
    else this.showTime(0, true, TimeUtil.getCdTimeStrByMs(most))
  }

  private showTime(_ms: number, _isEnd: boolean, text: string) {
    this._ui.timesLab.text = text
  }
}
