/*
 * Shows the damage ranking of the guild's boss: the rows come through the shared rankMan, the
 * player's own line through showOwn.
 */
import { GameCmd } from '../../../frame/GameCmd'
import type { Hears } from '../../../frame/PopupMan'
import { single } from '../../../frame/single'
import { StrUtil } from '../../../frame/util/StrUtil'
import { GuildMsg, type RankEntry, type RankReply } from '../../../protocol'
import { Managers } from '../../Managers'
import { RankPageMan } from '../../rank/RankPageMan'

/** Who in the guild has done most to its boss today. */
export class GuildBossRankMan extends RankPageMan<'GuildBossRank'> {
  static readonly getIns = single(() => new GuildBossRankMan('GuildBossRank'))

  protected override hears(): Hears {
    // MYGUILD_INIT can mean another guild, whose members are not the ones in these rows.
    return { [GameCmd.MYGUILD_INIT]: () => this.closeUI() }
  }

  protected override ask(done: (reply: RankReply) => void) {
    Managers.rankMan.ask(GuildMsg.GUILD_BOSSRANK_ASK, undefined, done)
  }

  protected override showOwn(my?: RankEntry) {
    // Without an entry of his own the player reads 0 damage and 0 thumbs.
    this._ui.myDamage.text = StrUtil.num2Str(my?.value ?? 0)
    this._ui.myAdmiredTimes.text = `${my?.admiredTimes ?? 0}`
  }
}
