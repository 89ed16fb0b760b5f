import { GuildMsg } from '../../protocol'
import { LaterMan } from '../LaterMan'

/** The way into a guild: to find one, or to found it. */
export class GuildJoinMan extends LaterMan {
  joinGuild(guildIdHex: string): void {
    this.sendMsg(GuildMsg.GUILD_APPLY_ASK, { guildIdHex })
  }
}
