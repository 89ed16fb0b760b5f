/*
 * Fills the common ranking page with today's damage to the boss: `ask` requests up to 100 places,
 * and `showOwn` writes the player's own damage beneath its own label.
 */
import { single } from '../../../frame/single'
import { StrUtil } from '../../../frame/util/StrUtil'
import { type RankEntry, type RankReply, ZoneBossMsg } from '../../../protocol'
import { Managers } from '../../Managers'
import { RankPageMan } from '../../rank/RankPageMan'

const PLACES = 100

/** Who has done most to today's boss. */
export class ZoneBossRankMan extends RankPageMan<'ZoneBossRank'> {
  static readonly getIns = single(() => new ZoneBossRankMan('ZoneBossRank'))

  protected override ask(done: (reply: RankReply) => void) {
    Managers.rankMan.ask(ZoneBossMsg.BOSS_HURT_RANK_REQ, { limit: PLACES }, done)
  }

  /**
   * A player without an entry reads as 0 damage.
   */
  protected override showOwn(my?: RankEntry) {
    this._ui.myDamage.text = StrUtil.num2Str(my?.value ?? 0)
  }
}
