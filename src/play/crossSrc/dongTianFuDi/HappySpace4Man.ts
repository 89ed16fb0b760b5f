/*
 * Shows what a claim would bring and sends the claim. show() keeps the row of the player's level,
 * afterOpen asks the server for the items, and the answer heard here fills the list in draw. The
 * elapsed time comes from DongTianFuDiSelfMan, which opens this popup with its own row.
 */
import type { Hears, Taps } from '../../../frame/PopupMan'
import { single } from '../../../frame/single'
import { CdTimer } from '../../../frame/util/CdTimer'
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
    // An answer left from the last opening would show old items or, if empty, close the popup at
    // once.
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

  /** It closes when everything was claimed already. */
  override draw() {
    // Without an answer the reward is undefined, so the popup stays open with an empty list; only
    // an answer without items closes it.
    if (this.reward?.items.length === 0) return this.closeUI()
    const { rwd1, rwd2, rwd3, prizeList, timesLab } = this._ui,
      { sources, maxLimitTime } = this.config
    showIncome([rwd1, rwd2, rwd3], sources)
    prizeList.array = this.reward?.items ?? []
    CdTimer.showGone(timesLab, Managers.dongTianFuDiSelfMan.elapsed, maxLimitTime * 1000)
  }
}
