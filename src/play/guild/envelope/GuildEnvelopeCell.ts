/*
 * Fills one envelope in a list: its texts and pictures come from the template of its kind, the
 * sender and what is left from the envelope itself.
 */
import { GameData } from '../../../frame/GameData'
import { TplMan } from '../../../frame/tpl/TplMan'
import type { GuildEnvelope } from '../../../protocol'
import { TplName } from '../../../protocol/tables'
import { BaseCell } from '../../common/BaseCell'
import { AllGuildStore } from '../AllGuildStore'

/** An envelope of the guild, covered when there is nothing in it for the player any more. */
export class GuildEnvelopeCell extends BaseCell<GuildEnvelope> {
  protected override fill({ id, issuerName, issuerPos, members, remainAmount }: GuildEnvelope): void {
    const { dec, icon, nameImg } = TplMan.getTplInfo(TplName.GUILD_ENVELOPE, id)!,
      own = GameData.getIns().master.idHex
    this.set('tip', { text: dec })
    this.set('fromTip', { text: `来自${issuerName}(${AllGuildStore.POSITIONNAMES[issuerPos]})` })
    this.set('icon', { skin: icon })
    this.set('nameImg', { skin: nameImg })
    // Covered when no money remains or the player is among the claimants. The inner id is a
    // claimant's, while the outer one names the kind.
    this.set('okTagBox', { visible: !remainAmount || members.some(({ id }) => id === own) })
  }
}
