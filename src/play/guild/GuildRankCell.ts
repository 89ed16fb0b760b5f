/*
 * Writes a guild's rank, name, master and numbers into a row. The rank goes to a nested cell, and
 * the limit of members comes from the row of the guild's level.
 */
import type { GuildRankEntry } from '../../protocol'
import { BaseCell } from '../common/BaseCell'
import type { RankIndexCell } from '../rank/RankIndexCell'
import { levelRow } from './levelRow'

/** A guild in a ranking. */
export class GuildRankCell extends BaseCell<GuildRankEntry> {
  protected override fill(guild: GuildRankEntry): void {
    const { index, president, level, memberNum, power } = guild
    this.part<RankIndexCell>('indexBox')!.dataSource = index
    this.set('name', { text: this.nameOf(guild) })
    // A guild without a known president gets an empty text.
    this.set('masterName', { text: president ? `掌门:${president.profile.name}` : '' })
    this.set('level', { text: `${level}` })
    this.set('memberNum', { text: `${memberNum}/${levelRow('GUILD', level).memberNum}` })
    this.set('power', { text: `${power}` })
  }

  /**
   * Kept apart so that a subclass can show the name differently.
   */
  protected nameOf({ guildName }: GuildRankEntry): string {
    return guildName
  }
}
