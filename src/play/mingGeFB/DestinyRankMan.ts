/*
 * Asks for the first 100 places of the star ranking and shows the player's own value with them.
 */
import { single } from '../../frame/single'
import { type RankEntry, RankMsg, type RankReply } from '../../protocol'
import { Managers } from '../Managers'
import { RankPageMan } from '../rank/RankPageMan'

const PLACES = 100

/** Who has earned the most stars in the destiny dungeon. */
export class DestinyRankMan extends RankPageMan<'DestinyRank'> {
  static readonly getIns = single(() => new DestinyRankMan('DestinyRank'))

  protected override ask(done: (reply: RankReply) => void) {
    Managers.rankMan.ask(RankMsg.MING_GE_FB_REQ, { limit: PLACES }, done)
  }

  /**
   * `my` is undefined for a player without an entry, who is then shown with 0.
   */
  protected override showOwn(my?: RankEntry) {
    this._ui.myValue.text = my?.value ?? 0
  }
}
