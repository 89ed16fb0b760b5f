import type { GuildRankEntry } from '../../../protocol'
import { PlayerData } from '../../friend/PlayerData'
import { GuildRankCell } from '../../guild/GuildRankCell'

/** A guild in a ranking of several servers: its head tells where it is at home. */
export class RankKFGuildCell extends GuildRankCell {
  protected override nameOf({ president, guildName }: GuildRankEntry): string {
    return PlayerData.getZoneIndexName(president?.srv.index) + guildName
  }
}
