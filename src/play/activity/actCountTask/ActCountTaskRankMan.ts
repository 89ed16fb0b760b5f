/*
 * Ranking page for one contest at a time. `show` keeps the contest's id and opens the page, and
 * `ask` puts that id into the request for the first 100 places.
 */
import { single } from '../../../frame/single'
import { type RankEntry, RankMsg, type RankReply } from '../../../protocol'
import { Managers } from '../../Managers'
import { RankPageMan } from '../../rank/RankPageMan'

const PLACES = 100

/** Who has done most in a contest. */
export class ActCountTaskRankMan extends RankPageMan<'ActCountTaskRank'> {
  static readonly getIns = single(() => new ActCountTaskRankMan('ActCountTaskRank'))
  private funcId = 0

  show(funcId: number): void {
    // Has to come before opening, or the request could still carry the contest that was shown
    // last.
    this.funcId = funcId
    this.openUI()
  }

  protected override ask(done: (reply: RankReply) => void) {
    Managers.rankMan.ask(RankMsg.ACT_COUNT_TASK_REQ, { funcId: this.funcId, limit: PLACES }, done)
  }

  protected override showOwn(my?: RankEntry) {
    // Without an entry of his own the player sees an empty text.
    this._ui.myNum.text = my?.value ?? ''
  }
}
