import type { Taps } from '../../frame/PopupMan'
import { single } from '../../frame/single'
import { GuildMsg } from '../../protocol'
import { GuildPopMan } from './GuildPopMan'

/** Asks before a guild is dissolved. It closes with the guild. */
export class GuildDissolutionMan extends GuildPopMan<'GuildDissolution'> {
  static readonly getIns = single(() => new GuildDissolutionMan('GuildDissolution'))

  protected override taps(): Taps<'GuildDissolution'> {
    return { btnSure: () => this.sendMsg(GuildMsg.GUILD_DISSOLUTION_ASK), btnCancel: () => this.closeUI() }
  }
}
