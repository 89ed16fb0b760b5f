/*
 * Shows an applicant with head, name and power, and sends the player's answer to the server. The
 * cell doesn't change by itself after an answer.
 */
import { StrUtil } from '../../frame/util/StrUtil'
import { GuildMsg, type PlayerSummary } from '../../protocol'
import { LogicModule } from '../../frame/LogicModule'
import { BaseCell } from '../common/BaseCell'
import { PlayerHead } from '../friend/PlayerHead'

/** Somebody who asks to join the guild. */
export class GuildApplyCell extends BaseCell<PlayerSummary> {
  override built(): void {
    // Takes the id at the click, so the answer concerns whoever the cell shows by then.
    const answer = (agree: boolean) => LogicModule.sendMsg(GuildMsg.GUILD_DO_APPLY_ASK, { idHex: this.dataSource._idHex, agree })
    this.part('btnRefuse')?.on('click', this, () => answer(false))
    this.part('btnAgree')?.on('click', this, () => answer(true))
  }

  protected override fill(player: PlayerSummary): void {
    PlayerHead.addPlayerHead(player, this.part('playerHeadBox')!)
    this.set('playerName', { text: player.profile.name })
    this.set('playerPower', { text: StrUtil.num2Str(player.power) })
  }
}
