/*
 * Lists the prize tiers of the present boss and marks what the player's own place brings.
 * MyGuildStore.boss has to be there before the page opens.
 */
import { single } from '../../../frame/single'
import { TplMan } from '../../../frame/tpl/TplMan'
import { GuildMsg, guildBossTiers } from '../../../protocol'
import { TplName } from '../../../protocol/tables'
import { Managers } from '../../Managers'
import { showOwnPrize } from '../../trial/showOwnPrize'
import { GuildPopMan } from '../GuildPopMan'
import { MyGuildStore } from '../MyGuildStore'

/** What places in the ranking of damage bring, the player's own too. */
export class GuildBossRewardMan extends GuildPopMan<'GuildBossReward'> {
  static readonly getIns = single(() => new GuildBossRewardMan('GuildBossReward'))
  protected override taps = () => ({})

  protected override afterOpen() {
    const rows = guildBossTiers(TplMan.getTplInfo(TplName.GUILD_BOSS, MyGuildStore.boss!.id)!)
    this._ui.prizeList.array = rows.map((row, i) => ({ ...row, id: i + 1 }))
    // Drawn at once with rank 0, so the box is not left waiting for the reply.
    showOwnPrize(this._ui, rows, 0, '')
    // myRank counts from 0: a reply of 0 becomes place 1.
    Managers.rankMan.ask(GuildMsg.GUILD_BOSSRANK_ASK, undefined, ({ myRank }) => showOwnPrize(this._ui, rows, myRank + 1))
  }
}
